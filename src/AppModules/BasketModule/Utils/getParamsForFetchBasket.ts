import type { RootState } from '#/App/rootReducer';
import type { WholeBasket } from '../BasketCartNetwork';
import { getPaymentModeForBasket } from '../BasketPaymentSelectors';

/** A selector. Requests that change a line ask with it for the whole basket. */
export const getParamsForFetchBasket = (state: RootState): WholeBasket => ({
  basket: true,
  payment_mode: getPaymentModeForBasket(state),
});
