import * as v from 'valibot';
import { CODE, notFound, Refusal } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import type { Api, Call } from '../endpoints.ts';
import { bodyOf, invalid, number, optionalText, text } from '../input.ts';
import { areAllowed, type ChosenAddOn } from '../pricing/chosenAddOns.ts';
import { hasOffer } from '../pricing/priceLines.ts';
import type { Cart } from '../state/carts.ts';
import { answerFor, PaymentFields } from './cartAnswers.ts';

const count = v.pipe(number, v.integer(), v.minValue(0));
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
  guest_id: v.nullish(v.union([v.string(), v.number()])),
});

const LineChange = v.object({ ...PaymentFields, quantity: count, comments: v.nullish(v.string()) });

const BulkRemoval = v.object({ item_ids: v.array(text) });

/** Each reads the cart after its body has come: requests that overlap must not undo each other. */
export function addCartLineEndpoints(api: Api, backEnd: BackEnd) {
  const { carts, menus, people } = backEnd;

  /** While a group's order is being paid, only its creator may still take something off. */
  function checkOpen(call: Call, { group, customerId }: Cart, isRemoval = false) {
    if (!group || group.status === 'ACTIVE') return;
    const isCreators = customerId !== null && people.callerOf(call)?.id === customerId;
    if (group.status === 'LOCKED' && isRemoval && isCreators) return;
    throw new Refusal(422, CODE.UNPROCESSABLE, 'This group order can’t be changed any more.');
  }

  function itemOf({ store }: Cart, id: string) {
    const item = menus.of(store).items.get(Number(id));
    if (!item || item.soldOut) throw notFound('Request Item resource cannot be found');
    return item;
  }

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
    checkOpen(call, cart);
    const item = itemOf(cart, call.req.param('item'));
    const { quantity, sequence, comments, guest_id } = sent;
    const line = carts.newLine({
      item,
      // Every unit of an offer is a line of its own, since every second one has another price.
      quantity: hasOffer(item) ? 1 : quantity,
      addOns: chosenAddOns(cart, item, sent.addons ?? []),
      comments,
      sequence,
      memberId: cart.group ? (people.callerOf(call)?.id ?? guest_id ?? undefined) : undefined,
    });
    const changed = carts.keep({ ...cart, lines: [...cart.lines, line] });
    return answerFor(backEnd, changed, sent, line.id);
  });

  const withoutLines = (cart: Cart, ids: readonly string[]) =>
    carts.keep({ ...cart, lines: cart.lines.filter(({ id }) => !ids.includes(String(id))) });

  api.put('/consumer/cart/:cart/item/:line', async (call) => {
    const sent = await bodyOf(call, LineChange);
    const cart = carts.get(call.req.param('cart'));
    const line = carts.line(cart, call.req.param('line'));
    checkOpen(call, cart, sent.quantity === 0);
    if (sent.quantity === 0) {
      return answerFor(backEnd, withoutLines(cart, [String(line.id)]), sent, line.id);
    }
    const next = {
      ...line,
      quantity: hasOffer(line.item) ? 1 : sent.quantity,
      comments: sent.comments ?? line.comments,
    };
    const lines = cart.lines.map((other) => (other === line ? next : other));
    return answerFor(backEnd, carts.keep({ ...cart, lines }), sent, line.id);
  });

  api.delete('/consumer/cart/:cart/item/:line', async (call) => {
    const sent = await bodyOf(call, v.object(PaymentFields));
    const cart = carts.get(call.req.param('cart'));
    checkOpen(call, cart, true);
    const line = carts.line(cart, call.req.param('line'));
    return answerFor(backEnd, withoutLines(cart, [String(line.id)]), sent, line.id);
  });

  api.delete('/consumer/cart/:cart/bulk/item', async (call) => {
    const { item_ids } = await bodyOf(call, BulkRemoval);
    const cart = carts.get(call.req.param('cart'));
    checkOpen(call, cart, true);
    for (const id of item_ids) carts.line(cart, id);
    return answerFor(backEnd, withoutLines(cart, item_ids), { basket: true });
  });
}

type SentAddOns = readonly v.InferOutput<typeof AddOnFields>[];
