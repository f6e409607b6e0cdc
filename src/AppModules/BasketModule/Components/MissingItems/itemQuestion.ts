import type { RootState } from '#/App/rootReducer';
import { ORDER_TYPE_MODAL } from '#/AppModules/MenuModule/MenuConstants';
import { isArrayNonEmpty, isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { selectIsOtherShown } from '../../Utils/selectIsOtherShown';

/** Why lines can't be ordered: another order type or time was chosen, the payment says so, or the menu lost them. */
export type Cause = 'orderType' | 'time' | 'payment' | 'menu';

/** Nothing while there is nothing to ask. Another takeaway's page doesn't ask: the answers go by the shown one. */
export function selectCause(state: RootState): Cause | undefined {
  if (selectIsOtherShown(state)) return undefined;
  const { basketState } = state;
  const { missingItemStatus, missingItemsOnSchedule, changeOrderResponse } = basketState;
  if (!missingItemStatus)
    return basketState.basketUnAvailableItemsAndStatus?.status ? 'menu' : undefined;
  // A check of the menu may have found lines too, but the new cart has lines of its own.
  if (missingItemsOnSchedule && !isArrayNonEmpty(changeOrderResponse?.missing_items)) return 'time';
  return isValidElement(basketState.prevCartID) ? 'orderType' : 'payment';
}

export function selectAreAllMissing({ basketState }: RootState): boolean {
  const { missingItemStatus, basketUnAvailableItemsAndStatus } = basketState;
  const status = missingItemStatus ?? basketUnAvailableItemsAndStatus?.status;
  return status === ORDER_TYPE_MODAL.ALL_ITEMS_MISSING;
}
