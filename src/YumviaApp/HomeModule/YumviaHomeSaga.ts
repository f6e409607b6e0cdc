import { TOTAL_SAVING_TYPE } from '#/AppModules/TotalSavingsModule/TotalSavingsActions';
import { late } from '#/K3VBaseModule/Store/late';
import { latest } from '#/K3VBaseModule/Store/policies';
import { HOME_TYPE } from './YumviaHomeActions';

const recentOrderWorkers = late(() => import('./Workers/makeGetRecentOrdersCall'));

export function* YumviaHomeSaga() {
  const getRecent = recentOrderWorkers('makeGetRecentOrdersCall');
  yield* latest(HOME_TYPE.GET_RECENT_ORDERS, getRecent, 'background');
  yield* latest(TOTAL_SAVING_TYPE.REFRESH_YV_HOME_SCREEN_USER_DATA, getRecent, 'background');
}
