/*
 * Binds four of the home's actions to their workers. The workers are imported inside a function,
 * so loading this module does not load them; the names given here must match that module's
 * exports.
 */
import { late } from '#/K3VBaseModule/Store/late';
import { latest } from '#/K3VBaseModule/Store/policies';
import { HOME_TYPE } from './HomeActions';

export const homeWorkers = late(() => import('./HomeWorkers'));

export function* HomeSaga() {
  yield* latest(HOME_TYPE.DASHBOARD_SYNC, homeWorkers('dashboardSync'), 'background');
  yield* latest(HOME_TYPE.CLOSE_RATING_STATUS, homeWorkers('hideRating'));
  yield* latest(
    HOME_TYPE.GET_MENU_RECOMMENDATION,
    homeWorkers('makeGetOurRecommendations'),
    'background',
  );
  yield* latest(
    HOME_TYPE.GET_FILTER_MENU_RECOMMENDATION,
    homeWorkers('refreshRecommendation'),
    'background',
  );
}
