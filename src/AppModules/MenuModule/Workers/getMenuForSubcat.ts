/*
 * Finds a takeaway by the town and name in a web address, makes it the current one, and loads its
 * configuration and then its menu. Each step needs the result of the one before, and a missing
 * result ends the run quietly. Failures are reported and not thrown on.
 */
import { delay } from 'typed-redux-saga';
import { appBase } from '#/AppModules/StartupModule/AppNetwork';
import { isForThisSite } from '#/AppModules/StartupModule/Workers/storeConfiguration';
import { updateStoreConfigResponse } from '#/AppModules/StartupModule/Workers/updateStoreConfigResponse';
import { askForAnyone } from '#/K3VBaseModule/Network/askForAnyone';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import { besideLate } from '#/K3VBaseModule/Store/beside';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { updateStoreID } from '#/YumviaApp/TakeawayListModule/Workers/updateStoreID';
import type { getSubCatFormMenuAction } from '../MenuActions';
import { makeGetMenuApiCall } from './makeGetMenuApiCall';

const WAIT_MS = 1000;

/** Loads the menu of the takeaway that a web address names. */
export function* getMenuForSubcat({ town, slug_name }: ReturnType<typeof getSubCatFormMenuAction>) {
  if (!isValidString(town) || !isValidString(slug_name)) return;
  try {
    yield* delay(WAIT_MS);
    const found = yield* askForAnyone(appBase.makeStoreDetailsFromSlagAPICall, { slug_name, town });
    // Only the first match is used; an empty answer ends here, before the current takeaway is
    // changed.
    const storeInfo = found?.data?.[0];
    if (!storeInfo) return;
    // Comes before the configuration request, which is passed no takeaway.
    yield* updateStoreID({ storeInfo });
    const store = usableRecord(yield* askForAnyone(appBase.makeStoreConfigCall));
    // Nothing of a configuration that is unusable or meant for another site is stored, and no menu
    // is loaded for it.
    if (!store || !isForThisSite(store)) return;

    yield* besideLate(
      () => import('#/AppModules/StartupModule/Workers/logStoreConfigResponse'),
      'logStoreConfigResponse',
    );
    // The menu's version is read from the stored configuration.
    yield* updateStoreConfigResponse({ payload: store });
    // The configuration is handed over directly, so the loader doesn't have to read it from the
    // state.
    yield* makeGetMenuApiCall({ storeConfigResponse: store });
  } catch (failure) {
    reportUnexpected(failure);
  }
}
