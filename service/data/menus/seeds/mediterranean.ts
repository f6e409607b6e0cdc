/*
 * Builds three grill menus around the same mezze, desserts and drinks, each with a main section of
 * its own. The bread and salad choices form one array that all three main sections receive, so a
 * new sauce or bread appears in every menu here. The menus differ otherwise in order: one opens
 * with the mezze, the others with the grill.
 */
import { anyOf, dish, type MenuSeed, oneOf, section } from '../menuSeeds.ts';
import { DRINKS } from './common.ts';

/**
 * Pitta is the free choice, so a listed price is the price in a pitta; a box on rice adds 1.5.
 */
const BREAD = oneOf('Served in', { Pitta: 0, Flatbread: 0.5, 'A box, on rice': 1.5 });
/**
 * Salad and onion start chosen at no cost, while the sauces must be asked for. Halloumi is the one
 * choice here that adds to the price.
 */
const SALAD = anyOf(
  'Salad and sauce',
  {
    Salad: { price: 0, preselected: 1 },
    Onion: { price: 0, preselected: 1 },
    'Garlic sauce': 0,
    'Chilli sauce': 0,
    Halloumi: 2,
  },
  { modifiers: ['No', 'Less', 'On Chips'] },
);
/**
 * The name has to stay as it is while the sections use the shorthand property. Moussaka passes an
 * empty list instead, as it is not served in bread.
 */
const groups = [BREAD, SALAD];

const SMALL_PLATES = section('Mezze', 'side', {}, [
  dish('Hummus', 4.5, 'hummus', 'With olive oil and warm bread.', ['sesame', 'gluten']),
  dish('Falafel', 4.9, 'falafel', 'Five, green with herbs.', ['sesame'], { offer: 'BOGOH' }),
  dish('Smoked Aubergine', 4.9, 'aubergine', 'With tahini and pomegranate.', ['sesame']),
  dish('Village Salad', 5.5, 'salad', 'Tomato, cucumber, olives and feta.', ['milk']),
  dish('Chips', 2.9, 'fries', 'With oregano salt.'),
]);

const DESSERTS = section('Desserts', 'dessert', {}, [
  dish('Honey Cake', 3.9, 'cake', 'Semolina and pistachio.', ['gluten', 'tree_nuts', 'milk']),
  dish('Baked Rice Pudding', 3.9, 'flan', 'With cinnamon.', ['milk']),
]);

export const KEBAB: MenuSeed = [
  section('Kebabs', 'main', { groups }, [
    dish('Lamb Doner', 7.5, 'kebab', 'Stacked here and carved thin.', ['gluten']),
    dish('Chicken Shish', 8.5, 'skewers', 'Marinated in yoghurt.', ['gluten', 'milk']),
    dish('Adana', 8.9, 'skewers', 'Minced lamb with red pepper.', ['gluten']),
    dish('Mixed Grill', 15.5, 'barbecue', 'A little of everything.', ['gluten', 'milk']),
  ]),
  SMALL_PLATES,
  DESSERTS,
  DRINKS,
];

export const LEBANESE: MenuSeed = [
  SMALL_PLATES,
  section('Grill and Wraps', 'main', { groups }, [
    dish('Chicken Shawarma', 7.9, 'kebab', 'With garlic cream and pickles.', ['gluten']),
    dish('Lamb Kofta', 8.9, 'skewers', 'With parsley and sumac.', ['gluten']),
    dish('Falafel Wrap', 6.9, 'pitta', 'With tahini and mint.', ['gluten', 'sesame']),
  ]),
  DESSERTS,
  DRINKS,
];

export const GREEK: MenuSeed = [
  section('Souvlaki', 'main', { groups }, [
    dish('Pork Souvlaki', 7.9, 'skewers', 'Lemon, oregano and tzatziki.', ['gluten', 'milk']),
    dish('Chicken Gyros', 7.9, 'pitta', 'With a few chips tucked in.', ['gluten', 'milk']),
    dish('Moussaka', 10.5, 'lasagne', 'Lamb and aubergine.', ['gluten', 'milk'], { groups: [] }),
  ]),
  SMALL_PLATES,
  DESSERTS,
  DRINKS,
];
