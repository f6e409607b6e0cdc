import { TYPES_CONFIG } from '#/K3VBaseModule/AppState/AppActions';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { put } from '#/K3VBaseModule/Store/effects';
import { TAKEAWAY_SEARCH_LIST_TYPE } from '#/YumviaApp/TakeawayListModule/TakeawayListActions';

export interface StoreChosenForView {
  readonly payload: StoreConfiguration | null;
  readonly isFromReOrder?: boolean;
  readonly isFromRecentTakeAway?: boolean;
  readonly isFromTAList?: boolean;
  /** What the list reports about the choice: an `event` and its `body`. */
  readonly trackData?: ServerRecord;
}

/** Shows a takeaway that was chosen from a list. */
export default function* updateStoreConfigResponse({
  payload,
  isFromRecentTakeAway,
  isFromTAList,
  trackData,
}: StoreChosenForView) {
  yield* put({ type: TYPES_CONFIG.UPDATE_STORE_CONFIG_RESPONSE_FOR_VIEW_SUCCESS, payload });
  if (isFromTAList || isFromRecentTakeAway)
    yield* put({ ...trackData, type: TAKEAWAY_SEARCH_LIST_TYPE.SET_TA_LIVE_TRACKING });
}
