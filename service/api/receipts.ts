/*
 * Serves the same receipt to different readers. Each route first finds the order in the way its
 * reader may reach it, and one shared function then builds the receipt from that order and the
 * back end. Two routes wrap it in an outcome with data; the kiosk and the table get it bare.
 */
import type { OrderReceipt } from '#/AppModules/OrderManagementModule/OrderManagementModels';
import type { Outcome } from '#/K3VBaseModule/Network/ServerModels';
import { json } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import type { Api, Call } from '../endpoints.ts';
import { filed, inHouseOrder, seenBy, withToken } from '../orders/ownOrders.ts';
import { receipt } from '../orders/receipt.ts';

interface ReceiptAnswer extends Outcome {
  readonly data: OrderReceipt;
}

/** What was ordered and paid: for the customer, for a guest with his link, at the table and the till. */
export function addReceiptEndpoints(api: Api, backEnd: BackEnd) {
  const { orders, people } = backEnd;

  // Shared by the guest's route and the kiosk's, which differ only in the form of the answer.
  const guestsReceipt = (call: Call) =>
    receipt(withToken(call, backEnd, 'files_receipts_after'), backEnd);

  api.get('/consumer/orders/:id/receipt', (call) => {
    // The order passes through filed and then seenBy, together with the signed-in customer; the
    // receipt is made from what they return.
    const placed = filed(orders.placed(call.req.param('id')), backEnd, 'files_receipts_after');
    const order = seenBy(people.signedIn(call), placed);
    return json<ReceiptAnswer>({ outcome: 'success', data: receipt(order, backEnd) });
  });

  api.get('/guest/consumer/order', (call) =>
    json<ReceiptAnswer>({ outcome: 'success', data: guestsReceipt(call) }),
  );

  api.get('/consumer/kiosk/receipt', (call) => json<OrderReceipt>(guestsReceipt(call)));

  api.get('/consumer/dine-in/:id/receipt', (call) =>
    json<OrderReceipt>(receipt(inHouseOrder(call.req.param('id'), backEnd), backEnd)),
  );
}
