/*
 * Takes payments from the sheets of Google Pay and Apple Pay and from a payment SDK. The sheet's
 * token is unsealed, a payment is built from it and handed to the shared pay function, which calls
 * back for the verdict. That verdict is then put into the words of the store's gateway. The SDK's
 * way has two steps: an intent is opened for an order and a customer first, and its secret later
 * stands for both when the payment is confirmed.
 */
import * as v from 'valibot';
import type { ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { json, unprocessable } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import type { Api, Call } from '../endpoints.ts';
import { bodyOf, number, optionalText, text } from '../input.ts';
import { alreadyPaid, checkTakeaway } from '../payments/checks.ts';
import { gatewayOf } from '../payments/gateway.ts';
import { namedTakeaways } from '../payments/namedTakeaways.ts';
import { openPage } from '../payments/openPage.ts';
import { type Payment, pay, type Verdict } from '../payments/pay.ts';
import { unsealed, verdictIn } from '../payments/sheetToken.ts';
import { toPence } from '../pricing/money.ts';

/**
 * A missing or null wallet_x counts as false. The gateway's amount may be left out, and then no
 * comparison with the total is made.
 */
const SheetPayment = v.object({
  type: v.picklist(['googlepay', 'applepay']),
  token_data: text,
  wallet_x: v.nullish(v.boolean(), false),
  gatewayAmount: v.optional(number),
  firstName: optionalText,
  lastName: optionalText,
  email: optionalText,
  mobileNo: optionalText,
});
type SheetPayment = v.InferOutput<typeof SheetPayment>;

const IntentConfirmation = v.object({ client_secret: text, token_data: text });
const Merchant = v.object({ merchantIdentifier: text, domainName: text });

/**
 * The part of a payment that differs between the two sheet routes: a signed-in customer, or none
 * but perhaps a guest.
 */
type Payer = Pick<Payment, 'customer' | 'guest'>;

/**
 * The keys are the two outcomes that have words of their own; the words for all others are given
 * where the answer is built.
 */
const CHECKOUT_WORDS = { paid: 'Authorized', pending: 'Pending' } as const;
const ADYEN_WORDS = { paid: 'Authorised', pending: 'RedirectShopper' } as const;

/**
 * The header is text that holds JSON, so it is parsed and checked in one go; a failure at either
 * step makes the whole read fail.
 */
const DeviceInfo = v.pipe(v.string(), v.parseJson(), v.object({ path: v.string() }));

/** The page of a site that asks; it stands only in the header with which all requests come. */
function pageOf(call: Call): string {
  // Reading it this way doesn't throw, so a request without the header, or with a broken one, goes
  // on with an empty path.
  const read = v.safeParse(DeviceInfo, call.req.header('deviceinfo'));
  return read.success ? read.output.path : '';
}

/** Each gateway has words of its own for how it went. */
function gatewayAnswer(gateway: string | null, { outcome, url }: Verdict): ServerRecord {
  // This also narrows the outcome to the keys of the word tables. Whatever else comes back is told
  // as a refusal.
  const isKnown = outcome === 'paid' || outcome === 'pending';
  if (gateway === 'adyen') {
    return { resultCode: isKnown ? ADYEN_WORDS[outcome] : 'Refused', url };
  }
  // Stores with another gateway, or with none, get this shape.
  const status = isKnown ? CHECKOUT_WORDS[outcome] : 'Declined';
  // Without an address to go to there is no redirect object, so the client isn't sent anywhere.
  const _links = url && { redirect: { href: url } };
  return { data: { payments: { status, _links } } };
}

/** Payments by the wallet of a phone or a browser. */
export function addWalletSheetEndpoints(api: Api, backEnd: BackEnd) {
  const { carts, guests, orders, paymentPages, people, verifiedUsers } = backEnd;

  // Shared by the signed-in route and the one without a session. The payer is spread into the
  // payment, so the routes differ only in who pays.
  function payBySheet(call: Call, orderId: string, sent: SheetPayment, payer: Payer) {
    const token = unsealed(sent.token_data);
    const payment: Payment = {
      orderId,
      takeaways: namedTakeaways(call),
      way: token.way,
      ...payer,
      usesWallet: sent.wallet_x,
      named: { card: token.amount },
    };
    const verdict = pay(backEnd, payment, (due, priced) => {
      // Both sides are compared in pence: a sheet that showed 12.50 needs 1250 to be due. This
      // comes before the verdict is read, so a wrong total stops even a token that would be
      // accepted.
      if (sent.gatewayAmount !== undefined && toPence(sent.gatewayAmount) !== due) {
        throw unprocessable('The amounts don’t add up to the total.');
      }
      const said = verdictIn(token);
      // A payment that is accepted or refused at once needs no page; only a pending one goes on to
      // the bank's check.
      if (said.outcome !== 'pending') return said;
      const redirectUrl = pageOf(call);
      // The page is given the same payment, so that it can be taken up again from there. What
      // openPage returns is called right away with the sum and the priced order.
      return openPage(backEnd, call, { kind: 'bank-check', payment, redirectUrl })(due, priced);
    });
    return verdict;
  }

  function answer(orderId: string, verdict: Verdict): ServerRecord {
    // When the order has changed, the customer gets the message in place of a gateway's answer, so
    // this has to come first.
    if (verdict.changed) return { outcome: 'failed', message: verdict.changed };
    // The store decides the gateway. A placed order brings its own cart; as long as the order
    // isn't placed, as after a refusal, the open cart is asked.
    const { store } = orders.placed(orderId)?.cart ?? carts.get(orderId);
    return gatewayAnswer(gatewayOf(store), verdict);
  }

  api.post('/consumer/checkout/order/:order/payment', async (call) => {
    const orderId = call.req.param('order');
    const payer = { customer: people.signedIn(call) };
    const sent = await bodyOf(call, SheetPayment);
    return json<ServerRecord>(answer(orderId, payBySheet(call, orderId, sent, payer)));
  });

  /**
   * An account for whoever has none yet, from what the sheet tells of him. Nobody gets into an
   * account that is there already by naming its address.
   */
  function newAccount({ email, firstName, lastName, mobileNo }: SheetPayment) {
    // Both an email and a phone number are needed. In each of the other cases there is no account,
    // and so no token for signing in later.
    if (!email || !mobileNo || people.byEmail(email)) return undefined;
    return people.add({ email, first_name: firstName, last_name: lastName, phone: mobileNo });
  }

  // Without any session: an order by link, or a basket's instant payment.
  api.post('/consumer/checkout/order/:order/upi/payment', async (call) => {
    const orderId = call.req.param('order');
    const sent = await bodyOf(call, SheetPayment);
    const payer = { customer: null, guest: guests.of(orderId) };
    const verdict = payBySheet(call, orderId, sent, payer);
    // The account waits for the payment's outcome, so a declined payment leaves none behind. The
    // payment itself has therefore run without a customer.
    const isUnderWay = verdict.outcome === 'paid' || verdict.outcome === 'pending';
    const account = isUnderWay ? newAccount(sent) : undefined;
    return json<ServerRecord>({
      ...answer(orderId, verdict),
      verifyToken: account && verifiedUsers.issue({ customerId: account.id }),
    });
  });

  // The payment SDK: the app gets a secret here, with which the SDK then charges.
  api.post('/payment-provider/paylorn-payment', async (call) => {
    const { id: customerId } = people.signedIn(call);
    const { orderId } = await bodyOf(call, v.object({ orderId: text }));
    // The order and its takeaway are checked before the intent is opened, so that a paid order
    // gets no new secret.
    if (orders.placed(orderId)) throw alreadyPaid();
    checkTakeaway(carts.get(orderId), namedTakeaways(call));
    // The secret is kept with the order and the customer, which is how the confirmation finds both
    // again.
    const client_secret = paymentPages.intents.open({ orderId, customerId });
    return json<{ readonly client_secret: string }>({ client_secret });
  });
  api.post('/payment-intents/confirm', async (call) => {
    const { client_secret, token_data } = await bodyOf(call, IntentConfirmation);
    // The order and the customer come from the intent, not from this request, so the secret must
    // have been handed out before.
    const { orderId, customerId } = paymentPages.intents.get(client_secret);
    // A customer who can't be found becomes null, and the payment goes on without one.
    const customer = people.all().find(({ id }) => id === customerId) ?? null;
    const token = unsealed(token_data);
    const payment: Payment = {
      orderId,
      way: token.way,
      customer,
      named: { card: token.amount },
    };
    // The SDK has a window of its own for the bank's questions; here they are answered with yes.
    const { outcome, reason } = pay(backEnd, payment, () =>
      token.verdict === 'pending' ? { outcome: 'paid' } : verdictIn(token),
    );
    // Only a paid outcome counts as success; for all others the reason becomes the error's
    // message.
    return json<ServerRecord>(
      outcome === 'paid'
        ? { paymentIntent: { status: 'Succeeded' } }
        : { error: { message: reason } },
    );
  });

  api.post('/payments/consumer/v1/generate-google-pay-jwt', async (call) => {
    const { merchantID, domain } = await bodyOf(call, v.object({ merchantID: text, domain: text }));
    // The base64url alphabet has no dot, so the token can still be split into its three parts at
    // the dots.
    const claims = Buffer.from(JSON.stringify({ merchantID, domain })).toString('base64url');
    return json<{ readonly token: string }>({ token: `stand-in.${claims}.unsigned` });
  });
  api.post('/payments/apple-pay/v1/generate-apple-session', async (call) => {
    const { merchantIdentifier, domainName } = await bodyOf(call, Merchant);
    return json<{ readonly data: ServerRecord }>({ data: { merchantIdentifier, domainName } });
  });

  api.get('/misc/ip', () => json<{ readonly ip: string }>({ ip: '203.0.113.7' }));
}
