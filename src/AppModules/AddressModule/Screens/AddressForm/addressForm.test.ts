/*
 * Tests the form's pure functions without a screen or a store. Each case opens a form from what
 * the route and the store would give, changes it by typing or by `follow`, and then looks at its
 * values, its faults or the address to save. The fields come from the app's own configuration
 * constants, so a change there can alter the results here.
 */
import { ADDITIONAL_INFO, ADDRESS_COMMON_FIELDS, address_2_0 } from '../../AddressConfigConstants';
import type { AddressRecord } from '../../AddressModels';
import {
  changeField,
  changeInstructions,
  chooseBuilding,
  type Form,
  type FormParams,
  fieldsOf,
  follow,
  type Given,
  isUnchanged,
  openForm,
} from './addressForm';
import { addressToSave, errorsAtSave } from './addressToSave';
import { asKept } from './asKept';
import { keysOf, selectFieldMap } from './fields';

/**
 * `resultFunc` is the selector's last step, called here on the constants, so no store state is
 * needed.
 */
const fieldMap = selectFieldMap.resultFunc(
  address_2_0.dynamic_fields,
  ADDITIONAL_INFO,
  ADDRESS_COMMON_FIELDS,
);

const MARYGATE = {
  house_number: '12',
  address_line1: 'Marygate',
  address_line2: 'York',
  postcode: 'YO30 7BH',
  latitude: 53.962,
  longitude: -1.089,
  place_id: 'marygate',
};
/**
 * Has no postcode and no town line, so a form that is filled from it begins as partial.
 */
const MEWS = { address_line1: 'Cocoa Mews', latitude: 53.97, longitude: -1.07, place_id: 'mews' };
const SAVED = { ...MARYGATE, id: 7, building_type: 'House', label: 'Home' };

const given = (params: FormParams, addressFromLocation: AddressRecord | null = null): Given => ({
  params,
  addressFromLocation,
  fieldMap,
  isUK: true,
});

/**
 * Chooses the building after opening, as a user would. The prefill runs again then, now that there
 * are fields to fill.
 */
const opened = (building: string, ...inputs: Parameters<typeof given>) =>
  chooseBuilding(openForm(given(...inputs)), building);

const typed = (form: Form, texts: Record<string, string>) =>
  Object.entries(texts).reduce((held, [key, text]) => {
    // Fields are found through any of their keys, and looked up in the form as it stands after the
    // text before.
    const field = fieldsOf(held)?.find((one) => keysOf(one).includes(key));
    if (!field) throw new Error(`The form has no ${key}`);
    return changeField(held, field, text);
  }, form);

/**
 * Saves by way of `asKept`, because the form itself holds the texts as they were typed.
 */
const saved = (form: Form, suggested?: AddressRecord) =>
  addressToSave(asKept(form), {
    line: 'the line',
    flatExclude: address_2_0.flatExclude,
    suggested,
  });

/**
 * Lists only the keys that are marked bad, in the order of the form's fields.
 */
const faultsOf = (form: Form) =>
  Object.entries(errorsAtSave(asKept(form))).flatMap(([key, isBad]) => (isBad ? [key] : []));

test('an apartment is saved with its place, and with a flat line that has no gaps or door code', () => {
  const form = typed(opened('Apartment', { viewType: 'add' }, MARYGATE), {
    apartment_name: ' Oak Court',
    building_name: 'Block #2',
    entry_code: '2580',
  });
  expect(faultsOf(form)).toEqual([]);
  // `flat` loses the # and the blank in front, and leaves out the door code, which is still saved
  // under its own key.
  expect(saved(form)).toMatchObject({
    ...MARYGATE,
    building_type: 'Apartment',
    flat: 'Oak Court, Block 2',
    entry_code: '2580',
    location_accuracy: 'APPROXIMATE',
    extra_meta: { userChangedAddressFields: { 'uf-apartment_name': 'Oak Court' } },
  });
  // Whether an address began as partial is settled when the building is chosen, before anything is
  // typed.
  expect(saved(form)).not.toHaveProperty('isInitialAddressPartial');
});

