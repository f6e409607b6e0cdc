import { fork } from 'typed-redux-saga';
import { resetGiftCardToInit } from '#/AppModules/GiftCardModule/GiftCardActions';
import { makeStoreConfigCall } from '#/AppModules/TakeawayDetailsModule/Workers/makeStoreConfigCall';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { selectStoreIdOfCart } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectGoogleSessionToken } from '#/K3VBaseModule/Selectors/UserSelectors';
import { guarded } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isEmptyObject, isValidElement } from '#/K3VBaseModule/Utils/Guards';
import {
  basketLoaderAction,
  fetchingBasketResponse,
  updateBasketAction,
  updateBasketId,
} from '../BasketActions';
import { updateOrderTypeLoader } from '../BasketChangeActions';
import { BASKET_UPDATE_TYPE } from '../BasketConstants';
import { selectPaysByGiftCard } from '../BasketPriceSelectors';
import { newCartFailedAction } from '../BasketResultActions';
import { selectHasMissingItems, selectMove } from '../BasketSelectors';
import type { BasketUpdateBody, BasketUpdateRequest } from '../BasketUpdateModels';
import { checkForPhoneNumberValidation } from '../Utils/checkForPhoneNumberValidation';
import { tellsWholeOrder } from '../Utils/formAPIData';
import { selectGiftCardBlock } from '../Utils/selectGiftCardBlock';
import { basketUpdateObject } from './basketUpdateObject';
import { dropForgottenCart } from './dropForgottenCart';
import { endOwnGroup } from './endOwnGroup';
import { keepPoints } from './keepPoints';
import { orderQueue } from './orderQueue';
import { storeBasketUpdate } from './storeBasketUpdate';
import { takeBackCoupon } from './takeBackRows';
import { tellCart } from './tellCart';
import { updateBasketMaxPrepTime } from './updateBasketMaxPrepTime';

const { VIEW, NEW_BASKET, GIFT_CARD } = BASKET_UPDATE_TYPE;

/** Tells whether the service has taken the update and the app its answer. */
function* send(action: BasketUpdateRequest, cartID: LooseNumber, data: BasketUpdateBody) {
  const gift_card = yield* select(selectGiftCardBlock);
  const answer = yield* tellCart({
    cartID,
    basketStoreID: yield* select(selectStoreIdOfCart),
    data,
    gift_card,
    sessiontoken: yield* select(selectGoogleSessionToken),
  });
  if (!answer?.basket || (yield* select(selectBasketID)) !== cartID) return false;
  const { payment_mode } = data;
  const basket = action.newBasketId
    ? yield* keepPoints(answer.basket, { cartID, payment_mode, gift_card })
    : answer.basket;
  if ((yield* select(selectBasketID)) !== cartID) return false;
  yield* storeBasketUpdate(action, { ...answer, basket }, gift_card);
  return true;
}

/** While the user still has to decide about missing items, only the new cart may be touched. */
function* isAllowed({ updateType }: BasketUpdateRequest) {
  return updateType === NEW_BASKET || !(yield* select(selectHasMissingItems));
}

function* followUnfilledCart() {
  // Another order type was chosen meanwhile, for another cart; should that fail, this one is filled.
  if ((yield* select(selectMove)).at === 'asked') return;
  const cartID = yield* select(selectBasketID);
  yield* put(newCartFailedAction(cartID));
  // Nobody is asked about it, so it is the order's: until it is told, the old one's bill shows.
  if (!cartID || (yield* select(selectMove)).at !== 'rest') return;
  yield* endOwnGroup(cartID);
  yield* put(updateBasketAction(VIEW, undefined, undefined, cartID));
}

/** The rows of coupon and gift card run ahead of the service: they go back to what it holds. */
function* tellOfLostChange({ coupon, updateType }: BasketUpdateRequest, failure: unknown) {
  const isNewCart = updateType === NEW_BASKET;
  if (isNewCart) yield* followUnfilledCart();
  const isGiftCardHeld = !isEmptyObject(yield* select(selectGiftCardBlock));
  const isCardRemoved = !isGiftCardHeld && (yield* select(selectPaysByGiftCard));
  const isGiftCardChange = updateType === GIFT_CARD || isCardRemoved;
  if (isNewCart || isValidElement(coupon) || isGiftCardChange) showFailedPress(failure);
  if (updateType === GIFT_CARD) {
    // One that this cart refuses would have every later update refused too.
    yield* put(resetGiftCardToInit());
    // The service may have taken it all the same, and the card before it pays no longer.
    yield* put(updateBasketAction(VIEW));
  }
  if (isValidElement(coupon)) yield* takeBackCoupon();
}

/** Gives the order's details to the service, which prices the basket anew. Tells whether it did. */
export function* makeUpdateBasketCall(action: BasketUpdateRequest) {
  let isUpdated = false;
  let reason: unknown;
  // Until it is answered, the service may hold an older order.
  yield* put(basketLoaderAction(true, tellsWholeOrder(action) ? false : null));
  if (action.newBasketId) yield* put(updateBasketId(action.newBasketId));
  const cartID = yield* select(selectBasketID);
  try {
    const data = yield* basketUpdateObject(action);
    if (cartID && (yield* isAllowed(action))) {
      isUpdated = yield* orderQueue.inTurn(send, action, cartID, data);
      const store = yield* select(selectStoreConfigResponse);
      if (action.updateType === VIEW && !store?.phone) yield* fork(guarded, makeStoreConfigCall);
    }
  } catch (failure) {
    reason = failure;
    reportUnexpected(failure);
  }
  // Not in a `finally`: after a step there, a caller that was cancelled would go on.
  yield* updateBasketMaxPrepTime();
  yield* put(updateOrderTypeLoader(false));
  if (isUpdated) return true;

  if (cartID) yield* put(fetchingBasketResponse(false));
  yield* put(basketLoaderAction(false, false));
  checkForPhoneNumberValidation(reason);
  if (yield* dropForgottenCart(reason, cartID)) return false;
  if (cartID && (yield* select(selectBasketID)) === cartID) yield* tellOfLostChange(action, reason);
  return false;
}
