import type { UserProfile } from '#/AppModules/ProfileModule/ProfileModels';
import { ProfileNetwork } from '#/AppModules/ProfileModule/ProfileNetwork';
import { makeGetProfileCall } from '#/AppModules/ProfileModule/Workers/makeGetProfileCall';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectIsLoginWithEmailEnabled } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';

interface Payer {
  readonly isLoggedUser: boolean;
  readonly profileResponse: UserProfile | Missing;
  /** What the wallet's sheet told. */
  readonly profileData: Required<Pick<UserProfile, 'first_name' | 'last_name' | 'email' | 'phone'>>;
}

/** A customer without a name gets the one by which he has paid. */
export function* updateProfileValuesFromPayment({
  isLoggedUser,
  profileResponse: profile,
  profileData,
}: Payer) {
  const isNamed = isNonEmptyString(profile?.first_name) && isNonEmptyString(profile?.last_name);
  const { first_name, last_name } = profileData;
  const hasName = isNonEmptyString(first_name) && isNonEmptyString(last_name);
  if (!isLoggedUser || !isNonEmptyString(profile?.phone) || isNamed || !hasName) return;
  try {
    yield* apiCall(ProfileNetwork.makeUpdateProfileCall, {
      action: profileData,
      isLoginWithEmailEnable: yield* select(selectIsLoginWithEmailEnabled),
    });
    yield* makeGetProfileCall();
  } catch (failure) {
    reportUnexpected(failure);
  }
}
