/*
 * Turns waiting times in minutes into one number for the order and into text in the user's
 * language. getMaxReadyTime picks the number, while getMaxReadyTimeMessage adds up preparation and
 * delivery itself, words the sum through getConvertMinutesToTime and puts it into a template
 * chosen by the service's reason. Two wordings exist side by side: getConvertMinutesToTime rounds
 * to a single unit, and convertMinsToTime keeps hours and minutes exact. Nothing is stored here;
 * the texts come in with each call.
 */
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { ORDER_TIME_MESSAGE as REASON } from '#/K3VBaseModule/Constants/Constants';
import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isValidElement, isValidNumber } from '#/K3VBaseModule/Utils/Guards';

const HOUR = 60;
const DAY = 24 * HOUR;

/** The minutes that the service expects for what lies in the basket. */
export interface OrderWaitingTime {
  readonly preparationTime?: unknown;
  readonly deliveryTime?: unknown;
}

/** With the service's reasons, which tell why an order takes longer than usual. */
interface ExplainedWaitingTime extends OrderWaitingTime {
  readonly preparationTimeReason?: string | null;
  readonly deliveryTimeReason?: string | null;
}

interface ReadyTimeRequest {
  readonly orderType: Text;
  readonly collectionTime?: LooseNumber | Missing;
  readonly deliveryTime?: LooseNumber | Missing;
  readonly orderWaitingTime?: OrderWaitingTime | Missing;
}

/** Minutes until the order is ready: the basket's own where they are known, else the usual ones. */
export function getMaxReadyTime({
  orderType,
  collectionTime,
  deliveryTime = 0,
  orderWaitingTime,
}: ReadyTimeRequest): LooseNumber | Missing {
  const { preparationTime, deliveryTime: onTheWay } = orderWaitingTime ?? {};
  if (orderType !== ORDER_TYPE.DELIVERY)
    return isValidNumber(preparationTime) ? Number(preparationTime) : collectionTime;
  // Delivery needs both numbers: 20 to prepare and 15 on the way give 35, but 20 alone falls back
  // to the usual deliveryTime, since a part would promise too much. The default of 0 stands in for
  // undefined only, so a null is returned as null.
  return isValidNumber(preparationTime) && isValidNumber(onTheWay)
    ? Number(preparationTime) + Number(onTheWay)
    : deliveryTime;
}

const UNITS = { day: 'DURATION_DAY', hour: 'DURATION_HOUR', min: 'DURATION_MIN' } as const;

export const getTimeString = (count: number, unit: keyof typeof UNITS, texts: Texts): string =>
  texts.formatString(texts[UNITS[unit]], count);

export const getRoundOfNumbers = (value: number, divisor: number): number =>
  Math.round(value / divisor);

/** "45 mins", "3 hours", "1 day"; empty for what is no number. */
export function getConvertMinutesToTime(given: unknown, texts: Texts): string {
  if (!isValidNumber(given)) return '';
  const minutes = Number(given);
  // The unit is chosen before rounding: 1440 gives 1 day, while 1439 is still counted in hours and
  // rounds to 24 of them.
  if (minutes >= DAY) return getTimeString(getRoundOfNumbers(minutes, DAY), 'day', texts);
  // Below three hours rounding would lose too much, so 179 stays 179 minutes, while 200 becomes 3
  // hours.
  if (minutes >= 3 * HOUR) return getTimeString(getRoundOfNumbers(minutes, HOUR), 'hour', texts);
  return getTimeString(minutes, 'min', texts);
}

/** "1 hour 05 mins", in the user's language. */
export function convertMinsToTime(given: number | Missing, texts: Texts): string | null {
  if (!isValidElement(given)) return null;
  const hours = Math.floor(given / HOUR);
  const minutes = given % HOUR;
  const hoursPart = hours > 0 ? `${hours} ${hours > 1 ? texts.HOURS : texts.HOUR} ` : '';
  // Two digits keep the minutes even in width: 125 splits into 2 and 5 and reads "2 hours 05
  // mins". For 0 both parts are empty, so the result is an empty string and not null.
  const digits = String(minutes).padStart(2, '0');
  const minutesPart =
    minutes > 0 ? `${digits} ${minutes > 1 ? texts.MINS : texts.MINUTE_SHORT}` : '';
  return (hoursPart + minutesPart).toLowerCase();
}

const BUSY: readonly string[] = [
  REASON.ORDER_VOLUME,
  REASON.DEFAULT_ORDER_VOLUME,
  REASON.DEFAULT_PREP_TIME_ORDER_VOLUME,
  REASON.DEFAULT_ORDER_SIZE_VOLUME,
  REASON.DEFAULT_PREP_TIME_ORDER_SIZE_VOLUME,
];
const BIG_ORDER: readonly string[] = [
  REASON.ORDER_SIZE,
  REASON.DEFAULT_ORDER_SIZE,
  REASON.DEFAULT_PREP_TIME_ORDER_SIZE,
];
const SLOW_ITEM: readonly string[] = [
  REASON.PREP_TIME,
  REASON.ITEM_PREP_TIME,
  REASON.DEFAULT_PREP_TIME,
];

interface MessageRequest {
  readonly orderType: Text;
  readonly orderWaitingTime: ExplainedWaitingTime | Missing;
  readonly userSelectedPreorderSlot: Text;
}

/** Why an order for as soon as possible takes longer than usual. */
export function getMaxReadyTimeMessage(request: MessageRequest, texts: Texts): string | null {
  const { orderType, orderWaitingTime, userSelectedPreorderSlot } = request;
  const { preparationTimeReason: reason, deliveryTimeReason } = orderWaitingTime ?? {};
  // A chosen slot makes the delay irrelevant. Both reasons must be present, whatever the order
  // type, though only the last case below compares the delivery reason.
  if (userSelectedPreorderSlot || !reason || !deliveryTimeReason) return null;

  const isDelivery = orderType === ORDER_TYPE.DELIVERY;
  const preparing = Number(orderWaitingTime?.preparationTime);
  // Without delivery the way counts as 0, so the total equals the preparation time.
  const onTheWay = isDelivery ? Number(orderWaitingTime?.deliveryTime) : 0;
  const total = getConvertMinutesToTime(preparing + onTheWay, texts);
  if (BUSY.includes(reason)) return texts.formatString(texts.ORDER_VOLUME_DELAY_MESSAGE, total);
  if (BIG_ORDER.includes(reason)) return texts.formatString(texts.ORDER_VALUE_DELAY_MESSAGE, total);
  if (SLOW_ITEM.includes(reason)) {
    const isCollection = orderType === ORDER_TYPE.COLLECTION;
    if (!isDelivery && !isCollection) return null;
    const message = isDelivery
      ? texts.ITEM_PREP_TIME_DELIVERY_DELAY_MESSAGE
      : texts.ITEM_PREP_TIME_PICKUP_DELAY_MESSAGE;
    // Preparation goes in first and the total second: 50 minutes to prepare and 20 on the way fill
    // the template with 50 and 70.
    return texts.formatString(message, getConvertMinutesToTime(preparing, texts), total);
  }
  // The zone is named only when preparation has its default reason; any other pair left over gives
  // null.
  const isFarZone =
    reason === REASON.DEFAULT && deliveryTimeReason === REASON.ZONE_SPECIFIC_DELIVERY_TIME;
  return isFarZone ? texts.formatString(texts.ZONE_SPECIFIC_TIME_DELAY_MESSAGE, total) : null;
}
