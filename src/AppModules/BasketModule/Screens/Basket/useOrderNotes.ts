/*
 * Keeps the instructions for the whole order in the store and sends them to the service with a
 * basket update. A component gets the stored text and two ways to save it, one at once and one
 * only if the basket's last response lacks it. The second also runs when the component unmounts.
 */
import { useEffect, useEffectEvent } from 'react';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { updateBasketAction } from '../../BasketActions';
import { setOrderInstructionsAction } from '../../BasketCheckoutActions';
import { BASKET_UPDATE_TYPE } from '../../BasketConstants';
import { selectBasketViewResponse, selectOrderInstructions } from '../../BasketSelectors';
import { holdsNotes } from '../../Utils/instructions';

/** What the customer tells the takeaway about the whole order: the same that its updates send. */
export function useOrderNotes() {
  const { dispatch, getState } = useAppStore();
  const text = useAppSelector(selectOrderInstructions);

  function save(notes = text) {
    dispatch(setOrderInstructionsAction(notes));
    dispatch(updateBasketAction(BASKET_UPDATE_TYPE.VIEW, notes));
  }
  /** What the service hasn't got yet. */
  function saveRest() {
    const state = getState();
    // Read from the store now, not from `text`, which is as old as the last render.
    const notes = selectOrderInstructions(state);
    const basket = selectBasketViewResponse(state);
    if (basket && !holdsNotes(basket, notes)) save(notes);
  }
  const leave = useEffectEvent(saveRest);
  useEffect(() => () => leave(), []);

  return { text, save, saveRest };
}
