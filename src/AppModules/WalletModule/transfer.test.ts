/*
 * Runs the wallet's sagas against a simulated service with controllable time, and checks that
 * balance, history row, banners and the mark of a running transfer stay consistent. Each test
 * starts a fresh app, signs in and opens the wallet; then it sets faults on request paths,
 * dispatches a transfer and lets time pass. Faults have to be set before the dispatch they are
 * meant for, because the request may leave at once. The checks between two passes of time matter
 * as much as the last one: they catch states that exist only while an answer is outstanding.
 */
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { type App, startApp } from '#/testing/startApp';
import { DEMO_ID } from '../../../service/data/people';
import {
  getTransactionDetailsSuccessAction,
  getTransferredTransactionDetailAndUpdateHistoryAction,
  getWalletDetailsAction,
  postWalletWidthrawal,
  toggleWalletLoadingAction,
} from './WalletActions';

/**
 * The wallet opens with 6.50, so moving this deposit leaves 6.50 - 2.00 = 4.50, and its row goes
 * from status '1' to '2'.
 */
const DEPOSIT = { orderId: 880005, amount: '2.00', transactionType: 'wallet_deposit' };
const WITHDRAWAL = 'wallet/withdrawal';
const HISTORY = 'wallet/history';
/**
 * The const assertion keeps mode as the literal 'error' when this is spread into a fault; it would
 * otherwise widen to string.
 */
const REFUSED = { mode: 'error', status: 422, message: 'Your bank says no.' } as const;
const MOVED = enGb.TRANSFER_SUCCESS_MSG;

// The void matters: Jest accepts only a promise or undefined from a hook, and spyOn's chain
// returns the mock.
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

/**
 * The workers are loaded before loadWallet runs, so that they are there to answer what it
 * dispatches. The second that passes lets the first page arrive, and the tests rely on its balance
 * and rows.
 */
async function open(app: App) {
  const { walletWorkers } = await import('./WalletSaga');
  const { loadWallet } = await import('./Utils/loadWallet');
  await app.load(walletWorkers);
  loadWallet(app.store);
  await app.pass(1000);
}

/** The balance, and whether the deposit counts as moved. */
function shown({ store }: App) {
  const { walletBalance, walletTransactionList } = store.getState().walletState;
  // Finds the first row of the deposit's order. If the list has none, the status comes back as
  // undefined and the comparison fails, rather than the helper throwing.
  const row = walletTransactionList.find(({ order_id }) => order_id === DEPOSIT.orderId);
  return [walletBalance, row?.withdrawal_status];
}

it('shows the money as moved at once, and says so only once the service has', async () => {
  const app = await startApp();
  await app.signIn();
  await open(app);
  const press = () => app.store.dispatch(postWalletWidthrawal(DEPOSIT));

  // Pairs each fault with the one banner it must cause. A message sent by the service is shown as
  // it is, whether it comes with an error status or in a body that reports failure; without one,
  // or with an unreadable answer, the general text appears.
  const refusals = [
    [REFUSED, REFUSED.message],
    [{ mode: 'replaced', body: { outcome: 'failed', message: 'Not today.' } }, 'Not today.'],
    [{ mode: 'replaced', body: { outcome: 'failed' } }, enGb.WENT_WRONG],
    [{ mode: 'garbled' }, enGb.WENT_WRONG],
  ] as const;
  for (const [fault, text] of refusals) {
    app.service.local.setFault({ path: WITHDRAWAL, delayMs: 3000, ...fault });
    press();
    // No time has passed since the press, and the answer is 3000 ms away, so this sees the
    // optimistic state: 4.50 and '2', but no banner yet.
    expect([shown(app), app.banners]).toEqual([['4.50', '2'], []]);
    await app.pass(10_000);
    // The failure has to restore both values. splice(0) also empties the banner list, so that the
    // next round again starts from none.
    expect([shown(app), app.banners.splice(0)]).toEqual([['6.50', '1'], [text]]);
  }

  // The money has moved, and only its date can't be asked for.
  app.service.local.setFault({ path: WITHDRAWAL });
  app.service.local.setFault({ path: '/details', mode: 'error' });
  press();
  await app.pass(5000);
  expect([shown(app), app.banners]).toEqual([['4.50', '2'], [MOVED]]);
  // The mark has to be cleared even though the details request failed; a mark left behind would
  // still stand for a running transfer.
  expect(app.store.getState().walletState.transferTriggeredTransaction).toBeNull();
});

