/*
 * Loads the policies into the store and moves their UI state from loading to success or failure.
 */
import { policyLookupSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { askForAnyone } from '#/K3VBaseModule/Network/askForAnyone';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import { put } from '#/K3VBaseModule/Store/effects';
import { updatePolicyUIState } from '#/K3VBaseModule/UIState/UIStateActions';
import { appBase } from '../AppNetwork';

export function* makePolicyLookupCall() {
  // Set before the request, so that a new try also clears the outcome of the one before.
  yield* put(updatePolicyUIState(UI_STATE_TYPES.LOADING));
  try {
    const payload = usableRecord(yield* askForAnyone(appBase.makePolicyLookupCall));
    if (payload) {
      yield* put(policyLookupSuccessAction(payload));
      yield* put(updatePolicyUIState(UI_STATE_TYPES.SUCCESS));
      return;
    }
    // An answer without a usable record isn't thrown, so it needs its own message; it then shares
    // the failure state below with the thrown errors.
    showErrorMessage(LOCALIZATION_STRINGS.WENT_WRONG);
  } catch (failure) {
    showErrorMessage(failure);
  }
  yield* put(updatePolicyUIState(UI_STATE_TYPES.FAILURE));
}
