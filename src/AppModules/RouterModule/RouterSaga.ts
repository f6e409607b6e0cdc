import { takeLatest, takeLeading } from 'typed-redux-saga';
import { TYPES_CONFIG } from '#/K3VBaseModule/AppState/AppActions';
import { late } from '#/K3VBaseModule/Store/late';
import { LANDING_TYPE } from '#/YumviaApp/LandingPage/LandingActions';

/** One link at a time: what arrives while one is being followed is dropped. */
export function* RouterSaga() {
  yield* takeLeading(
    TYPES_CONFIG.DEEPLINK_TO_PAGE,
    late(() => import('./Workers/deepLinkToPage')),
  );
  yield* takeLeading(
    TYPES_CONFIG.PBL_TO_PAY,
    late(() => import('./Workers/handlePBLLink')),
  );
  yield* takeLatest(
    LANDING_TYPE.SHORT_URL,
    late(() => import('./Workers/makeShortUrlCall')),
  );
  yield* takeLatest(
    LANDING_TYPE.CHECK_AND_HANDLE_404,
    late(() => import('./Workers/handle404Saga')),
  );
}
