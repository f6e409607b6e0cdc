import { APP, apiUrl, OPEN_TOKEN } from '#/K3VBaseModule/Network/apiUrl';
import { NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { ListAnswer, LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import type { GalleryEntry, HygieneRating } from './TakeawayDetailsModels';

interface OfStore {
  readonly storeId: LooseNumber;
}

const ofStore = <Answer>(path: string, { storeId }: OfStore): ApiRequest<Answer> => ({
  method: NETWORK_METHOD.GET,
  url: apiUrl(path, APP),
  config: { headers: { store: storeId } },
  isAuthRequired: false,
});

export const TakeawayDetailsNetwork = {
  makeGetGalleryImageListCall: (store: OfStore) =>
    ofStore<ListAnswer<GalleryEntry>>('/consumer/gallery', store),

  makeGetHygieneRatingCall: (store: OfStore) =>
    ofStore<HygieneRating>('/consumer/takeaway/rating', store),

  getCurrentOffersCall: (): ApiRequest<ListAnswer<string>> => ({
    method: NETWORK_METHOD.GET,
    url: apiUrl('/consumer/offer/banner', { ...OPEN_TOKEN, ...APP }),
    isAuthRequired: false,
  }),
};
