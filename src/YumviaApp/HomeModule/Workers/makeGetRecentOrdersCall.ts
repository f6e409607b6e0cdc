import type { RootState } from '#/App/rootReducer';
import { getRecentTakeawayOrdersSuccessAction } from '#/AppModules/MenuModule/MenuActions';
import { selectShowPreviousOrderItem } from '#/AppModules/MenuModule/MenuSelectors';
import { getUpdatedMenuItemObj } from '#/AppModules/MenuModule/Utils/itemLists';
import {
  getUpdatedPreviousOrderData,
  previousOrderDataOf,
  previousOrdersCategory,
} from '#/AppModules/MenuModule/Utils/previousOrders';
import type { OrderRecord } from '#/AppModules/OrderManagementModule/OrderManagementModels';
import { disableReorderButtonAction } from '#/AppModules/OrderManagementModule/ReOrderActions';
import { selectUserID } from '#/AppModules/ProfileModule/ProfileSelectors';
import { isAskedAbout, showReview } from '#/AppModules/ReviewModule/Utils/reviewableOrders';
import { showQuickReviewFeedbackAction } from '#/K3VBaseModule/AppState/StartupActions';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import { selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import {
  selectStoreConfigResponse,
  selectStoreId,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { createTurns } from '#/K3VBaseModule/Store/turns';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isSameId, isValidNumber, safeArray } from '#/K3VBaseModule/Utils/Guards';
import { isDeepEqual } from '#/K3VBaseModule/Utils/records';
import { showCustomerReview } from '#/K3VBaseModule/Utils/Takeaways';
import { getRecentOrdersSuccessAction } from '../YumviaHomeActions';
import { HomeNetwork } from '../YumviaHomeNetwork';

type Orders = readonly OrderRecord[];

/** The takeaway's menu with what the customer had there before in front. */
function selectMenuWithOrders(state: RootState, orders: Orders, storeID: LooseNumber) {
  if (!selectShowPreviousOrderItem(state)) return {};
  const { menuItemsObject, uiFilteredMenu } = state.menuState;
  const previousOrderDataObj = previousOrderDataOf(orders);
  const { recentTakeawayOrdersItems, missingItemIds } = previousOrderDataObj;
  const pastItems = getUpdatedMenuItemObj(recentTakeawayOrdersItems, missingItemIds);
  const offered = getUpdatedPreviousOrderData(pastItems, menuItemsObject, selectOrderType(state));
  const menu = safeArray(uiFilteredMenu);
  const category = previousOrdersCategory(storeID, offered);
  // It leads already, but for what was ordered since.
  const hasNews = offered.length > 0 && !isDeepEqual(menu[0], category);
  return {
    updatedMenu: hasNews ? [category, ...menu.filter(({ id }) => id !== category.id)] : menu,
    previousOrderDataObj,
  };
}

/** Asks for a short review of the newest order, if there is something to say of it. */
function* offerReview(newest: OrderRecord | undefined) {
  const feedback = (yield* select(selectStoreConfigResponse))?.feedback;
  if (!newest || !showReview(newest) || !showCustomerReview(feedback)) {
    yield* put(showQuickReviewFeedbackAction(false));
    return;
  }
  if (isAskedAbout(newest)) yield* put(showQuickReviewFeedbackAction(true));
}

/** Two ways to the same list; the later one brings it. */
const beginTurn = { ofAll: createTurns(), ofStore: createTurns() };

/** Whether the answer still has its place: the same customer, and the menu that it belongs to. */
const selectIsWanted = (
  state: RootState,
  userId: ReturnType<typeof selectUserID>,
  storeID: LooseNumber | undefined,
) =>
  selectUserID(state) === userId &&
  (storeID === undefined || isSameId(selectStoreId(state), storeID));

/** The customer's latest orders: of all takeaways, or of the one whose menu is open. */
export function* makeGetRecentOrdersCall({
  storeID: ofStore,
  isQuiet = false,
}: {
  readonly type?: string;
  readonly storeID?: LooseNumber;
  readonly isQuiet?: boolean;
} = {}) {
  if (!(yield* select(selectHasUserLoggedIn))) return;
  const storeID = isValidNumber(ofStore) ? ofStore : undefined;
  const userId = yield* select(selectUserID);
  const isNewest = storeID === undefined ? beginTurn.ofAll() : beginTurn.ofStore();
  try {
    const answer = usableRecord(yield* apiCall(HomeNetwork.getRecentOrders, { storeID }));
    if (!answer) throw unreadableAnswer();
    if (!isNewest() || !(yield* select(selectIsWanted, userId, storeID))) return;

    const orders = safeArray(answer.data).filter(({ summary }) => summary?.items?.length);
    const payload = { data: orders };
    // The next visit of a takeaway's own app begins with them.
    if (storeID === undefined || isCustomerApp()) yield* put(getRecentOrdersSuccessAction(payload));
    if (storeID !== undefined) {
      const menu = yield* select(selectMenuWithOrders, orders, storeID);
      yield* put(getRecentTakeawayOrdersSuccessAction({ payload, ...menu }));
    }
    // A menu that looks at all orders asks about its own ones.
    if (!isQuiet || storeID !== undefined) yield* offerReview(answer.data?.[0]);
    yield* put(disableReorderButtonAction(false));
  } catch (failure) {
    if (isQuiet) reportUnexpected(failure);
    else showErrorMessage(failure);
  }
}
