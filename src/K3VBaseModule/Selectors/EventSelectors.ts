import type { RootState } from '#/App/rootReducer';
import { boolValue } from '#/K3VBaseModule/Utils/Guards';
import { isEventOrderFlow } from '#/K3VBaseModule/Utils/isEventOrderFlow';

export const selectSelectedEventId = (state: RootState) => state.eventOrderState.selectedEventId;

/** An event order is under way: chosen, and the takeaway takes such orders. */
export const selectSelectedEventOrderFlow = (state: RootState) => {
  const { eventOrderFlow } = state.eventOrderState;
  const isTaken = boolValue(state.appState.storeConfigResponse?.is_event_ordering_enabled);
  return Boolean(eventOrderFlow && isTaken && typeof selectSelectedEventId(state) === 'number');
};

export const selectIsEventOrder = (state: RootState): boolean =>
  isEventOrderFlow(selectSelectedEventOrderFlow(state));
