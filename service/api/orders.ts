/*
 * Answers with orders in several shapes: lists, single records, tracking, savings and the basket
 * behind a payment link. An order is either a PlacedOrder, described by orderRecord, or a Cart
 * that still waits for payment, which is priced at the moment of the request. Who may see it is
 * decided by the ownOrders helpers, except behind a payment link, where the link is enough.
 * Statuses and rides are worked out from now(), so the same order answers differently as time
 * passes.
 */
import * as v from 'valibot';
import type { PayByLinkAnswer } from '#/AppModules/BasketModule/BasketPaymentModels';
import type {
  GuestOrderDetails,
  OrderDetails,
  OrderRecord,
  OrderTrackingDetails,
  SummaryItem,
} from '#/AppModules/OrderManagementModule/OrderManagementModels';
import type { ListAnswer } from '#/K3VBaseModule/Network/ServerModels';
import type { WeekSavings } from '#/YumviaApp/HomeModule/YumviaHomeModels';
import { json } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import { countryOf } from '../data/countries.ts';
import type { LinkedOrder } from '../data/linkedOrders.ts';
import { findStore } from '../data/stores.ts';
import { TOWNS } from '../data/towns.ts';
import type { Api } from '../endpoints.ts';
import { localTime, momentText } from '../hours.ts';
import { bodyOf, optionalText } from '../input.ts';
import { orderRecord, SENDING, statusOf } from '../orders/orderRecord.ts';
import { filed, ordersSeenBy, seenBy, withToken } from '../orders/ownOrders.ts';
import { rideOf } from '../orders/ride.ts';
import { savingsOn } from '../orders/soldLines.ts';
import { hasExpired } from '../payments/checks.ts';
import { basketRecord } from '../pricing/basketRecord.ts';
import { asText, sum } from '../pricing/money.ts';
import { priceCart } from '../pricing/priceCart.ts';
import type { Cart } from '../state/carts.ts';
import type { PlacedOrder } from '../state/orders.ts';

const PayLink = v.object({ short_code: optionalText, order_id: optionalText });

const UNPAID = '0';
const CARD_PROCESSING = '11';
/**
 * WAITS is a number and PAID a text, and both go out in the payment link's answer as they are. An
 * OrderRecord needs a text, so unpaidRecord converts WAITS.
 */
const PAYMENT = { WAITS: 1, PAID: '3' };
const MOST_RECENT = 10;
const WEEK = 7 * 24 * 60 * 60 * 1000;

