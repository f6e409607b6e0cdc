import { ROUTER_LIST_IDENTIFIER as WORD } from '#/K3VBaseModule/Navigation/RouterConstants';
import { nameOf } from '#/K3VBaseModule/Navigation/RouteTable';
import type { PlainKey } from '#/K3VBaseModule/Navigation/RouteTypes';
import { beside } from '#/K3VBaseModule/Store/beside';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { hasWord, type Visit } from './LinkRow';
import type { Link } from './parseLink';
import type { ListScreen } from './readListLink';
import { handleUKTakeawayList } from './takeawayListLinks';

/** The lists that have a screen of their own; the first that a link names counts. */
const OWN_SCREENS: readonly (readonly [word: string, route: PlainKey])[] = [
  [WORD.OFFERS, 'OFFERS'],
  [WORD.GROCERY_LIST, 'GROCERY'],
  [WORD.BRANDS, 'BRANDED_TAKEAWAY_LIST'],
  [WORD.TOP_10_LIST, 'TOP_10_LIST'],
  [WORD.TOP_10_TA_LIST_SCREEN, 'TOP_10_TA_LIST_SCREEN'],
  [WORD.LOCATIONS_TA, 'REGION_BASED_TA'],
];

const isList = hasWord(
  WORD.UK_TAKEAWAY_LIST_PAGE,
  WORD.UK_TAKEAWAY_LOCATION_PAGE,
  WORD.OFFERS,
  WORD.GROCERY_LIST,
  WORD.BRANDS,
  WORD.TOP_10_LIST,
  WORD.TOP_10_TA_LIST_SCREEN,
);

const isRegion = ({ keywords, words }: Link) =>
  isYumviaApp() && keywords.includes(WORD.LOCATIONS_TA) && Boolean(words[2]);

export const isTakeawayList = (link: Link) => isList(link) || isRegion(link);

const mayNameCuisines = hasWord(WORD.UK_TAKEAWAY_LOCATION_PAGE, WORD.GROCERY_LIST, WORD.OFFERS);

const isAllOfKind = hasWord(WORD.LOCATIONS, WORD.LOCATE_US);

/** Such links look for takeaways themselves: the last search must not take the place of theirs. */
export const bringsOwnSearch = (link: Link) =>
  isTakeawayList(link) ||
  isAllOfKind(link) ||
  (link.keywords.includes(WORD.CUISINES) && Boolean(link.words[2]));

export function* followTakeawayList(link: Link, { countryId, isWide }: Visit) {
  const { words, keywords, text, query } = link;
  const [, route] = OWN_SCREENS.find(([word]) => keywords.includes(word)) ?? [];
  const cuisineText = mayNameCuisines(link) ? text : '';
  const screen: ListScreen = route ? nameOf(route) : '';
  // The search takes its time, and the next link doesn't wait for it.
  yield* beside(handleUKTakeawayList, countryId, words, cuisineText, screen, query, isWide);
}
