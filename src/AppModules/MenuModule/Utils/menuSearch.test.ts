import { safeArray } from '#/K3VBaseModule/Utils/Guards';
import type { MenuCategory } from '../MenuModels';
import { getSearchResult } from './menuSearch';
import { constructSectionListData, getSubCategories, setFinalData } from './menuSections';

const sub = (name: string, items: string[], description?: string) => ({
  name,
  description,
  item: items.map((item) => ({ name: item })),
});

const MENU: MenuCategory[] = [
  { id: 0, name: 'Picked before', isManual: true, subcat: [sub('Past', ['Pie'])] },
  { id: 1, name: 'Tapioca', subcat: [sub('Bowls', ['Tapioca', 'Rice'], 'Pick one')] },
  { id: 2, name: 'Mains', subcat: [sub('Hot', ['Stew'], 'Our pies'), sub('Cold', ['Pickle'])] },
  { id: 3, name: 'Deep Pizza', subcat: [sub('Classics', ['Pizza', 'Calzone'])] },
  { id: 4, name: 'Empty', subcat: [] },
  {
    id: 5,
    name: 'Drinks',
    second_language_name: '饮料',
    subcat: [sub('None', []), sub('Cans', ['Cola'])],
  },
];

it.each(['PI', 'pi '])(
  'finds "%s" in categories, subcategories and items, not among previous orders',
  (query) => {
    const found = getSearchResult(query, MENU).flatMap((category) =>
      safeArray(category.subcat).flatMap((subcategory) =>
        safeArray(subcategory.item).map(({ name }) =>
          [category.name, subcategory.name, name].join('/'),
        ),
      ),
    );
    expect(found).toEqual([
      'Deep Pizza/Classics/Pizza',
      'Deep Pizza/Classics/Calzone',
      'Mains/Hot/Stew',
      'Tapioca/Bowls/Tapioca',
    ]);
  },
);

it.each([
  ['点心 ', 2],
  ['春卷', 1],
  ['chef’s roll', 1],
  ['pate', 1],
])('finds "%s", as the page shows it', (query, count) => {
  const rolls = { name: "Chef's Rolls", second_language_name: '素春卷', description: 'With pâté' };
  const menu = [
    {
      id: 1,
      name: 'Starters',
      second_language_name: '点心',
      subcat: [{ name: 'Hot', item: [rolls, { name: 'Soup' }] }],
    },
  ];
  const [found] = getSearchResult(query, menu);
  expect(found?.subcat?.[0]?.item).toHaveLength(count);
});

it('makes sections, which count the places of those left out', () => {
  const places = (hasLeading: boolean) =>
    constructSectionListData(MENU.slice(3), [], hasLeading).map(
      ({ index, title }) => `${index}${title}`,
    );
  expect(places(true)).toEqual(['0', '1Deep Pizza', '3Drinks 饮料']);
  expect(places(false)).toEqual(['0Deep Pizza', '2Drinks 饮料']);
  expect(constructSectionListData([])).toEqual([]);
  expect(setFinalData(constructSectionListData(MENU).at(-1))).toMatchObject([
    { name: 'Drinks', title: 'Cans', index: 1, second_language_name: '' },
  ]);
});

it('names the subcategories that say more than their category', () => {
  const subcategories = [{ name: 'Pizza' }, { name: 'Sides' }];
  expect(getSubCategories(subcategories, 'pizza')).toEqual(['Sides']);
  expect(getSubCategories(subcategories)).toEqual(['Pizza', 'Sides']);
});
