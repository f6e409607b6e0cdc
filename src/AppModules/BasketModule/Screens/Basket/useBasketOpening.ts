import { useEffect, useEffectEvent } from 'react';
import { fetchingBasketResponse, updateOrderTypeLoader } from '../../BasketActions';
import { autoPresentQCAction } from '../../BasketCheckoutActions';
import { openBasket } from './openBasket';
import type { BasketVisit } from './visit';

/** What happens as the basket opens and as it closes. */
export function useBasketOpening(visit: BasketVisit) {
  const { dispatch } = visit.store;
  const open = useEffectEvent(() => openBasket(visit));
  useEffect(() => {
    open();
    return () => {
      dispatch(autoPresentQCAction(false));
      dispatch(updateOrderTypeLoader(false));
      dispatch(fetchingBasketResponse(false));
    };
  }, [dispatch]);
}
