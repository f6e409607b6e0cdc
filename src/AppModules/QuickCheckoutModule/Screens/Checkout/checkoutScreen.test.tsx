import { resetBasket, updateBasketAction } from '#/AppModules/BasketModule/BasketActions';
import { updateUserPaymentMode } from '#/AppModules/BasketModule/BasketCheckoutActions';
import {
  getGiftCardCode,
  giftCardBalanceAction,
} from '#/AppModules/GiftCardModule/GiftCardActions';
import { setAppConfiguratorAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { act, atCheckout, attempts } from '#/testing/checkout';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { showTakeaway } from '#/testing/menus';
import { type App, startApp } from '#/testing/startApp';
import { PARTNER_STORES } from '../../../../../service/data/partners';
import { V3_STORE_ID } from '../../../../../service/data/storesAllNight';

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  // The player of the pay button's animation has no native part here.
  jest.spyOn(console, 'error').mockImplementation();
});

async function openCheckout(app: App) {
  const { default: CheckoutScreen } = await import('./CheckoutScreen');
  const { NavigationContext } = await import('@react-navigation/native');
  const page = await drawInApp(
    app,
    <NavigationContext value={inFront as never}>
      <CheckoutScreen navigation={inFront} />
    </NavigationContext>,
  );
  return page;
}

test('what a gift card covers is ordered without another way to pay, and once', async () => {
  const app = await atCheckout();
  const page = await openCheckout(app);
  expect(page.getByText('Payment options')).toBeTruthy();

  const card = 'YV25-GIFT-CARD-0025';
  await page.act(() =>
    act(
      app,
      setAppConfiguratorAction({ show_gift_card_in_basket: true }),
      updateUserPaymentMode('GOOGLE_PAY'),
      giftCardBalanceAction({ giftCardBalance: '25', cardRefId: card, cardCode: true }),
      getGiftCardCode(card),
      updateBasketAction('gift_card'),
    ),
  );
  expect(page.queryByText('Payment options')).toBeNull();

  const pay = page.getByRole('button', { name: /complete order/i });
  for (const pause of [300, 900, 4000]) {
    page.fireEvent.press(pay);
    await page.act(() => app.pass(pause));
  }
  expect(attempts(app)).toHaveLength(1);
  expect(app.opened()).toContain('order');
});

test('a site’s checkout stays only while there is something to pay', async () => {
  const app = await atCheckout({}, { kind: 'site' });
  const open = async () => {
    const page = await openCheckout(app);
    await page.act(() => app.pass(1000));
    return app.opened();
  };
  expect(await open()).toBe('');
  await act(app, resetBasket());
  expect(await open()).toContain('menu_screen');
});

test('a partner’s takeaway is known by what the service says of both', async () => {
  const app = await startApp();
  app.store.dispatch(setAppConfiguratorAction({ stores_for_partner_login: PARTNER_STORES }));
  const { selectLacksPartner } = await import('./checkoutFacts');
  const lacksPartner = async (storeId: number) => {
    await showTakeaway(app, storeId);
    return selectLacksPartner(app.store.getState());
  };
  const [partners] = PARTNER_STORES;
  expect(await lacksPartner(Number(partners?.storeId))).toBe(true);
  expect(await lacksPartner(V3_STORE_ID)).toBe(false);
});
