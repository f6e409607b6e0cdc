/*
 * Fixes how names are joined and trimmed, when a subcategory gets its own title, and how the
 * add-ons of a past order line read.
 */
import {
  getName,
  getReOrderAddOns,
  isCategorySameAsSubCategory,
  removingUnWantedSpace,
} from './itemNames';

it.each([
  [' Chow mein ', '炒面', 'Chow mein 炒面'],
  [' Chow mein ', '', 'Chow mein'],
  ['Chow mein', 'null', 'Chow mein'],
  [undefined, '炒面', undefined],
])('%p with %p is named %p', (name, second, expected) => {
  // The text 'null' counts as no second name, and without a first name the second isn't used.
  expect(getName(name, second)).toBe(expected);
});

it('drops only the blanks before what was typed', () => {
  // Blanks alone give an empty text, but an empty text gives undefined.
  expect(['  a b ', '   ', ''].map(removingUnWantedSpace)).toEqual(['a b ', '', undefined]);
});

it('gives a subcategory a title only when it has another name', () => {
  // True means that the names differ: `PIZZA` equals `Pizza` regardless of case, and an empty name
  // gets no title.
  const titled = ['Vegan', 'PIZZA', ''].map((name) => isCategorySameAsSubCategory('Pizza', name));
  expect(titled).toEqual([true, false, false]);
});

it('lists the add-ons of a past line', () => {
  const addons = [
    { name: 'Cheese', quantity: '2', modifier: 'NONE' },
    { name: 'Onion', quantity: 1, modifier: 'No' },
    {},
  ];
  // The quantity shows for 2 but not for 1, the modifier `NONE` is left out, and the empty entry
  // adds no comma.
  expect(getReOrderAddOns({ addons })).toBe('2x Cheese, No Onion');
  expect(getReOrderAddOns({})).toBe('');
});
