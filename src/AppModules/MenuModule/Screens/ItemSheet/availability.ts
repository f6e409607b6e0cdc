/*
 * Decides from the state whether the sheet has to refuse an order, because the takeaway takes none
 * of the chosen type or because a dish from an earlier order isn't sold for it. Both answers read
 * the same order type, and both give way to a feature gate that skips the store's status. The
 * early returns are ranked, so their order settles which rule wins.
 */
import type { RootState } from '#/App/rootReducer';
import { skipStoreOpenStatus } from '#/AppModules/BasketModule/Utils/storeStatus';
import { selectHasSlot } from '#/AppModules/PreorderModule/PreorderSelectors';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { isDineInOrderType, selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import {
  isCollectionAvailableForStore,
  selectCollectionStatus,
  selectDeliveryStatus,
} from '#/K3VBaseModule/Selectors/StoreAvailabilitySelectors';
import {
  selectIsStoreAccessible,
  selectStoreConfigResponse,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { isItemAvailableForSelectedOrderType } from '../../Utils/availability';
import { isDeliveryCollectionClosed } from '../../Utils/isDeliveryCollectionClosed';
import { isOrderTypeAvailable } from '../../Utils/isOrderTypeAvailable';
import type { SheetItem, SheetParams } from './sheetItem';

const skipsStatus = (state: RootState) =>
  skipStoreOpenStatus(selectCountryBaseFeatureGateResponse(state));

/** Whether the takeaway takes no order of the chosen type, neither for now nor for later. */
export function selectIsTakeawayClosed(state: RootState): boolean {
  const takeaway = selectStoreConfigResponse(state);
  const orderType = selectOrderType(state);
  const collection = selectCollectionStatus(state);
  // Stands before the gate is read, so skipping the status can't open a takeaway that is
  // inaccessible or closed.
  if (!selectIsStoreAccessible(state) || isDeliveryCollectionClosed(takeaway)) return true;
  // On the web, dine-in is judged by collection alone, and neither the gate nor a preorder slot
  // changes that answer.
  if (isWeb() && isDineInOrderType(orderType))
    return !isCollectionAvailableForStore(takeaway?.show_collection, collection);
  // Without a valid id there is nothing to judge yet, which counts as not closed.
  if (!isValidElement(takeaway?.id) || skipsStatus(state)) return false;
  const { show_delivery, show_collection } = takeaway;
  // A takeaway that is unavailable now still counts as open while the order type has a slot.
  const delivery = selectDeliveryStatus(state);
  return (
    !isOrderTypeAvailable(show_delivery, delivery, show_collection, collection, orderType) &&
    !selectHasSlot(state, orderType)
  );
}

/** Something that was ordered before may not be sold for the chosen order type. */
export function selectIsItemUnavailable(
  state: RootState,
  { collection, delivery }: SheetItem,
  { isFromPreviousOrder = false }: SheetParams,
): boolean {
  if (!isFromPreviousOrder || skipsStatus(state)) return false;
  return !isItemAvailableForSelectedOrderType(selectOrderType(state), collection, delivery);
}
