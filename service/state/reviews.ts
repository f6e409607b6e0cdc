import type { RatingCount, ReviewRecord } from '#/AppModules/ReviewModule/ReviewModels';
import { strangersReviews } from '../data/reviews.ts';
import type { StoreSeed } from '../data/storeSeeds.ts';
import type { Orders } from './orders.ts';

const starsOf = ({ value, delivery, food }: ReviewRecord) =>
  Math.round((Number(value) + Number(delivery) + Number(food)) / 3);

/** What customers say of the takeaways: each review is that of its order, beside those of strangers. */
export function createReviews(now: () => number, orders: Orders) {
  const start = now();
  const written = new Map<StoreSeed, readonly ReviewRecord[]>();

  /** Written when somebody asks for them: there may be thousands. */
  function ofStrangers(store: StoreSeed) {
    const reviews = written.get(store) ?? strangersReviews(store, start);
    written.set(store, reviews);
    return reviews;
  }

  /** The newest first; of one number of stars, or of all. */
  function of(store: StoreSeed, stars?: number): readonly ReviewRecord[] {
    return [...orders.reviewsAt(store.id), ...ofStrangers(store)]
      .filter((review) => stars === undefined || starsOf(review) === stars)
      .toSorted((one, other) => (String(one.date) < String(other.date) ? 1 : -1));
  }

  return {
    of,
    counts: (store: StoreSeed): readonly RatingCount[] =>
      [1, 2, 3, 4, 5].map((rating) => ({ rating, count: of(store, rating).length })),
  };
}
