/*
 * Keeps the sample orders as groups of seeds and makes them only when somebody wants them. Both
 * methods share the list of groups that are left: take strikes off those that match before it
 * makes their orders, and from then on countOf no longer counts them. All are priced by one till
 * whose clock stands still at the start.
 */
import { type PastOrder, pastOrderGroups } from '../data/pastOrders.ts';
import { TOWNS } from '../data/towns.ts';
import { addDays, localTime, momentAt } from '../hours.ts';
import type { Till } from '../pricing/priceCart.ts';
import { knownStore } from '../requestedStore.ts';
import { createSettings } from '../settings.ts';
import { createDishes } from '../state/dishes.ts';
import { createMenus } from '../state/menus.ts';
import { createPurses } from '../state/purses.ts';
import { type MadeOrder, makeOrder } from './sampleOrder.ts';

/**
 * Days are counted back from the date at the takeaway, not in UTC: with a start on 10 May there, 2
 * days ago at 18:30 is 18:30 on 8 May by its own clock.
 */
function placedAt({ placed: [daysAgo, time], storeId }: PastOrder, start: number) {
  const { timeZone } = TOWNS[knownStore(storeId).town];
  const day = addDays(localTime(start, timeZone).date, -daysAgo);
  return momentAt(`${day} ${time}:00`, timeZone);
}

/**
 * Each field widens the search, since one match is enough. A token isn't compared here: it brings
 * in every group that has tokens.
 */
export interface PastWanted {
  readonly id?: number;
  readonly customerId?: number;
  readonly token?: string;
  readonly hasReviews?: true;
}

/** The sample orders from before the start, as they were then: no change of today is in them. */
export function createPastOrders(start: number) {
  // Settings and menus must share these same dishes.
  const dishes = createDishes();
  const settings = createSettings(() => start, dishes);
  const till: Till = {
    settings,
    menus: createMenus(settings, dishes),
    purses: createPurses(),
    hasOrdered: () => true,
    now: () => start,
  };
  let groups = pastOrderGroups();

  return {
    /** Of those that nobody has wanted yet. */
    countOf: (customerId: number) =>
      groups.reduce(
        (count, group) => count + (group.customerId === customerId ? group.orders().length : 0),
        0,
      ),

    /** Makes the orders of a group that holds what is wanted, and hands them over once. */
    take({ id = 0, customerId, hasReviews, token }: PastWanted): readonly MadeOrder[] {
      // The end of a range is outside it: a group from 100 to 110 holds 109 but not 110. An empty
      // token matches nothing.
      const isWanted = (group: (typeof groups)[number]) =>
        (group.firstId <= id && id < group.endId) ||
        (customerId !== undefined && group.customerId === customerId) ||
        Boolean(token && group.hasTokens) ||
        (hasReviews && group.hasReviews);
      const wanted = groups.filter(isWanted);
      if (wanted.length === 0) return [];
      groups = groups.filter((group) => !wanted.includes(group));
      return wanted.flatMap((group) =>
        group.orders().map((seed) => makeOrder(seed, placedAt(seed, start), till)),
      );
    },
  };
}
