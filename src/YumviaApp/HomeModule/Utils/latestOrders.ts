/*
 * Finds the newest delivery order in two lists and, for the UK, its postcode. Both lists are
 * filtered and joined before the sort, so the newest wins whichever list it came from.
 */
import type { OrderRecord } from '#/AppModules/OrderManagementModule/OrderManagementModels';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { isArrayEmpty, safeArray } from '#/K3VBaseModule/Utils/Guards';
import { readTime } from '#/K3VBaseModule/Utils/TimeValue';

type Orders = readonly OrderRecord[] | Missing;

/**
 * A missing list stays undefined here, and getLatestOrder turns it into an empty one.
 */
export const getDeliveryOrders = (orders: Orders): OrderRecord[] | undefined =>
  orders?.filter(({ sending }) => sending === 'to');

function placedAt({ order_placed_on, timeZone }: OrderRecord): number {
  const time = readTime(order_placed_on, DATE_FORMAT.YYYY_MM_DD_HH_MM_SS, timeZone);
  // An unreadable date becomes minus infinity and so sorts last. Two of them subtracted would give
  // NaN, which is why the sort tests for equality first.
  return time.isValid() ? time.valueOf() : Number.NEGATIVE_INFINITY;
}

/** The newest first, those without a date last. */
export const deliveryOrderSortByOrderPlacedTime = (orders: readonly OrderRecord[]): OrderRecord[] =>
  orders
    .map((order) => ({ order, time: placedAt(order) }))
    .sort((one, other) => (one.time === other.time ? 0 : other.time - one.time))
    .map(({ order }) => order);

/** The newest one that was delivered, of both lists. */
export function getLatestOrder(first: Orders, second: Orders): OrderRecord | null {
  const delivered = [first, second].flatMap((orders) => safeArray(getDeliveryOrders(orders)));
  // With no delivery order in either list there is no first entry, and the result is null.
  return deliveryOrderSortByOrderPlacedTime(delivered)[0] ?? null;
}

/** Only British postcodes tell a place well enough to search there. */
export const getPostCodeFromRecentOrder = (
  first: Orders,
  second: Orders,
  countryId: LooseNumber | Missing,
): Text => (isUKApp(countryId) ? getLatestOrder(first, second)?.postcode : undefined);

export const isPendingOrderNotAvailable = (orders: Orders): boolean => isArrayEmpty(orders);
