/*
 * Encodes a guest's name, phone and e-mail and puts them into the store, if the feature gate for
 * filling in guest details is on.
 */
import { setGuestLoginDataAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { isGuestDetailsAutoFillEnable } from '#/K3VBaseModule/Config/FeatureGates/StateGateGetters';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { encodeData } from '#/K3VBaseModule/Utils/encodeData';

interface GuestDetails {
  readonly firstName: Text;
  readonly lastName: Text;
  readonly phone: Text;
  readonly email: Text;
}

/** The next guest form begins with these details. */
export function* rememberGuest({ firstName, lastName, phone, email }: GuestDetails) {
  // With the gate off nothing is stored. The e-mail changes its key to emailId on the way in.
  if (yield* select(isGuestDetailsAutoFillEnable))
    yield* put(setGuestLoginDataAction(encodeData({ firstName, lastName, phone, emailId: email })));
}
