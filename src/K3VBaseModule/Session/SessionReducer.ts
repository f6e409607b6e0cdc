/*
 * Keeps the current session in the store. Token answers go through `extractSessionInfo`, which
 * fills every token field, so a merge leaves only the two login flags of the session before.
 */
import type { AppAction } from '#/App/allActions';
import { AUTH_TYPE } from '#/AppModules/AuthModule/AuthActions';
import { extractSessionInfo } from './extractSessionInfo';
import { SESSION_MANAGER_TYPES } from './SessionActions';
import type { SessionState } from './SessionModels';

const initialState: SessionState = {
  tokenType: '',
  access_token: '',
  access_token_expires_in: 0,
  refresh_token: '',
  refresh_token_expires_in: 0,
  isUserLoginSuccess: false,
  access_expires_in: 0,
  refresh_expires_in: 0,
  isCookieLogin: false,
};

export function sessionReducer(state = initialState, action: AppAction): SessionState {
  switch (action.type) {
    // A renewal leaves `isUserLoginSuccess` alone: a guest with a new token is still a guest, and
    // a user stays signed in.
    case SESSION_MANAGER_TYPES.SESSION_RESET_REFRESH_TOKEN_SUCCESS:
      return { ...state, ...extractSessionInfo(action.payload) };
    case AUTH_TYPE.PROFILE_SUCCESS_WITHOUT_CONSENT:
    case SESSION_MANAGER_TYPES.SET_USER_PROFILE_ACTION:
      return { ...state, ...extractSessionInfo(action.payload), isUserLoginSuccess: true };
    case SESSION_MANAGER_TYPES.IS_COOKIE_LOGIN:
      return { ...state, isCookieLogin: action.payload };
    // Who hasn't agreed to the terms goes on as nobody.
    case AUTH_TYPE.NOT_AGREED_GDPR_ACTION:
    // Going back to the initial object drops the cookie flag along with the tokens.
    case AUTH_TYPE.SET_LOGOUT_ACTION:
      return initialState;
    default:
      return state;
  }
}
