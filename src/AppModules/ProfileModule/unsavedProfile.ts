import type { AppAction } from '#/App/allActions';
import { AUTH_TYPE } from '#/AppModules/AuthModule/AuthActions';
import { APP_ACTION_TYPE } from '#/K3VBaseModule/AppState/AppActions';
import { isSameNumber } from '#/K3VBaseModule/Selectors/typedProfile';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { PROFILE_TYPE } from './ProfileActions';
import type { ProfileDetails, ProfileState, UnsavedProfile, UserProfile } from './ProfileModels';
import { isVerifyOtp } from './Utils/accountVerification';

const TYPED = ['first_name', 'last_name', 'email'] as const;

const detailsIn = (unsaved: UnsavedProfile | null): ProfileDetails | undefined =>
  unsaved && 'details' in unsaved ? unsaved.details : undefined;

function afterFailure(unsaved: UnsavedProfile | null, reason: string): UnsavedProfile {
  const details = detailsIn(unsaved);
  return details ? { state: 'FAILED', details, reason } : { state: 'UNPROVED', reason };
}

/**
 * A profile that is read takes nothing from what was typed, unless it is another account's or has just
 * that: then the service had saved it, and only its answer was lost.
 */
function afterRead(
  { profileResponse, unsavedProfile: unsaved }: ProfileState,
  read: UserProfile | null,
): UnsavedProfile | null {
  if (!isSameId(profileResponse?.id, read?.id)) return null;
  if (unsaved?.state === 'SENDING') return unsaved;
  const details = detailsIn(unsaved);
  if (!details || !isSameNumber(details, read)) return unsaved;
  return TYPED.every((name) => details[name] === read?.[name]) ? null : unsaved;
}

/** What an action makes of the details that aren't saved yet. */
export function unsavedAfter(state: ProfileState, action: AppAction): UnsavedProfile | null {
  const unsaved = state.unsavedProfile;
  switch (action.type) {
    case PROFILE_TYPE.UPDATE_PROFILE_LOCALLY: {
      const { isUpdateProfile: _order, isFromReOrder: _again, ...details } = action.payload;
      return { state: 'SENDING', details };
    }
    case PROFILE_TYPE.UPDATE_PROFILE: {
      const { email, phone, first_name, last_name, country_code } = action;
      const typed = { email, phone, first_name, last_name, country_code };
      return { state: 'SENDING', details: { ...detailsIn(unsaved), ...typed } };
    }
    case PROFILE_TYPE.DUPLICATE_PHONE_NUMBER: {
      const details = detailsIn(unsaved);
      return action.isDuplicatePhone && details ? { state: 'AWAITING_CODE', details } : unsaved;
    }
    case AUTH_TYPE.ACCOUNT_VERIFIED: {
      const isProved = action.payload !== null && !isVerifyOtp(action.payload);
      return unsaved?.state === 'UNPROVED' && isProved ? null : unsaved;
    }
    case PROFILE_TYPE.UPDATE_PROFILE_FAILED:
      return afterFailure(unsaved, action.reason);
    case PROFILE_TYPE.UPDATE_PROFILE_SAVED:
      return null;
    case PROFILE_TYPE.GET_PROFILE_SUCCESS:
      return afterRead(state, action.payload);
    // What is on its way can't be called back.
    case PROFILE_TYPE.RESET_PROFILE_TO_LIVE_DATA:
      return unsaved?.state === 'SENDING' ? unsaved : null;
    // Whether the service got what was being sent when the app was left, the next read tells.
    case APP_ACTION_TYPE.APP_INITIAL_SETUP_ACTION:
      if (unsaved?.state === 'SENDING') return afterFailure(unsaved, '');
      return unsaved?.state === 'UNPROVED' ? null : unsaved;
    default:
      return unsaved;
  }
}
