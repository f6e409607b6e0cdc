import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { setEnteredEmail } from '#/K3VBaseModule/AppState/StartupActions';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { handleNavigation, handleReplace } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { beside } from '#/K3VBaseModule/Store/beside';
import { put } from '#/K3VBaseModule/Store/effects';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import {
  loginLinkAuthAction,
  magicLinkTokenAction,
  otpPhoneNumberAction,
  setmagicLinkExpiryDetails,
  storeSocialLoginType,
} from '../../AuthActions';
import { LOGIN_TYPE } from '../../AuthConstants';
import type { LoginLinkAnswer } from '../../AuthModels';
import { handleMagicLinkNavigation } from '../../Utils/signInRoutes';
import { enterAccount } from '../../Workers/enterAccount';
import { makeConsentLookupCall } from '../../Workers/makeConsentLookupCall';

const SHOWN_MS = 4000;
const SIGN_UP = SCREEN_OPTIONS.SIGN_UP.route_name;

/** Whoever has proved an address without an account makes one, with that address. */
function* leadToSignUp({ email }: LoginLinkAnswer) {
  if (email) yield* put(setEnteredEmail(email));
  if (isWeb()) {
    handleReplace(SIGN_UP);
  } else {
    handleMagicLinkNavigation();
    handleNavigation(SIGN_UP);
  }
}

function* signIn(account: LoginLinkAnswer, afterwards?: () => Generator) {
  yield* enterAccount(account);
  yield* put(storeSocialLoginType(LOGIN_TYPE.EMAIL));
  if (account.phone) yield* put(otpPhoneNumberAction(account.phone));
  yield* beside(function* completeSignIn() {
    yield* makeConsentLookupCall('email', false);
    if (afterwards) yield* afterwards();
  });
}

/** The address is proved: its account is signed in, or is still to be made. `afterwards` follows the sign-in. */
export function* followLink(answer: LoginLinkAnswer, afterwards?: () => Generator) {
  if (answer.id) yield* signIn(answer, afterwards);
  else yield* leadToSignUp(answer);
  yield* put(loginLinkAuthAction(Constants.SUCCESS));
  yield* put(setmagicLinkExpiryDetails(null));
  // The link's token is spent, and need not stay on the device.
  yield* put(magicLinkTokenAction(null));
  showInfoMessage(
    LOCALIZATION_STRINGS.AUTHENTICATED_SUCCESSFULLY,
    undefined,
    false,
    undefined,
    SHOWN_MS,
  );
  trackEvent(SEGMENT_EVENTS.MAGIC_LINK_LOGIN_SUCCESSFULL);
  trackEvent(SEGMENT_EVENTS.LOGIN_SUCCESS);
}
