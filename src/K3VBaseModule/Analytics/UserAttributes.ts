/*
 * Passes facts about the user to the marketing layer: subscriptions, saved cards, orders, places,
 * language and country. Each exported setter does its work inside guarded, under its own name.
 * Sign-out and subscription changes also go out as events through trackEvent, which copies the
 * properties before the hub gets them. Missing input is treated in two ways: most setters then
 * write nothing, while the location setter writes "NA" for its texts. The home city has two
 * writers here, so the later call counts.
 */
import { BOOL_CONSTANT } from '#/AppModules/AddressModule/AddressConstants';
import type { AddressRecord, SavedAddresses } from '#/AppModules/AddressModule/AddressModels';
import type { OrderRecord } from '#/AppModules/OrderManagementModule/OrderManagementModels';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { DATE_FORMAT } from '../Utils/DateFormats';
import { boolValue, convertFloat, isNonEmptyString, isValidElement } from '../Utils/Guards';
import { isAndroid } from '../Utils/Platform';
import { readTime } from '../Utils/TimeValue';
import { guarded } from './AnalyticsHub';
import { moGeoLoc, TPAAnalytics } from './MarketingLayer';
import { SEGMENT_CONSTANTS, SEGMENT_EVENTS } from './SegmentEvents';
import { trackEvent } from './trackEvent';

// What the marketing service knows of the user. What needs phone numbers stands in
// ProfileAttributes.ts, because the first screen must do without their module.

interface SignedOutProfile {
  readonly first_name?: Text;
  readonly last_name?: Text;
  readonly email?: Text;
  readonly phone?: Text;
}

export const logLogoutAnalytics = (
  method: string,
  profile?: SignedOutProfile | null,
  countryIso?: Text,
): void =>
  guarded('logLogoutAnalytics', () => {
    trackEvent(SEGMENT_EVENTS.SIGN_OUT, {
      method,
      first_name: profile?.first_name,
      last_name: profile?.last_name,
      email: profile?.email,
      phone: profile?.phone,
      country_code: countryIso,
    });
    // The event goes first: by the time logout is called, the sign-out with the user's name and
    // email has already been handed over.
    TPAAnalytics.logout();
  });

/**
 * Only Android uses the token; on other platforms it is ignored and the marketing layer is asked
 * to register for push.
 */
export const setAnalyticsPushNotification = (token: string): void =>
  guarded('setAnalyticsPushNotification', () =>
    isAndroid() ? TPAAnalytics.passPushToken(token) : TPAAnalytics.registerForPush(),
  );

// Subscriptions; a flag may come as "YES" or "NO"

export const setUserEmailSubscription = (flag: unknown): void =>
  guarded('setUserEmailSubscription', () => {
    const isSubscribed = boolValue(flag);
    // The two attributes hold one answer in opposite senses and different types: a flag of "YES"
    // gives the boolean false here and the text "true" in the next.
    TPAAnalytics.setAttribute(SEGMENT_CONSTANTS.EMAIL_UNSUBSCRIBE, !isSubscribed);
    TPAAnalytics.setAttribute(SEGMENT_CONSTANTS.EMAIL_OPT, String(isSubscribed));
    trackEvent(SEGMENT_EVENTS.SUBSCRIBE, {
      isEmailSubscribed: String(isSubscribed),
      email_unsubscribed: !isSubscribed,
    });
  });

export const setUserPushSubscription = (flag: unknown): void =>
  guarded('setUserPushSubscription', () => {
    const isPushSubscribed = String(boolValue(flag));
    TPAAnalytics.setAttribute(SEGMENT_CONSTANTS.PUSH_NOTIFICATION_SUBSCRIBE, isPushSubscribed);
    trackEvent(SEGMENT_EVENTS.SUBSCRIBE, { isPushSubscribed });
  });

export const setUserSMSSubscription = (flag: unknown): void =>
  guarded('setUserSMSSubscription', () => {
    const isSmsSubscribed = String(boolValue(flag));
    TPAAnalytics.setAttribute(SEGMENT_CONSTANTS.SMS_OPT, isSmsSubscribed);
    trackEvent(SEGMENT_EVENTS.SUBSCRIBE, { isSmsSubscribed });
  });

// Cards and orders

export const setSavedCardUserProperty = (cards: readonly unknown[] | null | undefined): void =>
  guarded('setSavedCardUserProperty', () => {
    // A list that is null or undefined writes nothing, whereas an empty list writes "false".
    if (cards) TPAAnalytics.setAttribute(SEGMENT_EVENTS.SAVED_CARDS, String(cards.length > 0));
  });

