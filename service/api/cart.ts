import * as v from 'valibot';
import type {
  BasketRecord,
  CreatedBasket,
  OrderChangeAnswer,
} from '#/AppModules/BasketModule/BasketModels';
import { json } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import { findCoupon } from '../data/coupons.ts';
import { GIFT_CARDS } from '../data/giftCards.ts';
import type { Item } from '../data/menus/buildMenu.ts';
import type { Api, Call } from '../endpoints.ts';
import { bodyOf, invalid, optionalText, position, text } from '../input.ts';
import { basketRecord } from '../pricing/basketRecord.ts';
import { couponRefusal } from '../pricing/coupons.ts';
import { toPence } from '../pricing/money.ts';
import type { Tip } from '../pricing/priceBill.ts';
import { priceCart } from '../pricing/priceCart.ts';
import { requestedStore } from '../requestedStore.ts';
import type { Cart, CartService } from '../state/carts.ts';
import { answerFor, PaymentFields } from './cartAnswers.ts';

const MOST_TIP = 99.99;

const NewCart = v.object({ service_type: optionalText, platform: optionalText });

const OrderChange = v.object({ service_type: text });

/** A field that is left out keeps its value. */
const Update = v.object({
  ...PaymentFields,
  coupon_code: v.nullish(v.string()),
  redeem: v.nullish(v.union([v.string(), v.number()])),
  driver_tip: v.nullish(v.union([v.string(), v.number()])),
  gift_card: v.nullish(v.object({ cardCode: optionalText, cardRefId: optionalText })),
  pre_order_time: v.optional(v.nullable(v.string())),
  comments: v.nullish(v.string()),
  sending: v.nullish(v.string()),
  houseno: optionalText,
  address1: optionalText,
  address2: optionalText,
  postcode: optionalText,
  ...position,
});
type Update = v.InferOutput<typeof Update>;

const SERVICES: Readonly<Record<string, CartService>> = {
  to: 'delivery',
  delivery: 'delivery',
  collection: 'collection',
  restaurant: 'restaurant',
  waiting: 'waiting',
};
export const serviceOf = (word: string) => SERVICES[word.toLowerCase()];

/** "10%" of the sub-total, or an amount. */
function tipOf(sent: string | number): Tip | undefined {
  const words = String(sent).trim();
  const amount = Number(words.replace(/%$/, '') || Number.NaN);
  if (!(amount >= 0 && amount <= MOST_TIP)) throw invalid('driver_tip');
  if (amount === 0) return undefined;
  return words.endsWith('%') ? { percent: amount } : { amount: toPence(amount) };
}

function giftCardOf({ cardCode, cardRefId }: NonNullable<Update['gift_card']>) {
  const code = cardCode || cardRefId;
  if (code && GIFT_CARDS[code] === undefined) throw invalid('gift_card');
  return code || undefined;
}

function addressOf(cart: Cart, sent: Update): Cart['address'] {
  if (!sent.postcode) return cart.address;
  const { houseno, address1, address2, postcode, latitude, longitude } = sent;
  return {
    house_number: houseno,
    address_line1: address1,
    address_line2: address2,
    postcode,
    latitude,
    longitude,
  };
}

const isServed = ({ only, category, soldOut }: Item, service: CartService) => {
  const wanted = service === 'delivery' ? 'delivery' : 'collection';
  return !soldOut && (only ?? category.only ?? wanted) === wanted;
};

/** A basket from its first line to the checkout; its lines are in `cartLines.ts`. */
export function addCartEndpoints(api: Api, backEnd: BackEnd) {
  const { carts, menus, people } = backEnd;

  api.post('/consumer/cart', async (call) => {
    const { service_type, platform } = await bodyOf(call, NewCart);
    const cart = carts.open({
      store: requestedStore(call),
      service: serviceOf(service_type) ?? 'delivery',
      isFromSite: platform.toUpperCase() === 'WEB',
      customerId: people.callerOf(call)?.id ?? null,
    });
    return json<CreatedBasket>({ outcome: 'success', resource_id: cart.id });
  });

  api.get('/consumer/cart/:cart/view', (call) =>
    json<BasketRecord>(basketRecord(priceCart(carts.get(call.req.param('cart')), backEnd))),
  );

  function checkCoupon(cart: Cart) {
    if (!cart.couponCode) return;
    const { menu, bill } = priceCart({ ...cart, couponCode: '' }, backEnd);
    const refusal = couponRefusal(findCoupon(cart.couponCode), {
      menu,
      subTotal: bill.subTotal,
      isSignedIn: cart.customerId !== null,
      now: backEnd.now(),
    });
    if (refusal) throw refusal;
  }

  function updated(call: Call, cart: Cart, sent: Update): Cart {
    const { coupon_code, driver_tip, redeem, gift_card, pre_order_time, sending } = sent;
    const next: Cart = {
      ...cart,
      // Whoever fills a group's cart, its creator orders.
      customerId: cart.group ? cart.customerId : (people.callerOf(call)?.id ?? cart.customerId),
      service: serviceOf(sending ?? '') ?? cart.service,
      couponCode: coupon_code ?? cart.couponCode,
      tip: driver_tip == null ? cart.tip : tipOf(driver_tip),
      usesPoints: redeem == null ? cart.usesPoints : String(redeem) === '1',
      giftCard: gift_card ? giftCardOf(gift_card) : cart.giftCard,
      slot: pre_order_time === undefined ? cart.slot : pre_order_time,
      comments: sent.comments ?? cart.comments,
      address: addressOf(cart, sent),
    };
    if (coupon_code) checkCoupon(next);
    return next;
  }

  api.put('/consumer/cart/:cart', async (call) => {
    const sent = await bodyOf(call, Update);
    return answerFor(backEnd, updated(call, carts.get(call.req.param('cart')), sent), sent);
  });

  api.post('/consumer/order/change/:cart', async (call) => {
    const service = serviceOf((await bodyOf(call, OrderChange)).service_type);
    if (!service) throw invalid('service_type');
    const old = carts.get(call.req.param('cart'));
    const { store, isFromSite, customerId, paymentMode, address, slot } = old;
    const served = old.lines.filter(({ item }) => isServed(menus.item(item.id) ?? item, service));
    // The old cart stays, for a customer who changes his mind.
    const cart = carts.open({
      store,
      isFromSite,
      customerId,
      paymentMode,
      address,
      slot,
      service,
      lines: served.map(({ id, ...line }) => carts.newLine(line)),
    });
    const rowsOf = (lines: Cart['lines']) =>
      basketRecord(priceCart({ ...cart, lines }, backEnd)).item ?? [];
    return json<OrderChangeAnswer>({
      outcome: 'success',
      resource_id: cart.id,
      added_items: rowsOf(cart.lines),
      missing_items: rowsOf(old.lines.filter((line) => !served.includes(line))),
    });
  });
}
