import { updateBasketOrderTypeAction } from '#/AppModules/AddressModule/AddressResultActions';
import { makeGetOurRecommendations } from '#/AppModules/HomeModule/Workers/makeGetOurRecommendations';
import { updateChangeOrdertypeAction } from '#/AppModules/MenuModule/MenuActions';
import { findFirstTime } from '#/AppModules/PreorderModule/Workers/validateSlotAndResetIfExpired';
import { updateDineInUserIDAction } from '#/AppModules/ProfileModule/ProfileActions';
import { selectDineUserID } from '#/AppModules/ProfileModule/ProfileSelectors';
import { selectBasketUpsellRecommendation } from '#/AppModules/UpsellingModule/UpsellingSelectors';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEventNonInteractiveEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { selectDineInQuickOrder } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { beside } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { generateUniqueId } from '#/K3VBaseModule/Utils/Formatting';
import { createBasketSuccessAction, resetBasket } from '../BasketActions';
import { BASKET_UPDATE_TYPE } from '../BasketConstants';
import { BasketNetwork } from '../BasketNetwork';
import { createBasketProgressAction } from '../BasketResultActions';
import { isNotSameStore } from '../Utils/basketStore';
import { selectSlotOfBasket } from '../Utils/selectSlotOfBasket';
import { basketUpdateObject } from './basketUpdateObject';
import { learnGateway } from './learnGateway';

/** What a press on a menu went by. */
export interface PressedAt {
  readonly store: StoreConfiguration | null;
  readonly orderType: string;
  readonly slot: string | null;
}

interface Purpose extends PressedAt {
  /** The user fills a basket at another takeaway meanwhile. */
  readonly isReplaced: () => boolean;
}

/** Whoever joins a group meanwhile has its cart. */
function* isLeft({ isReplaced }: Purpose) {
  return isReplaced() || Boolean(yield* select(selectBasketID));
}

/** A takeaway that is only looked at meanwhile has an order type and a time of its own. */
function* isOtherShown({ store }: PressedAt) {
  return isNotSameStore(store?.id, yield* select(selectStoreId));
}

function* chooseType(purpose: PressedAt) {
  if (yield* isOtherShown(purpose)) {
    yield* put(updateBasketOrderTypeAction(purpose.orderType));
    return purpose.orderType;
  }
  const orderType = yield* select(selectOrderType);
  yield* put(updateBasketOrderTypeAction(orderType));
  return orderType;
}

function* chooseSlot(purpose: PressedAt) {
  if (yield* isOtherShown(purpose)) return purpose.slot;
  return yield* findFirstTime(purpose.store?.id);
}

/** Somebody who orders at a table needs no account, but an id of his own. */
function* dineInUser() {
  if (!(yield* select(selectDineInQuickOrder))) return undefined;
  const held = yield* select(selectDineUserID);
  if (held) return held;
  const made = String(generateUniqueId());
  yield* put(updateDineInUserIDAction(made));
  return made;
}

function* askForCart(purpose: Purpose) {
  const { store: storeResponse } = purpose;
  const orderType = yield* chooseType(purpose);
  const payload = yield* apiCall(BasketNetwork.makeCreateBasketCall, {
    storeID: storeResponse?.id,
    orderType,
    dine_user_id: yield* dineInUser(),
  });
  if (payload && !payload.resource_id) throw unreadableAnswer();
  if (!payload || (yield* isLeft(purpose))) return undefined;
  const userSelectedPreorderSlot = yield* chooseSlot(purpose);
  const typeNow = (yield* isOtherShown(purpose)) ? orderType : yield* select(selectOrderType);
  yield* put(
    createBasketSuccessAction({ payload, storeResponse, orderType, userSelectedPreorderSlot }),
  );
  // Pressed while there was no cart to change yet.
  if (typeNow !== orderType) yield* put(updateChangeOrdertypeAction(typeNow));
  return payload.resource_id ?? undefined;
}

/** Nobody waits for these: the first line goes out at once. */
function* fetchWhatFollows(storeId: LooseNumber | undefined) {
  if (!(yield* select(selectBasketUpsellRecommendation))?.length)
    yield* beside(makeGetOurRecommendations, { isFromBasketCreation: true });
  yield* beside(learnGateway, storeId);
}

/** The service checks a line against the time for which it is ordered. */
export function* sendSlot(cartID: LooseNumber, basketStoreID: LooseNumber | undefined) {
  if (!(yield* select(selectSlotOfBasket))) return;
  try {
    const data = yield* basketUpdateObject({ updateType: BASKET_UPDATE_TYPE.VIEW });
    yield* apiCall(BasketNetwork.makeUpdateBasketCall, { cartID, basketStoreID, data });
  } catch (failure) {
    // The next update carries the slot again.
    reportUnexpected(failure);
  }
}

/** Opens a cart at the takeaway, and answers its id; a failure says so. */
export function* makeCreateBasketCall(purpose: Purpose) {
  yield* put(createBasketProgressAction(true));
  let cartID: LooseNumber | undefined;
  try {
    cartID = yield* askForCart(purpose);
  } catch (failure) {
    showFailedPress(failure);
  }
  if (!cartID) {
    yield* put(createBasketProgressAction(false));
    if (!(yield* isLeft(purpose))) yield* put(resetBasket());
    return undefined;
  }
  const storeId = purpose.store?.id;
  yield* fetchWhatFollows(storeId);
  trackEventNonInteractiveEvent(SEGMENT_EVENTS.BASKET_CREATION, { transaction_id: cartID });
  yield* sendSlot(cartID, storeId);
  return cartID;
}
