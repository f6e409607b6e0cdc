import type { RootState } from '#/App/rootReducer';
import { selectTakesOrders } from '#/AppModules/PreorderModule/PreorderSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import type { ServedOrderType } from '#/YumviaApp/TakeawayListModule/Utils/takeawayStatus';
import { skipForCA } from './skipForCA';

/** Now or for later. Before its takeaway is known, the single-takeaway app lets every type be chosen. */
export const selectIsServed = (state: RootState, orderType: ServedOrderType): boolean =>
  skipForCA(selectStoreConfigResponse(state)?.id) || selectTakesOrders(state, orderType);
