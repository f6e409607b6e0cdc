import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { K3VConfig } from '#/K3VBaseModule/Config/CountryConfig';
import type { LooseNumber, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isMoreThanOneDay } from './Dates';
import { isValidElement } from './Guards';

/** The server also writes delivery as "to". */
export const getOrderTrackingOrdertype = (sending: Text): 'delivery' | 'collection' =>
  sending === ORDER_TYPE.DELIVERY || sending === 'to' ? ORDER_TYPE.DELIVERY : ORDER_TYPE.COLLECTION;

interface AddonLine {
  readonly name?: string | null;
  readonly quantity?: LooseNumber | null;
}

/** "2x Cheese"; a single one is named alone. */
export const formatAddonsItem = ({ name, quantity }: AddonLine): string =>
  (isValidElement(quantity) && Number(quantity) !== 1 ? `${quantity}x ` : '') + (name ?? '');

export const isKioskOrder = (productId: unknown): boolean => productId === K3VConfig.product.KIOSK;

export const isExpiredBasket = (createdAt: string | number | null | undefined): boolean =>
  isValidElement(createdAt) && isMoreThanOneDay(createdAt);
