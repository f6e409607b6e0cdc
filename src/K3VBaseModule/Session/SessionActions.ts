/*
 * Names the session's action types and builds four of the actions as plain objects with a type and
 * a payload. Nothing is stored or sent here; an action takes effect only once it is dispatched.
 */
import type { TokenAnswer } from './SessionModels';

export const DEFAULT_TOKEN_TYPE = 'Bearer';

/**
 * The const assertion keeps each value a literal type, so code that switches on the type can tell
 * the payloads apart.
 */
export const SESSION_MANAGER_TYPES = {
  SESSION_RESET_REFRESH_TOKEN_SUCCESS: 'session_reset_refresh_token_success',
  SET_USER_PROFILE_ACTION: 'set_user_profile_action',
  IS_COOKIE_LOGIN: 'is_cookie_login',
  UPDATE_REFRESH_TOKEN_STATUS: 'update_refresh_token_status',
  SESSION_REGISTER_DEVICE_SUCCESS: 'session_register_device_success',
  SESSION_REGISTER_DEVICE: 'session_register_device',
  SESSION_REFRESH_REGISTER_DEVICE: 'session_refresh_register_device',
  ADD_PENDING_REQUEST: 'add_pending_request',
} as const;

export const sessionResetRefreshTokenSuccessAction = (payload: TokenAnswer) => ({
  type: SESSION_MANAGER_TYPES.SESSION_RESET_REFRESH_TOKEN_SUCCESS,
  payload,
});

export const setUserProfileAction = (payload: TokenAnswer) => ({
  type: SESSION_MANAGER_TYPES.SET_USER_PROFILE_ACTION,
  payload,
});

export const isCookieLoginAction = (payload: boolean) => ({
  type: SESSION_MANAGER_TYPES.IS_COOKIE_LOGIN,
  payload,
});

export const updateRefreshTokenStatusAction = (payload: boolean) => ({
  type: SESSION_MANAGER_TYPES.UPDATE_REFRESH_TOKEN_STATUS,
  payload,
});
