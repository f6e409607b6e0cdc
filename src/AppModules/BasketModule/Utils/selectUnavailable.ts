import type { RootState } from '#/App/rootReducer';
import { ORDER_TYPE_MODAL } from '#/AppModules/MenuModule/MenuConstants';
import { isArrayNonEmpty } from '#/K3VBaseModule/Utils/Guards';
import type { UnavailableItems } from '../BasketModels';

/** Which dishes of the basket the last check of the menu has missed. */
export function selectUnavailable({ basketState }: RootState): UnavailableItems | null {
  const missing = basketState.missingItemsOnSchedule;
  const lines = basketState.viewBasketResponse?.item;
  if (!isArrayNonEmpty(missing) || !isArrayNonEmpty(lines)) return null;
  const status =
    missing.length === lines.length
      ? ORDER_TYPE_MODAL.ALL_ITEMS_MISSING
      : ORDER_TYPE_MODAL.SOME_ITEMS_MISSING;
  return { status, items: [...new Set(missing.map(({ name }) => name))] };
}
