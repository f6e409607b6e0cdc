/*
 * Answers small questions about a takeaway from a store record, a route or a server field: its
 * name, its id, its kind, and what applies in its country. The functions keep no state and accept
 * missing values. The checks of a kind come from one factory, and the hygiene check builds on the
 * restaurant one.
 */
import { AppConfig } from '#/K3VBaseModule/Config/AppConfig';
import { BUSINESS_TYPE } from '#/K3VBaseModule/Constants/AppConstants';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isUKApp } from './CountryFields';
import { isCustomerApp } from './Flavour';
import { boolValue, isValidElement, isValidString } from './Guards';
import { isUKTakeaway } from './Postcodes';

export const getTakeawayName = (name: Text): string => (isValidString(name) ? name : '');

/**
 * An id of 0 is kept, as ?? passes over null and undefined alone.
 */
export const getTakeawayId = (store: { readonly id?: LooseNumber | null } | Missing) =>
  store?.id ?? (isCustomerApp() ? AppConfig.STORE_ID : null);

interface StoreRoute {
  readonly params?: { readonly store?: { readonly name?: string | null } | null } | null;
}

export const getTakeawayNameFromRoute = (route: StoreRoute | Missing): string =>
  route?.params?.store?.name ?? '';

/**
 * Just the given type is lower-cased, so `expected` must itself be in lower case to match; a
 * missing type gives false.
 */
const isOfType = (expected: string) => (type: Text) => type?.toLowerCase() === expected;

export const isGroceryType = isOfType(BUSINESS_TYPE.GROCERY);

export const isGiftStore = isOfType(BUSINESS_TYPE.GIFTS);

export const isRestaurant = isOfType(BUSINESS_TYPE.RESTAURANT);

/**
 * Not the opposite of isRestaurant: a missing or unknown type is false in both.
 */
export const isNotRestaurant = (type: Text): boolean => isGroceryType(type) || isGiftStore(type);

/** Great Britain's worst hygiene rating; such a restaurant takes no orders. */
export const isLowHygieneTakeaway = (
  ratingValue: unknown,
  countryId: LooseNumber | Missing,
  businessType: Text,
): boolean => ratingValue === '0' && isUKApp(countryId) && isRestaurant(businessType);

export const isBrandedTakeaway = (brand: unknown): boolean => isValidElement(brand);

/** Only a store that says so hides its reviews; lists ask before any store is loaded. */
export const showCustomerReview = (feedback: unknown): boolean =>
  !isValidString(feedback) || feedback === 'ENABLED' || boolValue(feedback);

/** The recommendation service covers the United Kingdom. */
export const isTARecommendationAvailable = (countryId: LooseNumber | Missing): boolean =>
  isUKTakeaway(countryId);
