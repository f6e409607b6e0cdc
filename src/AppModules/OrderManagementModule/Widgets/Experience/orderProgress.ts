import { getFormattedTime } from '#/AppModules/EventOrderModule/Utils/getFormattedTime';
import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { DATE_FORMAT, TB_PENDING_DISPLAY_DATE } from '#/K3VBaseModule/Utils/DateFormats';
import { isValidDateString } from '#/K3VBaseModule/Utils/Guards';
import { getOrderTrackingOrdertype } from '#/K3VBaseModule/Utils/Orders';
import { isNotRestaurant } from '#/K3VBaseModule/Utils/Takeaways';
import { now, readTime } from '#/K3VBaseModule/Utils/TimeValue';
import { ORDER_STATUS, ORDER_TYPE } from '../../OrderManagementConstants';
import type { OrderRecord } from '../../OrderManagementModels';

type Way = 'delivery' | 'collection' | 'table';

const wayOf = (sending: Text): Way =>
  sending === ORDER_TYPE.RESTAURANT ? 'table' : getOrderTrackingOrdertype(sending);

function acceptedText(way: Way, isShop: boolean, texts: Texts): string {
  if (way === 'delivery')
    return isShop ? texts.DELIVERY_ORDER_PLACED_GROCERY : texts.DELIVERY_ORDER_PLACED;
  return isShop ? texts.COLLECTION_ORDER_PLACED_GROCERY : texts.COLLECTION_ORDER_PLACED;
}

const readyText = (texts: Texts): Readonly<Record<Way, string>> => ({
  delivery: texts.LA_OUT_FOR_DELIVERY,
  collection: texts.LA_READY_FOR_COLLECTION,
  table: texts.ORDER_IS_READY_ORDER_STATUS,
});

const receivedText = (texts: Texts): Readonly<Record<Way, string>> => ({
  delivery: texts.LA_ORDER_DELIVERED,
  collection: texts.LA_ORDER_COLLECTED,
  table: texts.TITLE_WISH,
});

/** How an order is doing. While it waits to be accepted, its page has other words for it. */
export function progressText({ status, sending, businessType }: OrderRecord, texts: Texts): string {
  const way = wayOf(sending);
  const isShop = isNotRestaurant(businessType);
  switch (String(status)) {
    case ORDER_STATUS.PENDING:
    case String(ORDER_STATUS.CARD_PROCESSING):
      return texts.PAYMENT_AWAITED;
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
  const { status, sending, delivery_time: time, time_zone: zone } = order;
  const isUnderWay =
    status === ORDER_STATUS.ACCEPTED ||
    status === ORDER_STATUS.COOKING ||
    (status === ORDER_STATUS.SENT && wayOf(sending) === 'delivery');
  if (!isUnderWay || !isValidDateString(time) || !zone) return '';

  const due = readTime(time, DATE_FORMAT.YYYY_MM_DD_HH_MM_SS, zone);
  const current = now(zone);
  if (current.diff(due, 'minutes') >= GRACE_MINUTES) return texts.TA_HELP_COOKING_DELAY_MSG;
  const day = due.isSame(current, 'day')
    ? ''
    : `${texts.formatDate(due, TB_PENDING_DISPLAY_DATE)} `;
  return texts.formatString(texts.ORDER_PLANNED_FOR, day + getFormattedTime(time?.split(' ')[1]));
}
