/*
 * Puts typed text, full addresses and positions to the location endpoints and compares the answers
 * with known places. Each question goes through one helper that starts a service of its own, so
 * the rows share no state. An id or a position that one service gave is then looked up in another,
 * which works only while both hold the same places.
 */
import type { PlaceSuggestion } from '#/AppModules/AddressModule/AddressModels';
import { PLACE, POSTCODE } from '../data/samplePlaces.ts';
import { TOWNS } from '../data/towns.ts';
import { startService } from '../testDevice.ts';

async function ask(path: 'autocomplete' | 'lookup' | 'nearby', body: object) {
  const { call, register } = startService();
  await register();
  return (await call('POST', `/location/${path}`, body)).body.data;
}

test.each([
  ['YO1 9TA', 'YO1 9TA, York, UK'],
  ['yo19ta', 'YO1 9TA, York, UK'],
  ['york', 'York, UK'],
  ['foSSg', 'Fossgate, York YO1 9TA, UK'],
  ['12marygate', '12 Marygate, York YO30 7BH, UK'],
  ['hullroad', 'Hull Road, York YO10 3LG, UK'],
  ['7a hull rd', '7a Hull Road, York YO10 3LG, UK'],
  ['kirkgate ripon', 'Kirkgate, Ripon HG4 1PB, UK'],
  [PLACE.withoutNumber, 'Museum Gardens, Museum Street, York YO1 7DT, UK'],
  [PLACE.withoutPostcode, 'Cocoa Mews, York, UK'],
  [PLACE.inTheUs, '20 Haywood Street, Asheville 28801, USA'],
])('"%s" suggests %s, which can be looked up', async (address, description) => {
  const [first] = await ask('autocomplete', { address });
  expect(first.description).toBe(description);
  // The two lines of a suggestion, joined in the order of their keys, have to give the description
  // again.
  expect(Object.values(first.structured_formatting).join(', ')).toBe(description);
  expect(await ask('lookup', { place_id: first.place_id })).toMatchObject([
    { formatted_address: description },
  ]);
});

// What cannot be completed gives an empty list, not an error. 900 Marygate is among these, though
// a lookup still finds its street.
test.each([POSTCODE.withoutSuggestion, PLACE.unknownStreet, '900 Marygate', ' '])(
  '"%s" suggests nothing',
  async (address) => expect(await ask('autocomplete', { address })).toEqual([]),
);

// A lookup forgives more: an unknown house number falls back to the street, and a wrong postcode
// gives way to the listed one, as YO10 5AA does to YO30 7BH. An unknown street or a wrong town
// finds nothing.
test.each([
  ['12 Marygate, York, YO10 5AA', '12 Marygate, York YO30 7BH, UK'],
  ['3 Cocoa Mews, York, YO23 1AB', '3 Cocoa Mews, York, UK'],
  ['9 Bridge Street, Nelson', '9 Bridge Street, Nelson 7010, NZ'],
  ['900 Marygate', 'Marygate, York YO30 7BH, UK'],
  [POSTCODE.withoutSuggestion, 'YO1 7ZZ, York, UK'],
  [`4 ${PLACE.unknownStreet}, York, ${POSTCODE.york}`, undefined],
  ['12 Marygate, Leeds', undefined],
])('the address "%s" is %s', async (address, known) => {
  expect((await ask('lookup', { address }))[0]?.formatted_address).toBe(known);
});

test('a position gives the nearest house, and none at sea', async () => {
  const [house] = await ask('lookup', { address: PLACE.house });
  const { lat, lng } = house.geometry.location;
  // A shift of 0.00001 degrees of latitude is about a metre, so the same house has to stay the
  // nearest.
  expect(await ask('lookup', { latlng: `${lat + 0.00001},${lng}` })).toEqual([house]);
  expect(await ask('lookup', { latlng: '56,3' })).toEqual([]);
});

test.each(Object.values(TOWNS))('$name has five places nearby', async ({ at, name }) => {
  const places: PlaceSuggestion[] = await ask('nearby', { latitude: at[0], longitude: at[1] });
  const named = places.filter((place) => place.name && place.vicinity?.includes(name));
  expect(named.length).toBeGreaterThanOrEqual(5);
});
