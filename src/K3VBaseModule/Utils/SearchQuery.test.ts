/*
 * Checks which part of a searched place ends up in the search address and in the list's route. The
 * first table fixes the order in which coordinates, postcode, picked place and town are tried; the
 * later tests fix what the route carries.
 */
import { getSearchURL, headerLocationParams } from './SearchQuery';

const UK = 1;
/**
 * The value is empty, so the description has to be sent under the name given by the type.
 */
const place = { type: 'area', value: '', description: 'Foo & Bar' };

// With SW1 and coordinates of zero the query stays empty: a wrong postcode doesn't fall back to
// the town, although Hull is given.
it.each([
  ['coordinates before a postcode', [true, 1.5, 2, 'SW1A 1AA', 'Hull', null], '&lat=1.5&lng=2'],
  ['a postcode', [false, 0, 0, 'SW1A 1AA', 'Hull', null], '&postcode=SW1A%201AA'],
  ['nothing for a wrong postcode', [false, 0, 0, 'SW1', 'Hull', null], ''],
  ['coordinates for a wrong postcode', [false, 1, 2, 'SW1', 'Hull', null], '&lat=1&lng=2'],
  ['a town, escaped', [false, 0, 0, '', 'Tyne & Wear#1', null], '&town=Tyne%20%26%20Wear%231'],
  ['a picked place before a town', [false, 0, 0, '', 'Hull', place], '&area=Foo%20%26%20Bar'],
  ['coordinates as the last resort', [false, '1', '2', '', '', null], '&lat=1&lng=2'],
  ['nothing at all', [false, null, null, null, null, null], ''],
] as const)('searches by %s', (_, [byCoordinates, lat, lng, postcode, town, picked], query) => {
  expect(getSearchURL(byCoordinates, lat, lng, postcode, town, picked, UK)).toBe(query);
});

// Coordinates in these inputs are missing from the expected routes, because a search by name must
// not carry them.
it.each([
  ['a postcode alone', { lat: 1 }, 'SW1A 1AA', { postcode: 'SW1A1AA', town: '-' }],
  ['a postcode as town', { town: 'SW1A 1AA' }, '', { town: '-' }],
  ['a town', { town: 'Hull', lng: 2 }, '', { town: 'Hull' }],
  ['a town, and no postcode of the search before', { town: 'Hull' }, 'YO1 9TA', { town: 'Hull' }],
  [
    'a town with its postcode',
    { town: 'Hull', postCode: 'HU1 1AA' },
    'HU1 1AA',
    { town: 'Hull', postCode: 'HU1 1AA', postcode: 'HU11AA' },
  ],
  ['neither', { lat: 1, lng: 2 }, '', null],
])('names %s in the list’s route', (_, location, postcode, expected) => {
  expect(headerLocationParams(location, false, postcode, UK)).toEqual(expected);
});

it('names only the coordinates when the search is by them', () => {
  // A latitude of 0 has to survive as a number, and the town and postcode beside it have to go.
  const location = { lat: 0, lng: 2, town: 'Hull', postcode: 'SW1A 1AA' };
  expect(headerLocationParams(location, true, '', UK)).toEqual({ lat: 0, lng: 2 });
  expect(headerLocationParams({ town: 'Hull' }, true, '', UK)).toBeNull();
});
