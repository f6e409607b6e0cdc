import { act, atCheckout } from '#/testing/checkout';
import { drawInApp } from '#/testing/drawInApp';
import { showPaymentLoaderAction } from '../../QuickCheckoutActions';

const PAGE = 'https://secure.paylorn.test';
const CLOSED = 'webview_payment GO_BACK';
const TRACKING = expect.stringContaining('order_tracking');

/** The payer of a basket is on the bank's page. */
async function onCardPage() {
  const app = await atCheckout();
  await act(app, showPaymentLoaderAction(true));
  const { handleNavigation } = await import('#/K3VBaseModule/Navigation/NavigationService');
  handleNavigation('webview_payment');
  const { useCardPage } = await import('./useCardPage');
  const held: { page?: ReturnType<typeof useCardPage> } = {};
  function Payer() {
    held.page = useCardPage({ url: `${PAGE}/card-page/1`, storeID: 1 }, { current: null });
    return null;
  }
  const drawn = await drawInApp(app, <Payer />);
  const on = (happens: (page: ReturnType<typeof useCardPage>) => void) =>
    drawn.act(async () => {
      if (held.page) happens(held.page);
      await app.pass(1000);
    });
  return { app, held, on };
}

it.each([
  ['ended/do=cancel', CLOSED, true],
  ['ended/order-tracking/1', TRACKING, false],
  ['ended/do=cancel&next=order-tracking', CLOSED, true],
])('ends at %s', async (address, opened, keepsBasket) => {
  const { app, on } = await onCardPage();
  await on((page) => page.followAddress(`${PAGE}/${address}`));
  // Redirects may follow while it closes.
  await on((page) => page.followAddress(`${PAGE}/ended/order-tracking/1`));
  expect(app.opened()).toEqual(opened);
  const { createBasketResponse, showOrderProcessingLoader } = app.store.getState().basketState;
  expect([createBasketResponse !== null, showOrderProcessingLoader]).toEqual([keepsBasket, false]);
});

it('asks before a payment is given up, but not after a refusal', async () => {
  const { app, held, on } = await onCardPage();
  await on((page) => page.handleBackPress());
  expect([held.page?.isLeaving, app.opened()]).toEqual([true, 'webview_payment']);
  await on((page) => page.stay());
  await on((page) => page.followAddress(`${PAGE}/ended/payment/cancelled`));
  await on((page) => page.handleBackPress());
  expect([held.page?.isLeaving, app.opened()]).toEqual([false, CLOSED]);
});
