import { BASKET_TYPE } from '#/AppModules/BasketModule/BasketActions';
import { setUserProfileInfo } from '#/K3VBaseModule/Analytics/ProfileAttributes';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import { selectCountryIso } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { PROFILE_TYPE } from '../ProfileActions';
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
  const { GET_PROFILE_SUCCESS, GET_PROFILE_SUCCESS_LIVE_ONLY, UPDATE_PROFILE_FAILED } =
    PROFILE_TYPE;
  yield* put({
    type: isLiveOnly ? GET_PROFILE_SUCCESS_LIVE_ONLY : GET_PROFILE_SUCCESS,
    payload: { ...profile, ...extractPhoneNumber(profile) },
  });
  if (!isLiveOnly) yield* put({ type: UPDATE_PROFILE_FAILED, updateProfileFailed: false });

  const cart = yield* select((state) => state.basketState.cartItems);
  if (cart.length > 0 && !options.fromInitCall)
    yield* put({ type: BASKET_TYPE.UPDATE_BASKET, updateType: 'view' });
  setUserProfileInfo(profile, yield* select(selectCountryIso));
}

/** Reads the signed-in user's profile; gives it as it came, or null. */
export default function* makeGetProfileCall(options: ProfileReadOptions = {}) {
  try {
    const profile = usableRecord(yield* apiCall(ProfileNetwork.makeGetProfileCall));
    if (!profile) throw LOCALIZATION_STRINGS.WENT_WRONG;
    yield* storeProfile(profile, options);
    return profile;
  } catch (failure) {
    if (options.errorMessageDisplay !== false) showErrorMessage(failure);
    yield* put({ type: PROFILE_TYPE.UPDATE_PROFILE_API_STATUS, payload: true });
    return null;
  }
}
