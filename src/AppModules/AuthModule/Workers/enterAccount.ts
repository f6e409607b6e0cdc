import { selectUserID } from '#/AppModules/ProfileModule/ProfileSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { onLogoutAction, profileSuccessWithoutConsentAction } from '../AuthActions';
import type { SignInResponse } from '../AuthModels';

/**
 * Opens the session of whoever signs in. A link can do that while somebody else is signed in, who then
 * leaves first, with his basket and all that the app holds of him.
 */
export function* enterAccount(account: SignInResponse) {
  const held = yield* select(selectUserID);
  if (held && !isSameId(held, account.id)) yield* put(onLogoutAction());
  yield* put(profileSuccessWithoutConsentAction(account));
}
