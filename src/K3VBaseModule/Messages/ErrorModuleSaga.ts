import { takeEvery, takeLatest } from 'typed-redux-saga';
import { guarded } from '#/K3VBaseModule/Store/late';
import { logNonUserErrorMsg, showUserErrorMessage } from './errorLogWorkers';
import { ERROR_MODULE_TYPE } from './MessageActions';

export function* ErrorModuleSaga() {
  yield* takeLatest(ERROR_MODULE_TYPE.INITIATE_NON_USER_ERR_MSG, guarded(showUserErrorMessage));
  yield* takeEvery(ERROR_MODULE_TYPE.YV_ERROR_LOG_API_CALL, guarded(logNonUserErrorMsg));
}