test('an entry by hand is saved without a position, unless the user goes on with the one that was found', () => {
  // `placeOf` gives nothing for an entry by hand, so MEWS fills no field. The postcode gets its
  // capitals and its blank while it is typed.
  const form = typed(opened('House', { isManual: true }, MEWS), { postcode: 'yo19ta' });
  expect(form.values).toMatchObject({ postcode: 'YO1 9TA', address_line1: '' });
  // The form opened empty and counts as partial from then on, whatever is typed later.
  expect(saved(form)).toMatchObject({ isInitialAddressPartial: true, formed_address: 'the line' });
  for (const key of ['latitude', 'longitude', 'place_id'])
    expect(saved(form)).not.toHaveProperty(key);

  // A suggestion brings its own position and place id, and takes the place of the mark for a
  // partial address.
  const proceeded = saved(form, MARYGATE);
  expect(proceeded).toMatchObject({
    latitude: MARYGATE.latitude,
    place_id: 'marygate',
    extra_meta: { procced_address_invalid_Address_popup: true },
  });
  expect(proceeded).not.toHaveProperty('isInitialAddressPartial');
});

test('a gap or a bad postcode blocks a save; a bad pattern only shows while typing', () => {
  const form = typed(opened('House', {}, MEWS), { house_number: '0', postcode: 'YO1' });
  // The town line is missing too, but nobody typed in it, so it shows no error yet.
  expect(form.errors).toEqual({ house_number: true, postcode: true });
  // The house number "0" fails its pattern only. At save it counts as filled in, while the empty
  // town line now blocks.
  expect(faultsOf(form)).toEqual(['address_line2', 'postcode']);
});

/**
 * Takes 2 to 45 letters or digits at the end of the text, so a blank or a full stop behind them is
 * enough to miss it.
 */
const FOUR_DIGITS = '[a-zA-Z0-9]{2,45}$';
const EIRCODE = '[A-Z][0-9]{2} [A-Z0-9]{4}';

test.each([
  ['a blank that a keyboard puts behind a word', FOUR_DIGITS, '3220 ', '3220'],
  ['the full stop for two blanks', FOUR_DIGITS, '3220. ', '3220'],
  ['blanks between the digits', FOUR_DIGITS, '32 20', '3220'],
  ['small letters', EIRCODE, 't12  x70a', 'T12 X70A'],
])('a postcode abroad is taken with %s', (_, postcodePattern, postcode, kept) => {
  // With `isUK` false the typed postcode isn't reshaped in the field. `asKept` brings it into the
  // shape of the pattern.
  const abroad = { ...given({ isManual: true }), isUK: false, postcodePattern };
  const form = typed(chooseBuilding(openForm(abroad), 'House'), {
    house_number: '12 ',
    address_line1: 'Bay  Road ',
    address_line2: ' Geelong ',
    postcode,
  });
  expect(Object.values(form.errors)).not.toContain(true);
  // The field must still show exactly what the keyboard gave, while the saved address below has
  // the tidy text.
  expect(form.values.postcode).toBe(postcode);
  expect(faultsOf(form)).toEqual([]);
  expect(saved(form)).toMatchObject({
    house_number: '12',
    address_line1: 'Bay Road',
    address_line2: 'Geelong',
    postcode: kept,
  });
});

test('a note for the driver shows as it was typed, and is saved as it can be sent', () => {
  const data = { ...SAVED, delivery_instructions: 'Ring twice' };
  const edited = (note: string) =>
    changeInstructions(openForm(given({ viewType: 'edit', data })), note);
  // The form's own value keeps the accents, the long dash and the double blank. Only `asKept`
  // changes them.
  expect(edited('Timbre  roto – ¡llámame!').values.delivery_instructions).toContain('¡llámame!');
  expect(saved(edited('Timbre  roto – ¡llámame!'))).toMatchObject({
    delivery_instructions: 'Timbre roto - llamame!',
  });
  // Once tidied, the note equals the original "Ring twice", so there is nothing new to save.
  expect(isUnchanged(asKept(edited('Ring  twice ')))).toBe(true);
});

