/*
 * Serves what the page of a single takeaway asks for. The handlers find the takeaway with
 * requestedStore and then draw on its record in the settings, on its menu or on the seed itself.
 * The rating needs two of these: the value comes from the record, the kind of badge from the seed.
 * The offers are turned from numbers into sentences and then into escaped HTML.
 */
import type { PaymentProviderAnswer } from '#/AppModules/BasketModule/BasketPaymentModels';
import type { CurrentOffers } from '#/AppModules/HomeModule/HomeModels';
import type {
  GalleryEntry,
  HygieneRating,
} from '#/AppModules/TakeawayDetailsModule/TakeawayDetailsModels';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { ListAnswer } from '#/K3VBaseModule/Network/ServerModels';
import { json } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import { countryOf } from '../data/countries.ts';
import { cuisineRecords } from '../data/cuisines.ts';
import type { Menu } from '../data/menus/buildMenu.ts';
import { pictureUrl } from '../data/pictureUrls.ts';
import { siteOf } from '../data/sites.ts';
import type { StoreSeed } from '../data/storeSeeds.ts';
import { slugOf } from '../data/stores.ts';
import type { Api } from '../endpoints.ts';
import { gatewayOf } from '../payments/gateway.ts';
import { requestedStore } from '../requestedStore.ts';
import type { Settings } from '../settings.ts';

const FIGURES = ['1', '2', '3', '4', '5'] as const;

function hygieneBadge({ hygieneBadge: badge }: StoreSeed, rating: string): string | undefined {
  if (badge === 'none' || badge === 'awaited') return undefined;
  // A badge that the seed names wins over the rating. Without one the rating has to be one of the
  // five figures: 5 gives the picture 5, while 0 finds nothing and leaves the answer without an
  // image.
  const name = badge ?? FIGURES.find((figure) => figure === rating);
  return name && pictureUrl('hygiene', name);
}

/** What its own page needs beyond the entry of a list, which searches need whole. */
export function configurationOf(store: StoreSeed, settings: Settings) {
  const record = settings.takeaway(store);
  const whole = {
    ...record,
    cuisines: cuisineRecords(record.cuisines),
    map_image_url: `https://static.yumvia.test/static/maps/${store.id}.svg`,
  };
  // Tests for false itself, as a seed that says nothing keeps its contact data. The undefined
  // fields vanish when the answer becomes JSON, so the page gets no place on the map.
  return store.hasContact === false
    ? { ...whole, lat: undefined, lng: undefined, map_image_url: undefined }
    : whole;
}

const USUAL_PHOTOS = 5;

/** Its banner, what it is known for, and then what else its menu pictures. */
function photosOf({ store, items }: Menu) {
  // Only a missing number becomes 5; a takeaway with photos set to 0 keeps it and gets an empty
  // list, without even the banner.
  const { name, photos = USUAL_PHOTOS, shows } = store;
  const onMenu = [...items.values()].flatMap(({ picture }) => picture ?? []);
  // The set keeps the first place of a repeat, so a food that is in shows and on the menu too
  // appears once, among the shows. The banner counts towards the limit: with 5 photos at most four
  // foods follow.
  return [
    pictureUrl('banner', slugOf(name)),
    ...[...new Set([...shows, ...onMenu])].map((food) => pictureUrl('food', food, name)),
  ].slice(0, photos);
}

/** A takeaway writes its banners itself, so they come escaped, with a look and links of their own. */
const offerHtml = (text: string) =>
  `<a id="resp-offer" href="/ordernow" style="display: block; padding: 20px; border-radius: 16px; background: #1f3d2b; color: #fff; font: 18px Lato-Bold, sans-serif; text-decoration: none">${text}</a>`
    .replaceAll('&', '&amp;')
    .replaceAll('<', '&lt;')
    .replaceAll('>', '&gt;')
    .replaceAll('"', '&quot;');

/** One takeaway: its configuration, and what its information page shows. */
export function addStoreEndpoints(api: Api, { menus, settings }: BackEnd) {
  api.get('/consumer/store', (call) => {
    const record = configurationOf(requestedStore(call), settings);
    // A takeaway's own site only takes a configuration that names its host, test sites too.
    const host = call.req.query('host');
    // When no site is found, or it belongs to another takeaway, the record goes out without the
    // host.
    const site = siteOf(host);
    const isItsOwn = site?.kind === 'customer' && site.storeId === record.id;
    return json<StoreConfiguration>(isItsOwn ? { ...record, host } : record);
  });

  api.get('/consumer/gallery', (call) => {
    const photos = photosOf(menus.of(requestedStore(call)));
    return json<ListAnswer<GalleryEntry>>({
      outcome: 'success',
      data: photos.map((image): GalleryEntry => ({ image })),
    });
  });

  api.get('/consumer/takeaway/rating', (call) => {
    const store = requestedStore(call);
    const { rating_value } = settings.takeaway(store);
    const url = `https://food-ratings.test/business/${slugOf(store.name)}`;
    // Comes before the look at rating_value, so an awaited inspection is told as such even if the
    // record has a value.
    if (store.hygieneBadge === 'awaited') {
      const status = 'AwaitingInspection';
      return json<HygieneRating>({ rating_value: status, scheme_type: 'FHRS', status, url });
    }
    if (!rating_value) return json<HygieneRating>({ status: 'NOT_AVAILABLE' });
    return json<HygieneRating>({
      rating_value,
      rating_date: '2026-03-12',
      scheme_type: store.hygieneBadge === 'pass' ? 'FHIS' : 'FHRS',
      status: 'Completed',
      image_url: hygieneBadge(store, rating_value),
      url,
    });
  });

  api.get('/consumer/wallet/provider', (call) => {
    return json<PaymentProviderAnswer>({
      outcome: 'success',
      data: { dw_gateway: gatewayOf(requestedStore(call)) },
    });
  });

  api.get('/consumer/offer/banner_original', (call) => {
    const { offer_banners = [] } = settings.takeaway(requestedStore(call));
    return json<CurrentOffers>({ data: offer_banners });
  });

  api.get('/consumer/offer/banner', (call) => {
    const { discount, advanced_discounts, country_id } = settings.takeaway(requestedStore(call));
    const { symbol } = countryOf(country_id).currency;
    // Number takes off idle zeros: a min_order of 15.00 reads as 15 after the currency sign.
    const texts = advanced_discounts.map(
      ({ value, min_order }) =>
        `${value}% off when you spend ${symbol}${Number(min_order)} or more`,
    );
    // A discount of 0 adds no line; otherwise the general offer comes before those with a minimum
    // order.
    const all = discount ? [`${discount}% off every order`, ...texts] : texts;
    // offerHtml escapes the ampersands before the other signs, as those that it writes itself
    // would otherwise be escaped twice.
    return json<ListAnswer<string>>({
      outcome: 'success',
      data: all.map(offerHtml),
    });
  });
}
