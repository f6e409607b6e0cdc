/*
 * Sets up a signed-in cart with two lasagnes for tests of payment and adds to the device the calls
 * that confirm and pay for it. The cart's id ties everything together: it stands in the payment
 * paths, finds the placed order's total and picks this order's entries out of the ledger.
 */
import { SAVER_ID } from '../data/people.ts';
import { startCart } from '../testCart.ts';
import { sealed } from './sheetToken.ts';

const SAVED = '/consumer/optomany/order';
/** The card that pays. */
export const EVERYDAY = { customer_payment_id: 7001, cvv: '123' };

/** An order that the demo customer can pay, and what the ledger says of it. */
export async function startUnpaidOrder(
  options: { storeId?: number; by?: string; asSaver?: boolean } = {},
) {
  const { storeId, by = 'collection', asSaver = false } = options;
  const device = await startCart(storeId, { isSignedIn: true, by });
  const { backEnd } = device.service;
  // Comes before the dish is added, so that the calls from here on are made with the saver's
  // session.
  if (asSaver) device.carry(backEnd.sessions.openFor(SAVER_ID).access_token);
  await device.add('Lasagne', { quantity: '2' });
  await device.update({});
  const { cartId, call } = device;
  // Undefined until an order is placed under this cart's id.
  const total = () => backEnd.orders.placed(cartId)?.bill.total;
  return {
    ...device,
    backEnd,
    total,
    // The view gives pounds, and the product has to be rounded: 19.99 * 100 is 1998.9999999999998,
    // which becomes 1999 pence.
    price: async () => Math.round(Number((await device.view()).total.value) * 100),
    confirm: (payment: string) => call('PUT', `${device.cart}/confirm`, { payment }),
    payBySaved: (fields: object) => call('POST', `${SAVED}/${cartId}/payment`, fields),
    payByWallet: (fields: object) =>
      call('POST', `/consumer/wallet/order/${cartId}/payment`, fields),
    payBySheet: (fields: object) =>
      call('POST', `/consumer/checkout/order/${cartId}/payment`, fields),
    // The ledger's ids are turned into text first, since a strict comparison of a number with the
    // cart's id would never match.
    attempts: () => backEnd.ledger.all().filter(({ orderId }) => String(orderId) === cartId),
    outcomes: () =>
      backEnd.ledger
        .all()
        .filter(({ orderId }) => String(orderId) === cartId)
        .map(({ outcome }) => outcome),
  };
}
/**
 * Follows from what the function returns, so a helper added there is known here at once.
 */
export type Order = Awaited<ReturnType<typeof startUnpaidOrder>>;

export const inPounds = (pence: number) => (pence / 100).toFixed(2);

/** What the wallet's sheet gives for an amount. */
export const googlePay = (amount: number, verdict: 'paid' | 'declined' | 'pending' = 'paid') => ({
  type: 'googlepay',
  token_data: sealed({ wallet: 'googlepay', amount, verdict }),
});

/** Presses a button of a bank's page; gives the address that it leads to, or what it says. */
export async function answerPage({ service }: Order, url: string, answer: string) {
  const response = await service.request(url.replace('https:/', 'http://local'), {
    method: 'POST',
    headers: { 'content-type': 'application/x-www-form-urlencoded' },
    body: new URLSearchParams({ answer }).toString(),
  });
  return response.headers.get('location') ?? response.text();
}
