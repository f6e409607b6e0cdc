import type { ShownCategory } from '../../MenuModels';
import { findLinkedItem } from './useMenuAddress';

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
] as unknown as ShownCategory[];

const link = { categoryName: 'beer', subCategoryName: 'bottles' };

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
