import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { put } from '#/K3VBaseModule/Store/effects';
import { createTurns } from '#/K3VBaseModule/Store/turns';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { resetTaEventIdAction, setTaEventIdAction } from '../TakeawayListActions';
import { LIVE_TRACKING_EVENT } from '../TakeawayListConstants';
import { FilterTakeawayNetwork } from '../TakeawayListNetwork';

export interface TrackData {
  readonly event?: string;
  readonly body?: ServerRecord;
}

const beginTracking = createTurns();

/** Tells which takeaway was chosen from a list, and later whether that led to an order. */
export function* updateTALiveTracking({ event, body }: TrackData) {
  if (!isValidElement(body?.config_id) || !isValidElement(body.type)) return;
  const isNewest = beginTracking();
  try {
    const answer = yield* apiCall(FilterTakeawayNetwork.makeLiveTrackingCall, body);
    if (!isNewest() || answer?.outcome !== 'success') return;
    if (event === LIVE_TRACKING_EVENT.SELECT_TA_FILTER_TYPE_EVENT)
      yield* put(setTaEventIdAction(answer.id ?? null));
    if (!isValidElement(answer.id)) yield* put(resetTaEventIdAction());
  } catch (failure) {
    reportUnexpected(failure);
  }
}
