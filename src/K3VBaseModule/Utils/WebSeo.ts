/*
 * Prepares what search engines and the page's look need on the web: structured data for the head,
 * headlines and descriptions for takeaway lists, checks of which page is open, and colours taken
 * from a customer's own site. Schema text is built as a JSON string first and put into the page by
 * a separate call, which also escapes it. Most functions that touch the page or its address check
 * for the web first and otherwise do nothing or return an empty answer. No state is kept here.
 */
import type { WebConfiguration } from '#/K3VBaseModule/AppState/AppModels';
import { LOCAL_SCHEMA } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { getTextColorBasedOnBackground } from '#/K3VBaseModule/UI/Theme/Colors';
import { browserPage } from '#/platform/page/browserPage';
import { pageDocument } from '#/platform/page/pageDocument';
import { isCustomerApp, isTarnbyApp } from './Flavour';
import { slugToReadableName } from './Formatting';
import { isValidString } from './Guards';
import { getWebHost, isWeb } from './Platform';

// Structured data

/** It holds names from outside, and a saved page is read anew: none may end the element. */
export function addSchemaToHead(json: string, id?: string | null): void {
  const text = json.replaceAll('<', '\\u003c');
  if (isWeb() && id) pageDocument.writeScript(id, 'application/ld+json', text);
}

export function removeSchemaFromHead(id: string): void {
  if (isWeb()) pageDocument.removeFromHead(id);
}

export interface SiteDescription {
  readonly logo?: string;
  readonly url?: string;
  readonly streetAddress?: string;
  readonly addressLocality?: string;
  readonly postalCode?: string;
  readonly addressCountry?: string;
  readonly latitude?: number | string;
  readonly longitude?: number | string;
  readonly sameAs?: unknown;
  readonly socialMedia?: Readonly<Record<string, unknown>> | null;
  readonly initialConfigWeb?: WebConfiguration | null;
}

export const siteAddress = () => `https://${getWebHost()}`;

/**
 * JSON.stringify leaves out properties that are undefined, so a site without a postcode or phone
 * number simply lacks them. `sameAs` is taken as given; `socialMedia` isn't read here but in
 * generateSameAs. A "<" stays as it is until addSchemaToHead.
 */
export const localSchema = (site: SiteDescription): string =>
  JSON.stringify({
    '@context': 'https://schema.org',
    '@type': LOCAL_SCHEMA.YUMVIA_ESTABLISHMENT,
    name: isTarnbyApp() ? LOCAL_SCHEMA.TARNBY_SCHEMA : LOCAL_SCHEMA.YUMVIA_SCHEMA,
    image: isTarnbyApp() ? site.logo : LOCAL_SCHEMA.LOGO_URL,
    '@id': siteAddress(),
    url: site.url,
    telephone: site.initialConfigWeb?.country?.customerCareNumber,
    servesCuisine: '',
    acceptsReservations: 'false',
    address: {
      '@type': 'PostalAddress',
      streetAddress: site.streetAddress,
      addressLocality: site.addressLocality,
      postalCode: site.postalCode,
      addressCountry: site.addressCountry,
    },
    geo: { '@type': 'GeoCoordinates', latitude: site.latitude, longitude: site.longitude },
    sameAs: site.sameAs,
  });

/** The site itself and its profiles elsewhere. */
export const generateSameAs = (site: SiteDescription | Missing): unknown[] | undefined =>
  site ? [`${siteAddress()}/`, ...Object.values(site.socialMedia ?? {})] : undefined;

/** Despite its name, true when there are such links. */
export const isSocialLinksNotAvailable = (
  socialMedia: Readonly<Record<string, unknown>> | Missing,
): boolean => Object.values(socialMedia ?? {}).some(isValidString);

// Which page this is

/** The last words of the paths of a takeaway's menu, review and information pages. */
export const schemaRoutes = { MENU: 'ordernow', REVIEW: 'reviews', INFO: 'info' } as const;

/**
 * Null means that the question doesn't arise outside the web. An empty path, like a missing one,
 * gives way to the browser's. The very end is compared: "/x/info" counts, "/x/info/" doesn't.
 */
export const showTakeawayReviewSchema = (path?: string | null): boolean | null =>
  isWeb()
    ? Object.values(schemaRoutes).some((ending) => (path || browserPage.path()).endsWith(ending))
    : null;

const SOFT_404_ROUTES: readonly string[] = [
  SCREEN_OPTIONS.MENU_SCREEN.route_name,
  SCREEN_OPTIONS.TAKEAWAY_DETAILS.route_name,
  SCREEN_OPTIONS.VIEW_ALL_REVIEWS.route_name,
];

