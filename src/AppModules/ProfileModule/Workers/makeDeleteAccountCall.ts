import { delay } from 'typed-redux-saga';
import { deletedAccountLogoutAction } from '#/AppModules/AuthModule/AuthActions';
import { forgetPerson } from '#/AppModules/AuthModule/Workers/forgetPerson';
import { SEGMENT_STRINGS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { logLogoutAnalytics } from '#/K3VBaseModule/Analytics/UserAttributes';
import { setSideMenuActiveAction } from '#/K3VBaseModule/AppState/StartupActions';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress, showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { handleReplace } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { put } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import type { deleteAccountAction } from '../ProfileActions';
import { ProfileNetwork } from '../ProfileNetwork';
import { withConsentId } from './withConsentId';

const { HOME, MENU_SCREEN, TAKEAWAY_LIST_SCREEN } = SCREEN_OPTIONS;

function* leaveAccount(isLandscapeWeb: boolean | undefined) {
  yield* put(deletedAccountLogoutAction());
  yield* forgetPerson();
  logLogoutAnalytics(SEGMENT_STRINGS.DELETE);
  yield* put(setSideMenuActiveAction(HOME.route_name));
  // Signing out changes the screens that there are.
  yield* delay(0);
  const start = isCustomerApp() && isLandscapeWeb ? MENU_SCREEN : TAKEAWAY_LIST_SCREEN;
  handleReplace(start.route_name);
  showInfoMessage(LOCALIZATION_STRINGS.DELETE_MESSAGE);
}

/** Ends the user's account, and signs him out once it is gone. */
export function* makeDeleteAccountCall(request: ReturnType<typeof deleteAccountAction>) {
  try {
    const signed = yield* withConsentId(request);
    const answer = yield* apiCall(ProfileNetwork.makeDeleteAccountCall, signed);
    if (answer?.outcome === Constants.SUCCESS) yield* leaveAccount(request.isLandscapeWeb);
    else showFailedPress(LOCALIZATION_STRINGS.WENT_WRONG);
  } catch (failure) {
    showFailedPress(failure);
  }
}
