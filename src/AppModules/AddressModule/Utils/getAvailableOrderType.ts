import { AVAILABLE_ORDER_TYPES } from '#/AppModules/OrderManagementModule/OrderScreenConstants';

type Availability = (typeof AVAILABLE_ORDER_TYPES)[keyof typeof AVAILABLE_ORDER_TYPES];

const isMissing = (flag: unknown) => flag === null || flag === undefined;

/** What a takeaway offers; the flags are the numbers 1 and 0. */
export function getAvailableOrderType(
  showDelivery: unknown,
  showCollection: unknown,
  askPostcodeFirst: unknown,
  mayAskPostcode = false,
): Availability {
  if ([showDelivery, showCollection, askPostcodeFirst].some(isMissing))
    return AVAILABLE_ORDER_TYPES.CLOSED;
  const asksPostcode = mayAskPostcode && askPostcodeFirst === 1;
  if (showDelivery === 1 && showCollection === 1) {
    return asksPostcode
      ? AVAILABLE_ORDER_TYPES.ASK_POST_CODE_COLLECTION_DELIVERY
      : AVAILABLE_ORDER_TYPES.COLLECTION_DELIVERY;
  }
  if (showDelivery === 1 && showCollection === 0) {
    return asksPostcode
      ? AVAILABLE_ORDER_TYPES.ASK_POST_CODE_DELIVERY
      : AVAILABLE_ORDER_TYPES.DELIVERY_ONLY;
  }
  return showDelivery === 0 && showCollection === 1
    ? AVAILABLE_ORDER_TYPES.COLLECTION_ONLY
    : AVAILABLE_ORDER_TYPES.CLOSED;
}

export const isCollectionOnly = (available: Availability): boolean =>
  available === AVAILABLE_ORDER_TYPES.COLLECTION_ONLY;

export const isAnyOrderTypeAvailable = (showDelivery: unknown, showCollection: unknown): boolean =>
  !isMissing(showDelivery) &&
  !isMissing(showCollection) &&
  !(showDelivery === 0 && showCollection === 0);
