import type { RootState } from '#/App/rootReducer';

export const selectNextAvailableDaysSlots = (state: RootState) =>
  state.preorderState.nextAvailableDaysSlots || null;

export const selectUserSelectedPreorderSlot = (state: RootState) =>
  state.preorderState.userSelectedPreorderSlot || null;

export const selectUIPeorderSlot = (state: RootState) => state.preorderState.uiPreorderSlot || null;

export const selectShowAFP = (state: RootState) => state.preorderState.showAFP;
