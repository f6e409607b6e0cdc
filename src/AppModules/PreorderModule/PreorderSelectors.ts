import type { RootState } from '#/App/rootReducer';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import {
  isCollectionAvailableSelector,
  isDeliveryAvailableSelector,
} from '#/K3VBaseModule/Selectors/StoreAvailabilitySelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { isPreorderAvailable } from './Utils/isPreorderAvailable';

export const selectNextAvailableDaysSlots = (state: RootState) =>
  state.preorderState.nextAvailableDaysSlots || null;

/** The shown takeaway takes such orders for later. */
export const selectHasSlot = (state: RootState, orderType: Text): boolean =>
  isPreorderAvailable({ orderType, nextNearBySlot: selectNextAvailableDaysSlots(state) });

/** Whether the shown takeaway takes orders for later has been answered, as well as it can be. */
export const selectAreSlotsAnswered = (state: RootState): boolean =>
  isSameId(state.preorderState.answeredStoreId, selectStoreConfigResponse(state)?.id);

const TAKES_NOW = {
  delivery: isDeliveryAvailableSelector,
  collection: isCollectionAvailableSelector,
};

/** The shown takeaway takes such orders, for now or for later. */
export const selectTakesOrders = (state: RootState, orderType: keyof typeof TAKES_NOW): boolean =>
  TAKES_NOW[orderType](state) || selectHasSlot(state, orderType);

export const selectPreorderData = (state: RootState) => state.preorderState.preorderData || null;

/** The takeaway that the slot data belongs to. */
export const selectPreorderStoreId = (state: RootState) => state.preorderState.storeId;

export const selectUserSelectedPreorderSlot = (state: RootState) =>
  state.preorderState.userSelectedPreorderSlot || null;

export const selectUIPeorderSlot = (state: RootState) => state.preorderState.uiPreorderSlot || null;

export const selectShowAFP = (state: RootState) => state.preorderState.showAFP;
