/*
 * Builds what an app reads of an order, afresh at each call, from the stored order, the clock and
 * the takeaway's settings. The status is settled first, because whether a driver and a pin are
 * shown hangs on it; the address, the takeaway and the refund are then worked out by helpers.
 * Nothing here changes an order, so the same order can read differently a minute later. The
 * receipt starts from the same record and shares the helpers for times, customer and card amount,
 * so a change to one of these shows in both.
 */
import type {
  OrderAddress,
  OrderCustomer,
  OrderRecord,
} from '#/AppModules/OrderManagementModule/OrderManagementModels';
import { countryOf } from '../data/countries.ts';
import { pictureUrl } from '../data/pictureUrls.ts';
import { TOWNS } from '../data/towns.ts';
import { whereIs } from '../destination.ts';
import { localTime, momentText } from '../hours.ts';
import { asText } from '../pricing/money.ts';
import type { Settings } from '../settings.ts';
import type { CartService } from '../state/carts.ts';
import type { Orders, PlacedOrder, Way } from '../state/orders.ts';
import type { People } from '../state/people.ts';
import type { Purses } from '../state/purses.ts';
import { CANCELLED, stepAt } from './life.ts';
import { isClaimOpen, targetOf } from './refundTarget.ts';

/**
 * What is needed besides the order itself. The clock is a function, so that each call judges the
 * status at its own moment; only the receipt reads the purses, for its points.
 */
export interface Archive {
  readonly now: () => number;
  readonly orders: Orders;
  readonly people: People;
  readonly purses: Purses;
  readonly settings: Settings;
}

/** The last one has no word in the apps. */
const PAYMENT_CODES: Readonly<Record<Way, string>> = {
  CASH: '0',
  CARD: '3',
  GOOGLE_PAY: '3',
  APPLE_PAY: '7',
  WALLET: '8',
  PARTIAL_PAYMENT: '12',
  FREE: '9',
};

/**
 * Used when an order brings no word of its own in sending; the receipt repeats the outcome as its
 * type.
 */
export const SENDING: Readonly<Record<CartService, string>> = {
  delivery: 'to',
  collection: 'collection',
  restaurant: 'restaurant',
  waiting: 'waiting',
};

const DRIVER = {
  id: 31,
  name: 'Imran',
  phone: '07700900456',
  image: pictureUrl('promotion', 'driver'),
};
/** Another firm tells only whom to call. */
const OUTSIDE_DRIVER = { id: 32, name: 'Courier', phone: '07700900457' };

/**
 * A cancellation outweighs the clock, so such an order stays at '4.1' however late it gets.
 * Statuses are compared as texts, which works because '2.5' < '3' < '3.5' < '4' < '4.1'; a new one
 * must sort into its place too.
 */
export const statusOf = (order: PlacedOrder, now: number) =>
  order.cancelled ? CANCELLED : stepAt(order, now);

/** On the takeaway's clock, as every time that an app reads of an order. */
export function timeText({ cart }: PlacedOrder, moment: number) {
  const toTheMinute = momentText(localTime(moment, TOWNS[cart.store.town].timeZone));
  // Taken straight from the moment, since time zones now differ by whole minutes: 125,000 ms are
  // 125 s, which leaves 5 and is written '05' over the last two characters of the text.
  const seconds = Math.floor(moment / 1000) % 60;
  return `${toTheMinute.slice(0, -2)}${String(seconds).padStart(2, '0')}`;
}

/** For the driver, who asks for it at the door. */
const pinOf = ({ id }: PlacedOrder) => String(1000 + ((id * 7919) % 9000));

/** With a phone's own payment the apps name it only where no amount says "card". */
export const paidByCard = ({ way, paid }: PlacedOrder) => (way === 'APPLE_PAY' ? 0 : paid.card);

/**
 * What a guest gave goes before the account. If neither is found, names, email and phone are empty
 * texts, while the address fields stay undefined without an address. The first order is the last
 * in the customer's list, which runs from the newest; an order without a customer never counts as
 * one.
 */
export function customerOf(order: PlacedOrder, { orders, people }: Archive): OrderCustomer {
  const { cart, customerId, guest } = order;
  const person = guest ?? people.all().find(({ id }) => id === customerId);
  const { house_number, address_line1, address_line2, postcode } = cart.address ?? {};
  return {
    id: customerId,
    firstname: person?.first_name ?? '',
    lastname: person?.last_name ?? '',
    email: person?.email ?? '',
    phone: person?.phone ?? '',
    houseno: house_number,
    flat: '',
    address1: address_line1,
    address2: address_line2,
    postcode,
    is_first_order: customerId !== null && orders.ofCustomer(customerId).at(-1)?.id === order.id,
  };
}

