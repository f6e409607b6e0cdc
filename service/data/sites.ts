import { createHash } from 'node:crypto';
import type { WebConfiguration } from '#/K3VBaseModule/AppState/AppModels';
import { BRANDS } from '../../src/K3VBaseModule/Images/Logo/brands.ts';
import { type CountryRecord, countryOf } from './countries.ts';
import { favouritesOf, socialMediaOf } from './footer.ts';
import { STYLE_SHEET_SALT } from './keys.ts';
import { pictureUrl } from './pictureUrls.ts';
import { SITE_SEO_PAGES, siteScripts } from './seoTexts.ts';
import { CUSTOMER_STORE_ID, STORES, slugOf, storeHost } from './stores.ts';
import { OUTSIDE_LINK_STORE_ID } from './storesAroundYork.ts';
import { MUNCHARA_FRANCHISE_ID, MUNCHARA_STORES } from './storesElsewhere.ts';
import { TOWNS } from './towns.ts';

export const md5 = (text: string) => createHash('md5').update(text).digest('hex');

/** One ordering site: the marketplace in a country, a franchise, or a single takeaway. */
export interface Site {
  readonly kind: 'marketplace' | 'franchise' | 'customer';
  /** Without the word that marks a test site; the first one is the site's proper name. */
  readonly hosts: readonly [string, ...string[]];
  readonly name: string;
  readonly country: CountryRecord;
  readonly storeId: number;
  readonly colour: string;
}

const HELP_PAGE = 'https://help.yumvia.test/portal/en/home';

const ENVIRONMENTS = ['', 'sit-', 'qa-', 'dev-', 'preprod-'];

const marketplace = (countryId: number, ...hosts: Site['hosts']): Site => {
  const country = countryOf(countryId);
  return {
    kind: 'marketplace',
    hosts,
    name: 'Yumvia',
    country,
    storeId: country.config.franchise.store_id,
    colour: BRANDS.YUMVIA.color,
  };
};

const OWN_HOSTS: Readonly<Record<number, Site['hosts']>> = {
  [CUSTOMER_STORE_ID]: ['tavola.test', 'customer-site.test'],
};

const takeawaySites = STORES.map(
  (store): Site => ({
    kind: 'customer',
    hosts: OWN_HOSTS[store.id] ?? [storeHost(store)],
    name: store.name,
    country: countryOf(TOWNS[store.town].countryId),
    storeId: store.id,
    colour: store.look[0],
  }),
);

export const SITES: readonly Site[] = [
  marketplace(1, 'yumvia.test', 'yumvia-uk.test', 'yumvia.uk.test'),
  marketplace(2, 'yumvia-ie.test', 'yumvia.ie.test'),
  marketplace(3, 'yumvia-au.test', 'yumvia.au.test'),
  marketplace(4, 'yumvia-nz.test', 'yumvia.nz.test'),
  marketplace(7, 'yumvia-us.test', 'yumvia.us.test'),
  {
    kind: 'franchise',
    hosts: ['munchara.test'],
    name: 'Munchara',
    country: countryOf(1),
    storeId: MUNCHARA_STORES[0]?.id ?? 0,
    colour: BRANDS.FRANCHISE.color,
  },
  ...takeawaySites,
];

const withoutEnvironment = (host: string) =>
  host.replace(/^www\./, '').replace(/^(sit|qa|dev|preprod)-/, '');

export const siteOf = (host: string | undefined): Site | undefined =>
  host ? SITES.find(({ hosts }) => hosts.includes(withoutEnvironment(host))) : undefined;

/** Which site a file is named after: the digest of one of its hosts, with something added. */
export const siteByDigest = (digest: string, added = ''): Site | undefined =>
  SITES.find(({ hosts }) =>
    hosts.some((host) => ENVIRONMENTS.some((word) => md5(word + host + added) === digest)),
  );

export const siteByStyleSheet = (digest: string) => siteByDigest(digest, STYLE_SHEET_SALT);

/** The franchise that a request names: by its id, or on the web by the site's host. */
export function franchiseOf(named: string | undefined): number | undefined {
  const isMunchara = named === String(MUNCHARA_FRANCHISE_ID) || siteOf(named)?.name === 'Munchara';
  return isMunchara ? MUNCHARA_FRANCHISE_ID : undefined;
}

/** A site's configuration, which it reads before anything else. */
export function siteConfiguration({ kind, hosts, name, country, storeId, colour }: Site) {
  const { currency, config } = country;
  return {
    franchise: {
      name,
      domain: hosts[0],
      legacyStoreId: storeId,
      webClientId: 'one-tap-local',
      clientType: kind === 'franchise' ? 'FRANCHISE' : 'YUMVIA',
      businessType: kind === 'customer' ? 'TAKEAWAY' : 'FRANCHISE',
      singleTakeawayRedirect: false,
    },
    features: {
      skipLocation: false,
      showOffer: kind !== 'customer',
      contactUs: true,
      // A takeaway's own site has it always.
      isFeedbackWidgetEnabled: false,
      // At the foot of its pages; its own links take the place of those for businesses.
      footerCusines: true,
      footerlocation: true,
      isSpecialFooterLinks: kind === 'franchise',
      specialFooterLinksLabel: 'Good to know',
      ...(kind === 'marketplace' && { wallet: true }),
      ...(country.country.iso === 'GB' && { searchType: 'postcode' }),
    },
    externalLinks: { [OUTSIDE_LINK_STORE_ID]: { url: 'https://order.forno-clifton.test/' } },
    // Without an address the marker is the built-in one.
    map: { theme: 'light', icon: { url: '', width: 30, height: 38 } },
    colors: { primaryColor: colour },
    landing_page: '/',
    /** Names a tab of the app, which takes the place of the orders. */
    extra_page: '',
    currency: { symbol: currency.symbol, iso: currency.iso },
    country: { id: country.country.id, iso: country.country.iso, code: country.country.id },
    images: { websiteLogoUrl: pictureUrl('brand', slugOf(name)) },
    appUrl: {
      iosStoreUrl: config.links.app_store.ios,
      androidStoreUrl: config.links.app_store.android,
    },
    pages: {
      ...(kind !== 'customer' && SITE_SEO_PAGES),
      supportLink: HELP_PAGE,
      contactUs: HELP_PAGE,
      becomeAPartnerLink: 'https://business.yumvia.test',
      // Has the page of help for an order.
      ...(kind === 'marketplace' && { cxHostURL: config.host }),
    },
    seo: kind === 'customer' ? {} : siteScripts(hosts[0]),
    // Without sections of its own the page of promotions has the built-in ones.
    dynamicPromotionComponentConfig: null,
    socialMedia: socialMediaOf(name),
    ...favouritesOf({ kind, country }),
  } satisfies WebConfiguration;
}

/** How a host serves a site's pages. One that only serves files writes nothing into them. */
export const SITE_PAGES = { bring_configuration: true };

/** Only a takeaway's own site has a coloured header; the others set dark text on theirs. */
export const siteStyle = ({ kind, colour }: Site) => ({
  navColor: kind === 'customer' ? colour : '#FFFFFF',
  primaryColor: colour,
  bgImage: pictureUrl('promotion', 'wallpaper'),
  // Behind the pages of events; without one it is the takeaway’s colour.
  eventBgImage: '',
});

export const styleSheet = (style: ReturnType<typeof siteStyle>) => {
  const rules = Object.entries(style).filter(([, value]) => value);
  return `:root {\n${rules.map(([name, value]) => `  --${name}: ${value};\n`).join('')}}\n`;
};
