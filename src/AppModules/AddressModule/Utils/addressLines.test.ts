/*
 * Pins how the address helpers read one address under its several key names: as display lines, as
 * a takeaway header, as a search through saved addresses and as a request body. `saved` and
 * `ofAnOrder` describe the same place with different keys, and most tests build on these two by
 * spreading them and changing a field.
 */
import { COUNTRY_CONFIG } from '#/K3VBaseModule/Config/CountryConfig';
import { getAddressLine, getFormattedAddress, getFormattedFullAddress } from './addressLines';
import { getAddressObj } from './deliveryLookupRequest';
import { getValidAddress } from './findAddress';
import { getTakeawayHeaderAddress } from './getTakeawayHeaderAddress';

const saved = {
  house_number: '12',
  address_line1: 'High St',
  address_line2: 'London',
  postcode: 'NW1',
};
const ofAnOrder = { houseno: '12', address1: 'High St', address2: 'London', postCode: 'NW1' };
const template = ['house_number} $', 'address_line1}, $', 'address_line2}, $', 'postcode}'];
/**
 * Joining the pieces with an opening brace gives a text with literal placeholders: house number,
 * blank, street, then town and postcode after commas. It names no flat.
 */
const templates = { Default: `$\{${template.join('{')}` };

// A numeric house number is printed, while the text 'null' counts as no postcode and leaves the
// comma at the end. The order's own keys are not read here, so just its flat remains.
test.each([
  [{ ...saved, flat: 'Flat 3' }, '12 Flat 3, High St, NW1, London'],
  [{ house_number: 12, address_line1: 'High St', postcode: 'null' }, '12 High St, '],
  [{ ...ofAnOrder, flat: 'Flat 3' }, 'Flat 3, '],
  [null, ''],
])('the short line of %j', (address, line) => {
  expect(getFormattedAddress(address)).toBe(line);
});

// 'Flat 12 North' has 13 characters and is cut to 10, 'Ten places' has exactly 10 and stays. With
// `templates` the flat 'A' vanishes, but 'Boat' has no template, so that row falls back to the
// parts and shows it.
test.each([
  [{ ...saved, area: 'Camden' }, undefined, '12 High St, Camden, London, NW1'],
  [{ ...ofAnOrder, flat: 'Flat 12 North' }, undefined, '12 Flat 12 No..., High St, London, NW1'],
  [{ ...saved, flat: 'Ten places' }, undefined, '12 Ten places, High St, London, NW1'],
  [{ ...saved, flat: 'A', address_line2: '' }, templates, '12 High St, NW1'],
  [{ ...saved, house_number: undefined }, templates, 'High St, London, NW1'],
  [{ ...saved, address_line1: undefined }, templates, '12, London, NW1'],
  [{ ...saved, flat: 'A', building_type: 'Boat' }, templates, '12 A, High St, London, NW1'],
])('the full line of %j', (address, byType, line) => {
  expect(getFormattedFullAddress(address, byType)).toBe(line);
});

test.each([
  [ofAnOrder, '12 High St', '12 High St', 'London, NW1'],
  [{ area: 'Camden, London', postcode: 'NW1' }, 'CAMDEN, LONDON', '', 'London, NW1'],
  [{ doorNo: '12' }, '12', '12 ', ''],
  [{ instructions: ' , High St' }, 'High St', '', ''],
])('the header and the two lines of %j', (address, ...lines) => {
  expect([
    getTakeawayHeaderAddress(address),
    getAddressLine(address, 1),
    getAddressLine(address, 2),
  ]).toEqual(lines);
});

test('an order finds the saved address that it went to', () => {
  // The neighbour at number 14 comes first, so returning the first entry would fail.
  const book = [
    { ...saved, house_number: '14', id: 1 },
    { ...saved, id: 2 },
  ];
  expect(getValidAddress(ofAnOrder, book)?.id).toBe(2);
  // The same address without an id is not found, and below, a street in capitals isn't either.
  expect(getValidAddress(ofAnOrder, [saved])).toBeUndefined();
  expect(getValidAddress({ ...ofAnOrder, address1: 'HIGH ST' }, book)).toBeUndefined();
});

describe('the body of a delivery lookup', () => {
  // The round trip through JSON drops undefined keys, so the comparison sees what a body would
  // carry.
  const sent = (...given: Parameters<typeof getAddressObj>) =>
    JSON.parse(JSON.stringify(getAddressObj(...given)));

  it('names a saved address, and the fields of its kind of building', () => {
    const flat = { building_type: 'Apartment', suit_floor_door_no: '3', hotel_name: 'Grand' };
    const address = { ...saved, ...flat, id: 7, area: 'Camden', extra_meta: { pin_latitude: 1 } };
    // The id goes out under two names. `hotel_name` is missing because the building is an
    // apartment, and the area because the country has it switched off.
    expect(sent({ area: { available: false } }, 'tavola.test', address)).toEqual({
      ...saved,
      app_name: 'FRANCHISE',
      host: 'tavola.test',
      customer_address_id: 7,
      address_id: 7,
      meta_address: {
        building_type: 'Apartment',
        postcode: 'NW1',
        building_meta: { ...saved, suit_floor_door_no: '3', extra_meta: { pin_latitude: 1 } },
      },
    });
  });

  it('keeps a local id to itself, and tells the area where the country has one', () => {
    const country = { ...COUNTRY_CONFIG.gb, area: { available: true } };
    // The order's keys come out under the names of a saved address, and the local id appears
    // nowhere.
    expect(sent(country, '', { ...ofAnOrder, id: 'guest_address_1', area: 'Camden' })).toEqual({
      ...saved,
      app_name: 'FRANCHISE',
      area: 'Camden',
      meta_address: {},
    });
  });
});
