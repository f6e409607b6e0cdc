import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress, showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import type { exportDataAction } from '../ProfileActions';
import { ProfileNetwork } from '../ProfileNetwork';
import { withConsentId } from './withConsentId';

/** Has the user's data mailed to him. */
export function* makeExportDataCall(request: ReturnType<typeof exportDataAction>) {
  const { EXPORT_DATA_SUCCESS_MSG, EXPORT_DATA_FAILURE_MSG } = LOCALIZATION_STRINGS;
  try {
    const signed = yield* withConsentId(request);
    const answer = yield* apiCall(ProfileNetwork.makeExportDataCall, signed);
    if (answer?.outcome === Constants.SUCCESS) showInfoMessage(EXPORT_DATA_SUCCESS_MSG);
    else showFailedPress(EXPORT_DATA_FAILURE_MSG);
  } catch (failure) {
    showFailedPress(failure);
  }
}
