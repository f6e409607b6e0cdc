import { headersWithoutSecrets, urlWithoutSecrets, withoutSecrets } from './redact';

it.each([
  [{ email: 'a@b.co', password: 'x', confirm_password: 'x' }, { email: 'a@b.co' }],
  [{ refresh_token: 'x', verifyToken: 'x', token_type: 'Bearer' }, { token_type: 'Bearer' }],
  [{ card: { card_number: 'x', cvv: 'x', name: 'Ann' } }, { card: { name: 'Ann' } }],
  [[{ phone: '07', otp: 'x' }], [{ phone: '07' }]],
  ['{"otp":"x","phone":"07"}', '{"phone":"07"}'],
  [
    { url: '/login?api_token=x&page=2', headers: { 'api-token': 'x', deviceInfo: 'x', store: 7 } },
    { url: '/login?api_token=&page=2', headers: { store: 7 } },
  ],
  [{ gift_card: { cardCode: 'x', cardRefId: 'x', amount: 5 } }, { gift_card: { amount: 5 } }],
  [{ type: 'applepay', token_data: { data: 'x' } }, { type: 'applepay' }],
  [{ 'g-recaptcha-response': 'x', captchaResponse: 'x', recaptchaToken: 'x' }, {}],
  [
    { short_code: 'x', postcode: 'ST1', code: 4011 },
    { postcode: 'ST1', code: 4011 },
  ],
  ['cvv=123&payment=CARD&card%5Bcvv%5D=123', 'cvv=&payment=CARD&card%5Bcvv%5D='],
  ['back=/link?token=x&page=2', 'back=/link?token=&page=2'],
  ['https://a.test/reset-password/x?page=2', 'https://a.test/reset-password/?page=2'],
  ['/consumer/social/login', '/consumer/social/login'],
  [null, null],
])('takes out of %j what could open an account', (given, logged) => {
  expect(withoutSecrets(given)).toEqual(logged);
});

it('knows secrets in headers and addresses by any spelling', () => {
  expect(headersWithoutSecrets({ authorization: 'x', locale: 'en' })).toEqual({ locale: 'en' });
  expect(urlWithoutSecrets('https://a.test/b?Token=x#top')).toBe('https://a.test/b?Token=#top');
});
