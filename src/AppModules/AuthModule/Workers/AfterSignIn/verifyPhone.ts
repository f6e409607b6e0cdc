/*
 * Requests a one-time code by way of reCAPTCHA and opens the screen for it two seconds later.
 */
import { delay } from 'typed-redux-saga';
import { isVerifyOtp } from '#/AppModules/ProfileModule/Utils/accountVerification';
import { getCountryISO } from '#/AppModules/ProfileModule/Utils/phoneNumbers';
import { initiateReCaptchaToken } from '#/AppModules/ReCaptchaModule/ReCaptchaActions';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectCountryIso } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { watchDeparture } from '#/K3VBaseModule/Session/userChange';
import { put, select } from '#/K3VBaseModule/Store/effects';
import type { AccountVerified } from '../../AuthModels';

const CODE_SCREEN_AFTER_MS = 2000;

/** Has a code sent where the phone number is still to be proved. */
export function* verifyPhone(phone: string | null, record: AccountVerified | null) {
  // Without a phone number, or with a record that needs no code, nothing is sent and no screen
  // opens.
  if (!phone || !isVerifyOtp(record)) return;
  const country_code = getCountryISO(phone, (yield* select(selectCountryIso)) ?? '');
  yield* put(initiateReCaptchaToken('SENTOTP', { phone, otpType: record?.type, country_code }));
  // The watch has to start before the delay: started after it, a user who left within those two
  // seconds would go unnoticed, and the code screen would open for nobody.
  const hasUserGone = watchDeparture();
  yield* delay(CODE_SCREEN_AFTER_MS);
  if (!hasUserGone()) handleNavigation(SCREEN_OPTIONS.OTP_SCREEN.route_name);
}
