import {
  ORDER_TYPE,
  ORDER_TYPE_STATUS,
} from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import {
  isCollectionAvailableForStore,
  isDeliveryAvailableForStore,
} from '#/K3VBaseModule/Selectors/StoreAvailabilitySelectors';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { HOME_SCREEN_TYPE } from '../HomeConstants';
import { checkIsStoreClosed } from './openingHours';

/** What the back end says of it, letter by letter; other order types never count as closed. */
export const isStoreStatusClosed = (
  storeStatus: StoreConfiguration['store_status'] | null,
  orderType: Text,
): boolean =>
  (orderType === ORDER_TYPE.COLLECTION && storeStatus?.collection === ORDER_TYPE_STATUS.CLOSED) ||
  (orderType === ORDER_TYPE.DELIVERY && storeStatus?.delivery === ORDER_TYPE_STATUS.CLOSED);

/** The takeaway has opened or closed since the back end was asked. */
export const isStoreOutdated = (
  store: StoreConfiguration | Missing,
  orderType: 'delivery' | 'collection',
  timeZone: Text,
  tolerance?: number,
): boolean =>
  checkIsStoreClosed(store?.opening_hours?.advanced ?? {}, timeZone, orderType, tolerance) !==
  isStoreStatusClosed(store?.store_status, orderType);

/** Whether the takeaway's configuration is to be asked for more rarely. */
export const isStoreAPIOptimisationEnabled = (
  gate: { readonly enable?: unknown } | Missing,
): boolean => gate?.enable === true;

/** Whether the theme of a takeaway's home asks for the layout that begins with the order type. */
export const isAdvanceHomeScreen = (
  homeDashboard: { readonly theme_type?: unknown } | Missing,
  enabled = true,
): boolean => enabled && String(homeDashboard?.theme_type) === HOME_SCREEN_TYPE.ADVANCE_OPTIONS;

/** Until a takeaway's own app knows it, both order types count as served. */
const isUnknown = (storeId: LooseNumber | Missing): boolean =>
  isCustomerApp() && !isValidElement(storeId);

export const isStoreAvailableForCollection = (
  storeId: LooseNumber | Missing,
  showCollection: unknown,
  collectionStatus: unknown,
): boolean => isUnknown(storeId) || isCollectionAvailableForStore(showCollection, collectionStatus);

export const isStoreAvailableForDelivery = (
  storeId: LooseNumber | Missing,
  showDelivery: unknown,
  deliveryStatus: unknown,
): boolean => isUnknown(storeId) || isDeliveryAvailableForStore(showDelivery, deliveryStatus);
