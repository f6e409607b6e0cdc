/*
 * Tests what can happen to an order once it is placed: cancelling, refund claims, substitutions,
 * late deliveries, and who may see it. A test plays the customer through calls and the takeaway
 * through the desk, moves the clock on with wait, and then reads the order or the ledger again.
 * Steps within a test build on each other, so their order matters. The ledger counts in
 * hundredths, while most answers show money as text with two decimals.
 */
import type { BasketLine } from '#/AppModules/BasketModule/BasketModels';
import { RECEIPT_TOKENS } from '../data/pastOrders.ts';
import { SAVER_ID } from '../data/people.ts';
import { startOrder } from '../testOrder.ts';

const MINUTE = 60_000;
const PAID_BY_LINK = 900002;
type TestOrder = Awaited<ReturnType<typeof startOrder>>;

/**
 * Refusals come either with one message or with an object of fields. Both end up as text here, so
 * a test can look for a phrase or for the name of a field.
 */
const reasonOf = ({ body }: { body: { error?: { message: string }; errors?: object } }) =>
  body.error?.message ?? JSON.stringify(body.errors);

/** Accepted, cooked, sent and handed over. */
function deliver({ cartId, desk }: TestOrder) {
  for (let step = 0; step < 4; step++) desk.next(cartId);
}

const cancel = ({ call, cartId }: TestOrder) =>
  call('POST', `/consumer/orders/${cartId}/help`, { type: 'cancel', reason_id: 2, reason: 'Late' });
const lookUp = async ({ call, cartId }: TestOrder) =>
  (await call('POST', `/consumer/lookup/order/${cartId}/refund/destination`)).body.data[0];
const choose = ({ call, cartId }: TestOrder, destination: string) =>
  call('POST', `/consumer/order/${cartId}/refund/destination`, { destination });

it('a customer cancels before the takeaway begins, and says once where the money goes', async () => {
  const order = await startOrder();
  const { backEnd, cartId } = order;
  // Read before cancelling, because the refund further down is compared with what the card paid.
  const { card } = backEnd.ledger.taken(Number(cartId));
  expect((await cancel(order)).body.outcome).toBe('success');
  expect(await order.details()).toMatchObject({
    status: '4.1',
    cancelled_by: 'consumer',
    cancel_reason_message_v2: 'Late',
  });
  // The second attempt finds the order cancelled and changes nothing.
  expect(reasonOf(await cancel(order))).toMatch(/cancelled already/);
  expect(await lookUp(order)).toMatchObject({ ask_for_refund_destination: true });
  // Cancelling alone pays nothing back; the money waits until the customer has chosen where it
  // goes.
  expect(backEnd.ledger.refunded(Number(cartId))).toBe(0);

  // An unknown destination is refused and does not use up the choice, since the next one still
  // counts.
  expect(reasonOf(await choose(order, 'BITCOIN'))).toContain('destination');
  await choose(order, 'WALLET');
  // The first choice is final, so the card is refused after the wallet.
  expect((await choose(order, 'CARD')).status).toBe(422);
  expect(backEnd.ledger.refunded(Number(cartId), 'WALLET')).toBe(card);
  // Only the chosen destination shows money. The amount in hundredths becomes text, as 1450 would
  // become "14.50".
  expect(await lookUp(order)).toMatchObject({
    ask_for_refund_destination: false,
    destination: { CARD: '0.00', WALLET: (card / 100).toFixed(2) },
  });
});

it('an order that has been accepted can only be cancelled at the desk', async () => {
  const order = await startOrder();
  // A minute is enough for the takeaway to accept, and from then on the customer's own cancelling
  // is refused.
  order.wait(MINUTE);
  expect(reasonOf(await cancel(order))).toMatch(/begun/);
  // With this setting on, cancelling at the desk sends the card's money to the wallet straight
  // away, without asking the customer for a destination.
  order.service.local.setSetting('country.enable_paylorn_wallet_to_card.status', 'ENABLED');
  order.desk.cancel(order.cartId, { by: 'client', reasonId: '1', reason: 'Too busy' });
  const id = Number(order.cartId);
  const { ledger } = order.backEnd;
  expect(ledger.refunded(id, 'WALLET')).toBe(ledger.taken(id).card);
  expect(order.pushes().at(-1)).toMatchObject({ status: '4.1' });
});

