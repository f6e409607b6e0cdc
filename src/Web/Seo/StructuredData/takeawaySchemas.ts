/*
 * Builds the structured data of takeaways: the restaurant itself, its breadcrumbs, a short list of
 * top restaurants and the list of a menu's dishes. Each builder shapes plain objects from the
 * store and menu records and passes them on to be written to the head under its own id. Addresses
 * come from shared helpers, so that a restaurant has the same menu address in the lists and the
 * breadcrumbs. The dish list is the costly one, and its text is kept between calls.
 */
import { lruMemoize } from 'reselect';
import type { MenuItemRecord } from '#/AppModules/MenuModule/MenuModels';
import { categorySlug } from '#/AppModules/MenuModule/Utils/categoryLinks';
import { itemAddress, itemLinkParams } from '#/AppModules/MenuModule/Utils/itemLinks';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { ROUTER_LIST_IDENTIFIER } from '#/K3VBaseModule/Navigation/RouterConstants';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { isCustomerApp, isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { seoFriendlyUrl } from '#/K3VBaseModule/Utils/Formatting';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { addSchemaToHead, siteAddress } from '#/K3VBaseModule/Utils/WebSeo';
import { cuisinesList } from '#/YumviaApp/TakeawayListModule/Utils/cuisineTexts';
import { constructOpenHours } from './openHours';
import { postalAddress } from './postalAddress';
import {
  ratingOf,
  type Site,
  schemaId,
  schemaOrgUrl,
  schemaText,
  siteName,
  writeSchema,
} from './writeSchema';

type Items = Readonly<Record<string, MenuItemRecord>> | null | undefined;

const MOST_PICTURES = 5;
const OFFER_DAYS = 30;

const addressOf = ({ town, slug_name }: StoreConfiguration, page: string) =>
  `${siteAddress()}/${seoFriendlyUrl(town)}/${seoFriendlyUrl(slug_name)}/${page}`;

/**
 * A takeaway's own site has its menu right below the site's address; elsewhere the path needs town
 * and slug to tell the takeaways apart.
 */
const menuAddress = (store: StoreConfiguration) =>
  isCustomerApp()
    ? `${siteAddress()}/${ROUTER_LIST_IDENTIFIER.CA_TAKEAWAY_MENU_PAGE}`
    : addressOf(store, ROUTER_LIST_IDENTIFIER.TAKEAWAY_MENU_PAGE);

/** Dishes that can be shown, in another order each time. */
function withPictures(items: Items): MenuItemRecord[] {
  // A missing menu counts as an empty one. Dishes without a picture or a name are dropped here, so
  // callers can use both fields unchecked.
  const shown = Object.values(items ?? {}).filter(
    ({ image, name }) => isValidString(image) && isValidString(name),
  );
  // Each dish draws its place once, before the sort. Drawing inside the comparator would give
  // contradictory answers for the same pair and a skewed order.
  return shown
    .map((item) => ({ item, place: Math.random() }))
    .sort((one, other) => one.place - other.place)
    .map(({ item }) => item);
}

export function getImageArray(items: Items, store: StoreConfiguration): unknown[] {
  const dishes = withPictures(items).slice(0, MOST_PICTURES);
  // A single dish with a picture is enough to leave out the store's own pictures. Those serve only
  // when no dish has one, and the result may still be empty, which constructTakeAwaySchema handles
  // with the website logo.
  if (dishes.length > 0) return dishes.map(({ image }) => image);
  return [store.banner_url, store.thumbnail_url, store.logo_url].filter(isValidString);
}

const orderAction = () => ({
  '@type': 'OrderAction',
  target: {
    '@type': 'EntryPoint',
    urlTemplate: siteAddress(),
    inLanguage: 'en-GB',
    actionPlatform: ['http://schema.org/DesktopWebPlatform', 'http://schema.org/MobileWebPlatform'],
    url: `${siteAddress()}?utm_source=google&utm_medium=organic&utm_campaign=orderaction`,
  },
  deliveryMethod: [
    'http://purl.org/goodrelations/v1#DeliveryModeOwnFleet',
    'http://purl.org/goodrelations/v1#DeliveryModePickUp',
  ],
});

export function constructTakeAwaySchema(
  store: StoreConfiguration,
  priceRange: string,
  items?: Items,
) {
  const address = menuAddress(store);
  // The town is part of the street line here, because the locality passed below is the city:
  // number 12, High Street and Leeds give "12 High Street, Leeds".
  const street = `${store.number ?? ''} ${store.street ?? ''}, ${store.town ?? ''}`;
  const images = getImageArray(items, store);
  // Opening hours may be undefined and the rating may be an empty object; in both cases the
  // property is missing from the written text rather than empty.
  writeSchema(schemaId.TAKEAWAY, 'Restaurant', {
    '@id': address,
    url: address,
    name: store.name ?? '',
    logo: store.website_logo_url ?? '',
    image: images.length > 0 ? images : [store.website_logo_url ?? ''],
    address: postalAddress(store, street, store.city),
    ...ratingOf(store.rating, store.total_reviews),
    servesCuisine: cuisinesList(store.cuisines),
    openingHours: constructOpenHours(store),
    priceRange,
    geo: { '@type': 'GeoCoordinates', latitude: store.lat ?? '', longitude: store.lng ?? '' },
    telephone: store.phone ?? '',
    potentialAction: orderAction(),
  });
}

/** The takeaway's page under its menu, where the visitor is on one. */
function subPage(store: StoreConfiguration, route: string) {
  // The route names are read from the route table at each call and serve as keys. A route that is
  // not among them yields an empty list, which adds no step when the caller spreads it.
  const { TAKEAWAY_DETAILS, VIEW_ALL_REVIEWS } = SCREEN_OPTIONS;
  const pages: Readonly<Record<string, readonly [title: string, path: string]>> = {
    [TAKEAWAY_DETAILS.route_name]: ['Info', ROUTER_LIST_IDENTIFIER.TAKEAWAY_INFO_PAGE],
    [VIEW_ALL_REVIEWS.route_name]: ['Reviews', ROUTER_LIST_IDENTIFIER.TAKEAWAY_REVIEWS_PAGE],
  };
  const page = pages[route];
  return page ? [[`${store.name ?? ''} - ${page[0]}`, addressOf(store, page[1])] as const] : [];
}

export function constructTakeAwayBreadCrumbSchema(
  store: StoreConfiguration,
  site: Site,
  route: string,
) {
  const { town = '', name = '' } = store;
  // Only the marketplace has pages of towns; elsewhere it is the list of that place.
  const places = isYumviaApp() ? 'locations' : 'location';
  // Positions are numbered after the list is complete, so a step that is left out makes no gap.
  // With the town Leeds on the reviews page there are four: site, Leeds, takeaway, reviews. A town
  // of one character, such as a lone hyphen, gets no step, and the takeaway moves up to position
  // 2.
  const steps = [
    [siteName(site), siteAddress()] as const,
    ...(town.length > 1
      ? [[town, `${siteAddress()}/${places}/${seoFriendlyUrl(town)}`] as const]
      : []),
    [name, addressOf(store, ROUTER_LIST_IDENTIFIER.TAKEAWAY_MENU_PAGE)] as const,
    ...subPage(store, route),
  ];
  writeSchema(schemaId.TAKEAWAY_BREADCRUMBS, 'BreadcrumbList', {
    itemListElement: steps.map(([title, address], index) => ({
      '@type': 'ListItem',
      position: index + 1,
      item: { '@id': address, name: title },
    })),
  });
}

export function topRestaurantsSchema(
  stores: readonly StoreConfiguration[],
  priceRange: string,
  addressCountry: unknown,
) {
  // Filtering comes before the cut to five, so a store without a banner doesn't use up a place: if
  // the second of six lacks one, the other five are shown at positions 1 to 5.
  const shown = stores.filter(({ banner_url }) => isValidString(banner_url));
  writeSchema(schemaId.TOP_RESTAURANTS_SCHEMA, 'ItemList', {
    itemListElement: shown.slice(0, 5).map((store, index) => ({
      '@type': 'ListItem',
      position: index + 1,
      item: {
        '@type': 'Restaurant',
        url: addressOf(store, ROUTER_LIST_IDENTIFIER.TAKEAWAY_MENU_PAGE),
        name: store.name,
        image: store.banner_url,
        servesCuisine: store.cuisines ?? [],
        priceRange,
        address: {
          '@type': 'PostalAddress',
          addressLocality: store.town,
          postalCode: store.postcode,
          addressCountry,
        },
        ...ratingOf(store.rating, store.total_reviews),
      },
    })),
  });
}

/**
 * Used only on a takeaway's own site, where each product also carries a link to its dish.
 */
function dishAddress(item: MenuItemRecord): string {
  const subcategory = { id: item.subcat ?? undefined, name: item.subCategoryName };
  const link = itemLinkParams(item, item.categoryName, categorySlug(subcategory));
  // Nothing is put between the two parts, so itemAddress has to bring the leading slash.
  return siteAddress() + itemAddress(link);
}

/**
 * The offers end 30 days after the text is built, as a date in UTC: built on 10 March, they end on
 * 9 April. The rating on each product is the takeaway's, as the dish's own is not consulted.
 */
function productsText(items: Items, currency: string, store: StoreConfiguration) {
  // An offer must name an end; search engines drop one whose end has passed.
  const end = new Date(Date.now() + OFFER_DAYS * 24 * 60 * 60 * 1000).toISOString().slice(0, 10);
  // schemaText spreads the fields last, so this context, with its closing slash, replaces the
  // default one.
  return schemaText('ItemList', {
    '@context': `${schemaOrgUrl}/`,
    itemListElement: withPictures(items).map((item, index) => ({
      '@type': 'ListItem',
      position: index + 1,
      item: {
        '@type': 'Product',
        name: item.name,
        image: [item.image],
        description: isValidString(item.description)
          ? item.description
          : `Enjoy delicious ${item.name}`,
        ...ratingOf(store.rating, store.total_reviews),
        offers: {
          '@type': 'Offer',
          price: item.price ?? '0',
          availability: 'InStock',
          priceValidUntil: end,
          priceCurrency: currency,
        },
        ...(isCustomerApp() && { url: dishAddress(item) }),
      },
    })),
  });
}

/** A menu may have thousands of dishes, and each change of page asks for its list again. */
const productsOnce = lruMemoize(productsText);

/**
 * The memo holds one result and compares its arguments by reference. With the same three it
 * returns the same text, including the random order and the end date; a new items or store object
 * builds it afresh, while a change made inside the old object goes unnoticed. The block is still
 * handed to the head on each call, as another page may have replaced it.
 */
export const topProductsSchema = (items: Items, currency: string, store: StoreConfiguration) =>
  addSchemaToHead(productsOnce(items, currency, store), schemaId.TOP_PRODUCTS_SCHEMA);
