/*
 * Pins down where the rules of address fields and the defaults of a country come from. The first
 * tests hand over whole records and follow the fallback from the record to the built-in one of its
 * flag and on to the UK's. Later ones pass a single value with a country key, or an id. The tests
 * on builds load the module again under another region, since a missing id is answered by the
 * build's own country.
 */
import { COUNTRY_CONFIG } from '#/K3VBaseModule/Config/CountryConfig';
import type { CountryRecord } from '#/K3VBaseModule/Config/CountryModels';
import { loadBuild } from '#/testing/loadBuild';
import * as Fields from './CountryFields';
import { validateRegex } from './Guards';

/**
 * Has a flag but no field rules, so what is read through it comes from the built-in Spanish
 * record.
 */
const SPANISH: CountryRecord = { country: { flag: 'es', name: 'Spain' } };

describe('the rule of a field', () => {
  it('comes from the country’s record, then the built-in one of its flag, then the UK’s', () => {
    const own: CountryRecord = { ...SPANISH, area: { name: 'Region', available: true } };
    expect(Fields.addressLabel(own, 'area')).toBe('Region');
    expect(Fields.addressLabel(SPANISH, 'area')).toBe('Area');
    expect(Fields.addressVisible(SPANISH, 'area')).toBe(true);
    // No built-in record has the flag xx, so the UK's answers, in which the area is not available.
    expect(Fields.addressVisible({ country: { flag: 'xx' } }, 'area')).toBe(false);
    expect(Fields.addressVisible(null, 'area')).toBe(false);
    expect(Fields.addressMaxLength(SPANISH, 'post_code')).toBe(10);
  });

  // A length that gives no number above zero becomes 100 as a maximum, and as a minimum leaves the
  // field optional.
  it.each([
    ['0', 100, false],
    ['abc', 100, false],
    ['12', 12, true],
    [12, 12, true],
  ])('reads the length %p', (length, expected, isRequired) => {
    const record: CountryRecord = { flat: { max_length: length, min_length: length } };
    expect(Fields.addressMaxLength(record, 'flat')).toBe(expected);
    expect(Fields.addressRequired(record, 'flat')).toBe(isRequired);
  });

  it('names the field in its messages, and never shows the placeholder', () => {
    expect(Fields.addressInvalidMessage(null, 'area', 'en-gb')).toBe('The State format is invalid');
    expect(Fields.addressInvalidMessage(null, 'phone', 'en-gb')).not.toContain(':attribute');
    expect(Fields.addressEmptyMessage(null, 'area')).toMatch(/State$/);
  });

  // Zeros alone are no house number, but a zero with a letter is, and so is a range.
  it.each([
    ['0', false],
    ['000', false],
    ['0.0', false],
    ['0A', true],
    ['12-14', true],
  ])('tells whether %s is a house number', (number, expected) => {
    expect(validateRegex(COUNTRY_CONFIG.gb.house_number?.reg_ex, number)).toBe(expected);
    expect(validateRegex(COUNTRY_CONFIG.in.house_number?.reg_ex, number)).toBe(expected);
  });
});

describe('a given value, or the country’s', () => {
  // The UK's 11 gives 10, and a given 15 gives 14. A given '0' is not replaced by the UK's length
  // but by 100, hence 99. With a shortest length of 8, the 7 that 8 would give is raised to 8.
  it('takes the phone’s length less one', () => {
    expect(Fields.getPhoneMaxLength(undefined, 'gb')).toBe(10);
    expect(Fields.getPhoneMaxLength(15)).toBe(14);
    expect(Fields.getPhoneMaxLength('0')).toBe(99);
    expect(Fields.getPhoneMaxLength(8, 'gt', 8)).toBe(8);
  });

  // For an unknown key getSearchType stays undefined, while the yes-or-no checks fall back to the
  // UK.
  it('knows how a country searches', () => {
    expect(Fields.getSearchType(undefined, 'xx')).toBeUndefined();
    expect(Fields.isPostCodeSearch(undefined, 'xx')).toBe(true);
    expect(Fields.isAddressSearch(undefined, 'ie')).toBe(true);
    expect(Fields.isPostCodeSearch('address', 'gb')).toBe(false);
  });

  it('knows the currency', () => {
    expect(Fields.userCurrency(undefined, 'ie')).toBe('€');
    expect(Fields.userCurrency('null', 'xx')).toBe('£');
    expect(Fields.userCurrency('Q', 'gb')).toBe('Q');
  });
});

it.each([
  ['GB', 'isUKApp'],
  ['uk', 'isUKApp'],
  ['1', 'isUKApp'],
  ['IE', 'isIrelandApp'],
  ['US', 'isUSApp'],
  ['MX', undefined],
  ['', 'isUKApp'],
])('without an id, a build for "%s" is in its own country', (DEFAULT_REGION, own) => {
  // The keys must be set before the module is required; the Fields imported at the top belongs to
  // the ordinary build.
  loadBuild({ kind: 'site', keys: { DEFAULT_REGION } });
  const fields = jest.requireActual<typeof Fields>('./CountryFields');
  const checks = ['isUKApp', 'isIrelandApp', 'isUSApp'] as const;
  expect(checks.find((isOwn) => fields[isOwn](null))).toBe(own);
});

// The checks turn '7' into a number first. The date format is looked up by strict equality, so 7
// finds its entry and '7' gets the default pattern.
it('tells countries by their id, which may be text; without one it is the UK', () => {
  expect(Fields.isUSApp('7')).toBe(true);
  expect(Fields.isUKApp()).toBe(true);
  expect(Fields.getCountryFromDeepLinkPath('yumvia.ie.test')).toBe(2);
  expect(Fields.getCountryFromDeepLinkPath('elsewhere')).toBe(1);
  expect(Fields.getDateFormatBasedOnCountry(7)).toBe('MM-DD-YYYY');
  expect(Fields.getDateFormatBasedOnCountry('7')).toBe('ddd DD MMM');
});

// The full stop and the capitals don't matter when the postcode text is recognised.
it('words the search box in the app’s language', () => {
  expect(Fields.getPlaceholderText('Enter your Postcode.', 'fr')).toBe('Enter your postcode');
  expect(Fields.getPlaceholderText('Enter Your Area', 'en')).toBe('Enter Your Area');
  expect(Fields.getPlaceholderText('Enter Your Area', 'fr')).toBe('Enter your area');
  expect(Fields.countLeadingZeros('+ 00 7700')).toBe(2);
});
