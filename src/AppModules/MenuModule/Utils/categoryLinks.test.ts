/*
 * Checks that links lead to the right category or subcategory, and that the addresses made for
 * categories lead back to them. Both tests share one menu, whose entries clash in name, lack Latin
 * letters or have ids of different types.
 */
import type { ShownCategory } from '../MenuModels';
import { distinctSlugs, findByLink } from './categoryLinks';
import { findSections } from './subcategorySections';

/**
 * The two Pizza entries differ only by id, so the subcategory found, 22 or 23, tells which was
 * meant.
 */
const MENU: readonly ShownCategory[] = [
  { id: 11, name: '前菜', subcat: [{ id: 21, name: '湯', item: [] }] },
  { id: 12, name: 'Pizza', subcat: [{ id: 22, name: 'Classics' }] },
  { id: '13', name: 'Pizza', subcat: [{ id: 23, name: 'Classics' }] },
  { id: 'previous', name: 'Noodles', second_language_name: 'Nudeln', subcat: [] },
];

it.each([
  ['an id, before the name', { categoryId: 13, categoryName: 'pizza' }, 'Pizza', [23]],
  ['an id that is a text', { categoryId: 'previous' }, 'Noodles', []],
  ['the first of that name', { categoryName: 'pizza' }, 'Pizza', [22]],
  ['the name in two languages', { categoryName: 'noodles-nudeln' }, 'Noodles', []],
  ['the id where the name leaves nothing', { categoryName: '11' }, '前菜', [21]],
  ['the name itself, as offers give it', { categoryName: '前菜' }, '前菜', [21]],
  ['so for a subcategory', { categoryName: '11', subCategoryName: '21' }, '湯', [21]],
  ['no id of another menu', { categoryId: 99, categoryName: 'pizza' }, undefined, undefined],
  ['no unknown subcategory', { categoryId: 12, subCategoryName: 'x' }, undefined, undefined],
  ['nothing', {}, undefined, undefined],
])('a category page is found by %s', (_, link, title, subcategories) => {
  const found = findSections(MENU, link);
  expect(found?.title).toBe(title);
  expect(found?.sections.map(({ id }) => id)).toEqual(subcategories);
});

it('categories of one name have addresses of their own, which lead back to them', () => {
  const slugs = distinctSlugs(MENU);
  expect(slugs).toEqual(['11', 'pizza', 'pizza-13', 'noodles']);
  // "pizza" finds the first of the two, and "pizza-13" passes it by, since that one answers to
  // "pizza-12".
  expect(slugs.map((slug) => findByLink(MENU, undefined, slug))).toEqual(MENU);
});
