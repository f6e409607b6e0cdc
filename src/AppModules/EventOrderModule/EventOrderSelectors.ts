import { createSelector } from 'reselect';
import type { RootState } from '#/App/rootReducer';
import { selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectSelectedEventId } from '#/K3VBaseModule/Selectors/EventSelectors';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { isEventExpired } from './Utils/isEventExpired';
import { usableTables } from './Utils/tables';

export const selectSelectedTableId = (state: RootState) => state.eventOrderState.selectedTableId;

export const selectselectedEventEndTime = (state: RootState) =>
  state.eventOrderState.selectedEventEndTime;

export const selectSelectedEventType = (state: RootState) => state.eventOrderState.selectEventType;

export const selectSelectedSlots = (state: RootState) => state.eventOrderState.eventSlots;

export const selectselectedBasketPreOrderSlots = (state: RootState) =>
  state.eventOrderState.selectedBasketPreOrderSlots;

export const selectSelectedSlotTime = (state: RootState) => state.eventOrderState.selectedSlotTime;

/** Also true before an event is chosen. */
export const selectSelectedEventExpired = (state: RootState): boolean =>
  !isValidElement(selectSelectedEventId(state)) ||
  isEventExpired(selectselectedEventEndTime(state), selectTimeZone(state));

/** The takeaway's tables: those that came with the page, else those of its configuration. */
export const selectTableDetailsInStoreConfig = createSelector(
  ({ appState }: RootState) =>
    appState.preRenderedStoreData?.table_selections ??
    appState.storeConfigResponse?.table_selections,
  // TODO(event orders): sort them by customSort
  usableTables,
);
