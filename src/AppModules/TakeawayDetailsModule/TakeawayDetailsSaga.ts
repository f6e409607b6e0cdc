import { late } from '#/K3VBaseModule/Store/late';
import { latest } from '#/K3VBaseModule/Store/policies';
import { TAKEAWAY_DETAILS_TYPE as TYPE } from './TakeawayDetailsActions';

export const takeawayDetailsWorkers = late(() => import('./TakeawayDetailsWorkers'));

export function* TakeawayDetailsSaga() {
  const workers = takeawayDetailsWorkers;
  yield* latest(TYPE.FETCH_TAKEAWAY_DETAILS, workers('fetchTakeawayDetails'), 'anyone');
  yield* latest(TYPE.GET_STORE_CONFIG, workers('makeStoreConfigCall'), 'background');
  yield* latest(TYPE.UPDATE_PREV_STORE_CONFIG, workers('updatePrevStoreConfig'), 'background');
  yield* latest(TYPE.IMAGE_GALLERY, workers('makeGetGalleryImageListCall'), 'background');
  yield* latest(TYPE.HYGIENE_RATING, workers('makeGetHygieneRatingCall'), 'background');
  yield* latest(TYPE.HOME_OFFER_BANNER, workers('makeGetCurrentOffersCall'), 'background');
}
