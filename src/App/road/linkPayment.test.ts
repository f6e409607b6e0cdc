/*
 * Pays an order that a takeaway has sent as a link, once on the payment site with a saved card and
 * once inside the app from the wallet. linkTo puts a new link into the service and clears what the
 * app holds of an earlier one. goOn fetches the order and pays it, and isThere and checkPaid both
 * look for the order of the newest link. An app may be handed back to start, so one run can deal
 * with several links.
 */
import {
  getPaybyLinkOrderDetails,
  getProviderForNativePayment,
  pblPaymentLoadingAction,
  updateUserSelectedCardId,
} from '#/AppModules/BasketModule/BasketCheckoutActions';
import { resetPBLPayment } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { getCardDetailsAction, getProfileAction } from '#/AppModules/ProfileModule/ProfileActions';
import { SAVED_CARD_FROM_SCREEN } from '#/AppModules/ProfileModule/ProfileConstants';
import {
  proceedToKIOSKPayment,
  proceedToPayment,
} from '#/AppModules/QuickCheckoutModule/QuickCheckoutActions';
import { getWalletBalanceAction } from '#/AppModules/WalletModule/WalletActions';
import { payViaPBLFlow } from '#/K3VBaseModule/AppState/StartupActions';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { act, atCheckout } from '#/testing/checkout';
import { breakRequestsInTurn } from '#/testing/road';
import type { App } from '#/testing/startApp';
import { LINK_SAMPLES } from '../../../service/data/linkedOrders';

const CARD = { id: 7001, cvv: '123' };
const linkOf = ({ service }: App) => {
  // The last link is the one that the latest start added. Without any link this throws, so that no
  // later step compares with a missing id.
  const link = service.backEnd.orders.links().at(-1);
  if (!link) throw new Error('No takeaway has sent a link');
  return link;
};

/** A takeaway sends a customer, who is filling a basket elsewhere, the link of a new order. */
const linkTo = (code: string, email?: string) => async (held?: App) => {
  // An app that is handed in goes on with its store as it is; only without one is a new checkout
  // made.
  const app = held ?? (await atCheckout({ email }));
  const sample = LINK_SAMPLES.find((link) => link.code === code);
  if (sample) app.service.backEnd.orders.addLink(sample);
  app.store.dispatch(resetPBLPayment());
  // An app that was used before still has its recorded moves. They are emptied together with the
  // order of the earlier link.
  app.moves.length = 0;
  return app;
};

/** The app shows the order, or, after a new start, the link's page says that it is paid. */
function isThere(app: App) {
  const { pblOrderResponse, orderDetailsResponse } = app.store.getState().orderManagementState;
  const held = [pblOrderResponse, orderDetailsResponse?.data];
  // The order may be held in either of two places, and one is enough if it has the newest link's
  // id. The payment is compared as text, so 3 and '3' are the same.
  const isPaid = held.some(
    (order) => isSameId(order?.id, linkOf(app).id) && String(order?.payment) === '3',
  );
  return isPaid || app.opened().includes('order_tracking');
}

/** Every order that its customer has paid was charged once, for what it costs. */
const checkPaid = (charge: string) => (app: App) => {
  const { id } = linkOf(app);
  const paid = app.service.backEnd.ledger
    .all()
    .filter(({ orderId, outcome }) => outcome === 'paid' && String(orderId) === String(id));
  // The whole list is compared: a second charge gives two entries and a missing one gives none,
  // and both fail. A single card payment of 1116 reads 'CARD 1116'.
  expect(paid.map(({ way, total }) => `${way} ${total}`)).toEqual([charge]);
};

