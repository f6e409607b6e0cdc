import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { isPreorderAvailable } from '#/AppModules/PreorderModule/Utils/isPreorderAvailable';
import type { FeatureGateSet } from '#/K3VBaseModule/AppState/AppModels';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import type { Missing, ServerRecord, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isDeliveryOrCollectionOnlyAvailable } from '#/K3VBaseModule/Selectors/StoreAvailabilitySelectors';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isOrderTypeOff, isServedNow } from '#/K3VBaseModule/Utils/openStatus';

interface StoreOpening {
  readonly storeConfigShowDelivery: StoreConfiguration['show_delivery'] | null;
  readonly storeConfigShowCollection: StoreConfiguration['show_collection'] | null;
  /** By order type: its first date with slots. */
  readonly nextNearBySlot: ServerRecord | Missing;
  readonly storeStatusDelivery: Text;
  readonly storeStatusCollection: Text;
}

/** Whether the takeaway takes no order, neither for now nor for later. */
export function isStoreClosed({
  storeConfigShowDelivery,
  storeConfigShowCollection,
  nextNearBySlot,
  storeStatusDelivery,
  storeStatusCollection,
}: StoreOpening): boolean {
  if (isOrderTypeOff(storeConfigShowDelivery) && isOrderTypeOff(storeConfigShowCollection))
    return true;
  const isShut = (orderType: string, showFlag: unknown, status: Text) =>
    !isServedNow(showFlag, status) && !isPreorderAvailable({ orderType, nextNearBySlot });
  const noDelivery = isShut(ORDER_TYPE.DELIVERY, storeConfigShowDelivery, storeStatusDelivery);
  const noCollection = isShut(
    ORDER_TYPE.COLLECTION,
    storeConfigShowCollection,
    storeStatusCollection,
  );
  const only = isDeliveryOrCollectionOnlyAvailable(
    storeConfigShowDelivery,
    storeConfigShowCollection,
  );
  if (only === ORDER_TYPE.DELIVERY) return noDelivery;
  if (only === ORDER_TYPE.COLLECTION) return noCollection;
  return noDelivery && noCollection;
}

/** A takeaway's own app may take orders whatever the hours say. */
export const skipStoreOpenStatus = (gates: FeatureGateSet | Missing): boolean =>
  isCustomerApp() && gates?.skip_store_status?.status === Constants.ENABLED;