function deliveryAddress(order: PlacedOrder, isOnTheWay: boolean): OrderAddress | null {
  const { address, service } = order.cart;
  if (service !== 'delivery' || !address) return null;
  const [latitude, longitude] = whereIs(address) ?? [];
  // The building's fields are laid flat beneath the address, whose own value wins where both have
  // the same name.
  const { building, ...place } = address;
  return {
    ...building,
    ...place,
    latitude,
    longitude,
    deliveryPin: isOnTheWay ? pinOf(order) : null,
  };
}

/** What the apps read of an order's takeaway; a list may hold 500 of them. */
function storeOf({ cart }: PlacedOrder, settings: Settings) {
  // Read through the settings and not from the cart, and picked field by field: a new field
  // reaches the apps only once it is named here.
  const takeaway = settings.takeaway(cart.store);
  const { id, name, phone, host, slug_name, number, street, town, postcode, lat, lng } = takeaway;
  const { country_id, currency, region, feedback, businessType } = takeaway;
  const { set_preorder_to_select_date_only } = takeaway;
  const { logo_url, website_logo_url, thumbnail_url } = takeaway;
  return {
    ...{ id, name, phone, host, slug_name, number, street, town, postcode, lat, lng },
    ...{ country_id, currency, region, feedback, businessType },
    set_preorder_to_select_date_only,
    ...{ logo_url, website_logo_url, thumbnail_url },
    portal_setting: { logo_url },
  };
}

const REFUND_TO = { CARD: 1, WALLET: 3 };
const REFUND_STATUS = { REQUESTED: 1, SENT: 4 };

/**
 * The order of the checks decides. Anything undecided hides the log; then an open claim goes
 * before an earlier refund, so an order that was refunded once and is claimed again reads as
 * requested.
 */
function refundLog(order: PlacedOrder, settings: Settings) {
  const { refundTo, undecided } = order;
  if (undecided > 0) return null;
  if (isClaimOpen(order)) {
    // Nothing is paid yet, so this is where the money would go: with 0 paid by card targetOf says
    // WALLET, which gives destination 3 and status 1.
    const destination = REFUND_TO[targetOf(order, settings)];
    return { destination, refund_status_id: REFUND_STATUS.REQUESTED };
  }
  return refundTo
    ? { destination: REFUND_TO[refundTo], refund_status_id: REFUND_STATUS.SENT }
    : null;
}

/** An order as lists and details carry it. */
export function orderRecord(order: PlacedOrder, archive: Archive): OrderRecord {
  const { id, bill, cancelled, cart, paid, productId, times, way } = order;
  const status = statusOf(order, archive.now());
  const isDelivery = cart.service === 'delivery';
  // The check for a cancellation is needed, as '4.1' also sorts after '3'. Delivered orders count
  // too, so driver and pin remain at '4'.
  const isOnTheWay = isDelivery && !cancelled && status >= '3';
  const { timeZone, countryId } = TOWNS[cart.store.town];
  const due = timeText(order, times.promisedAt);
  const address = deliveryAddress(order, isOnTheWay);
  const driver = order.hasOutsideDriver ? OUTSIDE_DRIVER : DRIVER;
  return {
    id,
    order_no: String(id % 1000),
    status,
    sending: order.sending ?? SENDING[cart.service],
    payment: PAYMENT_CODES[way],
    businessType: cart.store.kind ?? 'restaurant',
    product_id: productId,
    currency: countryOf(countryId).currency.symbol,
    total: asText(bill.total),
    total_paid_by_card: asText(paidByCard(order)),
    total_paid_by_wallet: asText(paid.wallet),
    online_discount_value: asText(bill.onlineDiscount),
    order_placed_on: timeText(order, times.placedAt),
    delivery_time: due,
    pre_order_time: times.isPreorder ? due : null,
    asap_order_time: times.isPreorder ? null : due,
    wait: times.wait,
    time_zone: timeZone,
    timeZone,
    isEventOrder: order.isEvent ?? false,
    cancel_reason_id: cancelled?.reasonId ?? null,
    cancel_reason_message: cancelled?.reason ?? null,
    cancel_reason_message_v2: cancelled?.reason ?? null,
    cancelled_by: cancelled?.by ?? null,
    driver_id: isOnTheWay ? driver.id : null,
    driver: isOnTheWay ? driver : null,
    delivery_address: address,
    latitude: address?.latitude,
    longitude: address?.longitude,
    host: archive.settings.takeaway(cart.store).host,
    store: storeOf(order, archive.settings),
    review: order.review,
    refund_request_log: refundLog(order, archive.settings),
  };
}
