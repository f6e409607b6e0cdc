import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { selectEnteredEmail } from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { decoded } from '#/K3VBaseModule/Utils/decoded';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { magicLinkTokenAction } from '../../AuthActions';
import { AuthNetwork } from '../../AuthNetwork';
import type { sentMagiclinkAction } from '../../AuthRequestActions';
import { refusalOf } from '../../Utils/refusalOf';
import { leaveWithoutLink } from './leaveWithoutLink';

/** Another address may have been given while the answer was on its way. */
function* isAwaited({ email }: ReturnType<typeof sentMagiclinkAction>) {
  return (yield* select(selectEnteredEmail)) === email;
}

/** Has a sign-in link mailed. With the token in the answer this device waits until it is opened. */
export function* makeSentLoginLinkCall(fields: ReturnType<typeof sentMagiclinkAction>) {
  try {
    const answer = yield* apiCall(AuthNetwork.makeSentLoginLinkCall, fields);
    if (!isNonEmptyString(answer?.token)) throw refusalOf(answer);
    // The back end may write it as it stands in the link.
    if (yield* isAwaited(fields)) yield* put(magicLinkTokenAction(decoded(answer.token)));
  } catch (failure) {
    if (!(yield* isAwaited(fields))) return;
    // Or people wait for a mail that was never sent.
    yield* leaveWithoutLink();
    showFailedPress(failure);
  }
}