/**
 * Compares route names as a whole, not paths or parts of them.
 */
export const soft404Routes = (route: string | Missing): boolean =>
  isWeb() && SOFT_404_ROUTES.some((name) => name === route);

export function getCategoryNameFromUrl(category?: string | null): string | undefined {
  if (!isWeb() || !isCustomerApp()) return undefined;
  // The path starts with a slash, so its first piece is empty: "/a/b/c" splits into "", "a", "b",
  // "c", and piece 2 is "b". A shorter path gives undefined.
  return isValidString(category) ? category : browserPage.path().split('/')[2];
}

/**
 * The query is left out: "/a?b=1#c" gives "/a#c".
 */
export function getPathOfWindow(): string {
  return isWeb() ? browserPage.path() + browserPage.fragment() : '';
}

interface SlugRoute {
  readonly params?: { readonly slug_name?: string | null } | null;
}
interface SlugStore {
  readonly setting?: { readonly slug_name?: string | null } | null;
}

/**
 * The route goes before the store. An empty slug in the route is kept as well, as ?? gives way to
 * null and undefined alone.
 */
export const getTakeAwaySlugName = (route: SlugRoute | Missing, store?: SlugStore | null): string =>
  route?.params?.slug_name ?? store?.setting?.slug_name ?? '';

// Texts for search engines

export interface SeoContent {
  readonly headLine: string;
  readonly content: string;
}

/** The most telling texts that the page has names for: cuisines, then the postcode, then the town. */
export function getSeoContentForTakeawayList(
  location: string | Missing,
  cuisines?: string | readonly string[] | null,
  postcode?: string | null,
): SeoContent | undefined {
  if (!isWeb() || !isValidString(location)) return undefined;
  const texts = LOCALIZATION_STRINGS;
  const town = slugToReadableName(location) ?? '';
  // Both texts get the same names in the same order, so a headline and its content must number
  // their places alike: cuisine then town, or town then postcode.
  const fill = (headLine: string, content: string, ...names: string[]) => ({
    headLine: texts.formatString(headLine, ...names),
    content: texts.formatString(content, ...names),
  });
  // One slug and a list of slugs end up alike: flat() evens them out, and empty entries go before
  // joining, so that no stray comma remains. An empty result moves on to the postcode.
  const cuisine = [cuisines ?? []].flat().filter(isValidString).map(slugToReadableName).join(', ');
  if (cuisine) {
    const { TA_LIST_CUISINE_LOCATION_HEADLINE, TA_LIST_CUISINE_LOCATION_CONTENT } = texts;
    return fill(TA_LIST_CUISINE_LOCATION_HEADLINE, TA_LIST_CUISINE_LOCATION_CONTENT, cuisine, town);
  }
  return isValidString(postcode)
    ? fill(texts.TA_LISTING_PAGE_HEADLINE, texts.TA_LISTING_PAGE_CONTENT, town, postcode)
    : fill(texts.TA_LIST_LOCATION_CITY_HEADLINE, texts.TA_LIST_LOCATION_CITY_CONTENT, town);
}

/** Properties of an element whose text search engines must not quote. */
export const setNoSnippet = (
  isOn?: boolean,
): { readonly dataSet?: { readonly nosnippet: true } } =>
  isWeb() && isOn ? { dataSet: { nosnippet: true } } : {};

// The colours of a customer's own site

interface ElementStyle {
  readonly backgroundColor?: string | null;
  readonly color?: string | null;
}
export interface SiteStyle {
  readonly navEle?: ElementStyle | null;
  readonly HedEle?: ElementStyle | null;
  readonly linkEle?: ElementStyle | null;
}

/**
 * Browsers report these computed values for an element without a background or text colour of its
 * own. They are compared as exact text, blanks included.
 */
const TRANSPARENT = 'rgba(0, 0, 0, 0)';
const UNSET_TEXT = 'rgb(0, 0, 0)';

/**
 * The first usable colour wins, `navEle` before `HedEle`. With a transparent first and a red
 * second the answer is red; with neither, white.
 */
export const getHeaderBackgroundColor = (style: SiteStyle | Missing): string =>
  [style?.navEle?.backgroundColor, style?.HedEle?.backgroundColor]
    .filter(isValidString)
    .find((color) => color !== TRANSPARENT) ?? '#ffffff';

/**
 * A link colour that the site has set wins over one worked out from the background. Black set on
 * purpose reads the same as unset, so it is worked out too.
 */
export function getNavTextColor(background: string | Missing, style: SiteStyle | Missing): string {
  const color = style?.linkEle?.color;
  return isValidString(color) && color !== UNSET_TEXT
    ? color
    : getTextColorBasedOnBackground(background);
}
