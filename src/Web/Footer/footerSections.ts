/*
 * Builds the sections of footer links as plain data, one set for a takeaway's own site and one for
 * the marketplace and franchises. A link stands beside the condition that admits it, and refused
 * ones are filtered out, so the order in the code is the order on the page. Links made through
 * linksNamed carry a kind of goal and mostly its target; cuisine and town links carry neither, so
 * the key of their section has to tell the press what to do. Nothing here reads the store: the
 * callers pass in the settings that decide.
 */
import type { WebConfiguration } from '#/K3VBaseModule/AppState/AppModels';
import { CLIENT_TYPE } from '#/K3VBaseModule/Constants/AppConstants';
import type { StringKey } from '#/K3VBaseModule/Localization/LocalizationModels';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { seoFriendlyUrl } from '#/K3VBaseModule/Utils/Formatting';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import type { FooterLink } from '#/YumviaApp/HomeModule/YumviaHomeModels';
import { VIEW_ID } from '#/YumviaApp/HomeModule/YumviaHomeViewIds';
import { LOCATIONS, TOP_CUISINES } from '../Seo/getSeoContentForCuisineList';
import {
  BLOG_URL,
  BRAND_URL,
  CONTACT_US_URL,
  YUMVIA_CARERS_URL,
  YUMVIA_FOR_BUSINESS,
  YUMVIA_RESELLER_URL,
} from './footerLinks';

/** What a press on a link does: opens a route, a page outside, or the dialog to unsubscribe. */
export const NAVIGATION = 'navigation';
export const WEB_LINK = 'web_link';
export const MODAL = 'MODAL';

const CUSTOMER_SERVICES = 'customer_services';
const FOR_BUSINESS = 'for_business';
const LEGAL = 'legal';
export const USEFUL_LINKS = 'USEFUL_LINKS';
/**
 * A plain text rather than a key of a localized one; it stands in when the site's configuration
 * gives no label of its own.
 */
export const USEFUL_LINKS_LABEL = 'Useful Links';
export const BRAND = 'brand';

export interface FooterSection {
  /**
   * More than an identity: the columns decide by it whether a section is shown, and the press
   * handler decides by it what a link without a redirect does.
   */
  readonly key: string;
  readonly view_id: string;
  /** The key of a localized text, or the text itself. */
  readonly title: string;
  /**
   * May be empty. The columns drop a section without links, so its title doesn't stand alone.
   */
  readonly data: readonly FooterLink[];
  /** Stand in one column in its place. */
  readonly list?: readonly FooterSection[];
}

const S = SCREEN_OPTIONS;

/**
 * Ties the kind to its target, so that a route or an outside page can't be written without one.
 * The dialog may name a route too; that serves as the link's address, while the press opens the
 * dialog and ignores it.
 */
type Goal =
  | readonly [kind: typeof NAVIGATION | typeof WEB_LINK, link: string]
  | readonly [kind: typeof MODAL, link?: string];

/**
 * Takes the prefix first, so that a group of links shares it: the key 'blog' under the prefix P
 * gets the view id 'P_blog'. 'Locate Us' is let in as a literal beside the localized keys.
 */
const linksNamed =
  (prefix: string) =>
  (key: string, text: StringKey | 'Locate Us', [redirect, link]: Goal): FooterLink => ({
    key,
    text,
    view_id: `${prefix}_${key}`,
    redirect,
    link,
  });

/**
 * One list of a takeaway's site uses two prefixes: the links for ordering and contact take this
 * one, the legal and service links the next.
 */
const customerLink = linksNamed(VIEW_ID.CUSTOMER_WEB);
const customerService = linksNamed(VIEW_ID.CUSTOMER_WEB_SERVICES);
const service = linksNamed(VIEW_ID.CUSTOMER_SERVICES);

/**
 * Compares with false itself, so the conditions must be real booleans; an undefined or an empty
 * string would stay in the list. The comparison also lets the compiler see that what remains are
 * links.
 */
const present = (links: readonly (FooterLink | false)[]) => links.filter((link) => link !== false);

/**
 * Takes the maker of links as a parameter, because both kinds of site list the same three pages
 * under different view id prefixes.
 */
