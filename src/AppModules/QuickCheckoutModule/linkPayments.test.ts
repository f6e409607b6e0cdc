import { getCardDetailsAction } from '#/AppModules/ProfileModule/ProfileActions';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { act, atCheckout, attempts } from '#/testing/checkout';
import type { App } from '#/testing/startApp';
import {
  getPaybyLinkOrderDetails,
  setToggleWalletPayment,
  updateUserSelectedCardId,
} from '../BasketModule/BasketCheckoutActions';
import { getWalletBalanceAction } from '../WalletModule/WalletActions';
import { proceedToKIOSKPayment, proceedToPayment } from './QuickCheckoutActions';
import type { LinkPaymentRequest } from './QuickCheckoutModels';

const TRACKING = expect.stringContaining('order_tracking');
const LINK = 'https://pay.yumvia.test/pay1';
const LINK_PAGE = { name: 'pbl_web_view_screen', params: { url: LINK, cartID: 900001 } };

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

/** Somebody with a basket of his own has opened the link of another order, of 18.99. */
async function atLink(email: string | null = 'demo@yumvia.test') {
  const app = await atCheckout({ email });
  await act(app, getPaybyLinkOrderDetails({ short_code: 'pay1' }), getWalletBalanceAction());
  await act(app, updateUserSelectedCardId(7001));
  app.moves.length = 0;
  return app;
}

const request = (payment: string, more: Partial<LinkPaymentRequest> = {}): LinkPaymentRequest => ({
  payment,
  orderId: 900001,
  store_id: 817431,
  total: '18.99',
  isLoggedUser: true,
  ...more,
});
const byLink = (payment: string, more?: Partial<LinkPaymentRequest>) =>
  proceedToPayment(request(payment, { appLink: LINK, ...more }));
const atKiosk = (payment: string, more?: Partial<LinkPaymentRequest>) =>
  proceedToKIOSKPayment(request(payment, more));

const isWaiting = (app: App) => app.store.getState().orderManagementState.showPBLOrderProcessing;
const sourceOf = (app: App) => app.service.local.requests('/payment').at(-1)?.body;
const cartOf = (app: App) => app.store.getState().basketState.createBasketResponse?.resource_id;

const CARD = { cvv: '123' };
const SAVER = 'saver@yumvia.test';
it.each([
  ['CARD 1899', 'pay1', 'a link by card', byLink('CARD_FROM_LIST', CARD)],
  ['PARTIAL_PAYMENT 1899', 'pay1', 'a link by wallet and card', byLink('PARTIAL_PAYMENT', CARD)],
  ['WALLET 1899', 'pay1', 'a link from the wallet', byLink('WALLET'), SAVER],
  ['CARD 1899', undefined, 'a kiosk’s order by card', atKiosk('CARD_FROM_LIST', CARD)],
  ['WALLET 1899', undefined, 'a kiosk’s order from the wallet', atKiosk('WALLET'), SAVER],
])(
  '%s: source %s: pays %s, and leaves the own basket alone',
  async (paid, source, _, action, email?: string) => {
    const app = await atLink(email);
    const own = cartOf(app);
    await act(app, setToggleWalletPayment(true), action);
    expect([attempts(app), app.opened(), app.banners]).toEqual([[`${paid} paid`], TRACKING, []]);
    expect([isWaiting(app), cartOf(app)]).toEqual([false, own]);
    expect(sourceOf(app)).toMatchObject(source ? { source } : {});
  },
);
