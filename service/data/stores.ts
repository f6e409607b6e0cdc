/*
 * Joins the lists of seeds into one, finds a takeaway by id or slug, and expands a seed into the
 * full record that the apps read. `storeRecord` does the expanding: it adds the town's country and
 * currency, then spreads in what `availability` works out from the clock and what `orderRules`
 * derives from the bill and checkout. Nothing is kept between calls, so a record holds only for
 * the `now` it was made with. Takeaways of the big city stand outside `STORES`, and both lookups
 * turn to them only after it.
 */
import type { AdvancedDiscountOffer } from '#/K3VBaseModule/AppState/StoreModels';
import type { TakeawayListItem } from '#/YumviaApp/TakeawayListModule/TakeawayListModels';
import {
  addDays,
  businessHours,
  DAY_START,
  isOpen,
  localTime,
  nextOpening,
  weekTexts,
} from '../hours.ts';
import { bigCityStore, bigCityStores } from './bigCity.ts';
import { countryOf } from './countries.ts';
import { WEEKDAYS } from './menus/menuSeeds.ts';
import { OFFER_BANNERS } from './offerBanners.ts';
import { pictureUrl } from './pictureUrls.ts';
import { TAVOLA_SITE } from './seoTexts.ts';
import type { LaterSeed, OfferSeed, StoreSeed } from './storeSeeds.ts';
import { STORES_ACROSS_BRITAIN } from './storesAcrossBritain.ts';
import { ALL_NIGHT_STORES } from './storesAllNight.ts';
import { STORES_AROUND_YORK } from './storesAroundYork.ts';
import { MUNCHARA_STORES, STORES_ABROAD } from './storesElsewhere.ts';
import { STORES_SHUT_TODAY } from './storesShutToday.ts';
import { SMALL_TOWN_STORES } from './storesSmallTowns.ts';
import { YORK_STORES } from './storesYork.ts';
import { TABLES } from './tables.ts';
import { TOWNS, type Town } from './towns.ts';
import { WEEKS } from './weeks.ts';

/** All but those of the big city. */
export const STORES: readonly StoreSeed[] = [
  ...YORK_STORES,
  ...MUNCHARA_STORES,
  ...STORES_ABROAD,
  ...ALL_NIGHT_STORES,
  ...STORES_AROUND_YORK,
  ...STORES_SHUT_TODAY,
  ...SMALL_TOWN_STORES,
  ...STORES_ACROSS_BRITAIN,
];

/** The takeaway that has an app and a site of its own. */
export const CUSTOMER_STORE_ID = 817431;

/**
 * NFD splits an accented letter into its base and a combining mark; the first replacement drops
 * the marks and straight apostrophes, so that they leave no hyphen. Other runs of characters
 * become a single hyphen, which is why trimming one at each end is enough: "Ouse Bridge Pizza &
 * Grill" gives "ouse-bridge-pizza-grill". Pictures, hosts and lookups all build on this, so a
 * change here moves them together.
 */
export const slugOf = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f']/g, '')
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');

/** A name for one takeaway alone: branches may share theirs, but never in one town. */
export const ownName = ({ name, brand, town }: StoreSeed) =>
  name === brand ? `${name} ${TOWNS[town].name}` : name;

/**
 * Built from `ownName`, not the bare name, so that branches of one brand get different hosts.
 * "Night Owl Pizza" has no brand and becomes "night-owl-pizza.test".
 */
export const storeHost = (store: StoreSeed) => `${slugOf(ownName(store))}.test`;

/**
 * Ids are compared as texts, so a number and the same digits from a request both match. An id that
 * isn't a number reaches the big city's lookup as NaN.
 */
export const findStore = (id: unknown) =>
  STORES.find((store) => String(store.id) === String(id)) ?? bigCityStore(Number(id));

/** Without a town, the first of that name. */
export function storeBySlug(slug: string, town = '') {
  // `town` must be a slug already. The empty string in the list lets a call without a town match
  // everywhere; the slug comes from the plain name, so branches share it and only the town tells
  // them apart.
  const isNamed = (store: StoreSeed) =>
    slugOf(store.name) === slug && ['', slugOf(TOWNS[store.town].name)].includes(town);
  return STORES.find(isNamed) ?? bigCityStores().find(isNamed);
}

/** The takeaways among which a search in a town looks. */
export const storesAround = (town: Town) => (town === TOWNS.marlchester ? bigCityStores() : STORES);

