import type { RootState } from '#/App/rootReducer';
import type { LooseNumber, Missing } from '../Network/ServerModels';
import { isArrayNonEmpty, isSameId } from '../Utils/Guards';

/** The basket is a group order. */
export const selectGroupOrdering = (state: RootState) => state.basketState.groupOrdering;

/** The user has joined somebody else's group order. */
export const selectGroupParticipant = (state: RootState) => state.basketState.groupParticipant;

/** Whose cart it is, also in a joined group: a request for the cart names it. */
export const selectStoreIdOfCart = ({ basketState }: RootState) =>
  basketState.groupParticipant ? basketState.groupOrderData?.storeId : basketState.storeID;

/** Whose dishes the basket holds, also while the first one waits for its cart. */
export const selectStoreIdOfBasket = (state: RootState) =>
  selectStoreIdOfCart(state) ?? state.appState.prevStoreConfigResponse?.id;

/** The basket is this takeaway's. */
export const selectIsOrderedFrom = (state: RootState, storeId: LooseNumber | Missing): boolean =>
  isSameId(selectStoreIdOfCart(state), storeId);

/** The same, also while the first dish waits for its cart. */
export const selectHasDishesFrom = (state: RootState, storeId: LooseNumber | Missing): boolean =>
  selectIsOrderedFrom(state, storeId) ||
  (isArrayNonEmpty(state.basketState.cartItems) &&
    isSameId(state.appState.prevStoreConfigResponse?.id, storeId));
