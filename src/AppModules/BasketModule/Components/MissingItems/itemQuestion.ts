import type { RootState } from '#/App/rootReducer';
import { ORDER_TYPE_MODAL } from '#/AppModules/MenuModule/MenuConstants';
import type { ItemCause } from '../../BasketModels';
import { selectMissingItemStatus } from '../../BasketSelectors';
import { selectIsOtherShown } from '../../Utils/selectIsOtherShown';

/** Nothing while there is nothing to ask. Another takeaway's page doesn't ask: the answers go by the shown one. */
export function selectCause(state: RootState): ItemCause | undefined {
  if (selectIsOtherShown(state)) return undefined;
  const { move, timeStatus, basketUnAvailableItemsAndStatus } = state.basketState;
  // A check of the menu may have found lines too, but the new cart has lines of its own.
  if (move.at === 'question') return move.cause;
  if (timeStatus) return 'time';
  return basketUnAvailableItemsAndStatus?.status ? 'menu' : undefined;
}

export function selectAreAllMissing(state: RootState): boolean {
  const ofMenu = state.basketState.basketUnAvailableItemsAndStatus?.status;
  return (selectMissingItemStatus(state) ?? ofMenu) === ORDER_TYPE_MODAL.ALL_ITEMS_MISSING;
}
