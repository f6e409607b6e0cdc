/*
 * Reads the session slice for the rest of the app and builds the authorization text from it. Keep
 * ends and lifetimes apart here, since both are plain numbers of seconds.
 */
import type { RootState } from '#/App/rootReducer';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { DEFAULT_TOKEN_TYPE } from './SessionActions';
import type { SessionState } from './SessionModels';

export const selectUserAccessToken = (state: RootState) => state.userSessionState.access_token;
export const selectUserAccessTypeToken = (state: RootState) => state.userSessionState.tokenType;
/**
 * The second at which the token ends, counted from 1970: a lifetime of 3600 that came at 1000000
 * gives 1003600.
 */
export const selectUserAccessTokenExpires = (state: RootState) =>
  state.userSessionState.access_token_expires_in;
export const selectRefreshToken = (state: RootState) => state.userSessionState.refresh_token;
export const selectUserRefreshTokenExpires = (state: RootState) =>
  state.userSessionState.refresh_token_expires_in;
/** The lifetime, not the time at which it ends. */
export const selectRefreshTokenExpiredTime = (state: RootState) =>
  state.userSessionState.refresh_expires_in;
export const selectIsSessionOfUser = (state: RootState) =>
  state.userSessionState.isUserLoginSuccess;
export const selectIsCookieLogin = (state: RootState) => state.userSessionState.isCookieLogin;

/**
 * Type `Bearer` and token `abc` give `Bearer abc`; without a valid token the result is null, never
 * a type alone.
 */
export const getAccessTokenFromSessionData = ({ access_token, tokenType }: SessionState) =>
  isValidString(access_token) ? `${tokenType ?? DEFAULT_TOKEN_TYPE} ${access_token}` : null;

export const getAccessTokenWithTokenType = (state: RootState) =>
  getAccessTokenFromSessionData(state.userSessionState);
