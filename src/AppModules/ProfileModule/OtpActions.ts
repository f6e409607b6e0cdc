import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { PROFILE_TYPE, type ProfileParams } from './ProfileActions';
import type { UserProfile } from './ProfileModels';

// Proving a phone number by a one-time code, and merging the accounts that turn out to share it.

export interface SendOtpParams {
  /** Without it, the number that was asked for last. */
  readonly phone?: Text;
  /** Without it, the kind of number decides. */
  readonly otpType?: Text;
  readonly isResend?: boolean;
  readonly isUpdateProfile?: boolean | null;
  readonly isFromPayByLink?: boolean | null;
  /** Lets Android read the code out of the message. */
  readonly hashKey?: string;
  readonly country_code?: Text;
  readonly recaptchaToken?: Text;
}

export interface VerifyOtpParams {
  readonly phone: string;
  readonly otp: string;
  readonly isUpdateProfile?: boolean;
  readonly country_code?: Text;
  readonly recaptchaToken?: Text;
}

/** The check that a person is there sends this, once it holds a token. */
export const postSendOtpAction = (params: SendOtpParams) => ({
  ...params,
  type: PROFILE_TYPE.POST_SEND_OTP,
});

/** The check that a person is there sends this, once it holds a token. */
export const verifyOtpAction = (params: VerifyOtpParams) => ({
  ...params,
  type: PROFILE_TYPE.VERIFY_OTP,
});

interface CodeScreenLeft extends ProfileParams {
  /** The number is proved: the screen closes without a word. */
  readonly close_on_success?: boolean;
}

/** Leaves the code screen; its route parameters come along. */
export const resetVerifyOTPValuesAction = (
  closed: boolean | null = false,
  extra: CodeScreenLeft = {},
) => ({ closed, ...extra, type: PROFILE_TYPE.RESET_VERIFY_OTP_VALUES });

export const showHideVerifyOtpAction = (
  payload: boolean,
  isUpdateProfile?: boolean,
  otpReceivedDateTime?: string | number | null,
  isFromPayByLink?: boolean | null,
) => ({
  type: PROFILE_TYPE.SHOW_HIDE_VERIFY_OTP,
  payload,
  isUpdateProfile,
  otpReceivedDateTime,
  isFromPayByLink,
});

export const otpLengthAction = (payload: number) => ({ type: PROFILE_TYPE.OTP_LENGTH, payload });

export const verifyOtpErrorMsgAction = (payload: string | null) => ({
  type: PROFILE_TYPE.VERIFY_OTP_ERROR_MSG,
  payload,
});

export const resetVerifyOTPErrorMsgAction = () => verifyOtpErrorMsgAction(null);

export const otpLimitExceededAction = (payload: boolean) => ({
  type: PROFILE_TYPE.OTP_LIMIT_EXCEEDED,
  payload,
});

/** Whether the number is another account's, and has to be proved before it is saved. */
export const duplicatePhoneNumberAction = (isDuplicatePhone: boolean, isUpdateProfile = false) => ({
  type: PROFILE_TYPE.DUPLICATE_PHONE_NUMBER,
  isDuplicatePhone,
  isUpdateProfile,
});

export const onClickMergeButton = (isUpdateProfile = false) => ({
  type: PROFILE_TYPE.MERGE_ACCOUNT_ACTION,
  isUpdateProfile,
});

export const onClickMergeCancelButton = (isUpdateProfile = false) => ({
  type: PROFILE_TYPE.MERGE_ACCOUNT_ACTION_CANCEL,
  isUpdateProfile,
});

export const mergeAccountInitiatedAction = (payload: boolean) => ({
  type: PROFILE_TYPE.MERGE_ACCOUNT_INITAITED,
  payload,
});

export const setDuplicateAccounts = (
  accounts: readonly string[] | null = null,
  encodedAccount: string | null = null,
) => ({ type: PROFILE_TYPE.DUPLICATE_ACCOUNTS, accounts, encodedAccount });

export const updateProfileIdOnMergeAction = (payload: UserProfile) => ({
  type: PROFILE_TYPE.UPDATE_PROFILE_ID_ON_MERGE,
  payload,
});