const flag = (on: boolean) => (on ? 'ENABLED' : 'DISABLED');

/** Version 3.5 is announced beside version 3, which the apps without it go on reading. */
const menuVersion = ({ menuVersion: version = '3' }: StoreSeed) => ({
  status: 'ENABLED',
  value: { version: version === '3.5' ? '3' : version },
  ...(version === '3.5' && { new_value: { version } }),
});

/**
 * An offer without `only` counts as `both`, hence 3.
 */
const SERVICE_TYPE = { delivery: 1, collection: 2, both: 3 };

/**
 * Seeds count days from 1 for Monday to 7 for Sunday, so the remainder by 7 plus 1 makes Monday 2,
 * Saturday 7 and Sunday 1: "5,6,7" becomes "1,6,7". Sorting as text is enough for single digits.
 * `daysLeft` is compared with undefined because 0 is a valid value, an offer that ends today.
 * Without `atMost` the maximum is "0.00".
 */
const advancedDiscount = ({ days, daysLeft, hours, ...offer }: OfferSeed, today: string) =>
  ({
    value: offer.percent,
    min_order: offer.from.toFixed(2),
    maximum_discount_value: (offer.atMost ?? 0).toFixed(2),
    service_type: SERVICE_TYPE[offer.only ?? 'both'],
    // The apps count from Sunday.
    days: days
      .split(',')
      .map((day) => (Number(day) % 7) + 1)
      .sort()
      .join(','),
    start_time: hours?.[0] ?? '00:00',
    end_time: hours?.[1] ?? '23:59',
    end_date: daysLeft === undefined ? '' : addDays(today, daysLeft),
    platform: offer.platform ?? 'ALL',
    first_time_user: offer.isForFirstOrder ?? false,
  }) satisfies AdvancedDiscountOffer;

/**
 * Works out everything that depends on the clock. Delivery and collection share one week, so they
 * open and close together and differ only in whether they are offered.
 */
function availability(store: StoreSeed, now: number) {
  const { timeZone } = TOWNS[store.town];
  const week = WEEKS[store.week];
  const local = localTime(now, timeZone);
  const { isShutToday, takesPreorders = true } = store;
  // Either form of `isShutToday`, true or a text, closes it whatever its week says.
  const status = !isShutToday && isOpen(week, local) ? 'open' : 'closed';
  // A takeaway that is shut today is looked at from the start of tomorrow; otherwise the rest of
  // today's hours would be given as its next opening.
  const from = isShutToday ? { date: addDays(local.date, 1), minutes: DAY_START } : local;
  const next_open = nextOpening(week, from) ?? '';
  const ownWord = typeof isShutToday === 'string' ? isShutToday : '';
  // Only null means that a service isn't offered; 0 minutes would still count as offered.
  const [delivers, collects] = store.minutes.map((minutes) => minutes !== null);
  const hours = weekTexts(week);
  // Has the same days as `hours`, so a service that isn't offered still gets a complete week, each
  // day marked closed.
  const closed = Object.fromEntries(Object.keys(hours).map((day) => [day, ['CLOSED']]));
  const preorder = { pre_order: takesPreorders ? 'YES' : 'NO', next_open };

  return {
    time_zone: timeZone,
    show_delivery: delivers ? 1 : 0,
    show_collection: collects ? 1 : 0,
    store_status: {
      delivery: delivers ? status : 'closed',
      collection: collects ? status : 'closed',
      restaurant: store.hasTables ? status : 'closed',
    },
    next_open,
    delivery_next_open: next_open,
    collection_next_open: next_open,
    delivery_next_open_message: '',
    collection_next_open_message: '',
    // It is the second that shows, once both are there.
    online_closed_message: ownWord,
    online_msg: ownWord,
    preorder: flag(takesPreorders),
    preorder_hours: {
      ...(delivers && { delivery: preorder }),
      ...(collects && { collection: preorder }),
    },
    opening_hours: {
      advanced: { Collection: collects ? hours : closed, Delivery: delivers ? hours : closed },
    },
    business_hours: [
      ...(delivers ? businessHours(week, 'Delivery', from) : []),
      ...(collects ? businessHours(week, 'Collection', from) : []),
    ],
    holiday_opening_hours: store.holidayIn
      ? [{ date: addDays(local.date, store.holidayIn), status: 'CLOSED' }]
      : [],
  } satisfies TakeawayListItem;
}

