/*
 * Keeps the auth state: the sign-in answer on hold, loading flags, consents, sign-in link details
 * and the keys to a guest's orders. Each case returns a copy with the changed fields, so the old
 * state is never altered. It also listens to profile, basket and app actions, because those start
 * or end steps of signing in. Signing out takes two steps, and only the later one,
 * SET_LOGOUT_ACTION, clears the state here.
 */
import type { AppAction } from '#/App/allActions';
import { BASKET_TYPE } from '#/AppModules/BasketModule/BasketActions';
import { PROFILE_TYPE } from '#/AppModules/ProfileModule/ProfileActions';
import { APP_ACTION_TYPE } from '#/K3VBaseModule/AppState/AppActions';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { AUTH_TYPE } from './AuthActions';
import type { AuthState } from './AuthModels';

/**
 * Shared by the initial state, the app's setup and RESET_LOGIN_LOADING, so a new flag of this kind
 * belongs here to be cleared in all three.
 */
const NOT_LOADING = { signUpLoading: false, loginLoading: false, socialLoginLoading: false };

const initialState: AuthState = {
  ...NOT_LOADING,
  bulkUpdateConsentSuccess: null,
  updateConsentSuccess: null,
  wantedConsent: null,
  consumerPromotionResponse: null,
  profileResponseWithoutConsent: null,
  consentId: null,
  registerError: false,
  otpPhoneNumber: null,
  accountVerified: null,
  accountLookupLoading: false,
  resendLink: false,
  showProfileLoading: false,
  isExistingEmail: null,
  loader: false,
  isAuthenticated: false,
  loginType: '',
  resetPassword: null,
  redirection: true,
  guestUser: false,
  magicLinkButtonTapTime: null,
  magicLinkExpiryDetails: null,
  magicLinkToken: null,
  isLoginLinkAuth: null,
  loginErrorMessage: null,
  guestUserToken: null,
  guestOrders: [],
  guestUserTokenFromRoute: null,
};

