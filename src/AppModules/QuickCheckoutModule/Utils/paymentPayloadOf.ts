import type { RootState } from '#/App/rootReducer';
import { selectBasketID, selectBasketStoreID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';

/** What a payment tells of the order when no account stands behind it. */
export const paymentPayloadOf = (
  state: RootState,
  payment: string,
  isFromInstantCheckout: boolean,
) =>
  selectHasUserLoggedIn(state)
    ? {}
    : {
        payment,
        orderId: selectBasketID(state),
        customers_id: '',
        phone: '',
        store_id: selectBasketStoreID(state),
        isLoggedUser: false,
        isFromInstantCheckout,
      };
