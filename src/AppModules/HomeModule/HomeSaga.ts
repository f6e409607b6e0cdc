import { late } from '#/K3VBaseModule/Store/late';
import { latest } from '#/K3VBaseModule/Store/policies';
import { HOME_TYPE } from './HomeActions';

export const homeWorkers = late(() => import('./HomeWorkers'));

export function* HomeSaga() {
  yield* latest(
    HOME_TYPE.GET_FILTER_MENU_RECOMMENDATION,
    homeWorkers('refreshRecommendation'),
    'background',
  );
  // TODO(home): take DASHBOARD_SYNC and CLOSE_RATING_STATUS, whose screens send them already
}
