/*
 * Fetches the profile and takes the app through the steps that depend on it: the profile is
 * stored, a waiting basket brought back, the account's data loaded, pending work finished, and
 * then the user is led on. What these steps need of the sign-in is selected before the request.
 * Failures are shown and not thrown on, so a caller has to look at the state to learn whether the
 * user is in. The authenticated mark is set last, when no earlier step has thrown.
 */
import { lookupLoyaltyPointsAction } from '#/AppModules/BasketModule/BasketCheckoutActions';
import { bringBackWaitingBasket } from '#/AppModules/BasketModule/Waiting/bringBackWaitingBasket';
import { makeGetOrderListAction } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { clearOrderIntervalAction } from '#/AppModules/OrderManagementModule/OrderResultActions';
import { getWalletBalanceAction } from '#/AppModules/WalletModule/WalletActions';
import { getWalletStatus } from '#/K3VBaseModule/Config/FeatureGates/FeatureGateGetters';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { getCurrentPageFromNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { UserGoneError, unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import {
  selectAccountVerified,
  selectHasUserLoggedIn,
  selectOtpPhoneNumber,
  selectUserResponse,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { watchDeparture } from '#/K3VBaseModule/Session/userChange';
import { guarded } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { setUserDetailsForCrashlytics } from '#/K3VBaseModule/Utils/DeviceActions';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { getRecentOrders } from '#/YumviaApp/HomeModule/YumviaHomeActions';
import { isAuthenticatedAction } from '../AuthActions';
import { AuthNetwork } from '../AuthNetwork';
import { finishPending } from './AfterSignIn/finishPending';
import { leadOn } from './AfterSignIn/leadOn';
import { loadAccount } from './AfterSignIn/loadAccount';
import { leaveOrderTracking, selectRedirection } from './AfterSignIn/redirection';
import { storeProfile } from './AfterSignIn/storeProfile';
import { verifyPhone } from './AfterSignIn/verifyPhone';

/** Who has just agreed to the terms is in, with what the sign-in told of him: a lost answer holds up nobody. */
function* readProfile() {
  try {
    const answer = usableRecord(yield* apiCall(AuthNetwork.makeGetProfileCall));
    // Thrown into the catch just below, so an unreadable answer can be replaced by the held
    // profile just as a failed request can.
    if (!answer) throw unreadableAnswer();
    return answer;
  } catch (failure) {
    const held = yield* select(selectUserResponse);
    // Both are needed: a profile to go on with, and a user who still counts as signed in. If the
    // failure itself ended the session, it goes on to the caller.
    if (!held || !(yield* select(selectHasUserLoggedIn))) throw failure;
    reportUnexpected(failure);
    return held;
  }
}

/** Brings the app into the signed-in state, and the user to the screen that asked for it. */
export function* makeGetProfileCall() {
  // Starts watching before the first request, so a departure during any of the waits up to the
  // check below is noticed.
  const hasUserGone = watchDeparture();
  try {
    // The number, the verification and the redirection are read now, because storing the profile
    // and the steps after it may change the state they come from.
    const phone = yield* select(selectOtpPhoneNumber);
    const verification = yield* select(selectAccountVerified);
    const redirection = yield* select(selectRedirection);
    const answer = yield* readProfile();

    // Read before leadOn can move the user, so loadAccount gets the screen on which the profile
    // reached him.
    const current = getCurrentPageFromNavigation();
    leaveOrderTracking(redirection);
    const profile = yield* storeProfile(answer, redirection);
    yield* guarded(bringBackWaitingBasket);
    yield* loadAccount(current);
    // Whoever left while his data was loading must not have his pending work finished or a screen
    // opened for him. Throwing skips the wallet, the points and the authenticated mark as well.
    if (hasUserGone()) throw new UserGoneError();
    yield* finishPending(redirection);
    yield* leadOn(redirection);
    yield* verifyPhone(phone, verification);

    if (getWalletStatus(yield* select(selectCountryBaseFeatureGateResponse)))
      yield* put(getWalletBalanceAction());
    // The basket asked for them as it opened, when nobody was signed in.
    if (yield* select(selectBasketID)) yield* put(lookupLoyaltyPointsAction());
    setUserDetailsForCrashlytics(profile);
    if (!isCustomerApp()) {
      yield* put(getRecentOrders());
      yield* put(makeGetOrderListAction());
    }
    yield* put(isAuthenticatedAction(true));
  } catch (failure) {
    // Reached by a departure too, so the order interval is cleared whichever step broke off.
    yield* put(clearOrderIntervalAction(true));
    showFailedPress(failure);
  }
}
