/*
 * Turns the title, keywords and description templates of a page's entry into finished texts. Each
 * template goes through a fixed order of steps: the names are filled in, then the words of the
 * store's trade and the postcode by the helpers of replaceSeoTags, and the cuisine last. The
 * details travel between the two functions as one object, to which the cuisine is added for the
 * title alone.
 */
import type { SeoEntry } from '#/K3VBaseModule/AppState/StoreModels';
import type { StoreType } from '#/K3VBaseModule/Constants/Constants';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { firstWordUpperCased } from '#/K3VBaseModule/Utils/Formatting';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { inWordsOfTrade, withPostcode } from './replaceSeoTags';

export interface PageDetails {
  readonly location?: Text;
  readonly postcode?: Text;
  readonly takeawayName?: Text;
  readonly takeawayTown?: Text;
  readonly cuisineName?: Text;
  readonly cuisineLocation?: Text;
  readonly appName?: Text;
  readonly categoryName?: Text;
  /**
   * Fills <cuisine>, while cuisineName fills <cuisine name>.
   */
  readonly cuisine?: Text;
  readonly itemName?: Text;
  readonly storeType?: StoreType | null;
  readonly brandName?: Text;
}

/** Fills one text of a page. */
export function formatMetaTags(template: string | undefined, details: PageDetails): string {
  // A text that the entry lacks comes out empty, so the result has all three fields.
  if (!isValidString(template)) return '';
  const values = [
    ['<location name>', firstWordUpperCased(details.location)],
    ['<takeaway name>', details.takeawayName ?? ''],
    ['<takeaway town>', firstWordUpperCased(details.takeawayTown)],
    ['<cuisine name>', firstWordUpperCased(details.cuisineName)],
    ['<cuisine location>', details.cuisineLocation ?? ''],
    ['<app name>', firstWordUpperCased(details.appName?.toLowerCase())],
    ['<category name>', firstWordUpperCased(details.categoryName)],
    ['<item name>', firstWordUpperCased(details.itemName)],
    ['<brand name>', firstWordUpperCased(details.brandName)],
  ] as const;
  // Each value goes into the result of the one before. It is given as a function because
  // replaceAll would read $ patterns in a plain string: a location of "$&" has to come out as
  // written.
  const filled = values.reduce(
    (text, [placeholder, value]) => text.replaceAll(placeholder, () => value),
    template,
  );
  const text = withPostcode(inWordsOfTrade(filled, details.storeType), details.postcode);
  // Without a cuisine the space before the placeholder goes with it, so "food <cuisine>" ends as
  // "food". Templates therefore need exactly that space in front of it.
  return isValidString(details.cuisine)
    ? text.replaceAll('<cuisine>', () => firstWordUpperCased(details.cuisine))
    : text.replaceAll(' <cuisine>', '');
}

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
  const details: PageDetails = {
    location,
    postcode,
    takeawayName,
    takeawayTown,
    cuisineName,
    cuisineLocation,
    appName,
    categoryName,
    itemName,
    storeType,
    brandName,
  };
  return {
    title: formatMetaTags(entry.title, { ...details, cuisine }),
    keywords: formatMetaTags(entry.keywords, details),
    description: formatMetaTags(entry.description, details),
  };
}
