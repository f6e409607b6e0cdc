/*
 * Turns what the service and the configuration say about stores, orders and baskets into what the
 * app shows: currency symbols, a store's status, pictures, banners and messages. Nearly all of it
 * is pure and keeps no state between calls; `startLiveActivityIOS` is the one that acts, passing
 * orders on to the lock screen. Which pictures and portal apply depends on whether the code runs
 * on the web or in a built app. Missing stores and orders are accepted, each function having its
 * own fallback.
 */
import {
  FRANCHISE_IMAGES,
  INITIAL_LOCATION_IMAGES,
  NO_STORE_IMAGES,
  YUMVIA_IMAGES,
} from '#/AppModules/OrderManagementModule/OrderManagementImages';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { CURRENCY, K3VConfig } from '#/K3VBaseModule/Config/CountryConfig';
import type { LooseNumber } from '#/K3VBaseModule/Config/CountryModels';
import {
  STORE_STATUS,
  type StoreStatus,
  WEB_APP_TYPE,
} from '#/K3VBaseModule/Constants/AppConstants';
import { CASE, FRANCHISE_APP_NAMES } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { buildKeys } from '#/platform/buildKeys';
import { liveActivities } from '#/platform/liveActivities';
import { isYumviaApp } from './Flavour';
import { isValidElement, isValidString } from './Guards';
import { isPetalvex, isWeb } from './Platform';

type Missing = null | undefined;

// Money

export const getCurrency = <Value>(currency: Value): NonNullable<Value> | '' => currency ?? '';

/**
 * A store without a currency gives an empty text, not a default currency; a 0 is kept.
 */
export const getCurrencyFromStore = (
  store: Pick<StoreConfiguration, 'currency'> | Missing,
): LooseNumber => getCurrency(store?.currency);

/**
 * Reads the first entry of the store's countries; no store, no list or an empty list gives an
 * empty text.
 */
export const getISOFromStore = (store: Pick<StoreConfiguration, 'country'> | Missing): string =>
  store?.country?.[0]?.iso ?? '';

interface OrderWithStore {
  readonly store?: { readonly currency?: LooseNumber | null } | null;
}

/**
 * Falls back to pounds, unlike `getCurrencyFromStore`, which leaves the currency empty.
 */
export const getCurrencyFromOrder = (order: OrderWithStore | Missing): LooseNumber =>
  order?.store?.currency ?? CURRENCY.POUNDS;

/**
 * A Map compares keys without converting them, so 7 finds the dollar but '7' finds nothing. A code
 * that is present but not listed ends at pounds in the lookup below.
 */
const SYMBOLS = new Map<unknown, string>([
  [0, CURRENCY.EURO],
  [1, CURRENCY.POUNDS],
  [3, CURRENCY.DOLLAR],
  [4, 'ع.د'],
  [5, CURRENCY.DOLLAR],
  [6, CURRENCY.DOLLAR],
  [7, CURRENCY.DOLLAR],
  [9, CURRENCY.DOLLAR],
  [10, CURRENCY.QUETZAL],
  [173, CURRENCY.NAIRA],
]);

/** The symbol of the service's code, which must be a number; the fallback when there is none. */
export const getCurrencyFromBasketResponse = (code: unknown, fallback?: string | null): string =>
  isValidElement(code) ? (SYMBOLS.get(code) ?? CURRENCY.POUNDS) : getCurrency(fallback);

// The takeaway

interface StoreFlags {
  readonly deliveryAvailable?: boolean;
  readonly collectionAvailable?: boolean;
  readonly isDeliveryMenuAvailable?: boolean;
  readonly isCollectionMenuAvailable?: boolean;
  readonly isGrocery?: boolean;
}

/** "closed" also when both order types are open: the menu then shows the switch between them. */
export function getStoreStatus(flags: StoreFlags): { value: StoreStatus; string: string } {
  // An order type counts only when it is open and has a menu: delivery that is open without a menu
  // is treated as not offered.
  const delivers = Boolean(flags.deliveryAvailable && flags.isDeliveryMenuAvailable);
  const collects = Boolean(flags.collectionAvailable && flags.isCollectionMenuAvailable);
  // A grocery is settled here, before collection is looked at. One with `collectionAvailable`
  // alone, or with nothing open, is therefore still "delivery only".
  if ((delivers && !collects) || flags.isGrocery) {
    return { value: STORE_STATUS.DELIVERY_ONLY, string: LOCALIZATION_STRINGS.DELIVERY_ONLY_TXT };
  }
  if (collects && !delivers) {
    return {
      value: STORE_STATUS.COLLECTION_ONLY,
      string: LOCALIZATION_STRINGS.COLLECTION_ONLY_TXT,
    };
  }
  // What gets here has both types or neither. With both, `delivers && !collects` and `collects &&
  // !delivers` are each false.
  return { value: STORE_STATUS.CLOSED, string: LOCALIZATION_STRINGS.CLOSED };
}

