import type { RootState } from '#/App/rootReducer';

export const IsDineInEnabled = (state: RootState) => state.dineInState.showDineIn;

export const getselectedDineInTableId = (state: RootState) =>
  state.dineInState.selectedDineInTableId;

export const getDineInTableDetails = (state: RootState) =>
  state.dineInState.selectedDineInTableDetails;
