/*
 * Prices a cart afresh from the menu, settings and purses it is given, and drops a coupon or gift
 * that no longer counts. The paid goods come first, because their sum decides on the gift and is
 * what the coupon is judged by. Then discounts, delivery terms and charges are gathered and handed
 * to priceBill with the coupon, if it still holds. Amounts in currency units become pence on the
 * way, while percentages stay as they are.
 */
import { findCoupon } from '../data/coupons.ts';
import { deliveryArea } from '../data/deliveryAreas.ts';
import { POINTS_PER_UNIT, REDEEMABLE_FROM } from '../data/loyalty.ts';
import type { StoreRecord } from '../data/stores.ts';
import { TOWNS } from '../data/towns.ts';
import { whereIs } from '../destination.ts';
import { isoWeekday, localTime, momentText } from '../hours.ts';
import type { Settings } from '../settings.ts';
import type { Cart } from '../state/carts.ts';
import type { Menus } from '../state/menus.ts';
import type { Purses } from '../state/purses.ts';
import { atThisHour } from './busyHours.ts';
import { couponRefusal } from './coupons.ts';
import { type Pence, sum, toPence } from './money.ts';
import { type BillTerms, type Discount, priceBill } from './priceBill.ts';
import { isGift, priceLines } from './priceLines.ts';

export interface Till {
  readonly menus: Menus;
  readonly settings: Settings;
  readonly purses: Purses;
  /** Whether a customer has ordered at this takeaway before, or anywhere. */
  readonly hasOrdered: (customerId: number, storeId?: number) => boolean;
  readonly now: () => number;
}

/**
 * These work as bits: in discountsFor an offer's service_type of 3, which is 1 + 2, holds for both
 * services.
 */
const SERVICES = { delivery: 1, collection: 2 };

/** The moment that the order is wanted for, "YYYY-MM-DD HH:mm:ss" on the takeaway's clock. */
const momentOf = ({ slot, store }: Cart, now: number) =>
  slot ?? momentText(localTime(now, TOWNS[store.town].timeZone));

function discountsFor(
  cart: Cart,
  takeaway: StoreRecord,
  moment: string,
  hasOrdered: Till['hasOrdered'],
) {
  const { service, isFromSite, customerId } = cart;
  const [date = '', time = ''] = moment.split(' ');
  const service_type = service === 'delivery' ? SERVICES.delivery : SERVICES.collection;
  // The apps count from Sunday.
  const weekday = String((isoWeekday(date) % 7) + 1);
  // Times compare as text: an end_time of "21:00" gives the limit "21:00:59", so 21:00:30 still
  // qualifies and 21:01:00 doesn't. A first-time offer needs a known customer, so a guest never
  // gets it, and it asks about orders at this takeaway only.
  const holds = (offer: StoreRecord['advanced_discounts'][number]) =>
    [3, service_type].includes(offer.service_type) &&
    offer.days.split(',').includes(weekday) &&
    offer.start_time <= time &&
    time <= `${offer.end_time}:59` &&
    (!offer.end_date || date <= offer.end_date) &&
    (!offer.first_time_user || (customerId !== null && !hasOrdered(customerId, cart.store.id))) &&
    offer.platform !== (isFromSite ? 'MOBILE' : 'WEB');
  // Being there whatever the offers, this entry keeps the list from being empty, for which
  // Math.max in priceCart would give -Infinity.
  const always: Discount = {
    percent: takeaway.discount,
    from: toPence(Number(takeaway.online_discount_min_value)),
    atMost: 0,
  };
  return [
    always,
    ...takeaway.advanced_discounts.filter(holds).map(
      ({ value, min_order, maximum_discount_value }): Discount => ({
        percent: value,
        from: toPence(Number(min_order)),
        atMost: toPence(Number(maximum_discount_value)),
      }),
    ),
  ];
}

/** The terms of the area that it goes to; those near the takeaway while no address is known. */
function deliveryTerms({ service, address }: Cart, takeaway: StoreRecord) {
  // Collection has no `delivery` key at all, so priceBill gets undefined for it, and no minimum
  // applies.
  if (service !== 'delivery') return { isReached: true, minimumOrder: 0 };
  const to = address ? whereIs(address) : ([takeaway.lat, takeaway.lng] as const);
  const area = to && deliveryArea(takeaway, to);
  // These stand in where no area gives its own figures, so there is a charge to show even then.
  // The fallback is by ??, so an area's charge of 0 stays 0.
  const { charge, minimum_order } = takeaway.delivery;
  return {
    isReached: area !== undefined,
    minimumOrder: toPence(area?.minimumOrder ?? minimum_order),
    delivery: {
      charge: toPence(area?.charge ?? charge),
      freeAbove: area?.freeAbove === undefined ? undefined : toPence(area.freeAbove),
      hasOutsideDriver: area?.hasOutsideDriver ?? false,
    },
  };
}