/** The orders that were placed, and those that wait to be paid by a link. */
export function addOrderEndpoints(api: Api, backEnd: BackEnd) {
  const { carts, menus, now, orders, people } = backEnd;

  api.get('/consumer/orders', (call) =>
    json<ListAnswer<OrderRecord>>({
      data: ordersSeenBy(call, backEnd).map((order) => orderRecord(order, backEnd)),
    }),
  );

  api.get('/consumer/orders/total_savings', (call) =>
    json<{ totalSavings: string }>({
      totalSavings: asText(sum(ordersSeenBy(call, backEnd).map(savingsOn))),
    }),
  );

  // What everybody saved, as far as this run has seen their orders.
  api.get('/yumvia/last_week_savings', () => {
    // Counts the orders of all customers, without a sign-in. The comparison is strict: an order
    // placed exactly seven days ago is left out.
    const recent = orders.all().filter(({ times }) => times.placedAt > now() - WEEK);
    return json<WeekSavings>({ totalSavings: asText(sum(recent.map(savingsOn))) });
  });

  const unpaidStatus = (link: LinkedOrder | undefined) =>
    link?.fate === 'processing' ? CARD_PROCESSING : UNPAID;

  // Gives an unpaid cart the shape of a placed order, so that the app can show both alike. The
  // total comes from pricing the cart now, so it can change between two requests until the order
  // is placed.
  function unpaidRecord(cart: Cart): OrderRecord {
    const { bill, takeaway } = priceCart(cart, backEnd);
    const { timeZone, countryId } = TOWNS[cart.store.town];
    const link = orders.linkOf(cart.id);
    // A cart without a link has no time of placing, so it shows the current time and moves on with
    // each request.
    const placedAt = link?.placedAt ?? now();
    return {
      id: cart.id,
      payment: String(PAYMENT.WAITS),
      status: unpaidStatus(link),
      sending: SENDING[cart.service],
      currency: countryOf(countryId).currency.symbol,
      houseno: cart.address?.house_number,
      address1: cart.address?.address_line1,
      address2: cart.address?.address_line2,
      total: asText(bill.total),
      time_zone: timeZone,
      order_placed_on: momentText(localTime(placedAt, timeZone)),
      store: takeaway,
      review: null,
    };
  }

  api.get('/consumer/orders/:id', (call) => {
    const id = call.req.param('id');
    // The placed order is looked up first, because a cart and the order made from it share an id.
    // The cart is used only while nothing has been placed under that id.
    const placed = filed(orders.placed(id), backEnd);
    const order = seenBy(people.signedIn(call), placed ?? carts.find(id));
    // Only a PlacedOrder has a cart property, so this test tells it from a bare Cart, here and in
    // the next check.
    const data = 'cart' in order ? orderRecord(order, backEnd) : unpaidRecord(order);
    // By link it counts as paid by card, however it was.
    const isPaidLink = 'cart' in order && orders.linkOf(order.id) !== undefined;
    return json<OrderDetails>({
      outcome: 'success',
      data: isPaidLink ? { ...data, payment: PAYMENT.PAID } : data,
    });
  });

  // Joins what the order's record shows with the ride at this moment. When the record has no
  // delivery address or no driver, that empty value is passed on instead of an object, so the app
  // must expect either to be missing.
  function trackingOf(order: PlacedOrder): OrderTrackingDetails['data'] {
    const { delivery_address, driver, store } = orderRecord(order, backEnd);
    // The customer's address is the last stop of the ride, so drops serves as its place in the
    // sequence and as the driver's total: with 3 drops it is number 3 of 3.
    const { locations, currentDrop, drops } = rideOf(order, now());
    return {
      takeaway: { lat: store?.lat, lng: store?.lng, name: store?.name },
      delivery: delivery_address && {
        latitude: delivery_address.latitude,
        longitude: delivery_address.longitude,
        postcode: delivery_address.postcode,
        delivery_sequence: drops,
      },
      driver: driver && {
        name: driver.name,
        phone: driver.phone,
        image: driver.image,
        locations,
        current_sequence: currentDrop,
        total_orders: drops,
      },
    };
  }

  api.get('/guest/consumer/ordertracking', (call) => {
    // A guest is not signed in, so the order is found by the token that comes with the request.
    const order = withToken(call, backEnd);
    return json<GuestOrderDetails>({
      outcome: 'success',
      data: orderRecord(order, backEnd),
      tracking: trackingOf(order),
    });
  });

  api.get('/consumer/orders/track/:id', (call) => {
    const order = filed(orders.placed(call.req.param('id')), backEnd);
    return json<OrderTrackingDetails>({
      outcome: 'success',
      data: trackingOf(seenBy(people.signedIn(call), order)),
    });
  });

  // Adds the order's lines as they were bought, and again those that can't be had today. A dish
  // that is gone is therefore in both lists, items and missing_items.
  function withSummary(order: PlacedOrder): OrderRecord {
    const today = menus.of(order.cart.store).items;
    const rows = (lines: PlacedOrder['cart']['lines']) =>
      lines.map(
        ({ item: { id, name }, quantity, addOns }): SummaryItem => ({
          id,
          name,
          quantity,
          addons: addOns.map(({ addOn, ...chosen }) => ({
            id: addOn.id,
            name: addOn.name,
            quantity: chosen.quantity,
            modifier: chosen.modifier,
          })),
        }),
      );
    // A dish on today's menu is gone if it is marked as sold out. Without such a mark the right
    // side decides: false for a dish on the menu, true for one that has left it.
    const isGone = ({ item: { id } }: Cart['lines'][number]) =>
      today.get(id)?.soldOut ?? !today.has(id);
    const { lines } = order.cart;
    const summary = { items: rows(lines), missing_items: rows(lines.filter(isGone)) };
    return { ...orderRecord(order, backEnd), summary };
  }

  api.get('/consumer/menu/recent/order', (call) => {
    const store = findStore(call.req.header('store'));
    // The store is filtered before the cut, so a customer gets up to ten orders of that store, not
    // those among the last ten. Without a known store, orders of all stores count. The cut relies
    // on the list having the newest first.
    const recent = ordersSeenBy(call, backEnd)
      .filter(({ cart }) => !store || cart.store.id === store.id)
      .slice(0, MOST_RECENT);
    return json<ListAnswer<OrderRecord>>({ data: recent.map(withSummary) });
  });

  // Whoever has the link may pay.
  api.post('/order/detail', async (call) => {
    const { short_code, order_id } = await bodyOf(call, PayLink);
    // A short code wins over an order id; an empty one counts as none.
    const link = short_code ? orders.byShortCode(short_code) : orders.linked(order_id);
    const placed = orders.placed(link.id);
    // Expiry matters only while nothing was paid. A link whose order was placed keeps opening
    // after its time.
    if (!placed && hasExpired(link, now())) {
      return json<PayByLinkAnswer>({ outcome: 'failed', message: 'This order has expired.' });
    }
    const cart = placed?.cart ?? carts.get(String(link.id));
    // A placed order shows the record kept when it was placed, an open cart today's prices. The
    // card fee is taken out because the answer carries it inside cart_charge.
    const { card_service_fee, ...basket } =
      placed?.record ?? basketRecord(priceCart(cart, backEnd));
    return json<PayByLinkAnswer>({
      basket: {
        ...basket,
        cart_charge: { card_service_fee },
        id: link.id,
        store_id: link.storeId,
        customer_id: cart.customerId,
        product_id: link.productId,
        payment: placed ? PAYMENT.PAID : PAYMENT.WAITS,
        status: placed ? statusOf(placed, now()) : unpaidStatus(link),
        sending: cart.service,
      },
    });
  });
}
