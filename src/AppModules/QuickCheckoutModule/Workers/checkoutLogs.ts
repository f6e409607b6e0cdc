/*
 * Turns steps of the checkout into analytics events: its beginning, the choice of delivery and
 * payment, the press to pay, and a cancelled or failed purchase. Each worker reads the order,
 * store or currency from the state, adds what its caller passes and hands the record to
 * trackEvent; some events also go to logEvent. Optional fields are left out when they have no
 * value. Nothing here changes the state.
 */
import { selectStoreOfBasket } from '#/AppModules/BasketModule/BasketPaymentSelectors';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/AnalyticsHub';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { fbInitiateCheckout } from '#/K3VBaseModule/Analytics/FacebookEvents';
import { SEGMENT_EVENTS, SEGMENT_STRINGS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { selectCurrencyISOForLog } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { isNotRestaurant } from '#/K3VBaseModule/Utils/Takeaways';
import { CHECKOUT_DETAILS } from '../PayByLinkConstants';
import type { logBeginCheckoutEvent, logEcommerceJourneyInfoEvent } from '../QuickCheckoutActions';
import { PAYMENT_TYPE as WAY } from '../QuickCheckoutConstants';
import type { OrderName, PaidOrder } from '../QuickCheckoutModels';
import {
  getAnalyticsPaymentFailureEvent,
  getPaymentAnalyticsId,
} from '../Utils/paymentFailureEvents';
import { getItemDataForLog, getOrderDataForLog, getPaymentModeForLog } from './orderRecord';
import { selectHeldOrder } from './paidOrder';

const { ADD_SHIPPING_INFO, ADD_PAYMENT_INFO, ITEM_CLICK, PAYMENT_TYPE_CHANGE } = ANALYTICS_EVENTS;

/** The payer is on the way to the checkout. */
export function* logBeginCheckout({ fromReorder }: ReturnType<typeof logBeginCheckoutEvent>) {
  const order = yield* select(getOrderDataForLog);
  // Without order data there is nothing to report, so neither of the two events is sent.
  if (!order) return;
  const store = yield* select(selectStoreOfBasket);
  // Used for restaurants alone; another kind of business is reported as coming from the store list
  // even on a reorder.
  const restaurantSource = fromReorder ? SEGMENT_STRINGS.REORDER : SEGMENT_STRINGS.TAKEAWAY_LIST;
  const source = isNotRestaurant(store?.businessType)
    ? SEGMENT_STRINGS.STORE_LIST
    : restaurantSource;
  trackEvent(SEGMENT_EVENTS.BEGIN_CHECKOUT, { ...order, source });
  fbInitiateCheckout(order.transaction_id, order.currency, order.payment_mode);
}

/**
 * The three card modes count as one in the payment step, so NEW_CARD is reported as CARD.
 */
const isCard = (mode: unknown) =>
  mode === WAY.CARD_FROM_LIST || mode === WAY.NEW_CARD || mode === WAY.CARD;

type Journey = Omit<ReturnType<typeof logEcommerceJourneyInfoEvent>, 'type'>;

/**
 * method means different things by event: a payment mode for ADD_PAYMENT_INFO, delivery or
 * collection for ADD_SHIPPING_INFO. Other events get no details.
 */
function* detailsOfStep({ event, method }: Journey) {
  const { basketState, addressState } = yield* select();
  // The basket's mode wins over the one passed in. With a null basket mode and an empty method the
  // result is undefined, not an empty string.
  const mode = basketState.payment_mode ?? (method || undefined);
  if (event === ADD_PAYMENT_INFO) return { payment_type: isCard(mode) ? WAY.CARD : mode };
  if (event !== ADD_SHIPPING_INFO) return {};
  const isDelivered = method === CHECKOUT_DETAILS.DELIVERY;
  // A delivery is told by its postcode, which is undefined while no address is chosen.
  return {
    shipping_tier: isDelivered
      ? addressState.deliveryAddress?.postcode
      : CHECKOUT_DETAILS.COLLECTION,
  };
}

export function* logEcommerceJourneyInfo(journey: Journey) {
  const { event, dataForEvent } = journey;
  const currency = yield* select(selectCurrencyISOForLog);
  // A click on an item carries its own data and needs no order, so it is sent before the order is
  // looked up.
  if (event === ITEM_CLICK && dataForEvent) {
    trackEvent(event, { ...dataForEvent, currency });
    return;
  }
  const order = yield* select(getOrderDataForLog);
  if (!order) return;
  const items = yield* select(getItemDataForLog);
  // Later spreads win: the currency replaces the one in the order, and the details of the step
  // replace both.
  trackEvent(event, { ...order, items, currency, ...(yield* detailsOfStep(journey)) });
}

export function* logPaymentOptionSelected(mode: string) {
  // An option can be picked before an order is held; the id is then left out.
  const { id: transaction_id } = (yield* select(selectHeldOrder)) ?? {};
  const store = yield* select(selectStoreOfBasket);
  trackEvent(SEGMENT_EVENTS.UPDATE_PAYMENT_MODE, {
    payment_mode: mode,
    takeaway: store?.name,
    ...(transaction_id && { transaction_id }),
  });
  logEvent(ANALYTICS_SCREENS.QC_PAYMENT_TYPE, PAYMENT_TYPE_CHANGE, {
    payment_mode: mode,
    item_selected: getPaymentAnalyticsId(mode),
  });
  // The mode is passed as method, but detailsOfStep prefers the basket's mode, so the two can
  // differ if the basket isn't updated yet.
  yield* logEcommerceJourneyInfo({ event: ADD_PAYMENT_INFO, method: mode, dataForEvent: null });
}

export function* logPaymentClick(order: PaidOrder, isFromInstantCheckout = false) {
  const mode = yield* select(getPaymentModeForLog, order);
  // Order matters: the mode of this order replaces the general one, and the id comes last so that
  // it is always that of the order being paid. Missing order data spreads to nothing.
  const record = {
    ...(yield* select(getOrderDataForLog)),
    ...(mode && { payment_mode: mode }),
    ...(isFromInstantCheckout && { is_instant_checkout: true }),
    transaction_id: order.id,
  };
  // Gets its own copy, so the two calls don't share one object.
  trackEvent(SEGMENT_EVENTS.PURCHASE_INITIATED, { ...record });
  logEvent(ANALYTICS_SCREENS.QC, SEGMENT_EVENTS.PURCHASE_INITIATED, record);
}

interface Cancelled {
  readonly paymentType?: string | null;
  readonly message?: string;
  readonly isFromInstantCheckout?: boolean;
}

/** The payer has left the page or the sheet without paying. */
export function* logPaymentCancelled(
  order: OrderName,
  { paymentType = null, message = '', isFromInstantCheckout = false }: Cancelled,
) {
  // The caller's paymentType is used just when none is found for the order; if both are missing,
  // the field is left out.
  const payment_mode = (yield* select(getPaymentModeForLog, order)) ?? paymentType;
  trackEvent(SEGMENT_EVENTS.PURCHASE_CANCELLED, {
    ...(payment_mode && { payment_mode }),
    ...(isFromInstantCheckout && { is_instant_checkout: true }),
    ...(message && { order_status: message }),
    order_id: order.id,
  });
}

export function* logPurchaseFailedEvents(
  order: PaidOrder,
  mode: string | null | undefined,
  record: object,
) {
  const payment_mode = yield* select(getPaymentModeForLog, order);
  // A mode found for the order replaces one already in the record; otherwise the record's own
  // stays.
  const failure = { ...record, ...(payment_mode && { payment_mode }) };
  trackEvent(SEGMENT_EVENTS.PURCHASE_FAILED, { ...failure });
  // Chosen by the mode that the caller names, not by payment_mode above. A mode without an event
  // of its own is reported through trackEvent alone.
  const event = getAnalyticsPaymentFailureEvent(mode);
  if (event) logEvent(ANALYTICS_SCREENS.QC, event, failure);
}
