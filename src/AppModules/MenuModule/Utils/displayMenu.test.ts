/*
 * Pins down what one raw menu turns into: the display tree, the items by id, the zero price flag
 * and the items by deal, and also the cash price and the allergy words. Cases that depend on the
 * flavour or platform call `loadBuild` first and only then import the module, so the order of
 * those two steps matters.
 */
import { loadBuild } from '#/testing/loadBuild';
import type { MenuItemRecord } from '../MenuModels';
import { getUIfilteredMenuData } from './displayMenu';
import { getDualPrice } from './getDualPrice';
import { getAllergyContent } from './itemFields';

/**
 * `monday` is there only to show that the tree drops fields it doesn't copy.
 */
const menuOf = (...item: MenuItemRecord[]) => [
  { name: 'Mains', monday: 1, subcat: [{ name: 'Hot', item }] },
];
/**
 * The leading null stands for an empty entry in the list, which the age check has to get past.
 */
const containing = (id: string, allergenType: string, levelOfContainment = 'CONTAINS') => ({
  id,
  allergen: JSON.stringify([null, { allergenType, levelOfContainment }]),
});

it('reads an item’s JSON texts, and keeps the item when one can’t be read', () => {
  // The cut-off text `[{` below makes the parser warn; the mock keeps that out of the test output.
  jest.spyOn(console, 'warn').mockImplementation();
  const calories = { value: 700, unit: 'kcal' };
  const read = {
    id: 1,
    price: '8.50',
    minimum: 0,
    item_addon_cat: 0,
    misc: '{"prep_time":12}',
    nutrition: { calories },
  };
  // Calories of 0 come out as null, while the nutrition text itself is passed on unparsed.
  const odd = { id: 2, allergen: '[{', nutrition: '{"calories":0}' };
  const [tree, items, hasZeroPrice] = getUIfilteredMenuData({
    menu: menuOf(read, odd),
    dualPricePercentage: 0.1,
  });
  expect(tree[0]).not.toHaveProperty('monday');
  // 8.50 less a tenth is 7.65. A minimum of 0 stays 0, but an `item_addon_cat` of 0 becomes null.
  expect(tree[0]?.subcat?.[0]?.item).toMatchObject([
    {
      dualPrice: '7.65',
      misc: { prep_time: 12 },
      calories,
      minimum: 0,
      maximum: null,
      item_addon_cat: null,
    },
    { price: 0, dualPrice: 0, allergen: null, calories: null, nutrition: odd.nutrition },
  ]);
  // The map keeps the raw item, with `misc` still a text and the price as it came.
  expect(items[1]).toEqual({ ...read, categoryName: 'Mains', subCategoryName: 'Hot' });
  // The flag comes from the second item, which has no price.
  expect(hasZeroPrice).toBe(true);
});

it('lists an item under each of its deals', () => {
  const item = { id: 1, price: 5, deals: [{ id: 7 }, { name: 'No id' }, { id: 9 }] };
  const [, , hasZeroPrice, deals] = getUIfilteredMenuData({ menu: menuOf(item) });
  // The deal without an id is passed over. Copies under a deal spell `subcategoryName`, unlike the
  // `subCategoryName` of the item map.
  const listed = [{ ...item, categoryName: 'Mains', subcategoryName: 'Hot' }];
  expect(deals).toEqual({ 7: listed, 9: listed });
  expect(hasZeroPrice).toBe(false);
});

// Only the customer app on a phone with the switch on hides anything. Even there `traces` stays,
// as its lower-case level doesn't match, and so does `cigarette`, which isn't one of the
// restricted types.
it.each([
  ['customer', 'phone', true, ['traces', 'cigarette']],
  ['customer', 'phone', false, ['beer', 'snuff', 'traces', 'cigarette']],
  ['customer', 'site', true, ['beer', 'snuff', 'traces', 'cigarette']],
  ['market', 'phone', true, ['beer', 'snuff', 'traces', 'cigarette']],
] as const)(
  'the %s %s, with the switch %s, sells %j',
  async (flavour, kind, disableAllergen, expected) => {
    loadBuild({ flavour, kind });
    const menu = menuOf(
      containing('beer', 'Alcohol'),
      containing('snuff', 'tobacco'),
      containing('traces', 'alcohol', 'contains'),
      containing('cigarette', 'cigarette'),
    );
    const [tree, items] = (await import('./displayMenu')).getUIfilteredMenuData({
      menu,
      disableAllergen,
    });
    expect(tree[0]?.subcat?.[0]?.item?.map(({ id }) => id)).toEqual(expected);
    // The map must leave out the same items as the tree.
    expect(Object.keys(items)).toEqual(expected);
  },
);

it('leaves out what held only drinks for adults', async () => {
  loadBuild({ flavour: 'customer', kind: 'phone' });
  const { getUIfilteredMenuData: display } = await import('./displayMenu');
  const beers = { name: 'Beer', item: [containing('beer', 'Alcohol')] };
  const menu = [
    { name: 'Drinks', subcat: [beers, { name: 'Soft drinks', item: [{ id: 1 }] }] },
    { name: 'Bar', subcat: [beers] },
  ];
  const [tree] = display({ menu, disableAllergen: true });
  // `Bar` goes altogether, since its only subcategory lost its only item.
  expect(tree).toMatchObject([{ name: 'Drinks', subcat: [{ name: 'Soft drinks' }] }]);
});

// Halves go up: 2.01 at 0.5 is 100.5 cents and gives 1.01, and 1.15 at 0.1 is 103.5 cents and
// gives 1.04. Without a price or a fraction the result is the number 0, not a text.
it.each([
  ['2.01', 0.5, '1.01'],
  [1.15, 0.1, '1.04'],
  ['10.00', 0.035, '9.65'],
  ['10.00', 0, 0],
  [undefined, 0.1, 0],
])('%s less %s is %s in cash', (price, fraction, expected) => {
  expect(getDualPrice(price, fraction)).toBe(expected);
});

it('writes allergy codes as words', () => {
  expect(getAllergyContent(['GLUTEN_FREE', 'nuts'])).toBe('Gluten Free, Nuts');
  expect(getAllergyContent('nuts')).toBe('');
});