const legalLinks = (linkOf: ReturnType<typeof linksNamed>) => [
  linkOf('termsAndConditions', 'TERMS_AND_CONDITIONS', [
    NAVIGATION,
    S.TERMS_AND_CONDITIONS.route_name,
  ]),
  linkOf('termsOfUse', 'TERMS_OF_USE', [NAVIGATION, S.TERMS_OF_USE.route_name]),
  linkOf('privacyPolicy', 'PRIVACY_POLICY', [NAVIGATION, S.PRIVACY_POLICY.route_name]),
];

/**
 * One object shared by CUSTOMER_WEB_SEC and LEGAL_SEC, so its view id is the same on both kinds of
 * site.
 */
const cookiesPolicy = customerService('cookiesPolicy', 'COOKIES_POLICY', [
  NAVIGATION,
  S.COOKIES.route_name,
]);

/** A takeaway that got its site from somebody else than the product itself. */
export const isResellerClient = (clientType: Text): boolean =>
  Object.values<string | undefined>(CLIENT_TYPE).includes(clientType?.toLowerCase());

interface TakeawayFooter {
  readonly hasLoyaltyPoints: boolean;
  readonly hasTableBooking: boolean;
  readonly hidesPoweredBy: boolean;
  readonly hasCookiesPolicy: boolean;
  readonly clientType: Text;
  readonly hasReviews: boolean;
}

function CUSTOMER_WEB_SEC(takeaway: TakeawayFooter) {
  // A reseller's client gets no link to the product's business site even when he has asked for a
  // mark. With show set to 'YES', hidesPoweredBy is false, yet the client type still makes this
  // false.
  const isOfProduct = !takeaway.hidesPoweredBy && !isResellerClient(takeaway.clientType);
  return present([
    customerLink('ordernow', 'ORDER_NOW', [NAVIGATION, S.MENU_SCREEN.route_name]),
    takeaway.hasReviews &&
      customerLink('reviews', 'REVIEWS', [NAVIGATION, S.VIEW_ALL_REVIEWS.route_name]),
    takeaway.hasTableBooking &&
      customerLink('tableBooking', 'TABLE_BOOKING', [NAVIGATION, S.TABLE_BOOKING.route_name]),
    takeaway.hasLoyaltyPoints &&
      customerLink('loyaltyPoints', 'LOYALTY_POINTS', [NAVIGATION, S.LOYALTY_POINTS.route_name]),
    customerLink('contactUs', 'CONTACT_US', [NAVIGATION, S.TAKEAWAY_DETAILS.route_name]),
    isOfProduct &&
      customerLink('yumviaForBusiness', 'YUMVIA_FOR_BUSINESS', [WEB_LINK, YUMVIA_FOR_BUSINESS]),
    ...legalLinks(customerService),
    customerService('allergyInformation', 'ALLERGY_INFORMATION', [
      NAVIGATION,
      S.ALLERGY_INFORMATION.route_name,
    ]),
    customerService('unsubscribe', 'UNSUBSCRIBE', [MODAL]),
    takeaway.hasCookiesPolicy && cookiesPolicy,
  ]);
}

/** The links of a takeaway's own site. */
export const CUSTOMER_WEB_FOOTER = (takeaway: TakeawayFooter): readonly FooterSection[] => [
  {
    key: CUSTOMER_SERVICES,
    view_id: VIEW_ID.CUSTOMER_WEB,
    title: 'CUSTOMER_SERVICE',
    data: CUSTOMER_WEB_SEC(takeaway),
  },
];

interface SiteFooter {
  readonly site: WebConfiguration | Missing;
  readonly countryId: LooseNumber | Missing;
  readonly hasCookiesPolicy: boolean;
  readonly hasLocateUs: boolean;
}

/**
 * The marketplace leads to its help centre whatever the page says. Elsewhere a page counts as
 * outside when it contains 'http'; a bare 'contact-us', an empty text or none at all leads to the
 * app's own contact route.
 */
function contactGoal(page: Text): Goal {
  if (isYumviaApp()) return [WEB_LINK, CONTACT_US_URL];
  return isValidString(page) && page.includes('http')
    ? [WEB_LINK, page]
    : [NAVIGATION, S.CONTACT_US.route_name];
}

/**
 * The marketplace gets contact and brand links without any configuration, with BRAND_URL behind a
 * missing brand page. A franchise has to switch the contact link on and name a brand page, or the
 * link is left out.
 */
