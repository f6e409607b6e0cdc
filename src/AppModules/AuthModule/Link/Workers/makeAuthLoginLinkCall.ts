/*
 * Trades the token of an opened link for a session, or shows why that failed. The saga notes
 * whether the token is the one this device waits for, sends the payload, and hands a usable answer
 * to followLink together with endLanding. An error in the answer and a thrown failure both go
 * through tellFailed, which clears the device's own wait only for its own link. Moves off the
 * landing page pass through leaveLanding, so a person who has gone elsewhere isn't moved by it.
 */
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { setEnteredEmail } from '#/K3VBaseModule/AppState/StartupActions';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import {
  getCurrentPageFromNavigation,
  handleReplace,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { askForAnyone } from '#/K3VBaseModule/Network/askForAnyone';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { selectIsTakeawayListEmpty } from '#/YumviaApp/TakeawayListModule/TakeawayListSelectors';
import {
  loginLinkAuthAction,
  setmagicLinkExpiryDetails,
  storeSocialLoginType,
} from '../../AuthActions';
import { EMAIL_AUTH } from '../../AuthConstants';
import { AuthNetwork } from '../../AuthNetwork';
import type { authLoginLinkAction } from '../../AuthRequestActions';
import { handleMagicLinkNavigation } from '../../Utils/signInRoutes';
import { followLink } from './followLink';

const LISTS: readonly string[] = [
  SCREEN_OPTIONS.HOME.route_name,
  SCREEN_OPTIONS.TAKEAWAY_LIST_SCREEN.route_name,
];

/** The page of the link has nothing to press; who has left it himself stays where he is. */
function leaveLanding(leave: () => void) {
  if (getCurrentPageFromNavigation() === EMAIL_AUTH) leave();
}

function askToSignIn() {
  if (isWeb()) handleReplace(SCREEN_OPTIONS.SOCIAL_LOGIN.route_name);
  else handleMagicLinkNavigation();
}

/** A link may be the first that opens the app on a phone: its list of takeaways needs a place. */
function* endLanding() {
  // The landing page is left first, because the check against LISTS below reads the page that is
  // current after that.
  leaveLanding(askToSignIn);
  const state = yield* select();
  const { initialLocationFetch } = state.takeawayListReducer;
  const lacksPlace = !initialLocationFetch && selectIsTakeawayListEmpty(state);
  if (!isWeb() && !isCustomerApp() && lacksPlace && LISTS.includes(getCurrentPageFromNavigation()))
    handleReplace(SCREEN_OPTIONS.LOCATION_REQUEST_SCREEN.route_name);
}

/** `isOwn`: this device has asked for the link, and waits for it no longer. */
function* tellFailed(failure: unknown, isOwn: boolean) {
  showFailedPress(failure);
  yield* put(loginLinkAuthAction(Constants.FAILED));
  if (isOwn) {
    yield* put(storeSocialLoginType(null));
    yield* put(setEnteredEmail(null));
    // Without these details isAwaited in makeVerifyLoginLinkCall is no longer truthy, so a late
    // answer to a poll for this token signs nobody in.
    yield* put(setmagicLinkExpiryDetails(null));
  }
  trackEvent(SEGMENT_EVENTS.MAGIC_LINK_LOGIN_FAILED);
  trackEvent(SEGMENT_EVENTS.LOGIN_FAILED);
}

/** Signs in by the link that was opened here. */
export function* makeAuthLoginLinkCall({ payload }: ReturnType<typeof authLoginLinkAction>) {
  // Settled before the request goes out, so tellFailed judges by the token held at that moment and
  // not by what the store holds after the answer.
  const isOwn = (yield* select()).authState.magicLinkToken === payload.token;
  try {
    const answer = yield* askForAnyone(AuthNetwork.makeAuthLoginLinkCall, payload);
    // A refusal can arrive as an ordinary answer with an error in it, so not throwing isn't
    // enough; an empty answer counts as failed too.
    if (answer && !('error' in answer)) {
      yield* followLink(answer, endLanding);
      yield* put(storeSocialLoginType(null));
    } else {
      const reason = answer?.error?.message || LOCALIZATION_STRINGS.AUTHENTICATED_FAILED;
      yield* tellFailed(reason, isOwn);
      leaveLanding(askToSignIn);
    }
  } catch (failure) {
    yield* tellFailed(failure, isOwn);
    // A thrown failure leaves by handleMagicLinkNavigation on the web as well, where a refusal
    // replaces the page with the social login.
    leaveLanding(handleMagicLinkNavigation);
  }
}
