/*
 * Registers the endpoints that show one takeaway's event ordering, bookings and table orders, and
 * that close or reopen an event's preorders. Both answer with `view()`, which reads the back end
 * anew, so a PUT returns the list with its change.
 */
import type { Hono } from 'hono';
import * as v from 'valibot';
import type { BackEnd } from '../backEnd.ts';
import { CUSTOMER_STORE_ID } from '../data/stores.ts';
import { bodyOf } from '../input.ts';
import { knownStore } from '../requestedStore.ts';
import { takeawayGroupName } from '../settingGroups.ts';

const EventChange = v.object({ isClosed: v.boolean() });

/**
 * `toReversed` makes a copy, so the back end's own lists keep their order.
 */
const newestFirst = <Entry>(entries: readonly Entry[]) => entries.toReversed();

/** What the start page shows of the tables and the events of the takeaway that has an app of its own. */
export function addRestaurantDesk(service: Hono, backEnd: BackEnd) {
  const { bookings, events, orders, settings } = backEnd;
  const store = knownStore(CUSTOMER_STORE_ID);

  // Orders without a table are left out, and a missing `isEvent` counts as false. A booking goes
  // out without its `store`. Orders are not limited to this takeaway, so each carries its
  // takeaway's name.
  const view = () => ({
    setting: `${takeawayGroupName(store)}.is_event_ordering_enabled`,
    takesEventOrders: settings.takeaway(store).is_event_ordering_enabled,
    events: events.preorders(store).map(({ event_store_id: id, name, event_date, isClosed }) => ({
      id,
      name,
      date: event_date,
      isClosed,
    })),
    bookings: newestFirst(bookings.all()).map(({ store: _, ...booking }) => booking),
    confirmations: newestFirst(events.confirmations()),
    orders: newestFirst(orders.all())
      .filter(({ table }) => table)
      .map(({ cart, id, isEvent = false, table }) => ({
        id,
        isEvent,
        table,
        takeaway: cart.store.name,
      })),
  });

  service.get('/local/restaurant', (call) => call.json(view()));
  service.put('/local/events/:id', async (call) => {
    const { isClosed } = await bodyOf(call, EventChange);
    events.closePreorders(Number(call.req.param('id')), isClosed);
    return call.json(view());
  });
}
