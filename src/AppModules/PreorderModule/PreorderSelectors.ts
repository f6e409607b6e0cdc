import type { RootState } from '#/App/rootReducer';

export const selectNextAvailableDaysSlots = (state: RootState) =>
  state.preorderState.nextAvailableDaysSlots || null;

export const selectPreorderData = (state: RootState) => state.preorderState.preorderData || null;

/** The takeaway that the slot data belongs to. */
export const selectPreorderStoreId = (state: RootState) => state.preorderState.storeId;

export const selectUserSelectedPreorderSlot = (state: RootState) =>
  state.preorderState.userSelectedPreorderSlot || null;

export const selectUIPeorderSlot = (state: RootState) => state.preorderState.uiPreorderSlot || null;

export const selectShowAFP = (state: RootState) => state.preorderState.showAFP;
