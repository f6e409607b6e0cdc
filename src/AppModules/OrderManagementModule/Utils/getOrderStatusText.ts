/*
 * Turns an order's status into a sentence in two steps: the status and order type choose a pair of
 * text keys, then the compact flag picks one of the two and looks it up.
 */
import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { ORDER_STATUS, ORDER_TYPE } from '../OrderManagementConstants';

/**
 * Texts that aren't plain strings map to never and drop out of the union, so a lookup by such a
 * key gives a string.
 */
type Key = {
  [Name in keyof Texts]: Texts[Name] extends string ? Name : never;
}[keyof Texts];

/** The long wording, and the one for small places. */
type Wordings = readonly [long: Key, compact: Key | null];

function wordingsOf(status: unknown, orderType: Text, isShop: boolean): Wordings | null {
  switch (status) {
    case ORDER_STATUS.PLACED:
      return ['LA_ORDER_PLACED', 'DI_ORDER_PLACED'];
    case ORDER_STATUS.ACCEPTED:
      return isShop
        ? ['LA_PACKING_YOUR_ORDER', 'DI_PACKING_YOUR_ORDER']
        : ['LA_PREPARING_YOUR_ORDER', 'DI_PREPARING_YOUR_ORDER'];
    case ORDER_STATUS.SENT:
      // Any type but restaurant and collection, a missing one included, reads as out for delivery.
      if (orderType === ORDER_TYPE.RESTAURANT)
        return ['ORDER_IS_READY_ORDER_STATUS', 'DI_READY_FOR_COLLECTION'];
      return orderType === ORDER_TYPE.COLLECTION
        ? ['LA_READY_FOR_COLLECTION', 'DI_READY_FOR_COLLECTION']
        : ['LA_OUT_FOR_DELIVERY', 'DI_OUT_FOR_DELIVERY'];
    case ORDER_STATUS.DELIVERED:
    case ORDER_STATUS.HIDDEN:
      if (orderType === ORDER_TYPE.DELIVERY) return ['LA_ORDER_DELIVERED', 'DI_ORDER_DELIVERED'];
      if (orderType === ORDER_TYPE.RESTAURANT) return ['TITLE_WISH', 'ORDER_SERVED'];
      return orderType === ORDER_TYPE.COLLECTION
        ? ['LA_ORDER_COLLECTED', 'DI_ORDER_COLLECTED']
        : ['LA_ORDER_CANCELLED', 'DI_ORDER_COLLECTED_ORDER_CANCELLED'];
    case ORDER_STATUS.CANCEL_ORDER:
      return ['YOUR_ORDER_HAS_BEEN_CANCELLED', null];
    default:
      return null;
  }
}

/** How far an order is, in a sentence; some stages have none. */
export function getOrderStatusText(
  status: unknown,
  orderType?: Text,
  isCompact = false,
  isNotRestaurant = false,
): string | null {
  const wordings = wordingsOf(status, orderType, isNotRestaurant);
  const key = wordings?.[isCompact ? 1 : 0];
  // An unknown status has no pair and gives null; a known one without a compact wording gives an
  // empty text. CANCEL_ORDER with isCompact picks null from its pair, so the result is ''.
  return key ? LOCALIZATION_STRINGS[key] : wordings && '';
}
