/*
 * Holds the fixed names of the sign-in screens: login types, length limits, pop-up error codes,
 * and the ids of screens and views. The two id tables merge keys run through lowerCaseTable with
 * entries written out by hand. Values that leave the app, such as the login types, can't be
 * renamed here alone.
 */
import { lowerCaseTable } from '#/K3VBaseModule/Analytics/lowerCaseTable';
import { OUTSIDE_LINKS } from '#/K3VBaseModule/Constants/AppConstants';

/** The back end knows the ways to sign in by these names. */
export const LOGIN_TYPE = {
  APPLE: 'APPLE',
  GOOGLE: 'GOOGLE',
  FACEBOOK: 'FACEBOOK',
  EMAIL: 'EMAIL',
  MICROSOFT: 'MICROSOFT',
  GOOGLE_ONE_TAP: 'GOOGLE_ONE_TAP',
} as const;

/**
 * Taken from the keys, but it serves for the values too, since every key equals its value, as in
 * APPLE: 'APPLE'. A new entry has to keep to that.
 */
export type LoginType = keyof typeof LOGIN_TYPE;

export const LENGTH = {
  NAME_MIN_LENGTH: 2,
  NAME_MAX_LENGTH: 50,
  DEFAULT_MAX_LENGTH: 1000,
} as const;

export const AuthConstants = {
  CHECKBOX_CHECKED: 'checkbox_checked',
  PASSWORD_EYE_ICON_CLICKED: 'password_hide_eye_icon_clicked',
  CONFIRM_PASSWORD_EYE_ICON_CLICKED: 'password_open_eye_icon_clicked',
} as const;

/** Codes with which a sign-in pop-up of the web fails. */
export const FIREBASE_AUTH_ERRORS = {
  POPUP_CLOSED_BY_USER: 'auth/popup-closed-by-user',
  EXPIRED_POPUP_REQUEST: 'auth/cancelled-popup-request',
  POPUP_BLOCKED: 'auth/popup-blocked',
  NETWORK_REQUEST_FAILED: 'auth/network-request-failed',
} as const;

export const GMAIL_URL = OUTSIDE_LINKS.mailInboxes.gmail;
export const OUTLOOK_URL = OUTSIDE_LINKS.mailInboxes.outlook;

/** The route on which a sign-in link lands. */
export const EMAIL_AUTH = 'email_auth';

/**
 * The two entries after the list have values that aren't their keys in lower case: SIGN_UP_SCREEN
 * would give 'sign_up_screen' and not 'sign_up_page'. Moving them into the list would change their
 * ids.
 */
export const SCREEN_NAME = {
  ...lowerCaseTable([
    'LOGIN_SCREEN',
    'SOCIAL_LOGIN_SCREEN',
    'FORGOT_PASSWORD_SCREEN',
    'AGREEMENT_SCREEN',
    'ASSURANCE_MODAL',
    'EMAIL_VERIFY_SCREEN',
    'EMAIL_CONFIRMATION_SCREEN',
    'MAGIC_LOGIN_SCREEN',
  ]),
  SIGN_UP_SCREEN: 'sign_up_page',
  RESET_PASSWORD: 'reset_password_screen',
} as const;

/**
 * The entries written out below the list differ from their lower-cased keys, some only by a
 * capital, as in 'Forgot_password' and 'signIn_touchable'. Whatever looks a view up by its id has
 * to match that spelling. They come after the spread, so they would win over an equal key in the
 * list.
 */
export const VIEW_ID = {
  ...lowerCaseTable([
    'EMAIL_CHECKBOX',
    'SMS_CHECKBOX',
    'POLICY_CHECKBOX',
    'PRIVACY_POLICY_TEXT',
    'SIGN_UP_BUTTON',
    'FIRST_NAME_TEXT',
    'LAST_NAME_TEXT',
    'MOBILE_NUMBER_TEXT',
    'MOBILE_NUMBER_TOUCHABLE',
    'MOBILE_NUMBER_VIEW',
    'EMAIL_TEXT',
    'PASSWORD_TEXT',
    'APPLE_SIGN_IN_BUTTON',
    'GOOGLE_SIGN_IN_BUTTON',
    'FACEBOOK_SIGN_IN_BUTTON',
    'MICROSOFT_SIGN_IN_BUTTON',
    'CREATE_ACCOUNT_BUTTON',
    'BACK_BUTTON',
    'LOGIN',
    'LOGIN_BUTTON',
    'DID_NOT_RECEIVE_LINK_TEXT',
    'RESEND_BUTTON_TEXT',
    'RESET_BUTTON_TEXT',
    'POLICY_CONTENT_TEXT',
    'SAVE_CHANGES_MODAL',
    'TICK',
    'EYE_CLOSE',
    'EYE_OPEN',
    'RESEND_MESSAGE_TEXT',
    'MORE_INFO_CONTENT',
    'MORE_INFO_TEXT',
    'AGREE_BUTTON',
    'NEXT_BUTTON',
    'CLEAR_BUTTON',
    'BUTTON',
    'RESET_PASSWORD_TITLE',
    'RESET_PASSWORD_DESC',
    'RESET_PASSWORD_ERROR',
    'LOGIN_TEXT',
    'RESET_PASSWORD_TEXT',
    'OR_TEXT',
    'SIGNUP_LOGIN',
    'GUEST_PRIVACY_POLICY',
    'SOCIAL_LOGIN_SIGNIN',
    'MORE_INFO_TEXT_LINK',
  ]),
  TERMS_AND_CONDITIONS_TEXT: 'privacy_policy_terms_text',
  TERMS_OF_USE_TEXT: 'privacy_policy_terms_use_text',
  PROMOTIONS_TEXT: 'promotion_text',
  CONFIRM_PASSWORD_TEXT: 'user_confirm_password_text',
  FORGOT_PASSWORD: 'Forgot_password',
  SIGN_UP_TEXT: 'signup_text',
  MORE_CONTENT_CONTAINER: 'more_info_container',
  MORE_CONTENT_TITLE: 'more_info_title',
  MORE_CONTENT_INFO: 'more_info',
  DO_YOU_WANT_TO: 'do_you_want_to_text',
  ALREADY_ACCOUNT: 'already_account_text',
  SIGNIN_TOUCHABLE: 'signIn_touchable',
} as const;
