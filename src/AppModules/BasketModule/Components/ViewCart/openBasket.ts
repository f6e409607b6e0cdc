/*
 * Decides where a press on the basket's bar leads: to the basket, to a recommendation first, to
 * the sign-in, or to a message that the takeaway is closed. openBasket first tidies up what an
 * earlier visit left, then reads the state once and picks the way by who is ordering. Those who
 * may go on pass through proceed, which chooses the page and how it is opened. The selectors work
 * on the state they are given, so a dispatch that should count must come before that state is
 * read.
 */
import type { AppStore } from '#/App/createAppStore';
import type { RootState } from '#/App/rootReducer';
import { routePlace } from '#/AppModules/MenuModule/Utils/routePlace';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { slotValidationAction } from '#/AppModules/PreorderModule/PreorderActions';
import { selectTakesForLater } from '#/AppModules/PreorderModule/PreorderSelectors';
import { resetAllGuestDetailsAction } from '#/AppModules/ProfileModule/ProfileActions';
import {
  cancelFetchUpsellableCategoriesFroItem,
  increaseUpsellBasketRecommendation,
} from '#/AppModules/UpsellingModule/UpsellingActions';
import {
  selectBasketUpsellRecommendation,
  selectBasketUpsellRecommendationCount,
  selectCartItemMap,
  selectShowUpsellPopup,
  selectupsellBasketFrequency,
  selectupsellBasketMaxCountPerOrder,
} from '#/AppModules/UpsellingModule/UpsellingSelectors';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import {
  redirectRouteAction,
  setPrevToCurrentStoreAction,
} from '#/K3VBaseModule/AppState/StartupActions';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import {
  getCurrentPageFromNavigation,
  handleNavigation,
  handleReplace,
  navigateAbove,
} from '#/K3VBaseModule/Navigation/NavigationService';
import {
  selectDineInQuickOrder,
  selectFranchiseGuestLginEnabled,
} from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import {
  selectCountryBaseFeatureGateResponse,
  selectTakeawayStatusCheckOnViewBasket,
} from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectBasketStoreID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import {
  isBasketTakeAwayOpenSelector,
  isTakeAwayOpenSelector,
} from '#/K3VBaseModule/Selectors/StoreAvailabilitySelectors';
import {
  selectBasketStoreConfig,
  selectStoreConfigResponse,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import {
  selectGuestUserProfile,
  selectHasUserLoggedIn,
  selectIsGuestUser,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isEmptyObject, isSameId, isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { takeawayListClickAction } from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import { takesPreordersFor } from '#/YumviaApp/TakeawayListModule/Utils/takeawayStatus';
import { selectIsGuestParticipant } from '../../BasketGroupSelectors';
import { getInstantCheckoutEnabledStatus, selectStoreOfBasket } from '../../BasketPaymentSelectors';
import { createCustomClosedMessage } from '../../Utils/closedTexts';
import { isGuestCheckoutEnabled } from '../../Utils/customers';
import { findLimitExceedOrNot, getRecommendationItems } from '../../Utils/recommendations';
import { selectIsOtherShown } from '../../Utils/selectIsOtherShown';
import { skipStoreOpenStatus } from '../../Utils/storeStatus';

/** Where the bar stands decides where it leads. */
export interface BarHost {
  /** A list of takeaways: the basket opens above its own takeaway's menu. */
  readonly handleBasketNavigation?: boolean;
  /** The search of the menu, which gives way to the basket. */
  readonly handleSearchNavigation?: boolean;
}

/** An earlier order was one of a guest, and guests may order no longer. */
function forgetGuest({ dispatch, getState }: AppStore) {
  // Whether guests may order is asked of the takeaway that is shown and of the franchise's
  // setting. Nothing is dispatched unless there is both a guest and a profile to forget.
  const state = getState();
  const mayStay = isGuestCheckoutEnabled({
    isFranchiseGuestLoginEnabled: Boolean(selectFranchiseGuestLginEnabled(state)),
    isCustomerGuestLoginEnabled: selectStoreConfigResponse(state)?.GUEST_CHECKOUT,
  });
  if (!mayStay && selectIsGuestUser(state) && selectGuestUserProfile(state))
    dispatch(resetAllGuestDetailsAction());
}

/** While another takeaway is shown, only the basket's own record tells of it. */
function takesForLater(state: RootState): boolean {
  // Null when the basket's own takeaway is the one shown, or when no record of it is kept; the
  // selector for the current takeaway answers then. One order type that can be ordered ahead is
  // enough.
  const ofBasket = selectIsOtherShown(state) ? selectBasketStoreConfig(state) : null;
  return [ORDER_TYPE.DELIVERY, ORDER_TYPE.COLLECTION].some((orderType) =>
    ofBasket ? takesPreordersFor(ofBasket, orderType) : selectTakesForLater(state, orderType),
  );
}

/**
 * Any one reason is enough: a customer app with no takeaway loaded yet, a feature gate that skips
 * the check, a takeaway that is open, or one that takes orders for later.
 */
function takesOrders(state: RootState): boolean {
  const shownId = selectStoreConfigResponse(state)?.id;
  // The opening state must be that of the basket's takeaway, which isn't always the one on the
  // screen.
  const isOpen = selectIsOtherShown(state)
    ? isBasketTakeAwayOpenSelector(state)
    : isTakeAwayOpenSelector(state);
  return (
    (isCustomerApp() && !isValidElement(shownId)) ||
    skipStoreOpenStatus(selectCountryBaseFeatureGateResponse(state)) ||
    Boolean(isOpen) ||
    takesForLater(state)
  );
}

function closedMessage(state: RootState): string {
  // Without a known takeaway both texts are undefined, and the message is made without them.
  const { online_closed_message, online_msg } = selectStoreOfBasket(state) ?? {};
  return createCustomClosedMessage({ online_closed_message, online_msg });
}

/** The basket comes to lie above its own takeaway's menu, and that above the list. */
function openAboveMenu({ dispatch, getState }: AppStore) {
  const state = getState();
  const ofBasket = selectBasketStoreConfig(state);
  // Taken before the dispatches below, which change the current takeaway; afterwards the
  // comparison would no longer tell which one had been shown.
  const shownId = selectStoreConfigResponse(state)?.id;
  dispatch(takeawayListClickAction(ofBasket));
  // Needed just when the list was opened after another takeaway's menu. With the same one there is
  // nothing to switch.
  if (!isSameId(shownId, ofBasket?.id)) dispatch(setPrevToCurrentStoreAction(ofBasket));
  const menu = { isFromReOrder: false, isFromCartIcon: true, ...routePlace(ofBasket) };
  // Both pages go in one call, so that going back from the basket finds its menu.
  navigateAbove([
    { name: 'menu_screen', params: menu },
    { name: 'basket', params: { isFromReOrder: false } },
  ]);
}

/**
 * The recommended dishes are weighed against what the cart holds, and with none left the basket
 * opens directly.
 */
const hasRecommendations = (state: RootState): boolean =>
  selectShowUpsellPopup(state) &&
  getRecommendationItems(selectBasketUpsellRecommendation(state) ?? [], selectCartItemMap(state))
    .length > 0;

function proceed(store: AppStore, { handleBasketNavigation, handleSearchNavigation }: BarHost) {
  const state = store.getState();
  // If no record of the basket's takeaway is kept, there is no menu to put below, and the usual
  // way is taken.
  if (handleBasketNavigation && selectBasketStoreConfig(state)) {
    openAboveMenu(store);
    return;
  }
  // Judged by the count before this press is added to it.
  const isLimitHit = findLimitExceedOrNot(
    selectBasketUpsellRecommendationCount(state),
    selectupsellBasketFrequency(state),
    selectupsellBasketMaxCountPerOrder(state),
  );
  // Raised on each press that gets this far, with or without a recommendation, because the
  // frequency counts the ways to the basket. With a frequency of 2 the first and third may
  // recommend, the second not.
  store.dispatch(increaseUpsellBasketRecommendation());
  const recommends = !isLimitHit && hasRecommendations(state);
  // The search is replaced, so that it doesn't wait beneath the basket on the way back.
  const open = handleSearchNavigation ? handleReplace : handleNavigation;
  open(recommends ? 'basket_recommendation_modal' : 'basket');
}

/** True for a guest who has said who he is, and at a table, where nobody is asked. */
function mayOrderSignedOut(state: RootState): boolean {
  const profile = selectGuestUserProfile(state);
  // An empty profile object doesn't count: the guest has yet to give his details.
  const isKnownGuest = selectIsGuestUser(state) && profile && !isEmptyObject(profile);
  return Boolean(isKnownGuest || selectDineInQuickOrder(state));
}

/** A press on the bar, anywhere but in the basket. */
export function openBasket(store: AppStore, host: BarHost) {
  const { dispatch, getState } = store;
  dispatch(cancelFetchUpsellableCategoriesFroItem());
  // Must run before the state is read below. A guest who may no longer order would otherwise still
  // pass as a known one.
  forgetGuest(store);
  logEvent(ANALYTICS_SCREENS.MENU, ANALYTICS_EVENTS.BASKET);
  dispatch(slotValidationAction(selectBasketStoreID(getState()), true));

  // Read after the dispatches above, and used for all the decisions that follow.
  const state = getState();
  if (selectHasUserLoggedIn(state)) {
    // The opening hours are looked at here alone, for those signed in, and then only if the
    // feature gate asks for it.
    if (!selectTakeawayStatusCheckOnViewBasket(state) || takesOrders(state)) proceed(store, host);
    else showErrorMessage(closedMessage(state));
    return;
  }
  if (mayOrderSignedOut(state)) {
    proceed(store, host);
    return;
  }
  // Remembers the basket as the page to go to. It is set before the next check, so it also stands
  // when instant checkout or a guest of a group goes straight on.
  dispatch(redirectRouteAction('basket'));
  if (getInstantCheckoutEnabledStatus(state) || selectIsGuestParticipant(state)) {
    proceed(store, host);
    return;
  }
  // Told by the name of the page: one that ends in "modal" is replaced, so that the sign-in
  // doesn't lie on top of another modal.
  const isAboveModal = getCurrentPageFromNavigation().endsWith('modal');
  (isAboveModal ? handleReplace : handleNavigation)('social_login_modal');
}
