import { createSelector } from 'reselect';
import type { RootState } from '#/App/rootReducer';
import { usableTables } from './Utils/tables';

export const selectSelectedTableId = (state: RootState) => state.eventOrderState.selectedTableId;

export const selectselectedEventEndTime = (state: RootState) =>
  state.eventOrderState.selectedEventEndTime;

/** The takeaway's tables: those that came with the page, else those of its configuration. */
export const selectTableDetailsInStoreConfig = createSelector(
  ({ appState }: RootState) =>
    appState.preRenderedStoreData?.table_selections ??
    appState.storeConfigResponse?.table_selections,
  // TODO(event orders): sort them by customSort
  usableTables,
);
