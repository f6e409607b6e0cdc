import type { RootState } from '#/App/rootReducer';

/** The basket is a group order. */
export const selectGroupOrdering = (state: RootState) => state.basketState.groupOrdering;

/** The user has joined somebody else's group order. */
export const selectGroupParticipant = (state: RootState) => state.basketState.groupParticipant;

/** The takeaway that the user orders from. The cart of a group that he has joined names none. */
export const selectStoreIdOfOrder = ({ basketState }: RootState) =>
  basketState.groupParticipant ? basketState.groupOrderData?.storeId : basketState.storeID;
