import { delay, race, take } from 'typed-redux-saga';
import { leaveWithoutLink } from '#/AppModules/AuthModule/Link/Workers/leaveWithoutLink';
import { verifyOtpErrorMsgAction } from '#/AppModules/ProfileModule/OtpActions';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { FAILED_PRESS_MS, forceErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { put, select } from '#/K3VBaseModule/Store/effects';
import {
  RECAPTCHA_TYPES,
  type reCaptchaFailureToken,
  resetReCaptchaToken,
} from '../ReCaptchaActions';
import { getReCaptchaInterval, SHORTEST_CHECK } from '../Utils/getReCaptchaInterval';

const ENDS = [RECAPTCHA_TYPES.RECAPTCHA_SUCCESS_TOKEN, RECAPTCHA_TYPES.RESET_RECAPTCHA_TOKEN];

/** What the screen beneath says already isn't so; gives the reason when it has none yet. */
function* takeBackPromise() {
  const call = yield* select((state) => state.reCaptchaState.reCaptchaTypeOfApi);
  if (call === 'SENTOTP')
    yield* put(verifyOtpErrorMsgAction(LOCALIZATION_STRINGS.PHONE_NUMBER_NOT_CHECKED));
  if (call !== 'MAGICLINK') return undefined;
  yield* leaveWithoutLink();
  return LOCALIZATION_STRINGS.LINK_NOT_SENT;
}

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
  const reason = yield* takeBackPromise();
  yield* put(resetReCaptchaToken());
  // As it is: a failed check isn't always a lost connection.
  const told = error ?? reason;
  if (told) forceErrorMessage(told, { isRed: true, duration: FAILED_PRESS_MS });
}
