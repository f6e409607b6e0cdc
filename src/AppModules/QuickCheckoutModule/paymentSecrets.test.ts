/*
 * Checks that a card's security code and a wallet's payment token stay out of what is reported
 * when payments go wrong. Each way to pay is prepared once and hands back its press as a function,
 * which the test repeats under three faults and then in the normal mode.
 */
import { getCardDetailsAction } from '#/AppModules/ProfileModule/ProfileActions';
import { act, atCheckout, payPress } from '#/testing/checkout';
import { overhear } from '#/testing/overhear';
import type { App } from '#/testing/startApp';
import { pressInSheet } from '#/testing/walletSheet';
import { handlePaymentOptionClick } from './QuickCheckoutActions';

async function payByCard(app: App) {
  await act(app, getCardDetailsAction('checkout'));
  await act(app, handlePaymentOptionClick({ paymentType: 'CARD_FROM_LIST', cardId: 7001 }));
  return () => act(app, payPress('CARD_FROM_LIST', '9871'));
}

async function payBySheet(app: App) {
  pressInSheet(app, 'Decline');
  return () => act(app, payPress('GOOGLE_PAY'));
}

it.each([
  ['security code', '9871', payByCard],
  ['payment token', 'stand-in-', payBySheet],
])('no %s is heard of, however the payment ends', async (_, secret, choose) => {
  const app = await atCheckout();
  const report = overhear(app, ({ url }) => url.includes('/payment'));
  const pay = await choose(app);
  for (const mode of ['error', 'garbled', 'lost', 'normal'] as const) {
    app.service.local.setFault({ path: '/payment', mode });
    await pay();
  }
  // Four presses leave two entries, so payments did get through to the service while the report
  // was being gathered.
  expect(app.service.backEnd.ledger.all()).toHaveLength(2);
  const heard = await report();
  // Without this line an empty report would pass the check below.
  expect(heard).toContain('purchase_failed');
  expect(heard).not.toContain(secret);
});
