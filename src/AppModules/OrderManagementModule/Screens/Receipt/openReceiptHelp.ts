import type { AppStore } from '#/App/createAppStore';
import { getOrderHelpFeatureEnabled } from '#/K3VBaseModule/Config/FeatureGates/FeatureGateGetters';
import { selectIsNewChatBot } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectLanguageKey, selectUserResponse } from '#/K3VBaseModule/Selectors/UserSelectors';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { startHelp, startLiveChat } from '#/K3VBaseModule/Utils/SupportChat';
import { isNotRestaurant } from '#/K3VBaseModule/Utils/Takeaways';
import { helpHostOf } from '../../Utils/helpHost';
import { isHelpVisibleHours } from '../../Utils/helpRules';
import type { HelpInPane } from './ReceiptHelp';
import { type ReceiptRoute, selectReceiptOf } from './receiptRoute';

/** Leads to the help for the order, or to the chat for one that the help no longer covers. */
export function openReceiptHelp(
  { getState }: Pick<AppStore, 'getState'>,
  route: ReceiptRoute,
  showInPane?: (help: HelpInPane) => void,
) {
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
    if (showInPane && !isNotRestaurant(receipt?.businessType)) return showInPane({});
    const showNewChatbot = selectIsNewChatBot(state);
    startLiveChat({ profileResponse: profile, orderID: orderId, showNewChatbot });
  } else if (profile) {
    const store = isValidString(storeID) ? storeID : receipt?.store_id;
    const host = helpHostOf(receipt, state);
    if (showInPane)
      return showInPane({ cxHost: getOrderHelpFeatureEnabled(gates) ? host : undefined });
    startHelp(profile, store, selectLanguageKey(state), gates, orderId, host, true);
  }
}