function termsOf(
  cart: Cart,
  takeaway: StoreRecord,
  discounts: readonly Discount[],
): Omit<BillTerms, 'delivery'> {
  const { bill = {} } = cart.store;
  const { bag = 0, service = 0, admin = 0, surcharge = 0, cardFee = 0, others = {} } = bill;
  // Only the first cash discount counts, and only with DUAL_PRICE enabled. Its percentage goes
  // into the terms however the cart is paid; priceBill learns of that separately, from paysCash.
  const [cash] = takeaway.cash_discounts;
  return {
    bag: toPence(bag),
    service: toPence(service),
    admin: toPence(admin),
    surcharge: toPence(surcharge),
    cardFee: toPence(cardFee),
    others: Object.fromEntries(
      Object.entries(others).map(([label, amount]) => [label, toPence(amount)]),
    ),
    discounts,
    collectionPercent: cart.service === 'collection' ? (bill.collectionDiscount ?? 0) : 0,
    cashPercent: takeaway.DUAL_PRICE === 'ENABLED' ? (cash?.percent ?? 0) : 0,
    taxPercent: bill.tax?.percent ?? 0,
  };
}

function pointsWorth({ usesPoints, customerId }: Cart, purses: Purses): Pence {
  const points = purses.points(customerId);
  // The threshold itself is enough, and then the whole balance is offered, not a part of it.
  return usesPoints && points >= REDEEMABLE_FROM ? toPence(points / POINTS_PER_UNIT) : 0;
}

/** The cart as it stands: with today's prices, and without what it no longer qualifies for. */
export function priceCart(cart: Cart, { menus, settings, purses, hasOrdered, now }: Till) {
  // The takeaway's record goes by the present hour, whereas discounts and happy hours go by the
  // moment the order is wanted for.
  const takeaway = atThisHour(settings.takeaway(cart.store), now());
  const menu = menus.of(cart.store);
  const moment = momentOf(cart, now());
  const rules = {
    pairsAcrossMenu: takeaway.bogof_type === 'FULL',
    time: moment.slice(11, 16),
  };
  // What has sold out meanwhile keeps its last price until the customer takes it off.
  const current = cart.lines.map((line) => ({
    ...line,
    item: menu.items.get(line.item.id) ?? line.item,
  }));
  const paid = priceLines(
    current.filter(({ item }) => !isGift(item)),
    rules,
  );
  // Happy hours and pair offers are already in this sum, discounts and the coupon are not: two
  // units at 4.00 with the second one free count as 400 pence.
  const goods = sum(paid.map(({ total }) => total));
  const { giftFrom } = cart.store.bill ?? {};
  const earnsGift = giftFrom !== undefined && goods >= toPence(giftFrom);
  // Who takes another gift gives the first one back.
  const gift = earnsGift ? current.findLast(({ item }) => isGift(item)) : undefined;
  // The gift is told by identity, so it has to come from the same `current` array. Without one,
  // every gift line drops out here, though the cart itself keeps it.
  const all = priceLines(
    current.filter((line) => line === gift || !isGift(line.item)),
    rules,
  );

  const coupon = findCoupon(cart.couponCode);
  // A coupon's isFirst asks about orders at any takeaway, as no store id is passed, unlike the
  // first-time offers in discountsFor.
  const refusal = couponRefusal(coupon, {
    menu,
    subTotal: goods,
    countryId: takeaway.country_id,
    isSignedIn: cart.customerId !== null,
    isUsed: coupon !== undefined && purses.hasUsed(coupon, cart.customerId),
    isFirst: cart.customerId !== null && !hasOrdered(cart.customerId),
    now: now(),
  });
  const heldCoupon = refusal ? undefined : coupon;
  const { isReached, minimumOrder, delivery } = deliveryTerms(cart, takeaway);
  const discounts = discountsFor(cart, takeaway, moment, hasOrdered);
  const terms = { ...termsOf(cart, takeaway, discounts), delivery };
  const bill = priceBill(menu, all, terms, {
    paysCash: cart.paymentMode === 'CASH',
    coupon: heldCoupon,
    tip: cart.tip,
    points: pointsWorth(cart, purses),
    giftCard: purses.giftCards.left(cart.giftCard),
  });
  return {
    cart,
    takeaway,
    menu,
    lines: all,
    bill,
    coupon: heldCoupon,
    /** Why the code that the cart names counts for nothing. */
    couponRefusal: refusal,
    earnsGift: earnsGift && [...menu.items.values()].some(isGift),
    isReached,
    minimumOrder,
    /** The highest discount that the order may come to have. */
    mostPercentOff: Math.max(...discounts.map(({ percent }) => percent)),
    delivery,
  };
}

export type PricedCart = ReturnType<typeof priceCart>;
