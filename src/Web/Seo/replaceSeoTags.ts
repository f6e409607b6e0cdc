/*
 * Fills the placeholders of a page's template and holds the steps that other fillers share:
 * hyphens to spaces, the words of a trade, and the postcode. The names go in first, and the
 * trade's words and the postcode follow on the filled text.
 */
import {
  STORE_TYPE,
  STORE_TYPE_MAPPING,
  type StoreType,
} from '#/K3VBaseModule/Constants/Constants';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { firstWordUpperCased } from '#/K3VBaseModule/Utils/Formatting';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { nonFormattedPostCode } from '#/K3VBaseModule/Utils/Postcodes';

export const replaceHyphenWithSpace = (text: string | null | undefined): string =>
  (text ?? '').replaceAll('-', ' ');

type Trade = StoreType | 'null' | '' | null | undefined;

/** A shop that sells no takeaways gets the words of its trade. */
export function inWordsOfTrade(text: string, storeType: Trade): string {
  const { RESTAURANTS, RESTAURANTS_WITH_AMP, RESTAURANTS_WITH_AND } = STORE_TYPE_MAPPING;
  // No type, an empty one and the text 'null' all count as a takeaway, so the lookup below has a
  // table to read.
  const trade = storeType && storeType !== 'null' ? storeType : STORE_TYPE.TAKEAWAY;
  // Each word of the table is replaced in the result of the one before. That can name restaurants
  // twice in one phrase, which the last two steps cut to one: for TAKEOUT, "Order Takeaways &
  // Restaurants in Leeds" ends as "Order Restaurants in Leeds".
  return Object.entries(STORE_TYPE_MAPPING[trade])
    .reduce((worded, [word, replacement]) => worded.replaceAll(word, replacement), text)
    .replace(RESTAURANTS_WITH_AMP, RESTAURANTS)
    .replace(RESTAURANTS_WITH_AND, RESTAURANTS);
}

/**
 * Without a postcode the form with the dash must go first, or the dash would be left over: "Leeds
 * - <postcode> | Yumvia" becomes "Leeds | Yumvia". With one, "LS1 4AB" is written "LS14AB".
 */
export const withPostcode = (text: string, postcode: Text): string =>
  isValidString(postcode)
    ? text.replaceAll('<postcode>', () => nonFormattedPostCode(postcode))
    : text.replaceAll(' - <postcode>', '').replaceAll('<postcode>', '');

/** Fills a page's template. */
export function replaceSeoTags(
  category = '',
  template: string | null = '',
  location = '',
  postcode = '',
  takeawayName = '',
  takeawayTown = '',
  cuisine = '',
  cuisineLocation = '',
  appName = '',
  storeType: Trade = null,
  item = '',
  brand = '',
): string | undefined {
  // Only null gives undefined; a template left out counts as an empty text.
  if (template === null) return undefined;
  const filled = template
    .replace('<category name>', () => replaceHyphenWithSpace(category))
    .replace('<item name>', () => firstWordUpperCased(replaceHyphenWithSpace(item)))
    .replaceAll('<location name>', () => firstWordUpperCased(location))
    .replaceAll('<takeaway name>', () => takeawayName)
    .replaceAll('<takeaway town>', () => firstWordUpperCased(takeawayTown))
    .replaceAll('<cuisine name>', () => firstWordUpperCased(cuisine))
    .replaceAll('<cuisine location>', () => cuisineLocation)
    .replaceAll('<app name>', () => appName)
    .replaceAll('<brand name>', () => firstWordUpperCased(brand));

  return withPostcode(inWordsOfTrade(filled, storeType), postcode);
}
