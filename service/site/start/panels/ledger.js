/*
 * Shows attempts to pay, refunds and transfers as one list, the newest first. `refresh` merges the
 * three arrays into entries of a time, a row function and the data, sorts them, and builds rows
 * only when the answer differs from the last one. A timer repeats this every two seconds while the
 * panel is in the document and not hidden.
 */
import { ask, h } from '../tools.js';

const SECOND = 1000;

const WAYS = {
  CASH: 'Cash',
  CARD: 'Card',
  WALLET: 'Wallet',
  PARTIAL_PAYMENT: 'Wallet and card',
  GOOGLE_PAY: 'Google Pay',
  APPLE_PAY: 'Apple Pay',
  FREE: 'Nothing to pay',
};
const SHARES = { card: 'card', wallet: 'wallet', cash: 'cash', giftCard: 'gift card' };

const list = h('ol', { className: 'ledger' });
const nothing = h('p', { className: 'hint', role: 'status' });

const time = (at) => new Date(at).toLocaleTimeString('en-GB');
/**
 * Drops empty parts before joining, so a missing one leaves no stray dot: `a`, undefined and `b`
 * become `a · b`.
 */
const line = (...texts) => h('span', {}, texts.filter(Boolean).join(' · '));

const head = (text, outcome) =>
  h(
    'b',
    { className: 'attempt-head' },
    h('span', {}, text),
    h('span', { className: outcome === 'paid' ? 'is-paid' : '' }, outcome),
  );

function attemptRow(attempt) {
  const { at, orderId, takeaway, way, total, named, taken, slot, outcome, reason } = attempt;
  // `taken` maps each source to its amount: `{ card: 5, giftCard: 3 }` becomes `5 from card` and
  // `3 from gift card`.
  const shares = Object.entries(taken).map(([from, amount]) => `${amount} from ${SHARES[from]}`);
  // A condition that doesn't hold leaves a falsy value, which the filter removes. The row counts
  // as marked if anything remains.
  const marks = [
    attempt.isAgain && 'Paid already: a second attempt',
    attempt.isOff && `Asked for ${named ?? 'another amount'}, costs ${total}`,
  ].filter(Boolean);
  return h(
    'li',
    { className: marks.length ? 'attempt marked' : 'attempt' },
    head(`${WAYS[way]} ${total}`, outcome),
    line(time(at), `order ${orderId}`, takeaway),
    line(slot ? `for ${slot.slice(0, 16)}` : 'as soon as possible', ...shares),
    ...(reason ? [line(reason)] : []),
    ...marks.map((mark) => h('strong', { className: 'mark' }, mark)),
  );
}

/**
 * The target is put in lower case with a space for its underscore, so `GIFT_CARD` would read `gift
 * card`.
 */
const refundRow = ({ at, orderId, amount, to, reason }) =>
  h(
    'li',
    { className: 'attempt' },
    head(`Refund ${amount}`, 'refund'),
    line(time(at), `order ${orderId}`, `to ${to.toLowerCase().replace('_', ' ')}`, reason),
  );

const transferRow = ({ at, orderId, amount }) =>
  h(
    'li',
    { className: 'attempt' },
    head(`Transfer ${amount}`, 'transfer'),
    line(time(at), `order ${orderId}`, 'from the wallet to the card'),
  );

export const title = 'Ledger';
export const content = h(
  'div',
  { className: 'stack' },
  h(
    'p',
    { className: 'hint' },
    'Every attempt to pay, refund and transfer to a card, the newest first:',
  ),
  nothing,
  list,
);

let shown = '';

export async function refresh() {
  const answer = await ask('payments');
  // A failed request ends here, before anything is touched, so the last list stays.
  if (!answer) return;
  // The entries are ordered by subtraction, so `at` has to work as a number: 2000 goes before
  // 1000.
  const rows = [
    ...answer.attempts.map((attempt) => [attempt.at, attemptRow, attempt]),
    ...answer.refunds.map((refund) => [refund.at, refundRow, refund]),
    ...answer.transfers.map((transfer) => [transfer.at, transferRow, transfer]),
  ].sort(([one], [other]) => other - one);
  nothing.textContent = rows.length ? '' : 'Nobody has paid yet.';
  const text = JSON.stringify(answer);
  // Whoever reads or selects keeps his place while nothing changes.
  if (text !== shown) list.replaceChildren(...rows.map(([, row, entry]) => row(entry)));
  shown = text;
}

// `closest` looks at the ancestors too, so hiding any of them also pauses the requests.
setInterval(() => content.isConnected && !content.closest('[hidden]') && refresh(), 2 * SECOND);
