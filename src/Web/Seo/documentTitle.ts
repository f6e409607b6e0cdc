import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { CUSTOM_META, type StoreType } from '#/K3VBaseModule/Constants/Constants';
import { redirectURL } from '#/K3VBaseModule/Navigation/RouterConstants';
import { isOverlay, SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { firstWordUpperCased } from '#/K3VBaseModule/Utils/Formatting';
import { isValidRouteString } from '#/K3VBaseModule/Utils/Guards';
import { getWebHost } from '#/K3VBaseModule/Utils/Platform';
import { getCategoryNameFromUrl } from '#/K3VBaseModule/Utils/WebSeo';
import { browserPage } from '#/platform/page/browserPage';
import { replaceHyphenWithSpace, replaceSeoTags } from './replaceSeoTags';
import { SEO_CUSTOM_TITLES, SEO_PAGES_CUSTOMER, SEO_TITLES } from './SeoTitles';

const S = SCREEN_OPTIONS;

export interface TitleInputs {
  readonly routeName: string;
  readonly params: Readonly<Record<string, unknown>>;
  /** From the route table, for pages that have no template. */
  readonly screenTitle: string;
  /** What the page came with or has set for itself, or the empty text. */
  readonly ownTitle: string;
  /** From the page's own texts for search engines, or the empty text. */
  readonly entryTitle?: string;
  readonly appName: string;
  readonly isWide: boolean;
  readonly takeaway: StoreConfiguration | null | undefined;
  readonly storeType: StoreType;
  readonly brandName: string;
}

export type Page = Pick<TitleInputs, 'routeName' | 'params'>;

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');
const words = (slug: unknown) => firstWordUpperCased(replaceHyphenWithSpace(textOf(slug)));

const PLACE = / in (<(?:location name|takeaway town|cuisine location)>)(?:(, ?| - | )<postcode>)?/g;

/** Says of the place what is known of it, and nothing about an unknown one. */
export function withPlace(template: string, hasTown: boolean, hasPostcode: boolean): string {
  return template.replace(PLACE, (whole, town: string, between?: string) => {
    if (!between || !hasPostcode) return hasTown ? ` in ${town}` : '';
    return hasTown ? whole.replace(',', ', ') : ' in <postcode>';
  });
}

/** Where a name is missing, a bar may be left over. */
export const tidy = (title: string) =>
  title
    .replace(/\s*\|\s*/g, ' | ')
    .replace(/^[\s|–-]+|[\s|–-]+$/g, '')
    .replace(/\s+/g, ' ');

/** The second word of an address is a category only below the menu's. */
function categoryOf({ params }: Page): string {
  const name = textOf(params.categoryName);
  const isBelowMenu = browserPage.path().startsWith(`${redirectURL.ORDER_NOW}/`);
  return name || isBelowMenu ? (getCategoryNameFromUrl(name) ?? '') : '';
}

const hasItem = ({ itemName, itemDetail }: Page['params']) =>
  Boolean(itemName || (itemDetail as { name?: unknown } | null | undefined)?.name);

/** By which name the title tables know the page. */
export function seoKeyOf(inputs: Page): string {
  const { routeName, params } = inputs;
  const isCuisineList =
    routeName === S.CUISINES_LOCATION_LIST.route_name || params.type === 'CUISINES';
  if (isCuisineList && !params.selectedCuisines) return `${routeName}_all_cuisine`;
  if (params.type === 'LOCATION') return `${routeName}_all_location`;
  if (routeName === S.REGION_BASED_TA.route_name) return 'LOCATION_AREA';
  if (categoryOf(inputs) || routeName === S.NEW_MENU_ITEM_SCREEN.route_name) return 'category';
  if (hasItem(params) || routeName === S.NEW_MENU_ITEM_DETAIL_SCREEN.route_name) {
    return isCustomerApp() ? S.NEW_MENU_ITEM_SCREEN.route_name : 'takeaway_ordernow';
  }
  return routeName;
}

function takeawaysTitle(takeaway: TitleInputs['takeaway'], pageKey: string | undefined) {
  const details = takeaway?.seo_details as Readonly<Record<string, unknown>> | undefined;
  const entry = pageKey ? details?.[pageKey] : undefined;
  return entry && typeof entry === 'object' && 'title' in entry ? textOf(entry.title) : '';
}

function templateOf(inputs: TitleInputs, key: string): string | undefined {
  const parent = textOf(inputs.params.titleRouteName);
  if (isCustomerApp() && CUSTOM_META.includes(getWebHost()) && SEO_CUSTOM_TITLES[key]) {
    return SEO_CUSTOM_TITLES[key];
  }
  if (!isCustomerApp() && !inputs.isWide && key === S.HOME.route_name) {
    return inputs.entryTitle || SEO_TITLES[S.TAKEAWAY_LIST_SCREEN.route_name];
  }
  const pageKey = SEO_PAGES_CUSTOMER[key.includes('modal') ? parent : key];
  return (
    (pageKey && inputs.ownTitle) ||
    inputs.entryTitle ||
    takeawaysTitle(inputs.takeaway, pageKey) ||
    SEO_TITLES[parent] ||
    SEO_TITLES[key] ||
    (inputs.screenTitle && `${inputs.screenTitle} | <app name>`) ||
    // A dialog that says nothing of itself leaves the title to the page below.
    (isOverlay(key) ? undefined : SEO_TITLES[S.HOME_SCREEN.route_name])
  );
}

/** The title of a page of the web site; empty until the site's name is known. */
export function documentTitle(inputs: TitleInputs): string {
  const { params, appName, takeaway } = inputs;
  if (!appName || !inputs.routeName) return '';
  const place = textOf(isCustomerApp() ? takeaway?.town : params.town);
  const town = isValidRouteString(place) ? words(place) : '';
  const postcode = textOf(params.postcode);
  const name = isCustomerApp() ? textOf(takeaway?.name) : words(params.name || params.slug_name);
  const template = templateOf(inputs, seoKeyOf(inputs)) ?? '';
  const title = replaceSeoTags(
    categoryOf(inputs),
    withPlace(template, town !== '', isValidRouteString(postcode)),
    town,
    postcode,
    name,
    town,
    words(params.selectedCuisines),
    town,
    appName,
    inputs.storeType,
    '',
    inputs.brandName || words(params.brandName),
  );
  return tidy(title ?? '');
}
