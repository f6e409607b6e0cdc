import { createElement } from 'react';
import { drawInApp } from '#/testing/drawInApp';
import { playSight } from '#/testing/playSight';
import { startApp } from '#/testing/startApp';

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
});

const launch = async () => ({ ...(await startApp()), ...(await import('./FlashMessages')) });

const refused = (message: string, status = 400) => ({
  type: 'API_ERROR',
  message,
  code: '',
  status,
});

it('says a failure once, until four seconds have passed or another kind comes', async () => {
  const { showErrorMessage, showPaymentErrorMessage, banners, pass } = await launch();
  showErrorMessage(refused('The shop is closed'));
  showErrorMessage(refused('No such dish'));
  showErrorMessage('A text has no kind');
  showErrorMessage({ type: 'CARD', message: 'Card refused' });
  showPaymentErrorMessage('Payment failed');
  await pass(4001);
  showErrorMessage('Later');
  expect(banners).toEqual(['The shop is closed', 'Card refused', 'Payment failed', 'Later']);
});

it.each(['en-gb', 'es', 'zh'])('keeps phrases that say nothing to itself in "%s"', async (code) => {
  const { showErrorMessage, showPaymentErrorMessage, banners } = await launch();
  const { LOCALIZATION_STRINGS: texts } = await import('../Localization/LocalizationStrings');
  await texts.loadLanguage(code);
  texts.setLanguage(code);
  const { SessionSkipError } = await import('../Network/ApiErrors');
  const offline = { type: 'NETWORK_ERROR', message: 'Failed to fetch', code: 'ERR_NETWORK' };
  const noStore = refused('Request Setting resource cannot be found');
  for (const error of [offline, noStore, new SessionSkipError(), undefined])
    showErrorMessage(error);
  expect(banners).toEqual([]);
  // On the way to paying, silence would be worse.
  showPaymentErrorMessage(noStore);
  showPaymentErrorMessage(offline);
  expect(banners).toEqual([texts.REQUEST_STORE_NOT_FOUND, texts.GENERIC_ERROR_MSG]);
});

it('never reads a mistake in the code out to the customer', async () => {
  const { showErrorMessage, showPaymentErrorMessage, banners, takeFailures } = await launch();
  const { LOCALIZATION_STRINGS: texts } = await import('../Localization/LocalizationStrings');
  const { textOfFailure } = await import(
    '#/AppModules/ProfileModule/Workers/handleUpdateProfileError'
  );
  jest.spyOn(console, 'error').mockImplementation();
  const mistake = new TypeError("Cannot read properties of undefined (reading 'id')");
  showErrorMessage(mistake);
  showPaymentErrorMessage(mistake);
  expect(banners).toEqual([texts.WENT_WRONG, texts.WENT_WRONG]);
  expect(textOfFailure(mistake)).toBe(texts.GENERIC_ERROR_MSG);
  expect(takeFailures()).toEqual([mistake, mistake]);
});

it.each([
  ['Open from 09:05 AM to 11:05 AM', 'Open from 9:05 AM to 11:05 AM', 'en-gb'],
  ['Done. Your refund of 5.00 is on its way, see Click here', 'Done. ', 'en-gb'],
  ['This may take US$9 more to checkout', 'This may take US$9 more to check out', 'en-gb'],
  ['Sorry: This coupon has expired.', 'sorry: Este cupón ha caducado.', 'es'],
  ['You need to spend US$9.50 more to checkout', '再点 US$9.50 即可结账', 'zh'],
  [
    'This coupon needs an order of 15.00 or more.',
    'Ce code promo vaut à partir de 15.00 de commande.',
    'fr',
  ],
  ['Something new', 'Something new', 'zh-hant'],
])('tidies "%s"', async (text, shown, code) => {
  const { store, showErrorMessage, banners } = await launch();
  const { LOCALIZATION_STRINGS: texts } = await import('../Localization/LocalizationStrings');
  await texts.loadLanguage(code);
  texts.setLanguage(code);
  store.dispatch({ type: 'update_language_success', language: { code, key: code, name: code } });
  showErrorMessage(text);
  expect(banners).toEqual([shown]);
});

it.each(['en-gb', 'es', 'zh'])(
  'tells of every failed press in "%s", however often',
  async (code) => {
    const { showFailedPress, banners } = await launch();
    const { SessionSkipError } = await import('../Network/ApiErrors');
    const { LOCALIZATION_STRINGS: texts } = await import('../Localization/LocalizationStrings');
    await texts.loadLanguage(code);
    texts.setLanguage(code);
    const unanswered = [
      undefined,
      new SessionSkipError(),
      { type: 'NETWORK_ERROR', message: 'Failed to fetch', code: 'ERR_NETWORK' },
    ];
    const unexplained = [
      refused(texts.WENT_WRONG),
      refused('Invalid store header.'),
      refused('Your refund of 5.00 is on its way, see Click here'),
      refused(''),
    ];
    for (const failure of [...unanswered, ...unexplained, refused('Closed'), 'Not saved'])
      showFailedPress(failure);
    expect(banners).toEqual([
      ...unanswered.map(() => texts.GENERIC_ERROR_MSG),
      ...unexplained.map(() => texts.WENT_WRONG),
      'Closed',
      'Not saved',
    ]);
  },
);

it('leaves why nothing was paid in view as long as any failed press', async () => {
  const { showFailedPress, showPaymentErrorMessage } = await launch();
  const { setGlobalBannerHost } = await import('./banners');
  const times: number[] = [];
  setGlobalBannerHost({ showMessage: ({ duration }) => void times.push(duration) });
  showFailedPress('Not saved');
  showPaymentErrorMessage('Card refused');
  expect(times).toEqual([4000, 4000]);
});

it('reports every server error, without what could open an account', async () => {
  const { showErrorMessage, banners, service, until } = await launch();
  const logged = () => service.local.requests().filter(({ method }) => method === 'POST');
  const broken = { ...refused('Out of order', 502), payload: { email: 'a@b.co', password: 'x' } };
  showErrorMessage(broken);
  showErrorMessage(broken);
  showErrorMessage(refused('Own words', 599));
  await until(() => logged().length === 2);
  expect(banners).toHaveLength(1);
  expect(logged()[0]?.body).toMatchObject({
    errorMessage: 'Out of order',
    priority: 'moderate',
    appName: 'co-app',
    data: { status: 502, payload: { email: 'a@b.co' } },
  });
  expect(JSON.stringify(logged())).not.toContain('password');
});

it('keeps a message for whoever was away when it came', async () => {
  const app = await launch();
  const { FlashMessageHost } = await import('./FlashMessageHost');
  const { setGlobalBannerHost } = await import('./banners');
  const page = await drawInApp(app, createElement(FlashMessageHost, { ref: setGlobalBannerHost }));
  const isShown = async (ms: number) => {
    await page.act(() => app.pass(ms));
    return page.queryByText('Card refused', { includeHiddenElements: true }) !== null;
  };
  await playSight('background');
  page.act(() => app.showErrorMessage('Card refused'));
  expect(await isShown(60_000)).toBe(true);
  await page.act(() => playSight('active'));
  expect(await isShown(1000)).toBe(true);
  expect(await isShown(9000)).toBe(false);
});
