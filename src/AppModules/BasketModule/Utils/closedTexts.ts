/*
 * Picks the text that says why a takeaway can't serve an order now, and until when.
 * getTACloseMessage finds out which services are open and passes the next opening on; the
 * takeaway's own message is tried first, and only then is the opening worked out in the given time
 * zone. createCustomClosedMessage and formatTACloseDate stand apart from that path, and nothing is
 * kept between calls.
 */
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { getValidMomentDate } from '#/K3VBaseModule/Utils/Dates';
import { boolValue, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { readTime } from '#/K3VBaseModule/Utils/TimeValue';
import { extractTimeLogicForNextOpening } from '#/YumviaApp/TakeawayListModule/Utils/openingTimes';
import {
  isCollectionOpen,
  isDeliveryOpen,
} from '#/YumviaApp/TakeawayListModule/Utils/takeawayStatus';

/** When a closed takeaway opens, or that it takes orders for later. */
export function getNextOpenTime(
  nextOpen: Text,
  timeZone: Text,
  areBothClosed: boolean,
  closedMessage: Text,
  isPreorderAvailable: boolean,
): string {
  const texts = LOCALIZATION_STRINGS;
  const opening = extractTimeLogicForNextOpening(nextOpen, timeZone || 'UTC');
  const { date, today, actualDate, tomorrow } = opening;
  // An unreadable opening leaves no time to show. If only one service is closed, the text points
  // to pre-ordering, whatever isPreorderAvailable says; if both are, closedMessage goes before the
  // standard text.
  if (!date.isValid())
    return areBothClosed ? closedMessage || texts.TAKEAWAY_CLOSED_NOW : texts.PRE_ORDER_NOW;
  const time = texts.formatDate(date, DATE_FORMAT.HH_mm_a);
  // Pre-ordering changes the words only for an opening on the same day; from tomorrow on the flag
  // has no effect.
  if (actualDate === today)
    return `${isPreorderAvailable ? texts.PREORDER_AVAILABLE_MESSAGE : texts.STORE_OPENS_TODAY} ${time}`;
  if (tomorrow) return `${texts.STORE_OPENS_TOMMOROW} ${time}`;
  // The same words as for today, but followed by the date: an opening on 9 June ends in "June 09,
  // 09:00 AM".
  return `${texts.STORE_OPENS_TODAY} ${texts.formatDate(date, DATE_FORMAT.MMM_DD_H_MM_A)}`;
}

/** The takeaway's own message goes before the opening time. */
export const createClosedMessageForDelivery = (
  nextOpen: Text,
  timeZone: Text,
  closedMessage: Text,
  ownMessage: Text,
  areBothClosed: boolean,
  isPreorderAvailable: boolean,
): string =>
  isValidString(closedMessage) && isValidString(ownMessage)
    ? ownMessage
    : getNextOpenTime(nextOpen, timeZone, areBothClosed, closedMessage, isPreorderAvailable);

/** Why the chosen order type isn't served now; nothing when it is. */
export function getTACloseMessage(
  store: StoreConfiguration | Missing,
  orderType: Text,
  isPreorderAvailable: boolean,
  timeZone?: Text,
): string | null | undefined {
  // null stands for no takeaway at all, undefined for one that serves the order type or for a type
  // not handled below.
  if (!store) return null;
  const delivers = isDeliveryOpen(store);
  const handsOut = isCollectionOpen(store);
  const closedUntil = (nextOpen: Text) =>
    createClosedMessageForDelivery(
      nextOpen,
      timeZone,
      store.online_closed_message,
      store.online_msg,
      !delivers && !handsOut,
      isPreorderAvailable,
    );
  switch (orderType) {
    // This type follows collection, but gets no opening time when that is closed.
    case ORDER_TYPE.RESTAURANT:
      return handsOut ? undefined : LOCALIZATION_STRINGS.TAKEAWAY_CLOSED_NOW;
    case ORDER_TYPE.DELIVERY:
      return delivers ? undefined : closedUntil(store.delivery_next_open);
    case ORDER_TYPE.COLLECTION:
      return handsOut ? undefined : closedUntil(store.collection_next_open);
    default:
      return undefined;
  }
}

interface ClosedStore
  extends Pick<StoreConfiguration, 'online_closed_message' | 'online_msg' | 'isStoreAccessible'> {
  readonly customDefaultMessage?: Text;
}

export function createCustomClosedMessage({
  online_closed_message,
  online_msg,
  customDefaultMessage,
  isStoreAccessible = true,
}: ClosedStore): string {
  // Comes before the takeaway's own words, so that these don't show for one that isn't accessible;
  // a flag left out counts as accessible through the default above.
  if (!boolValue(isStoreAccessible)) return LOCALIZATION_STRINGS.STORE_DELIST_MESSAGE;
  if (isValidString(online_closed_message) && isValidString(online_msg)) return online_msg;
  return isValidString(customDefaultMessage)
    ? customDefaultMessage
    : LOCALIZATION_STRINGS.TAKEAWAY_CLOSED_NOW;
}

/** As the lists write an opening on a later day. */
const TWELVE_HOUR_DATE = /^\d{4}-\d\d-\d\d .+ [AP]M$/;

/** Until when a takeaway is closed; a text that is no date stays as it is. */
export const formatTACloseDate = <Given extends Text>(
  text: Given,
  isDateOnly = false,
): string | Given => {
  // A text such as "2026-06-09 05:30 PM" is read with its own format, as UTC; any other goes on
  // unchanged.
  const date = getValidMomentDate(
    TWELVE_HOUR_DATE.test(text ?? '') ? readTime(text, DATE_FORMAT.YYYY_MM_DD_H_MM_A, 'UTC') : text,
  );
  const pattern = isDateOnly ? DATE_FORMAT.MMM_DD : DATE_FORMAT.MMM_DD_H_MM_A;
  return date ? LOCALIZATION_STRINGS.formatDate(date, pattern) : text;
};
