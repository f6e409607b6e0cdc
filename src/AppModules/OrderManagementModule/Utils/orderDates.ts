import { K3VConfig } from '#/K3VBaseModule/Config/CountryConfig';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { timeAgo } from '#/K3VBaseModule/Localization/timeAgo';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidNotEmptyString, isValidString, safeIntValue } from '#/K3VBaseModule/Utils/Guards';
import { now, readTime } from '#/K3VBaseModule/Utils/TimeValue';
import type { DeliveryTimeRequest, OrderDetails } from '../OrderManagementModels';
import { deliverTimeRequestOrder } from './helpRules';

const MOMENT = DATE_FORMAT.YYYY_MM_DD_HH_MM_SS;

const SHORT_UNITS = [
  ['minutes', 'mins'],
  ['minute', 'min'],
  ['seconds', 'secs'],
  ['second', 'sec'],
  ['hours', 'hrs'],
  ['hour', 'hr'],
] as const;

/** "3 hrs ago" for "3 hours ago". */
export const getModifiedTime = <Value>(phrase: Value): Value | string =>
  isValidNotEmptyString(phrase)
    ? SHORT_UNITS.reduce((text: string, [long, short]) => text.replace(long, short), phrase)
    : phrase;

/** When an order was placed, as lists show it. */
export function getOrderDateFormat(
  placedOn: Text,
  timeZone: string = K3VConfig.default.timeZone,
): string {
  if (!isValidString(placedOn)) return Constants.NA;
  const placed = readTime(placedOn, MOMENT, timeZone);
  if (isCustomerApp()) {
    const current = now(timeZone);
    if (current.diff(placed, 'days') < 1) return getModifiedTime(timeAgo(placed));
    // Up to 48 hours ago may also be the day before.
    if (current.subtract(1, 'day').isSame(placed, 'day')) return LOCALIZATION_STRINGS.YESTERDAY;
  }
  return LOCALIZATION_STRINGS.formatDate(placed, DATE_FORMAT.DD_MMM_YYYY);
}

/** Whether less than a whole month lies between then and now. */
export const isOrderPlacedOneMonthBefore = (
  placedOn: Text,
  timeZone: string = K3VConfig.default.timeZone,
): boolean =>
  isValidString(placedOn) &&
  now(timeZone).diff(readTime(placedOn, MOMENT, timeZone), 'months') === 0;

const ENDINGS: Readonly<Record<number, string>> = { 1: 'st', 2: 'nd', 3: 'rd' };

/** A stop of the driver's round; only English gives the number an ending. */
export function appendOrdinals(value: LooseNumber | Missing): string {
  if (!value) return '';
  const number = safeIntValue(value);
  const isEnglish = LOCALIZATION_STRINGS.getLanguage().startsWith('en');
  return `${number}${isEnglish ? (ENDINGS[number] ?? 'th') : ''}`;
}

/** What the customer reads while the takeaway is asked for a new delivery time. */
export function getDeliveryTimeDelayText(
  details: OrderDetails | Missing,
  requests: readonly DeliveryTimeRequest[] | Missing,
): string {
  const texts = LOCALIZATION_STRINGS;
  const asked = deliverTimeRequestOrder(requests, details)?.requestedTime;
  const zone = details?.data?.time_zone;
  const seconds = asked ? now(zone).diff(readTime(asked, MOMENT, zone), 'seconds') : Infinity;
  if (seconds < 30) return texts.DELIVERY_DELAY_LOADING_MESSAGE;
  return seconds < 60
    ? texts.DELIVERY_DELAY_MESSAGE_LESS_A_MINIS
    : texts.DELIVERY_DELAY_MESSAGE_MORE_A_MINIS;
}
