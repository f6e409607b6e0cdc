import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { callLate } from '#/K3VBaseModule/Store/beside';
import { select } from '#/K3VBaseModule/Store/effects';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import type { deleteAccountAction, exportDataAction } from '../ProfileActions';

/** The service asks by which consent somebody is its user. Not every sign-in has left that here. */
export function* withConsentId<
  Request extends ReturnType<typeof exportDataAction | typeof deleteAccountAction>,
>(request: Request) {
  if (isValidString(request.user_consent_id)) return request;
  yield* callLate(
    () => import('#/AppModules/AuthModule/Workers/fetchConsentId'),
    'makeConsentIDLookupCall',
  );
  const user_consent_id = yield* select((state) => state.authState.consentId);
  if (!isValidString(user_consent_id)) throw unreadableAnswer();
  return { ...request, user_consent_id };
}
