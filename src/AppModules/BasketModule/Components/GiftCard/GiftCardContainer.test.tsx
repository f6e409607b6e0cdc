/*
 * Follows a gift card through the basket: the row that adds one, the applied card with what it
 * pays, and the removal that brings the row back. The entry itself isn't drawn. Its part is played
 * by dispatching giftCardAction with a captcha token that the local service has issued.
 */
import { giftCardAction } from '#/AppModules/GiftCardModule/GiftCardActions';
import { drawInApp } from '#/testing/drawInApp';
import { inTheUK } from '#/testing/links';
import { fillBasket, openMenu } from '#/testing/menus';
import { startApp } from '#/testing/startApp';
import { textsOf } from '#/testing/textsOf';
import { V3_STORE_ID } from '../../../../../service/data/storesAllNight';

// Its player has no native part here.
beforeEach(() => void jest.spyOn(console, 'error').mockImplementation());

it('shows what an applied card pays, and takes it off the bill', async () => {
  const app = inTheUK(await startApp());
  await openMenu(app, V3_STORE_ID);
  await fillBasket(app, ['Fries']);
  const { setAppConfiguratorAction } = await import(
    '#/K3VBaseModule/AppState/StartupResultActions'
  );
  app.store.dispatch(setAppConfiguratorAction({ show_gift_card_in_basket: true }));
  const { GiftCardRow } = await import('../../Screens/Basket/PaymentRows');
  const page = await drawInApp(app, <GiftCardRow />);
  // The confetti is fetched behind the first frame.
  await page.act(async () => {
    await app.pass(1000);
  });
  const says = () => textsOf(page.toJSON());
  // Undefined as long as the bill carries no card.
  const onBill = () => app.store.getState().basketState.viewBasketResponse?.gift_card?.value;

  expect(says()).toEqual(['Add gift card']);
  page.fireEvent.press(page.getByText('Add gift card'));
  expect(app.opened()).toBe('giftcard_popup_modal');

  const card = 'YV25-GIFT-CARD-0025';
  await page.act(async () => {
    const token = app.service.backEnd.captcha.issue();
    app.store.dispatch(giftCardAction({ setGiftCardCode: card }, token));
    await app.pass(2000);
  });
  // The confetti.
  expect(JSON.stringify(page.toJSON())).toContain('LottieAnimationView');
  // The amount used is read from the bill, so the test doesn't depend on the price of the fries.
  // The 25.00 is the card's whole balance.
  expect(says()).toEqual([card, `${onBill()} of your 25.00 gift card balance is used.`]);

  page.fireEvent.press(page.getByRole('button', { name: `Remove: ${card}` }));
  await page.act(() => app.pass(2000));
  // Two separate things have to be undone: the card held by the app, which brings the row back,
  // and the card on the bill, which goes with the basket's update.
  expect([says(), onBill()]).toEqual([['Add gift card'], undefined]);
  expect(app.opened()).toBe('giftcard_popup_modal');
});
