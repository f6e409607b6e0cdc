/*
 * Asks for sign-in links and keeps count of the repeats. A first press and a resend both run
 * through requestLink, which writes the times to the store and then lets handleMagicLinkActions
 * choose between the reCAPTCHA check and sending at once. The window in authState ties the calls
 * together: a first press opens it, a resend raises its count, and isLimitReached reads it.
 * resendLink doesn't look at the limit itself, so a caller has to ask isLimitReached beforehand.
 */
import type { RootState } from '#/App/rootReducer';
import { initiateReCaptchaToken } from '#/AppModules/ReCaptchaModule/ReCaptchaActions';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { setEnteredEmail } from '#/K3VBaseModule/AppState/StartupActions';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ParamsOf } from '#/K3VBaseModule/Navigation/RouteTypes';
import { disableRecapthaForMagicLink } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import {
  SELECT_MAGIC_LINK_EXPIRY_DURATION,
  SELECT_MAGIC_LINK_EXPIRY_TIME,
  SELECT_MAGIC_LINK_RESEND_COUNT,
  SELECT_MAGIC_LINK_RESEND_GAP,
} from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectEnteredEmail, selectRedirectScreen } from '#/K3VBaseModule/Selectors/UserSelectors';
import { getStore } from '#/K3VBaseModule/Store/getStore';
import {
  magicLinkTokenAction,
  setMagicLinkButtonTapTime,
  setmagicLinkExpiryDetails,
} from '../AuthActions';
import type { LinkWindow } from '../AuthModels';
import { sentMagiclinkAction } from '../AuthRequestActions';
import { handleMagicLinkActions } from '../Utils/handleMagicLinkActions';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
/** In which only so many links are sent. */
const WINDOW = 30 * MINUTE;

const { EMAIL_CONFIRMATION } = SCREEN_OPTIONS;

/**
 * The count is of repeats only: the first mail leaves it at 0.
 */
const openWindow = (now: number) => ({ expiryTime: now + WINDOW, count: 0 });

/** Has a link mailed, and notes until when it holds and from when another may be asked for. */
function requestLink(
  email: string,
  redirectUrl: string | null,
  now: number,
  window: Omit<LinkWindow, 'linkExpiryTime'>,
) {
  const { dispatch, getState } = getStore();
  const state = getState();
  // The gate is in minutes, the one below in seconds. A duration of 15 gives now + 900,000 ms, a
  // gap of 30 gives now + 30,000 ms.
  const linkExpiryTime = now + Number(SELECT_MAGIC_LINK_EXPIRY_DURATION(state)) * MINUTE;
  const buttonEnableTime = now + Number(SELECT_MAGIC_LINK_RESEND_GAP(state)) * SECOND;
  // Stored before the request, because makeVerifyLoginLinkCall accepts an answer only while these
  // details are there.
  dispatch(setmagicLinkExpiryDetails({ ...window, linkExpiryTime }));
  dispatch(setMagicLinkButtonTapTime({ buttonDisableTime: now, buttonEnableTime }));
  handleMagicLinkActions({
    enableRecap: disableRecapthaForMagicLink(state),
    email,
    cartId: selectBasketID(state),
    redirectUrl,
    initiateReCaptcha: (kind, fields) => dispatch(initiateReCaptchaToken(kind, fields)),
    sentMagiclink: (fields) => dispatch(sentMagiclinkAction(fields)),
  });
}

/** What a press on "sign in by link" does: the mail goes out, and the next screen waits for it. */
export function startMagicLinkSignIn(email: string, params?: ParamsOf<'email_confirmation'>) {
  const { dispatch, getState } = getStore();
  const now = Date.now();
  // Has to come before the request: makeSentLoginLinkCall keeps an answer only if its address
  // equals the one entered.
  dispatch(setEnteredEmail(email));
  // Until the new one comes, nobody may be signed in by the last.
  dispatch(magicLinkTokenAction(null));
  requestLink(email, selectRedirectScreen(getState()), now, openWindow(now));
  handleNavigation(EMAIL_CONFIRMATION.route_name, params);
  trackEvent(SEGMENT_EVENTS.MAGIC_LINK_TRIGGERED);
}

export function isLimitReached(state: RootState, now: number): boolean {
  const window = state.authState.magicLinkExpiryDetails;
  if (!window) return false;
  // With a limit of 3, a count of 3 blocks up to and including expiryTime; one millisecond later
  // it no longer does.
  return window.count === Number(SELECT_MAGIC_LINK_RESEND_COUNT(state)) && now <= window.expiryTime;
}

export function tellLimitReached(state: RootState) {
  const { LOGIN_LINK_EXPIRY_LIMIT, MINUTES } = LOCALIZATION_STRINGS;
  showFailedPress(`${LOGIN_LINK_EXPIRY_LIMIT} ${SELECT_MAGIC_LINK_EXPIRY_TIME(state)} ${MINUTES}`);
}

/** Has another link mailed to the same address. */
export function resendLink() {
  const state = getStore().getState();
  const now = Date.now();
  // A running window is carried on with its old end, so repeats don't prolong it. Where the
  // details were cleared, a new one opens and this resend counts as its first.
  const window = state.authState.magicLinkExpiryDetails ?? openWindow(now);
  const { expiryTime, count } = window;
  requestLink(selectEnteredEmail(state) ?? '', '/', now, { expiryTime, count: count + 1 });
  trackEvent(SEGMENT_EVENTS.MAGIC_LINK_RESEND_TAPPED);
}
