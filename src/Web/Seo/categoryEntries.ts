/*
 * Chooses the search texts of a menu category on a takeaway's own web site and writes them to the
 * page's head. A category's own entry is preferred to the default entry that all categories share.
 * The two are filled differently: an own entry goes through getMetaTagsWithDetails, a shared one
 * has its placeholders replaced here. On other builds the lookup returns undefined and the update
 * does nothing.
 */
import { formatCategoryName } from '#/AppModules/MenuModule/Utils/menuLinks';
import type { SeoEntry } from '#/K3VBaseModule/AppState/StoreModels';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { firstWordUpperCased } from '#/K3VBaseModule/Utils/Formatting';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { recordOf } from '#/K3VBaseModule/Utils/records';
import { getCategoryNameFromUrl } from '#/K3VBaseModule/Utils/WebSeo';
import { browserPage } from '#/platform/page/browserPage';
import { pageHead } from '#/platform/page/pageHead';
import { getMetaTagsWithDetails } from './getMetaTagsWithDetails';
import { replaceHyphenWithSpace } from './replaceSeoTags';
import { asEntry } from './seoEntry';

const entriesOf = (categories: unknown, slug: string | undefined) => {
  // Only the table's own keys count as categories, so a slug such as "constructor" doesn't pick up
  // an inherited property.
  const table = recordOf(categories);
  return {
    own: slug && Object.hasOwn(table, slug) ? asEntry(table[slug]) : undefined,
    common: asEntry(table.default),
  };
};

/** The texts of a category of a takeaway's own site, or those that all its categories share. */
export function getCategoryJson(slug: Text, categories: unknown, name?: Text) {
  if (!isWeb() || !isCustomerApp()) return undefined;
  // The name is consulted only when the slug is null or undefined. An empty slug stays empty,
  // matches no category and leads to the shared texts.
  const { own, common } = entriesOf(categories, slug ?? getCategoryNameFromUrl(name));
  return own ?? common;
}

/** Fills texts that all categories share. */
export function formatCategoryMetaTags(
  location: Text,
  takeawayName: Text,
  categoryName: Text,
  entry: SeoEntry,
): Required<SeoEntry> {
  // The replacements are functions because replaceAll gives dollar patterns such as $& a special
  // meaning in a replacement string; a name that contains one is inserted as it stands. A missing
  // text becomes empty.
  const fill = (text = '') =>
    text
      .replaceAll('<takeaway name>', () => replaceHyphenWithSpace(takeawayName))
      .replaceAll('<category name>', () => replaceHyphenWithSpace(categoryName))
      .replaceAll('<location name>', () => replaceHyphenWithSpace(location));
  const { title, description, keywords } = entry;
  return { title: fill(title), description: fill(description), keywords: fill(keywords) };
}

function getMetaTagsFromCategory({ title, description, keywords }: Required<SeoEntry>) {
  browserPage.setTitle(firstWordUpperCased(title));
  pageHead.change({ property: 'og:title', content: title });
  pageHead.change({ property: 'og:description', content: description });
  pageHead.change({ name: 'description', content: description });
  pageHead.change({ property: 'og:keywords', content: keywords });
  pageHead.change({ name: 'keywords', content: keywords });
  // The address is read at this moment, so the browser must already show the category's address
  // when this runs.
  pageHead.change({ rel: 'canonical', href: browserPage.address() });
}

/** A category that is opened inside the menu's page brings its own texts, as its address does. */
export function updateMetaTags(
  town: Text,
  takeawayName: Text,
  categoryTitle: Text,
  categories: unknown,
): void {
  if (!isWeb() || !isCustomerApp()) return;
  const { own, common } = entriesOf(categories, formatCategoryName(categoryTitle));
  // With neither an own nor a shared entry the head keeps the tags it had.
  if (own) getMetaTagsFromCategory(getMetaTagsWithDetails(own, town, undefined, takeawayName));
  else if (common)
    getMetaTagsFromCategory(formatCategoryMetaTags(town, takeawayName, categoryTitle, common));
}
