import type { PolicyLookup } from '#/K3VBaseModule/AppState/AppModels';
import type { LooseNumber, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { SAVED_CARD_FROM_SCREEN } from './ProfileConstants';
import type {
  LoyaltyTransactionsPage,
  PendingProfileUpdate,
  SavedCard,
  UserProfile,
} from './ProfileModels';

export const PROFILE_TYPE = {
  GET_PROFILE: 'get_profile',
  GET_PROFILE_SUCCESS: 'get_profile_success',
  GET_PROFILE_SUCCESS_LIVE_ONLY: 'get_profile_success_live_only',
  RESET_PROFILE_TO_LIVE_DATA: 'reset_profile_to_live_data',
  UPDATE_PROFILE: 'update_profile',
  UPDATE_PROFILE_FAILED: 'update_profile_failed',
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

/** With true, edits that aren't saved yet stay. */
export const getProfileAction = (updateLiveProfileDataOnly = false) => ({
  type: PROFILE_TYPE.GET_PROFILE,
  updateLiveProfileDataOnly,
});

/** Loads the saved cards; the cart pays with them too. With a delay, one that was just added counts. */
export const getCardDetailsAction = (
  provider: string,
  fromScreen: string = SAVED_CARD_FROM_SCREEN.PROFILE,
  delayGetCardDetails = false,
) => ({ type: PROFILE_TYPE.GET_CARD_DETAILS, provider, fromScreen, delayGetCardDetails });

export const profileShowProgressAction = (status: boolean) => ({
  type: PROFILE_TYPE.PROFILE_SHOW_PROGRESS,
  status,
});

export const saveGuestProfileAction = (payload: UserProfile) => ({
  type: PROFILE_TYPE.SAVE_GUEST_PROFILE,
  payload,
});

export const getProfileSuccessAction = (payload: UserProfile | null) => ({
  type: PROFILE_TYPE.GET_PROFILE_SUCCESS,
  payload,
});

export const getProfileSuccessLiveOnlyAction = (payload: UserProfile | null) => ({
  type: PROFILE_TYPE.GET_PROFILE_SUCCESS_LIVE_ONLY,
  payload,
});

export const updateProfileLocally = (payload: UserProfile) => ({
  type: PROFILE_TYPE.UPDATE_PROFILE_LOCALLY,
  payload,
});

export const updateProfileIdOnMergeAction = (payload: UserProfile) => ({
  type: PROFILE_TYPE.UPDATE_PROFILE_ID_ON_MERGE,
  payload,
});

export const updateDineInUserProfileAction = (payload: UserProfile) => ({
  type: PROFILE_TYPE.UPDATE_DINE_IN_USER_PROFILE,
  payload,
});

export const setUpdateProfileFailureAction = (
  updateProfileFailed = false,
  profileUpdateErrorMessage = '',
) => ({ type: PROFILE_TYPE.UPDATE_PROFILE_FAILED, updateProfileFailed, profileUpdateErrorMessage });

export const updateConsentProfileResponseAction = (payload: {
  readonly key?: string | readonly LooseNumber[] | null;
  readonly value?: string | null;
  readonly policyLookupResponse?: PolicyLookup | null;
}) => ({ type: PROFILE_TYPE.UPDATE_CONSENT_PROFILE_RESPONSE, payload });

export const showHideVerifyOtpAction = (
  payload: boolean,
  isUpdateProfile?: boolean,
  otpReceivedDateTime?: string | number | null,
) => ({ type: PROFILE_TYPE.SHOW_HIDE_VERIFY_OTP, payload, isUpdateProfile, otpReceivedDateTime });

export const otpLengthAction = (payload: number) => ({ type: PROFILE_TYPE.OTP_LENGTH, payload });

export const verifyOtpErrorMsgAction = (payload: string | null) => ({
  type: PROFILE_TYPE.VERIFY_OTP_ERROR_MSG,
  payload,
});

export const otpLimitExceededAction = (payload: boolean) => ({
  type: PROFILE_TYPE.OTP_LIMIT_EXCEEDED,
  payload,
});

export const updateProfileAPIStatusAction = (payload: boolean) => ({
  type: PROFILE_TYPE.UPDATE_PROFILE_API_STATUS,
  payload,
});

export const mergeAccountInitiatedAction = (payload: boolean) => ({
  type: PROFILE_TYPE.MERGE_ACCOUNT_INITAITED,
  payload,
});

export const loyaltyTransactionsLoaderAction = (payload: boolean) => ({
  type: PROFILE_TYPE.LOYALTY_TRANSACTIONS_LOADER,
  payload,
});

export const duplicatePhoneNumberAction = (fields: {
  readonly isDuplicatePhone: boolean;
  readonly showOTPConfirmModel: boolean;
  readonly isUpdateProfile: boolean;
  readonly updateProfileData?: PendingProfileUpdate | null;
}) => ({ ...fields, type: PROFILE_TYPE.DUPLICATE_PHONE_NUMBER });

export const getCardDetailsSuccessAction = (payload: readonly SavedCard[] | null | undefined) => ({
  type: PROFILE_TYPE.GET_CARD_DETAILS_SUCCESS,
  payload,
});

export const updateIsFromAddCardScreenAction = (value: boolean) => ({
  type: PROFILE_TYPE.UPDATE_IS_FROM_ADD_CARD_SCREEN,
  value,
});

export const updateReferralCodeAction = (referralCode: string | null) => ({
  type: PROFILE_TYPE.UPDATE_REFERRAL_CODE,
  referralCode,
});

export const updateRecentPblAction = (payload: ServerRecord, isFromPayByLink: boolean) => ({
  type: PROFILE_TYPE.UPDATE_RECENT_PBL,
  payload,
  isFromPayByLink,
});

export const updateDineInUserIDAction = (payload: string | null) => ({
  type: PROFILE_TYPE.UPDATE_DINE_IN_USER_ID,
  payload,
});

export const setDuplicateAccounts = (
  accounts: readonly ServerRecord[] | null = null,
  encodedAccount: string | null = null,
) => ({ type: PROFILE_TYPE.DUPLICATE_ACCOUNTS, accounts, encodedAccount });

export const setLoyaltyPointsAction = (payload: ServerRecord) => ({
  type: PROFILE_TYPE.SET_LOYALTY_POINTS,
  payload,
});

export const getLoyaltyTransactionsSuccessAction = (payload: LoyaltyTransactionsPage) => ({
  type: PROFILE_TYPE.GET_LOYALTY_TRANSACTIONS_SUCCESS,
  payload,
});

export const resetProfiletoLiveDataAction = () => ({
  type: PROFILE_TYPE.RESET_PROFILE_TO_LIVE_DATA,
});

export const postSendOtpAction = () => ({ type: PROFILE_TYPE.POST_SEND_OTP });

export const resetPBLAction = () => ({ type: PROFILE_TYPE.RESET_PBL });

export const resetGuestProfileAction = () => ({ type: PROFILE_TYPE.RESET_GUEST_PROFILE });

/** Forgets who orders as a guest. The page that tracks his order keeps his session. */
export const resetAllGuestDetailsAction = (fromTrackingScreen = false) => ({
  type: PROFILE_TYPE.RESET_ALL_GUEST_DETAILS,
  fromTrackingScreen,
});

export const resetDineInUserProfileAction = () => ({
  type: PROFILE_TYPE.RESET_DINE_IN_USER_PROFILE,
});

export const showGuestButtonLoaderAction = () => ({ type: PROFILE_TYPE.SHOW_GUEST_BUTTON_LOADER });

export const hideGuestButtonLoaderAction = () => ({ type: PROFILE_TYPE.HIDE_GUEST_BUTTON_LOADER });

export const onClickMergeCancelButton = (isUpdateProfile = false) => ({
  type: PROFILE_TYPE.MERGE_ACCOUNT_ACTION_CANCEL,
  isUpdateProfile,
});
