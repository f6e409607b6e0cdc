import type { RootState } from '#/App/rootReducer';
import { selectWalletOption } from '#/AppModules/BasketModule/BasketPaymentSelectors';
import { selectTotalValue } from '#/AppModules/BasketModule/BasketPriceSelectors';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectWalletBalance } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { isValidNumber, isValidString, safeFloatRoundedValue } from '#/K3VBaseModule/Utils/Guards';
import { findBalance } from './paymentAmounts';

/** What the app's own wallet leaves to the device's; all of it where the balance is above the total. */
export function getTotalAmount(
  total: string,
  walletOption: boolean,
  balance: LooseNumber | Missing,
): string {
  const isShared =
    walletOption &&
    isValidNumber(balance) &&
    safeFloatRoundedValue(balance) <= safeFloatRoundedValue(total);
  return (isShared && findBalance(total, balance)) || total;
}

export interface Sharing {
  /** In place of the basket's. */
  readonly total?: LooseNumber | Missing;
  readonly isFromPBL?: boolean;
  readonly isFromInstantCheckout?: boolean;
}

/** What the sheet asks for, and whether the app's own wallet gives the rest. */
export function selectSheetAmount(
  state: RootState,
  { total, isFromPBL, isFromInstantCheckout }: Sharing,
) {
  const whole = String(isValidString(total) ? total : selectTotalValue(state));
  const mayShare = !isFromPBL && !isFromInstantCheckout && selectWalletOption(state);
  const amount = getTotalAmount(whole, mayShare, selectWalletBalance(state) || null);
  return { amount, isShared: amount !== whole };
}
