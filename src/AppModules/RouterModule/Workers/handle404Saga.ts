import { delay, race, take } from 'typed-redux-saga';
import { selectHasStartFailed } from '#/AppModules/StartupModule/StartupSelectors';
import { getCurrentPageFromNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { browserPage } from '#/platform/page/browserPage';
import { HOME_TYPE } from '#/YumviaApp/HomeModule/YumviaHomeActions';
import {
  type checkAndHandle404Action,
  updateShow404ImageAction,
} from '#/YumviaApp/LandingPage/LandingActions';
import { replaceWith } from '../Links/openScreen';

const NOT_FOUND = SCREEN_OPTIONS.NOT_FOUND.route_name;

/** On a slow device or line the link takes its time, and is no wrong address for that. */
const LONGEST_WAIT = 10_000;
/** Some links open their screen this much later. */
const LINK_DELAY = 150;

/** Waits for the start; tells whether it has found the country. */
function* hasStarted() {
  while (!(yield* select(selectS3Response))) {
    if (yield* select(selectHasStartFailed)) return false;
    yield* take('*');
  }
  return true;
}

/** The page's address is followed as a link too, once the country is known. */
function* waitForLink() {
  if (yield* select(({ yumviaHomeState }) => yumviaHomeState.isAppOpen)) return;
  yield* race({ followed: take(HOME_TYPE.SET_APP_CURRENT_STATE), late: delay(LONGEST_WAIT) });
  yield* delay(LINK_DELAY);
}

/** Ends on the site's page for addresses that don't exist; loaded anew, it comes with status 404. */
export function* handle404Saga({ payload }: ReturnType<typeof checkAndHandle404Action>) {
  const { canShow404Image, currentRoute } = payload;
  if (isWeb() && currentRoute?.name === NOT_FOUND) {
    // After a failed start the address stays, and "Try again" looks it up anew.
    if (!(yield* hasStarted())) return;
    yield* waitForLink();
    const hasGoneOn = ![NOT_FOUND, ''].includes(getCurrentPageFromNavigation());
    if (!hasGoneOn && canShow404Image) replaceWith('NOT_FOUND_404');
    else if (!hasGoneOn) browserPage.replace('/404');
  }
  yield* put(updateShow404ImageAction(true));
}
