import { delay, race, take } from 'typed-redux-saga';
import { FAILED_PRESS_MS, forceErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { put, select } from '#/K3VBaseModule/Store/effects';
import {
  RECAPTCHA_TYPES,
  type reCaptchaFailureToken,
  resetReCaptchaToken,
} from '../ReCaptchaActions';
import { getReCaptchaInterval, SHORTEST_CHECK } from '../Utils/getReCaptchaInterval';

const ENDS = [RECAPTCHA_TYPES.RECAPTCHA_SUCCESS_TOKEN, RECAPTCHA_TYPES.RESET_RECAPTCHA_TOKEN];

/** The call that waited isn't sent. An early failure counts later: the check may still succeed. */
export function* endFailedCheck({ error }: ReturnType<typeof reCaptchaFailureToken>) {
  const { isReCaptchaOpen, reCaptchaInitiatedDateTime: startedAt } = yield* select(
    (state) => state.reCaptchaState,
  );
  if (!isReCaptchaOpen) return;
  if (startedAt !== null && !getReCaptchaInterval(startedAt)) {
    const { ended } = yield* race({
      over: delay(startedAt + SHORTEST_CHECK - Date.now()),
      ended: take(ENDS),
    });
    if (ended) return;
  }
  yield* put(resetReCaptchaToken());
  // As it is: a failed check isn't always a lost connection.
  if (error) forceErrorMessage(error, { isRed: true, duration: FAILED_PRESS_MS });
}
