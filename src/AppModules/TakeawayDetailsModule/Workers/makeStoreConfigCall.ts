import type { RootState } from '#/App/rootReducer';
import { appBase } from '#/AppModules/StartupModule/AppNetwork';
import {
  isForThisSite,
  storeConfiguration,
} from '#/AppModules/StartupModule/Workers/storeConfiguration';
import { getConfiguration, getStoreId } from '#/K3VBaseModule/Config/Configuration';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { besideLate } from '#/K3VBaseModule/Store/beside';
import { select } from '#/K3VBaseModule/Store/effects';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';

/** The takeaway that requests name, and the one on the screen. Opening another changes one or both. */
const selectTakeawayIds = (state: RootState) => ({
  named: getStoreId(getConfiguration(state)),
  shown: selectStoreId(state),
});

/**
 * Fetches anew the takeaway that requests name. Gives the configuration as it was kept, or as it came
 * when it isn't the one to keep; nothing when there is none.
 */
export function* makeStoreConfigCall() {
  try {
    const before = yield* select(selectTakeawayIds);
    const store = usableRecord(yield* apiCall(appBase.makeStoreConfigCall));
    if (!store || !isForThisSite(store)) return store;

    const { named, shown } = yield* select(selectTakeawayIds);
    const showsAnother = shown !== before.shown && !isSameId(shown, store.id);
    if (named !== before.named || showsAnother) return store;

    const kept = yield* storeConfiguration(store);
    yield* besideLate(
      () => import('#/AppModules/StartupModule/Workers/logStoreConfigResponse'),
      'logStoreConfigResponse',
    );
    return kept;
  } catch (failure) {
    reportUnexpected(failure);
    return undefined;
  }
}
