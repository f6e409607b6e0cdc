/*
 * Brings the home screen's data up to date, first the takeaway's and then the customer's. The
 * customer app waits for the takeaway's configuration before anything about the customer is
 * requested. Plain yield* calls are waited for, whereas forked ones run on alongside but still
 * belong to this saga and are cancelled with it. For a visitor who is neither signed in nor
 * arriving by cookie, the work ends after the takeaway's part.
 */
import { fork } from 'typed-redux-saga';
import { makeGetAddressCall } from '#/AppModules/AddressModule/Workers/makeGetAddressCall';
import { makeGetOrderListCall } from '#/AppModules/OrderManagementModule/Workers/makeGetOrderListCall';
import { makeGetProfileCall } from '#/AppModules/ProfileModule/Workers/makeGetProfileCall';
import { getReviewsAction } from '#/AppModules/ReviewModule/ReviewActions';
import { ALL_RATINGS } from '#/AppModules/ReviewModule/ReviewConstants';
import { makeStoreConfigCall } from '#/AppModules/StartupModule/Workers/storeConfiguration';
import { getTakeawayImageListAction } from '#/AppModules/TakeawayDetailsModule/TakeawayDetailsActions';
import {
  selectStoreConfigResponse,
  selectStoreId,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { isCookieLoginAction } from '#/K3VBaseModule/Session/SessionActions';
import { selectIsCookieLogin } from '#/K3VBaseModule/Session/SessionSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidNumber } from '#/K3VBaseModule/Utils/Guards';
import { getRecentOrders } from '#/YumviaApp/HomeModule/YumviaHomeActions';
import type { dashboardSync as dashboardSyncAction } from '../HomeActions';
import { makeGetCurrentOffersCall } from './makeGetCurrentOffersCall';

/** Reviews and photos seldom change, so only those that couldn't be loaded are asked for again. */
function* loadMissing() {
  const storeId = yield* select(selectStoreId);
  if (!storeId) return;
  const { reviewState, takeawayDetailsState } = yield* select();
  // Only a missing first page is fetched again here; a later page that is missing is left alone.
  if (reviewState.missingPage === 1) yield* put(getReviewsAction(1, storeId, ALL_RATINGS));
  if (takeawayDetailsState.imagesLoad === 'failed') yield* put(getTakeawayImageListAction(storeId));
}

function* refreshTakeaway() {
  yield* loadMissing();
  const held = yield* select(selectStoreConfigResponse);
  yield* makeStoreConfigCall();
  // Without one the app can't go on, so it gets a second chance.
  if (!held) yield* makeStoreConfigCall();
  // Forked, so the customer's data needn't wait for the offers. makeGetCurrentOffersCall catches
  // its own failures, which would otherwise bring down this saga too.
  yield* fork(makeGetCurrentOffersCall);
}

/** Brings all that the home shows up to date. The next one cancels what is still on its way. */
export function* dashboardSync({ storeID }: ReturnType<typeof dashboardSyncAction>) {
  if (isCustomerApp()) yield* refreshTakeaway();
  const isSignedIn = yield* select(selectHasUserLoggedIn);
  const isCookieLogin = yield* select(selectIsCookieLogin);
  if (isCookieLogin) yield* makeGetProfileCall({ errorMessageDisplay: false });
  // Both values were read before the profile was loaded, so a cookie login must be let through by
  // its own flag even if no user counted as logged in then.
  if (!isSignedIn && !isCookieLogin) return;

  if (isCustomerApp()) yield* fork(makeGetOrderListCall);
  // An id that isn't a valid number is passed as undefined.
  yield* put(getRecentOrders(isValidNumber(storeID) ? storeID : undefined));
  yield* fork(makeGetAddressCall);
  // Cleared last: a run cancelled before this point leaves the flag set, so the next run loads the
  // profile again.
  if (isCookieLogin) yield* put(isCookieLoginAction(false));
}
