/*
 * Moves a session from four cookies into the store and then deletes them, so that it is taken over
 * once. The caller gets the same session data back, or undefined if there was none or something
 * failed.
 */
import { put } from '#/K3VBaseModule/Store/effects';
import { deleteCookies, getCookies } from '#/K3VBaseModule/Utils/cookies';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { reportFailure } from '#/platform/services/reportFailure';
import { extractSessionInfo } from './extractSessionInfo';
import { isCookieLoginAction, setUserProfileAction } from './SessionActions';

const COOKIE_CONSTANT = {
  access_token: 'YVA',
  refresh_token: 'YVR',
  access_token_expires_in: 'YVA_EXPIRES',
  refresh_token_expires_in: 'YVR_EXPIRES',
} as const;

const textOf = (name: string) => getCookies(name) || undefined;
/** Cookies hold texts; a lifetime must be a number before it is added to a time. */
const secondsOf = (name: string) => Number(getCookies(name)) || undefined;

export function forgetCookieSession() {
  Object.values(COOKIE_CONSTANT).forEach(deleteCookies);
}

/** Takes over the session that a sign-in page left in the site's cookies. */
export function* getuserProfileDetails() {
  try {
    const payload = {
      access_token: textOf(COOKIE_CONSTANT.access_token),
      access_expires_in: secondsOf(COOKIE_CONSTANT.access_token_expires_in),
      refresh_token: textOf(COOKIE_CONSTANT.refresh_token),
      refresh_expires_in: secondsOf(COOKIE_CONSTANT.refresh_token_expires_in),
    };
    // A refresh token alone doesn't count as a session; its cookies then stay where they are.
    if (!isValidString(payload.access_token)) return undefined;
    // The flag goes first, so whatever reacts to the profile action already finds it set.
    yield* put(isCookieLoginAction(true));
    yield* put(setUserProfileAction(payload));
    // Comes last: if one of the actions throws, the cookies are still there for another try.
    forgetCookieSession();
    return extractSessionInfo(payload);
  } catch (failure) {
    reportFailure(failure);
    return undefined;
  }
}
