/*
 * Opens, shows and changes a basket. A change takes one path: the body is parsed, the stored cart
 * is read, `updated` builds a new cart object from the two, and `answerFor` prices that object,
 * keeps it and answers with it. The new cart is not stored before that last step, so a throw on
 * the way leaves the old one in place. A caller for whom `hasJoined` holds skips `updated` and
 * gets the cart priced as it stands. Moving an order to another service is a separate call, handed
 * to `changeOrder`.
 */
import * as v from 'valibot';
import type {
  BasketRecord,
  CreatedBasket,
  OrderChangeAnswer,
} from '#/AppModules/BasketModule/BasketModels';
import type { StoreTable } from '#/K3VBaseModule/AppState/StoreModels';
import { json } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import type { Api, Call } from '../endpoints.ts';
import { bodyOf, invalid, optionalText, pointIn, position, text } from '../input.ts';
import { changeOrder } from '../orderChange.ts';
import { basketRecord } from '../pricing/basketRecord.ts';
import { toPence } from '../pricing/money.ts';
import type { Tip } from '../pricing/priceBill.ts';
import { priceCart } from '../pricing/priceCart.ts';
import { requestedStore } from '../requestedStore.ts';
import type { Cart, CartService } from '../state/carts.ts';
import { answerFor, PaymentFields } from './cartAnswers.ts';
import { checkIsCreator, hasJoined } from './groupRules.ts';
import { CustomerAnswers } from './orderExtras.ts';

/**
 * One bound for both kinds of tip: it caps a percentage at 99.99 as well as an amount of money.
 */
const MOST_TIP = 99.99;

export const NewCart = v.object({ service_type: optionalText, platform: optionalText });

const OrderChange = v.object({ service_type: text });

/** On the takeaway's clock. */
const moment = v.pipe(text, v.regex(/^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/));

const Building = v.object({
  hotel_name: optionalText,
  room_floor: optionalText,
  business_name: optionalText,
  apartment_name: optionalText,
  building_name: optionalText,
  suit_floor_door_no: optionalText,
  apt_suit_floor_door_no: optionalText,
  entry_code: optionalText,
});

/** A field that is left out keeps its value, but for the gift card. */
const Update = v.object({
  ...PaymentFields,
  coupon_code: v.nullish(v.string()),
  redeem: v.nullish(v.union([v.string(), v.number()])),
  driver_tip: v.nullish(v.union([v.string(), v.number()])),
  gift_card: v.nullish(v.object({ cardCode: optionalText, cardRefId: optionalText })),
  pre_order_time: v.optional(v.nullable(moment)),
  comments: v.nullish(v.string()),
  additionalInfo: v.nullish(CustomerAnswers),
  sending: v.nullish(v.string()),
  table_id: optionalText,
  /** How long a slot of the event is; only an event's order has it. */
  wait: v.nullish(v.string()),
  phone: optionalText,
  houseno: optionalText,
  address1: optionalText,
  address2: optionalText,
  postcode: optionalText,
  ...position,
  meta_address: v.nullish(
    v.object({
      building_type: optionalText,
      building_meta: v.nullish(Building),
      delivery_instructions: optionalText,
    }),
  ),
});
type Update = v.InferOutput<typeof Update>;

/**
 * Keys are in lower case because `serviceOf` lowers the word before it looks. An unknown word
 * gives undefined, and each caller settles that in its own way: a new cart falls back to delivery,
 * an update keeps the service it had, and an order change is turned down.
 */
const SERVICES = new Map<string, CartService>([
  ['to', 'delivery'],
  ['delivery', 'delivery'],
  ['collection', 'collection'],
  ['restaurant', 'restaurant'],
  ['waiting', 'waiting'],
]);
const serviceOf = (word: string) => SERVICES.get(word.toLowerCase());

/** "10%" of the sub-total, or an amount. */
function tipOf(sent: string | number): Tip | undefined {
  // A number and a text take the same path from here: "10%" gives { percent: 10 }, while 2.5 and
  // "2.50" both give the pence of 2.5.
  const words = String(sent).trim();
  // `Number('')` is 0, so without the NaN an empty text or a lone "%" would pass as a tip of zero.
  const amount = Number(words.replace(/%$/, '') || Number.NaN);
  // Put as a negated range because NaN fails both comparisons and so is refused along with
  // negative and too large values.
  if (!(amount >= 0 && amount <= MOST_TIP)) throw invalid('driver_tip');
  // Undefined is what `updated` then stores, so sending 0 takes an earlier tip off.
  if (amount === 0) return undefined;
  return words.endsWith('%') ? { percent: amount } : { amount: toPence(amount) };
}

/**
 * The address is replaced as a whole or not at all. Without a postcode or a point the old one
 * stays, even if other address fields were sent; with either, fields that are left out do not fall
 * back to their old values.
 */
function addressOf(cart: Cart, sent: Update): Cart['address'] {
  if (!sent.postcode && !pointIn(sent)) return cart.address;
  const { houseno, address1, address2, postcode, latitude, longitude, meta_address: meta } = sent;
  return {
    house_number: houseno,
    address_line1: address1,
    address_line2: address2,
    postcode,
    latitude,
    longitude,
    instructions: meta?.delivery_instructions,
    building: meta ? { ...meta.building_meta, building_type: meta.building_type } : undefined,
  };
}

