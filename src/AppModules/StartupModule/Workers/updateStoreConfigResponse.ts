import { updateStoreConfigResponseForViewSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import type { ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { put } from '#/K3VBaseModule/Store/effects';
import { reportFailure } from '#/platform/services/reportFailure';

export interface StoreChosenForView {
  readonly payload: StoreConfiguration | null;
  readonly isFromReOrder?: boolean;
  readonly isFromRecentTakeAway?: boolean;
  readonly isFromTAList?: boolean;
  /** What the list reports about the choice: an `event` and its `body`. */
  readonly trackData?: ServerRecord;
}

/** Shows a takeaway that was chosen from a list. */
export function* updateStoreConfigResponse({ payload }: StoreChosenForView) {
  try {
    yield* put(updateStoreConfigResponseForViewSuccessAction(payload));
    // TODO(takeaway list): run updateTALiveTracking beside with trackData, if isFromTAList or isFromRecentTakeAway
  } catch (failure) {
    reportFailure(failure);
    showErrorMessage(LOCALIZATION_STRINGS.WENT_WRONG);
  }
}
