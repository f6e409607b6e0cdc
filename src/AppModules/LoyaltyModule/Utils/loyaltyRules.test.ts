/*
 * Pins down the loyalty rules with small tables of rows: tiers and their missing points, bonus
 * sentences, the order of transactions, row texts and renamed tiers. Ids and amounts are
 * deliberately mixed between text and numbers, since the rules differ in how strictly they compare
 * them.
 */
import type { MenuCategory } from '#/AppModules/MenuModule/MenuModels';
import { constructTierBonuses } from './constructTierBonuses';
import { getOrderValuePointsTransactions } from './loyaltyRules';
import { reconstructedAdditionalData } from './reconstructedAdditionalData';
import { sortTransactions } from './sortTransactions';
import { countPoints, findActiveTier, lockTiers } from './tierRules';

const TIERS = [
  { tierName: 'SILVER', rangeStartsFrom: 0, rangeEndsAt: 499 },
  { tierName: 'GOLD', rangeStartsFrom: 500, rangeEndsAt: 999 },
  { tierName: 'PLATINUM', rangeStartsFrom: 1000, rangeEndsAt: null },
];

// 120 and 80 make 200 earned, so GOLD lacks 500 - 200 = 300 and PLATINUM 800. The second row sends
// text and must still add up to 700, not join to "400300".
it.each([
  [120, 80, 'SILVER', [undefined, 300, 800]],
  ['400', '300', 'GOLD', [undefined, undefined, 300]],
  [0, 5000, 'PLATINUM', [undefined, undefined, undefined]],
])('with %s points left and %s spent the tier is %3$s', (available, spentPoints, tier, missing) => {
  const { earned = 0 } = countPoints({ loyalty_point_available: available, spentPoints });
  expect(findActiveTier(TIERS, earned)).toBe(tier);
  expect(lockTiers(TIERS, earned, tier).map(({ unlockToPoint }) => unlockToPoint)).toEqual(missing);
});

it('describes every bonus, whatever lists it lacks, today’s first', () => {
  // The faked day is a Friday. Noon in local time keeps it one in every time zone.
  jest.useFakeTimers({ now: new Date('2026-06-12T12:00:00') });
  const menu: MenuCategory[] = [
    { id: 5, name: 'Pizza', subcat: [{ id: 51, item: [{ id: 511, name: 'Marinara' }] }] },
  ];
  // The second bonus lists no subcategories, so its dish isn't named; the third lists category 6,
  // which the menu doesn't have.
  const bonuses = [
    { pointsAwarded: 10, applicableDays: ['SUNDAY'] },
    { pointsAwarded: 20, categoryIds: ['5'], itemIds: ['511'] },
    {
      pointsAwarded: 30,
      categoryIds: [5, 6],
      subCategoryIds: ['51'],
      itemIds: ['511'],
      applicableDays: ['FRIDAY'],
    },
  ];
  expect(constructTierBonuses(bonuses, menu)).toEqual([
    'You’ll get 30 extra points for Pizza (Marinara) on FRIDAY',
    'You’ll get 10 extra points  on SUNDAY',
    'You’ll get 20 extra points for Pizza on ',
  ]);
  jest.useRealTimers();
});

it('puts the newest order first, below what was no order', () => {
  // The points hold each row's starting place. "100" before 10 and "9" shows that ids compare as
  // numbers, and the two tens keep their order.
  const rows = ['9', null, 10, '100', 10].map((orderId, at) => ({ orderId, points: at }));
  expect(sortTransactions(rows).map(({ points }) => points)).toEqual([1, 3, 2, 4, 0]);
});

const CATEGORIES = [{ id: 5, name: 'Birthday' }];
// The last two rows differ only in the id's type: 5 finds the category, "5" doesn't. A zero total
// without a category still reads as an amount.
it.each([
  [{ total: '12.50' }, CATEGORIES, '£12.50'],
  [{ total: '12.50' }, [], ''],
  [{ total: '0.00' }, CATEGORIES, '£0.00'],
  [{ category_id: 5, comments: 'Gift' }, CATEGORIES, 'Birthday'],
  [{ category_id: '5', comments: 'Gift' }, CATEGORIES, undefined],
])('names what the row %j was for', (row, categories, text) => {
  expect(getOrderValuePointsTransactions(row, '£', categories)).toBe(text);
});

it('gives tiers the names that people see', () => {
  // NEW has no mapping and must come through unchanged, as must the unrelated field.
  const data = {
    tiers: { tiers: [{ name: 'VIP' }, { name: 'NEW' }] },
    bonus: { ELITE: 2 },
    rest: 1,
  };
  expect(reconstructedAdditionalData(data)).toEqual({
    tiers: { tiers: [{ name: 'GOLD' }, { name: 'NEW' }] },
    bonus: { PLATINUM: 2 },
    rest: 1,
  });
});
