/*
 * Builds the burger, chicken and barbecue menus from sections that they share. The constants are
 * evaluated from top to bottom as the module loads, so a group has to stand above the section or
 * option that uses it. Shared sections are the same objects in each menu: a new price in one of
 * them changes every menu that lists it.
 */
import { anyOf, dish, type MenuSeed, oneOf, section } from '../menuSeeds.ts';
import { BROWNIE, DIP_POTS, DIPS, DRINK_SIZE, DRINKS, HEAT } from './common.ts';

const SIDE = oneOf('Your side', { Fries: 0, 'Onion rings': 0.5, 'Corn on the cob': 0.5 });
const DRINK = oneOf('Your drink', { Cola: 0, 'Diet cola': 0, Orangeade: 0, Water: 0 });
/**
 * Side and drink are asked only after 'As a meal'. A Double Smash at 8.9 becomes 12.4 as a meal,
 * and 12.9 with onion rings.
 */
const MEAL = oneOf('Make it a meal?', {
  'On its own': 0,
  'As a meal': { price: 3.5, opens: [SIDE, DRINK] },
});
/**
 * Pickles and onion are in from the start, which gives 'No' and 'Less' something to act on. Two
 * helpings of bacon add 2.4.
 */
const IN_THE_BUN = anyOf(
  'In the bun',
  {
    Pickles: { price: 0, preselected: 1 },
    Onion: { price: 0, preselected: 1 },
    Bacon: { price: 1.2, upTo: 2 },
    Jalapeños: 0.5,
  },
  { modifiers: ['No', 'Less'] },
);

/**
 * The dip pots carry an empty group list, which replaces the section's, so nobody is asked to make
 * a pot of mayo a meal.
 */
const BUNS = section(
  'Burgers',
  'main',
  { groups: [MEAL, IN_THE_BUN] },
  {
    Beef: [
      dish(
        'Double Smash',
        8.9,
        'burger',
        'Two patties and house sauce.',
        ['gluten', 'milk', 'egg'],
        { kcal: 820, prepMinutes: 8 },
      ),
      dish('Classic Cheese', 6.9, 'cheeseburger', 'One patty, done properly.', ['gluten', 'milk']),
      dish('Smoky Bacon Stack', 10.5, 'burger', 'With barbecue sauce.', ['gluten', 'milk']),
    ],
    'Chicken and veggie': [
      dish('Crunchy Chicken', 7.9, 'burger', 'Buttermilk thigh and slaw.', [
        'gluten',
        'milk',
        'egg',
        'mustard',
      ]),
      dish('Bean Burger', 7.5, 'cheeseburger', 'Black beans and avocado.', ['gluten']),
    ],
    'On the side': DIP_POTS,
  },
);

const BIRDS = section('Chicken', 'main', { groups: [HEAT, DIPS] }, [
  dish('Half Chicken', 8.9, 'chicken', 'Marinated overnight, then flame-grilled.'),
  dish('Whole Chicken', 15.5, 'chicken', 'Enough for three.', [], { prepMinutes: 25 }),
  dish('Hot Wings', 5.9, 'wings', 'Six, sticky and charred.', ['celery'], { offer: 'BOGOH' }),
  dish('Tenders', 6.2, 'nuggets', 'Five, in a crunchy coat.', ['gluten', 'milk']),
]);

const SIDES = section('Sides', 'side', {}, [
  dish('Fries', 2.9, 'fries', 'Skin on, with rosemary salt.', [], { groups: [DIPS] }),
  dish('Onion Rings', 3.5, 'onionRings', 'Eight, in a crisp batter.', ['gluten']),
  dish('Corn on the Cob', 2.9, 'corn', 'Grilled and buttered.', ['milk']),
  dish('Slaw', 2.2, 'coleslaw', 'Cabbage, carrot and mustard.', ['egg', 'mustard']),
]);

/**
 * Exported because the dessert parlour sells them too.
 */
export const SHAKES = section('Shakes', 'drink', { groups: [DRINK_SIZE] }, [
  dish('Chocolate Shake', 4.5, 'chocolateShake', 'Thick enough for a spoon.', ['milk']),
  dish('Strawberry Shake', 4.5, 'strawberryShake', 'With real berries.', ['milk']),
  dish('Mango Shake', 4.5, 'mangoShake', 'With a squeeze of lime.', ['milk']),
]);

const DESSERTS = section('Desserts', 'dessert', {}, [
  BROWNIE,
  dish('Apple Pie', 3.9, 'bakedPie', 'Warm, with cinnamon.', ['gluten', 'milk']),
]);

/**
 * Order counts: popularItems takes the first pictured dish of each food category, then the second
 * of each. With this order its seven are Double Smash, Half Chicken, Fries, Chocolate Brownie,
 * Classic Cheese, Whole Chicken and Onion Rings.
 */
export const BURGERS: MenuSeed = [BUNS, BIRDS, SIDES, SHAKES, DESSERTS, DRINKS];
export const CHICKEN: MenuSeed = [BIRDS, SIDES, SHAKES, DESSERTS, DRINKS];

const SAUCE = oneOf('Sauce', { 'Sweet and smoky': 0, 'Pepper vinegar': 0, 'Golden mustard': 0 });

export const BARBECUE: MenuSeed = [
  section('From the Smoker', 'main', { groups: [SAUCE, SIDE] }, [
    dish('Brisket Plate', 15, 'steak', 'Fourteen hours over oak.', ['mustard']),
    dish('Half Rack of Ribs', 14, 'barbecue', 'Dry-rubbed and glazed.', ['mustard']),
    dish('Pulled Pork Bun', 8.5, 'burger', 'With slaw and pickles.', ['gluten', 'egg', 'mustard']),
    dish('Smoked Sausage Dog', 7, 'hotDog', 'With onions.', ['gluten', 'mustard']),
  ]),
  SIDES,
  DESSERTS,
  DRINKS,
];
