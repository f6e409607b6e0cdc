import { pence, startCart } from '../testCart.ts';
import { answerPage, googlePay, startUnpaidOrder } from './testUnpaidOrder.ts';

test.each([
  [
    'a site',
    'http://market-site.app.localhost:8090/checkout?from=basket',
    {
      cancel: '/checkout?from=basket',
      decline: /^\?declined$/,
      pay: /^\/order-tracking\/4095010\/\d+\?c$/,
    },
  ],
  [
    'a phone',
    undefined,
    {
      cancel: '/secure.paylorn.test/ended/do=cancel',
      decline: '/secure.paylorn.test/ended/payment/cancelled',
      pay: /^\/secure.paylorn.test\/ended\/order-tracking\/\d+$/,
    },
  ],
  ['a stranger', 'https://thief.example//checkout', { cancel: '/checkout' }],
])('a card page leads back to %s', async (_, redirectUrl, ends) => {
  const order = await startUnpaidOrder();
  const { url } = (
    await order.call('POST', `/consumer/v1/cart/${order.cartId}/payment`, { redirectUrl })
  ).body;
  for (const [answer, end] of Object.entries(ends)) {
    expect(await answerPage(order, url, answer)).toMatch(end);
  }
});

test('a card page charges what it has shown, or nothing', async () => {
  const order = await startUnpaidOrder();
  const { url } = (await order.call('POST', `/consumer/v1/cart/${order.cartId}/payment`, {})).body;
  await order.add('Fries');
  expect(await answerPage(order, url, 'pay')).toContain('The amount has changed');
  expect(order.total()).toBeUndefined();
});

test('a wallet’s share comes off the sheet only when the back end is told', async () => {
  const order = await startUnpaidOrder();
  const held = order.backEnd.wallets.balance(700001);
  const sheet = googlePay((await order.price()) - held);
  expect((await order.payBySheet(sheet)).status).toBe(422);
  const { body } = await order.payBySheet({ ...sheet, wallet_x: true });
  expect(body.data.payments.status).toBe('Authorized');
  expect(order.backEnd.wallets.balance(700001)).toBe(0);
});

test('whoever pays by a sheet without an account gets one, and never somebody else’s', async () => {
  const payAs = async (email: string) => {
    const { add, cartId, call, service } = await startCart(undefined, { by: 'collection' });
    const { body } = await add('Lasagne', { quantity: '2' });
    const answer = await call('POST', `/consumer/checkout/order/${cartId}/upi/payment`, {
      ...googlePay(pence(body.basket.total)),
      firstName: 'Ida',
      lastName: 'Moss',
      email,
      mobileNo: '447700900199',
    });
    return { ...answer.body, account: service.backEnd.people.byEmail(email) };
  };
  const paid = { data: { payments: { status: 'Authorized' } } };
  const added = await payAs('ida@mail.test');
  expect(added).toMatchObject({ ...paid, account: { first_name: 'Ida' } });
  expect(added.verifyToken).toEqual(expect.any(String));
  const known = await payAs('demo@yumvia.test');
  expect(known).toMatchObject({ ...paid, account: { first_name: 'Robin' } });
  expect(known.verifyToken).toBeUndefined();
});

test('the payment SDK charges an intent once', async () => {
  const order = await startUnpaidOrder();
  const open = () =>
    order.call('POST', '/payment-provider/paylorn-payment', { orderId: order.cartId });
  const { client_secret } = (await open()).body;
  const { token_data } = googlePay(await order.price());
  const confirm = () =>
    order.call('POST', '/payment-intents/confirm', { client_secret, token_data });
  expect((await confirm()).body).toEqual({ paymentIntent: { status: 'Succeeded' } });
  expect((await confirm()).body.error.message).toContain('already paid');
  expect((await open()).body.error.message).toContain('already paid');
});