it('what did not come is refunded once, when the takeaway pays it, at the prices of the order', async () => {
  const order = await startOrder();
  const { backEnd, call, cartId, idOf, menu } = order;
  // The price changes after the order was placed. A refund by the current price would be 0.99 and
  // not the 3.00 expected below.
  backEnd.dishes.change(menu().store.id, idOf('Fries'), { price: 99 });
  const { item, id } = await order.receipt();
  const claim = (lines: object[]) =>
    call('POST', `/consumer/orders/${cartId}/refund/request`, { item: lines });
  // A claim sends the receipt's own lines back with a mark on them, so the ids are those of the
  // order.
  const missing = item
    .filter(({ name }: BasketLine) => name === 'Fries')
    .map((line: BasketLine) => ({ ...line, type: 'MISSING' }));

  // Nothing can be missing from an order that is still on its way, so the same claim is refused
  // before delivery and accepted after it.
  expect(reasonOf(await claim(missing))).toMatch(/not arrived/);
  deliver(order);
  // Refused are a line that the order does not have and, next, lines on which nothing is marked as
  // missing.
  expect(reasonOf(await claim([{ id: 1, type: 'MISSING' }]))).toContain('item');
  expect(reasonOf(await claim(item))).toContain('item');
  const [burger] = item;
  // Only the add-on is marked, not the burger around it. It cost nothing, so there is nothing to
  // give back.
  const free = { ...burger.addons[0], type: 'MISSING' };
  expect(reasonOf(await claim([{ ...burger, addons: [free] }]))).toMatch(/^Nothing was paid/);
  expect((await claim(missing)).body.outcome).toBe('success');
  // The first claim stands although it is not paid yet, and that is enough to refuse the second.
  expect((await claim(missing)).status).toBe(422);
  const refundOf = async () => (await order.details()).refund_request_log.refund_status_id;
  expect(await order.receipt()).toMatchObject({
    id,
    refund_request: [{ name: 'Fries', type: 'MISSING' }],
    refund_status: { requested_date: expect.any(String) },
  });
  // Between the claim and its payment the status is 1 and the ledger is untouched; paying takes it
  // to 4.
  expect([await refundOf(), backEnd.ledger.refunded(Number(cartId))]).toEqual([1, 0]);

  order.desk.payClaim(cartId);
  // A paid claim is no longer waiting, so paying it again throws and the amount cannot go out
  // twice.
  expect(() => order.desk.payClaim(cartId)).toThrow(/Nobody/);
  expect((await order.receipt()).refund_status).toMatchObject({
    refund_date: expect.any(String),
    amount: '3.00',
    data: { message: expect.stringContaining('<amount>') },
  });
  // 300 hundredths is what the Fries cost when they were ordered, and it goes back to the card
  // that paid.
  expect([await refundOf(), backEnd.ledger.refunded(Number(cartId), 'CARD')]).toEqual([4, 300]);
  expect(order.pushes().at(-1)).toMatchObject({ type: 'Refund', order_info_id: cartId });

  // An order paid in cash has no card payment to send back, so the claim is refused and the
  // customer is pointed to the takeaway.
  const byCash = await startOrder({ paysCash: true });
  const [line] = (await byCash.receipt()).item;
  const path = `/consumer/orders/${byCash.cartId}/refund/request`;
  const refused = await byCash.call('POST', path, { item: [{ ...line, type: 'MISSING' }] });
  expect(reasonOf(refused)).toMatch(/ask the takeaway/);
});

it('an earlier order gives back what is still owed for a dish, to where it came from', async () => {
  const { backEnd, call, desk } = await startOrder();
  // Each of these seeded orders brings its own case: a dish replaced earlier, a payment shared
  // with a gift card, a cancelled order, and a meal whose add-ons are claimed.
  const [replaced, byGiftCard, cancelled, asMeal] = [880003, 880012, 880006, 880004];
  const whole = (line: BasketLine): object => ({ ...line, type: 'MISSING' });
  // Claims the first line of a past order and, if that is accepted, has the desk pay at once. The
  // receipt is read again at the end, because the amount appears on it only after the payment.
  const claimFirst = async (id: number, marked = whole) => {
    const receipt = async () => (await call('GET', `/consumer/orders/${id}/receipt`)).body.data;
    const [line] = (await receipt()).item;
    const path = `/consumer/orders/${id}/refund/request`;
    const { status } = await call('POST', path, { item: [marked(line)] });
    if (status === 200) desk.payClaim(id);
    return [status, (await receipt()).refund_status?.amount];
  };
  // 9.50, less its share of a deal; 1.00 came back when the dish was replaced.
  expect(await claimFirst(replaced)).toEqual([200, '7.82']);
  // The card had paid 1.99.
  expect(await claimFirst(byGiftCard)).toEqual([200, '11.00']);
  // Of the 11.00 the card gets back its 1.99, and 1100 - 199 = 901 returns to the gift card, which
  // had 2500 left.
  expect(backEnd.purses.giftCards.left('YV25-GIFT-CARD-0025')).toBe(2500 + 901);
  // A cancelled order takes no claim, so no amount appears on its receipt either.
  expect(await claimFirst(cancelled)).toEqual([422, undefined]);
  // Marks the add-ons and not the line itself, and names each twice. Counting them twice would
  // give 5.10 in place of 2.55.
  const namedTwice = ({ id, addons = [] }: BasketLine) => {
    const missing = addons.map((addOn) => ({ ...addOn, type: 'MISSING' }));
    return { id, addons: [...missing, ...missing] };
  };
  // 3.00, less 15% that everything had off.
  expect(await claimFirst(asMeal, namedTwice)).toEqual([200, '2.55']);
});

