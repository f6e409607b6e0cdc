/*
 * Has the service copy an old order into a new cart and decides how to go on. copyOrder stores the
 * answer, and isWhole compares what was added with what is missing. A complete order goes straight
 * to finishReOrder. With dishes missing a popup is shown and the basket stays as it is;
 * acceptPartialOrder can later go on from the stored answer.
 */
import { fetchingBasketResponse } from '#/AppModules/BasketModule/BasketActions';
import { setLegalAgeConsent } from '#/AppModules/BasketModule/BasketLineActions';
import type { OrderChangeAnswer } from '#/AppModules/BasketModule/BasketModels';
import { getLegalAgeItems } from '#/AppModules/BasketModule/Utils/legalAge';
import { learnGateway } from '#/AppModules/BasketModule/Workers/learnGateway';
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import {
  selectReOrderStoreConfigResponse,
  selectStoreV3_5Status,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isArrayNonEmpty, isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { OrderManagementNetwork } from '../../OrderManagementNetwork';
import { reOrderSuccessAction } from '../../OrderResultActions';
import { disableReorderButtonAction, updateNoItemPopUpStatusAction } from '../../ReOrderActions';
import { finishReOrder } from './finishReOrder';
import { whileWanted } from './whileWanted';

export interface ReOrder {
  readonly orderId?: LooseNumber | Missing;
  readonly storeID?: LooseNumber | Missing;
  readonly sending?: string;
  readonly isLandscapeWebView?: boolean;
}

function* copyOrder({ orderId, storeID, sending }: ReOrder) {
  // Fails before any request when there is no order to copy.
  if (!isValidElement(orderId)) throw unreadableAnswer();
  // Turns null into undefined for the selector below.
  const store = (yield* select(selectReOrderStoreConfigResponse)) ?? undefined;
  const is_selections = yield* select(selectStoreV3_5Status, store);
  const order = { orderId, storeID, sending, is_selections };
  const answer = yield* apiCall(OrderManagementNetwork.makeReOrderCall, order);
  // The resource_id names the new cart, and without it there is nothing to make the basket. The
  // check stands before the put, so an answer without a cart isn't stored.
  if (!answer?.resource_id) throw unreadableAnswer();
  yield* put(reOrderSuccessAction(answer));
  return answer;
}

/** Asks what to do when dishes are missing. Tells whether every one of them came back. */
function* isWhole({ added_items, missing_items }: OrderChangeAnswer) {
  // With nothing added the first popup shows, even if the list of missing dishes is empty too. Two
  // added and one missing give the second popup; two added and none missing give true.
  const hasAdded = isArrayNonEmpty(added_items);
  const hasMissing = isArrayNonEmpty(missing_items);
  if (!hasAdded) yield* put(updateNoItemPopUpStatusAction({ showAllItemsMissingModal: true }));
  else if (hasMissing)
    yield* put(updateNoItemPopUpStatusAction({ showOneOfItemMissingModal: true }));
  else {
    yield* put(updateNoItemPopUpStatusAction({ showAllItemsMissingModal: false }));
    // An earlier consent would keep handleLegalItems from asking, so it is withdrawn when the new
    // lines need an age.
    if (isArrayNonEmpty(getLegalAgeItems(added_items))) yield* put(setLegalAgeConsent(false));
  }
  return hasAdded && !hasMissing;
}

/** Has the service copy the order into a new cart, and makes that the basket. */
export function* makeReOrderCall(order: ReOrder) {
  const answer = yield* copyOrder(order);
  // Runs for an incomplete order too, before a popup can lead on to the basket.
  yield* learnGateway(order.storeID);
  // finishReOrder returns once the basket has its lines, so the fetching state ends after that.
  if (yield* isWhole(answer)) {
    yield* finishReOrder(answer, order);
    yield* put(fetchingBasketResponse(false));
  }
  // Reached with or without missing dishes, so the button works again while a popup is open.
  yield* put(disableReorderButtonAction(false));
}

/** Places the order again for an order type that is known to be served. */
export function* prePareForReOrder(order: ReOrder) {
  yield* whileWanted(makeReOrderCall, order);
}
