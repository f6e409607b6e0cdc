/*
 * Decides which title, description and keywords templates belong to a page. Outside the Yumvia app
 * a fixed table is asked first; then the customer app reads the takeaway's configuration and other
 * apps the site's, with the built-in entry as the last resort. Both configurations are looked up
 * by a key that depends on the app and, for one page, on the address.
 */
import type { WebConfiguration } from '#/K3VBaseModule/AppState/AppModels';
import type { SeoEntry, StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { CUSTOM_META } from '#/K3VBaseModule/Constants/Constants';
import { redirectURL } from '#/K3VBaseModule/Navigation/RouterConstants';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { isCustomerApp, isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { getWebHost, isWeb } from '#/K3VBaseModule/Utils/Platform';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import { isGroceryType } from '#/K3VBaseModule/Utils/Takeaways';
import { browserPage } from '#/platform/page/browserPage';
import { getCategoryJson } from './categoryEntries';
import {
  builtInEntry,
  CUSTOM_SEO_CONSTANTS_FOR_NON_YUMVIA,
  SEO_CONSTANTS_GROCERY,
  SEO_CUSTOM_CONSTANTS_CUSTOMER,
} from './SeoEntries';
import { SEO_PAGES_FRANCISE } from './SeoPages';
import { SEO_PAGES_CUSTOMER } from './SeoTitles';
import { asEntry } from './seoEntry';

const { MENU_SCREEN, NEW_MENU_ITEM_DETAIL_SCREEN, NEW_MENU_ITEM_SCREEN } = SCREEN_OPTIONS;

function pageKeyOf(page: string): string | undefined {
  const keys: Readonly<Record<string, string | undefined>> = isCustomerApp()
    ? SEO_PAGES_CUSTOMER
    : SEO_PAGES_FRANCISE;
  const address = browserPage.address();
  // With coordinates in a web address, location_area reads the texts under 'location', whatever
  // the table has for it.
  const isFoundByPosition = isWeb() && address.includes('lat') && address.includes('lng');
  return isFoundByPosition && page.toLowerCase() === 'location_area' ? 'location' : keys[page];
}

/** A category's or a dish's page, which the texts of the menu's page don't fit. */
export const isBelowMenu = (path: string) =>
  path.includes(redirectURL.ORDER_NOW) && !path.endsWith(redirectURL.ORDER_NOW);

/**
 * The order of the checks is their precedence: the host's custom entry, the dish's texts, the
 * menu's, then a category's.
 */
function entryOfTakeaway(
  store: StoreConfiguration | null | undefined,
  page: string,
  categories: unknown,
  path: string,
  isItem: boolean,
): SeoEntry | undefined {
  const custom = CUSTOM_META.includes(getWebHost()) && SEO_CUSTOM_CONSTANTS_CUSTOMER[page];
  // A copy, so that a change to the result leaves the shared table as it was.
  if (custom) return { ...custom };
  const details = store?.seo_details;
  // This returns even if the dish has no texts; the page then gets the built-in entry, not the
  // menu's.
  if (page === NEW_MENU_ITEM_DETAIL_SCREEN.route_name && isItem) return asEntry(details?.item);
  const own = asEntry(valueAt(details, [pageKeyOf(page) ?? '']));
  // On /order-now/pizzas the menu's texts are passed over: the item route goes on to the
  // category's, and another route ends up with the built-in entry.
  if (own && !isBelowMenu(path)) return own;
  return page === NEW_MENU_ITEM_SCREEN.route_name
    ? getCategoryJson(undefined, categories)
    : undefined;
}

function entryOfSite(
  site: WebConfiguration | null | undefined,
  store: StoreConfiguration | null | undefined,
  page: string,
): SeoEntry | undefined {
  const own = asEntry(valueAt(site?.pages, [pageKeyOf(page) ?? '']));
  // A grocery's menu takes the fixed texts even if the site has its own for that page.
  const isGroceryMenu = page === MENU_SCREEN.route_name && isGroceryType(store?.businessType);
  return isGroceryMenu ? SEO_CONSTANTS_GROCERY[page] : own;
}

/** What search engines are to read of a page, its names not filled in yet. */
export function getSeoJson(
  site: WebConfiguration | null | undefined,
  store: StoreConfiguration | null | undefined,
  page: Text,
  categories: unknown,
  path: string,
  isItem: boolean,
): SeoEntry | undefined {
  const name = page ?? '';
  const ofGiftCards = isYumviaApp() ? undefined : CUSTOM_SEO_CONSTANTS_FOR_NON_YUMVIA[name];
  if (ofGiftCards) return ofGiftCards;
  const own = isCustomerApp()
    ? entryOfTakeaway(store, name, categories, path, isItem)
    : entryOfSite(site, store, name);
  // Entries are not merged: one that has only a title is used as it is, without a built-in
  // description.
  return own ?? builtInEntry(name);
}
