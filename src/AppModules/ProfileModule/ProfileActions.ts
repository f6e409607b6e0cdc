/*
 * Builds the plain action objects by which the profile, guest, dine-in, saved card, referral and
 * loyalty features ask for work and hand over results. Nothing is fetched or stored here: a
 * creator gives its arguments a shape and adds a `type` from one shared table, which the
 * one-time-code actions use as well. Work that takes time is split over several types, such as one
 * to ask for the cards, one for their arrival and one for failure. A handler therefore has to
 * listen for the answer's type, not for the request's.
 */
import type { HeldLinkPayment } from '#/AppModules/QuickCheckoutModule/QuickCheckoutModels';
import type { PolicyLookup } from '#/K3VBaseModule/AppState/AppModels';
import type { ParamsOf } from '#/K3VBaseModule/Navigation/RouteTypes';
import type {
  LooseNumber,
  Missing,
  ServerRecord,
  Text,
} from '#/K3VBaseModule/Network/ServerModels';
import { SAVED_CARD_FROM_SCREEN } from './ProfileConstants';
import type {
  LoyaltyTransactionsPage,
  ProfileDetails,
  SavedCard,
  UserProfile,
} from './ProfileModels';

/**
 * `as const` keeps the values as literal types, so a check of `type` narrows an action to the
 * fields it carries. The values have to stay distinct, or a handler would take one action for
 * another. Compare with these constants instead of written-out strings, since the compiler then
 * catches a wrong name.
 */
export const PROFILE_TYPE = {
  GET_PROFILE: 'get_profile',
  GET_PROFILE_SUCCESS: 'get_profile_success',
  RESET_PROFILE_TO_LIVE_DATA: 'reset_profile_to_live_data',
  UPDATE_PROFILE: 'update_profile',
  UPDATE_PROFILE_FAILED: 'update_profile_failed',
  UPDATE_PROFILE_SAVED: 'update_profile_saved',
  UPDATE_PROFILE_LOCALLY: 'update_profile_locally',
  UPDATE_PROFILE_API_STATUS: 'update_profile_api_status',
  PROFILE_SHOW_PROGRESS: 'profile_show_progress',
  UPDATE_CONSENT_PROFILE_RESPONSE: 'update_consent_profile_response',
  POST_SEND_OTP: 'post_send_otp',
  VERIFY_OTP: 'verify_otp',
  SHOW_HIDE_VERIFY_OTP: 'show_hide_verify_otp',
  OTP_LENGTH: 'otp_length',
  VERIFY_OTP_ERROR_MSG: 'verify_otp_error_msg',
  OTP_LIMIT_EXCEEDED: 'otp_limit_exceeded',
  RESET_VERIFY_OTP_VALUES: 'reset_verify_otp_values',
  DUPLICATE_PHONE_NUMBER: 'duplicate_phone_number',
  EXPORT_DATA: 'export_data',
  DELETE_ACCOUNT: 'delete_account',
  GET_CARD_DETAILS: 'get_card_details',
  GET_CARD_DETAILS_SUCCESS: 'get_card_details_success',
  GET_CARD_DETAILS_FAILURE: 'get_card_details_failure',
  UPDATE_IS_FROM_ADD_CARD_SCREEN: 'update_is_from_add_card_screen',
  DELETE_CARD_DETAILS: 'delete_card_details',
  UPDATE_REFERRAL_CODE: 'update_referral_code',
  POST_REFERRAL_CODE: 'post_referral_code',
  UPDATE_RECENT_PBL: 'update_recent_pbl',
  RESET_PBL: 'reset_pbl',
  CHECK_IS_USER_BANNED: 'check_is_user_banned',
  SAVE_GUEST_PROFILE: 'save_guest_profile',
  RESET_GUEST_PROFILE: 'reset_guest_profile',
  RESET_ALL_GUEST_DETAILS: 'reset_all_guest_details',
  SHOW_GUEST_BUTTON_LOADER: 'show_guest_button_loader',
  HIDE_GUEST_BUTTON_LOADER: 'hide_guest_button_loader',
  UPDATE_DINE_IN_USER_PROFILE: 'update_dine_in_user_profile',
  RESET_DINE_IN_USER_PROFILE: 'reset_dine_in_user_profile',
  UPDATE_DINE_IN_USER_ID: 'update_dine_in_user_id',
  CHANGE_PASSWORD_ACTION: 'change_password_action',
  MERGE_ACCOUNT_ACTION: 'merge_account_action',
  MERGE_ACCOUNT_ACTION_CANCEL: 'merge_account_action_cancel',
  DUPLICATE_ACCOUNTS: 'duplicate_accounts',
  UPDATE_PROFILE_ID_ON_MERGE: 'update_profile_id_on_merge',
  MERGE_ACCOUNT_INITAITED: 'merge_account_initated',
  GET_LOYALTY_TRANSACTIONS: 'get_loyalty_transactions',
  GET_LOYALTY_TRANSACTIONS_SUCCESS: 'get_loyalty_transactions_success',
  LOYALTY_TRANSACTIONS_LOADER: 'loyalty_transaction_loader',
  FETCH_LOYALTY_POINTS: 'fetch_loyalty_points',
  SET_LOYALTY_POINTS: 'set_loyalty_points',
} as const;

