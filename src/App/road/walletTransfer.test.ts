import {
  getWalletDetailsAction,
  postWalletWidthrawal,
  toggleWalletLoadingAction,
} from '#/AppModules/WalletModule/WalletActions';
import { breakEveryRequest } from '#/testing/road';
import { type App, startApp } from '#/testing/startApp';

/** The newest refund of the demo customer. */
const ORDER = 880_003;
const AMOUNT = 2.4;

const rowIn = ({ store }: App) =>
  store
    .getState()
    .walletState.walletTransactionList.find(
      ({ order_id, amount }) => order_id === ORDER && Number(amount) === AMOUNT,
    );

async function openWallet(app: App) {
  const { walletWorkers } = await import('#/AppModules/WalletModule/WalletSaga');
  await app.load(walletWorkers);
  app.store.dispatch(toggleWalletLoadingAction());
  app.store.dispatch(getWalletDetailsAction());
  await app.pass(2000);
}

breakEveryRequest(
  {
    async start() {
      const app = await startApp();
      await app.signIn();
      await openWallet(app);
      return app;
    },
    /** Moves the refund, if the wallet still offers that. */
    async goOn(app) {
      if (!rowIn(app)) await openWallet(app);
      const { order_id: orderId, amount, withdrawal_status, type } = rowIn(app) ?? {};
      if (withdrawal_status !== '1') return;
      const transfer = postWalletWidthrawal({ orderId, amount, transactionType: type });
      app.store.dispatch(transfer);
      app.store.dispatch(transfer);
    },
    isThere: (app) =>
      rowIn(app)?.withdrawal_status === '2' &&
      app.store.getState().walletState.transferTriggeredTransaction === null,
  },
  {
    requests: ['POST /consumer/wallet/withdrawal', 'POST /consumer/wallet/*/details'],
    check({ service, store }) {
      const { ledger, wallets } = service.backEnd;
      expect(ledger.transfers()).toMatchObject([{ orderId: ORDER, amount: 240 }]);
      expect(wallets.balance(700001)).toBe(410);
      expect(store.getState().walletState.walletBalance).toBe('4.10');
    },
  },
);
