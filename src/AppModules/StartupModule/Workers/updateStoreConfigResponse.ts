/*
 * Puts a takeaway chosen for viewing into the state, then passes the tracking data on if the
 * choice came from the takeaway list or the recent takeaways. A failure is reported and shown to
 * the user as a general message.
 */
import { updateStoreConfigResponseForViewSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import type { ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { besideLate } from '#/K3VBaseModule/Store/beside';
import { put } from '#/K3VBaseModule/Store/effects';
import { reportFailure } from '#/platform/services/reportFailure';

export interface StoreChosenForView {
  /**
   * Null goes into the action unchanged.
   */
  readonly payload: StoreConfiguration | null;
  readonly isFromReOrder?: boolean;
  readonly isFromRecentTakeAway?: boolean;
  readonly isFromTAList?: boolean;
  /** What the list reports about the choice: an `event` and its `body`. */
  readonly trackData?: ServerRecord;
}

/** Shows a takeaway that was chosen from a list. */
export function* updateStoreConfigResponse({
  payload,
  isFromTAList,
  isFromRecentTakeAway,
  trackData = {},
}: StoreChosenForView) {
  try {
    yield* put(updateStoreConfigResponseForViewSuccessAction(payload));
    // Tracking follows the put, so the chosen takeaway is in the state first. A missing flag
    // counts as false, and missing `trackData` reaches the worker as an empty record.
    if (isFromTAList || isFromRecentTakeAway)
      yield* besideLate(
        () => import('#/YumviaApp/TakeawayListModule/Workers/updateTALiveTracking'),
        'updateTALiveTracking',
        trackData,
      );
  } catch (failure) {
    reportFailure(failure);
    showErrorMessage(LOCALIZATION_STRINGS.WENT_WRONG);
  }
}
