/*
 * Joins the basket as it was recorded when the order was made, the order record as it reads now,
 * and what came later, such as substitutions, claims and reviews. The charged amounts therefore
 * stay put, while status, refund and the points that remain are looked up at each call.
 */
import type { BasketLine } from '#/AppModules/BasketModule/BasketModels';
import type { OrderReceipt } from '#/AppModules/OrderManagementModule/OrderManagementModels';
import { pointsFor } from '../data/loyalty.ts';
import { row } from '../pricing/basketRecord.ts';
import { commentsOf } from '../pricing/commentsOf.ts';
import { asText, type Pence, toPence } from '../pricing/money.ts';
import type { PlacedOrder, Substitution } from '../state/orders.ts';
import { type Archive, customerOf, orderRecord, paidByCard, timeText } from './orderRecord.ts';

/**
 * No row for nothing: an order paid wholly by wallet has null for its card.
 */
const rowIf = (label: string, amount: Pence) => (amount > 0 ? row(label, amount) : null);

/**
 * A line either has a replacement or counts as deleted, never both. Earlier details are kept only
 * if they are an object. The refund is in pence and leaves as a plain number, so 250 becomes 2.5.
 */
const misc = (
  { misc: kept, name, price, quantity }: BasketLine,
  { replacedBy, refunded }: Substitution,
) => ({
  ...(typeof kept === 'object' ? kept : null),
  // What came as it was ordered: a line is replaced whole.
  original_details: [],
  replaced_details: replacedBy
    ? [{ quantity, name: replacedBy.name, price: asText(toPence(replacedBy.price)) }]
    : [],
  deleted_details: replacedBy ? [] : [{ quantity, name, price }],
  refund_amount: refunded / 100,
});

const linesOf = ({ record, substitutions }: PlacedOrder) =>
  record.item?.map((line): BasketLine => {
    const substitution = substitutions[String(line.id)];
    return substitution ? { ...line, misc: misc(line, substitution) } : line;
  });

/** A receipt has no row for a surcharge of its own, so it stands among the further charges. */
const chargesOf = ({ record: { charges = [], surcharge } }: PlacedOrder) =>
  surcharge ? [...charges, surcharge] : charges;

/**
 * An unpaid claim has only its date of request. The message keeps its placeholder as it stands,
 * with the sum beside it in amount.
 */
function refundStatus(order: PlacedOrder): OrderReceipt['refund_status'] {
  if (!order.claim) return null;
  const { at, paid } = order.claim;
  return {
    requested_date: timeText(order, at),
    ...(paid && {
      refund_date: timeText(order, paid.at),
      amount: asText(paid.amount),
      data: {
        message: `Your refund of ${order.record.currency_symbol}<amount> has been approved.`,
      },
    }),
  };
}

/** An order with its lines and the bill that was charged. */
export function receipt(order: PlacedOrder, archive: Archive): OrderReceipt {
  const { bill, cancelled, cart, customerId, paid, record } = order;
  // These three are taken out so that the texts of the order record don't cover the basket's own
  // total or the rows made below.
  const { total, total_paid_by_card, total_paid_by_wallet, ...head } = orderRecord(order, archive);
  // Fee and tip move into cart_charge, and the basket's checks are left out. Of the rest, the
  // order record wins over the basket, and the fields named after both win over either; the
  // surcharge is blanked there because it already stands among the charges.
  const { card_service_fee, driver_tip, errors, warnings, validation, ...rows } = record;
  return {
    ...rows,
    ...head,
    item: linesOf(order),
    charges: chargesOf(order),
    // A basket also tells of deals that lack a dish.
    cart_discounts: record.cart_discounts?.filter(({ deal_applied }) => deal_applied !== false),
    surcharge: undefined,
    cart_charge: { card_service_fee, driver_tips: driver_tip },
    total_paid_by_card: rowIf('Card', paidByCard(order)),
    total_paid_by_wallet: rowIf('Wallet', paid.wallet),
    type: head.sending,
    store: { ...head.store, contact_no: head.store?.phone },
    store_id: cart.store.id,
    store_name: cart.store.name,
    customer_id: customerId,
    customer: customerOf(order, archive),
    table_name: order.table ?? null,
    comments: commentsOf(cart),
    ...(customerId !== null && {
      points_gained: { label: 'Points Gained', value: cancelled ? 0 : pointsFor(bill.total) },
      points_remaining: { label: 'Points Remaining', value: archive.purses.points(customerId) },
    }),
    online_offline: 'online',
    item_review: order.itemReviews ?? [],
    refund_request: order.claim?.entries ?? null,
    refund_status: refundStatus(order),
  };
}
