/*
 * Builds one large menu whose sections between them use nearly every kind of limit and price rule:
 * opening hours, weekdays, date ranges, one service only, nested choices, deals, offers and a
 * happy hour. The choice groups come first, innermost before outermost, because a group that opens
 * another needs it to exist already. The menu then attaches them by section, and single dishes
 * pass their own list where the section's does not fit. Sections tied to hours, days or dates are
 * passed over by suggestionsFor.
 */
import { anyOf, dish, type MenuSeed, oneOf, section, WEEKDAYS } from '../menuSeeds.ts';
import { BROWNIE, DIP_POTS, DIPS, HOUSE_RED, LAGER, MIXERS, SOFT_DRINKS } from './common.ts';
import { COMES_WITH, CRUST, PIZZA_SIZE, SIX_PIZZAS, TOPPINGS } from './pizzaOptions.ts';

/**
 * Declared ahead of the sides because fries open it; moved below them, the module would throw
 * while loading.
 */
const SEASONING = oneOf('Seasoning', { 'Sea salt': 0, 'Peri salt': 0.3, 'Truffle salt': 0.8 });

/**
 * The dish name under Coleslaw must match the one in the Sides section, since wireAddOns looks the
 * item up by that name to send its id. Rename both together. Onion rings open nothing and end the
 * chain there, while fries lead on to a seasoning.
 */
const MEAL_SIDE = oneOf('Your side', {
  Fries: { price: 0, opens: [SEASONING] },
  'Onion rings': 0.5,
  Coleslaw: { price: 0, dish: 'Coleslaw' },
});

const MEAL_DRINK = oneOf('Your drink', { Cola: 0, Orangeade: 0, 'Vanilla shake': 1.5 });

/**
 * A burger on its own opens no further choice. As a meal it opens the side and then the drink:
 * onion rings and a vanilla shake add 3 + 0.5 + 1.5 = 5. Version 2 links an add-on to the first
 * group it opens, so the side must stay ahead of the drink.
 */
const MEAL = oneOf('Make it a meal?', {
  'On its own': 0,
  'As a meal': { price: 3, opens: [MEAL_SIDE, MEAL_DRINK] },
});

/**
 * Two limits apply at once. The single limits would allow 2 + 3 + 3 = 8 extras, but the group
 * stops at 4. Two patties with two rashers fill it, for 5 + 2.4 = 7.4.
 */
const EXTRAS = anyOf(
  'Extras',
  {
    'Extra patty': { price: 2.5, upTo: 2 },
    Bacon: { price: 1.2, upTo: 3 },
    'Cheese slice': { price: 0.6, upTo: 3 },
  },
  { maximum: 4 },
);

/**
 * Lettuce and gherkins start chosen and free, so a guest who changes nothing gets both and pays no
 * more.
 */
const SALAD = anyOf(
  'Salad and sauce',
  {
    Lettuce: { price: 0, preselected: 1 },
    Gherkins: { price: 0, preselected: 1 },
    'Burger sauce': 0.3,
    Ketchup: 0,
  },
  { modifiers: ['No', 'Less', 'On Chips'] },
);

/**
 * Holds the whole price of the wings, which are listed at 0: ten cost 8.5. An option priced at 0
 * here would give them away.
 */
const WING_COUNT = oneOf('How many?', { '6 wings': 5.5, '10 wings': 8.5, '20 wings': 15 });

/**
 * Two portions of Ranch are chosen from the start, so the minimum of 2 is met before the guest
 * does anything, at no cost. One more of either dip reaches the maximum of 3. Lowering the
 * preselected count would leave the group unmet until the guest chooses.
 */
const WING_DIPS = anyOf(
  'Two or three dips',
  { Ranch: { price: 0, preselected: 2, upTo: 3 }, Buffalo: { price: 0.5, upTo: 3 } },
  { minimum: 2, maximum: 3 },
);

/**
 * Equal limits ask for exactly two. No flavour sets upTo, and wireAddOns then sends a maximum of 1
 * for each, so the two must differ. The group still goes out as multi, because radio is kept for a
 * minimum and maximum of 1.
 */
const SCOOPS = anyOf(
  'Pick two flavours',
  { Vanilla: 0, Chocolate: 0, Strawberry: 0, Pistachio: 0.5 },
  { minimum: 2, maximum: 2 },
);

/**
 * Size comes first because version 2 items name just their first group.
 */
const PIZZA = [PIZZA_SIZE, CRUST, COMES_WITH, TOPPINGS, DIPS];
/**
 * Set below the cheapest pair that carries it: two Garden Veggies cost 19 and two Pepperonis 20.
 * Add a pizza under 9 to the deal and a pair of those would cost more with it than without.
 */
const TWO_PIZZAS = { name: 'Any 2 for less', quantity: 2, price: 18 };

