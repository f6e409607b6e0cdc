/*
 * Tests the wallet's endpoints through a running service, signed in as one of the sample
 * customers. The first test walks through the history and adds it up; the second moves money to a
 * card and then tries what must be refused. The sums rest on the sample rows, so a change to these
 * shifts the expected pages and balances.
 */
import type { WalletTransaction } from '#/AppModules/WalletModule/WalletModels';
import { DEMO_ID, SAVER_ID } from '../data/people.ts';
import { startService } from '../testDevice.ts';

/**
 * Opens a session straight in the service's state instead of signing in by request. The ledger and
 * the wallets come along so that a test can look behind the answers or add a row.
 */
function openWallet(owner = DEMO_ID) {
  const { call, carry, service } = startService();
  carry(service.backEnd.sessions.openFor(owner).access_token);
  // Only the body is handed back, so refusals are told by their error message and not by their
  // status.
  const ask = async (path: string, fields?: object) =>
    (await call('POST', `/consumer/wallet/${path}`, fields)).body;
  return {
    ask,
    ledger: service.backEnd.ledger,
    wallets: service.backEnd.wallets,
    withdraw: (order_id: unknown, amount: string) => ask('withdrawal', { order_id, amount }),
  };
}

test('the rows come in pages, the newest first, and make up the balance', async () => {
  const { ask } = openWallet();
  const pages = [];
  // The check for page 1 comes first because there is no last page to ask yet. The loop stops
  // after the first page that has no more.
  for (let page = 1; page === 1 || pages.at(-1).has_more; page++)
    pages.push(await ask(`history?page=${page}`));
  // Forty rows in pages of 15 leave 10 for the third page.
  expect(pages.map(({ data }) => data.length)).toEqual([15, 15, 10]);
  const rows: WalletTransaction[] = pages.flatMap(({ data }) => data);
  const dates = rows.map(({ date }) => date);
  // The dates are compared as text, so their format has to sort by time. Rows with equal dates
  // pass in either order.
  expect(dates).toEqual(dates.toSorted().reverse());
  // Amounts carry no sign, so the type decides: payments, moves to a card and reversals are taken
  // off, and the rest is added.
  const isDebit = /payment|to_card|reverse/;
  const sum = rows.reduce(
    (total, { type = '', amount }) => total + Number(amount) * (isDebit.test(type) ? -1 : 1),
    0,
  );
  // Both routes must give the same balance as the sum of the rows. Rounding to two digits removes
  // what adding floating-point pounds leaves behind.
  expect([pages[0].balance, (await ask('balance')).balance]).toEqual(['6.50', sum.toFixed(2)]);
});

test('money goes to the card once, and only what may', async () => {
  const { ask, ledger, wallets, withdraw } = openWallet();
  const wanted = { amount: '2.40', type: 'wallet_to_card' };
  // Before the move, asking for the transfer still finds the refund; the same question after it
  // finds the transfer, with the card.
  expect(await ask('880003/details', wanted)).toMatchObject({ type: 'wallet_refund' });
  expect(await withdraw(880003, '2.40')).toEqual({ outcome: 'success' });
  expect(await ask('880003/details', wanted)).toMatchObject({
    type: 'wallet_to_card',
    cardDetails: { last_4_digits: '4242' },
  });
  expect((await ask('history?page=1')).data[0]).toMatchObject({ type: 'wallet_to_card' });

  // This brings the balance down for the last refusal: 6.50 less 2.40 moved and 3.00 paid leaves
  // 1.10, which is below the 2.00 asked for.
  wallets.add(DEMO_ID, { type: 'wallet_payment', amount: 300, orderId: 1, name: '' });
  const refusals = [
    ['moved already', 880003, '2.40', /already/],
    ['barred', 880003, '1.20', /can’t be moved/],
    ['too old', 880020, '1.50', /has passed/],
    ['another amount', 880019, '1.31', /no such/],
    ['a payment', 880010, '12.19', /no such/],
    ['no order', 0, '1.00', /no such/],
    ['more than is left', 880005, '2.00', /hold enough/],
  ] as const;
  // The label stands on both sides of the comparison so that a failure shows which case it was.
  for (const [what, order, amount, reason] of refusals)
    expect([what, (await withdraw(order, amount)).error.message]).toEqual([
      what,
      expect.stringMatching(reason),
    ]);
  // The lengths must match as well, so this also proves that none of the refused attempts left a
  // transfer.
  expect(ledger.transfers()).toMatchObject([{ orderId: 880003, amount: 240 }]);

  // The order and the amount are those that worked above, so only the owner makes the difference.
  const other = openWallet(SAVER_ID);
  expect((await other.withdraw(880003, '2.40')).error.message).toMatch(/no such/);
});
