import type { RootState } from '#/App/rootReducer';
import { getPaymentModeForBasket } from '#/AppModules/BasketModule/BasketPaymentSelectors';
import { selectWhoOrders } from '#/AppModules/BasketModule/Workers/basketUpdateObject';
import { getConfiguration, getStoreId } from '#/K3VBaseModule/Config/Configuration';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectUserResponse } from '#/K3VBaseModule/Selectors/UserSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import type { PaymentEvent } from '../QuickCheckoutModels';

/** Who pays the basket, and how: what analytics hears of a payment. */
export const selectPayer = (state: RootState) => ({
  customers_id: selectUserResponse(state)?.id,
  payment_mode: getPaymentModeForBasket(state),
  phone: selectWhoOrders(state)?.phone,
});

export function* configuredStoreId() {
  return getStoreId(yield* select(getConfiguration));
}

/** Analytics knows a link's order by other names where no saved card is charged. */
export const recordOfLink = ({ store_id, cart_id, ...payer }: PaymentEvent): PaymentEvent => ({
  ...payer,
  storeID: store_id,
  cartID: cart_id,
});

/** The same of a payment that failed. */
export function* failureRecordOf(more: object = {}) {
  return {
    ...(yield* select(selectPayer)),
    store_id: yield* configuredStoreId(),
    order_id: yield* select(selectBasketID),
    ...more,
  };
}
