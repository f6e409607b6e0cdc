/*
 * Sorts a place's stores into named lists of ids. topPicks ranks the restaurants by stars, number
 * of reviews, distance and discount, or keeps the new ones. Each list is cut to twelve by pick,
 * and empty lists are dropped at the end.
 */
import type { TopPicks } from '#/AppModules/Top10Module/Top10Models';
import { nearestFirst, type Point } from './geography.ts';
import type { StoreSeed } from './storeSeeds.ts';

/** A few more than the apps show. */
const MOST_IN_A_LIST = 12;

const restaurants = (stores: readonly StoreSeed[]) => stores.filter(({ kind }) => !kind);

/**
 * Leaves out stores that measure 0, such as those without reviews. Equal ones keep the order they
 * came in.
 */
const highestFirst = (stores: readonly StoreSeed[], measure: (store: StoreSeed) => number) =>
  restaurants(stores)
    .filter((store) => measure(store) > 0)
    .toSorted((a, b) => measure(b) - measure(a));

/**
 * The largest single reduction, not a sum: a discount of 10 with offers of 15 and 20 gives 20.
 */
const bestDiscount = ({ discount = 0, offers = [] }: StoreSeed) =>
  Math.max(discount, ...offers.map(({ percent }) => percent));

export const bestRatedFirst = (stores: readonly StoreSeed[]) =>
  highestFirst(stores, ({ rating: [stars] }) => stars);

const pick = (slug_name: string, name: string, stores: readonly StoreSeed[]) => ({
  slug_name,
  name,
  store_list: stores.slice(0, MOST_IN_A_LIST).map(({ id }) => id),
});

/** The lists that the marketplace makes of a place's takeaways. */
export function topPicks(stores: readonly StoreSeed[], at: Point): readonly TopPicks[] {
  const mostReviewed = highestFirst(stores, ({ rating: [, reviews] }) => reviews);
  const newOnes = restaurants(stores).filter(({ isNew }) => isNew);
  const nearest = nearestFirst(restaurants(stores), at);
  return [
    pick('top-rated', 'Top rated', bestRatedFirst(stores)),
    pick('popular-spots', 'Popular spots', mostReviewed),
    { ...pick('near-you', 'Near you', nearest), app_filter: 'distance' },
    pick('best-offers', 'Best offers', highestFirst(stores, bestDiscount)),
    pick('new-spots', 'New spots', newOnes),
  ].filter(({ store_list }) => store_list.length > 0);
}