it('a substituted line gives back the difference, and never more than was paid', async () => {
  const order = await startOrder();
  const { backEnd, cartId, desk } = order;
  const id = Number(cartId);
  const [burgers, fries] = (await order.receipt()).item;
  desk.substitute(cartId, fries.id, 'Chilli Oil');
  expect(order.pushes().at(-1)?.message).toContain('substituted');
  desk.markSoldOut(cartId, burgers.id);
  // A line can be changed only once, so a second attempt throws and cannot add another refund.
  expect(() => desk.markSoldOut(cartId, burgers.id)).toThrow(/changed/);
  const [first, second] = (await order.receipt()).item;
  // Two burgers at 7.00 make 14. This amount is in whole units, not in the ledger's hundredths.
  expect(first.misc).toMatchObject({
    original_details: [],
    deleted_details: [{ name: 'Chicken Burger', quantity: 2, price: '7.00' }],
    refund_amount: 14,
  });
  // Fries for 3.00 became Chilli Oil for 0.50, which leaves 2.50 to give back.
  expect(second.misc).toMatchObject({
    replaced_details: [{ name: 'Chilli Oil', quantity: 1, price: '0.50' }],
    refund_amount: 2.5,
  });

  desk.cancel(cartId, { by: 'client', reasonId: '1', reason: 'Too busy' });
  await choose(order, 'CARD');
  // What the changed lines gave back counts towards the refund for cancelling, so the total comes
  // to exactly what the card paid.
  expect(backEnd.ledger.refunded(id)).toBe(backEnd.ledger.taken(id).card);
});

it('a takeaway names a new time for a late delivery, once it has thought', async () => {
  const order = await startOrder();
  const ask = async () => {
    await order.details();
    return (await order.call('POST', `/consumer/orders/${order.cartId}/chatbot/lookup`, {})).body;
  };
  order.wait(3 * MINUTE);
  // After three minutes the delivery is not late, so there is no new time to ask for.
  expect(await ask()).toEqual({ outcome: 'failed' });
  // A held order does not move on by itself, so the wait that follows makes it late instead of
  // delivered.
  order.desk.hold(order.cartId);
  order.wait(50 * MINUTE);
  // The empty time says that the question has reached the takeaway and is not answered yet.
  expect(await ask()).toMatchObject({ outcome: 'success', updated_delivery_time: '' });
  // Six seconds are enough for an answer when nobody is at the desk. The new time must then show
  // in the order as well.
  order.wait(6000);
  const { updated_delivery_time } = await ask();
  expect((await order.details()).delivery_time).toBe(updated_delivery_time);
  // Asking again repeats the time that was given and does not start another wait.
  expect(await ask()).toMatchObject({ updated_delivery_time });
});

it('somebody at the desk decides when a late delivery comes, or refuses to say', async () => {
  const order = await startOrder();
  const { cartId, desk } = order;
  const ask = async () => {
    await order.details();
    return (await order.call('POST', `/consumer/orders/${cartId}/chatbot/lookup`, {})).body;
  };
  // The answer while a question is open: a success, but without a time.
  const waits = { outcome: 'success', updated_delivery_time: '' };
  order.wait(MINUTE);
  desk.hold(cartId);
  desk.speedUp(cartId, 60);
  // The customer has not asked yet, so the desk has no question to answer.
  expect(() => desk.newTime(cartId, 20)).toThrow(/Nobody/);
  expect(await ask()).toMatchObject(waits);
  order.wait(8000);
  // Looking at the desk shows that somebody is there, so the question stays open although eight
  // seconds have passed. Without that, the test above got its answer after six.
  desk.look();
  expect(await ask()).toMatchObject(waits);
  desk.refuseTime(cartId);
  // The refusal is told once; the next call puts a new question, which waits again.
  expect(await ask()).toEqual({ outcome: 'failed' });

  expect(await ask()).toMatchObject(waits);
  desk.newTime(cartId, 20);
  const { updated_delivery_time } = await ask();
  expect(await order.details()).toMatchObject({
    status: '2',
    delivery_time: updated_delivery_time,
  });
  desk.goOn(cartId);
  // The promised time was 20 minutes away. One minute past it, the order that was let go has
  // reached its next expected status.
  order.wait(21 * MINUTE);
  expect(await order.status()).toBe('3.5');

  // Nobody came back to the desk.
  const other = await startOrder({ isHeld: true });
  other.desk.next(other.cartId);
  other.desk.speedUp(other.cartId, 60);
  const lookUp = () => other.call('POST', `/consumer/orders/${other.cartId}/chatbot/lookup`, {});
  // One look keeps the question open only for a while: after eleven seconds without another, a
  // time comes by itself.
  other.desk.look();
  expect((await lookUp()).body).toMatchObject(waits);
  other.wait(11_000);
  expect((await lookUp()).body.updated_delivery_time).toMatch(/:00$/);

  // The driver has gone before anybody answered.
  other.desk.speedUp(other.cartId, 60);
  expect((await lookUp()).body).toMatchObject(waits);
  other.desk.next(other.cartId);
  other.desk.next(other.cartId);
  // The two steps above took the order too far for a new time, so the open question is gone and
  // answering it throws.
  expect(() => other.desk.newTime(other.cartId, 20)).toThrow(/Nobody/);
});

