/*
 * Pins down when an order may be reviewed and when the customer is asked, how three scores become
 * a mean or stars, and how answers and dates are written.
 */
import type { ReviewRecord } from '../ReviewModels';
import { canGiveReview, showReview } from './reviewableOrders';
import { getOverallDashboardReview, getRating, getReviewStars } from './reviewScores';
import { checkIsValidReviewResponse, getReviewDateFormat } from './reviewTexts';

/**
 * One argument fills all three scores, so `scored(2)` is 2, 2, 2; with none, all three are
 * undefined.
 */
const scored = (value?: unknown, delivery = value, food = value) =>
  ({ value, delivery, food, is_ignored: 'NO' }) as ReviewRecord;

it.each([
  ['none yet', { status: '4', review: null }, true, true],
  ['the customer may still be eating', { status: '3.5', review: null }, true, false],
  ['declined', { status: '4', review: { is_ignored: 'YES' } }, true, false],
  ['asked for, without scores', { status: '4', review: { is_ignored: 'NO' } }, false, true],
  ['given', { status: '4', review: scored(5) }, false, false],
  ['nothing known', { status: '4' }, false, false],
])('a review: %s', (_, order, canGive, isAsked) => {
  expect([canGiveReview(order), showReview(order)]).toEqual([canGive, isAsked]);
});

// With 5, 5 and 0 the two functions part: the rating is 0 because a score is missing, but the
// stars are 10 / 3 rounded to 3. On the dashboard a sum of 7 stays and 6 drops out.
it('finds the mean of three scores, however they come', () => {
  const reviews = [scored(5, 4, 3), scored('5', '4', '4'), scored(5, 5, 0), scored()];
  expect(reviews.map(getRating)).toEqual([4, 13 / 3, 0, 0]);
  expect(reviews.map(getReviewStars)).toEqual([4, 4, 3, 0]);
  const [good, poor] = [scored(2, 2, 3), scored(2)];
  expect(getOverallDashboardReview([good, poor, scored()])).toEqual([good]);
});

it('knows an empty answer, and writes a date', () => {
  expect([' \n ', null, ' Sorry! '].map(checkIsValidReviewResponse)).toEqual([false, false, true]);
  expect(['2024-03-05 18:30:00', ''].map((date) => getReviewDateFormat(date))).toEqual([
    '05 Mar 2024',
    '',
  ]);
});
