import { ROUTER_LIST_IDENTIFIER as WORD } from '#/K3VBaseModule/Navigation/RouterConstants';

const BEFORE_NAMES: readonly string[] = [
  WORD.UK_TAKEAWAY_LIST_PAGE,
  WORD.UK_TAKEAWAY_LOCATION_PAGE,
  WORD.LOCATIONS,
  WORD.OFFERS,
  WORD.GROCERY_LIST,
  WORD.BRAND,
  WORD.BRANDS,
  WORD.CUISINES,
  WORD.CUISINES_LIST,
  WORD.TOP_10_LIST,
  WORD.TOP_10_TA_LIST_SCREEN,
  WORD.TAKEAWAY_MENU_PAGE,
  WORD.CA_TAKEAWAY_MENU_PAGE,
  WORD.CAMPAIGN,
  WORD.COOKIE_DOCUMENT,
];

/** "/TOWN/TAKEAWAY/info" and the like. */
const AFTER_NAMES: readonly string[] = [
  WORD.TAKEAWAY_MENU_PAGE,
  WORD.TAKEAWAY_INFO_PAGE,
  WORD.TAKEAWAY_REVIEWS_PAGE,
  WORD.TAKEAWAY_IMAGES_PAGE,
  WORD.NEW_MENU_ITEM_SCREEN,
];

/**
 * The words of a path that say which page it means. The others are names, and may be any word: there
 * are takeaways called "Cookies", and brands called "Dine India".
 */
export function keywordsOf(words: readonly string[]): readonly string[] {
  const [start = '', first = '', , third = ''] = words;
  if (BEFORE_NAMES.includes(first)) return [start, first];
  if (AFTER_NAMES.includes(third)) return [start, third];
  return words;
}
