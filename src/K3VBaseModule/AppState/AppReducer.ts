/*
 * Holds the app-wide slice: navigation, launch, country configuration, the takeaways in play, the
 * web page's setup and a few popups. An action passes through two steps: fieldsAfter changes the
 * plain fields, then launchAfter works out the launch status from the result. Three fields follow
 * takeaways: the one opened, the same one as its list knew it, and the one that the basket belongs
 * to. Actions of the sign-in, basket, order and search modules are handled too, because they move
 * these fields. What happens to the opened takeaway and the app's name depends on the flavour.
 */
import type { AppAction } from '#/App/allActions';
import { AUTH_TYPE } from '#/AppModules/AuthModule/AuthActions';
import { BASKET_TYPE } from '#/AppModules/BasketModule/BasketActions';
import { ORDER_MANAGEMENT_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidElement, isValidString } from '#/K3VBaseModule/Utils/Guards';
import {
  getDefaultHiddenSideMenuItems,
  getDefaultVisibleSideMenuItems,
} from '#/K3VBaseModule/Utils/SideMenuItems';
import { getInitialConfigWeb } from '#/K3VBaseModule/Utils/WebPage';
import { TAKEAWAY_SEARCH_LIST_TYPE } from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import { APP_ACTION_TYPE, TYPES_CONFIG, TYPES_SIDE_MENU } from './AppActions';
import type { AppState } from './AppModels';
import { BEFORE_LAUNCH, launchAfter } from './launchStatus';
import { generateQuerySessionId } from './querySessionId';

/**
 * A function and not a constant, so the session id, the side menus and the web configuration are
 * fetched when the reducer is called without a state. Each such call generates another session id.
 */
const createInitialState = (): AppState => ({
  redirectRoute: SCREEN_OPTIONS.HOME.route_name,
  redirectParams: null,
  visibleSideMenuItems: getDefaultVisibleSideMenuItems(),
  hiddenSideMenuItems: getDefaultHiddenSideMenuItems(),
  activeMenu: SCREEN_OPTIONS.HOME.route_name,

  initAPIStatus: BEFORE_LAUNCH,
  lauchTime: null,
  appVersion: null,
  deviceUniqueID: null,
  userSessionId: generateQuerySessionId(),
  deeplinkedUrl: null,
  orderStatusListener: null,
  appStoreRatingByUser: null,
  takeawayFallbackUrl: null,

  s3ConfigResponse: null,
  manualSwitchedCountry: null,
  unsupportedCountryResponse: null,
  countryBaseFeatureGateResponse: null,
  featureGateCountryId: null,
  policyLookupResponse: null,
  language: null,

  storeConfigResponse: null,
  storeFromListResponse: null,
  prevStoreConfigResponse: null,
  selectedPostcode: null,
  googleSessionToken: null,
  bestMatchResponse: null,
  lastKnownUserLocation: null,

  appName: '',
  customerAppTown: '',
  customerAppPostCode: '',
  appThemeConfig: null,
  initialConfigWeb: getInitialConfigWeb(),
  oldCss: null,
  cssTemplate: null,
  dynamicHeaderHeight: 0,
  preRenderedStoreData: null,
  currentUrlRoute: null,
  redirectRouteFromScoialLogin: null,
  isCookiesConsentEnabled: false,
  isCookiesAccepted: false,
  themeEnabled: false,

  showQuickReviewFeedbackPopup: false,
  showMarketingBanner: false,
  enteredEmail: null,
  guestLoginData: null,
});

const textOrNull = (text: string | null | undefined) => (isValidString(text) ? text : null);

/** The customer app has one takeaway for good; the others forget the one that they left. */
const storeAfterLeaving = (state: AppState) => (isCustomerApp() ? state.storeConfigResponse : null);

/**
 * Cases that change something return a new object; an action without a case gets the very same
 * state back, on which appReducer relies to avoid needless copies.
 */
