/*
 * Sends two actions to one worker: the plain request for savings and the home page's refresh. Each
 * is watched by itself, under the same latest policy.
 */
import { late } from '#/K3VBaseModule/Store/late';
import { latest } from '#/K3VBaseModule/Store/policies';
import { TOTAL_SAVING_TYPE as TYPE } from './TotalSavingsActions';

const totalSavingsWorkers = late(() => import('./Workers/makeGetTotalSavingsCall'));

export function* TotalSavingsSaga() {
  const getTotal = totalSavingsWorkers('makeGetTotalSavingsCall');
  yield* latest(TYPE.GET_TOTAL_SAVING, getTotal, 'background');
  yield* latest(TYPE.REFRESH_YV_HOME_SCREEN_USER_DATA, getTotal, 'background');
}
