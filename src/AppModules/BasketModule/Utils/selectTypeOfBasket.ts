import type { RootState } from '#/App/rootReducer';
import { selectStoreIdOfOrder } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectBasketStoreConfig } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { isSameStore } from './basketStore';
import { selectIsOtherShown } from './selectIsOtherShown';

/** The basket keeps its own type while another takeaway, or the order of a payment link, is looked at. */
export function selectTypeOfBasket(state: RootState): string {
  if (!selectIsOtherShown(state)) return selectOrderType(state);
  const own = selectBasketStoreConfig(state);
  const storeConfigResponse = isSameStore(selectStoreIdOfOrder(state), own?.id) ? own : null;
  return selectOrderType({ ...state, appState: { ...state.appState, storeConfigResponse } });
}