test('a note that can’t be sent blocks a save, unless somebody else’s stands there', () => {
  const delivery_instructions = '请敲门 please';
  const data = { ...SAVED, delivery_instructions };
  const form = openForm(given({ viewType: 'edit', data }));
  // The first note differs from the original by its "!" and is held back. The second was typed as
  // well, but equals the original and passes.
  const faults = [`${delivery_instructions}!`, delivery_instructions].map((note) =>
    faultsOf(changeInstructions(form, note)),
  );
  expect(faults).toEqual([['delivery_instructions'], []]);
});

test.each([
  ['no place', null],
  ['the place of an earlier search', { ...MEWS, additional_info: 'Behind the works' }],
])(
  'a place that comes late fills what was not typed, in a form that opened with %s',
  (_, first) => {
    // Both calls share this object, so `follow` sees no new data and takes the path for a late
    // place.
    const params = { data: { place_id: 'marygate' } };
    const early = typed(opened('House', params, first), { house_number: '12a' });
    // "12a" was typed and wins over the "12" that the place brings.
    const address = saved(follow(early, given(params, MARYGATE)));
    expect(address).toMatchObject({ ...MARYGATE, house_number: '12a', additional_info: '' });
    expect(address).not.toHaveProperty('isInitialAddressPartial');
  },
);

describe('an edited address', () => {
  const params = { viewType: 'edit', data: SAVED };
  const form = openForm(given(params));

  test('can be saved once it differs, also after a visit to the pin that moved nothing', () => {
    // Prefilling adds empty texts for keys that the saved address lacks, and these don't count as
    // a change.
    expect(isUnchanged(form)).toBe(true);
    const changed = typed(form, { label: 'Office' });
    // The pin screen returns the form's own values as `data`. The comparison still runs against
    // SAVED, so "Office" differs from "Home".
    const back = follow(changed, given({ viewType: 'edit', data: changed.values }));
    expect(isUnchanged(back)).toBe(false);
  });

  test('takes no notice of a place that nobody chose for it', () => {
    // The address has an id and the edit link wasn't used, so `follow` passes over MEWS.
    expect(follow(form, given(params, MEWS)).values).toEqual(form.values);
  });

  test('keeps nothing of its old place when the edit link brings a slow new one', () => {
    // Carries no building type. `isEditedAddress` keeps `placeOf` from taking it for an old
    // address that ignores places.
    const data = { id: 7, isEditedAddress: true };
    const returned = { viewType: 'edit', data, isEditFormattedAddress: true };
    // The new data empties the old position at once, before the new place is known.
    const waiting = follow(form, given(returned));
    expect(saved(waiting)).not.toHaveProperty('latitude');

    // `returned` is the same object as before, so this counts as a late place: the typed "3"
    // stays, and MEWS fills the rest.
    const filled = follow(typed(waiting, { house_number: '3' }), given(returned, MEWS));
    expect(saved(filled)).toMatchObject({
      ...MEWS,
      house_number: '3',
      postcode: '',
      label: '',
      isInitialAddressPartial: true,
    });
  });
});

test('the pin moves the address and leaves what was typed', () => {
  const form = typed(opened('House', {}, MARYGATE), { additional_info: 'Green door' });
  const geoLocation = { latitude: 53.9625, longitude: -1.0885 };
  // `form.values` is new data, but MARYGATE has already filled this form, so nothing is refilled
  // and only the pin's position is laid over the values.
  const params = { data: form.values, geoLocation, location_accuracy: 'PRECISE' };
  expect(saved(follow(form, given(params, MARYGATE)))).toMatchObject({
    ...geoLocation,
    additional_info: 'Green door',
    location_accuracy: 'PRECISE',
    extra_meta: { geoPinMoved: geoLocation },
  });
});

test('a country with one building type has it chosen', () => {
  // With a single key in the map, opening alone chooses the building and gives its fields their
  // empty texts.
  const form = openForm({ ...given({}, MARYGATE), fieldMap: { Hotel: fieldMap.Hotel } });
  expect(form.values).toMatchObject({ building_type: 'Hotel', hotel_name: '' });
});
