import type { RootState } from '#/App/rootReducer';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectIsOrderedFrom } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectOrderWaitingTime } from '../BasketSelectors';

/** How long the basket takes, if it is of this takeaway: of another one that says nothing. */
export const selectWaitingTimeAt = (state: RootState, storeId: LooseNumber | Missing) =>
  selectIsOrderedFrom(state, storeId) ? selectOrderWaitingTime(state) : undefined;

export const selectWaitingTimeHere = (state: RootState) =>
  selectWaitingTimeAt(state, selectStoreId(state));
