import type { Item, Menu } from './buildMenu.ts';
import type { Course, Service } from './menuSeeds.ts';

const ROUNDING_OFF: readonly Course[] = ['side', 'drink', 'dessert'];
const OF_EACH_COURSE = 2;

/** Without a service, only what is sold for both. Nobody is talked into alcohol. */
function canSuggest(item: Item, service?: Service) {
  const { category, price, alcohol, soldOut, only = category.only } = item;
  const isAlwaysSold = !category.days && !category.hours && !category.dates;
  return isAlwaysSold && !soldOut && price > 0 && !alcohol && (!only || only === service);
}

/** What rounds a meal off: a side, a drink and a dessert in turn, but no more of the same. */
export function suggestionsFor(menu: Menu, chosen: readonly Item[], service?: Service): Item[] {
  const sold = [...menu.items.values()].filter((item) => canSuggest(item, service));
  const courses = ROUNDING_OFF.filter((course) =>
    chosen.every(({ category }) => category.course !== course),
  ).map((course) => sold.filter(({ category }) => category.course === course));

  return Array.from({ length: OF_EACH_COURSE }).flatMap((_, turn) =>
    courses.flatMap((items) => items[turn] ?? []),
  );
}
