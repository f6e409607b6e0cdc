/*
 * Chooses the headline and content for the top of an index page and puts the cuisine's name into
 * both. The app's flavour picks one of two tables of text keys, and a selected cuisine outweighs
 * the kind of index within it.
 */
import type { StringKey, Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { decoded } from '#/K3VBaseModule/Utils/decoded';
import { isTarnbyApp } from '#/K3VBaseModule/Utils/Flavour';
import { firstLetterUppercase } from '#/K3VBaseModule/Utils/Formatting';
import { replaceHyphenWithSpace } from './replaceSeoTags';

/** The index pages, as addresses and test ids name them. */
export const LOCATIONS = 'locations';
export const TOP_CUISINES = 'cuisines';

type Keys = readonly [headline: StringKey, content: StringKey];

const KEYS = {
  cuisine: ['SELECTED_CUISINES_HEADLINE', 'SELECTED_CUISINES_CONTENT'],
  [LOCATIONS]: ['LOCATION_HEADLINE', 'LOCATION_CONTENT'],
  [TOP_CUISINES]: ['CUISINES_ALL_HEADLINE', 'CUISINES_ALL_CONTENT'],
} as const satisfies Record<string, Keys>;

/**
 * Typed by the keys of KEYS, so a kind of page added there must get its texts here before this
 * compiles.
 */
const TARNBY_KEYS = {
  cuisine: ['CHECKOUT_CUISINES_TARNBY_HEADLINE', 'TARNBY_HAS_IT_ALL_CONTENT'],
  [LOCATIONS]: ['FIND_YOUR_PERFECT_WITH_TARNBY_HEADLINE', 'TARNBY_FROM_LOCAL_RESTAURANT_CONTENT'],
  [TOP_CUISINES]: ['TARNBY_FAVOURITES_HEADLINE', 'TARNBY_CRAVINGS_CONTENT'],
} as const satisfies Record<keyof typeof KEYS, Keys>;

/** What the top of an index page says; `word` is the cuisine as its address has it. */
export function getSeoContentForCuisineList(
  type: typeof LOCATIONS | typeof TOP_CUISINES,
  selectedCuisine: Text,
  word: string,
  texts: Texts,
) {
  const keys = isTarnbyApp() ? TARNBY_KEYS : KEYS;
  // selectedCuisine only decides which texts are used; the name put into them comes from the
  // address word.
  const [headline, content] = keys[selectedCuisine ? 'cuisine' : type];
  const cuisine = firstLetterUppercase(replaceHyphenWithSpace(decoded(word)));
  return {
    headline: texts.formatString(texts[headline], cuisine),
    content: texts.formatString(texts[content], cuisine),
  };
}