/** The route parameters of the profile; it gets them back when saving failed. */
export type ProfileParams = ParamsOf<'profile'>;

export const getProfileAction = () => ({ type: PROFILE_TYPE.GET_PROFILE });

/** Loads the saved cards; the cart pays with them too. With a delay, one that was just added counts. */
export const getCardDetailsAction = (
  provider: string,
  fromScreen: string = SAVED_CARD_FROM_SCREEN.PROFILE,
  delayGetCardDetails = false,
) => ({ type: PROFILE_TYPE.GET_CARD_DETAILS, provider, fromScreen, delayGetCardDetails });

/**
 * Without a provider the action still has the key, holding undefined.
 */
export const deleteCardDetailsAction = (id: LooseNumber, provider?: Text) => ({
  type: PROFILE_TYPE.DELETE_CARD_DETAILS,
  id,
  provider,
});

/**
 * The arguments go by position, and the first four are all strings, so the compiler won't notice
 * an email and a phone that changed places. A later flag needs the earlier ones written out:
 * `true, false, true` after the names sets `isUpdateProfile` and `isFromReOrder` and leaves
 * `isFromPayByLink` off. `params` only rides along for whoever handles the result.
 */
export const updateProfileAction = (
  email: string,
  phone: string,
  first_name: string,
  last_name: string,
  isUpdateProfile = false,
  isFromPayByLink = false,
  isFromReOrder = false,
  params?: ProfileParams | null,
  country_code?: Text,
) => ({
  type: PROFILE_TYPE.UPDATE_PROFILE,
  email,
  phone,
  first_name,
  last_name,
  isUpdateProfile,
  isFromPayByLink,
  isFromReOrder,
  params,
  country_code,
});

/**
 * Takes its first four arguments in the same order as `deleteAccountAction`, so only the name of
 * the creator tells an export from a deletion at the call.
 */
export const exportDataAction = (
  email: Text,
  user_consent_id: LooseNumber | Missing,
  device: string,
  actionType: string,
) => ({ type: PROFILE_TYPE.EXPORT_DATA, email, user_consent_id, device, actionType });

/**
 * `isLandscapeWeb` has no default: left out, it is undefined and not false.
 */
export const deleteAccountAction = (
  email: Text,
  user_consent_id: LooseNumber | Missing,
  device: string,
  actionType: string,
  isLandscapeWeb?: boolean,
) => ({
  type: PROFILE_TYPE.DELETE_ACCOUNT,
  email,
  user_consent_id,
  device,
  actionType,
  isLandscapeWeb,
});

/** All four go as they were typed; none may stand beside `type`, where logs would take it up. */
export const changePasswordAction = (
  password: string,
  new_password: string,
  confirm_password: string,
  apiToken: Text,
) => ({
  type: PROFILE_TYPE.CHANGE_PASSWORD_ACTION,
  payload: { new_password, confirm_password, password, apiToken },
});

/**
 * Handed over as one object, so the order of the fields doesn't matter, unlike in
 * `updateProfileAction`.
 */
