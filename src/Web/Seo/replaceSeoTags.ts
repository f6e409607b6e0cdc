import {
  STORE_TYPE,
  STORE_TYPE_MAPPING,
  type StoreType,
} from '#/K3VBaseModule/Constants/Constants';
import { firstWordUpperCased } from '#/K3VBaseModule/Utils/Formatting';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { nonFormattedPostCode } from '#/K3VBaseModule/Utils/Postcodes';

export const replaceHyphenWithSpace = (text: string | null | undefined): string =>
  (text ?? '').replaceAll('-', ' ');

/** Fills a page's template; a shop that sells no takeaways gets the words of its trade. */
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
  storeType: StoreType | 'null' | '' | null = null,
  item = '',
  brand = '',
): string | undefined {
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

  const { RESTAURANTS, RESTAURANTS_WITH_AMP, RESTAURANTS_WITH_AND } = STORE_TYPE_MAPPING;
  const trade = storeType && storeType !== 'null' ? storeType : STORE_TYPE.TAKEAWAY;
  const worded = Object.entries(STORE_TYPE_MAPPING[trade])
    .reduce((text, [word, replacement]) => text.replaceAll(word, replacement), filled)
    .replace(RESTAURANTS_WITH_AMP, RESTAURANTS)
    .replace(RESTAURANTS_WITH_AND, RESTAURANTS);

  return isValidString(postcode)
    ? worded.replaceAll('<postcode>', () => nonFormattedPostCode(postcode))
    : worded.replaceAll(' - <postcode>', '').replaceAll('<postcode>', '');
}
