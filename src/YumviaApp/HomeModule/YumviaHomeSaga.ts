/*
 * Binds the home action types to the workers that serve them. YumviaHomeSaga only registers the
 * listeners, and the workers do the requests and dispatch the results.
 */
import { TOTAL_SAVING_TYPE } from '#/AppModules/TotalSavingsModule/TotalSavingsActions';
import { late } from '#/K3VBaseModule/Store/late';
import { every, latest } from '#/K3VBaseModule/Store/policies';
import { HOME_TYPE } from './YumviaHomeActions';

/**
 * The import sits inside a function, so evaluating this module does not load the workers by
 * itself.
 */
const recentOrderWorkers = late(() => import('./Workers/makeGetRecentOrdersCall'));
const recordWorkers = late(() => import('./Workers/marketplaceRecords'));

export function* YumviaHomeSaga() {
  // One worker serves two triggers: an explicit request and the refresh of the home screen's user
  // data.
  const getRecent = recentOrderWorkers('makeGetRecentOrdersCall');
  // Those of all takeaways and those of the open one are asked for side by side.
  yield* every(HOME_TYPE.GET_RECENT_ORDERS, getRecent, 'background');
  yield* latest(TOTAL_SAVING_TYPE.REFRESH_YV_HOME_SCREEN_USER_DATA, getRecent, 'background');
  yield* latest(
    HOME_TYPE.GET_YUMVIA_TOTALSAVINGS,
    recordWorkers('makeGetYumviaTotalSavingsCall'),
    'background',
  );
  yield* latest(
    HOME_TYPE.GET_FOOTER_USEFUL_LINKS,
    recordWorkers('makeGetFooterUsefulLinksCall'),
    'background',
  );
  yield* latest(
    HOME_TYPE.GET_AUTOCOMPLETE_PLACES,
    recordWorkers('makeGetAutocompletePlacesCall'),
    'anyone',
  );
}
