import type { RootState } from '#/App/rootReducer';
import { getQuantity } from '#/AppModules/MenuModule/Utils/menuAndCart';
import { selectGroupOrdering } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { ADD_BUTTON_CONSTANT } from '../BasketConstants';
import { selectLineOwner } from '../BasketGroupSelectors';
import type { CartEntry } from '../BasketModels';
import { selectBasketLoader } from '../BasketSelectors';
import { getCartItemsFromBasketResponse } from './cartEntries';

/** Dishes on their way to the service, and how many of each its lines lack. */
export function selectComingDishes(state: RootState): readonly CartEntry[] {
  const { cartItems, viewBasketResponse } = state.basketState;
  // A change of a line shows in the line itself, and an answered one is an ADD no longer.
  const added = cartItems.filter(
    ({ fromBasket, quantityType }) => !fromBasket && quantityType === ADD_BUTTON_CONSTANT.ADD,
  );
  if (added.length === 0) return added;
  const own = selectLineOwner(state);
  const inGroup = Boolean(selectGroupOrdering(state));
  const lines = viewBasketResponse?.item?.filter(({ isDeleting }) => !isDeleting);
  const served = getCartItemsFromBasketResponse(lines, inGroup);
  return [...new Map(added.map((entry) => [entry.id, entry])).values()]
    .map((entry) => {
      const held = getQuantity({ id: entry.id }, served, false, false, own, inGroup);
      return { ...entry, quantity: (entry.quantity ?? 0) - held };
    })
    .filter(({ quantity }) => quantity > 0);
}

/** What the service has said of the basket is about to change. */
export const selectIsPricing = (state: RootState): boolean =>
  Boolean(selectBasketLoader(state)) || selectComingDishes(state).length > 0;
