import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isValidElement, isValidNumber, safeIntValue } from '#/K3VBaseModule/Utils/Guards';
import type { ReviewRecord } from '../ReviewModels';

/** At least this sum of three scores is a mean above 2. */
const WELL_RATED = 7;

const scoresOf = ({ value, delivery, food }: ReviewRecord) => [delivery, food, value];

const sum = (numbers: readonly number[]) => numbers.reduce((total, number) => total + number, 0);

/** The mean of the three scores, or 0 while one of them is missing. */
export function getRating(review: ReviewRecord | Missing): number {
  const scores = scoresOf(review ?? {}).map(Number);
  return scores.every((score) => score > 0) ? sum(scores) / scores.length : 0;
}

export const getOverallDashboardReview = (
  reviews: readonly ReviewRecord[] | Missing,
): readonly ReviewRecord[] =>
  (reviews ?? []).filter((review) => {
    const scores = scoresOf(review);
    return scores.every(isValidElement) && sum(scores.map(safeIntValue)) >= WELL_RATED;
  });

export const getTotalReviewsCount = (count: LooseNumber | Missing): LooseNumber =>
  isValidNumber(count) ? count : 0;

export const getCustomerRating = (
  takeaway: { readonly rating?: LooseNumber | null } | Missing,
): LooseNumber => getTotalReviewsCount(takeaway?.rating);

/** The mean in whole stars; none while it can't be told. */
export function getReviewStars(review: ReviewRecord): number {
  const scores = scoresOf(review).map((score) => Number(score ?? Number.NaN));
  return Math.round(sum(scores) / scores.length) || 0;
}
