import { call } from 'typed-redux-saga';
import { setGuestUserProfileInfo } from '#/K3VBaseModule/Analytics/ProfileAttributes';

/** Apart from the start-up sequence: phone numbers bring the numbering plans of all countries. */
export function* reportGuest(...guest: Parameters<typeof setGuestUserProfileInfo>) {
  yield* call(setGuestUserProfileInfo, ...guest);
}
