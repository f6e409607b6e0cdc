/*
 * Turns a customer's scores into the review and line ratings of an order, or marks the review as
 * declined. The schema shapes the input, and reviewed then merges it with what the order already
 * holds. Both ways give back a new order object and store nothing, so the caller has to keep it.
 */
import * as v from 'valibot';
import type { ItemReview } from '#/AppModules/OrderManagementModule/OrderManagementModels';
import type { ReviewRecord } from '#/AppModules/ReviewModule/ReviewModels';
import { FieldRefusal } from '../answers.ts';
import { invalid, number, text } from '../input.ts';
import type { PlacedOrder } from '../state/orders.ts';
import { timeText } from './orderRecord.ts';

const FIRST_ID = 5_000_000;
export const reviewIdOf = (orderId: number) => FIRST_ID + orderId;
/**
 * Undoes reviewIdOf: "5000123" gives "123", and text that is no number gives "NaN" instead of an
 * error.
 */
export const reviewedOrderId = (reviewId: string) => String(Number(reviewId) - FIRST_ID);

const score = v.nullish(v.pipe(number, v.minValue(1), v.maxValue(5)));

export const GivenReview = v.object({
  value: score,
  delivery: score,
  food: score,
  /** Stands for all three. */
  order_review: score,
  name: v.nullish(text),
  message: v.nullish(v.string()),
  item_review: v.nullish(
    v.array(v.object({ cart_id: text, rating: v.pipe(number, v.picklist([1, 5])) })),
    [],
  ),
});
type GivenReview = v.InferOutput<typeof GivenReview>;

/** Neither declined nor taken back. */
export const isGiven = (review: ReviewRecord | null): review is ReviewRecord =>
  review !== null && review.is_ignored !== 'YES';

function itemReviews({ id, itemReviews: held = [], record }: PlacedOrder, given: GivenReview) {
  // Keyed by the id as text, so a new rating replaces the held one of the same line. One unknown
  // cart_id refuses the whole review.
  const ratings = new Map(held.map(({ cart_id, value }) => [String(cart_id), value]));
  for (const { cart_id, rating } of given.item_review ?? []) {
    if (!record.item?.some((line) => String(line.id) === cart_id)) throw invalid('item_review');
    ratings.set(cart_id, rating);
  }
  // The id comes from the position: the first rating of order 7 gets 500000700. A changed rating
  // keeps its place in the map, and so its id.
  return [...ratings].map(
    ([cart_id, value], at): ItemReview => ({ id: reviewIdOf(id) * 100 + at, cart_id, value }),
  );
}

/** The order with its review; what isn't given stays as it was. */
export function reviewed(order: PlacedOrder, given: GivenReview, now: number): PlacedOrder {
  const held = isGiven(order.review) ? order.review : undefined;
  const scoreOf = (name: 'value' | 'delivery' | 'food') => {
    // The score for all wins over a single one, and that over the held one. Null counts as not
    // given, so it can't clear a score.
    const stars = given.order_review ?? given[name] ?? held?.[name];
    if (stars === undefined) throw new FieldRefusal({ [name]: [`The ${name} field is required.`] });
    return stars;
  };
  const time = timeText(order, now);
  // What is held replaces the date and response above it, so both outlast a change; the fields
  // below it are set anew.
  return {
    ...order,
    review: {
      date: time,
      response: null,
      product_id: order.productId,
      ...held,
      id: reviewIdOf(order.id),
      name: given.name ?? held?.name,
      value: scoreOf('value'),
      delivery: scoreOf('delivery'),
      food: scoreOf('food'),
      message: given.message ?? held?.message ?? '',
      updated_at: time,
      is_ignored: 'NO',
    },
    itemReviews: itemReviews(order, given),
  };
}

/** The customer doesn't want to review it, or takes his review back; he may give one anew. */
export const unreviewed = (order: PlacedOrder): PlacedOrder => ({
  ...order,
  review: { id: reviewIdOf(order.id), is_ignored: 'YES' },
  itemReviews: [],
});