it('nobody sees or changes the order of another', async () => {
  const order = await startOrder();
  const { backEnd, call, carry, cartId } = order;
  const item = (await order.receipt()).item.map((line: BasketLine) => ({
    ...line,
    type: 'MISSING',
  }));
  // These scores are valid in form, so a refusal comes from the order and not from the body.
  const scores = { match_id: 1, team_a_score: 1, team_b_score: 1 };
  // The calls that take an order's id, each tried below with several owners. An entry with a body,
  // even an empty one, is sent as POST and the others as GET. A new call of this kind belongs in
  // this list to be covered.
  const callsFor = (id: number | string): [path: string, body?: object][] => [
    [`/consumer/orders/${id}`],
    [`/consumer/orders/track/${id}`],
    [`/consumer/orders/${id}/receipt`],
    [`/consumer/orders/${id}/help`, { type: 'cancel' }],
    [`/consumer/orders/${id}/refund/request`, { item }],
    [`/consumer/lookup/order/${id}/refund/destination`, {}],
    [`/consumer/order/${id}/refund/destination`, { destination: 'CARD' }],
    [`/consumer/orders/${id}/chatbot/lookup`, {}],
    [`/consumer/reorder/${id}`, {}],
    ['/consumer/match/participant', { ...scores, order_id: id }],
  ];
  const answering = '/checkout/consumer/custom-checkout/orders';
  const answers = { order_id: cartId, customer_response: [] };
  const refusals = async (id: number | string) => {
    const answered = callsFor(id).map(([path, body]) => call(body ? 'POST' : 'GET', path, body));
    return (await Promise.all(answered)).map(({ status }) => status);
  };
  // Only the length of the list is used here, so the id 0 is never sent.
  const all = (status: number) => callsFor(0).map(() => status);
  const byToken = (token: string) => call('GET', `/guest/consumer/order?token=${token}`);

  carry(backEnd.sessions.openPublic().access_token);
  // A public session names no customer, so each call asks for a sign-in before it looks at the
  // owner.
  expect(await refusals(cartId)).toEqual(all(401));
  expect((await call('POST', answering, answers)).status).toBe(401);
  carry(backEnd.sessions.openFor(SAVER_ID).access_token);
  expect((await call('GET', '/consumer/orders')).body.data).toEqual([]);
  // A customer who is signed in but does not own the order gets 403 in place of 401.
  expect(await refusals(cartId)).toEqual(all(403));
  // Answers to the takeaway's questions refuse another's order with 422, which is why this call is
  // not part of the list.
  expect((await call('POST', answering, answers)).status).toBe(422);
  const guests = backEnd.orders.withToken(RECEIPT_TOKENS.guest);
  // A guest's order opens by the token of its receipt, further down, and not by its id for a
  // customer who is signed in.
  expect(await refusals(Number(guests?.id))).toEqual(all(403));
  // Nobody's may be looked at by its link.
  expect(await refusals(PAID_BY_LINK)).toEqual([200, 200, 200, ...all(403).slice(3)]);
  expect(reasonOf(await call('GET', '/consumer/orders/1'))).toBe(
    'Request OrderArchive resource cannot be found',
  );

  // From here on nobody has a session, so the token in the query has to be enough to open a
  // receipt.
  carry('');
  expect((await call('GET', `/consumer/dine-in/${cartId}/receipt`)).status).toBe(404);
  expect(reasonOf(await byToken('wrong'))).toMatch(/explicit deny$/);
  expect((await byToken(RECEIPT_TOKENS.guest)).body.data.customer.firstname).toBe('Alex');
  const till = await call('GET', `/consumer/kiosk/receipt?token=${RECEIPT_TOKENS.kiosk}`);
  expect(till.body).toMatchObject({ product_id: 29, type: 'waiting' });
});
