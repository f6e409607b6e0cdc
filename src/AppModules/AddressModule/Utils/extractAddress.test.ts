/*
 * Checks how a geocoded place is turned into an address, and the helpers that read its postcode,
 * building type and position. A small builder makes places out of single components, and one
 * complete house serves as the standard example. Tables of cases then vary the place or the
 * country's rules and look at one resulting field each.
 */
import type { CountryRecord } from '#/K3VBaseModule/Config/CountryModels';
import type { GeocodedPlace } from '../AddressModels';
import { extractAddress, getKeyFromResponseType } from './extractAddress';
import { extractLocation, getCoordinates, populateLookupData } from './placeLocation';
import { getPostCode, getPostcodeFromAddressResponse } from './placePostcode';

/**
 * Unless a long name is given, both names are the same, which matters wherever repeated components
 * are dropped.
 */
const part = (type: string, name: string, long_name = name) => ({
  types: [type, 'political'],
  short_name: name,
  long_name,
});
const placeOf = (...address_components: ReturnType<typeof part>[]) => ({ address_components });

/**
 * The viewport is 0.00899 degrees of latitude high, about 1,000 metres, and the address below is
 * expected to get a radius of 500.
 */
const viewport = { northeast: { lat: 54.00899, lng: -1 }, southwest: { lat: 54, lng: -1 } };
/**
 * York stands here as locality and as postal town under identical names, so the second is dropped
 * and the town reads 'York' only once.
 */
const HOUSE: GeocodedPlace = {
  ...placeOf(
    part('premise', 'Oak Court'),
    part('street_number', '12'),
    part('route', 'High St', 'High Street'),
    part('locality', 'York'),
    part('postal_town', 'York'),
    part('administrative_area_level_1', 'England'),
    part('postal_code', 'YO1 7HH'),
  ),
  formatted_address: '12 High St, York',
  place_id: 'p',
  geometry: { location: { lat: 54, lng: -1 }, viewport },
};

test('a place becomes an address under the keys of saved addresses and of forms', () => {
  expect(extractAddress(HOUSE)).toEqual({
    house_number: 'Oak Court, 12',
    doorNo: 'Oak Court, 12',
    flat: 'Oak Court',
    street: 'High St',
    address_line1: 'High St',
    town: 'York',
    address_line2: 'York',
    state: 'England',
    area: 'England',
    postcode: 'YO1 7HH',
    postCode: 'YO1 7HH',
    instructions: '12 High St, York',
    showEmptyCityError: false,
    showInvalidCityError: false,
    latitude: 54,
    longitude: -1,
    radius: 500,
    place_id: 'p',
  });
  // With long names the street is 'High Street' instead of 'High St'. A place without components
  // gives no address at all, even if it has an id.
  expect(extractAddress(HOUSE, null, null, true)?.address_line1).toBe('High Street');
  expect(extractAddress({ place_id: 'p' })).toBeUndefined();
});

const from = (type: string) => ({ map: [[type]] });
const picksArea = { post_code: { type: 'autocomplete' } };
/**
 * The area comes from the state here, so leaving the state out of a place lets the cases below
 * test an address without an area.
 */
const withLocality = {
  address_components_mapping_2_0: {
    town: from('locality'),
    state: from('state'),
    addtionalLocality: from('hamlet'),
  },
};
/**
 * The hamlet is in small letters on purpose: the expected 'Fulford' shows that a locality gets its
 * capital.
 */
const [york, hamlet] = [part('locality', 'York'), part('hamlet', 'fulford')];
/**
 * 'T12' differs from the searched text 'Cork', so a country that picks areas treats it as another
 * area.
 */
const postcode = part('postal_code', 'T12');

