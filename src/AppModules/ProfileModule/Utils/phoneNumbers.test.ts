/*
 * Pins how phone numbers are read, stored, shown and compared, and how the profile form uses them.
 * The tables run from a kept number to its display, from a typed number to its kept form, and from
 * pasted text to the plain field. The last group checks that a form counts as changed only when
 * its number really differs.
 */
import { extractPhoneNumber } from './extractPhoneNumber';
import {
  getCountryISO,
  getGoogleNormalizedNumber,
  getMobileNumberWithFormat,
  getNumberTypeForOTP,
  getPhoneAndCountryCodeForFullNumber,
  getValidNumber,
} from './phoneNumbers';
import { isFieldValuesChanged, type ProfileForm, validateProfileStates } from './profileForm';
import { typedPhone } from './typedPhone';

// The first row's leading zero becomes 44, so "07400123456" is parsed as "+447400123456" and shown
// as 7400123456. The fourth joins 353 and 851234567 before parsing.
it.each([
  [{ phone: '07400123456' }, '7400123456', 'GB', true],
  [{ phone: '447400123456' }, '7400123456', 'GB', true],
  [{ phone: '353851234567' }, '851234567', 'IE', true],
  [{ phone_number: '851234567', phone_code: 353 }, '851234567', 'IE', true],
  [{ phone: '07797712345' }, '7797712345', 'JE', true],
  // Its owner must know it again, though it is none.
  [{ phone: '07700900123' }, '7700900123', undefined, false],
  [{ phone: '12' }, '12', undefined, false],
  [{ phone: null }, undefined, undefined, false],
])('reads the number of %j', (profile, formattedPhoneNumber, phoneCountryCode, isValid) => {
  expect(extractPhoneNumber(profile)).toEqual({
    formattedPhoneNumber,
    phoneCountryCode,
    isValidPhoneNumber: isValid,
  });
});

// British numbers get one trunk zero whatever was typed, others their calling code, with a zero
// before it only on request. "07400 123456" has no "+", so it can't be parsed without a region and
// is only normalized.
it.each([
  ['+44 7400 123456', false, '07400123456'],
  ['+44 07400 123456', false, '07400123456'],
  ['+353 85 123 4567', false, '353851234567'],
  ['+353 85 123 4567', true, '0353851234567'],
  ['07400 123456', false, '07400123456'],
  ['', false, ''],
])('keeps %s (zero: %s) as %s', (number, keepZero, kept) => {
  expect(getGoogleNormalizedNumber(number, keepZero)).toBe(kept);
});

// Text around a single number is dropped, while a text with two numbers yields undefined.
it.each([
  ['(+44) 7400 123456', 'GB', '+447400123456'],
  ['Tel: +49 151 23456789', 'GB', '+4915123456789'],
  ['001 (202) 555-0123', 'US', '0012025550123'],
  ['07400 123456 or 01904 123456', 'GB', undefined],
])('pasted as %s in %s, the plain field holds %s', (text, countryIso, held) => {
  expect(typedPhone(text, '', { countryIso, phoneNumberValidation: true })).toBe(held);
});

it('knows a number by its country', () => {
  expect([getCountryISO('07400123456', 'IE'), getCountryISO('', 'IE')]).toEqual(['GB', 'IE']);
  expect(getMobileNumberWithFormat('07400123456', 'GB')).toBe('07400 123456');
  expect(getMobileNumberWithFormat('07400123456', 'IE')).toBe('+44 7400 123456');
  // The leading zero turns into +44 before the region is looked at, so "IE" doesn't make this an
  // Irish number.
  expect(getValidNumber('07400123456', 'IE')).toBe('+44 7400 123456');
  expect(getPhoneAndCountryCodeForFullNumber('447400123456', 'IE')).toEqual({
    phone: '7400123456',
    countryCode: '44',
    countryISO: 'GB',
  });
  // Two fixed lines get a call; a text that can't be parsed has no type and falls to SMS.
  const ways = ['+442079460123', '+447400123456', '+35312345678', 'no number'];
  expect(ways.map((number) => getNumberTypeForOTP(number, 'GB'))).toEqual([
    'CALL',
    'SMS',
    'CALL',
    'SMS',
  ]);
});

describe('the profile form', () => {
  // The lower-case "jo" is capitalised before it is compared with "Jo", so the phone alone decides
  // the rows below.
  const profileResponse = { first_name: 'jo', last_name: 'Marsh', email: 'jo@a.test' };
  const typed = { firstName: 'Jo', lastName: 'Marsh', emailId: 'jo@a.test' };
  const form = (phone: string) => ({ ...typed, phone }) as ProfileForm;

  // Spacing and prefix don't count as a change, but a different last digit does.
  it.each([
    [true, '07400123456', '+44 7400 123456', false],
    [true, '353851234567', '+353 85 123 4567', false],
    [true, '07400123456', '+44 7400 123457', true],
    [false, '07400123456', '7400 123456', false],
    [false, '07400123456', '7400 123457', true],
  ])('v2: %s, saved %s, typed %s, changed: %s', (phoneNumberV2, phone, text, isChanged) => {
    const context = {
      phoneNumberV2,
      countryIso: 'GB',
      profileResponse: { ...profileResponse, phone },
    };
    expect(isFieldValuesChanged(context, form(text))).toBe(isChanged);
  });

  it('marks what is wrong', () => {
    const context = { phoneNumberValidation: true, countryIso: 'GB' };
    // "J" is wrong without being empty, whereas the empty last name raises both of its flags.
    const values = { firstName: 'J', lastName: '', phone: '0740012', emailId: 'jo@a' };
    expect(validateProfileStates(values, context)).toEqual({
      showEmptyFirstNameError: false,
      inValidFirstName: true,
      showEmptyLastNameError: true,
      inValidLastName: true,
      showValidPhoneError: true,
      showValidEmailIdError: true,
    });
    expect(validateProfileStates(form('07400 123456'), context)).toMatchObject({
      showValidPhoneError: false,
    });
  });
});
