/*
 * Answers small questions about orders, takeaways, savings and policies, turning loosely typed
 * server values into texts, flags and ids. The functions keep no state of their own, but several
 * read the app's flavour, platform or configuration, so the same arguments can give another answer
 * in another app. Missing values are expected, and what they mean differs: a name becomes the
 * empty text, while absent feedback leaves reviews visible. The savings functions build on one
 * another, one of them choosing both heading and amount.
 */
import { BOOL_CONSTANT } from '#/AppModules/AddressModule/AddressConstants';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { PAYMENT_METHOD } from '#/AppModules/ProfileModule/ProfileConstants';
import { USER_TYPES } from '#/AppModules/QuickCheckoutModule/QuickCheckoutConstants';
import type { PolicyLookup, WebConfiguration } from '#/K3VBaseModule/AppState/AppModels';
import { AppConfig } from '#/K3VBaseModule/Config/AppConfig';
import type { LooseNumber } from '#/K3VBaseModule/Config/CountryModels';
import { BUSINESS_TYPE } from '#/K3VBaseModule/Constants/AppConstants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { getDefaultBannerImage } from './BusinessUtils';
import { isUSApp } from './CountryFields';
import { getAppName } from './EnvironmentHosts';
import { isCustomerApp, isYumviaApp } from './Flavour';
import { boolValue, isValidElement, isValidString, safeFloatValue, safeIntValue } from './Guards';
import { isWeb } from './Platform';
import { isUKTakeaway } from './Postcodes';

type Missing = null | undefined;
type Text = string | Missing;

// Orders

export interface OrderDisplayOptions {
  readonly orderTypeShowText: boolean;
  readonly scheduleShowText: boolean;
  readonly groupShowText: boolean;
}

/** Which buttons of the menu's information bar show their texts on a small screen. */
export function getOrderDisplayOptions(
  isGroupOrder: unknown,
  slot: unknown,
  countryId: LooseNumber | Missing,
  isStatusShown = false,
): OrderDisplayOptions {
  const hasGroup = Boolean(isGroupOrder);
  const hasSlot = Boolean(slot);
  // A slot always brings the schedule text; without one it shows only for a US country outside a
  // group order.
  const schedule = hasSlot || (isUSApp(countryId) && !hasGroup);
  // Without a status exactly two of the three are true. Schedule and group are opposites, except
  // that a group order with a slot shows both and drops the order type.
  return {
    orderTypeShowText: !(hasGroup && hasSlot),
    scheduleShowText: isStatusShown || schedule,
    groupShowText: isStatusShown || !schedule || (hasGroup && hasSlot),
  };
}

/** The server also writes delivery as "to". */
export const getOrderTrackingOrdertype = (sending: Text): 'delivery' | 'collection' =>
  sending === ORDER_TYPE.DELIVERY || sending === 'to' ? ORDER_TYPE.DELIVERY : ORDER_TYPE.COLLECTION;

interface AddonLine {
  readonly name?: string | null;
  /**
   * Compared as a number, so 1, "1" and a missing quantity give the bare name, while 0 gives "0x
   * Cheese".
   */
  readonly quantity?: LooseNumber | null;
}

/** "2x Cheese"; a single one is named alone. */
export const formatAddonsItem = ({ name, quantity }: AddonLine): string =>
  (isValidElement(quantity) && Number(quantity) !== 1 ? `${quantity}x ` : '') + (name ?? '');

/** Whether the user may choose where a refund goes. */
export function isAskRefundDestination(configuration: WebConfiguration | Missing): boolean {
  if (!isYumviaApp()) return false;
  // Outside the web the answer is yes without a look at the configuration. On the web the country
  // code must be present and British, and the wallet feature on; a configuration that hasn't
  // loaded means no.
  return (
    !isWeb() ||
    (isValidElement(configuration?.country?.code) &&
      isUKTakeaway(configuration.country.code) &&
      Boolean(configuration.features?.wallet))
  );
}

interface ContactProfile {
  readonly phone?: string | null;
  readonly email?: string | null;
}

/**
 * Spreading `false` adds nothing, so a guest's record lacks the `customer_id` key altogether
 * instead of holding an empty one. A null phone or email becomes undefined.
 */
export const constructErrorLogForAddress = (
  isSignedIn: boolean,
  orderId: LooseNumber | Missing,
  customerId: LooseNumber | Missing,
  profile: ContactProfile | Missing,
) => ({
  phone_no: profile?.phone ?? undefined,
  email: profile?.email ?? undefined,
  order_id: orderId,
  user_type: isSignedIn ? USER_TYPES.LOGGED_IN : USER_TYPES.GUEST,
  ...(isSignedIn && { customer_id: customerId }),
});

// Takeaways

export const getTakeawayName = (name: Text): string => (isValidString(name) ? name : '');

/**
 * A store id of 0 still wins, since `??` passes over null and undefined only. Without an id the
 * customer app uses its configured store, and other apps get null.
 */
export const getTakeawayId = (store: { readonly id?: LooseNumber | null } | Missing) =>
  store?.id ?? (isCustomerApp() ? AppConfig.STORE_ID : null);

interface StoreRoute {
  readonly params?: { readonly store?: { readonly name?: string | null } | null } | null;
}

export const getTakeawayNameFromRoute = (route: StoreRoute | Missing): string =>
  route?.params?.store?.name ?? '';

