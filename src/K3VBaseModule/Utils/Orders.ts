import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { K3VConfig } from '#/K3VBaseModule/Config/CountryConfig';
import type { LooseNumber, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isMoreThanOneDay } from './Dates';
import { makeFirstLetterUpperCase, plainFigure } from './Formatting';
import { isSameString, isValidElement, isValidString } from './Guards';

/** The server also writes delivery as "to". */
export const getOrderTrackingOrdertype = (sending: Text): 'delivery' | 'collection' =>
  sending === ORDER_TYPE.DELIVERY || sending === 'to' ? ORDER_TYPE.DELIVERY : ORDER_TYPE.COLLECTION;

interface AddonLine {
  readonly name?: string | null;
  readonly quantity?: LooseNumber | null;
  /** "NO", "LESS" or "NONE", in capitals. */
  readonly modifier?: string | null;
}

/** "Cheese", or "No Cheese". The word is not written twice if the server's name has it already. */
export function nameAsOrdered({ name, modifier }: AddonLine): string {
  const plain = name ?? '';
  if (!isValidString(modifier) || isSameString(modifier, 'NONE')) return plain;
  const word = makeFirstLetterUpperCase(modifier);
  return plain.toLowerCase().startsWith(`${word.toLowerCase()} `) ? plain : `${word} ${plain}`;
}

/** "2x Cheese"; a single one is named alone. */
export const formatAddonsItem = (addOn: AddonLine): string =>
  (isValidElement(addOn.quantity) && Number(addOn.quantity) !== 1
    ? `${plainFigure(addOn.quantity)}x `
    : '') + nameAsOrdered(addOn);

export const isKioskOrder = (productId: unknown): boolean =>
  Number(productId) === K3VConfig.product.KIOSK;

export const isExpiredBasket = (createdAt: string | number | null | undefined): boolean =>
  isValidElement(createdAt) && isMoreThanOneDay(createdAt);
