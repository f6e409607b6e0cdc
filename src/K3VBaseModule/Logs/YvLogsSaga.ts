import { takeEvery } from 'typed-redux-saga';
import { guarded } from '#/K3VBaseModule/Store/late';
import { YV_LOGS_TYPE } from './LogConstants';
import { makeYVLogApiCall } from './makeYVLogApiCall';

export function* YvLogsSaga() {
  yield* takeEvery(YV_LOGS_TYPE.NEW_CARD_PAYMENT_LOG, guarded(makeYVLogApiCall));
}
