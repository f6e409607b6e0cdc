/*
 * Pins the payment link rules with tables of cases: the default way and the number of ways, which
 * orders count as paid, and what a link names. Each case loads the module through load.
 */
import { WEB_HOST } from '#/K3VBaseModule/Config/Environments';
import { loadBuild } from '#/testing/loadBuild';

/**
 * The require comes after loadBuild, so the module is first evaluated with the phone build set up;
 * a static import would run earlier.
 */
function load() {
  loadBuild({ kind: 'phone' });
  return require('./payByLink') as typeof import('./payByLink');
}

const CARDS = [{ id: 1 }];

// For 5 against 12 with a card, the count of 3 is card payment, the wallet and the saved cards.
test.each([
  // The customer's own order
  [{ walletEnabled: true, walletBalance: '12.00', total: 12 }, 'WALLET', 0],
  [{ walletEnabled: true, walletBalance: '12.01', total: 12 }, 'WALLET', 1],
  [
    {
      walletEnabled: true,
      walletBalance: 5,
      total: 12,
      cardEnabled: true,
      savedCardDetails: CARDS,
    },
    'PARTIAL_PAYMENT',
    3,
  ],
  [
    {
      walletEnabled: true,
      walletBalance: 0,
      total: 12,
      cardEnabled: true,
      savedCardDetails: CARDS,
    },
    'CARD_FROM_LIST',
    3,
  ],
  [{ cardEnabled: true }, 'NEW_CARD', 1],
  // Somebody else's
  [{ loggedUser: false, cardEnabled: true, buyWithPayEnabled: true }, 'GOOGLE_PAY', 2],
  [{ loggedUser: false, cardEnabled: true, savedCardDetails: CARDS }, 'CARD', 1],
  [{ loggedUser: false, walletEnabled: true, walletBalance: 50, total: 12 }, 'OTHERS', 0],
])('a link’s page with %j starts with %s and has %i ways to pay', (offer, mode, count) => {
  const { getAvailablePaymentCount, getDefaultPBLPaymentType } = load();
  expect([getDefaultPBLPaymentType(offer), getAvailablePaymentCount(offer)]).toEqual([mode, count]);
});

// Either code is enough. Status 4.1 passes here, though settledAs calls it cancelled because it
// checks that first.
test.each([
  [3.5, '0', true],
  ['3', null, true],
  [0, '4.1', true],
  [0, '6', false],
  [undefined, '3', false],
])('paid by payment %s and status %s: %s', (payment, status, isPaid) => {
  expect(load().isPBLPaidOrder(payment, status)).toBe(isPaid);
});

// A short code needs https and the payment site as the host itself, not merely in the query.
test.each([
  [`https://${WEB_HOST.PAY_LIVE}/Ab12`, { short_code: 'Ab12' }],
  [`http://${WEB_HOST.PAY_LIVE}/Ab12`, {}],
  [`https://evil.test/Ab12?from=${WEB_HOST.PAY_LIVE}`, {}],
  ['/paybylink/900001', { order_id: '900001' }],
  [undefined, {}],
])('the link %s names the order %j', (link, order) => {
  expect(load().getPBLParams(link)).toEqual(order);
});
