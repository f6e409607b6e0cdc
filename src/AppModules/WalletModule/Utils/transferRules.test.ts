/*
 * Checks the rules for moving money to a card, the merging of a transfer into its credit, and the
 * sign of amounts. The clock stands still at a fixed noon, so ages can be tested right at the 30
 * day limit.
 */
import type { WalletTransaction } from '../WalletModels';
import { filterToCardTransactions } from './filterToCardTransactions';
import { isDebit, plainAmount } from './transactionTexts';
import { canTransfer, isExpired } from './transferRules';

const HOUR = 60 * 60_000;
const DAY = 24 * HOUR;
const NOW = new Date(2026, 2, 20, 12);
/**
 * Writes a moment of the given age as local time. toISOString gives UTC, so the offset is taken
 * off first: an hour east of UTC it is -60, which adds the hour back. A day before NOW reads
 * '2026-03-19 12:00:00'.
 */
const dated = (age: number) => {
  const time = new Date(NOW.getTime() - age);
  const local = new Date(time.getTime() - time.getTimezoneOffset() * 60_000);
  return local.toISOString().slice(0, 19).replace('T', ' ');
};
/**
 * Can be transferred as it stands, so each case below changes only what it is about.
 */
const REFUND: WalletTransaction = {
  order_id: 812,
  type: 'wallet_refund',
  amount: '4.50',
  date: dated(DAY),
  withdrawal_status: '1',
};

beforeEach(() => void jest.useFakeTimers({ now: NOW }));
afterEach(() => void jest.useRealTimers());

// Two times false means that the row is no candidate at all, which differs from one that came too
// late.
it.each<[string, WalletTransaction, boolean, boolean]>([
  ['a refund', {}, true, false],
  [
    'a deposit, with a number as its status',
    { type: 'wallet_deposit', withdrawal_status: 1 },
    true,
    false,
  ],
  ['29 days and 23 hours old', { date: dated(30 * DAY - HOUR) }, true, false],
  ['30 days old', { date: dated(30 * DAY) }, false, true],
  [
    'a payment without a status',
    { type: 'wallet_payment', withdrawal_status: undefined },
    false,
    false,
  ],
  ['barred', { withdrawal_status: '0' }, false, false],
  ['transferred', { withdrawal_status: '2' }, false, false],
  ['of no order', { order_id: 0 }, false, false],
  ['of no amount', { amount: '0.00' }, false, false],
])('%s: whether it can go to the card, and whether that is too late', (_, change, can, late) => {
  // An undefined in the change replaces the value too, which is how a case removes the status.
  const row = { ...REFUND, ...change };
  expect([canTransfer(row), isExpired(row)]).toEqual([can, late]);
});

it('offers nothing for a row that never came', () => expect(canTransfer({})).toBe(false));

it('dates only the row that was transferred with the transfer', () => {
  // All four rows share one order, so only the status can tell which of them takes the date.
  const transfer = { ...REFUND, type: 'wallet_to_card', date: '2026-03-09 10:00:00' };
  const payment = { ...REFUND, type: 'wallet_payment', withdrawal_status: '0' };
  const moved = { ...REFUND, withdrawal_status: '2' };
  expect(filterToCardTransactions([transfer, moved, REFUND, payment])).toEqual([
    { ...moved, date: transfer.date },
    REFUND,
    payment,
  ]);
});

it.each([
  ['wallet_payment', '4.50', true],
  ['wallet_reverse_referrer', '-4.50', true],
  ['wallet_reverse_referree', '4.50', true],
  ['wallet_topup_referrer', '4.50', false],
  ['wallet_refund', 4.5, false],
])('%s of %s has one sign', (type, amount, minus) => {
  expect([isDebit({ type }), plainAmount({ amount })]).toEqual([minus, '4.50']);
});
