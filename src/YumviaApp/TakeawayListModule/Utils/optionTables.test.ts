/*
 * Checks which rows the sort and filter menus keep under their flags. The hygiene filter needs the
 * UK, a list that isn't of groceries and the switch, all three at once.
 */
import { filterBy, sortBy } from './optionTables';

const [UK, IRELAND] = [1, 2];

test('sorts that are left out leave gaps in the ids', () => {
  const ids = (...flags: [boolean, boolean]) => sortBy(...flags).map(({ id }) => id);
  expect(ids(true, true).join('')).toBe('0123456');
  expect(ids(false, false).join('')).toBe('12456');
});

test.each([
  [UK, false, true, true],
  [UK, true, true, false],
  [UK, false, false, false],
  [IRELAND, false, true, false],
])('country %s, groceries %s, switch %s: hygiene filter %s', (country, isGrocery, isOn, has) => {
  expect(filterBy(country, isGrocery, isOn).some(({ key }) => key === 'HygieneRating')).toBe(has);
});
