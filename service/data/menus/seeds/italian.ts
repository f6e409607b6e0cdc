/*
 * Builds two restaurant menus from one set of shared sections: each section is a constant made
 * once and listed in the exported arrays. Both exports hold the same section objects, so an edit
 * to a dish here shows in both menus. Choice groups and deals are declared first because the
 * sections below read them while the module loads. Pizza choices come from pizzaOptions.ts, and
 * drinks and dips from common.ts.
 */
import { anyOf, dish, type MenuSeed, oneOf, section } from '../menuSeeds.ts';
import { BROWNIE, DIP_POTS, DIPS, HOUSE_RED, LAGER, MIXERS, SOFT_DRINKS } from './common.ts';
import { COMES_WITH, CRUST, PIZZA_SIZE, TOPPINGS } from './pizzaOptions.ts';

const SHAPE = oneOf('Pasta', { Spaghetti: 0, Rigatoni: 0, Tagliatelle: 0, 'Gluten-free penne': 1 });
const ON_TOP = anyOf('On top', { Parmesan: 0.8, 'Grilled chicken': 2.5, Burrata: 3 });
/**
 * Bought singly, two plates of Ragù cost 25 and two of Carbonara 24, so either pair is cheaper at
 * 20. Both dishes point at this one object.
 */
const PASTA_NIGHT = { name: 'Pasta for two', quantity: 2, price: 20 };

const STARTERS = section('Starters', 'side', { picture: 'garlicBread' }, [
  dish('Garlic Bread', 4.5, 'garlicBread', 'From the pizza oven.', ['gluten'], { offer: 'BOGOF' }),
  dish('Marinated Olives', 3.5, 'olives', 'With lemon, chilli and rosemary.'),
  dish('Caprese Salad', 6.9, 'salad', 'Buffalo mozzarella, tomato and basil.', ['milk']),
  dish('Minestrone', 5.5, 'soup', 'Beans, greens and a parmesan rind.', ['celery', 'milk']),
]);

/**
 * Order matters: for version 2, wireMenu names just the first of an item's groups, so the size has
 * to lead.
 */
const PIZZA_GROUPS = [PIZZA_SIZE, CRUST, COMES_WITH, TOPPINGS, DIPS];

const PIZZA = section(
  'Pizza',
  'main',
  { picture: 'margherita', groups: PIZZA_GROUPS },
  {
    'Red pizzas': [
      dish('Margherita', 9.5, 'margherita', 'Tomato, mozzarella, basil.', ['gluten', 'milk'], {
        kcal: 760,
        prepMinutes: 10,
      }),
      dish('Diavola', 12, 'pizza', 'Spicy salami and fresh chilli.', ['gluten', 'milk']),
      dish('Ortolana', 11, 'veggiePizza', 'Roast peppers, courgette, olives.', ['gluten', 'milk']),
      dish('Napoli', 11.5, 'margherita', 'Anchovies and capers.', ['gluten', 'milk', 'fish']),
    ],
    'White pizzas': [
      dish('Funghi', 12, 'veggiePizza', 'Mushrooms, thyme and truffle oil.', ['gluten', 'milk']),
      dish('Salsiccia', 13, 'pizza', 'Fennel sausage and bitter greens.', ['gluten', 'milk']),
    ],
    'For the crusts': DIP_POTS,
  },
);

const PASTA = section(
  'Pasta',
  'main',
  { picture: 'pasta', about: 'Rolled each morning.', groups: [SHAPE, ON_TOP] },
  [
    dish('Pomodoro', 9.5, 'pasta', 'Slow-cooked tomato and basil.', ['gluten'], { kcal: 620 }),
    dish('Ragù', 12.5, 'spaghetti', 'Beef, simmered for six hours.', ['gluten', 'celery'], {
      deal: PASTA_NIGHT,
    }),
    dish(
      'Carbonara',
      12,
      'carbonara',
      'Cured pork, yolk and pecorino.',
      ['gluten', 'egg', 'milk'],
      { deal: PASTA_NIGHT },
    ),
    dish('Lasagne', 13, 'lasagne', 'Seven layers.', ['gluten', 'egg', 'milk'], { groups: [] }),
  ],
);

/**
 * Gelato costs 0 because the scoops carry its price, 4.2 for two. That zero also keeps it out of
 * suggestionsFor, which wants a price above 0. Panna Cotta can be suggested when the service is
 * collection, and not otherwise.
 */
const DESSERTS = section('Desserts', 'dessert', { picture: 'cake' }, [
  dish('Gelato', 0, 'iceCream', 'Churned this morning.', ['milk'], {
    groups: [oneOf('Scoops', { 'One scoop': 2.5, 'Two scoops': 4.2, 'Three scoops': 5.5 })],
  }),
  dish('Tiramisu', 5.9, 'cake', 'Espresso and mascarpone.', ['gluten', 'egg', 'milk']),
  dish('Panna Cotta', 5.5, 'flan', 'Too soft for the road.', ['milk'], { only: 'collection' }),
  BROWNIE,
]);

const DRINKS = section(
  'Drinks',
  'drink',
  { picture: 'wine' },
  {
    'Soft drinks': SOFT_DRINKS,
    'Beer and wine': [LAGER, HOUSE_RED],
    Mixers: MIXERS,
  },
);

export const ITALIAN: MenuSeed = [STARTERS, PIZZA, PASTA, DESSERTS, DRINKS];
/**
 * Leads with pizza and leaves the pasta out.
 */
export const PIZZERIA: MenuSeed = [PIZZA, STARTERS, DESSERTS, DRINKS];
