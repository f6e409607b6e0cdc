import type { RootState } from '#/App/rootReducer';
import type { LooseNumber, Missing } from '../Network/ServerModels';
import { isArrayNonEmpty, isSameId } from '../Utils/Guards';

/** The basket is a group order. */
export const selectGroupOrdering = (state: RootState) => state.basketState.groupOrdering;

/** The user has joined somebody else's group order. */
export const selectGroupParticipant = (state: RootState) => state.basketState.groupParticipant;

/** The takeaway that the user orders from. The cart of a group that he has joined names none. */
export const selectStoreIdOfOrder = ({ basketState }: RootState) =>
  basketState.groupParticipant ? basketState.groupOrderData?.storeId : basketState.storeID;

/** The basket is this takeaway's. */
export const selectIsOrderedFrom = (state: RootState, storeId: LooseNumber | Missing): boolean =>
  isSameId(selectStoreIdOfOrder(state), storeId);

/** The same, also while the first dish waits for its cart. */
export const selectHasDishesFrom = (state: RootState, storeId: LooseNumber | Missing): boolean =>
  selectIsOrderedFrom(state, storeId) ||
  (isArrayNonEmpty(state.basketState.cartItems) &&
    isSameId(state.appState.prevStoreConfigResponse?.id, storeId));
