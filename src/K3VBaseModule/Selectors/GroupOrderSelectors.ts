import type { RootState } from '#/App/rootReducer';

/** The basket is a group order. */
export const selectGroupOrdering = (state: RootState) => state.basketState.groupOrdering;

/** The user has joined somebody else's group order. */
export const selectGroupParticipant = (state: RootState) => state.basketState.groupParticipant;
