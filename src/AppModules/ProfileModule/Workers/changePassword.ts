import { signInAnewAction } from '#/AppModules/AuthModule/AuthActions';
import { Constants, UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress, showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { put } from '#/K3VBaseModule/Store/effects';
import { updateChangePasswordUIState } from '#/K3VBaseModule/UIState/UIStateActions';
import type { changePasswordAction } from '../ProfileActions';
import { ProfileNetwork } from '../ProfileNetwork';

/** Changes the password; the user signs in anew with the new one. */
export function* changePassword({ payload }: ReturnType<typeof changePasswordAction>) {
  const { PASSWORD_CHANGE_SUCCESS, PASSWORD_NOT_CHANGED_SUCCESSFULLY } = LOCALIZATION_STRINGS;
  yield* put(updateChangePasswordUIState(UI_STATE_TYPES.LOADING));
  try {
    const answer = yield* apiCall(ProfileNetwork.makePostChangePassword, payload);
    if (answer?.outcome === Constants.SUCCESS) {
      yield* put(updateChangePasswordUIState(UI_STATE_TYPES.SUCCESS));
      yield* put(signInAnewAction());
      showInfoMessage(PASSWORD_CHANGE_SUCCESS);
      return;
    }
    showFailedPress(PASSWORD_NOT_CHANGED_SUCCESSFULLY);
  } catch (failure) {
    showFailedPress(failure);
  }
  yield* put(updateChangePasswordUIState(UI_STATE_TYPES.FAILURE));
}
