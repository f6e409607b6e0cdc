/*
 * Ties the actions that wait for their workers to what happens around them. At the start it may
 * tell of a press that a page load lost; this runs beside the rest, so neither its wait nor its
 * failure holds up the two listeners. From then on a sign-out gives up the user's waiting presses,
 * and news of a connection fetches the missing code again.
 */
import { call } from 'typed-redux-saga';
import { AUTH_TYPE, type setLogoutAction } from '#/AppModules/AuthModule/AuthActions';
import {
  UPDATE_CONNECTION_STATUS,
  type updateConnectionStatusAction,
} from '#/AppModules/OfflineNoticeModule/OfflineNoticeActions';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { FAILED_PRESS_MS, forceErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { firstScreen } from '#/K3VBaseModule/Navigation/afterFirstScreen';
import { takeLostPress } from '#/platform/page/renewPage';
import { beside } from './beside';
import { fetchAgain, onSignOut } from './keptActions';
import { every } from './policies';

/**
 * The sign-out goes along because it may be waiting itself, and must not be given up with the
 * others.
 */
function* giveUpPresses(signOut: ReturnType<typeof setLogoutAction>) {
  yield* call(onSignOut, signOut);
}

function* fetchWhenOnline({ connectionStatus }: ReturnType<typeof updateConnectionStatusAction>) {
  if (connectionStatus) yield* call(fetchAgain);
}

/** The page was loaded anew to get the code of a press. */
function* tellLostPress() {
  yield* call(() => firstScreen);
  const { SOMETHING_WENT_WRONG_TRY_AGAIN } = LOCALIZATION_STRINGS;
  forceErrorMessage(SOMETHING_WENT_WRONG_TRY_AGAIN, { isRed: true, duration: FAILED_PRESS_MS });
}

/** Looks after the actions that wait for their workers. */
export function* StoreSaga() {
  if (takeLostPress()) yield* beside(tellLostPress);
  yield* every(AUTH_TYPE.SET_LOGOUT_ACTION, giveUpPresses);
  yield* every(UPDATE_CONNECTION_STATUS, fetchWhenOnline);
}
