import type { RootState } from '#/App/rootReducer';
import { getPaymentModeForBasket } from '#/AppModules/BasketModule/BasketPaymentSelectors';
import { selectWhoOrders } from '#/AppModules/BasketModule/Workers/basketUpdateObject';
import { getConfiguration, getStoreId } from '#/K3VBaseModule/Config/Configuration';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectBasketID, selectBasketStoreID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectUserResponse } from '#/K3VBaseModule/Selectors/UserSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import type { PaymentEvent } from '../QuickCheckoutModels';
import { isBasketsOrder } from './afterOrder';

/** Who pays the basket, and how: what analytics hears of a payment. */
export const selectPayer = (state: RootState) => ({
  customers_id: selectUserResponse(state)?.id,
  payment_mode: getPaymentModeForBasket(state),
  phone: selectWhoOrders(state)?.phone,
});

export function* configuredStoreId() {
  return getStoreId(yield* select(getConfiguration));
}

/** The takeaway of an order that is being paid. Whoever pays his basket may be at another one by now. */
export function* storeIdOfOrder(orderId: LooseNumber | Missing) {
  const isBaskets = yield* isBasketsOrder(orderId);
  return (isBaskets && (yield* select(selectBasketStoreID))) || (yield* configuredStoreId());
}

/** Analytics knows a link's order by other names where no saved card is charged. */
export const recordOfLink = ({ store_id, cart_id, ...payer }: PaymentEvent): PaymentEvent => ({
  ...payer,
  storeID: store_id,
  cartID: cart_id,
});

/** The same of a payment that failed. */
export function* failureRecordOf(more: object = {}, orderId?: LooseNumber) {
  const order_id = orderId ?? (yield* select(selectBasketID));
  return {
    ...(yield* select(selectPayer)),
    store_id: yield* storeIdOfOrder(order_id),
    order_id,
    ...more,
  };
}
