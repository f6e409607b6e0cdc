import { late } from '#/K3VBaseModule/Store/late';
import { latest } from '#/K3VBaseModule/Store/policies';
import { BRAND_HOME_TYPE as TYPE } from './BrandActions';

export const brandWorkers = late(() => import('./BrandWorkers'));

/** The list of all brands is loaded by the start itself. */
export function* BrandHomeSaga() {
  yield* latest(TYPE.GET_BRAND_DETAILS, brandWorkers('makeGetBrandDetails'), 'anyone');
  yield* latest(TYPE.GET_BRANDS_TAKEAWAYS, brandWorkers('getBrandedTakeawayList'), 'anyone');
}
