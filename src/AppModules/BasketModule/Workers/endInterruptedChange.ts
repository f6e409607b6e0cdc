import { race, take } from 'typed-redux-saga';
import { AUTH_TYPE } from '#/AppModules/AuthModule/AuthActions';
import { TYPES_CONFIG } from '#/K3VBaseModule/AppState/AppActions';
import { LOCALIZATION_STRINGS as texts } from '#/K3VBaseModule/Localization/LocalizationStrings';
import {
  FAILED_PRESS_MS,
  forceErrorMessage,
  showFailedPress,
} from '#/K3VBaseModule/Messages/FlashMessages';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { watchDeparture } from '#/K3VBaseModule/Session/userChange';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isEmptyObject, isSameId, safeIntValue } from '#/K3VBaseModule/Utils/Guards';
import {
  BASKET_TYPE,
  basketLoaderAction,
  resetBasket,
  stopCartLoadingAction,
  viewBasketAction,
} from '../BasketActions';
import type { BasketLine, CartEntry } from '../BasketModels';
import { createBasketProgressAction, setUnansweredAction } from '../BasketResultActions';
import { selectBasketViewItems } from '../BasketSelectors';
import type { BasketState } from '../BasketState';
import { getCartItemsFromBasketResponse } from '../Utils/cartEntries';
import { asServed } from '../Utils/lineReferences';
import { takeBackRows } from './takeBackRows';
import { takeOtherTabsBasket } from './takeOtherTabsBasket';

const countOf = (entries: readonly CartEntry[], id: CartEntry['id']) =>
  entries
    .filter((entry) => isSameId(entry.id, id))
    .reduce((sum, { quantity }) => sum + safeIntValue(quantity), 0);

/** What the app counted ahead of the service, and the service counts otherwise now as before. */
export function lostOf(
  { cartItems, viewBasketResponse, resourceIDs }: BasketState,
  now: readonly BasketLine[] = [],
) {
  const before = getCartItemsFromBasketResponse(
    asServed(viewBasketResponse?.item ?? [], resourceIDs),
  );
  const after = getCartItemsFromBasketResponse(now);
  const missing = ({ id }: CartEntry) => {
    const counted = countOf(cartItems, id);
    return [counted - countOf(before, id), counted - countOf(after, id)];
  };
  return {
    added: cartItems.filter((entry) => missing(entry).every((count) => count > 0)),
    removed: cartItems.filter((entry) => missing(entry).every((count) => count < 0)),
  };
}

/** Whether the service has told what the cart holds now. */
function* readCart() {
  yield* put(viewBasketAction());
  const { isRead } = yield* race({
    isRead: take(BASKET_TYPE.VIEW_BASKET_SUCCESS),
    isGone: take([BASKET_TYPE.RESET_BASKET, AUTH_TYPE.SET_LOGOUT_ACTION]),
  });
  return Boolean(isRead);
}

/** Says what was pressed and never arrived, by their names for dishes. */
export function* tellOfLost(basket: BasketState) {
  if ((yield* select(selectBasketID)) && !(yield* readCart())) return;
  const { added, removed } = lostOf(basket, yield* select(selectBasketViewItems));
  const isRowLost = yield* takeBackRows(basket.unanswered);
  const names = added.map(({ item }) => item?.name).join(', ');
  if (names) showFailedPress(String(texts.formatString(texts.BASKET_ITEMS_NOT_ADDED, names)));
  else if (removed.length > 0 || isRowLost)
    forceErrorMessage(texts.SOMETHING_WENT_WRONG_TRY_AGAIN, {
      isRed: true,
      duration: FAILED_PRESS_MS,
    });
}

/** Says what was lost once there is a page to say it on. */
function* tellAfterStart(basket: BasketState) {
  const hasUserGone = watchDeparture();
  yield* take(TYPES_CONFIG.COUNTRY_BASE_FEATURE_GATE_SUCCESS);
  // What looks interrupted may be the work of another tab, which has stored more by now.
  yield* takeOtherTabsBasket();
  const isHeld = yield* select(selectBasketID);
  // The whole basket has gone meanwhile, and that has been said.
  const isOver = basket.createBasketResponse?.resource_id && !isHeld;
  if (!isOver && !hasUserGone()) yield* tellOfLost(basket);
}

/** The last launch ended in the middle of a change: only the service knows what became of it. */
export function* endInterruptedChange() {
  const basket = yield* select((state) => state.basketState);
  const { createBasketResponse, unanswered } = basket;
  const isAtWork = basket.basketIDProgress || basket.isBasketLoading || basket.basketLoader;
  if (!isAtWork && isEmptyObject(unanswered)) return;
  yield* put(createBasketProgressAction(false));
  yield* put(stopCartLoadingAction());
  yield* put(basketLoaderAction(false));
  yield* put(setUnansweredAction({ coupon: undefined, tip: undefined, redeem: undefined }));
  // Without a cart nothing has arrived of what the app counts already.
  yield* put(createBasketResponse?.resource_id ? viewBasketAction() : resetBasket());
  yield* tellAfterStart(basket);
}
