/*
 * Builds the fish and chip menu and the pie menu, which differ in their first section and share
 * sides, puddings and drinks. Groups are set on a section where all its dishes ask the same, and
 * on a single dish, as with Chips, where its neighbours ask nothing.
 */
import { anyOf, dish, type MenuSeed, oneOf, section } from '../menuSeeds.ts';
import { BROWNIE, DRINKS } from './common.ts';

/**
 * Option prices are added to the dish's: a large Haddock and Chips is 10.5 + 2.5 = 13.
 */
const PORTION = oneOf('Portion', { Regular: 0, Large: 2.5 });
/**
 * Nothing here is chosen from the start, and 'No' is not among the modifiers.
 */
const ON_TOP = anyOf(
  'On top',
  { Salt: 0, Vinegar: 0, Scraps: 0, 'Tartare sauce': 0.5 },
  { modifiers: ['Less', 'On Chips'] },
);
/**
 * Optional, and several may be taken: Steak and Onion with mash and gravy comes to 5.5 + 2 + 1 =
 * 8.5.
 */
const WITH_PIE = anyOf('Have it with', { Mash: 2, 'Mushy peas': 1.5, Gravy: 1 });

const SIDES = section('Sides', 'side', {}, [
  dish('Chips', 3.2, 'fries', 'Cut by hand and fried twice.', [], { groups: [ON_TOP] }),
  dish('Mushy Peas', 1.6, 'mushyPeas', 'Soaked overnight.'),
  dish('Curry Sauce', 1.6, 'brownSauce', 'Mild and a little fruity.', ['gluten', 'mustard']),
  dish('Onion Rings', 2.9, 'onionRings', 'In our own batter.', ['gluten']),
]);

const PUDDINGS = section('Puddings', 'dessert', {}, [
  dish('Apple Crumble', 4.2, 'bakedPie', 'With a pot of custard.', ['gluten', 'milk']),
  BROWNIE,
]);

export const FISH_AND_CHIPS: MenuSeed = [
  section('From the Fryer', 'main', { groups: [PORTION, ON_TOP] }, [
    dish('Haddock and Chips', 10.5, 'fishAndChips', 'Fried to order.', ['fish', 'gluten'], {
      kcal: 1040,
      prepMinutes: 10,
    }),
    dish('Cod and Chips', 10.9, 'fishAndChips', 'Thick white flakes.', ['fish', 'gluten']),
    dish('Scampi and Chips', 9.5, 'friedPrawn', 'Ten whole tails.', ['crustaceans', 'gluten']),
    dish('Fishcake', 3.2, 'nuggets', 'Fish between slices of potato.', ['fish', 'gluten']),
    dish('Battered Sausage', 2.9, 'hotDog', 'From the butcher next door.', ['gluten']),
  ]),
  SIDES,
  PUDDINGS,
  DRINKS,
];

export const PIES: MenuSeed = [
  section('Pies', 'main', { groups: [WITH_PIE] }, [
    dish('Steak and Onion', 5.5, 'pie', 'Slow-cooked, in a rich gravy.', ['gluten', 'milk']),
    dish('Mince and Cheese', 4.9, 'bakedPie', 'The one we sell most of.', ['gluten', 'milk']),
    dish('Chicken and Leek', 5.2, 'pie', 'With a little mustard.', ['gluten', 'milk', 'mustard']),
    dish('Sweet Potato and Spinach', 4.9, 'bakedPie', 'No meat, no dairy.', ['gluten']),
  ]),
  SIDES,
  PUDDINGS,
  DRINKS,
];
