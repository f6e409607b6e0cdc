import { inspect } from 'node:util';
import { getCardDetailsAction } from '#/AppModules/ProfileModule/ProfileActions';
import { act, atCheckout, payPress } from '#/testing/checkout';
import type { App } from '#/testing/startApp';
import { storedTexts } from '#/testing/storedTexts';
import { pressInSheet } from '#/testing/walletSheet';
import { handlePaymentOptionClick } from './QuickCheckoutActions';

/** Whatever reaches a console, a log, another service or the device's storage; payments only by their address. */
function overhear(app: App) {
  const heard: string[] = [];
  for (const way of ['log', 'info', 'warn', 'error'] as const)
    jest
      .spyOn(console, way)
      .mockImplementation((...said) => void heard.push(inspect(said, { depth: 9 })));
  const { fetch } = app.service;
  app.service.fetch = async (request: Request) => {
    heard.push(request.url);
    if (!request.url.includes('/payment')) heard.push(await request.clone().text());
    return fetch(request);
  };
  return async () => {
    const { recordedCalls } = await import('#/platform/services/recorder');
    return [...heard, JSON.stringify([recordedCalls(), await storedTexts(app)])].join('\n');
  };
}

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
  const report = overhear(app);
  const pay = await choose(app);
  for (const mode of ['error', 'garbled', 'lost', 'normal'] as const) {
    app.service.local.setFault({ path: '/payment', mode });
    await pay();
  }
  expect(app.service.backEnd.ledger.all()).toHaveLength(2);
  const heard = await report();
  expect(heard).toContain('purchase_failed');
  expect(heard).not.toContain(secret);
});
