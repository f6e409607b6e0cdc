/*
 * Adds, changes and removes the lines of a basket. Each endpoint parses its body, reads the cart,
 * passes `checkLineChange`, builds a changed copy and hands it to `answerFor`, which prices the
 * copy, stores it and answers. Since the cart is not altered in place, a check that throws midway
 * leaves the stored lines alone. Dishes and add-ons are looked up in the menu of the cart's own
 * store.
 */
import * as v from 'valibot';
import { notFound } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import type { Api } from '../endpoints.ts';
import { bodyOf, invalid, number, optionalText, text } from '../input.ts';
import { areAllowed, type ChosenAddOn } from '../pricing/chosenAddOns.ts';
import { priceCart } from '../pricing/priceCart.ts';
import { holdsOneUnit, isGift } from '../pricing/priceLines.ts';
import type { Cart, CartLine } from '../state/carts.ts';
import { answerFor, PaymentFields } from './cartAnswers.ts';
import { checkLineChange } from './groupRules.ts';

/** With more of a dish its price could leave the range of whole pence. */
const MOST_UNITS = 999;

/**
 * Zero is let through because a line change uses it to mean removal; new lines and add-ons take
 * `atLeastOne` instead.
 */
const count = v.pipe(number, v.integer(), v.minValue(0), v.maxValue(MOST_UNITS));
const atLeastOne = v.pipe(count, v.minValue(1));

const AddOnFields = v.object({
  id: number,
  quantity: v.nullish(atLeastOne, 1),
  modifier: optionalText,
  position: v.nullish(v.picklist(['LEFT', 'RIGHT', 'WHOLE']), null),
  parent_path: v.nullish(text, null),
});

const NewLine = v.object({
  ...PaymentFields,
  quantity: atLeastOne,
  sequence: v.optional(number, 0),
  addons: v.nullish(v.array(AddOnFields), []),
  comments: optionalText,
  guest_id: optionalText,
});

const LineChange = v.object({ ...PaymentFields, quantity: count, comments: v.nullish(v.string()) });

const BulkRemoval = v.object({ item_ids: v.array(text) });

/** Each reads the cart after its body has come: requests that overlap must not undo each other. */
export function addCartLineEndpoints(api: Api, backEnd: BackEnd) {
  const { carts, menus, people } = backEnd;

  // An unknown dish, one that is sold out and a gift not yet earned all get the same answer. An id
  // that is not a number becomes NaN and finds nothing. The cart is priced only when the dish is a
  // gift, and as it stands before the gift is added.
  function itemOf(cart: Cart, id: string) {
    const item = menus.of(cart.store).items.get(Number(id));
    if (!item || item.soldOut || (isGift(item) && !priceCart(cart, backEnd).earnsGift)) {
      throw notFound('Request Item resource cannot be found');
    }
    return item;
  }

  // Works in two passes: each add-on must exist and be in stock, then `areAllowed` judges the
  // whole choice against the dish. An empty modifier becomes "NONE" and others are put in upper
  // case. A position is dropped where the group has no halves, so "LEFT" turns into null there
  // instead of being refused.
  function chosenAddOns(cart: Cart, item: ReturnType<typeof itemOf>, sent: SentAddOns) {
    const menu = menus.of(cart.store);
    const chosen = sent.map(({ id, quantity, modifier, position, parent_path }): ChosenAddOn => {
      const addOn = menu.addOns.get(id);
      if (!addOn || addOn.soldOut) throw invalid('addons');
      const takesHalves = menu.groups.get(addOn.groupId)?.halves;
      return {
        addOn,
        quantity,
        modifier: modifier.toUpperCase() || 'NONE',
        position: takesHalves ? position : null,
        path: parent_path,
      };
    });
    if (!areAllowed(menu, item, chosen)) throw invalid('addons');
    return chosen;
  }

  api.post('/consumer/cart/:cart/item/:item', async (call) => {
    const sent = await bodyOf(call, NewLine);
    const cart = carts.get(call.req.param('cart'));
    checkLineChange(people, call, cart);
    const item = itemOf(cart, call.req.param('item'));
    const { quantity, sequence, comments, guest_id } = sent;
    // A line records a member only in a group order: the signed-in caller first, then the guest's
    // id. `||` turns an empty guest id into undefined, so that it is not stored as a member.
    const line = carts.newLine({
      item,
      quantity: holdsOneUnit(item) ? 1 : quantity,
      addOns: chosenAddOns(cart, item, sent.addons ?? []),
      comments,
      sequence,
      memberId: cart.group ? (people.callerOf(call)?.id ?? (guest_id || undefined)) : undefined,
    });
    const changed = { ...cart, lines: [...cart.lines, line] };
    return answerFor(backEnd, call, changed, sent, line.id);
  });

  // Lines are matched by identity, not by id, so `gone` must hold the very objects found in this
  // cart. A line listed twice is simply filtered out once.
  const withoutLines = (cart: Cart, gone: readonly CartLine[]): Cart => ({
    ...cart,
    lines: cart.lines.filter((line) => !gone.includes(line)),
  });

  api.put('/consumer/cart/:cart/item/:line', async (call) => {
    const sent = await bodyOf(call, LineChange);
    const cart = carts.get(call.req.param('cart'));
    const line = carts.line(cart, call.req.param('line'));
    // Zero removes the line even when the dish holds one unit: `next` would have a quantity of 1,
    // but it is not used for a removal. Any other quantity for such a dish, say 5, is stored as 1.
    const isRemoval = sent.quantity === 0;
    checkLineChange(people, call, cart, { lines: [line], isRemoval });
    const next: CartLine = {
      ...line,
      quantity: holdsOneUnit(line.item) ? 1 : sent.quantity,
      comments: sent.comments ?? line.comments,
    };
    const changed = isRemoval
      ? withoutLines(cart, [line])
      : { ...cart, lines: cart.lines.map((other) => (other === line ? next : other)) };
    return answerFor(backEnd, call, changed, sent, line.id);
  });

  api.delete('/consumer/cart/:cart/item/:line', async (call) => {
    const sent = await bodyOf(call, v.object(PaymentFields));
    const cart = carts.get(call.req.param('cart'));
    const line = carts.line(cart, call.req.param('line'));
    checkLineChange(people, call, cart, { lines: [line], isRemoval: true });
    return answerFor(backEnd, call, withoutLines(cart, [line]), sent, line.id);
  });

  api.delete('/consumer/cart/:cart/bulk/item', async (call) => {
    const { item_ids } = await bodyOf(call, BulkRemoval);
    const cart = carts.get(call.req.param('cart'));
    // Every id is looked up before anything changes, so a lookup that throws leaves all the lines
    // in the cart.
    const lines = item_ids.map((id) => carts.line(cart, id));
    checkLineChange(people, call, cart, { lines, isRemoval: true });
    // The body has no payment fields here, so the cart keeps its payment mode, and the whole
    // basket is always asked for.
    return answerFor(backEnd, call, withoutLines(cart, lines), { basket: true });
  });
}

type SentAddOns = readonly v.InferOutput<typeof AddOnFields>[];
