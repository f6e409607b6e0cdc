import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { put } from '#/K3VBaseModule/Store/effects';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { magicLinkTokenAction } from '../../AuthActions';
import { AuthNetwork } from '../../AuthNetwork';
import type { sentMagiclinkAction } from '../../AuthRequestActions';
import { refusalOf } from '../../Utils/refusalOf';

/** Has a sign-in link mailed. With the token in the answer this device waits until it is opened. */
export function* makeSentLoginLinkCall(fields: ReturnType<typeof sentMagiclinkAction>) {
  try {
    const answer = yield* apiCall(AuthNetwork.makeSentLoginLinkCall, fields);
    if (!isNonEmptyString(answer?.token)) throw refusalOf(answer);
    yield* put(magicLinkTokenAction(answer.token));
  } catch (failure) {
    // Or people wait for a mail that was never sent.
    showFailedPress(failure);
  }
}
