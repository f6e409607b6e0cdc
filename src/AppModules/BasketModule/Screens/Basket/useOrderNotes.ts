import { useEffect, useEffectEvent, useState } from 'react';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { updateBasketAction } from '../../BasketActions';
import { setOrderInstructionsAction } from '../../BasketCheckoutActions';
import { BASKET_UPDATE_TYPE } from '../../BasketConstants';
import { selectBasketViewComments } from '../../BasketPriceSelectors';
import { selectBasketViewResponse } from '../../BasketSelectors';

/** What the customer tells the takeaway about the whole order. */
export function useOrderNotes(isFromReOrder: boolean) {
  const { dispatch, getState } = useAppStore();
  const held = useAppSelector(selectBasketViewComments) ?? '';
  const [text, setText] = useState(held);
  const [known, setKnown] = useState(held);
  if (held !== known) {
    setKnown(held);
    // Notes from before a reload come back with the first update; an earlier order brings its own.
    if (text === known || (isFromReOrder && held)) setText(held);
  }

  function save(notes = text) {
    setText(notes);
    dispatch(setOrderInstructionsAction(notes));
    dispatch(updateBasketAction(BASKET_UPDATE_TYPE.VIEW, notes));
  }
  const saveRest = () => {
    if (selectBasketViewResponse(getState()) && text !== held) save();
  };
  const leave = useEffectEvent(saveRest);
  useEffect(() => () => leave(), []);

  return {
    text,
    save,
    saveRest,
    /** Takes what the service holds, if anything. */
    read: () => held && setText(held),
  };
}
