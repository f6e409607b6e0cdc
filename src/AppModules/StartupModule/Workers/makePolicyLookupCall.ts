import { policyLookupSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import { put } from '#/K3VBaseModule/Store/effects';
import { appBase } from '../AppNetwork';

export function* makePolicyLookupCall() {
  try {
    const payload = usableRecord(yield* apiCall(appBase.makePolicyLookupCall));
    if (payload) yield* put(policyLookupSuccessAction(payload));
    else showErrorMessage(LOCALIZATION_STRINGS.WENT_WRONG);
  } catch (failure) {
    showErrorMessage(failure);
  }
}
