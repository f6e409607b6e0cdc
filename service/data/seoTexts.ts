import type { SeoEntry, StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { ServerRecord } from '#/K3VBaseModule/Network/ServerModels';

type Texts = Readonly<Record<string, SeoEntry>>;

/** What search engines read of a site's pages; other pages have the app's own texts. */
export const SITE_SEO_PAGES: Texts = {
  home: {
    title: 'Dinner from around the corner | <app name>',
    description: 'Order from the takeaways, restaurants and shops near you on <app name>.',
    keywords: 'takeaway, delivery, <app name>',
  },
  postal_code: {
    title: 'Takeaways that deliver to <postcode> | <app name>',
    description: 'Every takeaway in <location name> that comes to <postcode>, with its menu.',
    keywords: 'takeaway <location name>, delivery <postcode>',
  },
  takeaway_ordernow: {
    title: '<takeaway name> in <takeaway town>: menu and prices | <app name>',
    description:
      'Order from <takeaway name> in <takeaway town>, for delivery or collection, on <app name>.',
    keywords: '<takeaway name>, <takeaway name> menu, takeaway <takeaway town>',
  },
};

/** The visitors' counters of a site: scripts of other firms, played by the local back end. */
export const siteScripts = (host: string) => ({
  gtm: 'GTM-LOCAL01',
  facebookPixel: '100000000000001',
  webmasterTools: `<meta name="google-site-verification" content="local-${host}" />`,
  cgKey: 'LOCALCG1',
});

/** The same of the one takeaway that has a site of its own. */
export const TAVOLA_SITE = {
  seo_details: {
    index: {
      title: 'Tavola: pizza and pasta in York',
      description: 'Tavola bakes and cooks in the middle of York. Order online, or book a table.',
      keywords: 'Tavola, pizza York, pasta York',
    },
    ordernow: {
      title: 'Tavola’s menu | Order pizza and pasta online',
      description: 'Pizza from the stone oven and fresh pasta, delivered in York or to collect.',
      keywords: 'Tavola menu, pizza delivery York',
    },
    item: {
      title: '<item name> from Tavola in <location name>',
      description: 'Order <item name> from Tavola in <location name>.',
      keywords: '<item name>, Tavola',
    },
  },
  // As its owner has pasted it.
  tag_manager: "<script>loadTags(window, 'dataLayer', 'GTM-TAVOLA1');</script>",
  facebook_pixel_id: '100000000000002',
  webmaster_tools: '<meta name="google-site-verification" content="local-tavola" />',
  // Who made the site, at the foot of its pages.
  client_type: 'YUMVIA',
  yumvia_portal: 'ACTIVE',
  show_customer_website_powered_by: { show: 'YES', reseller_logo: '', reseller_host: '' },
} satisfies StoreConfiguration;

/** By the kind of the store: what its menu's page says of ordering there. */
export const ORDER_NOW_TEXTS = {
  restaurant: {
    title: 'Order from <takeaway name> in <takeaway town>',
    description:
      'Hungry in <takeaway town>? <takeaway name> cooks <cuisines>. Order online for <order types>, <offer>. Choose your dishes, tell us where you are, and follow your order until it is there. You find <takeaway name> in <takeaway town><postcode>.',
  },
  grocery: {
    title: 'Shop at <takeaway name> in <takeaway town>',
    description:
      'Groceries from <takeaway name> in <takeaway town><postcode>, for <order types>, <offer>.',
  },
  brand: {
    title: '<brand Name> in <takeaway town>',
    description: 'Order from <brand Name> in <takeaway town> for <order types>, <offer>.',
  },
} satisfies ServerRecord;

/** Of the categories on a takeaway's own site; the menus' names lead to their own entries. */
export const CATEGORY_TEXTS = {
  default: {
    title: '<category name> from <takeaway name> in <location name>',
    description:
      'Order <category name> from <takeaway name> in <location name>, for delivery or collection.',
    keywords: '<category name>, <takeaway name>, takeaway <location name>',
  },
  pizzas: {
    title: 'Pizza from <takeaway name>, <location name>',
    description: 'Stone-baked pizza from <takeaway name>, at your door in <location name>.',
    keywords: 'pizza, pizza <location name>, <takeaway name>',
  },
} satisfies Texts;