// Covers two ways in which a history answer can disagree with the local list: it arrives before
// the money has moved, or its pages have shifted since the first one was read.
it('believes the service when the history comes while money moves, and shows no row twice', async () => {
  const app = await startApp();
  await app.signIn();
  await open(app);
  const { loadWallet } = await import('./Utils/loadWallet');
  app.service.local.setFault({ path: WITHDRAWAL, delayMs: 3000 });
  app.store.dispatch(postWalletWidthrawal(DEPOSIT));
  loadWallet(app.store);
  await app.pass(1000);
  // The history came after the optimistic change but before the withdrawal's answer at 3000 ms.
  // The service still has 6.50 and '1', and its word replaces the local guess until the transfer
  // succeeds.
  expect(shown(app)).toEqual(['6.50', '1']);
  await app.pass(5000);
  expect([shown(app), app.banners]).toEqual([['4.50', '2'], [MOVED]]);

  // A refund pushes the last row that is shown to the next page.
  const refund = { type: 'wallet_refund', amount: 100, orderId: 0, name: '' } as const;
  app.service.backEnd.wallets.add(DEMO_ID, refund);
  // The new refund takes the top place, so page 2 now begins with a row that the list already
  // holds from page 1. Appending the page unfiltered would show that row twice.
  app.store.dispatch(getWalletDetailsAction(2));
  await app.pass(1000);
  const { walletTransactionList } = app.store.getState().walletState;
  // Without this floor, the comparison below could also pass on a short list to which page 2 had
  // added nothing.
  expect(walletTransactionList.length).toBeGreaterThan(15);
  // Rows without an order id, such as the refund just added with 0, are left out because the id
  // can't tell them apart. Type and amount are part of the text, so two different entries of one
  // order don't count as a repeat.
  const rows = walletTransactionList
    .filter(({ order_id }) => order_id)
    .map(({ order_id, type, amount }) => `${order_id} ${type} ${amount}`);
  // A Set keeps the first of equal texts in their order, so the two arrays are equal only if no
  // row is repeated.
  expect(rows).toEqual([...new Set(rows)]);
});

/** A refund that can go to the card as well. */
const REFUND = { orderId: 880003, amount: '2.40', transactionType: 'wallet_refund' };

/**
 * Reads the mark of the transfer under way, which is null when none is.
 */
const transferOf = ({ store }: App) => store.getState().walletState.transferTriggeredTransaction;
/**
 * Counts the requests made for a withdrawal, refused ones included, so it also reveals a transfer
 * that was sent twice or not at all.
 */
const withdrawals = (app: App) => app.service.local.requests(WITHDRAWAL).length;

it('takes the next transfer while the history is read anew after a refusal', async () => {
  const app = await startApp();
  await app.signIn();
  await open(app);
  app.service.local.setFault({ path: WITHDRAWAL, ...REFUSED, times: 1 });
  // Set after the wallet has opened, so it slows only later reads. At 12 seconds, the read that
  // follows the refusal is still outstanding when the second transfer is dispatched after one
  // second.
  app.service.local.setFault({ path: HISTORY, delayMs: 12_000 });
  // Without a usable amount, which the screens don’t offer, it must end as well.
  app.store.dispatch(postWalletWidthrawal({ ...DEPOSIT, amount: undefined }));
  await app.pass(1000);
  // The refusal is undone at once and the mark is cleared, without waiting for the slow history.
  // Otherwise the next dispatch would meet a transfer that seems to be running.
  expect([shown(app), app.banners.splice(0), transferOf(app)]).toEqual([
    ['6.50', '1'],
    [REFUSED.message],
    null,
  ]);
  app.store.dispatch(postWalletWidthrawal(DEPOSIT));
  await app.pass(30_000);
  // Two requests, one refused and one accepted. The only banner is the second one's, since the
  // first was taken out by splice above.
  expect([withdrawals(app), shown(app), app.banners]).toEqual([2, ['4.50', '2'], [MOVED]]);
  expect(transferOf(app)).toBeNull();
});

it('takes the next transfer once the money of one has moved, though its answer is still missing', async () => {
  const app = await startApp();
  await app.signIn();
  await open(app);
  // Only the first withdrawal loses its answer. Its money still moves, which the final balance
  // confirms.
  app.service.local.setFault({ path: WITHDRAWAL, mode: 'lost', times: 1 });
  app.service.local.setFault({ path: '/details', delayMs: 12_000, times: 1 });
  app.store.dispatch(postWalletWidthrawal(DEPOSIT));
  await app.pass(5000);
  // The later key wins over the spread one, so this asks about order 880005 as 'wallet_to_card'
  // and not as 'wallet_deposit'.
  const asked = { ...DEPOSIT, transactionType: 'wallet_to_card', checkTransferDate: true };
  app.store.dispatch(getTransferredTransactionDetailAndUpdateHistoryAction(asked));
  await app.pass(1000);
  expect(transferOf(app)).toBeNull();

  // The second transfer starts 6 seconds in and is held for 10, so it is still running at the
  // check after 8 more seconds.
  app.service.local.setFault({ path: WITHDRAWAL, delayMs: 10_000 });
  app.store.dispatch(postWalletWidthrawal(REFUND));
  await app.pass(8000);
  // The first one's end leaves the second one's mark.
  expect([app.banners, transferOf(app)]).toEqual([[MOVED], REFUND]);
  await app.pass(10_000);
  // Both amounts are gone: 6.50 - 2.00 - 2.40 = 2.10. The count of two shows that the lost answer
  // didn't make the first transfer go out again.
  expect([withdrawals(app), shown(app), app.banners]).toEqual([2, ['2.10', '2'], [MOVED, MOVED]]);
  expect(transferOf(app)).toBeNull();
});

