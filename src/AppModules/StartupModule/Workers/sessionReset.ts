import { call } from 'typed-redux-saga';
import { forgetWaitingBasketAction } from '#/AppModules/BasketModule/Waiting/WaitingBasketActions';
import { resetReOrderStoreConfigAction } from '#/AppModules/OrderManagementModule/ReOrderActions';
import { updateGoogleSessionToken } from '#/K3VBaseModule/AppState/StartupActions';
import { resetExpiredBasketAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import {
  selectGoogleSessionToken,
  selectLanguageKey,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isArrayNonEmpty, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { isExpiredBasket } from '#/K3VBaseModule/Utils/Orders';
import { randomSessionToken } from '#/K3VBaseModule/Utils/randomSessionToken';

/** Drops what is left of an order that was begun on another day, and says so. */
export function* perviousSessionDataReset() {
  const { basketState, waitingBasketState } = yield* select();
  const isExpired = isExpiredBasket(basketState.basketCreatedAt);
  const isFilled = isArrayNonEmpty(basketState.cartItems);
  const waiting = waitingBasketState.basket?.slices.basketState;
  const isWaitingExpired = isExpiredBasket(waiting?.basketCreatedAt);
  if (isWaitingExpired) yield* put(forgetWaitingBasketAction());
  if (isExpired) yield* put(resetExpiredBasketAction());
  yield* put(resetReOrderStoreConfigAction(null));
  // Whoever has filled another basket since isn't told that the waiting one is over.
  const isLost = isFilled ? isExpired : isWaitingExpired;
  if (!isLost) return;
  // The start has only begun to load the user's language.
  yield* call(LOCALIZATION_STRINGS.loadLanguage, yield* select(selectLanguageKey));
  showFailedPress(LOCALIZATION_STRINGS.BASKET_IS_OVER);
}

/** Place searches need a token that ties their requests together. */
export function* onAppMountedSetup() {
  if (!isValidString(yield* select(selectGoogleSessionToken)))
    yield* put(updateGoogleSessionToken(randomSessionToken()));
}
