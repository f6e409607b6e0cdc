import type { AppStore } from '#/App/createAppStore';
import type { RootState } from '#/App/rootReducer';
import { BasketConstants } from '#/AppModules/BasketModule/BasketConstants';
import { getOrderHelpFeatureEnabled } from '#/K3VBaseModule/Config/FeatureGates/FeatureGateGetters';
import { selectIsNewChatBot } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import {
  selectEnvConfig,
  selectInitialConfigWeb,
  selectLanguageKey,
  selectUserResponse,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { getHostBasedOnURL } from '#/K3VBaseModule/Utils/EnvironmentHosts';
import { isNonEmptyString, isValidString, safeIntValue } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { startHelp, startLiveChat } from '#/K3VBaseModule/Utils/SupportChat';
import { isNotRestaurant } from '#/K3VBaseModule/Utils/Takeaways';
import { ORDER_TYPE } from '../../OrderManagementConstants';
import type { OrderReceipt } from '../../OrderManagementModels';
import { isHelpVisibleHours } from '../../Utils/helpRules';
import { type ReceiptRoute, selectReceiptOf } from './receiptRoute';

const CASH = '0';

/** The takeaway's own help page knows orders that were paid online and accepted, and are brought. */
function helpHostOf(receipt: OrderReceipt | null, state: RootState) {
  const { sending, payment, status, online_offline } = receipt ?? {};
  const isPaid = isNonEmptyString(payment) && payment !== CASH;
  const isAccepted = safeIntValue(status) > 1;
  const isOnline = online_offline === BasketConstants.ONLINE;
  if (sending === ORDER_TYPE.COLLECTION || !isPaid || !isAccepted || !isOnline) return undefined;
  if (!isWeb()) {
    const own = getHostBasedOnURL(selectCountryId(state), selectEnvConfig(state));
    return own ? own.franchise : undefined;
  }
  const host = selectInitialConfigWeb(state)?.pages?.cxHostURL;
  return isNonEmptyString(host) ? host : undefined;
}

/** Leads to the help for the order, or to the chat for one that the help no longer covers. */
export function openReceiptHelp({ getState }: Pick<AppStore, 'getState'>, route: ReceiptRoute) {
  const state = getState();
  const receipt = selectReceiptOf(state, route);
  const { orderId, storeID } = route.params ?? {};
  const profile = selectUserResponse(state);
  const gates = selectCountryBaseFeatureGateResponse(state);
  const isCovered =
    !getOrderHelpFeatureEnabled(gates) ||
    isHelpVisibleHours(gates, receipt?.order_placed_on, receipt?.time_zone);

  if (isNotRestaurant(receipt?.businessType) || !isCovered) {
    if (!isValidString(orderId)) return;
    const showNewChatbot = selectIsNewChatBot(state);
    startLiveChat({ profileResponse: profile, orderID: orderId, showNewChatbot });
  } else if (profile) {
    const store = isValidString(storeID) ? storeID : receipt?.store_id;
    const host = helpHostOf(receipt, state);
    startHelp(profile, store, selectLanguageKey(state), gates, orderId, host, true);
  }
}
