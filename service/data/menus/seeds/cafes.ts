/*
 * Builds the menus of a café, a plant-based kitchen and a dessert parlour. Bakes and hot drinks
 * are shared by the first and the last, and the parlour borrows its shakes from the American
 * seeds. Choices that must be made come from oneOf, while toppings come from anyOf and may be left
 * out. A section's course need not match its food: the parlour's waffles are its 'main', since
 * suggestions go by that field.
 */
import { anyOf, dish, type MenuSeed, oneOf, section } from '../menuSeeds.ts';
import { SHAKES } from './american.ts';
import { BROWNIE, DRINK_SIZE, DRINKS } from './common.ts';

/**
 * Whole milk is chosen from the start, so this required group already has its answer. The eggs,
 * bread and dressing below have no such default.
 */
const MILK = oneOf('Milk', { Whole: { price: 0, preselected: 1 }, Skimmed: 0, Oat: 0.4 });
const EGGS = oneOf('Your eggs', { Fried: 0, Scrambled: 0, Poached: 0 });
const BREAD = oneOf('Bread', { Sourdough: 0, Granary: 0, Bagel: 0.5 });
const DRESSING = oneOf('Dressing', { 'Lemon tahini': 0, 'Miso ginger': 0, 'Oil and vinegar': 0 });
/**
 * The maximum given here replaces anyOf's 0, which would mean no limit. The limit of 3 on vanilla
 * is separate and holds for that option alone.
 */
const SPRINKLES = anyOf(
  'Toppings',
  { 'Scoop of vanilla': { price: 1.5, upTo: 3 }, Strawberries: 1, 'Hot fudge': 0.7, Cream: 0.5 },
  { maximum: 5 },
);

/**
 * Size is asked before milk, for tea as well. A large Flat White with oat milk is 3.3 + 0.7 + 0.4
 * = 4.4.
 */
const HOT_DRINKS = section('Coffee and Tea', 'drink', { groups: [DRINK_SIZE, MILK] }, [
  dish('Flat White', 3.3, 'coffee', 'A double shot and silky milk.', ['milk']),
  dish('Iced Latte', 3.7, 'icedCoffee', 'Over plenty of ice.', ['milk']),
  dish('Hot Chocolate', 3.5, 'hotDrink', 'Made with real chocolate.', ['milk']),
  dish('Breakfast Tea', 2.4, 'tea', 'Strong.'),
]);

/**
 * The Croissant costs 1.5 instead of 2.6 from 14:00 to 16:00, both ends included.
 */
const BAKES = section('Cakes and Bakes', 'dessert', {}, [
  dish('Croissant', 2.6, 'croissant', 'All butter.', ['gluten', 'milk'], {
    happyHour: { price: 1.5, hours: ['14:00', '16:00'] },
  }),
  dish('Victoria Sponge', 3.8, 'cake', 'Jam and cream.', ['gluten', 'milk', 'egg']),
  dish('Doughnut', 2.4, 'doughnut', 'Chocolate glaze.', ['gluten', 'milk'], { offer: 'BOGOF' }),
  BROWNIE,
]);

/**
 * Breakfast has no groups of its own, so each dish names what it asks: eggs and bread, bread
 * alone, or nothing for the pancakes. Every sandwich asks for bread through its section.
 */
export const CAFE: MenuSeed = [
  section('Breakfast', 'main', { about: 'Served all day.' }, [
    dish('Full Breakfast', 10.5, 'breakfast', 'Bacon, sausage, eggs, beans.', ['gluten', 'egg'], {
      groups: [EGGS, BREAD],
      kcal: 930,
    }),
    dish('Avocado on Toast', 7.9, 'avocado', 'Chilli and lime.', ['gluten'], { groups: [BREAD] }),
    dish('Pancake Stack', 7.5, 'pancakes', 'With maple syrup.', ['gluten', 'milk', 'egg']),
  ]),
  section('Sandwiches', 'main', { groups: [BREAD] }, [
    dish('Ham and Cheddar', 5.5, 'sandwich', 'With chutney.', ['gluten', 'milk', 'mustard']),
    dish('Smoked Salmon', 6.9, 'bagel', 'Cream cheese and dill.', ['gluten', 'milk', 'fish']),
    dish('Egg and Cress', 4.5, 'sandwich', 'Free-range, well peppered.', ['gluten', 'egg']),
  ]),
  BAKES,
  HOT_DRINKS,
  DRINKS,
];

/**
 * Has its own juices in place of the shared soft drinks.
 */
export const PLANT_BASED: MenuSeed = [
  section('Bowls and Salads', 'main', { groups: [DRESSING] }, [
    dish('Rainbow Bowl', 9.5, 'salad', 'Grains, roots and greens.', ['sesame'], { kcal: 520 }),
    dish('Falafel Bowl', 9.9, 'falafel', 'Hummus and pickles.', ['sesame'], { kcal: 610 }),
    dish('Crunchy Tofu Salad', 9.5, 'sideSalad', 'Cabbage and peanuts.', ['soya', 'peanuts']),
  ]),
  section('Hot Plates', 'main', {}, [
    dish('Beetroot Burger', 9.9, 'burger', 'With smoked cashew cheese.', ['gluten', 'tree_nuts']),
    dish('Chickpea Curry', 9.2, 'curryAndRice', 'Coconut, spinach and brown rice.'),
  ]),
  section('Sides', 'side', {}, [
    dish('Roast Sweet Potato', 3.9, 'sweetPotato', 'With smoked salt.'),
    dish('Tomato Soup', 4.5, 'soup', 'With sourdough.', ['gluten', 'celery']),
  ]),
  section('Sweet Things', 'dessert', {}, [
    dish('Oat Cookie', 2.4, 'cookie', 'With dark chocolate.', ['gluten', 'soya']),
  ]),
  section('Juices', 'drink', { groups: [DRINK_SIZE] }, [
    dish('Orange and Carrot', 3.9, 'orangeJuice', 'Pressed to order.'),
    dish('Mint Lemonade', 3.2, 'lemonade', 'Sharp and cold.'),
  ]),
];

export const DESSERT_PARLOUR: MenuSeed = [
  section('Waffles and Pancakes', 'main', { groups: [SPRINKLES] }, [
    dish('Berry Waffle', 7.5, 'dessert', 'With two scoops.', ['gluten', 'milk', 'egg']),
    dish('Butter Waffle', 5.2, 'waffle', 'A blank canvas.', ['gluten', 'milk', 'egg']),
    dish('Banoffee Pancakes', 7.2, 'pancakes', 'Banana and toffee.', ['gluten', 'milk', 'egg']),
    dish('Hot Cookie Dough', 6.5, 'cookie', 'Soft in the middle.', ['gluten', 'milk']),
  ]),
  section('Ice Cream', 'dessert', { groups: [SPRINKLES] }, [
    dish('Fudge Sundae', 6.2, 'sundae', 'Three scoops and nuts.', ['milk', 'tree_nuts']),
    dish('Soft Whip', 3.2, 'iceCream', 'Vanilla, in a tub with its cone.', ['milk', 'gluten']),
  ]),
  BAKES,
  SHAKES,
  HOT_DRINKS,
];
