import { TYPES_CONFIG } from '#/K3VBaseModule/AppState/AppActions';
import { late } from '#/K3VBaseModule/Store/late';
import { latest, leading } from '#/K3VBaseModule/Store/policies';
import { LANDING_TYPE } from '#/YumviaApp/LandingPage/LandingActions';

export const routerWorkers = late(() => import('./RouterWorkers'));

// The start runs this, so it comes alone.
const links = late(() => import('./Workers/deepLinkToPage'));

/** One link at a time: what arrives while one is being followed is dropped. */
export function* RouterSaga() {
  yield* leading(TYPES_CONFIG.DEEPLINK_TO_PAGE, links('deepLinkToPage'), 'anyone');
  yield* leading(TYPES_CONFIG.PBL_TO_PAY, routerWorkers('handlePBLLink'), 'anyone');
  yield* latest(LANDING_TYPE.SHORT_URL, routerWorkers('makeShortUrlCall'), 'anyone');
  yield* latest(LANDING_TYPE.CHECK_AND_HANDLE_404, routerWorkers('handle404Saga'), 'anyone');
}