export function authReducer(state = initialState, action: AppAction): AuthState {
  switch (action.type) {
    case AUTH_TYPE.PROFILE_SUCCESS_WITHOUT_CONSENT:
      return { ...state, profileResponseWithoutConsent: action.payload };
    case AUTH_TYPE.MIGRATION_PROCESS_WITHOUT_CONSENT: {
      const { accessToken, refreshToken } = action.payload;
      // Without an answer on hold the inner spread adds nothing, and the result holds the two
      // tokens alone. The tokens come after the spread, so they replace older ones.
      return {
        ...state,
        profileResponseWithoutConsent: {
          ...state.profileResponseWithoutConsent,
          access_token: accessToken,
          refresh_token: refreshToken,
        },
      };
    }
    // Not later: a launch that ends in between would leave the user a guest with an account.
    case PROFILE_TYPE.GET_PROFILE_SUCCESS:
      return { ...state, guestUser: false };
    case AUTH_TYPE.IS_AUTHENTICATED:
      return { ...state, isAuthenticated: action.payload };
    case AUTH_TYPE.UPDATE_LOGIN_TYPE:
      return { ...state, loginType: action.payload };
    case AUTH_TYPE.REDIRECTION:
      return { ...state, redirection: action.redirection };
    case AUTH_TYPE.NOT_AGREED_GDPR_ACTION:
    case AUTH_TYPE.SET_LOGOUT_ACTION:
      // Everything goes, guest orders and link times included, and redirection is true again. A
      // value that should outlast a sign-out has to be carried over here.
      return initialState;

    case APP_ACTION_TYPE.APP_INITIAL_SETUP_ACTION:
      // Turns off what belongs to a request or look-up of an earlier run, while tokens, guest
      // orders and link times stay.
      return {
        ...state,
        ...NOT_LOADING,
        loader: false,
        showProfileLoading: false,
        accountVerified: null,
        isExistingEmail: null,
      };
    case AUTH_TYPE.RESET_LOGIN_LOADING:
      return { ...state, ...NOT_LOADING };
    case AUTH_TYPE.START_SOCIAL_LOGIN_LOADING:
      return { ...state, socialLoginLoading: true };
    case AUTH_TYPE.STOP_SOCIAL_LOGIN_LOADING:
      return { ...state, socialLoginLoading: false };
    case AUTH_TYPE.START_LOGIN_LOADING:
      return { ...state, loginLoading: true };
    case AUTH_TYPE.STOP_LOGIN_LOADING:
      return { ...state, loginLoading: false };
    case AUTH_TYPE.START_SIGN_UP_LOADING:
      return { ...state, signUpLoading: true };
    case AUTH_TYPE.STOP_SIGN_UP_LOADING:
      return { ...state, signUpLoading: false };
    case PROFILE_TYPE.PROFILE_SHOW_PROGRESS:
      return { ...state, showProfileLoading: action.status };

    case AUTH_TYPE.REGISTER_ERROR:
      return { ...state, registerError: action.registerError };
    case AUTH_TYPE.POST_LOGIN_ERROR:
      // The payload may be undefined, as resetLoginErrorMessage sends it, but the state allows
      // only a text or null.
      return { ...state, loginErrorMessage: action.payload ?? null };
    case AUTH_TYPE.RESET_ERROR_MESSAGE:
      return { ...state, resetPassword: action.payload };
    case AUTH_TYPE.RESET_EMAIL_SUCCESS:
    case AUTH_TYPE.RESEND_EMAIL_SUCCESS:
      return { ...state, resendLink: action.payload };
    case AUTH_TYPE.POST_EMAIL_LOOKUP:
      // The former answer is dropped at once, so a result for one address can't be taken for that
      // of the next while the loader runs.
      return { ...state, isExistingEmail: null, loader: true };
    case AUTH_TYPE.POST_EMAIL_LOOKUP_RESPONSE:
      // Null, from resetEmailExistingAction, stops the loader as well.
      return { ...state, isExistingEmail: action.payload, loader: false };

    case AUTH_TYPE.OTP_PHONE_NUMBER:
      return { ...state, otpPhoneNumber: action.payload };
    case AUTH_TYPE.ACCOUNT_VERIFIED:
      return { ...state, accountVerified: action.payload };
    case BASKET_TYPE.LOOKUP_ACCOUNT_VERIFY:
      return { ...state, accountLookupLoading: true };
    case AUTH_TYPE.ACCOUNT_LOOKUP_ENDED:
      return { ...state, accountLookupLoading: false };
    case AUTH_TYPE.CHANGE_ACCOUNT_VERIFIED:
      // The flag is a text, as LooseFlag allows, so a plain truthiness test would take 'false' for
      // true. If accountVerified is null, the result is just { verify: 'false' }.
      return { ...state, accountVerified: { ...state.accountVerified, verify: 'false' } };

    case AUTH_TYPE.BULK_UPDATE_CONSENT_SUCCESS:
      return { ...state, bulkUpdateConsentSuccess: action.payload };
    case AUTH_TYPE.UPDATE_EMAIL_CONSENT:
    case AUTH_TYPE.UPDATE_SMS_CONSENT:
    case AUTH_TYPE.UPDATE_NOTIFICATION_CONSENT:
      // One field serves all three consents, so a second change replaces the first one. With
      // 'OPT-IN' isOn is true, with 'OPT-OUT' it is false.
      return { ...state, wantedConsent: { key: action.key, isOn: action.action === 'OPT-IN' } };
    case AUTH_TYPE.UPDATE_CONSENT_SUCCESS: {
      // A result of true or false settles the change and lets go of the wanted position. Null only
      // clears an old result, so a change that is still being saved keeps its entry.
      const wantedConsent = action.payload === null ? state.wantedConsent : null;
      return { ...state, updateConsentSuccess: action.payload, wantedConsent };
    }
    case AUTH_TYPE.CONSUMER_PROMOTION_SUCCESS:
      return { ...state, consumerPromotionResponse: action.payload };
    case AUTH_TYPE.CONSENT_ID:
      return { ...state, consentId: action.payload };

    case AUTH_TYPE.GUEST_USER:
      return { ...state, guestUser: action.guestLogin };
    case PROFILE_TYPE.SAVE_GUEST_PROFILE:
      return { ...state, guestUser: true };
    case AUTH_TYPE.RESET_GUEST_USER:
      return { ...state, guestUser: false };
    case AUTH_TYPE.SET_GUEST_USER_TOKEN:
      // Replaces the list rather than adding to it, so the action has to bring every order that is
      // to stay.
      return { ...state, guestUserToken: action.token, guestOrders: action.orders };
    case AUTH_TYPE.NOTE_GUEST_ORDER: {
      const { token, underWayUntil } = action;
      // Finds the order by its key, not by its id. An unknown key changes no order.
      const guestOrders = state.guestOrders.map((order) =>
        order.token === token ? { ...order, underWayUntil } : order,
      );
      return { ...state, guestOrders };
    }
    case AUTH_TYPE.KEEP_GUEST_KEY: {
      // Matches by id through isSameId, because the action's id is a LooseNumber or missing while
      // the stored one is a string. An order once marked stays marked until the list is replaced
      // or cleared.
      const guestOrders = state.guestOrders.map((order) =>
        isSameId(order.orderId, action.orderId) ? { ...order, mayBePlaced: true } : order,
      );
      return { ...state, guestOrders };
    }
    case AUTH_TYPE.SET_GUEST_USER_TOKEN_FROM_ROUTE:
      return { ...state, guestUserTokenFromRoute: action.token };
    case AUTH_TYPE.RESET_GUEST_USER_TOKEN:
      // The link's token goes too, so no key to an order is left behind.
      return { ...state, guestUserToken: null, guestOrders: [], guestUserTokenFromRoute: null };

    case AUTH_TYPE.MAGIC_LINK_BUTTON_TAP_TIME:
      return { ...state, magicLinkButtonTapTime: action.payload };
    case AUTH_TYPE.MAGIC_LINK_EXPIRY_DETAILS:
      return { ...state, magicLinkExpiryDetails: action.payload };
    case AUTH_TYPE.MAGIC_LINK_TOKEN:
      return { ...state, magicLinkToken: action.payload };
    case AUTH_TYPE.LOGIN_LINK_AUTH:
      return { ...state, isLoginLinkAuth: action.payload };
    default:
      // The same object comes back for actions of other modules, so comparing references shows
      // that nothing has changed.
      return state;
  }
}