interface SiteTypes {
  readonly clientType?: string | null;
  readonly businessType?: string | null;
}

/** The portal for which feature gates are asked. */
export function getBussinessType({ clientType, businessType }: SiteTypes = {}): string {
  // In a built app the build decides, and the types passed in don't matter.
  if (!isWeb()) return buildKeys.APP_TYPE.toLowerCase();
  // The business type is checked first, so `clientType` makes a difference only for a franchise; a
  // missing business type means 'customer'.
  if (businessType !== WEB_APP_TYPE.FRANCHISE) return 'customer';
  return clientType === WEB_APP_TYPE.YUMVIA ? 'yumvia' : 'franchise';
}

/**
 * On the web the name is compared without regard to case, and a missing name gives the franchise
 * pictures. Elsewhere the name is ignored and the build's flavour decides. `isSameString` is a
 * const declared further down, so this can't be called while the module is still loading.
 */
function imagesOf(appName: string | Missing) {
  const isMarketplace = isWeb() ? isSameString(appName, FRANCHISE_APP_NAMES.YUMVIA) : isYumviaApp();
  return isMarketplace ? YUMVIA_IMAGES : FRANCHISE_IMAGES;
}

/** The app's name counts on the web only. */
export const getDefaultTALogoSmall = (appName?: string | null) =>
  imagesOf(appName).NO_TAKEAWAY_IMAGE;
export const getDefaultBannerImage = (appName?: string | null) => imagesOf(appName).DEFAULT_BANNER;

export const getInitialLocationImage = () =>
  isPetalvex()
    ? INITIAL_LOCATION_IMAGES.LOCATION_BG_FLOWER_IMAGE
    : INITIAL_LOCATION_IMAGES.LOCATION_BG_FOOD_IMAGE;
export const getNoStoreImages = () =>
  isPetalvex() ? NO_STORE_IMAGES.NO_STORE_FLOWER_IMAGE : NO_STORE_IMAGES.NO_STORE_FOOD_IMAGE;

/**
 * Strict comparison: an id that has the right value but another type doesn't count.
 */
export const isKioskOrder = (productId: unknown): boolean => productId === K3VConfig.product.KIOSK;

/** Every country offers the switch between delivery and collection. */
export const isOrderTypeToggleEnabled = (_countryId?: unknown, _featureGates?: unknown): boolean =>
  true;

/** What the log says about a store that is closed. */
export const logStoreConfigObject = (store: StoreConfiguration | Missing) =>
  store
    ? {
        storeId: store.id,
        deliveryStatus: store.store_status?.delivery,
        collectionStatus: store.store_status?.collection,
        delivery_next_open: store.delivery_next_open,
        delivery_next_open_message: store.delivery_next_open_message,
        collection_next_open: store.collection_next_open,
        collection_next_open_message: store.collection_next_open_message,
        nextOpen: store.next_open,
        onlineClosedMessage: store.online_closed_message,
        preorder_status: store.preorder,
        preorder_hours: store.preorder_hours,
        openHours: (store.opening_hours as { advanced?: unknown } | Missing)?.advanced,
      }
    : null;

// Running orders on the lock screen

type LiveValue = string | number | null;

/**
 * Fields may be missing or null; apart from the id they are handed to the lock screen as they are.
 */
export interface LiveOrder {
  readonly id?: LooseNumber | null;
  readonly orderType?: LiveValue;
  readonly duration?: LiveValue;
  readonly status?: LiveValue;
  readonly orderMode?: LiveValue;
  readonly statusText?: LiveValue;
  readonly dynamicStatusText?: LiveValue;
  readonly order_placed_on?: LiveValue;
  readonly delivery_time?: LiveValue;
  readonly deliveryPin?: LiveValue;
  readonly deliveryPinText?: LiveValue;
}

