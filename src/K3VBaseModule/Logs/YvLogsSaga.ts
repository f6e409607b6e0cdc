import { every } from '#/K3VBaseModule/Store/policies';
import { YV_LOGS_TYPE } from './LogConstants';
import { makeYVLogApiCall } from './makeYVLogApiCall';

export function* YvLogsSaga() {
  yield* every(YV_LOGS_TYPE.NEW_CARD_PAYMENT_LOG, makeYVLogApiCall);
}
