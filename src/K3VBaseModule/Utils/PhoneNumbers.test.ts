/*
 * Pins down what the phone and postcode helpers return for typed and stored values. The phone
 * cases go from one normalised international form, through stripping and display, to the form that
 * is sent; the postcode cases cover formatting, checking, finding and the field's settings.
 * Countries are given as ISO codes where a numbering plan is needed, and as numeric ids where the
 * app's own rules decide.
 */
import {
  formatPhoneNo,
  getPhoneFromCountryNumber,
  getPhoneNoTableBooking,
  getPhoneNumberNormalized,
  getPhoneNumberWithCode,
  hasEnoughDigits,
  removeCountryCode,
  removePrefixFromNumber,
  separateCountryPrefix,
} from './PhoneNumbers';
import {
  extractSingleUKPostcode,
  formatPostcodeFormatUK,
  getPostCodeKeyboardType,
  getPostCodeMaxLength,
  isValidPostCode,
  validatePostcode,
} from './Postcodes';

/**
 * These must equal the ids in K3VConfig.country, which key the postcode tables.
 */
const UK = 1;
const IRELAND = 2;
const AUSTRALIA = 3;
const US = 7;

describe('phone numbers', () => {
  // "+44 (0)7700 900123" gives the digits 4407700900123; first 44 goes, then the zero. "5021 2345"
  // keeps its 502 because the whole is already a valid number in Guatemala, while "502 5021 2345"
  // loses it.
  it.each([
    ['07700 900123', 'GB', '+447700900123'],
    ['+44 (0)7700 900123', 'gb', '+447700900123'],
    ['00447700900123', 'GB', '+447700900123'],
    ['(202) 555-0123', 'US', '+12025550123'],
    ['5021 2345', 'GT', '+50250212345'],
    ['502 5021 2345', 'GT', '+50250212345'],
    ['(03) 5550 1234', 'AU', '+61355501234'],
    // Kept with the calling code of another country.
    ['33612345678', 'GB', '+33612345678'],
    [7700900123, 'GB', '+447700900123'],
    ['07700 900123', undefined, '07700900123'],
    [undefined, 'GB', ''],
  ])('normalises %s of %s', (number, iso, expected) => {
    expect(getPhoneNumberNormalized(number, iso)).toBe(expected);
  });

  // "44" is no longer than the calling code itself, so it stays instead of becoming empty.
  it.each([
    ['447700900123', '7700900123'],
    ['007700900123', '7700900123'],
    ['44', '44'],
    ['7700900123', '7700900123'],
  ])('takes the calling code or the zeros from %s', (number, expected) => {
    expect(removeCountryCode(number, 'GB')).toBe(expected);
  });

  // The national layout is made first and its zero taken off afterwards: "0355501234" becomes
  // "(03) 5550 1234", then "3 5550 1234".
  it.each([
    ['07700900123', 'GB', '7700 900123'],
    [7700900123, 'GB', '7700 900123'],
    ['(01) 234 5678', 'IE', '1 234 5678'],
    ['+353 50523456', 'IE', '505 23456'],
    ['0355501234', 'AU', '3 5550 1234'],
    ['2025550123', 'US', '(202) 555-0123'],
    ['50212345', 'GT', '5021 2345'],
    ['+49 151 23456789', 'GB', '+49 151 23456789'],
    ['+353 85 123 4567', '', '+353 85 123 4567'],
  ])('shows %s of %s as %s', (number, iso, shown) => {
    expect(separateCountryPrefix(number, iso)).toBe(shown);
  });

  it('lays a number out for its country, and leaves what it cannot read', () => {
    expect(formatPhoneNo('02079460123', 'GB')).toBe('020 7946 0123');
    expect(formatPhoneNo('02079460123', 'GB', undefined, true)).toBe('+44 20 7946 0123');
    // Text that does not parse and a region that is not supported both give the input back.
    expect(formatPhoneNo('call us', 'GB')).toBe('call us');
    expect(formatPhoneNo('02079460123', 'XX')).toBe('02079460123');
  });

  // Six digits must remain: "+44 (0)7400 12" leaves 740012 and just passes, "0000 12345" leaves
  // five and fails.
  it.each([
    ['07400 123', true],
    ['+44 (0)7400 12', true],
    ['0000 12345', false],
    ['+44 5', false],
    ['', false],
  ])('%j has enough digits: %s', (number, isEnough) => {
    expect(hasEnoughDigits(number, 'GB')).toBe(isEnough);
  });

  it('sends the form that the country asks for', () => {
    expect(getPhoneFromCountryNumber('7700 900123', UK, 'GB')).toBe('07700900123');
    expect(getPhoneFromCountryNumber('2025550123', US, 'US')).toBe('12025550123');
    // An empty field must send nothing, neither a lone "0" nor a lone "1".
    expect(getPhoneFromCountryNumber(' ', UK, 'GB')).toBe('');
    expect(getPhoneFromCountryNumber('', US, 'US')).toBe('');
    // Table bookings put a zero before Australian numbers, and the id may come as text.
    expect(getPhoneNoTableBooking('412345678', String(AUSTRALIA), 'AU')).toBe('0412345678');
    expect(getPhoneNumberWithCode({ phone_number: '7700900123', phone_code: '44' })).toBe(
      '+447700900123',
    );
    expect(removePrefixFromNumber('12025550123', US)).toBe('2025550123');
    expect(removePrefixFromNumber('0770', UK)).toBe('770');
    expect(removePrefixFromNumber('0770', UK, true)).toBe('0770');
  });
});

