import { fork } from 'typed-redux-saga';
import { selectCartItems } from '#/AppModules/BasketModule/BasketSelectors';
import { clearOrderIntervalAction } from '#/AppModules/OrderManagementModule/OrderResultActions';
import { openSupport } from '#/AppModules/SupportModule/Utils/openSupport';
import { updateCurrentRouteURL } from '#/K3VBaseModule/AppState/StartupActions';
import {
  getCurrentPageWithoutModalFromNavigation,
  handleNavigation,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { isRouteName, SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { resetStackAndNavigateToTakeawayList } from '#/YumviaApp/TakeawayListModule/Workers/backToList';
import { isSocialLogin } from '../../Utils/isSocialLogin';
import { guestCheckoutCall } from './guestCheckoutCall';
import { openBasketPage } from './openBasketPage';
import { isFromTracking, type Redirection } from './redirection';

const BASKET = SCREEN_OPTIONS.BASKET.route_name;
const CHECKOUT = SCREEN_OPTIONS.CHECKOUT.route_name;
const GROUP_ORDERING = SCREEN_OPTIONS.GROUP_ORDERING.route_name;

const open = (screen: string | undefined, params: object) => {
  if (isRouteName(screen)) handleNavigation(screen, params);
};

/** The account took its time to load: a sheet that was opened on the page meanwhile stays open. */
function backTo(page: typeof BASKET | typeof CHECKOUT) {
  if (getCurrentPageWithoutModalFromNavigation() !== page) handleNavigation(page);
}

function* backToBasket(hasCart: boolean) {
  const { loginType } = (yield* select()).authState;
  if (!hasCart) yield* fork(guestCheckoutCall);
  else if (isWeb() && isSocialLogin(loginType)) yield* openBasketPage();
  else setTimeout(() => backTo(BASKET));
}

/** Back to the screen on which the sign-in opened, or on with what is in the basket. */
function* goBackTo(redirection: Redirection) {
  const { redirectScreen, prevRouteURLName, prevRouteURLparams } = redirection;
  const hasCart = (yield* select(selectCartItems)).length > 0;
  if (redirectScreen === BASKET) {
    yield* backToBasket(hasCart);
  } else if (hasCart) {
    backTo(redirectScreen === CHECKOUT ? CHECKOUT : BASKET);
  } else if (isWeb() && isCustomerApp()) {
    yield* put(clearOrderIntervalAction(true));
    handleNavigation(SCREEN_OPTIONS.MENU_SCREEN.route_name);
  } else if (isFromTracking(redirection) && !isCustomerApp()) {
    yield* resetStackAndNavigateToTakeawayList();
  } else {
    // On a phone that screen still lies below the sign-in, which is gone now.
    if (isWeb()) open(prevRouteURLName, { ...prevRouteURLparams });
    yield* put(updateCurrentRouteURL(null));
  }
}

/** Takes the user who has just signed in to the screen that asked for it. */
export function* leadOn(redirection: Redirection) {
  const { redirectScreen, redirectParams, prevRouteURLName } = redirection;
  // The page of a group order has been opened already.
  if (redirectScreen === GROUP_ORDERING) return;
  if (redirectParams) {
    if (!redirectParams.isFromVerifiedUser) open(redirectScreen, redirectParams);
    // Support that was asked for before the sign-in.
    openSupport(redirectParams.module, yield* select());
  } else if (isValidElement(prevRouteURLName)) {
    yield* goBackTo(redirection);
  } else {
    const showUpdatePhoneNumber = redirectScreen === SCREEN_OPTIONS.PROFILE.route_name;
    open(redirectScreen, { showUpdatePhoneNumber, loginSuccess: true });
  }
}
