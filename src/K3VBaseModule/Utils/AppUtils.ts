/*
 * Gathers small helpers that stand between loosely typed data and the screens: they read the
 * profile, judge texts and dates, stamp records with version details and prepare an address for
 * analytics. Most are pure; the exceptions ask for the device's address, write into the record
 * passed in, or set a timer. Missing input mostly ends as an empty text, undefined or false, so
 * callers need few checks of their own.
 */
import { web_Version } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { device } from '#/platform/device';
import { sendHttp } from '#/platform/http';
import { AppConfig, CP_VERSION, FRANCHISE_WEB_VERSION } from '../Config/AppConfig';
import { isMoreThanOneDay } from './Dates';
import { isValidElement, isValidObject, isValidString } from './Guards';
import { isLandscapeScreen, isWeb } from './Platform';
import type { ScreenModes } from './ScreenModes';

export { isAndroid, isIOS } from './Platform';

export const isValidStringCheck = isValidString;
export const isValidElementCheck = isValidElement;

interface Profile {
  readonly first_name?: string | null;
  readonly last_name?: string | null;
  readonly email?: string | null;
  readonly phone?: string | null;
  readonly api_token?: string | null;
}
type MaybeProfile = Profile | null | undefined;

/**
 * The getters below rest on this: what `isValidString` turns down comes out as an empty text,
 * never as null or undefined.
 */
const textOf = (value: string | null | undefined): string => (isValidString(value) ? value : '');

/**
 * Names that aren't valid are dropped before joining, so a first name alone gets no space after
 * it.
 */
export const getUserName = (profile: MaybeProfile): string =>
  [profile?.first_name, profile?.last_name].filter(isValidString).join(' ');
export const getEmail = (profile: MaybeProfile): string => textOf(profile?.email);
export const getPhoneNumber = (profile: MaybeProfile): string => textOf(profile?.phone);
export const getAPIAccessToken = (profile: MaybeProfile): string => textOf(profile?.api_token);

/**
 * A numeric id finds its entry too, as property names are texts: 7 reads the key '7'. A missing
 * table or country gives undefined.
 */
export const getFeatureGateDataByCountry = <Gates>(
  countryId: string | number,
  table: Readonly<Record<string, Gates>> | null | undefined,
): Gates | undefined => table?.[countryId];

/** Milliseconds for which the start picture stays. */
export const getSplashTimeout = () => 1200;

/**
 * A basket without a creation time doesn't count as expired.
 */
export const isExpiredBasket = (createdAt: string | number | null | undefined): boolean =>
  isValidElement(createdAt) && isMoreThanOneDay(createdAt);

/** The device's address as the internet sees it; nothing when it can't be learned. */
export async function getDeviceIpAddress(): Promise<string | undefined> {
  try {
    const { data } = await sendHttp({ method: 'GET', url: AppConfig.IP_ADDRESS_URL });
    // The answer's shape is checked before use: anything but an object whose `ip` is a text counts
    // as not learned.
    return isValidObject(data) && 'ip' in data && typeof data.ip === 'string' ? data.ip : undefined;
  } catch {
    // A failed request ends here, so callers can await this without a catch of their own.
    return undefined;
  }
}

/**
 * Changes the record passed in and returns the same one. On the web the build is the fixed text
 * '1' and the version comes from the configuration; elsewhere the device supplies both.
 */
export const attachAppDetails = <Details extends object>(details: Details) =>
  Object.assign(details, {
    app_version: isWeb() ? FRANCHISE_WEB_VERSION : device.version,
    build_version: isWeb() ? '1' : device.buildNumber,
    cp_version: textOf(CP_VERSION),
  });

export const attachWebVersion = <Details extends object>(details: Details) =>
  Object.assign(details, { web_Version });

/** Otherwise the basket shows in the header. */
export const showCartViewInBottom = (modes: ScreenModes | null | undefined): boolean =>
  isLandscapeScreen(modes) || !AppConfig.SHOW_CART_ICON_IN_APP_HEADER;

/**
 * 'undefined' is what a missing value turns into when it is put into a template text, so as part
 * of a route it counts as no value.
 */
export const isValidRouteString = (text: unknown): boolean =>
  isValidString(text) && text !== '-' && text !== 'undefined';

interface Address {
  readonly latitude?: unknown;
  readonly longitude?: unknown;
  readonly house_number?: unknown;
  readonly address_line1?: unknown;
  readonly address_line2?: unknown;
  readonly postcode?: unknown;
}
type AddressChoice = Address & { readonly address?: Address | null; readonly distance?: unknown };

/** What analytics hears of an address, and of how far away the device was. */
export function getAddressMeta(
  currentLatitude: unknown,
  currentLongitude: unknown,
  choice: AddressChoice | null | undefined,
  isSavedMatch = false,
): Readonly<Record<string, unknown>> {
  // A saved match carries its address one level down, with the distance on the outer record; any
  // other choice is the address itself.
  const address = isSavedMatch ? choice?.address : choice;
  if (!address) return {};
  // `??` replaces only null and undefined, so a coordinate of 0 is kept.
  return {
    currentLocationLat: currentLatitude ?? '',
    currentLocationLng: currentLongitude ?? '',
    latitude: address.latitude ?? '',
    longitude: address.longitude ?? '',
    houseNo: address.house_number ?? '',
    addressLine1: address.address_line1 ?? '',
    addressLine2: address.address_line2 ?? '',
    postCode: address.postcode ?? '',
    ...(isSavedMatch && { diffrenceOfDistance: choice?.distance ?? '' }),
  };
}

interface AddedNodes {
  readonly addedNodes: ArrayLike<unknown>;
}

/** Runs the callback once the page has got the element, a moment later so that it is ready. */
export function mutationObserverCallback(
  mutations: readonly AddedNodes[] = [],
  observer?: { disconnect(): void } | null,
  elementId?: string,
  callback?: (() => void) | null,
): void {
  if (!observer || !callback) return;
  for (const { addedNodes } of mutations) {
    // Only the first node of each record is compared. The checks on the next line let through an
    // empty list, where `first` is undefined, and nodes without an `id`.
    const first = addedNodes[0];
    if (!isValidObject(first) || !('id' in first) || first.id !== elementId) continue;
    setTimeout(callback, 60);
    // Ends the watch after the match, so later changes to the page don't run the callback again.
    // The timer is already set and isn't affected.
    observer.disconnect();
  }
}
