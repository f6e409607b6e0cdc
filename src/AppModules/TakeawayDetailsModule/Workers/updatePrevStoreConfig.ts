/*
 * Refreshes the takeaway that the basket belongs to and keeps the result as the previous store
 * configuration. isRefreshDue lives as long as the module and is cleared by a successful refresh
 * or by an opening with an empty basket. The takeaway id is updated on each call, refresh or not,
 * unless a takeaway's page is the current one.
 */
import { selectCartItems } from '#/AppModules/BasketModule/BasketSelectors';
import { appBase } from '#/AppModules/StartupModule/AppNetwork';
import { prevStoreConfigResponseAction } from '#/K3VBaseModule/AppState/StartupActions';
import { getCurrentPageFromNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import { selectStoreIdOfCart } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isArrayNonEmpty } from '#/K3VBaseModule/Utils/Guards';
import { updateStoreID } from '#/YumviaApp/TakeawayListModule/Workers/updateStoreID';
import { isTakeawayPage } from '../TakeawayDetailsConstants';
import { makeStoreConfigCall } from './makeStoreConfigCall';

/** Once in a run. */
let isRefreshDue = true;

/** Brings the takeaway of a basket that was restored up to date, when the list opens. */
export function* updatePrevStoreConfig() {
  const hasLines = isArrayNonEmpty(yield* select(selectCartItems));
  const storeID = yield* select(selectStoreIdOfCart);
  // A link opens the list below a takeaway's page, which keeps its place.
  const isBehind = isTakeawayPage(getCurrentPageFromNavigation());
  // Has to come before makeStoreConfigCall, which asks for whichever takeaway is named at that
  // moment.
  if (!isBehind) yield* updateStoreID({ storeID });
  // Once the basket is found empty the flag stays false, so dishes added later in the run cause no
  // refresh.
  isRefreshDue &&= hasLines;
  if (!isRefreshDue) return;
  try {
    // Behind a takeaway's page the basket's store is asked for by id, which leaves the named
    // takeaway untouched.
    const store = isBehind
      ? usableRecord(yield* apiCall(appBase.makeStoreConfigCallWithStoreID, { store: storeID }))
      : yield* makeStoreConfigCall();
    if (!store) return;
    // Cleared only after a usable answer; a failed attempt is made again when the list next opens.
    isRefreshDue = false;
    yield* put(prevStoreConfigResponseAction(store));
  } catch (failure) {
    reportUnexpected(failure);
  }
}
