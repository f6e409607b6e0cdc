import type { RootState } from '#/App/rootReducer';
import { selectStoreIdOfCart } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { isNotSameStore } from './basketStore';

/** The user looks at another takeaway than the basket's: what that one offers says nothing of the basket. */
export const selectIsOtherShown = (state: RootState): boolean =>
  isNotSameStore(selectStoreIdOfCart(state), selectStoreConfigResponse(state)?.id);
