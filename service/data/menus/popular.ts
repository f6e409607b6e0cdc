import type { Item, Menu } from './buildMenu.ts';

const MOST = 7;

/** What sells best: the dishes that each category begins with, its drinks aside. Each has one price. */
export function popularItems({ categories }: Menu): Item[] {
  const ofFood = categories.filter(({ course }) => course !== 'drink');
  const byPlace = ofFood.map(({ subcategories }) =>
    subcategories
      .flatMap(({ items }) => items)
      .filter(({ picture, price }) => picture && price > 0),
  );
  const longest = Math.max(0, ...byPlace.map(({ length }) => length));
  const inTurn = Array.from({ length: longest }, (_, place) =>
    byPlace.flatMap((items) => items[place] ?? []),
  );
  return inTurn.flat().slice(0, MOST);
}
