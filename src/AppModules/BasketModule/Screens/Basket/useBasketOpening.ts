import { useEffect, useEffectEvent, useState } from 'react';
import { giveUpReOrderAction } from '#/AppModules/OrderManagementModule/ReOrderActions';
import { checkIfScreenInStack } from '#/K3VBaseModule/Navigation/NavigationService';
import { afterFrame } from '#/K3VBaseModule/Utils/afterFrame';
import { fetchingBasketResponse } from '../../BasketActions';
import { updateOrderTypeLoader } from '../../BasketChangeActions';
import { autoPresentQCAction } from '../../BasketCheckoutActions';
import { mayStay } from './leaveBasket';
import { takeOpeningSteps } from './openingSteps';
import type { BasketVisit } from './visit';

/** What happens as the basket opens and as it closes. Tells whether it has asked for its update. */
export function useBasketOpening(visit: BasketVisit): boolean {
  const { dispatch } = visit.store;
  const [hasAsked, setHasAsked] = useState(false);
  const open = useEffectEvent(() => {
    // Else the screen is about to leave: nobody needs to be asked for an address.
    if (mayStay(visit)) takeOpeningSteps(visit);
    setHasAsked(true);
  });
  useEffect(() => {
    const drop = afterFrame(() => open());
    return () => {
      drop();
      dispatch(autoPresentQCAction(false));
      dispatch(updateOrderTypeLoader(false));
      dispatch(fetchingBasketResponse(false));
      // Whoever leaves before the order is here has the basket from before.
      if (!checkIfScreenInStack('basket')) dispatch(giveUpReOrderAction());
    };
  }, [dispatch]);
  return hasAsked;
}
