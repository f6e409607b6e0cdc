import { call, delay, race, take } from 'typed-redux-saga';
import { OUTSIDE_LINKS } from '#/K3VBaseModule/Constants/AppConstants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { selectGlobalRecaptchaEnable } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { sendHttp } from '#/platform/network/http';
import { RECAPTCHA_TYPES, reCaptchaFailureToken, reCaptchaSuccessToken } from '../ReCaptchaActions';

const PROBE_GAP = 3000;
const PROBE_TIMEOUT = 5000;

const ENDS = [
  RECAPTCHA_TYPES.RECAPTCHA_SUCCESS_TOKEN,
  RECAPTCHA_TYPES.RECAPTCHA_FAILED_TOKEN,
  RECAPTCHA_TYPES.RESET_RECAPTCHA_TOKEN,
];

const probe = () =>
  sendHttp({ method: 'GET', url: OUTSIDE_LINKS.reachabilityProbe, timeout: PROBE_TIMEOUT });

/** The check can't tell that the connection is gone, and would stay open for good. */
function* probeConnection() {
  try {
    while (true) {
      yield* delay(PROBE_GAP);
      yield* call(probe);
    }
  } catch {
    yield* put(reCaptchaFailureToken(LOCALIZATION_STRINGS.GENERIC_ERROR_MSG));
  }
}

/** Lets the call through while the check is switched off; otherwise watches over it. */
export function* watchCheck() {
  if (yield* select(selectGlobalRecaptchaEnable))
    yield* race({ lost: call(probeConnection), ended: take(ENDS) });
  else yield* put(reCaptchaSuccessToken(''));
}
