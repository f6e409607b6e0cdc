/*
 * Turns a link into open screens. The payload is parsed and joined with facts about the visitor
 * into a `Visit`; on a phone the page of the path opens first, then `followLink` runs the steps of
 * the matching row in `linkTable`. A first link that the user has already moved on from opens
 * nothing but still counts for referrals. Failures while following are reported and logged here,
 * so they do not end the saga.
 */
import { delay } from 'typed-redux-saga';
import { isVisibleOTPModel } from '#/AppModules/ProfileModule/Utils/isVisibleOTPModel';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logAction } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import type { deepLinkToPage as deepLinkAction } from '#/K3VBaseModule/AppState/StartupActions';
import { hasLeftFirstScreen } from '#/K3VBaseModule/Navigation/firstScreen';
import { TRACKIER_UNILINK } from '#/K3VBaseModule/Navigation/RouterConstants';
import { selectCountry } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { beside } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { reportFailure } from '#/platform/services/reportFailure';
import { setAppCurrentStateAction } from '#/YumviaApp/HomeModule/YumviaHomeActions';
import { refreshTakeawayList } from '#/YumviaApp/TakeawayListModule/Workers/refreshTakeawayList';
import { checkForReferral } from '../Links/checkForReferral';
import { isPageOfApp } from '../Links/isPageOfApp';
import type { Visit } from '../Links/LinkRow';
import { linkTable } from '../Links/linkTable';
import { bringsOwnSearch } from '../Links/listPages';
import { openPath } from '../Links/openPath';
import { open } from '../Links/openScreen';
import { type Link, parseLink } from '../Links/parseLink';

const { DEEP_LINK } = ANALYTICS_SCREENS;

/** A code that was sent can still be typed in when a link has led away from its dialog. */
function* showCodeDialogAgain() {
  const { appState, profileState } = yield* select((state) => state);
  const gates = appState.countryBaseFeatureGateResponse;
  if (!profileState.showVerifyOTP || !isVisibleOTPModel(gates, profileState.otpReceivedDateTime))
    return;
  // Gives the screens of the link two seconds to open, so that the dialog comes after them.
  yield* delay(2000);
  open('OTP_SCREEN');
}

function* followLink(link: Link, visit: Visit, isLeft: boolean) {
  logAction(DEEP_LINK, ANALYTICS_EVENTS.DEEP_LINKING_RECEIVED);
  yield* checkForReferral(link, visit.countryId);
  if (isLeft) return;
  if (link.path.trim().length <= 1) {
    // A path of at most one character, such as `/`, names no page. On the site of a single
    // takeaway nothing more is opened for it.
    if (!isCustomerApp() || !isWeb()) open('HOME');
    return;
  }
  yield* put(setAppCurrentStateAction(true));
  // Runs beside the link, which need not wait for the list. A link with its own search is left
  // out, as two searches would compete for the same list.
  if (!isCustomerApp() && !bringsOwnSearch(link)) yield* beside(refreshTakeawayList, {});
  // The first row that takes the link wins, so the order of the table matters. Without a match
  // `follow` is undefined and no steps run.
  const [, follow] = linkTable.find(([takes]) => takes(link, visit)) ?? [];
  const steps = follow?.(link, visit);
  // A row may do its work in the call itself and return nothing to run.
  if (steps) yield* steps;
  yield* showCodeDialogAgain();
  logAction(DEEP_LINK, ANALYTICS_EVENTS.DEEP_LINKING_OPENED);
}

/** Brings the user to what a link or a page's address names. */
export function* deepLinkToPage({
  payload,
  isLandscapeTabletWebDevice: isWide = false,
  isFirst,
}: ReturnType<typeof deepLinkAction>) {
  const link = parseLink(payload);
  if (!link) {
    logAction(DEEP_LINK, ANALYTICS_EVENTS.DEEP_LINKING_FAILED);
    return;
  }
  const visit: Visit = {
    isWide,
    isSignedIn: yield* select(selectHasUserLoggedIn),
    countryId: Number.parseInt(String(yield* select(selectCountry)), 10),
    isOwnPage: isPageOfApp(link, yield* select()),
  };
  // The first link has waited for the country, and pulls nobody back who has gone on meanwhile.
  const isLeft = isFirst && hasLeftFirstScreen();
  if (!isWeb() && !isLeft) {
    if (link.host === TRACKIER_UNILINK) {
      open('HOME');
      return;
    }
    openPath(link, visit, isFirst);
  }
  try {
    yield* followLink(link, visit, isLeft);
  } catch (failure) {
    reportFailure(failure);
    logAction(DEEP_LINK, ANALYTICS_EVENTS.DEEP_LINKING_FAILED);
  }
}
