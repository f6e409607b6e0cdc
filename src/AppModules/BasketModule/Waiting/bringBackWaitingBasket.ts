import { call } from 'typed-redux-saga';
import { selectUserID } from '#/AppModules/ProfileModule/ProfileSelectors';
import { LOCALIZATION_STRINGS as texts } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { beside } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { getStore } from '#/K3VBaseModule/Store/getStore';
import { otherTabsBasketAction } from '#/K3VBaseModule/Store/StoreActions';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { isExpiredBasket } from '#/K3VBaseModule/Utils/Orders';
import { followOtherTab } from '../Utils/followOtherTab';
import { tellOfLeftBasket } from '../Utils/leftBasket';
import { tellOfLost } from '../Workers/endInterruptedChange';
import { resumeMove } from '../Workers/resumeMove';
import { forgetWaitingBasketAction } from './WaitingBasketActions';
import { selectHasRoomFor, type WaitingBasket } from './waitingBasket';

function* takeBack({ slices }: WaitingBasket) {
  const before = yield* select();
  // What was unanswered is told below; kept, it would be told again at the next launch.
  const basketState = { ...slices.basketState, unanswered: {} };
  yield* put(otherTabsBasketAction({ ...slices, basketState }));
  // The menu in view may be that of another time.
  yield* call(followOtherTab, getStore(), before);
  yield* resumeMove();
  // A payment may have been under way: what became of it the service tells with the cart.
  yield* beside(tellOfLost, slices.basketState);
}

/** Whoever signs in again goes on with the basket that his last session has left him. */
export function* bringBackWaitingBasket() {
  const state = yield* select();
  const { basket } = state.waitingBasketState;
  if (!basket) return;
  yield* put(forgetWaitingBasketAction());
  if (!isSameId(basket.ownerId, selectUserID(state))) return;
  if (!selectHasRoomFor(state, basket)) tellOfLeftBasket(state, basket.slices);
  else if (isExpiredBasket(basket.slices.basketState.basketCreatedAt))
    showFailedPress(texts.BASKET_IS_OVER);
  else yield* takeBack(basket);
}
