import { every, latest } from '#/K3VBaseModule/Store/policies';
import { logNonUserErrorMsg, showUserErrorMessage } from './errorLogWorkers';
import { ERROR_MODULE_TYPE } from './MessageActions';

export function* ErrorModuleSaga() {
  yield* latest(ERROR_MODULE_TYPE.INITIATE_NON_USER_ERR_MSG, showUserErrorMessage);
  yield* every(ERROR_MODULE_TYPE.YV_ERROR_LOG_API_CALL, logNonUserErrorMsg);
}
