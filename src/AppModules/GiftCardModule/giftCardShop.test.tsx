import { setAppConfiguratorAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { startApp } from '#/testing/startApp';
import { watchWebPage } from '#/testing/webPage';

const SHOP = 'https://giftcards.yumvia.test';

it('the shop’s link leads to the balance, back leaves the shop, and without gift cards it closes', async () => {
  const web = watchWebPage();
  const app = await startApp();
  app.store.dispatch(
    setAppConfiguratorAction({ gift_card: true, store_specific_gift_card_redemption: true }),
  );
  const { default: GiftCardMicroFrontEnd } = await import('./Screens/GiftCardMicroFrontEnd');
  const header: { onBackPress?: () => void } = {};
  const setOptions = (options: object) => void Object.assign(header, options);
  const navigation = { ...inFront, setOptions };
  const route = { key: 'shop', name: 'gift_card_purchase_screen', params: {} } as const;
  const page = await drawInApp(app, <GiftCardMicroFrontEnd {...{ navigation, route }} />);
  const shown = web.page();
  expect(shown.url).toMatch(/^https:\/\/giftcards\.yumvia\.test\/franchise\/.+\?webview=true$/);

  const goBack = jest.fn();
  Object.assign(shown.ref ?? {}, { current: { goBack } });
  shown.onAddress?.('https://help.yumvia.test/portal');
  header.onBackPress?.();
  expect([goBack.mock.calls.length, app.opened()]).toEqual([1, '']);

  shown.onAddress?.(`${SHOP}/store/tavola/1?onClick=viewBalance`);
  expect(app.opened()).toBe('gift_card_view_balance_screen');
  header.onBackPress?.();
  expect([goBack.mock.calls.length, app.opened()]).toEqual([
    1,
    'gift_card_view_balance_screen GO_BACK',
  ]);

  app.moves.length = 0;
  await page.act(async () => app.store.dispatch(setAppConfiguratorAction({ gift_card: false })));
  expect(app.opened()).toBe('');
  await page.act(async () => app.store.dispatch(setAppConfiguratorAction({ server_update: true })));
  expect(app.opened()).toBe('= home_screen');
});