/** What the basket and the checkout go by. */
function orderRules({ bill, checkout = {}, later, offers, pairsAcrossMenu }: StoreSeed) {
  const { takesNotes = true, takesInstructions = true, takesOnly, limits = {} } = checkout;
  // Each tag gets a list with one rule: `caffeine: [3, 'Energy drinks']` becomes a COUNT of 3
  // under that label. Without limits the key is left out of the result altogether.
  const rules = Object.entries(limits).map(
    ([tag, [value, label]]) => [tag, [{ type: 'COUNT', value, label }]] as const,
  );
  // `takesOnly` switches off the other way to pay. A plain `discount` leaves the type at BASIC;
  // offers or a collection discount make it ADVANCED, as for a seed that has both `discount: 5`
  // and `collectionDiscount: 10`.
  return {
    card_payment: takesOnly === 'cash' ? 'NO' : 'YES',
    cash_payment: takesOnly === 'card' ? 'NO' : 'YES',
    orders_count: checkout.ordersBeforeCash ?? 0,
    DISABLE_CASH_FOR_ALCOHOL: flag(checkout.barsCashForAlcohol ?? false),
    set_preorder_to_select_date_only: flag(checkout.takesDaysOnly ?? false),
    order_volume: true,
    SPLIT_DELIVERY_PICKUP: flag(later?.countsApart ?? false),
    bogof_type: pairsAcrossMenu ? 'FULL' : 'SUBCATEGORY',
    discount_type: offers || bill?.collectionDiscount ? 'ADVANCED' : 'BASIC',
    ORDER_ITEM_COMMENT: flag(takesNotes),
    order_item_comment_count: 100,
    SPECIAL_INSTRUCTION_ONLINE: flag(takesInstructions),
    special_instruction_online_count: 200,
    global_tip: { driver_tip: true, restaurant_tip: true },
    DRIVER_TIPS_MANDATORY: flag(checkout.demandsTip ?? false),
    CUSTOM_CHECKOUT: flag(checkout.asksQuestions ?? false),
    loyalty_status: 'ENABLED',
    loyalty_status_message: '',
    allergens_content: '',
    ADVANCED_LOYALTY_SCHEME: 'DISABLED',
    ADVANCED_LOYALTY_SCHEME_FORCE_MIGRATION: 'DISABLED',
    ...(rules.length > 0 && { item_eligibility_rules: Object.fromEntries(rules) }),
  } satisfies TakeawayListItem;
}

/** By order type and weekday, the hours in which its orders take longer. */
function rushHours(
  [delivery, collection]: StoreSeed['minutes'],
  [start_at, end_at, more]: NonNullable<LaterSeed['rush']>,
) {
  const everyDay = (usual: number | null) => {
    // The time sent is the whole wait, not the extra: 35 usual minutes and 20 more give 55. A
    // service that isn't offered counts from 0, so its window holds just the extra minutes.
    const window = { start_at, end_at, fulfillment_time: (usual ?? 0) + more };
    return Object.fromEntries(WEEKDAYS.map((weekday) => [weekday, [window]]));
  };
  return { delivery: everyDay(delivery), collection: everyDay(collection) };
}

/**
 * A takeaway as the lists carry it and, whole, as its configuration:
 * the app keeps a list's entry as configuration when it is opened.
 */
