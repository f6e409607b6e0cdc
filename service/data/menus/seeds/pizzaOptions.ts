/*
 * Holds the pizza choices that several menus share, so a price changed here changes in each of
 * them. Small groups are built directly, while the party box repeats two price lists for six
 * pizzas.
 */
import { anyOf, oneOf } from '../menuSeeds.ts';

export const PIZZA_SIZE = oneOf('Size', { '10 inch': 0, '12 inch': 2, '14 inch': 4 });

/**
 * Setting halves makes wireAddOns send the type as HALF AND HALF instead of radio or multi.
 */
const STUFFING = anyOf(
  'Stuffed with',
  { Mozzarella: 0, Cheddar: 0, 'Blue cheese': 0.5 },
  { maximum: 2, halves: true },
);

/**
 * The sold-out gluten-free base is dropped from the add-ons of versions 2 and 3; version 3.5
 * receives it with show_online 0.
 */
export const CRUST = oneOf('Crust', {
  Classic: { price: 0, preselected: 1 },
  'Thin and crispy': 0,
  'Cheese stuffed': { price: 2.5, opens: [STUFFING] },
  'Gluten free': { price: 1.5, soldOut: true },
});

export const COMES_WITH = anyOf(
  'Comes with',
  {
    Cheese: { price: 0, preselected: 1 },
    Onion: { price: 0, preselected: 1 },
    Oregano: 0,
  },
  { modifiers: ['No', 'Less'] },
);

export const TOPPINGS = anyOf(
  'Extra toppings',
  {
    Pepperoni: { price: 1.5, kcal: 130 },
    Ham: 1.5,
    Mushrooms: 1,
    Peppers: 1,
    Olives: 1.25,
    Pineapple: 1,
    Jalapeños: 0.95,
  },
  { maximum: 5, halves: true },
);

const PARTY_BASES = { Tomato: 0, Barbecue: 0, 'Garlic butter': 0, Pesto: 0.5 };

/**
 * Each pizza offers these 21 toppings and 4 bases, and 6 × 25 makes the 150 add-ons.
 */
const PARTY_TOPPINGS = {
  Pepperoni: 1.5,
  Ham: 1.5,
  Bacon: 1.5,
  Chicken: 1.5,
  Meatballs: 1.5,
  Sausage: 1.5,
  Tuna: 1.5,
  Anchovies: 1.5,
  Gorgonzola: 1.25,
  "Goat's cheese": 1.25,
  Artichokes: 1.25,
  Olives: 1.25,
  Mushrooms: 1,
  Peppers: 1,
  Pineapple: 1,
  Spinach: 1,
  Sweetcorn: 1,
  Tomatoes: 1,
  'Red onion': 1,
  Rocket: 1,
  Jalapeños: 0.95,
};

/** Twelve groups and 150 add-ons: the longest item sheet. */
export const SIX_PIZZAS = [1, 2, 3, 4, 5, 6].flatMap((number) => [
  oneOf(`Pizza ${number}: base`, PARTY_BASES),
  anyOf(`Pizza ${number}: toppings`, PARTY_TOPPINGS, { maximum: 4 }),
]);
