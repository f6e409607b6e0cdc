import type { RootState } from '#/App/rootReducer';
import {
  selectPreorderStoreId,
  selectUserSelectedPreorderSlot,
} from '#/AppModules/PreorderModule/PreorderSelectors';
import { selectBasketStoreID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { isNotSameStore } from './basketStore';

/**
 * For when the basket is ordered; null is as soon as possible. While another takeaway is looked at,
 * and until the slots of the basket's own are back, the chosen slot is the other one's.
 */
export function selectSlotOfBasket(state: RootState): string | null {
  const slotsOf = selectPreorderStoreId(state);
  const isOthers = isValidElement(slotsOf) && isNotSameStore(selectBasketStoreID(state), slotsOf);
  return isOthers
    ? (state.basketState.basketPreorderSlot ?? null)
    : selectUserSelectedPreorderSlot(state);
}