/** Opens an empty cart for the caller, at the takeaway that the call names. */
export const openCart = (
  { carts, people }: BackEnd,
  call: Call,
  { service_type, platform }: v.InferOutput<typeof NewCart>,
) =>
  carts.open({
    store: requestedStore(call),
    service: serviceOf(service_type) ?? 'delivery',
    isFromSite: platform.toUpperCase() === 'WEB',
    customerId: people.callerOf(call)?.id ?? null,
  });

/** A basket from its first line to the checkout; its lines are in `cartLines.ts`. */
export function addCartEndpoints(api: Api, backEnd: BackEnd) {
  const { carts, people, purses, settings } = backEnd;

  /** One that isn't named is taken off the bill. What it pays is for its own service to say. */
  function giftCardOf({ store }: Cart, { gift_card: named }: Update) {
    // Either the code or the reference is enough to look a card up.
    if (!named?.cardCode && !named?.cardRefId) return undefined;
    const card = purses.giftCards.named(named);
    // A card without a store of its own passes at every takeaway, since the cart's own store then
    // stands in for it; a card of another store is refused.
    if (!card || (card.storeId ?? store.id) !== store.id) throw invalid('gift_card');
    return card.code;
  }

  /** The table of an order that is eaten there; another order has none. */
  function tableOf({ store, table }: Cart, { table_id }: Update) {
    // An empty id keeps the table chosen before. A given id is compared as text, because the ids
    // in the settings may not be strings.
    if (!table_id) return table;
    const tables: readonly StoreTable[] = settings.takeaway(store).table_selections;
    const chosen = tables.find(({ id }) => String(id) === table_id);
    if (!chosen) throw invalid('table_id');
    return chosen;
  }

  api.post('/consumer/cart', async (call) => {
    const { id } = openCart(backEnd, call, await bodyOf(call, NewCart));
    return json<CreatedBasket>({ outcome: 'success', resource_id: id });
  });

  api.get('/consumer/cart/:cart/view', (call) =>
    json<BasketRecord>(basketRecord(priceCart(carts.get(call.req.param('cart')), backEnd))),
  );

  function updated(call: Call, cart: Cart, sent: Update): Cart {
    const { coupon_code, driver_tip, redeem, pre_order_time, sending } = sent;
    // A word that is missing or unknown leaves the service as it is; it is not an error here.
    const service = serviceOf(sending ?? '') ?? cart.service;
    // This is not carried over from the cart: an update without `wait` makes the order an ordinary
    // one again, and its table then stays only if the service is restaurant.
    const isEvent = sent.wait != null;
    // The operators differ on purpose of the field. With `??` an empty text counts as a value, so
    // an empty `coupon_code` or `comments` clears the old one, while `||` on `phone` keeps the old
    // number. For `pre_order_time` null is a value too: it clears the slot, and only leaving the
    // field out keeps it. `redeem` turns points on for 1 or "1" and off for anything else but
    // null.
    const next: Cart = {
      ...cart,
      customerId: people.callerOf(call)?.id ?? cart.customerId,
      service,
      isEvent,
      table: isEvent || service === 'restaurant' ? tableOf(cart, sent) : undefined,
      couponCode: coupon_code ?? cart.couponCode,
      tip: driver_tip == null ? cart.tip : tipOf(driver_tip),
      usesPoints: redeem == null ? cart.usesPoints : String(redeem) === '1',
      giftCard: giftCardOf(cart, sent),
      slot: pre_order_time === undefined ? cart.slot : pre_order_time,
      comments: sent.comments ?? cart.comments,
      // Both are one text: notes that are told alone write over the answers.
      answers: sent.additionalInfo ?? (sent.comments == null ? cart.answers : []),
      address: addressOf(cart, sent),
      phone: sent.phone || cart.phone,
    };
    // Only a code sent with this update can be refused, and the throw comes before anything is
    // kept. A coupon that was already on the cart and no longer fits is dropped without an error
    // when `answerFor` stores the priced result.
    const refusal = coupon_code && priceCart(next, backEnd).couponRefusal;
    if (refusal) throw refusal;
    return next;
  }

  api.put('/consumer/cart/:cart', async (call) => {
    const sent = await bodyOf(call, Update);
    const cart = carts.get(call.req.param('cart'));
    // For a caller who has joined, the sent fields are ignored without an error, and `answerFor`
    // disregards the payment mode in the same way.
    const next = hasJoined(people, call, cart) ? cart : updated(call, cart, sent);
    return answerFor(backEnd, call, next, sent);
  });

  api.post('/consumer/order/change/:cart', async (call) => {
    // The word is checked before the cart is looked up, and there is no fallback to delivery as
    // there is for a new cart.
    const service = serviceOf((await bodyOf(call, OrderChange)).service_type);
    if (!service) throw invalid('service_type');
    const old = carts.get(call.req.param('cart'));
    checkIsCreator(people, call, old);
    return json<OrderChangeAnswer>(changeOrder(backEnd, old, service));
  });
}
