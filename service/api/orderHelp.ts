/*
 * Lets a customer act on an order that was placed: cancel it, claim missing items, see and choose
 * where a refund goes, and get a new delivery time. Each handler finds the order with ownOrder
 * from the id in the path before it does anything with it. The work itself is left to the desk,
 * the ledger and the refund helpers, which share their state through backEnd.
 */
import * as v from 'valibot';
import type { RefundOptions } from '#/AppModules/OrderManagementModule/RefundModels';
import type { Outcome } from '#/K3VBaseModule/Network/ServerModels';
import { json, success, unprocessable } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import type { Api } from '../endpoints.ts';
import { bodyOf, optionalText, text } from '../input.ts';
import { claimMissing, MissingItems } from '../orders/claims.ts';
import { paidByCard, statusOf } from '../orders/orderRecord.ts';
import { ownOrder } from '../orders/ownOrders.ts';
import { chooseDestination, noteEarlierPayment } from '../orders/refunds.ts';
import { asText } from '../pricing/money.ts';

const Help = v.object({
  type: v.literal('cancel'),
  reason_id: optionalText,
  reason: optionalText,
});
const Destination = v.object({ destination: v.picklist(['CARD', 'WALLET']) });
const Lookup = v.object({ request_id: v.nullish(text) });

interface DeliveryTimeAnswer extends Outcome {
  readonly req_id: string;
  readonly updated_delivery_time: string;
}

/** What a customer can do about an order that was placed. */
export function addOrderHelpEndpoints(api: Api, backEnd: BackEnd) {
  const { desk, ledger, now } = backEnd;

  api.post('/consumer/orders/:id/help', async (call) => {
    const { reason_id, reason } = await bodyOf(call, Help);
    const order = ownOrder(call, call.req.param('id'), backEnd);
    if (order.cancelled) throw unprocessable('This order has been cancelled already.');
    // The status follows the clock, so the same request can succeed at first and be refused a
    // little later. Only '1' still allows a cancellation.
    if (statusOf(order, now()) !== '1') {
      const message = 'The takeaway has begun with this order, so it can’t be cancelled here.';
      throw unprocessable(message);
    }
    desk.cancel(order.id, { by: 'consumer', reasonId: reason_id, reason });
    return success();
  });

  api.post('/consumer/orders/:id/refund/request', async (call) => {
    const { item } = await bodyOf(call, MissingItems);
    claimMissing(ownOrder(call, call.req.param('id'), backEnd), item, backEnd);
    return success();
  });

  api.post('/consumer/lookup/order/:id/refund/destination', (call) => {
    const order = ownOrder(call, call.req.param('id'), backEnd);
    const { id, undecided, paid } = order;
    // Has to run before the ledger is read, so that what it notes there is part of the refunded
    // sums below.
    noteEarlierPayment(order, ledger);
    // Money without a chosen destination is shown under CARD: with 2.00 refunded to the card and
    // 3.00 undecided, CARD reads 5.00, WALLET is unchanged and the app is told to ask.
    return json<RefundOptions>({
      data: [
        {
          ask_for_refund_destination: undecided > 0,
          terms_and_condition_message:
            'A refund to your card takes up to five working days. In your wallet it is there at once.',
          destination: {
            CARD: asText(ledger.refunded(id, 'CARD') + undecided),
            WALLET: asText(ledger.refunded(id, 'WALLET')),
          },
          total_paid_by_wallet: asText(paid.wallet),
          total_paid_by_card: asText(paidByCard(order)),
        },
      ],
    });
  });

  api.post('/consumer/order/:id/refund/destination', async (call) => {
    const { destination } = await bodyOf(call, Destination);
    chooseDestination(ownOrder(call, call.req.param('id'), backEnd), destination, backEnd);
    return success();
  });

  api.post('/consumer/orders/:id/chatbot/lookup', async (call) => {
    // The body is only checked. A request_id may be missing or null, and its value has no effect
    // on the answer.
    await bodyOf(call, Lookup);
    const order = ownOrder(call, call.req.param('id'), backEnd);
    const updated = desk.newDeliveryTime(order);
    // Having no new time is a normal answer with a failed outcome, not an error that is thrown.
    if (updated === undefined) return json<Outcome>({ outcome: 'failed' });
    return json<DeliveryTimeAnswer>({
      outcome: 'success',
      req_id: String(order.id),
      updated_delivery_time: updated,
    });
  });
}
