/*
 * Builds the plain actions through which sagas and screens talk to the auth state, each with a
 * type from one table. Several creators share a type and differ only in their flags, as the ways
 * of signing out do, while others are shorthands that call a neighbour with null or nothing. The
 * auth reducer stores most payloads as they come, so null is the usual way to clear a value. Some
 * types have no creator here, and some actions aren't handled by that reducer at all.
 */
import type { WaitingBasket } from '#/AppModules/BasketModule/Waiting/waitingBasket';
import type { LooseNumber, Missing, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import type {
  AccountVerified,
  GuestOrder,
  LinkButtonTimes,
  LinkWindow,
  SignInResponse,
} from './AuthModels';

/**
 * The literal types that "as const" keeps let a switch on action.type narrow the action to the
 * fields of its creator. Each value has to stay unique, or two cases would answer the same action.
 */
export const AUTH_TYPE = {
  POST_REGISTER: 'post_register',
  POST_LOGIN: 'post_login',
  POST_SOCIAL_LOGIN: 'post_social_login',
  POST_FORGOT_PASSWORD: 'post_forgot_password',
  POST_UPDATE_PASSWORD: 'post_update_password',
  BULK_UPDATE_CONSENT: 'bulk_update_consent',
  BULK_UPDATE_CONSENT_SUCCESS: 'bulk_update_consent_success',
  UPDATE_CONSENT: 'profile_update_consent',
  UPDATE_EMAIL_CONSENT: 'profile_email_consent',
  UPDATE_SMS_CONSENT: 'profile_sms_consent',
  UPDATE_NOTIFICATION_CONSENT: 'profile_notification_consent',
  UPDATE_CONSENT_SUCCESS: 'update_consent_success',
  CONSUMER_PROMOTION: 'consumer_promotion',
  CONSUMER_PROMOTION_SUCCESS: 'consumer_promotion_success',
  PROFILE_SUCCESS_WITHOUT_CONSENT: 'profile_success_without_consent',
  POST_LOGIN_ERROR: 'post_login_error',
  CONSENT_ID: 'consent_id',
  REGISTER_ERROR: 'register_error',
  INITIATE_LOGOUT_ACTION: 'initiate_logout_action',
  SET_LOGOUT_ACTION: 'set_logout_action',
  NOT_AGREED_GDPR_ACTION: 'not_agreed_gdpr_action',
  OTP_PHONE_NUMBER: 'otp_phone_number',
  ACCOUNT_VERIFIED: 'account_verified',
  ACCOUNT_LOOKUP_ENDED: 'account_lookup_ended',
  CHANGE_ACCOUNT_VERIFIED: 'change_account_verified',
  START_SOCIAL_LOGIN_LOADING: 'start_social_login_loading',
  STOP_SOCIAL_LOGIN_LOADING: 'stop_social_login_loading',
  START_LOGIN_LOADING: 'start_login_loading',
  STOP_LOGIN_LOADING: 'stop_login_loading',
  START_SIGN_UP_LOADING: 'start_sign_up_loading',
  STOP_SIGN_UP_LOADING: 'stop_sign_up_loading',
  RESET_LOGIN_LOADING: 'reset_login_loading',
  MIGRATION_PROCESS_WITHOUT_CONSENT: 'migration_process_without_consent',
  RESET_EMAIL_SUCCESS: 'reset_email_success',
  RESEND_EMAIL_SUCCESS: 'resend_email_success',
  RECEIVE_OFFER_UPDATE_CONSENT: 'receive_offer_update_consent',
  POST_EMAIL_LOOKUP: 'post_email_lookup',
  POST_EMAIL_LOOKUP_RESPONSE: 'post_email_lookup_response',
  HANDLE_SOCIAL_LOGIN: 'handle_social_login',
  HANDLE_SOCIAL_AUTHENTICATION: 'handle_social_authentication',
  IS_AUTHENTICATED: 'is_authenticated',
  UPDATE_LOGIN_TYPE: 'update_login_type',
  RESET_ERROR_MESSAGE: 'reset_error_message',
  GUEST_USER: 'guest_user',
  POST_GUEST_LOGIN: 'post_guest_login',
  RESET_GUEST_USER: 'reset_guest_user',
  REDIRECTION: 'redirection',
  IN_VALIDATE_ACCESS_TOKEN: 'inValidatedAccessToken',
  MAGIC_LINK_BUTTON_TAP_TIME: 'magic_link_button_tap_time',
  MAGIC_LINK_EXPIRY_DETAILS: 'magic_link_expiry_details',
  SENT_LOGIN_LINK: 'sent_login_link',
  MAGIC_LINK_TOKEN: 'magic_link_token',
  AUTH_LOGIN_LINK: 'auth_login_link',
  VERIFY_LOGIN_LINK: 'verify_login_link',
  LOGIN_LINK_AUTH: 'login_link_auth',
  NOTE_GUEST_ORDER: 'note_guest_order',
  KEEP_GUEST_KEY: 'keep_guest_key',
  SET_GUEST_USER_TOKEN: 'set_guest_user_token',
  SET_GUEST_USER_TOKEN_FROM_ROUTE: 'set_guest_user_token_from_route',
  RESET_GUEST_USER_TOKEN: 'reset_guest_user_token',
} as const;

/**
 * Only asks for the sign-out: the auth reducer has no case for this type and clears its state on
 * SET_LOGOUT_ACTION. Three more creators below send the same type with a flag that tells why, so
 * whoever handles it has to look at comesBack, fromSessionTimeout and isFromDeleteAction.
 */
export const onLogoutAction = () => ({ type: AUTH_TYPE.INITIATE_LOGOUT_ACTION });

/** The basket waits for the user, where his session ends and he hasn't signed out himself. */
export const setLogoutAction = (basket?: WaitingBasket | null) => ({
  type: AUTH_TYPE.SET_LOGOUT_ACTION,
  ...(basket && { basket }),
});

/**
 * The reducer holds the whole answer, tokens included, apart from the signed-in flag, which
 * isAuthenticatedAction sets on its own.
 */
export const profileSuccessWithoutConsentAction = (payload: SignInResponse) => ({
  type: AUTH_TYPE.PROFILE_SUCCESS_WITHOUT_CONSENT,
  payload,
});

/**
 * Carries tokens alone. The reducer writes them over access_token and refresh_token of the answer
 * it holds and keeps that answer's other fields.
 */
export const migrationProcessWithoutConsentAction = (payload: {
  readonly accessToken: string;
  readonly refreshToken: string;
}) => ({ type: AUTH_TYPE.MIGRATION_PROCESS_WITHOUT_CONSENT, payload });

export const bulkUpdateConsentSuccessAction = (payload: unknown) => ({
  type: AUTH_TYPE.BULK_UPDATE_CONSENT_SUCCESS,
  payload,
});

export const setMagicLinkButtonTapTime = (payload: LinkButtonTimes) => ({
  type: AUTH_TYPE.MAGIC_LINK_BUTTON_TAP_TIME,
  payload,
});

/**
 * Lands in the same field, resendLink, as resendEmailSuccessAction, so the later of the two wins.
 */
export const resetEmailSuccessAction = (payload: boolean) => ({
  type: AUTH_TYPE.RESET_EMAIL_SUCCESS,
  payload,
});

export const resendEmailSuccessAction = (payload: boolean) => ({
  type: AUTH_TYPE.RESEND_EMAIL_SUCCESS,
  payload,
});

export const isAuthenticatedAction = (payload: boolean) => ({
  type: AUTH_TYPE.IS_AUTHENTICATED,
  payload,
});

export const consumerPromotionSuccessAction = (payload: ServerRecord | null) => ({
  type: AUTH_TYPE.CONSUMER_PROMOTION_SUCCESS,
  payload,
});

export const setmagicLinkExpiryDetails = (payload: LinkWindow | null) => ({
  type: AUTH_TYPE.MAGIC_LINK_EXPIRY_DETAILS,
  payload,
});

export const consentIdAction = (payload: LooseNumber | null) => ({
  type: AUTH_TYPE.CONSENT_ID,
  payload,
});

/**
 * True or false ends a pending consent change, whereas null clears the last result and leaves the
 * pending change in place.
 */
export const updateConsentSuccessAction = (payload: boolean | null) => ({
  type: AUTH_TYPE.UPDATE_CONSENT_SUCCESS,
  payload,
});

export const setRegisterError = (registerError: boolean) => ({
  type: AUTH_TYPE.REGISTER_ERROR,
  registerError,
});

/**
 * The auth reducer stores the payload only; isUpdateProfile is there for other listeners of the
 * action.
 */
export const accountVerifiedAction = (
  payload: AccountVerified | null,
  isUpdateProfile?: boolean,
) => ({ type: AUTH_TYPE.ACCOUNT_VERIFIED, payload, isUpdateProfile });

/**
 * Ends the loading that BASKET_TYPE.LOOKUP_ACCOUNT_VERIFY starts. It has to follow a failed
 * look-up too, or the flag stays on.
 */
export const accountLookupEndedAction = () => ({ type: AUTH_TYPE.ACCOUNT_LOOKUP_ENDED });

/**
 * True or false is the answer of the look-up and null means that none is known. Each of the three
 * also stops the loader.
 */
export const postEmailLookupResponseAction = (payload: boolean | null) => ({
  type: AUTH_TYPE.POST_EMAIL_LOOKUP_RESPONSE,
  payload,
});

/**
 * Takes the answer back to "not known", which differs from false, where the look-up found no
 * account.
 */
export const resetEmailExistingAction = () => postEmailLookupResponseAction(null);

export const otpPhoneNumberAction = (payload: string | null) => ({
  type: AUTH_TYPE.OTP_PHONE_NUMBER,
  payload,
});

export const resetOtpPhoneNumberAction = () => otpPhoneNumberAction(null);

export const storeSocialLoginType = (payload: string | null) => ({
  type: AUTH_TYPE.UPDATE_LOGIN_TYPE,
  payload,
});

/**
 * A text is stored in resetPassword as it is, so despite the name only null clears the field.
 */
export const resetErrorAction = (payload: string | null) => ({
  type: AUTH_TYPE.RESET_ERROR_MESSAGE,
  payload,
});

export const magicLinkTokenAction = (payload: string | null) => ({
  type: AUTH_TYPE.MAGIC_LINK_TOKEN,
  payload,
});

export const loginLinkAuthAction = (payload: string | null) => ({
  type: AUTH_TYPE.LOGIN_LINK_AUTH,
  payload,
});

/**
 * A missing payload is stored as null, so calling this without an argument clears the message.
 */
export const postLoginErrorAction = (payload?: string | null) => ({
  type: AUTH_TYPE.POST_LOGIN_ERROR,
  payload,
});

export const resetLoginErrorMessage = () => postLoginErrorAction();

/**
 * The flag is stored as given. Calling this without an argument leaves guestUser undefined, which
 * is falsy but not equal to false.
 */
export const handleAsGuestAction = (guestLogin?: boolean) => ({
  type: AUTH_TYPE.GUEST_USER,
  guestLogin,
});

export const redirectionAction = (redirection: boolean) => ({
  type: AUTH_TYPE.REDIRECTION,
  redirection,
});

/**
 * Replaces the token and the whole list of orders together. Leaving out the orders empties the
 * list, so a caller that only changes the token has to pass the present orders along.
 */
export const setGuestUserTokenAction = (
  token: string | null,
  orders: readonly GuestOrder[] = [],
) => ({
  type: AUTH_TYPE.SET_GUEST_USER_TOKEN,
  token,
  orders,
});

/**
 * Kept in a field of its own, so a token from a link leaves the guest's own token and orders
 * untouched.
 */
export const setGuestUserTokenFromRoute = (token: string | null) => ({
  type: AUTH_TYPE.SET_GUEST_USER_TOKEN_FROM_ROUTE,
  token,
});

/** Tells of a guest's order, by its key, until when it goes on; 0 when it is over. */
export const noteGuestOrderAction = (token: string, underWayUntil: number) => ({
  type: AUTH_TYPE.NOTE_GUEST_ORDER,
  token,
  underWayUntil,
});

/** A guest's order may have been placed, and only the key that he holds would open it. */
export const keepGuestKeyAction = (orderId: LooseNumber | Missing) => ({
  type: AUTH_TYPE.KEEP_GUEST_KEY,
  orderId,
});

/**
 * Changes only the verify field, to the text 'false'; the other fields of accountVerified stay.
 */
export const changeOtpVerifyStatusAction = () => ({ type: AUTH_TYPE.CHANGE_ACCOUNT_VERIFIED });

export const startSocialLoginLoadingAction = () => ({ type: AUTH_TYPE.START_SOCIAL_LOGIN_LOADING });

export const stopSocialLoginLoadingAction = () => ({ type: AUTH_TYPE.STOP_SOCIAL_LOGIN_LOADING });

export const startLoginLoadingAction = () => ({ type: AUTH_TYPE.START_LOGIN_LOADING });

export const stopLoginLoadingAction = () => ({ type: AUTH_TYPE.STOP_LOGIN_LOADING });

export const startSignUpLoadingAction = () => ({ type: AUTH_TYPE.START_SIGN_UP_LOADING });

export const stopSignUpLoadingAction = () => ({ type: AUTH_TYPE.STOP_SIGN_UP_LOADING });

/**
 * Turns off the sign-up, login and social login flags at once, whichever of them was on.
 */
export const resetLoginLoadingAction = () => ({ type: AUTH_TYPE.RESET_LOGIN_LOADING });

/**
 * Clears the guest flag only; the keys to the guest's orders stay until resetGuestUserTokenAction.
 */
export const resetGuestUserAction = () => ({ type: AUTH_TYPE.RESET_GUEST_USER });

/**
 * Drops both guest tokens and all the guest orders, and leaves the guest flag as it is.
 */
export const resetGuestUserTokenAction = () => ({ type: AUTH_TYPE.RESET_GUEST_USER_TOKEN });

/**
 * Has the same effect on the auth state as setLogoutAction: everything goes back to its initial
 * value.
 */
export const onNotAgreedGDPRAction = () => ({ type: AUTH_TYPE.NOT_AGREED_GDPR_ACTION });

/** With his new password the user signs in anew, and goes on with his basket. */
export const signInAnewAction = () => ({
  type: AUTH_TYPE.INITIATE_LOGOUT_ACTION,
  comesBack: true,
});

/**
 * The auth reducer doesn't react to this one, so dispatching it leaves the auth state as it was.
 */
export const invalidateAccessTokenAction = (accessToken?: string | null) => ({
  type: AUTH_TYPE.IN_VALIDATE_ACCESS_TOKEN,
  accessToken,
});

/** The back end has ended the session itself. */
export const sessionTimeoutAction = (accessToken?: string | null) => ({
  type: AUTH_TYPE.INITIATE_LOGOUT_ACTION,
  fromSessionTimeout: true,
  accessToken,
});

/** The account is gone, and its token with it. */
export const deletedAccountLogoutAction = () => ({
  type: AUTH_TYPE.INITIATE_LOGOUT_ACTION,
  isFromDeleteAction: true,
});
