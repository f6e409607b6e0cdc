import type { SeoEntry } from '#/K3VBaseModule/AppState/StoreModels';
import type { StoreType } from '#/K3VBaseModule/Constants/Constants';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { firstWordUpperCased } from '#/K3VBaseModule/Utils/Formatting';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { inWordsOfTrade, withPostcode } from './replaceSeoTags';

/**
 * Fills the texts of a page's entry. Search engines show the cuisine in the title alone, so the
 * others go without.
 */
export function getMetaTagsWithDetails(
  entry: SeoEntry,
  location?: Text,
  postcode?: Text,
  takeawayName?: Text,
  takeawayTown?: Text,
  cuisineName?: Text,
  cuisineLocation?: Text,
  _country?: Text,
  appName?: Text,
  categoryName?: Text,
  _language?: Text,
  cuisine?: Text,
  itemName?: Text,
  storeType?: StoreType | null,
  brandName?: Text,
): Required<SeoEntry> {
  const values = [
    ['<location name>', firstWordUpperCased(location)],
    ['<takeaway name>', takeawayName ?? ''],
    ['<takeaway town>', firstWordUpperCased(takeawayTown)],
    ['<cuisine name>', firstWordUpperCased(cuisineName)],
    ['<cuisine location>', cuisineLocation ?? ''],
    ['<app name>', firstWordUpperCased(appName?.toLowerCase())],
    ['<category name>', firstWordUpperCased(categoryName)],
    ['<item name>', firstWordUpperCased(itemName)],
    ['<brand name>', firstWordUpperCased(brandName)],
  ] as const;
  function formatMetaTags(template: string | undefined, ownCuisine?: Text) {
    if (!isValidString(template)) return '';
    const filled = values.reduce(
      (text, [placeholder, value]) => text.replaceAll(placeholder, () => value),
      template,
    );
    const text = withPostcode(inWordsOfTrade(filled, storeType), postcode);
    return isValidString(ownCuisine)
      ? text.replaceAll('<cuisine>', () => firstWordUpperCased(ownCuisine))
      : text.replaceAll(' <cuisine>', '');
  }
  return {
    title: formatMetaTags(entry.title, cuisine),
    keywords: formatMetaTags(entry.keywords),
    description: formatMetaTags(entry.description),
  };
}
