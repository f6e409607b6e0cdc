import { moved } from './geography.ts';
import type { StoreSeed } from './storeSeeds.ts';
import { YORK_STORES } from './storesYork.ts';
import { TOWNS } from './towns.ts';

export const BIG_CITY_SIZE = 2000;
const FIRST_ID = 900_001;
/** Small enough that all of them reach every street of the city. */
const RADIUS_KILOMETRES = 7;
/** Points that follow each other by this angle fill a circle evenly. */
const GOLDEN_ANGLE = 2.399963;

const FIRST_WORDS = `Golden Royal Little Happy Lucky Urban Village Market Station Corner Riverside
  Copper Silver Crown Garden Harbour Midnight Sunny Old New Grand Velvet Rustic Hungry Jolly
  Amber Maple Willow Castle Bridge Lantern Northern Southern Eastgate Westgate Abbey Canal Orchard
  Meadow Union`.split(/\s+/);
const STREET_KINDS = ['Street', 'Road', 'Lane', 'Way'];

/** The middle words of names, each with the one in York whose goods and look go with it. */
const modelled = (words: Readonly<Record<string, number>>) =>
  Object.entries(words).flatMap(([word, id]) =>
    YORK_STORES.filter((store) => store.id === id).map((model) => ({ word, model })),
  );

const TAKEAWAYS = {
  trades: modelled({
    Pizza: 810102,
    Fish: 810103,
    Wok: 810104,
    Burger: 810105,
    Kebab: 810106,
    Thai: 810107,
    Sushi: 810108,
    Curry: 810113,
    Chicken: 810114,
    Dessert: 810116,
  }),
  lastWords: ['House', 'Kitchen', 'Express', 'Bar', 'Company'],
};

/** As many words as above, or two would share a name. */
const SHOPS = {
  trades: modelled({
    Grocery: 810119,
    Larder: 810120,
    Pantry: 810124,
    Convenience: 810125,
    Basket: 810119,
    Farm: 810120,
    Dairy: 810124,
    Snack: 810125,
    Provisions: 810119,
    Greengrocery: 810120,
  }),
  lastWords: ['Stores', 'Market', 'Corner', 'Shop', 'Company'],
};

function cityStore(index: number): StoreSeed {
  const turn = <Choice>(choices: readonly Choice[], step: number) =>
    choices[Math.floor(step) % choices.length] as Choice;
  const round = index / FIRST_WORDS.length;
  // 300 of them are shops.
  const { trades, lastWords } = index % 20 < 3 ? SHOPS : TAKEAWAYS;
  const { word, model } = turn(trades, index + round);
  const distance = RADIUS_KILOMETRES * Math.sqrt((index + 1) / BIG_CITY_SIZE);
  return {
    ...model,
    id: FIRST_ID + index,
    name: `${turn(FIRST_WORDS, index)} ${word} ${turn(lastWords, round / trades.length + index)}`,
    town: 'marlchester',
    address: [
      String(1 + (index % 97)),
      `${turn(FIRST_WORDS, round)} ${turn(STREET_KINDS, index)}`,
      `MX${Math.ceil(distance)} ${index % 9}AB`,
    ],
    at: moved(TOWNS.marlchester.at, index * GOLDEN_ANGLE, distance),
    week: index % 3 === 0 ? 'nightAndDay' : model.week,
    takesPreorders: index % 7 !== 0,
    rating: [(33 + ((index * 7) % 17)) / 10, (index * 37) % 1500],
    minutes: [20 + 5 * (index % 9), index % 11 === 0 ? null : 10 + 5 * (index % 4)],
    delivery: [turn([0, 0.99, 1.5, 1.99, 2.5, 2.99, 3.5], index * 3), 8 + (index % 13)],
    hygiene: turn([5, 4, 5, 3, 5, 4], index),
    isNew: index % 23 === 0,
  };
}

let made: readonly StoreSeed[] | undefined;

/** The takeaways of a made-up city, to measure long lists with; made when first asked for. */
export function bigCityStores() {
  made ??= Array.from({ length: BIG_CITY_SIZE }, (_, index) => cityStore(index));
  return made;
}

export function bigCityStore(id: number) {
  const index = id - FIRST_ID;
  return index >= 0 && index < BIG_CITY_SIZE ? bigCityStores()[index] : undefined;
}
