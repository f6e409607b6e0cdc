/*
 * Checks the texts that end up in addresses: category paths, which differ between phone and site,
 * picture sizes and the invitation to a group.
 */
import { loadBuild } from '#/testing/loadBuild';
import { getWhatsAppShareURL, replaceResolution } from './menuLinks';

it.each([
  ['phone', 'Pizza & Pasta', 'pizza-pasta'],
  ['site', 'Pizza & Pasta', 'pizza-and-pasta'],
  ['phone', 'Kids’ Meals  ', 'kids-meals-'],
  ['site', '12" Pizzas / Calzone ', '12-pizzas-calzone'],
] as const)('on the %s the category %p has the path %p', async (kind, name, path) => {
  // The build is set before the import, so that the module is loaded for this kind.
  loadBuild({ kind });
  const { formatCategoryName } = await import('./menuLinks');
  expect(formatCategoryName(name)).toBe(path);
});

it('asks for the large size of a picture', () => {
  // 700 is not among the sizes that are replaced, and null passes through as it is.
  const addresses = ['a_400.jpg', 'a_600/b_500.png', 'a_700.jpg', null];
  expect(addresses.map(replaceResolution)).toEqual([
    'a_1280.jpg',
    'a_1280.b_1280.png',
    'a_700.jpg',
    null,
  ]);
});

it('keeps an invitation whole, whatever the group is called', () => {
  const address = getWhatsAppShareURL('Join #1 Fish & Chips + 100% https://y.test/a');
  // The leading blank comes from the address itself, which puts one before the message.
  expect(new URL(address ?? '').searchParams.get('text')).toBe(
    ' Join #1 Fish and Chips + 100% https://y.test/a',
  );
  expect(getWhatsAppShareURL('')).toBeNull();
});
