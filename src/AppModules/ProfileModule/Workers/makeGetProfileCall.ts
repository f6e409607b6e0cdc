import { updateBasketAction } from '#/AppModules/BasketModule/BasketActions';
import { setUserProfileInfo } from '#/K3VBaseModule/Analytics/ProfileAttributes';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import { selectCountryIso } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import {
  getProfileSuccessAction,
  getProfileSuccessLiveOnlyAction,
  setUpdateProfileFailureAction,
  updateProfileAPIStatusAction,
} from '../ProfileActions';
import type { UserProfile } from '../ProfileModels';
import { ProfileNetwork } from '../ProfileNetwork';
import { extractPhoneNumber } from '../Utils/extractPhoneNumber';

export interface ProfileReadOptions {
  /** False: a failure shows nothing. */
  readonly errorMessageDisplay?: boolean;
  /** The basket is left alone. */
  readonly fromInitCall?: boolean;
  /** Keeps the copy that the user is editing. */
  readonly updateLiveProfileDataOnly?: boolean;
}

function* storeProfile(profile: UserProfile, options: ProfileReadOptions) {
  const isLiveOnly = options.updateLiveProfileDataOnly === true;
  const store = isLiveOnly ? getProfileSuccessLiveOnlyAction : getProfileSuccessAction;
  yield* put(store({ ...profile, ...extractPhoneNumber(profile) }));
  if (!isLiveOnly) yield* put(setUpdateProfileFailureAction(false));

  const cart = yield* select((state) => state.basketState.cartItems);
  if (cart.length > 0 && !options.fromInitCall) yield* put(updateBasketAction('view'));
  setUserProfileInfo(profile, yield* select(selectCountryIso));
}

/** Reads the signed-in user's profile; gives it as it came, or null. */
export function* makeGetProfileCall(options: ProfileReadOptions = {}) {
  try {
    const profile = usableRecord(yield* apiCall(ProfileNetwork.makeGetProfileCall));
    if (!profile) throw unreadableAnswer();
    yield* storeProfile(profile, options);
    return profile;
  } catch (failure) {
    if (options.errorMessageDisplay === false) reportUnexpected(failure);
    else showErrorMessage(failure);
    yield* put(updateProfileAPIStatusAction(true));
    return null;
  }
}
