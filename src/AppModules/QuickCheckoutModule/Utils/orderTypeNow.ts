import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isSameString, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { isOpenFor } from '#/K3VBaseModule/Utils/openStatus';

type Store = StoreConfiguration | null;

export const isDeliveryOpened = (store: Store): boolean => isOpenFor(store, ORDER_TYPE.DELIVERY);

export const isCollectionOpened = (store: Store): boolean =>
  isOpenFor(store, ORDER_TYPE.COLLECTION);

export const isImmediateOptionAvailable = (
  isCollectionAvailable: boolean,
  isDeliveryAvailable: boolean,
  orderType: Text,
): boolean =>
  isSameString(orderType, ORDER_TYPE.COLLECTION) ? isCollectionAvailable : isDeliveryAvailable;

interface Choice {
  readonly preOrderDate: Text;
  readonly isCollectionAvailable: boolean;
  readonly isDeliveryAvailable: boolean;
  readonly selectedOrderType: Text;
}

/** The time that an order starts with: the chosen one, now (null), or the first slot. */
export function getGetItByValue(
  { preOrderDate, isCollectionAvailable, isDeliveryAvailable, selectedOrderType }: Choice,
  firstSlot: { readonly value?: string } | Missing,
): string | null | undefined {
  if (isValidString(preOrderDate)) return preOrderDate;
  return isImmediateOptionAvailable(isCollectionAvailable, isDeliveryAvailable, selectedOrderType)
    ? null
    : firstSlot?.value;
}
