/*
 * Lists the events of the requested takeaway and records which of them a placed order is for. The
 * confirmation goes by the order's own store, not by the one the request names.
 */
import * as v from 'valibot';
import type { EventRecord } from '#/AppModules/EventOrderModule/EventOrderModels';
import { json, success } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import type { Api } from '../endpoints.ts';
import { bodyOf, invalid, number, text } from '../input.ts';
import { requestedStore } from '../requestedStore.ts';

const Confirmation = v.object({
  orderId: text,
  eventStoreId: number,
  asapOrderTime: v.optional(text),
});

/** The events that a restaurant sells through, and the orders for them. */
export function addEventEndpoints(api: Api, { events, orders }: BackEnd) {
  api.get('/v2/consumer/preorderevent', (call) =>
    json<{ readonly eventData: readonly EventRecord[] }>({
      eventData: events.of(requestedStore(call)),
    }),
  );

  api.post('/consumer/event/order/confirmation', async (call) => {
    const { orderId, eventStoreId, asapOrderTime } = await bodyOf(call, Confirmation);
    const order = orders.placed(orderId);
    // An unknown order and one that isn't for an event get the same answer.
    if (!order?.isEvent) throw invalid('orderId');
    // Searching only the events of the order's store keeps an order from being confirmed for
    // another takeaway's event. The comparison is strict, so `eventStoreId` has to be a number by
    // now.
    const event = events
      .of(order.cart.store)
      .find(({ event_store_id }) => event_store_id === eventStoreId);
    if (!event) throw invalid('eventStoreId');
    events.confirm({ orderId: order.id, event: event.name ?? '', asapTime: asapOrderTime });
    return success();
  });
}
