import { updateBasketAction } from '#/AppModules/BasketModule/BasketActions';
import { setUserProfileInfo } from '#/K3VBaseModule/Analytics/ProfileAttributes';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import { selectCountryIso } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { createTurns, type IsNewest } from '#/K3VBaseModule/Store/turns';
import { getProfileSuccessAction, updateProfileAPIStatusAction } from '../ProfileActions';
import type { UserProfile } from '../ProfileModels';
import { ProfileNetwork } from '../ProfileNetwork';
import { extractPhoneNumber } from '../Utils/extractPhoneNumber';

export interface ProfileReadOptions {
  /** False: a failure shows nothing. */
  readonly errorMessageDisplay?: boolean;
  /** The basket is left alone. */
  readonly fromInitCall?: boolean;
}

function* storeProfile(profile: UserProfile, isNewest: IsNewest, options: ProfileReadOptions) {
  const news = { ...profile, ...extractPhoneNumber(profile) };
  yield* put(isNewest() ? getProfileSuccessAction(news) : updateProfileAPIStatusAction(true));

  const cart = yield* select((state) => state.basketState.cartItems);
  if (cart.length > 0 && !options.fromInitCall) yield* put(updateBasketAction('view'));
  setUserProfileInfo(profile, yield* select(selectCountryIso));
}

/** Each read begins one. */
const beginProfileTurn = createTurns();

/** After a change that is saved: a read that is still under way may not know of it. */
// biome-ignore lint/correctness/useYield: a worker is a generator, also one that waits for nothing
export function* outdateReads(): Generator<never, void> {
  beginProfileTurn();
}

/** Reads the signed-in user's profile; gives it as it came, or null. */
export function* makeGetProfileCall(options: ProfileReadOptions = {}) {
  const isNewest = beginProfileTurn();
  try {
    const profile = usableRecord(yield* apiCall(ProfileNetwork.makeGetProfileCall));
    if (!profile) throw unreadableAnswer();
    yield* storeProfile(profile, isNewest, options);
    return profile;
  } catch (failure) {
    if (options.errorMessageDisplay === false) reportUnexpected(failure);
    else showErrorMessage(failure);
    yield* put(updateProfileAPIStatusAction(true));
    return null;
  }
}

export function* getProfile() {
  yield* makeGetProfileCall();
}