interface GuestDetails {
  readonly email: string;
  /**
   * May be laid out for reading; `checkUserBannedAction` keeps its digits only, so "+44 7400
   * 123456" goes on as "447400123456". A missing one stays undefined, and one without digits
   * becomes an empty string.
   */
  readonly phone?: Text;
  readonly firstName: string;
  readonly lastName: string;
  readonly isLandscapeView?: boolean;
  /** The form was opened to go on as a guest. */
  readonly isGuestLogin?: boolean;
  /** The calling code; `phone_number` is the national number, `countryISO` its region. */
  readonly country_code?: LooseNumber | Missing;
  /**
   * Goes on as it is, without the stripping that `phone` gets.
   */
  readonly phone_number?: Text;
  readonly countryISO?: Text;
}

/** Asks whether this person may order, and lets him go on as a guest. */
export const checkUserBannedAction = ({
  email,
  phone,
  firstName,
  lastName,
  isLandscapeView = false,
  isGuestLogin = false,
  country_code,
  phone_number,
  countryISO,
}: GuestDetails) => ({
  type: PROFILE_TYPE.CHECK_IS_USER_BANNED,
  email,
  phone: phone?.replace(/\D/g, ''),
  firstName,
  lastName,
  isLandscapeView,
  isGuestLogin,
  country_code,
  phone_number,
  countryISO,
});

/** Asks for the page that follows the held ones; with `refresh` for the first one, anew. */
export const getLoyaltyTransactions = (refresh = false) => ({
  type: PROFILE_TYPE.GET_LOYALTY_TRANSACTIONS,
  refresh,
});

export const fetchLoyaltyPointsAction = () => ({ type: PROFILE_TYPE.FETCH_LOYALTY_POINTS });

export const profileShowProgressAction = (status: boolean) => ({
  type: PROFILE_TYPE.PROFILE_SHOW_PROGRESS,
  status,
});

/**
 * Has no type of its own: a handler sees the same action as for a progress that was switched off
 * directly.
 */
export const resetProfileProgress = () => profileShowProgressAction(false);

/**
 * The payload has the same type as that of `getProfileSuccessAction` and
 * `updateDineInUserProfileAction`, so only `type` says whose profile it is.
 */
export const saveGuestProfileAction = (payload: UserProfile) => ({
  type: PROFILE_TYPE.SAVE_GUEST_PROFILE,
  payload,
});

/**
 * Null is allowed here, unlike for the guest and dine-in profiles, so a handler has to cope with
 * having no profile.
 */
export const getProfileSuccessAction = (payload: UserProfile | null) => ({
  type: PROFILE_TYPE.GET_PROFILE_SUCCESS,
  payload,
});

/** Shows what is being saved; an order that waits for it goes on. */
export const updateProfileLocally = (
  payload: ProfileDetails & {
    /**
     * Both flags travel inside the payload among the person's details, so storing the payload
     * whole would store them too.
     */
    readonly isUpdateProfile?: boolean;
    readonly isFromReOrder?: boolean;
  },
) => ({
  type: PROFILE_TYPE.UPDATE_PROFILE_LOCALLY,
  payload,
});

export const updateDineInUserProfileAction = (payload: UserProfile) => ({
  type: PROFILE_TYPE.UPDATE_DINE_IN_USER_PROFILE,
  payload,
});

/**
 * The text stands beside `type` as `reason`; there is no `payload` to read.
 */
export const updateProfileFailedAction = (reason: string) => ({
  type: PROFILE_TYPE.UPDATE_PROFILE_FAILED,
  reason,
});

/**
 * Carries no profile, so a handler that needs the saved details has to have them from elsewhere.
 */
export const updateProfileSavedAction = () => ({ type: PROFILE_TYPE.UPDATE_PROFILE_SAVED });

/**
 * The three parts may each be left out or null, and nothing here fills them in. `key` is either
 * one string or a list, so a handler has to tell the two apart before using it.
 */
export const updateConsentProfileResponseAction = (payload: {
  readonly key?: string | readonly LooseNumber[] | null;
  readonly value?: string | null;
  readonly policyLookupResponse?: PolicyLookup | null;
}) => ({ type: PROFILE_TYPE.UPDATE_CONSENT_PROFILE_RESPONSE, payload });

export const updateProfileAPIStatusAction = (payload: boolean) => ({
  type: PROFILE_TYPE.UPDATE_PROFILE_API_STATUS,
  payload,
});

export const loyaltyTransactionsLoaderAction = (payload: boolean) => ({
  type: PROFILE_TYPE.LOYALTY_TRANSACTIONS_LOADER,
  payload,
});

/**
 * Takes null and undefined too, so an answer without a list can be passed on as it came; the
 * reader has to provide for that.
 */
