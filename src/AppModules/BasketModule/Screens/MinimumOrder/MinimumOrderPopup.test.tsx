/*
 * Draws the popup inside a started app, presses its buttons by name, and compares how often goBack
 * ran with which pages were opened. The cases cover leaving without a change, each way to the
 * menu, and the picked address reaching the store. The app has to be started, and a guest or user
 * signed in, before the popup is drawn.
 */
import { drawInApp, inFront } from '#/testing/drawInApp';
import { type App, type Launch, startApp } from '#/testing/startApp';
import { textsOf } from '#/testing/textsOf';

/**
 * Loads the component only when called, thus after the app was started. Whatever is in more
 * overrides the default params.
 */
async function openPopup(app: App, more: object = {}) {
  const { default: MinimumOrderPopup } = await import('./MinimumOrderPopup');
  const params = {
    screenName: 'checkout',
    orderMoreValue: '4.50',
    town: 'York',
    slug_name: 'x',
    ...more,
  };
  const route = { key: 'k', name: 'minimum_order_popup_modal', params } as const;
  const goBack = jest.fn();
  const page = await drawInApp(
    app,
    <MinimumOrderPopup navigation={{ ...inFront, goBack }} route={route} />,
  );
  return {
    ...page,
    goBack,
    // Presses twice in a row, so a goBack count of 1 proves that the second press was swallowed.
    // The 100 then passed outlasts the popup's delay of 50, after which the menu opens.
    async press(name: string) {
      const button = page.getByRole('button', { name });
      page.fireEvent.press(button);
      page.fireEvent.press(button);
      await page.act(() => app.pass(100));
    },
  };
}

it('says what is lacking, and closes once', async () => {
  const app = await startApp();
  const popup = await openPopup(app);
  expect(textsOf(popup.toJSON()).join(' ')).toContain('Order 4.50 more to check out');
  await popup.press('CANCEL');
  expect([popup.goBack.mock.calls.length, app.opened()]).toEqual([1, '']);
});

const GUEST = { type: 'guest_user', guestLogin: true } as const;

// Each row gives launch options, extra params, whether the user is a guest, and the expected
// pages. Guest status matters only outside the customer flavour: there a guest gets a plain
// menu_screen, while in the last row a guest still gets the reset with the menu nested in the
// list.
it.each<[Launch, object, boolean, string]>([
  [{}, {}, false, '[takeaway_list_screen menu_screen]'],
  [{}, {}, true, 'menu_screen'],
  [{}, { isFromReOrder: true, reOrderActionParams: { storeID: 7 } }, false, '= menu_screen'],
  [{ flavour: 'customer' }, {}, true, '[takeaway_list_screen/menu_screen]'],
])(
  'in %j with %j, for a guest: %s, more is added at %s',
  async (launch, params, isGuest, opened) => {
    const app = await startApp(launch);
    if (isGuest) app.store.dispatch(GUEST);
    const popup = await openPopup(app, params);
    await popup.press('ADD ITEMS');
    expect([popup.goBack.mock.calls.length, app.opened()]).toEqual([1, opened]);
  },
);

it('makes the picked address the order’s, once more is to be added', async () => {
  const app = await startApp();
  await app.signIn();
  const { getAddressAction } = await import('#/AppModules/AddressModule/AddressActions');
  app.store.dispatch(getAddressAction());
  const [, address] = await app.until(({ addressState }) => addressState.addressResponse?.data);
  const popup = await openPopup(app, { selectedAddress: address, isFromBasket: true });
  await popup.press('ADD ITEMS');
  // Read only after the press, since the address is dispatched from the popup's timer and not when
  // the popup opens.
  const { deliveryAddress, selectedOrderType } = app.store.getState().addressState;
  expect([deliveryAddress?.id, selectedOrderType]).toEqual([address?.id, 'delivery']);
});
