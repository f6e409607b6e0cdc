import type { RootState } from '#/App/rootReducer';

export const selectProfileResponseState = (state: RootState) => state.profileState.profileResponse;

export const selectUserID = (state: RootState) => selectProfileResponseState(state)?.id;
