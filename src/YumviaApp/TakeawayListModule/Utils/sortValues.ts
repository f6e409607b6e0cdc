/*
 * Turns raw fields of a takeaway into numbers to sort by, rounded so that tiny differences count
 * as ties.
 */
import { isValidNumber } from '#/K3VBaseModule/Utils/Guards';
import type { TakeawayListItem } from '../TakeawayListModels';

/** A rating from so few reviews says nothing. */
const TOO_FEW_REVIEWS = 5;

const rounded = (value: unknown, digits: number) =>
  isValidNumber(value) ? Number(Number(value).toFixed(digits)) : undefined;

/**
 * A rating of 4.36 from 6 reviews gives 4.4, but 4.8 from 5 reviews gives 0.
 */
export const getCustomerRatingandTotalReviews = ({ rating, total_reviews }: TakeawayListItem) =>
  Number(total_reviews) > TOO_FEW_REVIEWS ? (rounded(rating, 1) ?? 0) : 0;

/**
 * The empty text tells an unreadable minimum from a real 0, so a caller that needs a number must
 * replace it.
 */
export const getMinimumOrderValue = ({ delivery }: TakeawayListItem): number | '' =>
  rounded(delivery?.minimum_order, 2) ?? '';

export const getDeliveryFeeValue = ({ delivery }: TakeawayListItem): number =>
  rounded(delivery?.charge, 2) ?? 0;

export const getBestMatchCount = ({ best_match }: TakeawayListItem): number =>
  rounded(best_match, 2) ?? 0;
