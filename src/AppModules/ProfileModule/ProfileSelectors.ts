import type { RootState } from '#/App/rootReducer';

export const selectProfileResponseState = (state: RootState) => state.profileState.profileResponse;