export function startLiveActivityIOS(orders: readonly LiveOrder[] | Missing): void {
  const activities = liveActivities();
  // Where the platform offers no live activities there is nothing to do.
  if (!activities) return;
  for (const order of orders ?? []) {
    // An order without a duration counts as running. The check has to come first, because
    // `Number(null)` is 0 and would mark it as over. A text such as '0' is converted and does
    // count as over.
    const isOver = isValidElement(order.duration) && Number(order.duration) <= 0;
    // Both calls take the same eleven arguments by position, so a field added or moved here has to
    // match what both expect. An id goes as text, 5 as '5', while a missing one goes as the number
    // -1.
    activities[isOver ? 'removeLiveActivity' : 'startLiveOrderTracking'](
      isValidElement(order.id) ? String(order.id) : -1,
      order.orderType,
      order.duration,
      order.status,
      order.orderMode,
      order.statusText,
      order.dynamicStatusText,
      order.order_placed_on,
      order.delivery_time,
      order.deliveryPin,
      order.deliveryPinText,
    );
  }
}

// Texts and records

/** The service sends the banners escaped. What draws them must take scripts out. */
export const getOfferBannerHtml = (banners: readonly string[]): string[] =>
  banners.map((banner, index) =>
    banner
      .replaceAll('&lt;', '<')
      .replaceAll('&gt;', '>')
      .replaceAll('&amp;', '&')
      .replaceAll('&quot;', '"')
      .replaceAll('/ordernow', '/order-now')
      .replaceAll('/our_menu.php', '/order-now')
      // The ids of several banners on one page must differ.
      .replaceAll('resp-offer', `resp-offer${index}`),
  );

/** The address of the large variant. */
export const getMenuImageResolutionChange = <Value>(address: Value): Value | string =>
  isValidString(address) ? String(address).replace(/_[56]00\./g, '_1280.') : address;

/** The message without its time of day, for takeaways that only take a date. */
export function getDateSpecificMessage(dateOnly: boolean | Missing, message: string): string {
  if (!dateOnly) return message;
  // Takes out the first time along with a comma and spaces before it: "Pre-order for Sat, 9:30 PM"
  // becomes "Pre-order for Sat". From "Opens on Monday at 10:00 AM" a loose "at" is left at the
  // end, which the second replacement removes.
  const text = message
    .replace(/,?\s*\d{1,2}:\d{2} [AP]M/, '')
    .trim()
    // The word only: "Sat" stays whole.
    .replace(/\bat$/, '')
    .trim();
  // "Pre-order now for 9:30 PM" has lost its object by now, so this one remainder gets a wording
  // of its own.
  return text === 'Pre-order now for' ? 'Preorder now for later' : text;
}

export function convertCase(value: unknown, mode: keyof typeof CASE): string | null {
  // Covers 0, false and the empty text as well as null, so an empty text comes back as null.
  if (!value) return null;
  const text = String(value);
  if (mode === CASE.UPPER_CASE) return text.toUpperCase();
  // A mode that is neither upper nor lower case returns the text unchanged.
  return mode === CASE.LOWER_CASE ? text.toLowerCase() : text;
}

/**
 * Ignores case. Two missing values count as the same, null and undefined included, since both
 * sides become undefined; a missing value and an empty text differ.
 */
export const isSameString = (first: string | Missing, second: string | Missing): boolean =>
  first?.toLowerCase() === second?.toLowerCase();

/**
 * Returns a new record and leaves the old one alone. Null, 0, false and empty texts stay, and
 * nested records aren't searched.
 */
export const removeUndefinedValues = <Fields extends object>(record: Fields): Partial<Fields> =>
  Object.fromEntries(
    Object.entries(record).filter(([, value]) => value !== undefined),
  ) as Partial<Fields>;

interface PreviousSession<Searched, Saved> {
  readonly lastSearchedAddress?: Searched | null;
  readonly savedAddressList?: readonly Saved[] | null;
  readonly isUserLoggedIn?: boolean;
}

/**
 * Prefers the last search whether or not the user is signed in. A saved address needs a signed-in
 * user, and the final `??` makes null of an absent or empty list.
 */
export const getPreviousSessionLocation = <Searched, Saved>({
  lastSearchedAddress,
  savedAddressList,
  isUserLoggedIn,
}: PreviousSession<Searched, Saved>): Searched | Saved | null =>
  lastSearchedAddress ?? (isUserLoggedIn ? savedAddressList?.[0] : null) ?? null;
