import type { RootState } from '#/App/rootReducer';

export const IsDineInEnabled = (state: RootState) => state.dineInState.showDineIn;

/** Whether the user has chosen his table after the state was so. */
export const hasSatDownSince = (
  { dineInState }: RootState,
  before: Pick<RootState, 'dineInState'>,
): boolean =>
  dineInState.showDineIn === true && dineInState.loadedAt !== before.dineInState.loadedAt;

export const getselectedDineInTableId = (state: RootState) =>
  state.dineInState.selectedDineInTableId;

export const getDineInTableDetails = (state: RootState) =>
  state.dineInState.selectedDineInTableDetails;
