import type { SagaGenerator } from 'typed-redux-saga';
import { tellOfLeftBasket } from '#/AppModules/BasketModule/Utils/leftBasket';
import { selectUserID } from '#/AppModules/ProfileModule/ProfileSelectors';
import { selectIsSessionOfUser } from '#/K3VBaseModule/Session/SessionSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { onLogoutAction, profileSuccessWithoutConsentAction } from '../AuthActions';
import type { SignInResponse } from '../AuthModels';
import { forgetPerson } from './forgetPerson';

/**
 * Opens the session of whoever signs in. A link can do that while somebody else is signed in, who then
 * leaves first, with his basket and all that the app holds of him.
 */
export function* enterAccount(account: SignInResponse) {
  const held = yield* select(selectUserID);
  if (held && !isSameId(held, account.id)) {
    tellOfLeftBasket(yield* select());
    yield* put(onLogoutAction());
    yield* forgetPerson();
  }
  yield* put(profileSuccessWithoutConsentAction(account));
}

/**
 * Does it with what a form or a provider is answered, which may come late: who has meanwhile signed in
 * another way stays, and so does his basket. Then it gives nothing.
 */
export function* enterWith(ask: () => SagaGenerator<SignInResponse>) {
  const wasOpen = yield* select(selectIsSessionOfUser);
  const account = yield* ask();
  if (!wasOpen && (yield* select(selectIsSessionOfUser))) return undefined;
  yield* enterAccount(account);
  return account;
}
