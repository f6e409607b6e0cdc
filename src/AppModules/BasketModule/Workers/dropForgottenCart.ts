import { isApiError } from '#/K3VBaseModule/Network/ApiErrors';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { resetBasket } from '../BasketActions';
import { BASKET_ERROR_MESSAGE } from '../BasketConstants';

/** Tells whether a request failed because the service no longer knows its cart, which then goes here too. */
export function* dropForgottenCart(failure: unknown, cartID: LooseNumber | null | undefined) {
  if (!isApiError(failure) || failure.message !== BASKET_ERROR_MESSAGE.INVALID_CART) return false;
  if (cartID && (yield* select(selectBasketID)) === cartID) yield* put(resetBasket());
  return true;
}
