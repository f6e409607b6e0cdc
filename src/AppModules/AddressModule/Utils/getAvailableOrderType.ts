/*
 * Reduces a takeaway's loosely typed flags to one value of AVAILABLE_ORDER_TYPES. isCollectionOnly
 * takes that value, while isAnyOrderTypeAvailable starts from the flags again and needs no
 * postcode flag.
 */
import { AVAILABLE_ORDER_TYPES } from '#/AppModules/OrderManagementModule/OrderScreenConstants';
import { boolValue } from '#/K3VBaseModule/Utils/Guards';

type Availability = (typeof AVAILABLE_ORDER_TYPES)[keyof typeof AVAILABLE_ORDER_TYPES];

const isMissing = (flag: unknown) => flag === null || flag === undefined;

/** What a takeaway offers. */
export function getAvailableOrderType(
  showDelivery: unknown,
  showCollection: unknown,
  askPostcodeFirst: unknown,
  mayAskPostcode = false,
): Availability {
  // A flag that is null or undefined, unlike one that is false, closes everything at once. That
  // goes for askPostcodeFirst too, even where mayAskPostcode is false.
  if ([showDelivery, showCollection, askPostcodeFirst].some(isMissing))
    return AVAILABLE_ORDER_TYPES.CLOSED;
  const asksPostcode = mayAskPostcode && boolValue(askPostcodeFirst);
  const isCollected = boolValue(showCollection);
  if (boolValue(showDelivery)) {
    if (isCollected)
      return asksPostcode
        ? AVAILABLE_ORDER_TYPES.ASK_POST_CODE_COLLECTION_DELIVERY
        : AVAILABLE_ORDER_TYPES.COLLECTION_DELIVERY;
    return asksPostcode
      ? AVAILABLE_ORDER_TYPES.ASK_POST_CODE_DELIVERY
      : AVAILABLE_ORDER_TYPES.DELIVERY_ONLY;
  }
  // Without delivery the postcode question plays no part: collection alone gives COLLECTION_ONLY
  // whatever asksPostcode says.
  return isCollected ? AVAILABLE_ORDER_TYPES.COLLECTION_ONLY : AVAILABLE_ORDER_TYPES.CLOSED;
}

export const isCollectionOnly = (available: Availability): boolean =>
  available === AVAILABLE_ORDER_TYPES.COLLECTION_ONLY;

export const isAnyOrderTypeAvailable = (showDelivery: unknown, showCollection: unknown): boolean =>
  !isMissing(showDelivery) &&
  !isMissing(showCollection) &&
  (boolValue(showDelivery) || boolValue(showCollection));
