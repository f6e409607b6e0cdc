/*
 * Carries out the submission of the missing items form in one call. The chat is put on a timer,
 * then the event is logged and the form closed, and last a claim is dispatched where one is due.
 * Nothing is awaited, so the result of the claim reaches the page through the store.
 */
import type { AppStore } from '#/App/createAppStore';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { selectIsNewChatBot } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectUserResponse } from '#/K3VBaseModule/Selectors/UserSelectors';
import { startLiveChat } from '#/K3VBaseModule/Utils/SupportChat';
import { submitMissingItemAction } from '../../OrderHelpActions';
import type { OrderRecord } from '../../OrderManagementModels';
import { isCashOrder } from '../../Utils/helpRules';
import { filterMissingItems, getMissingItems, type MissingLine } from '../../Utils/missingItems';
import { getOrderStoreId } from '../../Utils/orderGetters';
import { logHelpSubmit } from './helpAnalytics';

/** The chat comes over the page that the form leaves. */
const CHAT_AFTER_MS = 100;

type Lines = readonly MissingLine[] | undefined;

/**
 * The state is read when the timer fires, so the profile and the settings are those of that
 * moment, while order and lines are those of the press.
 */
function startChat({ getState }: AppStore, order: OrderRecord, lines: Lines) {
  const state = getState();
  const gates = selectCountryBaseFeatureGateResponse(state);
  startLiveChat({
    profileResponse: selectUserResponse(state),
    orderID: order.id,
    data: { message: getMissingItems(lines) },
    enablePreChatForms: gates?.showPreChatForms?.enable ?? false,
    showNewChatbot: selectIsNewChatBot(state),
  });
}

/** Tells the chat what didn't come, closes the form, and claims the money back unless it was cash. */
export function reportMissingItems(
  store: AppStore,
  order: OrderRecord,
  lines: Lines,
  close: () => void,
) {
  // Without an id neither chat nor claim could name the order, so nothing happens and the form
  // stays open.
  if (order.id === undefined) return;
  setTimeout(() => startChat(store, order, lines), CHAT_AFTER_MS);
  logHelpSubmit(store.getState(), ANALYTICS_SCREENS.REPORT_MISSING_ITEMS, order.id);
  close();
  // A cash order ends here, with the chat and the event but no claim.
  if (isCashOrder(order)) return;
  const storeID = getOrderStoreId({ data: order });
  store.dispatch(submitMissingItemAction(order.id, filterMissingItems(lines), storeID));
}
