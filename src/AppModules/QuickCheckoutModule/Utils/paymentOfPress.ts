import type { RootState } from '#/App/rootReducer';
import { selectBasketID, selectBasketStoreID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import type { PaymentPayload } from '../QuickCheckoutModels';
import { makeApplePaySession } from './makeApplePaySession';

/** What a payment tells of the order when no account stands behind it. */
const paymentPayloadOf = (
  state: RootState,
  payment: string,
  isFromInstantCheckout: boolean,
): PaymentPayload =>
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

/**
 * What a press for the basket tells of its payment. An instant checkout is named twice, which must not
 * differ.
 */
export const paymentOfPress = (
  state: RootState,
  paymentType: string,
  isFromInstantCheckout: boolean,
) => ({
  paymentType,
  isFromInstantCheckout,
  applePaySession: makeApplePaySession(state, paymentType, { isFromInstantCheckout }),
  paymentPayload: paymentPayloadOf(state, paymentType, isFromInstantCheckout),
});
