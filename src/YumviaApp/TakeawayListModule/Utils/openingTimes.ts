import type { BusinessHours } from '#/K3VBaseModule/AppState/StoreModels';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { isValidString, safeArray, safeFloatValue } from '#/K3VBaseModule/Utils/Guards';
import { now, readTime } from '#/K3VBaseModule/Utils/TimeValue';
import type { TakeawayListItem, TakeawayListPartition } from '../TakeawayListModels';
import { VIEW_ID } from '../TakeawayListViewIds';
import { orderBy } from './orderBy';

const DATE = DATE_FORMAT.YYYY_MM_DD;
const DATE_TIME = DATE_FORMAT.YYYY_MM_DD_HH_MM_SS;
const EXACT_DATE_TIME = /^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/;

export function extractTimeLogicForNextOpening(nextOpen: Text, timeZone: Text) {
  const today = now(timeZone).format(DATE);
  // Both are readings of the takeaway's clock, and in UTC no hour of it is skipped.
  const date = readTime(EXACT_DATE_TIME.test(nextOpen ?? '') ? nextOpen : '', DATE_TIME, 'UTC');
  const days = date.diff(readTime(today, DATE, 'UTC'), 'days');
  return {
    today,
    tomorrow: days === 1,
    actualDate: date.format(DATE),
    date,
    isAfter1Day: days > 1,
  };
}

/** The words before the time at which a closed takeaway opens. */
export function getFormattedMessage(
  today: string,
  openingDate: string,
  opensTomorrow: boolean,
  isShort: boolean,
): string {
  const texts = LOCALIZATION_STRINGS;
  const isTomorrow = opensTomorrow && openingDate !== today;
  if (isShort) return `${isTomorrow ? texts.OPENING_TOMORROW_AT : texts.OPENS_AT} `;
  const day = isTomorrow ? [texts.TOMORROW, ' '] : ['', ''];
  return texts.formatString(texts.SORRY_WE_ARE_CLOSED_AND_WILL_OPEN, ...day);
}

export interface OpeningTime {
  readonly openTime: string;
  /** Absent for a later day, whose date then stands in `openTime`. */
  readonly tomorrow?: boolean;
}

export function preorderTakeawayOpenTime(
  nextOpen: Text,
  timeZone: Text,
  viewId: typeof VIEW_ID.OPENING_TIME_TEXT,
): OpeningTime | undefined;
export function preorderTakeawayOpenTime(
  nextOpen: Text,
  timeZone: Text,
  viewId: typeof VIEW_ID.CLOSED_MESSAGE,
  isShort?: boolean,
): string | undefined;
export function preorderTakeawayOpenTime(
  nextOpen: Text,
  timeZone: Text,
  viewId: string,
  isShort = true,
): OpeningTime | string | undefined {
  if (!isValidString(nextOpen)) return undefined;
  const { today, tomorrow, actualDate, date } = extractTimeLogicForNextOpening(nextOpen, timeZone);
  if (viewId === VIEW_ID.CLOSED_MESSAGE)
    return getFormattedMessage(today, actualDate, tomorrow, isShort);
  if (!date.isValid()) return undefined;
  return tomorrow || actualDate === today
    ? { openTime: date.format(DATE_FORMAT.H_MM_A), tomorrow }
    : { openTime: date.format(DATE_FORMAT.YYYY_MM_DD_H_MM_A) };
}

/** For a customer who has chosen a time today: until when he can still order for it. */
export function checkIfTimeExceedsCloseTime(
  closeAt: Text,
  leadMinutes: LooseNumber | Missing,
  chosenSlot: Text,
  timeZone: Text,
): { readonly displayText?: string } {
  const texts = LOCALIZATION_STRINGS;
  const current = now(timeZone);
  if (!chosenSlot?.startsWith(current.format(DATE))) return {};
  if (!isValidString(closeAt)) return { displayText: texts.PRE_ORDER_LATER };
  const lastOrder = readTime(closeAt, DATE_TIME, timeZone).subtract(
    safeFloatValue(leadMinutes),
    'minutes',
  );
  if (current.isAfter(lastOrder)) return { displayText: texts.ORDER_NOW_FOR_NEXT_DAY_DELIVERY };
  const time = lastOrder.format(DATE_FORMAT.HH_mm_a);
  return { displayText: texts.formatString(texts.ORDER_BEFORE_FOR_SAME_DAY_DELIVERY, time) };
}

/** Among the open takeaways, those that can still deliver before they close come first. */
export function sortByTodayForPVY(
  partition: TakeawayListPartition,
  timeZone: Text,
): TakeawayListPartition {
  const current = now(timeZone);
  const readyTimes = new Map<number, string>();
  const deliversToday = ({ delivery_time, business_hours }: TakeawayListItem) => {
    const minutes = safeFloatValue(delivery_time);
    const ready = readyTimes.get(minutes) ?? current.add(minutes, 'minutes').format(DATE_TIME);
    readyTimes.set(minutes, ready);
    return ready <= (business_hours?.[0]?.close_at ?? ready);
  };
  const onlineTakeaways = orderBy(safeArray(partition.onlineTakeaways), [
    [(takeaway) => Number(deliversToday(takeaway)), 'desc'],
  ]);
  return { ...partition, onlineTakeaways };
}

/** Both "HH:mm:ss". */
export interface ServiceSlot {
  readonly open_at: string;
  readonly close_at: string;
}

/** The service cuts an opening in two where the business day ends. */
const isCutInTwo = (slot: ServiceSlot, next: ServiceSlot) =>
  slot.close_at === '04:59:59' && next.open_at === '05:00:00';

function mergedSlots(hours: readonly BusinessHours[], serviceType: string): readonly ServiceSlot[] {
  const timeOf = (dateTime = '') => dateTime.slice(dateTime.indexOf(' ') + 1);
  const slots = hours
    .filter(({ service_type }) => service_type === serviceType)
    .map(({ open_at, close_at }) => ({ open_at: timeOf(open_at), close_at: timeOf(close_at) }));
  const merged: ServiceSlot[] = [];
  for (const slot of orderBy(slots, [[(one) => `${one.open_at} ${one.close_at}`, 'asc']])) {
    const last = merged.at(-1);
    if (last && isCutInTwo(last, slot)) merged.splice(-1, 1, { ...last, close_at: slot.close_at });
    else merged.push(slot);
  }
  return merged;
}

export const sortServiceSlotsByTimeAndMerge = (hours: readonly BusinessHours[] | Missing) => ({
  mergedDeliveryTimes: mergedSlots(safeArray(hours), 'Delivery'),
  mergedCollectionTimes: mergedSlots(safeArray(hours), 'Collection'),
});

/** "17:30:00" is "5:30 PM"; empty for what is no time. */
export function formatTimeToAMPM(time: Text): string {
  const [, hours, minutes] = /^(\d+):(\d+)(?::\d+)?$/.exec(time ?? '') ?? [];
  const hour = Number(hours);
  if (!minutes || hour > 24) return '';
  return `${hour % 12 || 12}:${minutes} ${hour % 24 >= 12 ? 'PM' : 'AM'}`;
}
