import { createSelector } from 'reselect';
import type { RootState } from '#/App/rootReducer';
import { FIRST_LANGUAGE } from '../Localization/LocalizationStrings';
import { selectRefreshToken } from '../Session/SessionSelectors';
import { SESSION_EXPIRE_BEFORE_CHECK } from '../Session/sessionTimes';
import { addTimeDeviceMoment } from '../Utils/Dates';
import { isValidElement, isValidString } from '../Utils/Guards';
import { withTyped } from './typedProfile';

const selectSavedProfile = (state: RootState) => state.profileState.profileResponse;

/** As the profile's form shows it: what was typed stays there until it is saved or dropped. */
export const selectTypedProfile = createSelector(
  [selectSavedProfile, (state: RootState) => state.profileState.unsavedProfile],
  withTyped,
);

/** The user's profile, with what is on its way to the service, but nothing else that isn't saved. */
export const selectUserResponse = (state: RootState) =>
  state.profileState.unsavedProfile?.state === 'SENDING'
    ? selectTypedProfile(state)
    : selectSavedProfile(state);

export const selectProfileResponseState = selectUserResponse;

/** The profile of a sign-in whose consents are still to be given. */
export const selectUserResponseWithoutConsent = (state: RootState) =>
  state.authState.profileResponseWithoutConsent;

export const selectDefaultPaymentMode = (state: RootState) =>
  selectUserResponse(state)?.default_payment_mode;

export function selectUserPhoneNumber(state: RootState) {
  const phone = selectUserResponse(state)?.phone;
  return isValidString(phone) ? phone : '';
}

export const selectUserToken = (state: RootState) =>
  (selectUserResponseWithoutConsent(state) ?? selectUserResponse(state))?.api_token ?? '';

export const getUserLoggedIn = (state: RootState): boolean =>
  isValidElement(selectUserResponse(state)) && isValidString(selectRefreshToken(state));

/** A sign-in has opened a session before the terms are agreed to, and counts only after that. */
export function selectSignIn(state: RootState): 'nobody' | 'agreeing' | 'in' {
  if (getUserLoggedIn(state)) return 'in';
  return selectUserResponseWithoutConsent(state) ? 'agreeing' : 'nobody';
}

export const selectHasUserLoggedIn = getUserLoggedIn;

export const selectAccessToken = (state: RootState) => state.userSessionState.access_token;

/** The request layer has a test of its own, over a token and its expiry. */
export function isAccessTokenExpired(state: RootState): boolean {
  const { access_token, access_token_expires_in } = state.userSessionState;
  const soon = addTimeDeviceMoment(SESSION_EXPIRE_BEFORE_CHECK);
  return Boolean(access_token) && Number(access_token_expires_in) < soon;
}

export const selectAccountVerified = (state: RootState) => state.authState.accountVerified;
export const selectOtpPhoneNumber = (state: RootState) => state.authState.otpPhoneNumber;
export const selectIsGuestUser = (state: RootState) => state.authState.guestUser;
export const selectGuestUserProfile = (state: RootState) => state.profileState.guestUserProfile;
export const selectmagicLinkButtonTapTime = (state: RootState) =>
  state.authState.magicLinkButtonTapTime;

/** The key to a guest's order. A stored one must not stand before the orders of whoever signed in. */
export const selectGuestUserToken = (state: RootState) =>
  state.authState.guestUserTokenFromRoute ??
  (getUserLoggedIn(state) ? null : state.authState.guestUserToken) ??
  null;

/** A guest's latest order, as long as it goes on. For a press: it goes by the clock, too. */
export const selectGuestOrderUnderWay = (state: RootState) =>
  getUserLoggedIn(state)
    ? undefined
    : state.authState.guestOrders.find(({ underWayUntil = 0 }) => underWayUntil > Date.now());

export function selectGuestLoginData(state: RootState) {
  const { guestLoginData } = state.appState;
  return isValidString(guestLoginData) ? guestLoginData : null;
}

export const selectEnteredEmail = (state: RootState) => state.appState.enteredEmail;

// Where to return after a sign-in

export const selectRedirectScreen = (state: RootState) => state.appState.redirectRoute;
export const selectRedirectParams = (state: RootState) => state.appState.redirectParams;

export const selectMobileAuthRedirection = (state: RootState) => ({
  redirectScreen: selectRedirectScreen(state),
  redirectParams: selectRedirectParams(state),
});

export const selectPrevRouteURLName = (state: RootState) =>
  state.appState.redirectRouteFromScoialLogin;

export function selectPrevRouteURLData(state: RootState) {
  const route = selectPrevRouteURLName(state);
  return { prevRouteURLName: route?.name, prevRouteURLparams: route?.params };
}

// Language

export const selectLanguage = (state: RootState) => state.appState.language;

export function selectLanguageKey(state: RootState): string {
  const code = selectLanguage(state)?.code;
  return isValidString(code) ? code : FIRST_LANGUAGE;
}

export const getLanguageCode = (state: RootState): string => selectLanguage(state)?.code ?? 'en';

export const getSpanishLanguage = (state: RootState): boolean =>
  selectLanguage(state)?.code === 'es';
export const selectIsSpanishLanguage = getSpanishLanguage;

export const getEnglishLanguage = (state: RootState): boolean =>
  selectLanguage(state)?.code?.includes('en') ?? false;
export const selectIsEnglishLanguage = getEnglishLanguage;

// Launch and records of the app

export const selectInitAPIStatus = (state: RootState) => state.appState.initAPIStatus.status;
export const selectPolicyLookupResponse = (state: RootState) => state.appState.policyLookupResponse;
export const selectSearchedPostcode = (state: RootState) => state.appState.selectedPostcode;
export const selectGoogleSessionToken = (state: RootState) => state.appState.googleSessionToken;
export const selectDeviceUniqueId = (state: RootState) => state.appState.deviceUniqueID;
export const selectBestMatchResponse = (state: RootState) => state.appState.bestMatchResponse;
export const selectThemeEnabled = (state: RootState) => state.appState.themeEnabled;
export const selectEnvConfig = (state: RootState) => state.envConfigState.envConfigData;
export const selectCountryList = (state: RootState) => state.landingState.countryList;

// The web site

export const selectInitialConfigWeb = (state: RootState) => state.appState.initialConfigWeb;
const selectSite = (state: RootState) => selectInitialConfigWeb(state)?.franchise;
export const selectAppConfig = (state: RootState) => selectSite(state)?.name;
export const selectClientType = (state: RootState) => selectSite(state)?.clientType;
export const selectBusinessType = (state: RootState) => selectSite(state)?.businessType;
export const selectInitialConfigWebHost = (state: RootState) => selectSite(state)?.domain;
export const selectTrustPilotUrl = (state: RootState) =>
  selectInitialConfigWeb(state)?.trustPilotUrl;
export const selectAppThem = (state: RootState) => selectInitialConfigWeb(state)?.colors;
export const selectCustomerWebCSS = (state: RootState) => state.appState.cssTemplate;
export const selectOldCSS = (state: RootState) => state.appState.oldCss;
export const currentUrlRoute = (state: RootState) => state.appState.currentUrlRoute;
export const isCookiesAcceptedFlag = (state: RootState) => state.appState.isCookiesAccepted;