export const getCardDetailsSuccessAction = (payload: readonly SavedCard[] | null | undefined) => ({
  type: PROFILE_TYPE.GET_CARD_DETAILS_SUCCESS,
  payload,
});

/**
 * Tells only that loading failed, without the reason that `updateProfileFailedAction` carries.
 */
export const getCardDetailsFailureAction = () => ({
  type: PROFILE_TYPE.GET_CARD_DETAILS_FAILURE,
});

export const updateIsFromAddCardScreenAction = (value: boolean) => ({
  type: PROFILE_TYPE.UPDATE_IS_FROM_ADD_CARD_SCREEN,
  value,
});

/**
 * Null stands for no code, and is what `resetReferral` sends.
 */
export const updateReferralCodeAction = (referralCode: string | null) => ({
  type: PROFILE_TYPE.UPDATE_REFERRAL_CODE,
  referralCode,
});

export interface ReferralParams {
  /**
   * Must be passed, unlike `isFromSignUp`, which may be left out and then stays undefined.
   */
  readonly referralCode: Text;
  /** The basket that is ordered with it. */
  readonly order_info_id: LooseNumber | Missing;
  readonly isFromSignUp?: boolean;
}

/**
 * `type` comes after the spread, so nothing in `params` can replace it.
 */
export const postReferralCodeAction = (params: ReferralParams) => ({
  ...params,
  type: PROFILE_TYPE.POST_REFERRAL_CODE,
});

/**
 * Arrives as an ordinary update with null, so the handler of UPDATE_REFERRAL_CODE covers the reset
 * as well.
 */
export const resetReferral = () => updateReferralCodeAction(null);

/**
 * The flag has no default here, unlike in `updateProfileAction`: the caller has to say where the
 * payment comes from.
 */
export const updateRecentPblAction = (payload: HeldLinkPayment, isFromPayByLink: boolean) => ({
  type: PROFILE_TYPE.UPDATE_RECENT_PBL,
  payload,
  isFromPayByLink,
});

/**
 * Null is accepted for having no id. The id goes apart from the dine-in profile, which has its own
 * update and reset.
 */
export const updateDineInUserIDAction = (payload: string | null) => ({
  type: PROFILE_TYPE.UPDATE_DINE_IN_USER_ID,
  payload,
});

/**
 * The record is passed on whole; picking the points out of it is left to the handler.
 */
export const setLoyaltyPointsAction = (payload: ServerRecord) => ({
  type: PROFILE_TYPE.SET_LOYALTY_POINTS,
  payload,
});

/** With `refresh`, the page replaces all that are held. */
export const getLoyaltyTransactionsSuccessAction = (
  payload: LoyaltyTransactionsPage,
  refresh = false,
) => ({ type: PROFILE_TYPE.GET_LOYALTY_TRANSACTIONS_SUCCESS, payload, refresh });

/** Drops what was typed but isn't saved. */
export const resetProfiletoLiveDataAction = () => ({
  type: PROFILE_TYPE.RESET_PROFILE_TO_LIVE_DATA,
});

export const resetPBLAction = () => ({ type: PROFILE_TYPE.RESET_PBL });

/**
 * A type apart from that of `resetAllGuestDetailsAction`: a handler that listens for one of them
 * doesn't hear the other.
 */
export const resetGuestProfileAction = () => ({ type: PROFILE_TYPE.RESET_GUEST_PROFILE });

/** Forgets who orders as a guest. The page that tracks his order keeps his session. */
export const resetAllGuestDetailsAction = (fromTrackingScreen = false) => ({
  type: PROFILE_TYPE.RESET_ALL_GUEST_DETAILS,
  fromTrackingScreen,
});

export const resetDineInUserProfileAction = () => ({
  type: PROFILE_TYPE.RESET_DINE_IN_USER_PROFILE,
});

/**
 * Show and hide are two types, where the profile's progress is one type with a boolean. Sending
 * this doesn't arrange for the other, so whoever shows the loader has to see to hiding it, after a
 * failure too.
 */
export const showGuestButtonLoaderAction = () => ({ type: PROFILE_TYPE.SHOW_GUEST_BUTTON_LOADER });

export const hideGuestButtonLoaderAction = () => ({ type: PROFILE_TYPE.HIDE_GUEST_BUTTON_LOADER });
