import type { addOrRemoveItemToBasketAction } from '../BasketLineActions';
import { changeLine } from './changeLine';

/** A tap that needs no sheet. The reducer has counted it; a repeated line gets more of the same. */
export function* makeAddOrRemoveItemToBasketCall(
  tap: ReturnType<typeof addOrRemoveItemToBasketAction>,
) {
  yield* changeLine({ ...tap, isMore: Boolean(tap.repeatAddOnType) });
}