describe('a link on the payment site', () => {
  breakRequestsInTurn(
    {
      start: linkTo('mine'),
      async goOn(app) {
        // Clears the order again, since the wait below ends at once if one is still held from
        // before.
        app.store.dispatch(resetPBLPayment());
        app.store.dispatch(getPaybyLinkOrderDetails({ short_code: linkOf(app).shortCode }));
        const order = await app.until((state) => state.orderManagementState.pblOrderResponse);
        // An answer without an id leaves nothing to pay, so goOn ends. The leg's says holds in
        // just this case.
        if (!order?.id) return;
        // The payment request below carries the cvv but no card id, so the choice of the card goes
        // into the store first.
        await act(app, updateUserSelectedCardId(CARD.id));
        const { id: orderId, store_id } = order;
        const appLink = `https://pay.yumvia.test/${linkOf(app).shortCode}`;
        const total = order.total?.value;
        const request = { orderId, store_id, total, appLink, isLoggedUser: true, cvv: CARD.cvv };
        app.store.dispatch(proceedToPayment({ payment: 'CARD_FROM_LIST', ...request }));
      },
      isThere,
      says: ({ orderManagementState }) => !orderManagementState.pblOrderResponse?.id,
      secret: { text: CARD.cvv, goesTo: /\/order\/\d+\/payment/ },
    },
    {
      requests: [
        'POST /order/detail',
        'GET /consumer/wallet/provider',
        'POST /consumer/wallet/balance',
        'GET /consumer/store',
        'GET /consumer/payment',
        'GET /consumer/profile',
        'PUT /consumer/cart/*',
        'POST /consumer/optomany/order/*/payment',
        'GET /consumer/orders',
        'GET /consumer/orders/*/receipt',
      ],
      check: checkPaid('CARD 1116'),
    },
  );
});

describe('an in-app link', () => {
  breakRequestsInTurn(
    {
      start: linkTo('theirs', 'saver@yumvia.test'),
      async goOn(app) {
        const { id: orderId, storeId } = linkOf(app);
        const { routerWorkers } = await import('#/AppModules/RouterModule/RouterSaga');
        // A saga doesn't see what was dispatched before it listens, so the router's workers are
        // loaded ahead of the actions below.
        await app.load(routerWorkers);
        // Loading is set first because the wait below ends when loading is false and a view is
        // set; a view left from an earlier link would otherwise end it too soon.
        app.store.dispatch(pblPaymentLoadingAction(true, 'native'));
        app.store.dispatch(payViaPBLFlow('tavola.test', String(orderId), String(storeId), '/'));
        app.store.dispatch(getProviderForNativePayment(String(storeId)));
        const view = await app.until(
          ({ basketState }) => !basketState.isPblPaymentLoading && basketState.showWebViewForPBL,
        );
        // Only the native view goes on to the wallet. With 'web' goOn ends here, and says holds.
        if (view !== 'native') return;
        // Profile, balance and cards are asked for but not waited for: the payment is dispatched
        // straight after them.
        app.store.dispatch(getProfileAction());
        app.store.dispatch(getWalletBalanceAction());
        app.store.dispatch(getCardDetailsAction('checkout', SAVED_CARD_FROM_SCREEN.CART));
        // Without order details the total is undefined, and the payment is dispatched all the
        // same.
        const { total } =
          app.store.getState().orderManagementState.orderDetailsResponse?.data ?? {};
        const request = { orderId, store_id: storeId, total, isLoggedUser: true };
        app.store.dispatch(proceedToKIOSKPayment({ payment: 'WALLET', ...request }));
      },
      isThere,
      says: ({ basketState }) => basketState.showWebViewForPBL === 'web',
    },
    {
      requests: [
        'GET /consumer/store',
        'GET /consumer/wallet/provider',
        'PUT /consumer/cart/*',
        'GET /consumer/orders/*',
        'GET /consumer/profile',
        'POST /consumer/wallet/balance',
        'GET /consumer/payment',
        'POST /consumer/wallet/order/*/payment',
        'GET /consumer/orders',
        'GET /consumer/menu/recent/order',
      ],
      check: checkPaid('WALLET 990'),
    },
  );
});
