/*
 * Checks how a wallet's phone number ends up in a guest's profile, for numbers of the takeaway's
 * own country and foreign ones, with and without a calling code.
 */
import { constructGuestProfile } from './constructGuestProfile';

test.each([
  [1, 'GB', '+447400123456', '07400123456', '7400123456'],
  [1, 'GB', '0044 7400 123456', '07400123456', '7400123456'],
  [3, 'AU', '0412 345 678', '61412345678', '412345678'],
  [7, 'US', '(202) 555-0123', '12025550123', '2025550123'],
  [1, 'GB', '+33 6 12 34 56 78', '33612345678', '612345678'],
  // Without its "+" it would fit a number of the United States.
  [7, 'US', '+47 923 45 678', '4792345678', '92345678'],
])('in country %i, %s, a wallet’s "%s" is kept as %s', (id, iso, phoneNumber, phone, national) => {
  const profile = constructGuestProfile({
    profileData: {},
    phoneNumber,
    s3ConfigResponse: { country: { id, iso } },
  });
  expect([profile.phone, profile.isValidPhoneNumber]).toEqual([phone, true]);
  // Only digits are compared, so the spacing and brackets of the formatted number are free to
  // differ.
  expect(profile.formattedPhoneNumber?.replace(/\D/g, '')).toContain(national);
});

test('a neighbour’s number without its calling code is kept as it is', () => {
  const profile = constructGuestProfile({
    profileData: {},
    phoneNumber: '07400 123456',
    s3ConfigResponse: { country: { id: 2, iso: 'IE' } },
  });
  // The space goes, but the leading 0 stays and no calling code is added.
  expect(profile.phone).toBe('07400123456');
});
