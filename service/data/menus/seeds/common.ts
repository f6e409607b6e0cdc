/*
 * Holds the groups, dishes and drinks section that several cuisines use. They are plain shared
 * objects, so an edit here reaches each menu that imports them.
 */
import { anyOf, dish, oneOf, section } from '../menuSeeds.ts';

/**
 * Regular is chosen from the start, so the required size has an answer at once.
 */
export const DRINK_SIZE = oneOf('Size', { Regular: { price: 0, preselected: 1 }, Large: 0.7 });

/**
 * The takeaway's own name for the group differs from the one customers read.
 */
export const DIPS = anyOf(
  'Dips',
  {
    'Garlic mayo': { price: 0.6, upTo: 3 },
    'Smoky barbecue': { price: 0.6, upTo: 3 },
    'Sweet chilli': { price: 0.6, upTo: 3 },
    'Blue cheese': { price: 0.8, upTo: 3 },
  },
  { maximum: 4, ownName: 'DIP POTS (ALL)' },
);

export const HEAT = oneOf('How hot?', { Mild: 0, Medium: 0, Hot: 0, 'Very hot': 0 });

export const SOFT_DRINKS = [
  dish('Cola', 1.6, 'colaCan', '330 ml can.', [], { kcal: 139 }),
  dish('Diet Cola', 1.6, 'colaCan', '330 ml can, no sugar.', [], { kcal: 1 }),
  dish('Orangeade', 1.6, 'orangeCan', '330 ml can.', [], { kcal: 63 }),
  dish('Lemon & Lime', 1.6, 'lemonCan', '330 ml can.', [], { kcal: 46 }),
  dish('Still Water', 1.2, 'water', '500 ml bottle.'),
];

/** Sections without a picture among others keep a category's dishes on its own page. */
export const DIP_POTS = ['Garlic Mayo', 'Smoky Barbecue Sauce', 'Sweet Chilli Sauce'].map((name) =>
  dish(name, 0.8, null, 'A pot to dip into.', name === 'Garlic Mayo' ? ['egg'] : [], {
    groups: [],
  }),
);

/**
 * Without a picture, these are never picked by popularItems.
 */
export const MIXERS = [
  dish('Tonic Water', 0.9, null, '150 ml can.'),
  dish('Ginger Ale', 0.9, null, '150 ml can.'),
];

/**
 * Marked as alcohol by flag; nothing is inferred from the strength in the description.
 */
export const LAGER = dish('Lager', 3.9, 'beer', '330 ml bottle, 4.8%.', ['gluten'], {
  alcohol: true,
});

export const HOUSE_RED = dish('House Red', 15, 'wineBottle', '75 cl, 13%.', ['sulphites'], {
  alcohol: true,
});

export const DRINKS = section('Drinks', 'drink', {}, SOFT_DRINKS);

export const BROWNIE = dish('Chocolate Brownie', 3.9, 'brownie', 'Dark, with a soft middle.', [
  'gluten',
  'milk',
  'egg',
]);
