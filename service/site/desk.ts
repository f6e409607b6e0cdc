/*
 * Shows the orders from the takeaways' side and lets the start page act on them. Every endpoint
 * answers with the whole `view`, built after its change, so the caller needn't ask again. `view`
 * reads the running and the ended orders from `desk` and has `rowOf` turn each into a row with its
 * status, its next step and the dishes that could replace a line. No state is kept here: it all
 * lives in the back end.
 */
import type { Hono } from 'hono';
import * as v from 'valibot';
import type { BackEnd } from '../backEnd.ts';
import { RECEIPT_TOKENS } from '../data/pastOrders.ts';
import { bodyOf, number, optionalText, text } from '../input.ts';
import { CANCELLED } from '../orders/life.ts';
import { statusOf, timeText } from '../orders/orderRecord.ts';
import { isClaimOpen } from '../orders/refundTarget.ts';
import { makeRunningOrders } from '../orders/runningOrders.ts';
import { asText } from '../pricing/money.ts';
import type { CartService } from '../state/carts.ts';
import type { PlacedOrder } from '../state/orders.ts';

/**
 * A field that is left out keeps its switch as it is; false turns it off.
 */
const Switches = v.partial(v.object({ holdsNew: v.boolean(), isWeatherBad: v.boolean() }));
/**
 * `do` picks the variant. The words of the first one are also the names of the desk's methods,
 * which the last case of the switch calls with nothing but the order's id. A new word there needs
 * such a method, or a case of its own.
 */
const ToDo = v.variant('do', [
  v.object({ do: v.picklist(['next', 'finish', 'hold', 'goOn', 'refuseTime', 'payClaim']) }),
  v.object({ do: v.literal('speedUp'), minutes: v.pipe(number, v.picklist([1, 5, 10])) }),
  v.object({ do: v.literal('newTime'), minutes: v.pipe(number, v.picklist([10, 20, 40])) }),
  v.object({ do: v.literal('cancel'), reason: text }),
  v.object({ do: v.literal('replace'), line: text, dish: optionalText }),
]);

const SERVICES: Readonly<Record<CartService, string>> = {
  delivery: 'Delivery',
  collection: 'Collection',
  restaurant: 'Table',
  waiting: 'Till',
};

/** What each status is called, and what the takeaway does next. */
const STEPS: Readonly<Record<string, readonly [name: string, next: string]>> = {
  '1': ['placed', 'Accept'],
  '2': ['accepted', 'Cook'],
  '2.5': ['cooking', 'Send'],
  '3': ['sent', 'Deliver'],
  '3.5': ['delivered', 'Close'],
};
/**
 * For every service but delivery, so for tables and the till too. The statuses are the same and
 * the words differ from `2.5` on: `3` is `sent` for a delivery and `ready` here.
 */
const FETCHED_STEPS: typeof STEPS = {
  ...STEPS,
  '2.5': ['cooking', 'Make ready'],
  '3': ['ready', 'Hand over'],
  '3.5': ['handed over', 'Close'],
};

/** The takeaways' side of the orders, for the start page. */
export function addDeskEndpoints(service: Hono, backEnd: BackEnd) {
  const { desk, menus, now, orders, weather } = backEnd;

  function rowOf(order: PlacedOrder) {
    const { id, about, cart, claim, guest, record, substitutions, times } = order;
    const steps = cart.service === 'delivery' ? STEPS : FETCHED_STEPS;
    const status = statusOf(order, now());
    // A status without a step is an end. The list that replaces it has only a name, so `next` is
    // undefined and the row can't ask for a time either.
    const [name, next] = steps[status] ?? [status === CANCELLED ? 'cancelled' : 'ended'];
    const dishes = [...menus.of(cart.store).items.values()];
    // Takes the five characters from index 11 on, which are hours and minutes when a ten-character
    // date and a separator come before them.
    const clockOf = (moment: number) => timeText(order, moment).slice(11, 16);
    return {
      id,
      about,
      takeaway: cart.store.name,
      storeId: cart.store.id,
      /** Opens a guest's order. */
      token: guest?.token,
      service: SERVICES[cart.service],
      status: name,
      next,
      asksForTime: next !== undefined && desk.isWaiting(order),
      /** What a customer waits for. */
      refund: claim && isClaimOpen(order) ? asText(claim.worth) : undefined,
      placedAt: clockOf(times.placedAt),
      dueAt: clockOf(times.promisedAt),
      isHeld: times.heldAt !== null,
      lines: (record.item ?? []).map((line) => ({
        id: line.id,
        name: `${line.quantity} × ${line.name}`,
        isReplaced: Boolean(substitutions[String(line.id)]),
        instead: dishes
          .filter(({ category, price, id: dish }) => {
            // A dish can replace a line if it is another one of the same category and costs
            // something, but no more than the line did. For a line at 8.50, a dish at 8.50 is
            // offered and one at 8.60 isn't.
            const isOther = dish !== line.item_id && category.id === line.category_id;
            return isOther && price > 0 && price <= Number(line.menu_price);
          })
          .map(({ name }) => name),
      })),
    };
  }
  const view = () => ({
    holdsNew: desk.holdsNew(),
    isWeatherBad: weather.isBad(),
    orders: desk.running().map(rowOf),
    ended: desk.ended().map(rowOf),
    receipts: Object.entries(RECEIPT_TOKENS).flatMap(([kind, token]) => {
      // A receipt token without an order adds no entry, as `flatMap` drops the empty list.
      const order = orders.withToken(token);
      return order ? [{ kind, token, id: order.id, storeId: order.cart.store.id }] : [];
    }),
  });

  service.get('/local/orders', (call) => {
    desk.look();
    return call.json(view());
  });
  service.put('/local/orders', async (call) => {
    const { holdsNew, isWeatherBad } = await bodyOf(call, Switches);
    // Compared with undefined, since a plain check for truth would ignore the wish to switch off.
    if (holdsNew !== undefined) desk.holdNew(holdsNew);
    if (isWeatherBad !== undefined) weather.set(isWeatherBad);
    return call.json(view());
  });
  service.post('/local/orders', (call) => {
    makeRunningOrders(backEnd);
    return call.json(view());
  });

  service.post('/local/orders/:id', async (call) => {
    const id = call.req.param('id');
    const wanted = await bodyOf(call, ToDo);
    switch (wanted.do) {
      case 'speedUp':
        desk.speedUp(id, wanted.minutes);
        break;
      case 'newTime':
        desk.newTime(id, wanted.minutes);
        break;
      case 'cancel':
        desk.cancel(id, { by: 'client', reasonId: '1', reason: wanted.reason });
        break;
      case 'replace':
        // Without a dish to put in its place, the line is marked as sold out.
        if (wanted.dish) desk.substitute(id, wanted.line, wanted.dish);
        else desk.markSoldOut(id, wanted.line);
        break;
      default:
        desk[wanted.do](id);
    }
    return call.json(view());
  });
}
