import type { PaymentProviderAnswer } from '#/AppModules/BasketModule/BasketPaymentModels';
import type {
  GalleryEntry,
  HygieneRating,
} from '#/AppModules/TakeawayDetailsModule/TakeawayDetailsModels';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { ListAnswer } from '#/K3VBaseModule/Network/ServerModels';
import { json } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import { pictureUrl } from '../data/pictureUrls.ts';
import { siteOf } from '../data/sites.ts';
import { slugOf } from '../data/stores.ts';
import type { Api } from '../endpoints.ts';
import { gatewayOf } from '../payments/gateway.ts';
import { requestedStore } from '../requestedStore.ts';

/** One takeaway: its configuration, and what its information page shows. */
export function addStoreEndpoints(api: Api, { settings }: BackEnd) {
  api.get('/consumer/store', (call) => {
    const record = settings.takeaway(requestedStore(call));
    // A takeaway's own site only takes a configuration that names its host, test sites too.
    const host = call.req.query('host');
    const site = siteOf(host);
    const isItsOwn = site?.kind === 'customer' && site.storeId === record.id;
    return json<StoreConfiguration>(isItsOwn ? { ...record, host } : record);
  });

  api.get('/consumer/gallery', (call) => {
    const { name, shows } = requestedStore(call);
    const pictures = [
      pictureUrl('banner', slugOf(name)),
      ...shows.map((food) => pictureUrl('food', food, name)),
    ];
    return json<ListAnswer<GalleryEntry>>({
      outcome: 'success',
      data: pictures.map((image): GalleryEntry => ({ image })),
    });
  });

  api.get('/consumer/takeaway/rating', (call) => {
    const { rating_value } = settings.takeaway(requestedStore(call));
    if (!rating_value) return json<HygieneRating>({ status: 'NOT_AVAILABLE' });
    return json<HygieneRating>({
      rating_value,
      rating_date: '2026-03-12',
      scheme_type: 'FHRS',
      status: 'AVAILABLE',
    });
  });

  api.get('/consumer/wallet/provider', (call) => {
    return json<PaymentProviderAnswer>({
      outcome: 'success',
      data: { dw_gateway: gatewayOf(requestedStore(call)) },
    });
  });

  api.get('/consumer/offer/banner', (call) => {
    const { discount, advanced_discounts } = settings.takeaway(requestedStore(call));
    const texts = advanced_discounts.map(
      ({ value, min_order }) => `${value}% off when you spend ${min_order} or more`,
    );
    const all = discount ? [`${discount}% off every order`, ...texts] : texts;
    return json<ListAnswer<string>>({
      outcome: 'success',
      data: all.map((text) => `<p>${text}</p>`),
    });
  });
}
