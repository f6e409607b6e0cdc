import type { RootState } from '#/App/rootReducer';

export const selectSelectedTableId = (state: RootState) => state.eventOrderState.selectedTableId;

export const selectselectedEventEndTime = (state: RootState) =>
  state.eventOrderState.selectedEventEndTime;
