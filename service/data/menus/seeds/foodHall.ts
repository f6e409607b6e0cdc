/*
 * Makes one very large menu out of the ordinary ones, for measuring. Each of the fifteen kitchens
 * appears in both halls as a stall; a stall takes the kitchen's first ten dishes, repeats them in
 * five portion sizes and gives them groups of its own. The totals are checked in menus.test.ts, so
 * a change to the halls, kitchens, portions or counters has to be matched there.
 */
import { anyOf, type DishSeed, type GroupSeed, type MenuSeed, section } from '../menuSeeds.ts';
import { BARBECUE, BURGERS } from './american.ts';
import { FISH_AND_CHIPS, PIES } from './british.ts';
import { CAFE } from './cafes.ts';
import { CHINESE } from './chinese.ts';
import { INDIAN } from './indian.ts';
import { ITALIAN } from './italian.ts';
import { RAMEN, SUSHI } from './japanese.ts';
import { MEXICAN } from './latinAmerican.ts';
import { GREEK, KEBAB } from './mediterranean.ts';
import { THAI, VIETNAMESE } from './southEastAsian.ts';

const HALLS = ['North Hall', 'South Hall'];

const KITCHENS = {
  Trattoria: ITALIAN,
  'Curry House': INDIAN,
  Wok: CHINESE,
  'Sushi Bar': SUSHI,
  'Ramen Bar': RAMEN,
  'Thai Kitchen': THAI,
  'Phở Stand': VIETNAMESE,
  'Burger Stand': BURGERS,
  Smokehouse: BARBECUE,
  Fryer: FISH_AND_CHIPS,
  'Pie Shop': PIES,
  Grill: KEBAB,
  Taverna: GREEK,
  Taqueria: MEXICAN,
  Café: CAFE,
};

/** Each with its share of the usual price. */
const PORTIONS = { Taster: 0.5, Small: 0.8, Regular: 1, Large: 1.3, Sharing: 2 };

/**
 * Names within one counter must differ, because they become keys of one object and a repeated name
 * would drop an option.
 */
const COUNTERS = {
  Sauces: [
    'Garlic',
    'Chilli',
    'Barbecue',
    'Mustard',
    'Tomato',
    'Mint',
    'Soy',
    'Plum',
    'Curry',
    'Ranch',
  ],
  Greens: [
    'Rocket',
    'Spinach',
    'Kale',
    'Cress',
    'Basil',
    'Dill',
    'Chives',
    'Parsley',
    'Peas',
    'Leek',
  ],
  Pickles: [
    'Gherkin',
    'Onion',
    'Ginger',
    'Radish',
    'Cabbage',
    'Beetroot',
    'Carrot',
    'Lime',
    'Egg',
    'Caper',
  ],
  Cheeses: [
    'Cheddar',
    'Feta',
    'Brie',
    'Gouda',
    'Halloumi',
    'Paneer',
    'Ricotta',
    'Blue',
    'Goat',
    'Smoked',
  ],
  Breads: [
    'Roll',
    'Pitta',
    'Naan',
    'Bagel',
    'Rye',
    'Roti',
    'Toast',
    'Tortilla',
    'Focaccia',
    'Brioche',
  ],
};

/**
 * A kitchen with fewer dishes than this would leave its stall short and lower the item total.
 */
const DISHES_PER_STALL = 10;

/** Ten groups of ten, which every stall keeps for itself. */
const stallGroups = (): GroupSeed[] =>
  ['on top', 'on the side'].flatMap((where) =>
    Object.entries(COUNTERS).map(([counter, names]) => {
      // Prices run 0.4, 0.6, 0.8, 1 and start again; the tenth name, at 9, gets 0.6.
      const options = names.map((name, at) => [name, 0.4 + (at % 4) * 0.2]);
      return anyOf(`${counter} ${where}`, Object.fromEntries(options), { maximum: 3 });
    }),
  );

/**
 * Dish 0 gets groups 0 and 1, dish 1 gets 1 and 2, and dish 9 only group 9, so all ten are used.
 * The portions share these group objects.
 */
function stall(name: string, kitchen: MenuSeed) {
  const groups = stallGroups();
  const dishes = kitchen.flatMap(({ parts }) => Object.values(parts).flat());
  // Prices are rounded to a tenth: 8.9 × 1.3 = 11.57 becomes 11.6. The undefined fields stand
  // after the spread, to clear the dish's own happy hour and deal.
  const portions = Object.entries(PORTIONS).map(([portion, share]) => [
    portion,
    dishes.slice(0, DISHES_PER_STALL).map(
      (dish, at): DishSeed => ({
        ...dish,
        name: `${dish.name} (${portion.toLowerCase()})`,
        price: Math.round(dish.price * share * 10) / 10,
        groups: groups.slice(at, at + 2),
        happyHour: undefined,
        deal: undefined,
      }),
    ),
  ]);
  return section(name, 'main', {}, Object.fromEntries(portions));
}

/** Thirty stalls: 1,500 items and 3,000 add-ons, for measuring. */
export const foodHall = (): MenuSeed =>
  HALLS.flatMap((hall) =>
    Object.entries(KITCHENS).map(([name, kitchen]) => stall(`${hall} ${name}`, kitchen)),
  );
