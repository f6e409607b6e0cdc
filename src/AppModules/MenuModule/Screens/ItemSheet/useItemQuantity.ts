import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import { getQty } from '#/AppModules/BasketModule/BasketSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { allowedSteps, countHeld, firstQuantity, isAtMaximum, selectLimits } from './itemQuantity';
import type { SheetItem, SheetParams } from './sheetItem';

/** How many of the item are wanted, within its own limits. */
export function useItemQuantity(item: SheetItem, params: SheetParams, unsent?: number) {
  const isEditing = params.isFromBasketScreen ?? false;
  const store = useAppStore();
  const [chosen, setQuantity] = useState(
    () => unsent ?? firstQuantity(store.getState(), item, params),
  );
  const [heldAtFirst] = useState(() => getQty(store.getState(), { item: { id: item.item_id } }));
  const held = useAppSelector((state) => countHeld(state, item, isEditing), shallowEqual);
  const limits = useAppSelector((state) => selectLimits(state, item, params), shallowEqual);
  const quantity = held.inCart === 0 ? Math.max(chosen, limits?.minimum ?? 0) : chosen;
  const steps = allowedSteps(limits, held, quantity);
  const atMaximum = isAtMaximum(limits, held);
  return {
    quantity,
    setQuantity,
    inCart: held.inCart,
    heldAtFirst,
    minimum: limits?.minimum,
    steps,
    isAtMaximum: atMaximum,
    /** No more of it can be taken. */
    isFull: !steps.more || atMaximum,
  };
}
