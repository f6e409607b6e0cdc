/*
 * Pins the texts made from an address for the geocoder, the form, the delivery line and the
 * building details, together with the search input and the filling of templates. The expected
 * strings are exact, down to trailing blanks. `form` and `saved` share a street but differ in key
 * names, number and postcode, so a result shows which of them was read.
 */
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import {
  addressBuildingTypeFormat,
  formattedAddressObj,
  getExisitngAddressDataWithFormat,
  getValidAddress,
  searchTakeawayAddressFormat,
} from './addressTexts';
import { getFilteredSavedAddress, handlePostCodeSearch } from './searchInput';
import { cloneObject, replaceAddressObj } from './templates';

// Mocked so that the complaints can be counted.
jest.mock('#/K3VBaseModule/Messages/FlashMessages', () => ({ showErrorMessage: jest.fn() }));

const street = { address_line1: 'High Street', address_line2: 'York' };
const form = { ...street, doorNo: '12', postCode: 'YO1 7HH' };
const saved = { ...street, house_number: '14', postcode: 'YO1 9TT' };

// In the third row both sets of keys are present, and the form's number and postcode win over the
// saved ones.
test.each([
  [form, '12, High Street, York, YO1 7HH'],
  [saved, '14, High Street, York, YO1 9TT'],
  [{ ...saved, ...form, flat: 'A' }, '12, A, High Street, York, YO1 7HH'],
  [street, 'High Street, York'],
])('the geocoder is asked for %j with its number and postcode', (address, line) => {
  expect(getValidAddress(address)).toBe(line);
});

test('a form shows its postcode once that is valid', () => {
  // With the UK check on, 'YO' is left out; with it off, the given pattern decides, and '28801'
  // fits five digits.
  expect(formattedAddressObj(form, true)).toBe('12, High Street, York, YO1 7HH');
  expect(formattedAddressObj({ ...form, postCode: 'YO' }, true)).toBe('12, High Street, York');
  expect(formattedAddressObj({ postCode: '28801' }, false, '\\d{5}')).toBe('28801');
});

// The short form leaves the flat out. A flat of more than ten characters is cut and followed by a
// blank instead of a comma.
test.each([
  [{ ...saved, flat: 'A' }, true, '14 High Street, YO1 9TT'],
  [{ ...saved, flat: 'A' }, false, '14 A, High Street, YO1 9TT'],
  [{ ...form, flat: 'Flat 12 North' }, false, '12 Flat 12 No... High Street, YO1 7HH'],
  [{ houseno: '3', postcode: 'YO1' }, true, '3 YO1'],
])('delivering to %j', (address, isShort, line) => {
  expect(searchTakeawayAddressFormat(address, isShort)).toBe(line);
});

// 'Acme' brings its own comma and blank, and the label adds another blank, hence the two at the
// end. 'Others' gets no label, and a house without details gives undefined.
test.each([
  [{ building_type: 'Office', business_name: 'Acme' }, 'Office : Acme,  '],
  [{ building_type: 'Hotel', hotel_name: 'Grand', room_floor: '12' }, 'Hotel : Grand, 12 '],
  [
    { building_type: 'Apartment', apartment_name: 'Oak', suit_floor_door_no: '3', entry_code: '9' },
    'Apartment : Oak, 3\nEntry code: 9 ',
  ],
  [{ building_type: 'Others', building_name: 'Mill', apt_suit_floor_door_no: '2' }, 'Mill , 2'],
  [{ entry_code: '9' }, 'Entry code: 9'],
  [{ building_type: 'House' }, undefined],
])('the building of %j', (address, line) => {
  expect(addressBuildingTypeFormat(address)).toBe(line);
  // The digit 9 occurs in these rows as an entry code and nowhere else, so its absence shows that
  // the code was left out.
  expect(addressBuildingTypeFormat(address, false) ?? '').not.toContain('9');
});

test('the building is named in the customer’s language', async () => {
  LOCALIZATION_STRINGS.setLanguage('es');
  await LOCALIZATION_STRINGS.loadLanguage('es');
  const address = { building_type: 'Apartment', suit_floor_door_no: '3' };
  expect(addressBuildingTypeFormat(address)).toBe('Apartamento : 3 ');
  // The strings object is shared, so later tests would otherwise run in Spanish.
  LOCALIZATION_STRINGS.setLanguage('en');
});

test('the address of an older order', () => {
  const order = { houseno: '3', flat: 'A', address1: 'Mill Lane', postcode: 'YO1' };
  expect(getExisitngAddressDataWithFormat(order)).toBe('3 A, Mill Lane YO1');
});

// The number is how many error messages are expected. A postcode at the end of a longer address is
// picked out; 'high street' holds none, so it is cut and complained about.
test.each([
  ['  yo1-7hh', 'YO1 7HH', 0],
  ['   ', '', 0],
  ['12 High St, yo1 7hh', 'YO1 7HH', 0],
  ['YO10 5DD ', 'YO10 5DD', 0],
  ['YO10 5DED', 'YO10 5DED', 0],
  ['high street', 'HIGH STR', 1],
])('typing "%s" into the postcode field leaves "%s"', (typed, left, complaints) => {
  // Without this the calls of earlier rows would add up.
  jest.clearAllMocks();
  expect(handlePostCodeSearch(typed)).toBe(left);
  expect(showErrorMessage).toHaveBeenCalledTimes(complaints);
});

// '14high s' runs from the house number into the street, and a straight apostrophe finds a curly
// one. An empty search gives null, not an empty list.
test('saved addresses are filtered without regard to case, blanks and accents', () => {
  const abroad = { ...saved, address_line1: 'O’Connell Allée' };
  expect(getFilteredSavedAddress([form, saved, abroad], '14high s')).toEqual([saved]);
  expect(getFilteredSavedAddress([form, saved, abroad], "o'connell allee ")).toEqual([abroad]);
  expect(getFilteredSavedAddress([form, saved], '')).toBeNull();
});

test('a copy of a template is filled, and a placeholder without a value stays', () => {
  const template = { title: `Hi $\{ name }`, rows: [`$\{name} and $\{other}`, 3] };
  const copy = cloneObject(template);
  // The result is keyed by path and holds what a placeholder became, not the whole text; with two
  // in one row the later one stands.
  expect(replaceAddressObj(copy, { name: 'Ann' })).toEqual({ title: 'Ann', 'rows.0': `$\{other}` });
  expect(copy).toEqual({ title: 'Hi Ann', rows: [`Ann and $\{other}`, 3] });
  // The nested row is unchanged too, so the copy must be deep.
  expect(template.rows[0]).toContain('name');
});