// Each row holds a title, the place, the country's rules, the key to look at and its expected
// value. The two rows on older rules differ only in the postcode key: its mere presence, even with
// null, makes those rules count. In the row with a street where areas are picked, the street is
// blanked first and then filled again from the mapped street.
test.each<[string, GeocodedPlace, CountryRecord, string, string | undefined]>([
  [
    'two short names of one long name both stay',
    placeOf(york, part('postal_town', 'YK', 'York')),
    {},
    'town',
    'York, YK',
  ],
  ['a plus code for a number', placeOf(part('plus_code', 'XW5+2F')), {}, 'doorNo', 'XW5+2F'],
  ['no street', placeOf(postcode), {}, 'address_line1', undefined],
  ['no street where areas are picked', placeOf(postcode), picksArea, 'address_line1', ''],
  ['a street where areas are picked', HOUSE, picksArea, 'address_line1', 'High St'],
  [
    'older rules without a postcode are passed over',
    HOUSE,
    { address_components_mapping: { town: from('route') } },
    'town',
    'York',
  ],
  [
    'older rules with one hold',
    HOUSE,
    { address_components_mapping: { town: from('route'), postcode: null } },
    'town',
    'High St',
  ],
  [
    'a locality follows the town',
    placeOf(york, hamlet, part('state', 'Yorks')),
    withLocality,
    'address_line2',
    'York, Fulford',
  ],
  [
    'or stands for it',
    placeOf(hamlet, part('state', 'Yorks')),
    withLocality,
    'address_line2',
    'Fulford',
  ],
  ['or for the area', placeOf(york, hamlet), withLocality, 'area', 'Fulford'],
])('%s', (_case, place, country, key, value) => {
  expect(extractAddress(place, country, 'Cork')?.[key]).toBe(value);
});

test('of several postcodes a lookup takes the last, a form the first', () => {
  const place = placeOf(part('postal_code', 'YO1'), part('postal_code', 'YO2'));
  expect(getPostCode(place)).toBe('YO2');
  expect(getPostcodeFromAddressResponse(place.address_components)).toBe('YO1');
  expect(getPostCode(placeOf(york))).toBe('');
});

// The order of the place's types decides, not that of the rules: 'food' implies nothing, and
// 'lodging' comes before 'premise', so the answer is Hotel although House lists 'premise' too.
test('the first type that implies a building decides', () => {
  const rules = { House: ['premise'], Hotel: ['lodging', 'premise'] };
  expect(getKeyFromResponseType(['food', 'lodging', 'premise'], rules)).toBe('Hotel');
  expect(getKeyFromResponseType('premise', rules)).toBe('House');
  expect(getKeyFromResponseType([], rules)).toBeNull();
});

// toStrictEqual also notices keys that hold undefined, so gaps must be absent and not merely
// empty.
test('a position is read from a place or from an address, and gaps are left out', () => {
  const withoutViewport = { geometry: { location: { lat: 54, lng: -1 } } };
  expect(populateLookupData(withoutViewport)).toStrictEqual({ latitude: 54, longitude: -1 });
  expect(populateLookupData(null)).toStrictEqual({});
  expect(extractLocation({ latitude: 'abc', longitude: 1 })).toBeUndefined();
});

/**
 * The latitude doubles as a label that tells which candidate was chosen.
 */
const at = (latitude: number) => ({ latitude, longitude: 0 });

// The given position beats the rest. In the edit view the edited address comes next, unless it is
// marked isEditedAddress, in which case the resolved place wins; the add view takes the resolved
// place as well. With nothing else usable, the last argument is returned.
test.each([
  [at(1), at(2), 'edit', at(3), 1],
  [null, at(2), 'edit', at(3), 3],
  [null, at(2), 'edit', { ...at(3), isEditedAddress: true }, 2],
  [null, at(2), 'add', at(3), 2],
  [null, HOUSE, 'add', null, 54],
  [null, null, 'edit', {}, 4],
])('the form starts at the surest position: %#', (given, resolved, view, edited, latitude) => {
  expect(getCoordinates(given, resolved, view, edited, 1, at(4))?.latitude).toBe(latitude);
});