export function storeRecord(store: StoreSeed, now: number) {
  const town: Town = TOWNS[store.town];
  const { country, currency } = countryOf(town.countryId);
  const [number, street, postcode] = store.address;
  const [charge, minimum_order] = store.delivery;
  // Null becomes an empty text, while 0 stays "0".
  const [delivery_time, collection_time] = store.minutes.map((minutes) => String(minutes ?? ''));
  const slug_name = slugOf(store.name);
  const priority = store.isNew ? 'new' : 'normal';
  // The banner follows the logo unless the seed says otherwise, so `hasPictures: false` alone
  // empties both addresses. `hasPictures` must come first, as the second default reads it.
  const { hasPictures = true, hasBanner = hasPictures } = store;
  const logo_url = hasPictures ? pictureUrl('logo', slug_name) : '';
  const banner_url = hasBanner ? pictureUrl('banner', slug_name) : '';

  // The phone number ends in the last three digits of the id: 819001 adds "001" to the town's
  // part. `best_match` is ten points a star plus one for every 50 reviews, counted up to 1000: 4.2
  // stars and 517 reviews give 42 + 10.34, rounded to 52, and 1312 reviews add no more than 20.
  // Hygiene is compared with undefined so that a rating of 0 still shows. Later spreads win over
  // earlier keys of the same name, so their order matters.
  return {
    id: store.id,
    config_id: store.id,
    name: store.name,
    slug_name,
    host: storeHost(store),
    description: store.about,
    businessType: store.kind ?? 'restaurant',
    brand_name: store.brand ?? '',
    phone: store.hasContact === false ? '' : town.phone + String(store.id).slice(-3),

    number,
    street,
    city: '',
    town: town.name,
    postcode,
    address: { street, town: town.name, region: town.state?.[0] },
    lat: store.at[0],
    lng: store.at[1],
    country_id: country.id,
    country: [{ iso: country.iso }],
    region: [{ time_zone: town.timeZone }],
    currency: currency.value,

    ...availability(store, now),
    delivery_time,
    collection_time,
    ...(store.later?.rush && { order_time: rushHours(store.minutes, store.later.rush) }),
    delivery: { charge, minimum_order },
    default_order_type: store.minutes[0] === null ? 'collection' : 'to',
    assign_driver_through: store.hasOutsideDriver ? 'NASH' : 'STORE',
    isStoreAccessible: store.isAccessible ?? true,
    web_view: flag(store.isOrderedByWebPage ?? false),
    min_order_toggle: (store.hasMinimumOnSubtotal ?? true) ? 1 : 0,
    // Some switches come as texts.
    ask_postcode_first: store.asksPostcodeFirst ? '1' : '0',
    'POSTCODE-SEARCH-ADDRESS': flag(store.asksPostcodeFirst ?? false),

    cuisines: store.cuisines,
    rating: store.rating[0],
    total_reviews: store.rating[1],
    feedback: flag(store.showsReviews ?? true),
    rating_value: store.hygiene === undefined ? '' : String(store.hygiene),
    website_hygiene_ratings_toggle: flag(
      store.hygiene !== undefined || store.hygieneBadge === 'awaited',
    ),
    best_match: Math.round(store.rating[0] * 10 + Math.min(store.rating[1], 1000) / 50),
    discount: store.discount ?? 0,
    online_discount_min_value: (store.discountFrom ?? 0).toFixed(2),
    advanced_discounts: (store.offers ?? []).map((offer) =>
      advancedDiscount(offer, localTime(now, town.timeZone).date),
    ),
    priority,
    new_takeaway: store.isNew ?? false,

    logo_url,
    thumbnail_url: logo_url,
    website_logo_url: logo_url,
    banner_url,
    // Of the takeaways, one has an app of its own.
    ...(store.id === CUSTOMER_STORE_ID && {
      android_link: 'https://apps.tavola.test/android',
      ios_link: 'https://apps.tavola.test/ios',
      // Its menu offers the app already.
      HIDE_APP_INSTALL_POPUP: 'ENABLED',
      offer_banners: OFFER_BANNERS,
      ...TAVOLA_SITE,
    }),
    setting: { slug_name, logo_url, banner_url, priority },

    syncMenu: 1,
    menu_version: menuVersion(store),
    is_event_ordering_enabled: false,
    booking_page: store.hasTables ? '1' : '0',
    interval_table_booking: 30,
    table_selections: store.hasTables ? TABLES : [],
    pre_order_asap: 'ENABLED',
    payment_provider: 'PAYLORN',
    wallet_payment: 'ENABLED',
    basket_recommendation: 'ENABLED',
    our_recommendations: 'ENABLED',
    item_upselling_config: {
      upsell_frequency: 1,
      upsell_max_count_per_order: 3,
      upsell_basket_frequency: 1,
      upsell_basket_max_count_per_order: 1,
    },
    ...orderRules(store),
    DUAL_PRICE: 'DISABLED',
    GUEST_CHECKOUT: 'ENABLED',
    opt_in_opt_out_email: 'NO',
    opt_in_opt_out_sms: 'NO',
    // Counts once `DUAL_PRICE` is switched on.
    cash_discounts: store.id === CUSTOMER_STORE_ID ? [{ percent: 4 }] : [],
  } satisfies TakeawayListItem;
}

/**
 * Derived from the function, so a changed field reaches its users through the type. `slotFile`
 * reads the time zone, the service switches, `preorder` and the holidays from it.
 */
export type StoreRecord = ReturnType<typeof storeRecord>;
