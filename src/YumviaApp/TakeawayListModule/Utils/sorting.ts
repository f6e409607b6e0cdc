/*
 * Puts takeaways in the order of a sort key, most keys naming a chain of values in which each
 * breaks the ties of those before it. The list goes through filterTakeawayData, which remembers
 * recent results except for discounts. Best match first splits the list by distance and then sorts
 * both parts. The sections use sortTakeaways instead, which ranks by opening status first and
 * remembers nothing.
 */
import { shallowEqual } from 'react-redux';
import { lruMemoize } from 'reselect';
import { BEST_MATCH_MIN_DISTANCE_VALUE } from '#/AppModules/QuickCheckoutModule/QuickCheckoutConstants';
import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import {
  convertFloat,
  safeAbsoluteValue,
  safeArray,
  safeFloatValue,
} from '#/K3VBaseModule/Utils/Guards';
import { FILTER_TYPE } from '../TakeawayListConstants';
import type { TakeawayListItem } from '../TakeawayListModels';
import { getBestDiscount } from './discounts';
import { type OrderKey, orderBy } from './orderBy';
import {
  getBestMatchCount,
  getCustomerRatingandTotalReviews,
  getDeliveryFeeValue,
  getMinimumOrderValue,
} from './sortValues';
import { getStatusOrder, isCollectionOpen, isDeliveryOpen } from './takeawayStatus';

type Takeaways = readonly TakeawayListItem[];
type Key = OrderKey<TakeawayListItem>;

/**
 * A distance of -2 counts as 2, and a takeaway without one comes out nearest.
 */
const distanceOf = ({ distanceInMiles }: TakeawayListItem) => safeAbsoluteValue(distanceInMiles);
/**
 * Drops the fraction, so 45.5 and 45 minutes tie and the next key in the chain decides. The
 * discount order compares the unrounded time instead.
 */
const wholeMinutes = (time: unknown) => Math.trunc(convertFloat(time));

const NEAREST: Key = [distanceOf, 'asc'];
/**
 * Trimmed and in small letters, so that ' a' comes before 'B'; a plain comparison would put
 * capitals first.
 */
const BY_NAME: Key = [({ name }) => name?.trim().toLowerCase() ?? '', 'asc'];
const DELIVERING: Key = [(takeaway) => Number(isDeliveryOpen(takeaway)), 'desc'];
const BEST_MATCHING: readonly Key[] = [[getBestMatchCount, 'desc'], NEAREST, BY_NAME];

/**
 * The type allows undefined because a sort key can be any text, and one without a chain must be
 * handled.
 */
const CHAINS: Readonly<Record<string, readonly Key[] | undefined>> = {
  [FILTER_TYPE.DISTANCE_VALUE]: [NEAREST, BY_NAME],
  [FILTER_TYPE.CUSTOMER_RATING]: [[getCustomerRatingandTotalReviews, 'desc'], NEAREST, BY_NAME],
  [FILTER_TYPE.DELIVERY_TIME]: [
    DELIVERING,
    [({ delivery_time }) => wholeMinutes(delivery_time), 'asc'],
    NEAREST,
    BY_NAME,
  ],
  [FILTER_TYPE.MINIMUM_ORDER]: [
    [(takeaway) => getMinimumOrderValue(takeaway) || 0, 'asc'],
    BY_NAME,
  ],
  [FILTER_TYPE.DELIVERY_FEE]: [DELIVERING, [getDeliveryFeeValue, 'asc'], BY_NAME],
  [FILTER_TYPE.DISCOUNT]: [
    [getBestDiscount, 'desc'],
    [({ delivery_time }) => convertFloat(delivery_time), 'asc'],
    NEAREST,
    BY_NAME,
  ],
  [FILTER_TYPE.COLLECTION_TIME]: [
    [(takeaway) => Number(isCollectionOpen(takeaway)), 'desc'],
    [({ collection_time }) => wholeMinutes(collection_time), 'asc'],
    BY_NAME,
  ],
};

export const orderByBestMatchScore = (takeaways: Takeaways | Missing): Takeaways =>
  orderBy(safeArray(takeaways), BEST_MATCHING);

/** The near takeaways come before the far ones, whatever their scores. */
export function sortTakeawayListByBestMatchScore(takeaways: Takeaways | Missing): Takeaways {
  const all = safeArray(takeaways);
  // A distance equal to the limit is near. As the two parts are sorted separately, a score of 99
  // just past the limit still comes after one of 9.75 within it.
  const isNear = (one: TakeawayListItem) => distanceOf(one) <= BEST_MATCH_MIN_DISTANCE_VALUE;
  return [
    ...orderByBestMatchScore(all.filter(isNear)),
    ...orderByBestMatchScore(all.filter((one) => !isNear(one))),
  ];
}

/**
 * The memoized form compares both arguments shallowly, so a new array with the same takeaway
 * objects in the same order gets the remembered result. A takeaway changed in place would
 * therefore not be sorted anew; it has to be replaced by a new object.
 */
function sortBy(sortKey: Text, takeaways: Takeaways | Missing): Takeaways {
  // Has to come before the lookup, since CHAINS has no entry for best match and the list would
  // stay unsorted.
  if (sortKey === FILTER_TYPE.BEST_MATCH) return sortTakeawayListByBestMatchScore(takeaways);
  const chain = CHAINS[sortKey ?? ''];
  return chain ? orderBy(safeArray(takeaways), chain) : safeArray(takeaways);
}

/** Another order type asks for the same orders again: the restaurants' and the grocery stores'. */
const sortOnce = lruMemoize(sortBy, { maxSize: 2, equalityCheck: shallowEqual });

/** The list in the order of a sort key; a key that orders nothing leaves it as it is. */
export function filterTakeawayData(sortKey: Text, takeaways: Takeaways | Missing): Takeaways {
  // Discounts change with the day.
  return (sortKey === FILTER_TYPE.DISCOUNT ? sortBy : sortOnce)(sortKey, takeaways);
}

/** For the sections of offers and of a town: the open first, then the best. */
export const sortTakeaways = (takeaways: Takeaways, sortKey = ''): Takeaways =>
  orderBy(takeaways, [
    [(takeaway) => getStatusOrder(takeaway), 'asc'],
    [({ maxDiscount = 0 }) => (sortKey === FILTER_TYPE.DISCOUNT ? maxDiscount : 0), 'desc'],
    [({ rating }) => safeFloatValue(rating), 'desc'],
    [({ total_reviews }) => safeFloatValue(total_reviews), 'desc'],
  ]);
