import { TYPES_CONFIG } from '#/K3VBaseModule/AppState/AppActions';
import { late } from '#/K3VBaseModule/Store/late';
import { latest } from '#/K3VBaseModule/Store/policies';
import { LANDING_TYPE } from '#/YumviaApp/LandingPage/LandingActions';

export const routerWorkers = late(() => import('./RouterWorkers'));

// The start runs this, so it comes alone.
const links = late(() => import('./Workers/deepLinkToPage'));

/** A link that is still being followed gives way to the next. */
export function* RouterSaga() {
  yield* latest(TYPES_CONFIG.DEEPLINK_TO_PAGE, links('deepLinkToPage'), 'anyone');
  yield* latest(TYPES_CONFIG.PBL_TO_PAY, routerWorkers('handlePBLLink'), 'anyone');
  yield* latest(LANDING_TYPE.SHORT_URL, routerWorkers('makeShortUrlCall'), 'anyone');
  yield* latest(LANDING_TYPE.CHECK_AND_HANDLE_404, routerWorkers('handle404Saga'), 'anyone');
}
