/*
 * Turns a past order of the caller into a new cart at the same takeaway. Each old line is matched
 * with today's menu and becomes either a line to add or a note of what is missing. The new cart is
 * opened with the lines that remain and priced afresh, and the answer names both groups. The old
 * cart is only read.
 */
import * as v from 'valibot';
import type { OrderChangeAnswer } from '#/AppModules/BasketModule/BasketModels';
import { json } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import type { Menu } from '../data/menus/buildMenu.ts';
import type { Api } from '../endpoints.ts';
import { bodyOf, optionalText } from '../input.ts';
import { isServed } from '../orderChange.ts';
import { ownOrder } from '../orders/ownOrders.ts';
import { basketLines } from '../pricing/basketLines.ts';
import { areAllowed, type ChosenAddOn } from '../pricing/chosenAddOns.ts';
import { priceCart } from '../pricing/priceCart.ts';
import { isGift } from '../pricing/priceLines.ts';
import type { CartLine } from '../state/carts.ts';

const Device = v.object({ platform: optionalText });

const BELOW_MINIMUM_QUANTITY = 4002;

type Service = 'delivery' | 'collection';

/**
 * The counterpart of a cart line: it has no item field, and that is how the two are told apart
 * later. The warning is set only when the quantity is too small.
 */
interface Missing {
  readonly name: string;
  readonly warning?: number;
}

interface ReorderAnswer extends OrderChangeAnswer {
  readonly items_count: number;
}

/** The same choice on today's menu; nothing when one of them is gone. */
function addOnsToday(chosen: readonly ChosenAddOn[], menu: Menu): ChosenAddOn[] | undefined {
  // Each add-on is replaced by its record on the current menu, and those gone or sold out drop
  // out. If two of three remain, the lengths differ and the whole choice fails. A dish without
  // add-ons gives an empty list, which still counts as a choice.
  const today = chosen.flatMap((one) => {
    const addOn = menu.addOns.get(one.addOn.id);
    return addOn && !addOn.soldOut ? [{ ...one, addOn }] : [];
  });
  return today.length === chosen.length ? today : undefined;
}

/** An old line as it can be had today, or what the customer is told of it. */
function lineToday(line: CartLine, menu: Menu, service: Service): Omit<CartLine, 'id'> | Missing {
  // The old id and member stay behind; the new cart gives the line an id of its own.
  const { id, memberId, ...kept } = line;
  const { name } = line.item;
  const item = menu.items.get(line.item.id);
  const addOns = addOnsToday(line.addOns, menu);
  if (!item || !isServed(item, service) || !addOns || !areAllowed(menu, item, addOns)) {
    return { name };
  }
  // The limit may have risen since: a quantity of 1 with a minimum of 2 is reported with the
  // warning. Without a minimum, 1 is enough.
  if (line.quantity < (item.minimum ?? 1)) return { name, warning: BELOW_MINIMUM_QUANTITY };
  // Today's dish and add-ons replace the old ones, while the quantity and the other fields are
  // kept.
  return { ...kept, item, addOns };
}

/** A past order becomes a new cart, with today's dishes and prices. */
export function addReorderEndpoint(api: Api, backEnd: BackEnd) {
  const { carts, menus, settings } = backEnd;

  api.post('/consumer/reorder/:id', async (call) => {
    const { platform } = await bodyOf(call, Device);
    const { cart: old, customerId } = ownOrder(call, call.req.param('id'), backEnd);
    // Anything but collection is taken as delivery.
    const service = call.req.query('service_type') === 'collection' ? 'collection' : 'delivery';
    const menu = menus.of(old.store);
    // Gifts are left out before the comparison, so they are neither added nor reported as missing.
    const outcomes = old.lines
      .filter(({ item }) => !isGift(item))
      .map((line) => lineToday(line, menu, service));
    // A cart is opened even if no line could be kept; it is empty then.
    const cart = carts.open({
      store: old.store,
      service,
      isFromSite: platform.toUpperCase() === 'WEB',
      customerId,
      comments: settings.habits().repeats_notes ? old.comments : '',
      lines: outcomes.flatMap((one) => ('item' in one ? [carts.newLine(one)] : [])),
    });
    // Priced only now, since the answer shows the lines at their new prices.
    const added = basketLines(priceCart(cart, backEnd));
    return json<ReorderAnswer>({
      outcome: 'success',
      resource_id: cart.id,
      items_count: added.length,
      added_items: added,
      missing_items: outcomes.flatMap((one) => ('item' in one ? [] : [one])),
    });
  });
}