function fieldsAfter(state: AppState, action: AppAction): AppState {
  switch (action.type) {
    case TYPES_SIDE_MENU.SET_SIDE_MENU: {
      const { visibleSideMenuItems, hiddenSideMenuItems } = action.payload;
      return { ...state, visibleSideMenuItems, hiddenSideMenuItems };
    }
    case TYPES_SIDE_MENU.SET_ACTIVE_SIDE_MENU:
      return { ...state, activeMenu: action.activeMenu };
    case TYPES_SIDE_MENU.REDIRECT_ROUTE:
      return { ...state, redirectRoute: action.route, redirectParams: action.params ?? null };

    // An address that was typed before a restart would lock the next sign-up form.
    case APP_ACTION_TYPE.APP_INITIAL_SETUP_ACTION:
      // The same action also touches the launch status, in launchAfter: a wanted fallback page
      // goes back to NOT_STARTED.
      return { ...state, enteredEmail: null };
    case TYPES_CONFIG.UNSUPPORTED_COUNTRY_RESPONSE:
      return { ...state, unsupportedCountryResponse: action.payload };
    case TYPES_CONFIG.RESET_UNSUPPORTED_COUNTRY_RESPONSE:
      return { ...state, unsupportedCountryResponse: null };
    case TYPES_CONFIG.S3_CONFIG_SUCCESS:
      return { ...state, s3ConfigResponse: action.payload };
    case TYPES_CONFIG.MANUAL_COUNTRY_SWITCH:
      return { ...state, manualSwitchedCountry: action.payload };
    case TYPES_CONFIG.COUNTRY_BASE_FEATURE_GATE_SUCCESS:
      // The gates and their country id are written together, so the id can't be left over from
      // earlier gates; whatever is missing becomes null.
      return {
        ...state,
        countryBaseFeatureGateResponse: action.payload ?? null,
        featureGateCountryId: action.countryID ?? null,
      };
    case TYPES_CONFIG.POLICY_LOOKUP_SUCCESS:
      return { ...state, policyLookupResponse: action.payload };
    case TYPES_CONFIG.UPDATE_LANGUAGE_SUCCESS:
      return { ...state, language: action.language };

    case TYPES_CONFIG.SET_APP_LAUNCH_TIME:
      // The clock is read here and not carried by the action, so running the same action again
      // gives another time.
      return { ...state, lauchTime: Date.now() };
    case TYPES_CONFIG.SET_APP_VERSION:
      return { ...state, appVersion: action.version };
    case TYPES_CONFIG.SET_APP_UNIQUE_ID:
      return { ...state, deviceUniqueID: action.deviceUniqueID };
    case TYPES_CONFIG.SET_DEEPLINKED_URL:
      return { ...state, deeplinkedUrl: action.payload };
    case TYPES_CONFIG.SET_ORDER_STATUS_LISTENER:
      return { ...state, orderStatusListener: action.listenerTask };
    case TYPES_CONFIG.APP_STORE_RATING_BY_USER: {
      const { ratingStatus, appVersion } = action;
      return { ...state, appStoreRatingByUser: { ratingStatus, appVersion } };
    }

    case TYPES_CONFIG.STORE_CONFIG_SUCCESS:
      // Only the customer app is named after its takeaway: "Curry Hut" becomes appName there,
      // while a market app keeps the name of its site. Town and postcode are taken in both
      // flavours. What the payload lacks becomes empty text, so nothing of the former takeaway
      // remains in these three fields.
      return {
        ...state,
        storeConfigResponse: action.payload,
        appName: isCustomerApp() ? (action.payload?.name ?? '') : state.appName,
        customerAppTown: action.payload?.town ?? '',
        customerAppPostCode: action.payload?.postcode ?? '',
      };
    case TYPES_CONFIG.UPDATE_STORE_CONFIG_RESPONSE_FOR_VIEW_SUCCESS:
      // The list's record fills both fields for now. A later STORE_CONFIG_SUCCESS replaces only
      // storeConfigResponse, so what only the list knows, such as the distance, stays available in
      // the other.
      return {
        ...state,
        storeFromListResponse: action.payload,
        storeConfigResponse: action.payload,
      };
    case TYPES_CONFIG.PREV_STORE_CONFIG_SUCCESS:
      return { ...state, prevStoreConfigResponse: action.payload };
    case TYPES_CONFIG.GET_TEMP_PREV_STORE_CONFIG:
      // Only the opened takeaway is exchanged; the app's name, town and postcode stay as they
      // were.
      return { ...state, storeConfigResponse: action.payload };
    case TYPES_CONFIG.RESET_STORE_CONFIG:
      // The three resets reach further one by one: this one clears just the opened takeaway, the
      // next also its record from the list, and the expired basket also the basket's takeaway and
      // the postcode. In the customer app storeConfigResponse outlives all three.
      return { ...state, storeConfigResponse: storeAfterLeaving(state) };
    case TYPES_CONFIG.RESET_STORE_AND_BASKET_CONFIG:
      return {
        ...state,
        storeConfigResponse: storeAfterLeaving(state),
        storeFromListResponse: null,
      };
    case TYPES_CONFIG.RESET_EXPIRED_BASKET:
      return {
        ...state,
        storeConfigResponse: storeAfterLeaving(state),
        storeFromListResponse: null,
        prevStoreConfigResponse: null,
        selectedPostcode: null,
      };
    case BASKET_TYPE.ADD_ON_ITEM_BUTTON_TAPPED_ACTION:
      // On a slow line the cart comes long after the dish that the basket shows.
      return { ...state, prevStoreConfigResponse: action.store ?? state.prevStoreConfigResponse };
    case BASKET_TYPE.CREATE_BASKET_SUCCESS:
      // Unlike the tap on a dish, a created basket without a store clears the field.
      return { ...state, prevStoreConfigResponse: action.storeResponse ?? null };
    case AUTH_TYPE.SET_LOGOUT_ACTION:
    case BASKET_TYPE.ORDER_PLACED_SUCCESSFULLY:
    case BASKET_TYPE.RESET_BASKET:
      // All three end the basket, so no takeaway owns it any more; the opened takeaway isn't
      // touched.
      return { ...state, prevStoreConfigResponse: null };
    case ORDER_MANAGEMENT_TYPE.BRING_BACK_BASKET:
      // The saved fields are laid over the present ones, so a field that the saved part lacks
      // keeps its current value.
      return { ...state, ...action.payload.appState };
    case TYPES_CONFIG.TAKEAWAY_FALL_BACK:
      return { ...state, takeawayFallbackUrl: textOrNull(action.takeawayFallbackUrl) };

    case TAKEAWAY_SEARCH_LIST_TYPE.GET_TAKEAWAY_LIST_SUCCESS:
      // Postcodes are kept in upper case: "yo1 7hh" is stored as "YO1 7HH". A search without one
      // returns the state unchanged and so keeps the last postcode.
      return isValidElement(action.selectedPostcode)
        ? { ...state, selectedPostcode: action.selectedPostcode.toUpperCase() }
        : state;
    case TYPES_CONFIG.UPDATE_GOOGLE_SESSION_TOKEN:
      return { ...state, googleSessionToken: action.googleSessionToken };
    case TYPES_CONFIG.UPDATE_BEST_MATCH_RESPONSE:
      // Any falsy answer is stored as null, not just a missing one.
      return { ...state, bestMatchResponse: action.bestMatchResponse || null };
    case TYPES_CONFIG.SAVE_USER_LAST_KNOWN_LOCATION:
      return { ...state, lastKnownUserLocation: action.payload };

    case TYPES_CONFIG.GET_INITIAL_CONFIG_WEB:
      // The counterpart of STORE_CONFIG_SUCCESS: here the customer app keeps its name and the
      // others take that of the site. Town and postcode are written by both actions, so the later
      // one counts.
      return {
        ...state,
        initialConfigWeb: action.payload.result,
        appName: isCustomerApp() ? state.appName : (action.payload.appName ?? ''),
        customerAppTown: action.payload.town ?? '',
        customerAppPostCode: action.payload.postCode ?? '',
      };
    case TYPES_CONFIG.APP_CONFIG_SUCCESS:
      return { ...state, appThemeConfig: action.payload };
    case TYPES_CONFIG.GET_CSS_TEMPLATE:
      return { ...state, cssTemplate: action.payload };
    case TYPES_CONFIG.GET_OLD_CSS:
      return { ...state, oldCss: action.payload };
    case TYPES_CONFIG.SET_HEADER_HEIGHT:
      return { ...state, dynamicHeaderHeight: action.payload };
    case TYPES_CONFIG.GET_PRE_RENDERED_STORE:
      return { ...state, preRenderedStoreData: action.payload };
    case TYPES_CONFIG.SET_CURRENT_URL_ROUTE:
      return { ...state, currentUrlRoute: action.payload };
    case TYPES_CONFIG.GET_CURRENT_ROUTE_URL:
      // Keeps the route to return to after a social sign-in; despite the action's name,
      // currentUrlRoute is set by the case SET_CURRENT_URL_ROUTE.
      return { ...state, redirectRouteFromScoialLogin: action.prevRoute };
    case TYPES_CONFIG.SET_IS_COOKIES_CONSENT_ENABLED:
      return { ...state, isCookiesConsentEnabled: action.payload };
    case TYPES_CONFIG.SET_IS_COOKIES_ACCEPTED:
      return { ...state, isCookiesAccepted: action.payload };
    case TYPES_CONFIG.SET_THEME:
      return { ...state, themeEnabled: action.payload };

    case TYPES_CONFIG.SHOW_QUICK_REVIEW_FEEDBACK_POPUP:
      return { ...state, showQuickReviewFeedbackPopup: action.show };
    case TYPES_CONFIG.SHOW_MARKETING_BANNER:
      return { ...state, showMarketingBanner: action.payload };
    case TYPES_CONFIG.ENTERED_EMAIL:
      return { ...state, enteredEmail: action.payload };
    case TYPES_CONFIG.SET_GUEST_LOGIN_DATA:
      return { ...state, guestLoginData: action.payload };
    default:
      return state;
  }
}

export function appReducer(state = createInitialState(), action: AppAction): AppState {
  const next = fieldsAfter(state, action);
  // Every action gets here, including those that fieldsAfter has no case for, such as the app's
  // launch results.
  const initAPIStatus = launchAfter(next.initAPIStatus, action);
  // The status can be an object, as with a fallback page and its URL, and is compared by identity.
  // When launchAfter hands back the same one, next goes out uncopied, so an action that changes
  // nothing returns the original state.
  return initAPIStatus === next.initAPIStatus ? next : { ...next, initAPIStatus };
}
