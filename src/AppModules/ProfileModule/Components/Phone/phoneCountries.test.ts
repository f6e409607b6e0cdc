/*
 * Searches the country list by typed names without accents, loose blanks, and calling codes.
 */
import { findCountries, phoneCountries } from './phoneCountries';

it.each([
  ['en-gb', 'Cote d’Iv', ['CI']],
  ['en-gb', 'reunion ', ['RE']],
  ['en-gb', '+35', ['AL', 'AX', 'BG', 'CY', 'FI', 'GI', 'IE', 'IS', 'LU', 'MT', 'PT']],
  ['es', 'espana', ['ES']],
  ['fr', 'royaume uni', ['GB']],
  ['zh', '英国', ['GB']],
])('in %s, "%s" finds %j', (language, typed, found) => {
  const codes = findCountries(phoneCountries(language), typed).map(({ iso }) => iso);
  // Sorted, since the list comes ordered by localized name, not by code.
  expect(codes.toSorted()).toEqual(found);
});