function CUSTOMER_SERVICES_SEC({ site, countryId, hasLocateUs }: SiteFooter) {
  const isProduct = isYumviaApp();
  // Without a configuration both are undefined, and the links that need neither still appear.
  const { contactUs, brand } = site?.pages ?? {};
  return present([
    service('aboutUs', 'ABOUT_US', [NAVIGATION, S.ABOUT_US.route_name]),
    isProduct && isUKApp(countryId) && service('careers', 'CAREERS', [WEB_LINK, YUMVIA_CARERS_URL]),
    hasLocateUs && service('locateUs', 'Locate Us', [NAVIGATION, S.LOCATE_US.route_name]),
    (isProduct || Boolean(site?.features?.contactUs)) &&
      service('contactUs', 'CONTACT_US', contactGoal(contactUs)),
    isProduct && service('blog', 'BLOG', [WEB_LINK, BLOG_URL]),
    (isProduct || isValidString(brand)) &&
      service('ourBrand', 'OUR_BRAND', [WEB_LINK, isValidString(brand) ? brand : BRAND_URL]),
    service('unsubscribe', 'UNSUBSCRIBE', [MODAL, S.UNSUBSCRIBE.route_name]),
  ]);
}

/**
 * Comes out empty for a franchise that names no partner page. The column then survives on its
 * legal links alone.
 */
function FOR_BUSINESS_SEC({ site, countryId }: SiteFooter) {
  const partnerPage = site?.pages?.becomeAPartnerLink;
  return present([
    isValidString(partnerPage) &&
      service('becomePartner', 'BECOME_A_PARTNER', [WEB_LINK, partnerPage]),
    isYumviaApp() &&
      isUKApp(countryId) &&
      service('becomeReseller', 'BECOME_A_RESELLER', [WEB_LINK, YUMVIA_RESELLER_URL]),
  ]);
}

const LEGAL_SEC = ({ hasCookiesPolicy }: SiteFooter) =>
  present([...legalLinks(service), hasCookiesPolicy && cookiesPolicy]);

/**
 * 'Pizza' becomes the key 'pizza' and the text 'PIZZA', while the view id keeps the spelling
 * given. There is no redirect, so a press falls through to the test for the cuisine section.
 */
const cuisineLink = (cuisine: string): FooterLink => ({
  key: cuisine.toLowerCase(),
  text: cuisine.toUpperCase(),
  view_id: `${VIEW_ID.TOP_CUISINES}_${cuisine}`,
});

/**
 * The text keeps the name as written, but the press and the address both start from the key, which
 * is why the key is already in the form for addresses.
 */
function townLink(name: string): FooterLink {
  const key = seoFriendlyUrl(name);
  return { key, text: name, view_id: `${VIEW_ID.LOCATIONS}_${key}` };
}

/** The links of the marketplace's and a franchise's sites. */
export function FOOTER_SECTIONS(footer: SiteFooter): readonly FooterSection[] {
  // Held in a constant because it is used twice: spread out as the column itself, and again as the
  // first entry of that column's list. Once there is a list, the columns read their links from it
  // and not from the outer data.
  const forBusiness = {
    key: FOR_BUSINESS,
    view_id: VIEW_ID.FOR_BUSINESS,
    title: 'FOR_BUSINESS',
    data: FOR_BUSINESS_SEC(footer),
  };
  const legal = { key: LEGAL, view_id: VIEW_ID.LEGAL, title: 'LEGAL', data: LEGAL_SEC(footer) };
  // Positions matter: useSiteSections replaces the entry at index 1 with the site's useful links.
  // A section added before it would make that replacement hit the wrong column.
  return [
    {
      key: CUSTOMER_SERVICES,
      view_id: VIEW_ID.CUSTOMER_SERVICES,
      title: 'CUSTOMER_SERVICE',
      data: CUSTOMER_SERVICES_SEC(footer),
    },
    { ...forBusiness, list: [forBusiness, legal] },
    {
      key: TOP_CUISINES,
      view_id: VIEW_ID.TOP_CUISINES,
      title: 'TOP_CUISINES',
      data: (footer.site?.top_cuisines ?? []).map(cuisineLink),
    },
    {
      key: LOCATIONS,
      view_id: VIEW_ID.LOCATIONS,
      title: 'LOCATIONS',
      data: (footer.site?.top_locations ?? []).map(townLink),
    },
  ];
}
