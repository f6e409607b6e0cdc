/*
 * Pins the checks a form passes before it is saved: which errors it raises, whether an address is
 * complete, whether something changed and how the review treats a suggestion. `form` and `saved`
 * hold the same address under different key names, so differences in the results come from the
 * fields that a row changes or from its context.
 */
import { REVERSE_LOOKUP_ADDRESS_FORM_MAPPING_KEYS as KEYS } from '../AddressConfigConstants';
import {
  checkSameAddressObj,
  getDeliveryAddressSortByLatestUpdate,
  hasChanges,
  matchAddressForm,
} from './addressComparison';
import { validAddress, validateStates } from './addressValidation';
import { cleanUpFaltFiledsValue, isValidPostCodeCheck, iterateMultipleValue } from './formFields';

const street = { address_line1: 'High Street', address_line2: 'York' };
const form = { ...street, doorNo: '12', postCode: 'YO1 7HH' };
const saved = { ...street, house_number: '12', postcode: 'YO1 7HH' };
const withArea = { s3ConfigResponse: { area: { available: true } } };
const picksArea = { s3ConfigResponse: { post_code: { type: 'autocomplete' } } };

// An area is demanded just where the country has one. Where the postcode is picked from
// suggestions, an empty one raises two errors, and one found among the suggestions raises none.
test.each([
  [{}, {}, 'EmptyDoorNumber EmptyPostcode EmptyAddress EmptyCity'],
  [form, {}, ''],
  [form, withArea, 'EmptyArea'],
  [{ ...form, postCode: '' }, picksArea, 'EmptyPostcode InvalidPostCode'],
  [form, { ...picksArea, fussySearchSuggestions: ['YO1 7HH'] }, ''],
])('what is wrong with %j in %j', (state, context, errors) => {
  // Strips the flag names, so `showEmptyAreaError` would read 'EmptyArea'. The errors are joined
  // in the order of the returned keys, which the expected texts follow.
  const raised = Object.entries(validateStates(state, context)).filter(([, isSet]) => isSet);
  expect(raised.map(([flag]) => flag.replace(/show|Error/g, '')).join(' ')).toBe(errors);
});

// Coordinates of 0 count as present; missing ones matter just when they are required.
test.each([
  [{ ...saved, latitude: 0, longitude: 0 }, {}, true, true],
  [saved, {}, true, false],
  [saved, {}, false, true],
  [{ ...saved, house_number: '' }, {}, false, false],
  [saved, withArea, false, false],
])('whether %j is complete', (address, context, needsCoordinates, isValid) => {
  expect(validAddress(address, context, needsCoordinates)).toBe(isValid);
});

// An area alone is no change where the country doesn't show it. In the add view filled fields
// suffice though they equal the saved ones, and in the edit view an empty flat differs from a
// missing one.
test.each([
  [null, { area: 'Yorks' }, 'add', false],
  [saved, form, 'add', true],
  [saved, { ...form, area: 'Yorks' }, 'edit', false],
  [saved, { ...form, flat: '' }, 'edit', true],
])('whether there is something to save: %#', (address, state, view, isChanged) => {
  expect(hasChanges(address, state, view, {})).toBe(isChanged);
});

test('the review minds the postcode alone, and not how it is written', () => {
  const suggested = { ...saved, house_number: '14', postcode: 'YO1 9TT' };
  // Both postcodes reduce to 'yo17hh', and the missing street isn't compared.
  expect(checkSameAddressObj(saved, { postcode: 'yo17hh' }, KEYS)).toBe(true);
  expect(checkSameAddressObj(saved, suggested, KEYS)).toBe(false);
  expect(checkSameAddressObj(saved, saved, null)).toBe(false);
  // The house number changes from 12 to 14 without a mismatch, as the keys to compare leave it
  // out.
  expect(matchAddressForm(saved, suggested, KEYS)).toEqual([
    { value: '14', mismatch: false },
    { value: 'High Street', mismatch: false },
    { value: 'York', mismatch: false },
    { value: 'YO1 9TT', mismatch: true },
  ]);
});

test('the address that was changed last', () => {
  // The ids are the indexes. 2 and 3 share the latest time, and the stable sort keeps 2 in front;
  // a missing date counts as 0 and goes last.
  const days = [undefined, '2026-01-09 10:00:00', '2026-01-10 09:00:00', '2026-01-10 09:00:00'];
  const addresses = days.map((updated_at, id) => ({ id, updated_at }));
  expect(getDeliveryAddressSortByLatestUpdate(addresses)?.id).toBe(2);
});

test('single fields', () => {
  expect(isValidPostCodeCheck('yo1-7hh', null, true)).toBe(true);
  expect(isValidPostCodeCheck('yo1', null, true)).toBe(false);
  expect(isValidPostCodeCheck('2880', '\\d{5}', false)).toBe(false);
  expect(cleanUpFaltFiledsValue('Oak’s (A) 1-2, B&B: x/y\\z.')).toBe('Oaks A 1-2, B&B: x/y\\z.');
  expect(cleanUpFaltFiledsValue('Edificio Águila – 3º')).toBe('Edificio Aguila - 3o');
  // The answer is the name of a field, not its value: null is passed over, but an empty text is
  // accepted.
  expect(iterateMultipleValue({ type: ['a', 'b', 'c'] }, { a: null, b: '', c: '1' })).toBe('b');
});
