/*
 * Answers whether a basket may still be changed, needs an address, has lost dishes after a change
 * of order, or can't go to the chosen address. Each check works only on what it is given and keeps
 * no state, so they can be called in any order.
 */
import { PARTIAL_DELIVERY_ADDRESS } from '#/AppModules/AddressModule/AddressConstants';
import type { AddressRecord } from '#/AppModules/AddressModule/AddressModels';
import {
  GROUP_ORDER_STATUS,
  ORDER_TYPE,
} from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isArrayNonEmpty, isSameId, isValidElement } from '#/K3VBaseModule/Utils/Guards';
import type { CodedMessage, OrderChangeAnswer } from '../BasketModels';

const ADDRESS_NEEDED = 2001;
/**
 * Entries have to be in lower case, since isBasketFreeze lowers the status before looking it up.
 */
const FROZEN: readonly string[] = [GROUP_ORDER_STATUS.LOCKED, GROUP_ORDER_STATUS.CANCELLED];

type Id = LooseNumber | Missing;

/** The basket of a locked or cancelled group can't be changed. */
export const isBasketFreeze = (groupStatus: Text): boolean =>
  FROZEN.includes(groupStatus?.toLowerCase() ?? '');

export const isForceAddressSelected = (validation: readonly CodedMessage[] | Missing): boolean =>
  (validation ?? []).some(({ errorCode }) => isSameId(errorCode, ADDRESS_NEEDED));

/** Another device has emptied the cart before its order type was changed. */
export const isOfEmptyCart = ({ added_items, missing_items }: OrderChangeAnswer): boolean =>
  added_items?.length === 0 && missing_items?.length === 0;

export function getMissingItemStatus(answer: OrderChangeAnswer | Missing): string | null {
  if (!answer?.added_items || isOfEmptyCart(answer)) return null;
  // Nothing was added, yet the cart wasn't simply empty: added [] with one missing item means that
  // the whole cart is lost, while [] and [] has already returned null above.
  if (!isArrayNonEmpty(answer.added_items)) return 'all_items_missing';
  return isArrayNonEmpty(answer.missing_items) ? 'some_items_missing' : null;
}

/** Whether the order can't go to the chosen address. */
export function isNonDeliveryAddress(
  isGuest: boolean,
  orderType: Text,
  address: AddressRecord | Missing,
  invalidAddressId: Id,
  minOrderErrorId: Id,
): boolean {
  if ((isGuest && !address) || orderType !== ORDER_TYPE.DELIVERY) return false;
  const id = address?.id;
  // Without a usable id the address can only be refused through the marker for a partial address;
  // minOrderErrorId then plays no part.
  if (!isValidElement(id)) return invalidAddressId === PARTIAL_DELIVERY_ADDRESS;
  return isSameId(id, invalidAddressId) || isSameId(id, minOrderErrorId);
}
