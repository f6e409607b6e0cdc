/*
 * Gathers from the state what the slot rules go by, so that they can run on plain values. The
 * takeaway's configuration is settled first, because the time zone is read from it and the order
 * type must come from the same side.
 */
import type { RootState } from '#/App/rootReducer';
import { selectWaitingTimeAt } from '#/AppModules/BasketModule/Utils/selectWaitingTimeAt';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectOrderType, selectTypeOfBasket } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import {
  selectBasketStoreConfig,
  selectStoreConfigResponse,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import type { PreorderData } from '../PreorderModels';
import { selectPreorderData } from '../PreorderSelectors';

/** The basket's slots may be asked for while another takeaway is shown. */
function selectOrderOf(state: RootState, storeId: LooseNumber | Missing) {
  const shown = selectStoreConfigResponse(state);
  const ofBasket = selectBasketStoreConfig(state);
  // The basket's side counts only when the id is the basket's and not also the shown takeaway's;
  // if both match, or neither does, the shown one is used.
  const isOnlyBaskets = isSameId(ofBasket?.id, storeId) && !isSameId(shown?.id, storeId);
  return isOnlyBaskets
    ? { storeConfig: ofBasket, orderType: selectTypeOfBasket(state) }
    : { storeConfig: shown, orderType: selectOrderType(state) };
}

/** All that the rules for slots go by. */
export function selectSlotQuestion(
  state: RootState,
  preorderData: PreorderData | null,
  storeId: LooseNumber | Missing,
) {
  const { storeConfig, orderType } = selectOrderOf(state, storeId);
  // The waiting time goes by storeId, and by the id of the settled configuration only when storeId
  // is null or undefined.
  return {
    preorderData,
    storeConfig,
    timeZone: selectTimeZone(state, storeConfig),
    orderType,
    orderWaitingTime: selectWaitingTimeAt(state, storeId ?? storeConfig?.id),
  };
}

/** All that the rules for slots go by at the takeaway in view. */
export const selectShownSlotQuestion = (state: RootState) =>
  selectSlotQuestion(state, selectPreorderData(state), selectStoreConfigResponse(state)?.id);
