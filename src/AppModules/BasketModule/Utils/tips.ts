import type { RootState } from '#/App/rootReducer';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import {
  boolValue,
  isValidString,
  safeFloatRoundedValue,
  safeFloatValue,
} from '#/K3VBaseModule/Utils/Guards';
import { valueAt } from '#/K3VBaseModule/Utils/records';

/** What stays of a typed tip: at most "99.99". Many languages write the point otherwise. */
export function formatTipValue(text: Text): string {
  if (!isValidString(text)) return '';
  const amount = text.replace(/[,\u066B]/g, '.').replace(/[^\d.]/g, '');
  const [pounds = '', pence] = amount.split('.');
  // Where the pounds were deleted, the next ones are typed behind a zero.
  const whole = pounds.replace(/^0+(?=\d)/, '').slice(0, 2);
  return pence === undefined ? whole : `${whole || '0'}.${pence.slice(0, 2)}`;
}

/** The order's total with the tip that is being typed, in place of the one that it holds. */
export function grandTotalWithMarketFee(state: RootState, total: number, tip: number): number {
  const fee = safeFloatValue(state.basketState.viewBasketResponse?.card_service_fee?.value);
  return safeFloatRoundedValue(total + fee + safeFloatValue(tip)) / 10_000;
}

/** Whether the takeaway takes tips for this order type. */
export function showTipsUI(tips: StoreConfiguration['global_tip'], orderType: Text): boolean {
  if (orderType === ORDER_TYPE.COLLECTION) return boolValue(tips?.restaurant_tip);
  return orderType === ORDER_TYPE.DELIVERY && boolValue(tips?.driver_tip);
}

/** Of the country's `global_tip`. */
export const tipsEnableCountry = (tips: unknown): boolean =>
  valueAt(tips, ['status']) === Constants.ENABLED;
