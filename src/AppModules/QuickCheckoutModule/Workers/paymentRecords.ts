import type { PaidOrder, PaymentEvent } from '../QuickCheckoutModels';

// What analytics hears of a payment. Its reports go by these names, which differ from way to way.

const payerOf = ({ payer }: PaidOrder) => ({
  customers_id: payer.id,
  payment_mode: payer.mode,
  phone: payer.phone,
});

const fieldsOf = ({ isInstantCheckout, ...event }: PaymentEvent) => ({
  ...(isInstantCheckout && { is_instant_checkout: true }),
  ...event,
});

export const failureRecord = (order: PaidOrder, event: PaymentEvent = {}) => ({
  ...payerOf(order),
  store_id: order.storeId,
  order_id: order.id,
  ...fieldsOf(event),
});

export function savedCardRecord(order: PaidOrder) {
  const { customers_id: customerId, ...record } = failureRecord(order);
  return { customerId, ...record, cart_id: order.origin === 'basket' ? undefined : order.id };
}

/** How a payment ended; who pays by a link is known to it alone. */
export const outcomeRecord = (order: PaidOrder, event: PaymentEvent = {}) => ({
  ...(order.origin !== 'link' && payerOf(order)),
  storeID: order.storeId,
  cartID: order.id,
  ...fieldsOf(event),
});

/** An order that a takeaway has made wasn't paid; the second is for wallet and card together. */
export const linkedFailureRecord = (order: PaidOrder) => ({
  ...payerOf(order),
  ...outcomeRecord(order),
});
export const linkedShareRecord = (order: PaidOrder) => ({
  ...payerOf(order),
  store_id: order.storeId,
  cart_id: order.id,
});
