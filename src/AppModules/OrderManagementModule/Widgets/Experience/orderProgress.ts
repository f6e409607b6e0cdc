import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { isValidDateString } from '#/K3VBaseModule/Utils/Guards';
import { isNotRestaurant } from '#/K3VBaseModule/Utils/Takeaways';
import { now, readTime } from '#/K3VBaseModule/Utils/TimeValue';
import { ORDER_STATUS } from '../../OrderManagementConstants';
import type { OrderRecord } from '../../OrderManagementModels';
import { isPreOrderOrder } from '../../Utils/deliveryCountdown';
import { isBegun } from '../../Utils/orderScreenProps';
import { isSeated, type OrderWay, wayOf } from '../../Utils/orderTypeWords';
import { isAwaited, plannedFor } from '../../Utils/plannedText';

function acceptedText(way: OrderWay, isShop: boolean, texts: Texts): string {
  if (way === 'delivery')
    return isShop ? texts.DELIVERY_ORDER_PLACED_GROCERY : texts.DELIVERY_ORDER_PLACED;
  return isShop ? texts.COLLECTION_ORDER_PLACED_GROCERY : texts.COLLECTION_ORDER_PLACED;
}

const readyText = (texts: Texts): Readonly<Record<OrderWay, string>> => ({
  delivery: texts.LA_OUT_FOR_DELIVERY,
  collection: texts.LA_READY_FOR_COLLECTION,
  table: texts.ORDER_IS_READY_ORDER_STATUS,
});

const receivedText = (texts: Texts): Readonly<Record<OrderWay, string>> => ({
  delivery: texts.LA_ORDER_DELIVERED,
  collection: texts.LA_ORDER_COLLECTED,
  table: texts.TITLE_WISH,
});

/** Whom to ask when the takeaway takes long to accept an order. */
export function notAcceptedText(order: OrderRecord, texts: Texts): string {
  if (isSeated(order)) return `${texts.ORDER_NOT_ACCEPTED} ${texts.ASK_STAFF}`;
  return isNotRestaurant(order.businessType)
    ? texts.ORDER_STATUS_CROWD_GROCERY
    : texts.ORDER_STATUS_CROWD;
}

/** An order for later may wait all night; the customer should call once it has to be begun. */
function waitingText(order: OrderRecord, texts: Texts): string {
  // While one for now waits, its page passes the time with slides.
  if (!isPreOrderOrder(order.pre_order_time)) return '';
  return isBegun(order) ? notAcceptedText(order, texts) : texts.LA_ORDER_PLACED;
}

/** How an order is doing. */
export function progressText(order: OrderRecord, texts: Texts): string {
  const way = wayOf(order.sending);
  const isShop = isNotRestaurant(order.businessType);
  switch (String(order.status)) {
    case ORDER_STATUS.PENDING:
    case String(ORDER_STATUS.CARD_PROCESSING):
      return texts.PAYMENT_AWAITED;
    case ORDER_STATUS.PLACED:
      return waitingText(order, texts);
    case ORDER_STATUS.ACCEPTED:
      return acceptedText(way, isShop, texts);
    case ORDER_STATUS.COOKING:
      return isShop ? texts.LA_PACKING_YOUR_ORDER : texts.LA_PREPARING_YOUR_ORDER;
    case ORDER_STATUS.SENT:
      return readyText(texts)[way];
    case ORDER_STATUS.DELIVERED:
    case ORDER_STATUS.HIDDEN:
      return receivedText(texts)[way];
    default:
      return '';
  }
}

/** The takeaway's last press may come a little after the food. */
const GRACE_MINUTES = 5;

/** When an order that was accepted is due, or that it is late; nothing once it is there. */
export function dueText(order: OrderRecord, texts: Texts): string {
  const { status, delivery_time: time, time_zone: zone } = order;
  const isAccepted = String(status) >= ORDER_STATUS.ACCEPTED;
  if (!isAccepted || !isAwaited(order) || !isValidDateString(time) || !zone) return '';
  const due = readTime(time, DATE_FORMAT.YYYY_MM_DD_HH_MM_SS, zone);
  const isLate = now(zone).diff(due, 'minutes') >= GRACE_MINUTES;
  if (!isLate) return plannedFor(time, zone, texts);
  return isSeated(order) ? texts.ORDER_LATE_AT_TABLE : texts.TA_HELP_COOKING_DELAY_MSG;
}