/** A server's time, on the device's clock, as ISO 8601 text; nothing when it can't be read. */
export function convertToMoeDate(
  date: unknown,
  pattern: string = DATE_FORMAT.YYYY_MM_DD_HH_MM_SS,
): string | undefined {
  // Anything but non-empty text gives undefined without being parsed, and the result is asked
  // isValid before it is turned into ISO text.
  const time = isNonEmptyString(date) ? readTime(date, pattern) : undefined;
  return time?.isValid() ? time.toISOString() : undefined;
}

export const setLastOrderUserAttributes = (
  orders: readonly OrderRecord[] | null | undefined,
): void =>
  guarded('setLastOrderUserAttributes', () => {
    if (!orders) return;
    // With an empty list this becomes "false" and the date further down isn't written.
    TPAAnalytics.setAttribute(SEGMENT_EVENTS.PREVIOUS_ORDER, String(orders.length > 0));
    // ISO texts of one zone sort by time.
    const dates = orders.flatMap((order) => convertToMoeDate(order.order_placed_on) ?? []);
    // Unreadable dates were dropped by the empty array that flatMap flattens away. The sort works
    // on that new array, so the caller's orders keep their sequence; with no dates left, at(-1)
    // gives undefined.
    const newest = dates.sort().at(-1);
    if (newest) TPAAnalytics.setDateAttribute(SEGMENT_EVENTS.LAST_ORDER_DATE, newest);
  });

// Places

const NOT_KNOWN = 'NA';

/** Of a list the primary address counts, else the first. */
function addressOf(source: SavedAddresses | AddressRecord | null | undefined, isList: boolean) {
  if (!isList) return source as AddressRecord | null | undefined;
  const { data = [] } = (source ?? {}) as SavedAddresses;
  // With no address marked as primary the first one stands in, and an empty list gives undefined,
  // which the caller turns into an empty object.
  return data.find((address) => address.is_primary === BOOL_CONSTANT.YES) ?? data[0];
}

export function setUserLocationUserAttributes(response: SavedAddresses | null | undefined): void;
/**
 * A single address needs the explicit false. Without it the address would be searched for a data
 * list, none would be found, and the texts would be set to "NA".
 */
export function setUserLocationUserAttributes(
  address: AddressRecord | null | undefined,
  isList: false,
): void;
export function setUserLocationUserAttributes(
  source: SavedAddresses | AddressRecord | null | undefined,
  isList = true,
): void {
  guarded('setUserLocationUserAttributes', () => {
    const { area, postcode, latitude, longitude, address_line2 } = addressOf(source, isList) ?? {};
    TPAAnalytics.setAttribute(SEGMENT_CONSTANTS.AREA, area ?? NOT_KNOWN);
    TPAAnalytics.setAttribute(SEGMENT_CONSTANTS.POSTCODE, postcode ?? NOT_KNOWN);
    const [north, east] = [convertFloat(latitude), convertFloat(longitude)];
    // Without both coordinates no location is sent; there is no "NA" for a position as there is
    // for the texts.
    if (north && east)
      TPAAnalytics.setLocationAttribute(SEGMENT_CONSTANTS.LOCATION, moGeoLoc(north, east));
    // The second address line serves as the home city, in the same attribute that setUserHomeCity
    // writes.
    TPAAnalytics.setAttribute(SEGMENT_CONSTANTS.HOME_CITY, address_line2 ?? NOT_KNOWN);
  });
}

export const setUserHomeCity = (locality: string): void =>
  guarded('setUserHomeCity', () =>
    TPAAnalytics.setAttribute(SEGMENT_CONSTANTS.HOME_CITY, locality),
  );

export const setLastSearchedPostcode = (postcode: Text): void =>
  guarded('setLastSearchedPostcode', () => {
    // An empty search writes nothing, so it doesn't replace the postcode searched before it.
    if (isNonEmptyString(postcode))
      TPAAnalytics.setAttribute(SEGMENT_CONSTANTS.LAST_POSTCODE_SEARCH, postcode);
  });

export const setUserLanguage = (code: Text): void =>
  guarded('setUserLanguage', () => {
    if (isValidElement(code)) TPAAnalytics.setAttribute(SEGMENT_CONSTANTS.LANGUAGE, code);
  });

export const setUserCountry = (iso: Text): void =>
  guarded('setUserCountry', () => {
    if (isValidElement(iso)) TPAAnalytics.setAttribute(SEGMENT_CONSTANTS.COUNTRY, iso);
  });