it('keeps what has moved, though a slow answer tells of the time before', async () => {
  const app = await startApp();
  await app.signIn();
  await open(app);
  const { WalletNetwork } = await import('./WalletNetwork');
  // Keeps a real first page from before any transfer, with 6.50 and status '1', to be served later
  // as the outdated answer.
  const body = await app.send(WalletNetwork.makePostWalletDetailsCall({ storeId: '', page: 1 }));
  app.service.local.setFault({ path: WITHDRAWAL, ...REFUSED, times: 1 });
  // The read after the refusal gets the old page after 9 seconds, long after the second transfer,
  // dispatched at one second, has succeeded.
  app.service.local.setFault({ path: HISTORY, mode: 'replaced', body, delayMs: 9000, times: 1 });
  app.store.dispatch(postWalletWidthrawal(DEPOSIT));
  await app.pass(1000);
  app.store.dispatch(postWalletWidthrawal(DEPOSIT));
  await app.pass(2000);
  expect(app.banners).toEqual([REFUSED.message, MOVED]);
  await app.pass(10_000);
  // By now the old page has arrived. Taking it over would bring back 6.50 and '1', although the
  // money has moved.
  expect(shown(app)).toEqual(['4.50', '2']);
});

// Reading the first page anew and paging on to the end overlap here. The result must have neither
// a gap nor a repeat where the two meet.
it('has every row, though the end of the list was reached while it was read anew', async () => {
  const app = await startApp();
  await app.signIn();
  const refund = (orderId: number) =>
    app.service.backEnd.wallets.add(DEMO_ID, {
      type: 'wallet_refund',
      amount: 1,
      orderId,
      name: '',
    });
  // Added in rising order, so the history, newest first, begins with 44.
  for (let orderId = 1; orderId <= 44; orderId++) refund(orderId);
  await open(app);
  const { loadNextPage } = await import('./Utils/loadWallet');
  async function scroll() {
    loadNextPage(app.store);
    await app.pass(5000);
  }
  await scroll();
  // Only the new load of the first page tells of it.
  refund(45);
  app.service.local.setFault({ path: WITHDRAWAL, ...REFUSED });
  // The delay holds for the following pages too. Each scroll passes 5000 ms, which is enough for
  // its own page to arrive.
  app.service.local.setFault({ path: HISTORY, delayMs: 3000 });
  // The transfer is there only to be refused, which sets off the new read. The refund's amount of
  // 1 corresponds to '0.01' here.
  app.store.dispatch(postWalletWidthrawal({ ...REFUND, orderId: 44, amount: '0.01' }));
  await app.pass(1000);
  for (let page = 2; page < 7; page++) await scroll();
  const orders = app.store
    .getState()
    .walletState.walletTransactionList.map(({ order_id }) => Number(order_id));
  // Keeps ids 1 to 45 and so drops the rows that were there before, such as 880005, and those
  // without a usable id. The expected list runs from 45 - 0 = 45 down to 45 - 44 = 1, so order,
  // gaps and repeats are all checked.
  expect(orders.filter((id) => id <= 45 && id > 0)).toEqual(
    Array.from({ length: 45 }, (_, at) => 45 - at),
  );
});

it('leaves the row alone that is looked at while the money of another moves', async () => {
  const app = await startApp();
  await app.signIn();
  await open(app);
  app.service.local.setFault({ path: WITHDRAWAL, delayMs: 3000 });
  app.store.dispatch(postWalletWidthrawal(DEPOSIT));
  const other = { order_id: 880003, type: 'wallet_refund', amount: '2.40' };
  // Dispatched while the withdrawal is still held, so the details on display belong to another
  // order when the transfer ends.
  app.store.dispatch(getTransactionDetailsSuccessAction(other));
  await app.pass(10_000);
  expect(app.banners).toEqual([MOVED]);
  expect(app.store.getState().walletState.transactionDetails).toEqual(other);
});

// A transfer under way and a loading flag must not outlive the launch, since nothing in the next
// one would be left to end them.
it('begins anew after a launch that ended in the middle of a transfer', async () => {
  const app = await startApp();
  await app.signIn();
  await open(app);
  // A minute is far longer than the 5 seconds before the restart, so the first launch never sees
  // the answer.
  app.service.local.setFault({ path: WITHDRAWAL, delayMs: 60_000 });
  app.store.dispatch(postWalletWidthrawal(DEPOSIT));
  app.store.dispatch(toggleWalletLoadingAction());
  await app.pass(5000);
  const next = await app.restart();
  const { transferTriggeredTransaction, walletLoading } = next.store.getState().walletState;
  expect([transferTriggeredTransaction, walletLoading]).toEqual([null, false]);
  await open(next);
  expect(next.store.getState().walletState.walletLoading).toBe(false);
  // Either outcome is allowed, no transfer or one, as the launch ended before the answer. Two
  // would mean that the new launch had sent it again.
  expect(next.service.backEnd.ledger.transfers().length).toBeLessThan(2);
});
