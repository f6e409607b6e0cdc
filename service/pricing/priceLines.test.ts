/*
 * Checks priceLines against dishes of a real menu, looked up by name. The helpers `choose` and
 * `line` build the input, and `priced` turns the totals into text for comparison. The expected
 * sums rest on that menu's prices, so a change of price there has to be followed here.
 */
import { itemNamed } from '../data/menus/buildMenu.ts';
import { menuOf } from '../data/menus/menus.ts';
import { V3_STORE_ID } from '../data/storesAllNight.ts';
import { knownStore } from '../requestedStore.ts';
import type { ChosenAddOn } from './chosenAddOns.ts';
import { asText, sum } from './money.ts';
import { type Line, type LineRules, priceLines } from './priceLines.ts';

const menu = menuOf(knownStore(V3_STORE_ID));
/**
 * Noon lies outside the happy hour that is tested below, and pairing stays within a subcategory
 * unless a test says otherwise.
 */
const RULES: LineRules = { pairsAcrossMenu: false, time: '12:00' };

type Choice = Partial<ChosenAddOn> & { readonly under?: string };

function choose(name: string, { under, ...more }: Choice = {}): ChosenAddOn {
  const addOn = [...menu.addOns.values()].find((candidate) => candidate.name === name);
  if (!addOn) throw new Error(`No add-on "${name}"`);
  // Each step of a path ends in "#", which priceAddOns splits at to find the add-ons above.
  // Without `under` the path is null, as for an add-on at the top.
  const path = under ? `${under}${addOn.groupId}-${addOn.id}#` : null;
  return { addOn, quantity: 1, modifier: 'NONE', position: null, path, ...more };
}

/**
 * Ids must differ, because priceLines remembers the second units by id: two lines sharing one
 * would both be reduced.
 */
let nextId = 1;
const line = (name: string, quantity = 1, addOns: ChosenAddOn[] = []): Line => ({
  id: nextId++,
  item: itemNamed(menu, name),
  quantity,
  addOns,
});

const priced = (lines: Line[], rules = RULES) =>
  priceLines(lines, rules).map(({ total }) => asText(total));

/**
 * Chosen twice, so the shake nested under it below is charged twice although its own quantity is
 * 1.
 */
const MEAL = choose('As a meal', { quantity: 2 });
const UNDER_MEAL = `${MEAL.addOn.id}#`;

// The rows bear each other out: Margherita is 8.50 and Ham 1.50, hence 10.00 for "Less". Half of
// Jalapeños three times adds 3 × 0.48 = 1.44, which makes 9.94; halving the sum of 2.85 instead
// would give 9.93.
it.each<[string, Line, string]>([
  ['plain ones', line('Fries', 3), '9.00'],
  ['add-ons with every unit', line('Margherita', 2, [choose('Olives', { quantity: 2 })]), '22.00'],
  ['nothing for "No"', line('Margherita', 1, [choose('Ham', { modifier: 'NO' })]), '8.50'],
  ['all for "Less"', line('Margherita', 1, [choose('Ham', { modifier: 'LESS' })]), '10.00'],
  // 0.95 halved is 0.48, three times.
  [
    'halves, rounded up one by one',
    line('Margherita', 1, [choose('Jalapeños', { position: 'LEFT', quantity: 3 })]),
    '9.94',
  ],
  [
    'a nested add-on once for each above it',
    line('Cheeseburger', 1, [MEAL, choose('Vanilla shake', { under: UNDER_MEAL })]),
    '16.50',
  ],
  ['a dish that only its add-ons price', line('Buffalo Wings', 1, [choose('10 wings')]), '8.50'],
])('a line charges %s', (_, one, total) => expect(priced([one])).toEqual([total]));

it('a happy hour ends on time', () => {
  // The start belongs to the happy hour and the end doesn't.
  const totals = ['16:59', '17:00', '18:59', '19:00'].map((time) =>
    priced([line('Nuggets')], { ...RULES, time }),
  );
  expect(totals).toEqual([['5.00'], ['4.00'], ['4.00'], ['5.00']]);
});

// Totals stay in the order of the units, whichever is reduced. Hot Honey with Jalapeños is 11.50 +
// 0.95 = 12.45, so the plain one before it is the cheaper and falls to 5.75.
it.each<[string, [string, ...ChosenAddOn[]][], string, boolean?]>([
  [
    'every second one is free',
    [['Garlic Bread'], ['Garlic Bread'], ['Garlic Bread']],
    '4.00 0.00 4.00',
  ],
  ['or half the price', [['Onion Rings'], ['Onion Rings']], '3.50 1.75'],
  [
    'with its add-ons',
    [['Hot Honey'], ['Hot Honey', choose('Ham'), choose('Jalapeños')]],
    '5.75 13.95',
  ],
  [
    'the cheaper one, whatever the order',
    [['Hot Honey'], ['Hot Honey', choose('Jalapeños')]],
    '5.75 12.45',
  ],
  ['two kinds of offer don’t pair', [['Garlic Bread'], ['Onion Rings']], '4.00 3.50'],
  ['nor do two subcategories', [['Hot Honey'], ['Onion Rings']], '11.50 3.50'],
  ['unless the takeaway lets them', [['Onion Rings'], ['Hot Honey']], '1.75 11.50', true],
])('of an offer %s', (_, units, totals, pairsAcrossMenu = false) => {
  const lines = units.map(([name, ...addOns]) => line(name, 1, addOns));
  expect(priced(lines, { ...RULES, pairsAcrossMenu }).join(' ')).toBe(totals);
});

it('the parts of a line make up its total to the penny, as the apps add them', () => {
  // Odd prices force rounding: on the second unit 95 pence of Jalapeños become 47, and the dish
  // takes up the lost penny.
  const odd = [choose('Jalapeños'), choose('Pineapple', { position: 'RIGHT' }), choose('Olives')];
  const lines = [line('Hot Honey', 1, odd), line('Hot Honey', 1, odd), line('Fries', 7)];
  for (const { price, addOns, total, line: own } of priceLines(lines, RULES)) {
    const each = sum(addOns.map((addOn) => addOn.price * addOn.chosen.quantity));
    expect((price + each) * own.quantity).toBe(total);
  }
});
