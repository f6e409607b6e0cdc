import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { safeArray } from '#/K3VBaseModule/Utils/Guards';
import { eventOrderInfoAction, eventOrderLoadAction } from '../EventOrderActions';
import type { EventRecord } from '../EventOrderModels';
import { EventOrderNetwork } from '../EventOrderNetwork';

const startOf = ({ event_date, event_start_time }: EventRecord) =>
  `${event_date} ${event_start_time}`;

const byStart = (first: EventRecord, second: EventRecord) => {
  const [a, b] = [startOf(first), startOf(second)];
  return a === b ? 0 : a < b ? -1 : 1;
};

/** The state tells a chosen event by its number. */
const withNumbers = (event: EventRecord): EventRecord => ({
  ...event,
  event_store_id: Number(event.event_store_id),
});

/** Loads the takeaway's events. One that is being ordered for outlives a failed load. */
export function* getEventOrderInfo() {
  yield* put(eventOrderLoadAction(UI_STATE_TYPES.LOADING));
  try {
    const store = (yield* select(selectStoreConfigResponse))?.id;
    const time_zone = yield* select(selectTimeZone);
    const answer = yield* apiCall(EventOrderNetwork.getEventOrderInfo, { store, time_zone });
    const events = safeArray(answer?.eventData).map(withNumbers).sort(byStart);
    yield* put(eventOrderInfoAction(events, events.length > 0));
  } catch (failure) {
    yield* put(eventOrderLoadAction(UI_STATE_TYPES.FAILURE));
    showErrorMessage(failure);
  }
}
