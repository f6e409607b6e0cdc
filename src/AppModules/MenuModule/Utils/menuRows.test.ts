/*
 * Checks how the nested menu is flattened into one list of rows, and how a category finds its row
 * again for scrolling. Small builders make sections and subcategories, and the rows are compared
 * by a short form of their kind.
 */
import type { ShownItem } from '../MenuModels';
import { flattenMenuData, getCategoryImage, type MenuListRow } from './menuRows';
import type { MenuSection } from './menuSections';

/**
 * Without a count there is no item list at all, which must give the same as an empty one: a title
 * and no item rows.
 */
const subcategory = (name: string, itemCount?: number) => ({
  id: name,
  name,
  item:
    itemCount === undefined
      ? undefined
      : Array.from({ length: itemCount }, (_, id) => ({ id }) as ShownItem),
});

/**
 * Each section has the index 0, so the places expected below can only come from the position in
 * the list.
 */
const section = (title: string, data: MenuSection['data'] = []): MenuSection => ({
  id: title,
  name: title,
  title,
  data,
  index: 0,
});

/**
 * A row of items is shown by its length, any other by its type.
 */
const kindOf = (row: MenuListRow) => (row.type === 'itemRow' ? row.items.length : row.type);

test('a category has its title, its subcategories with their items in rows, and an end', () => {
  const first = section('P', [subcategory('A', 3), subcategory('B')]);
  // The section titled "row" yields no rows but keeps its place in `catIndex` as undefined, so Q
  // stays at 2 there while its title is row 8.
  const { imenuData, catIndex } = flattenMenuData([first, section('row'), section('Q')]);
  const part = ['subcategory', 'subcategoryDescription'];
  expect(imenuData.map(kindOf)).toEqual([
    'category',
    ...part,
    2,
    1,
    ...part,
    'emptyRow',
    'category',
    'emptyRow',
  ]);
  // The place among the rows, to scroll to, and the place in the menu.
  expect(catIndex.map((row) => row && [row.catIndex, row.props.catIndex])).toEqual([
    [0, 0],
    undefined,
    [8, 2],
  ]);
  expect(catIndex[2]).toBe(imenuData[8]);
  // Three items in the default two columns: this second row holds the last one, with id 2.
  expect(imenuData[4]).toMatchObject({
    catIndex: 0,
    subCatIndex: 0,
    items: [{ categoryName: 'P', subCategoryName: 'A', props: { id: 2 } }],
  });
});

test.each([
  [undefined, 3, []],
  [5, 2, [2, 2, 1]],
  [6, 3, [3, 3]],
])('%s items in rows of %s', (count, columns, rows) => {
  const { imenuData } = flattenMenuData([section('P', [subcategory('A', count)])], columns);
  // Type names turn into NaN and drop out, which leaves only the lengths of the item rows.
  expect(imenuData.map(kindOf).filter(Number)).toEqual(rows);
});

test('a category without a picture shows that of an item only with the switch', () => {
  const item = [{ id: 1 }, { id: 2, image: 'soup.png' }] as ShownItem[];
  // The first row is the category's own, and it must still lead to its items for the picture to be
  // found.
  const [row] = flattenMenuData([section('P', [{ name: 'A', item }])]).imenuData;
  expect(getCategoryImage({ item: row }, false)).toBeUndefined();
  expect(getCategoryImage({ item: row }, true)).toBe('soup.png');
});