describe('postcodes', () => {
  // "ab12" fits the pattern but is under five characters, so it gets capitals and no space.
  it.each([
    ['sw1a1aa', 'SW1A 1AA'],
    ['m11ae', 'M1 1AE'],
    ['b338th', 'B33 8TH'],
    ['gir0aa', 'GIR 0AA'],
    ['bfpo 1', 'BFPO 1'],
    ['bfpo1234', 'BFPO 1234'],
    ['BFPO', 'BFPO'],
    ['ab12', 'AB12'],
    ['ab 12 cd', 'AB1 2CD'],
    ['xxsw1a1aaxx', 'XXSW 1A1AAXX'],
    ['hello', 'HELLO'],
    ['', ''],
  ])('formats "%s"', (typed, expected) => {
    expect(formatPostcodeFormatUK(typed)).toBe(expected);
  });

  // "90210" fails because the US has no pattern, not because of its form.
  it.each([
    ['SW1A 1AA', UK, true],
    ['sw1a1aa', UK, true],
    ['London', UK, false],
    ['D02 X285', IRELAND, true],
    ['Dublin', IRELAND, false],
    ['3000', AUSTRALIA, true],
    ['30000', AUSTRALIA, false],
    ['90210', US, false],
  ])('checks %s in country %s', (postcode, country, expected) => {
    expect(isValidPostCode(postcode, country)).toBe(expected);
  });

  it('finds one in a text, and brings what was typed into a form that the check accepts', () => {
    expect(extractSingleUKPostcode('10 Downing St, sw1a 2aa London')).toBe('SW1A 2AA');
    expect(extractSingleUKPostcode('nowhere')).toBeNull();
    expect(isValidPostCode(validatePostcode(' gir0aa ', UK), UK)).toBe(true);
  });

  it('sets the field up for the country', () => {
    const field = (id: number) => getPostCodeKeyboardType({ country: { id } });
    expect(field(US)).toEqual({ keyboardType: 'numeric', autoCapitalize: 'none' });
    expect(field(UK)).toEqual({ keyboardType: 'visible-password' });
    // The autocomplete picker wins over the numeric keyboard of the US.
    const picker = { country: { id: US }, post_code: { type: 'autocomplete' } };
    expect(getPostCodeKeyboardType(picker)).toEqual({
      keyboardType: 'default',
      autoCapitalize: 'words',
    });
    expect(getPostCodeMaxLength(99)).toBe(10);
  });
});
