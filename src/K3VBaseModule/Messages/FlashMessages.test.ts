import { startApp } from '#/testing/startApp';
import type { Banner } from './banners';

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
});
afterEach(() => {
  jest.useRealTimers();
});

function launch() {
  const app = startApp();
  const messages: typeof import('./FlashMessages') = require('./FlashMessages');
  const { setGlobalBannerHost }: typeof import('./banners') = require('./banners');
  const shown: Banner[] = [];
  setGlobalBannerHost({ showMessage: (banner) => void shown.push(banner) });
  return { ...app, ...messages, shown, texts: () => shown.map(({ message }) => message) };
}

const refused = (message: string, status = 400) => ({
  type: 'API_ERROR',
  message,
  code: '',
  status,
});

it('says a failure once, until four seconds have passed or another kind comes', () => {
  jest.useFakeTimers({ now: Date.now(), doNotFake: ['setImmediate', 'nextTick'] });
  const { showErrorMessage, showPaymentErrorMessage, texts } = launch();
  showErrorMessage(refused('The shop is closed'));
  showErrorMessage(refused('No such dish'));
  showErrorMessage('A text has no kind');
  showErrorMessage({ type: 'CARD', message: 'Card refused' });
  showPaymentErrorMessage('Payment failed');
  jest.advanceTimersByTime(4001);
  showErrorMessage('Later');
  expect(texts()).toEqual(['The shop is closed', 'Card refused', 'Payment failed', 'Later']);
});

it('keeps phrases that say nothing to itself, but on the way to paying', () => {
  const { showErrorMessage, showPaymentErrorMessage, texts } = launch();
  const {
    SessionSkipError,
  }: typeof import('../Network/ApiErrors') = require('../Network/ApiErrors');
  const offline = { type: 'NETWORK_ERROR', message: 'Failed to fetch', code: 'ERR_NETWORK' };
  const noStore = refused('Request Setting resource cannot be found');
  for (const error of [offline, noStore, new SessionSkipError(), undefined])
    showErrorMessage(error);
  expect(texts()).toEqual([]);
  showPaymentErrorMessage(noStore);
  showPaymentErrorMessage(offline);
  expect(texts()).toHaveLength(2);
  expect(texts()).not.toContain(noStore.message);
});

it.each([
  ['Open from 09:05 AM to 11:05 AM', 'Open from 9:05 AM to 11:05 AM', 'en-gb'],
  ['Done. Your refund of 5.00 is on its way, see Click here', 'Done. ', 'en-gb'],
  ['Sorry: This coupon has expired.', 'sorry: Este descuento ha caducado.', 'es'],
])('tidies "%s"', (text, shown, code) => {
  const { store, showErrorMessage, texts } = launch();
  store.dispatch({ type: 'update_language_success', language: { code, key: code } });
  showErrorMessage(text);
  expect(texts()).toEqual([shown]);
});

it('reports every server error, without what could open an account', async () => {
  const { showErrorMessage, shown, service, until } = launch();
  const logged = () => service.local.requests().filter(({ method }) => method === 'POST');
  const broken = { ...refused('Out of order', 502), payload: { email: 'a@b.co', password: 'x' } };
  showErrorMessage(broken);
  showErrorMessage(broken);
  showErrorMessage(refused('Own words', 599));
  await until(() => logged().length === 2);
  expect(shown).toHaveLength(1);
  expect(logged()[0]?.body).toMatchObject({
    errorMessage: 'Out of order',
    priority: 'moderate',
    appName: 'co-app',
    data: { status: 502, payload: { email: 'a@b.co' } },
  });
  expect(JSON.stringify(logged())).not.toContain('password');
});
