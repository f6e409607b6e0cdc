import { takeEvery, takeLatest } from 'typed-redux-saga';
import { logNonUserErrorMsg, showUserErrorMessage } from './errorLogWorkers';
import { ERROR_MODULE_TYPE } from './MessageActions';

export function* ErrorModuleSaga() {
  yield* takeLatest(ERROR_MODULE_TYPE.INITIATE_NON_USER_ERR_MSG, showUserErrorMessage);
  yield* takeEvery(ERROR_MODULE_TYPE.YV_ERROR_LOG_API_CALL, logNonUserErrorMsg);
}
