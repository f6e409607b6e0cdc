/*
 * Checks findLinkedItem against a small menu made to be ambiguous. One test builds an address from
 * a dish with the slug helpers and expects to get the same dish back; the table then tries pairs
 * of name and id within one fixed category and subcategory.
 */
import type { ShownCategory } from '../../MenuModels';
import { categorySlug } from '../../Utils/categoryLinks';
import { itemLinkParams } from '../../Utils/itemLinks';
import { findLinkedItem } from './useMenuAddress';

/**
 * The traps: 1664 is the id of one dish and the name of another, two categories are called Beer,
 * and the last category has no Latin letters to make a slug of.
 */
const menu = [
  {
    id: 1,
    name: 'Beer',
    second_language_name: 'Bière',
    subcat: [
      {
        id: 2,
        name: 'Bottles',
        item: [
          { id: 1664, name: 'Lager' },
          { id: 7, name: '1664' },
        ],
      },
    ],
  },
  { id: 3, name: 'Beer', subcat: [{ id: 4, name: 'Bottles', item: [{ id: 8, name: 'Stout' }] }] },
  { id: 5, name: '麵', subcat: [{ id: 6, name: '湯 - 麵', item: [{ id: 9, name: '拉麵' }] }] },
] as unknown as ShownCategory[];

const link = { categoryName: 'beer', subCategoryName: 'bottles' };

test('a dish opens by its address, whatever letters its menu is written in', () => {
  for (const category of menu) {
    const [subcategory] = category.subcat ?? [];
    const [item] = subcategory?.item ?? [];
    if (!subcategory || !item) throw new Error('The menu has an empty category');
    const address = itemLinkParams(item, categorySlug(category), categorySlug(subcategory));
    expect(Object.values(address)).not.toContain('null');
    expect(findLinkedItem(menu, address)).toBe(item);
  }
  // As older links have it.
  const names = { categoryName: 'null', subCategoryName: 'null', itemName: 'null' };
  // Dish 9 is found though all its names read 'null'. Dish 8 is not: Stout has a slug of its own,
  // so 'null' doesn't match it.
  expect(findLinkedItem(menu, { ...names, itemId: '9' })?.name).toBe('拉麵');
  expect(findLinkedItem(menu, { ...names, itemId: '8' })).toBeUndefined();
});

// With an id, both must fit: id 7 is the dish named 1664, so 'lager' with 7 finds nothing. Without
// one, a numeric name is compared with ids only, so '1664' gives Lager and not dish 7.
test.each([
  ['a name with its id', { itemName: 'lager', itemId: '1664' }, 1664],
  ['a dish whose name is a number', { itemName: '1664', itemId: 7 }, 7],
  ['a dish of another category of that name', { itemName: 'stout', itemId: 8 }, 8],
  ['an id in the place of the name', { itemName: '1664' }, 1664],
  ['the id of another dish', { itemName: 'lager', itemId: 7 }, undefined],
  ['a name alone', { itemName: 'lager' }, undefined],
])('%s', (_case, names, id) => {
  expect(findLinkedItem(menu, { ...link, ...names })?.id).toBe(id);
});
