/*
 * Names and builds the actions for a payer without an account. Storing his data, setting the
 * converted flag and resetting are handled by the reducer, while the request to sign him in is
 * picked up by the saga and leaves that state as it is.
 */
import type { VerifiedUser, VerifiedUserState } from './VerifiedUserReducer';

export const VERIFIED_USER_TYPE = {
  VERIFY_USER_PAYLOAD: 'verify_user_payload',
  GET_VERIFY_USER: 'get_verify_user',
  RESET_VERIFIED_USER_FLOW: 'reset_verified_user_flow',
  ON_FAILED_VERIFIED_USER_FLOW: 'on_failed_verified_user_flow',
  SET_IC_CONVERTED_GUEST_USER: 'set_converted_guest_user',
} as const;

/**
 * Partial because the reducer merges it: fields that are left out keep their values.
 */
export const verifyUserPayloadAction = (payload: Partial<VerifiedUserState>) => ({
  type: VERIFIED_USER_TYPE.VERIFY_USER_PAYLOAD,
  payload,
});

/** An order link sends it, to sign in whoever has paid that order without an account. */
export const getVerifyUserAction = (verifiedUser: VerifiedUser) => ({
  type: VERIFIED_USER_TYPE.GET_VERIFY_USER,
  ...verifiedUser,
});

export const setIcConvertedGuestUserAction = (payload: boolean) => ({
  type: VERIFIED_USER_TYPE.SET_IC_CONVERTED_GUEST_USER,
  payload,
});

export const resetVerifiedUserFlowAction = () => ({
  type: VERIFIED_USER_TYPE.RESET_VERIFIED_USER_FLOW,
});