/** The menu with one of everything that a menu can have; it is sold in all three versions. */
export const PIZZA_AND_GRILL: MenuSeed = [
  section(
    'Pizzas',
    'main',
    { picture: 'pizza', about: 'Stretched by hand.', groups: PIZZA },
    {
      Classics: [
        dish('Margherita', 8.5, 'margherita', 'Tomato, mozzarella and basil.', ['gluten', 'milk'], {
          kcal: 780,
          prepMinutes: 12,
        }),
        dish('Pepperoni', 10, 'pizza', 'Pepperoni from edge to edge.', ['gluten', 'milk'], {
          kcal: 960,
          deal: TWO_PIZZAS,
          addOnPrices: { Pepperoni: 0.75 },
        }),
        dish(
          'Garden Veggie',
          9.5,
          'veggiePizza',
          'Peppers, mushrooms and olives.',
          ['gluten', 'milk'],
          { deal: TWO_PIZZAS },
        ),
      ],
      Specials: [
        dish('Hot Honey', 11.5, 'pizza', 'Spicy salami and chilli honey.', ['gluten', 'milk'], {
          offer: 'BOGOH',
        }),
        dish(
          'Four Cheeses',
          11,
          'margherita',
          'Mozzarella, gorgonzola, ricotta and parmesan.',
          ['gluten', 'milk'],
          { offer: null },
        ),
      ],
      'For a crowd': [
        dish(
          'Party Box',
          45,
          'pizzaSlice',
          'Six pizzas, each as you like it.',
          ['gluten', 'milk'],
          { groups: SIX_PIZZAS, prepMinutes: 35 },
        ),
      ],
      'For the crusts': DIP_POTS,
    },
  ),
  section(
    'Burgers & Wings',
    'main',
    { picture: 'burger', groups: [MEAL, SALAD, EXTRAS] },
    {
      Burgers: [
        dish(
          'Cheeseburger',
          7.5,
          'burger',
          'Beef, cheddar and a toasted bun.',
          ['gluten', 'milk'],
          { kcal: 690 },
        ),
        dish('Chicken Burger', 7, 'cheeseburger', 'Buttermilk thigh, fried crisp.', [
          'gluten',
          'milk',
        ]),
      ],
      Wings: [
        dish('Buffalo Wings', 0, 'wings', 'Tossed in hot sauce and butter.', ['milk', 'celery'], {
          groups: [WING_COUNT, WING_DIPS],
        }),
      ],
      'On the side': [
        dish('Celery Sticks', 1, null, 'Cold, to go with the heat.', ['celery'], { groups: [] }),
      ],
    },
  ),
  section('Lunch', 'main', { picture: 'sandwich', hours: ['11:30', '15:00'] }, [
    dish('Slice & Can', 4.5, 'pizzaSlice', "Today's slice and a cold drink.", ['gluten', 'milk']),
    dish('Chicken Wrap', 5.5, 'burrito', 'Grilled chicken, salad and mayo.', ['gluten', 'egg']),
  ]),
  section('Weekday Savers', 'main', { picture: 'pasta', days: WEEKDAYS.slice(0, 5) }, [
    dish('Lasagne', 7, 'lasagne', 'Beef ragù, baked until it bubbles.', ['gluten', 'milk', 'egg']),
    dish('Tomato Pasta', 6, 'pasta', 'Slow-cooked tomato and basil.', ['gluten']),
  ]),
  section('Summer Specials', 'main', { picture: 'salad', dates: ['2026-06-01', '2026-08-31'] }, [
    dish('Peach & Burrata Salad', 8, 'salad', 'With rocket and basil oil.', ['milk']),
  ]),
  section('Winter Warmers', 'main', { picture: 'stew', dates: ['2026-11-01', '2027-02-28'] }, [
    dish('Meatball Stew', 8.5, 'stew', 'With beans and a slice of focaccia.', ['gluten', 'celery']),
  ]),
  section('Collection Deals', 'main', { picture: 'margherita', only: 'collection' }, [
    dish('Walk-in Margherita', 6, 'margherita', '10 inch, when you fetch it.', ['gluten', 'milk']),
  ]),
  section('Late Night', 'main', { picture: 'kebab', hours: ['22:00', '02:00'] }, [
    dish('Midnight Munch Box', 12, 'kebab', 'Doner, wings, fries and two dips.', [
      'gluten',
      'milk',
    ]),
    dish('Cheesy Chips', 4, 'fries', 'Under a blanket of mozzarella.', ['milk']),
  ]),
  section('Sides', 'side', { picture: 'fries' }, [
    dish('Fries', 3, 'fries', 'Skin on, with sea salt.', [], { kcal: 410 }),
    dish('Garlic Bread', 4, 'garlicBread', 'Four slices.', ['gluten', 'milk'], { offer: 'BOGOF' }),
    dish('Onion Rings', 3.5, 'onionRings', 'Eight, in a crisp batter.', ['gluten'], {
      offer: 'BOGOH',
    }),
    dish('Nuggets', 5, 'nuggets', 'Six, of chicken breast.', ['gluten'], {
      happyHour: { price: 4, hours: ['17:00', '19:00'] },
    }),
    dish('Dough Balls', 0.6, 'bread', 'Sold singly, from four to twelve.', ['gluten'], {
      minimum: 4,
      maximum: 12,
    }),
    dish('Coleslaw', 2, 'coleslaw', 'Made here every morning.', ['egg', 'mustard'], {
      only: 'delivery',
    }),
    dish('Chilli Oil', 0.5, null, 'How we make it: https://recipes.yumvia.test/chilli-oil'),
  ]),
  section('Desserts', 'dessert', { picture: 'sundae' }, [
    BROWNIE,
    dish('Ice Cream Tub', 3.5, 'sundae', 'Two scoops.', ['milk', 'tree_nuts'], {
      groups: [SCOOPS],
    }),
  ]),
  section(
    'Drinks',
    'drink',
    { picture: 'cola' },
    {
      'Soft drinks': [
        ...SOFT_DRINKS,
        dish('Energy Drink', 2.2, 'lemonCan', '250 ml can, high in caffeine.', [], {
          tag: 'caffeine',
        }),
      ],
      'Beer and wine': [LAGER, HOUSE_RED],
      Mixers: MIXERS,
    },
  ),
  section('Free', 'gift', {}, [
    dish('Free Cookie', 0, 'cookie', 'With our thanks.', ['gluten', 'milk', 'egg']),
    dish('Free Garlic Dip', 0, 'whiteSauce', 'For the crusts.', ['egg']),
  ]),
];
