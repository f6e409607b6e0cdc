/*
 * Works out from the store's configuration and status what the takeaway serves at the moment, and
 * names the text that explains why a type can't be had. One selector per type answers for now; the
 * reason also takes later slots into account.
 */
import type { RootState } from '#/App/rootReducer';
import { selectHasSlot } from '#/AppModules/PreorderModule/PreorderSelectors';
import {
  selectCollectionStatus,
  selectDeliveryStatus,
} from '#/K3VBaseModule/Selectors/StoreAvailabilitySelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import type { ServedOrderType } from '#/YumviaApp/TakeawayListModule/Utils/takeawayStatus';
import {
  isStoreAvailableForCollection,
  isStoreAvailableForDelivery,
} from '../../Utils/storeStatus';

function selectDelivers(state: RootState): boolean {
  const store = selectStoreConfigResponse(state);
  return isStoreAvailableForDelivery(store?.id, store?.show_delivery, selectDeliveryStatus(state));
}

function selectHandsOut(state: RootState): boolean {
  const store = selectStoreConfigResponse(state);
  const status = selectCollectionStatus(state);
  return isStoreAvailableForCollection(store?.id, store?.show_collection, status);
}

/**
 * Lets the pressed type pick its own check.
 */
const SERVED_NOW = { delivery: selectDelivers, collection: selectHandsOut };

/** The takeaway serves something now. */
export const selectIsOpen = (state: RootState): boolean =>
  selectDelivers(state) || selectHandsOut(state);

const CLOSED_TEXTS = {
  delivery: 'DELIVERY_CLOSED_TEXT',
  collection: 'COLLECTION_CLOSED_TEXT',
} as const;

/** Why such an order can't be had, neither now nor for later. */
export function selectClosedText(state: RootState, orderType: ServedOrderType) {
  // Undefined means that the type can be had: a closed delivery with a later slot gives no reason.
  if (SERVED_NOW[orderType](state) || selectHasSlot(state, orderType)) return undefined;
  // Returns a key, which the caller looks up in the texts. Delivery closed with collection open
  // gives 'DELIVERY_CLOSED_TEXT'; with both closed it is 'TA_CLOSED_TEXT'.
  return selectIsOpen(state) ? CLOSED_TEXTS[orderType] : 'TA_CLOSED_TEXT';
}