/**
 * A missing provider gives false here, although `getPaymentProvider` turns it into this very
 * provider; pass the value through that function first where the default should count.
 */
export const isTakeawaySupportOptomany = (provider: Text): boolean =>
  provider === PAYMENT_METHOD.OPTOMANY;
/**
 * An empty text is not replaced, only null and undefined are.
 */
export const getPaymentProvider = (provider: Text): string => provider ?? PAYMENT_METHOD.OPTOMANY;

/**
 * Only the incoming type is lowercased, so the expected constant must be in lower case to match at
 * all. A missing type gives false.
 */
const isOfType = (expected: string) => (type: Text) => type?.toLowerCase() === expected;

export const isGroceryType = isOfType(BUSINESS_TYPE.GROCERY);
export const isGiftStore = isOfType(BUSINESS_TYPE.GIFTS);
export const isRestaurant = isOfType(BUSINESS_TYPE.RESTAURANT);
/**
 * Not the opposite of `isRestaurant`: a missing or unknown type gives false in both.
 */
export const isNotRestaurant = (type: Text): boolean => isGroceryType(type) || isGiftStore(type);

/**
 * An empty text or 0 still counts as a brand; only null and undefined don't.
 */
export const isBrandedTakeaway = (brand: unknown): boolean => isValidElement(brand);

/** Only a store that says so hides its reviews; lists ask before any store is loaded. */
export const showCustomerReview = (feedback: unknown): boolean =>
  !isValidString(feedback) || feedback === 'ENABLED' || boolValue(feedback);

/** Stands in for a menu's banner until the takeaway's own has loaded. */
export const appDefaultImage = (appName?: string | null) => getDefaultBannerImage(appName);

/** The folder of the menu's format in the paths of menu and add-on files. */
export const menuHelperV2Call = (
  isV3: boolean | Missing,
  version: LooseNumber | Missing,
): string => (isV3 && isValidString(version) ? `v${version}/` : 'v2/');

/** The recommendation service covers the United Kingdom. */
export const isTARecommendationAvailable = (countryId: LooseNumber | Missing): boolean =>
  isUKTakeaway(countryId);

// Savings and loyalty

interface Savings {
  readonly savings?: LooseNumber | null;
}

/**
 * Without an app name the text ends in the blank that separates the two.
 */
export const getCarousellSavingsText = (isTotal: boolean | Missing): string =>
  `${isTotal ? LOCALIZATION_STRINGS.YOUR_SAVINGS_THROUGH : LOCALIZATION_STRINGS.WEEKLY_SAVINGS} ${getAppName() ?? ''}`;

/**
 * The amount is cut to a whole number before the comparison: "0.80" becomes 0 and fails, "1.20"
 * becomes 1 and passes.
 */
export const isValidTotalSavings = (flag: boolean | Missing, record: Savings | Missing): boolean =>
  !flag && isYumviaApp() && safeIntValue(record?.savings) > 0;

/**
 * The order of the checks decides between three outcomes: a heading alone, a heading with an
 * amount, or the notice that nothing was saved. Amounts are returned as they came, text or number,
 * without formatting.
 */
export function getCarousellSavingsAmountDetails(
  flag: boolean | Missing,
  data: unknown,
  savings: Savings | Missing,
  weeklyAmount: LooseNumber | Missing,
): { readonly amount: LooseNumber; readonly text: string } {
  const text = getCarousellSavingsText(flag);
  // Must come first: while there is no data, the heading stands without an amount instead of
  // claiming that there are no savings.
  if (!isValidElement(data)) return { amount: '', text };
  // Holds only when the flag is off, so it never competes with the weekly amount below, which
  // needs the flag on.
  if (isValidTotalSavings(flag, savings)) return { amount: savings?.savings ?? '', text };
  // With the flag on, "3.50" is returned unchanged; 0, "" and "null" lead to the notice, as does a
  // flag that is off without savings.
  return flag && isValidString(weeklyAmount) && safeFloatValue(weeklyAmount) > 0
    ? { amount: weeklyAmount, text }
    : { amount: '', text: LOCALIZATION_STRINGS.NO_SAVINGS };
}

/** The strip says why points can't be used; without a message there is nothing to say. */
export const isDisplayBanner = (statusMessage: Text, _points?: unknown): boolean =>
  isValidString(statusMessage);

// Consents, policies and pages

export const isSmsPromotionChecked = (value: unknown): boolean => value === BOOL_CONSTANT.YES;
/**
 * Strict equality converts nothing, so a value of another type or spelling isn't taken as consent.
 */
export const isEmailPromotionChecked = (value: unknown): boolean => value === BOOL_CONSTANT.YES;

/**
 * Type ids may come as texts, so "3" matches 3. A missing one reads as 0 and would match a
 * `typeId` of 0. The first match wins.
 */
export const getPolicy = (
  response: PolicyLookup | Missing,
  typeId: number,
): ServerRecord | undefined =>
  response?.data?.find(({ policy_type_id }) => safeIntValue(policy_type_id) === typeId);

/**
 * Undefined means either that no policy matches or that the matching one has no id.
 */
export const getPolicyId = (response: PolicyLookup | Missing, typeId: number): unknown =>
  getPolicy(response, typeId)?.id;

/** -1 when the present page is the last. */
export const getNextPage = (current: number, last: number): number =>
  current < last ? current + 1 : -1;
