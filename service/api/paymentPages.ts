import * as v from 'valibot';
import { FieldRefusal, json, Refusal, success } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import { savedAs, testCard } from '../data/testCards.ts';
import type { Api, Call } from '../endpoints.ts';
import { bodyOf, invalid, number, optionalText, queryOf, text } from '../input.ts';
import { cardEndsFor, here, PAGE_HOST } from '../payments/pageEnds.ts';
import { addCardPage } from '../payments/pages/addCardPage.ts';
import {
  closedPage,
  endedPage,
  type PageKind,
  passingPage,
  paymentPage,
} from '../payments/pages/paymentPage.ts';
import { walletSheet } from '../payments/pages/walletSheet.ts';
import { pay, type Verdict } from '../payments/pay.ts';
import { toPence } from '../pricing/money.ts';

const Answer = v.object({ answer: v.picklist(['pay', 'decline', 'cancel', 'error']) });
const NewCard = v.object({ answer: v.picklist(['store', 'cancel']), last4: optionalText });
const Sheet = v.object({
  wallet: v.picklist(['googlepay', 'applepay']),
  amount: v.pipe(number, v.minValue(0), v.transform(toPence)),
  currency: optionalText,
  merchant: optionalText,
});
const Tokenization = v.object({ redirectUrl: text });

const SAID = {
  pay: { outcome: 'paid' },
  decline: { outcome: 'declined', reason: 'Your card was declined. Please try another one.' },
  cancel: { outcome: 'cancelled', reason: 'The payer left the page.' },
  error: { outcome: 'cancelled', reason: 'The bank did not answer.' },
} as const satisfies Record<string, Verdict>;

/** The pages on which a payer talks to his bank. */
export function addPaymentPages(api: Api, backEnd: BackEnd) {
  const { orders, paymentPages, people, savedCards } = backEnd;

  async function answered(call: Call, kind: PageKind, id: string) {
    const page = paymentPages.payments.get(id);
    const { answer } = await bodyOf(call, Answer);
    const { ends } = page;
    try {
      const verdict = pay(backEnd, page.payment, () => SAID[answer]);
      if (verdict.outcome === 'paid') return call.redirect(here(ends.success), 303);
      if (verdict.changed) return closedPage(kind, String(verdict.reason), here(ends.cancelled));
    } catch (failure) {
      if (!(failure instanceof Refusal || failure instanceof FieldRefusal)) throw failure;
      // Who comes back to the page after he has paid is led to his order.
      const isPlaced = orders.placed(page.payment.orderId) !== undefined;
      const next = isPlaced ? ends.success : ends.cancelled;
      if (isPlaced || answer === 'pay') return closedPage(kind, failure.message, here(next));
    }
    if (answer === 'error' && ends.error) return call.redirect(here(ends.error), 303);
    if (answer !== 'decline') return call.redirect(here(ends.cancelled), 303);
    // Led to itself, the page can be gone back to without its answer being sent again.
    return call.redirect(ends.declined ? here(ends.declined) : '?declined', 303);
  }

  for (const kind of ['card-page', 'bank-check'] as const) {
    api.get(`/${kind}/:page`, (call) => {
      const page = paymentPages.payments.get(call.req.param('page') ?? '');
      if (page.said) return passingPage(kind, page.said);
      const isDeclined = call.req.query('declined') !== undefined;
      return paymentPage(kind, page, isDeclined ? SAID.decline.reason : undefined);
    });
    api.post(`/${kind}/:page`, (call) => answered(call, kind, call.req.param('page') ?? ''));
  }

  api.get('/wallet-sheet', (call) => walletSheet(queryOf(call, Sheet)));

  // Where a phone's web view ends up; it goes by the address alone.
  api.get('/ended/error', () => json<{ readonly error: string }>({ error: SAID.error.reason }));
  api.get('/ended/:end', endedPage);
  api.get('/ended/:end/:rest', endedPage);

  api.get('/consumer/card/tokenization', (call) => {
    const { id: customerId } = people.signedIn(call);
    const { redirectUrl } = queryOf(call, Tokenization);
    const id = paymentPages.newCards.open({ customerId, ends: cardEndsFor(redirectUrl) });
    const query = new URLSearchParams({ redirectUrl });
    return json<{ readonly url: string }>({ url: `${PAGE_HOST}/add-card/${id}?${query}` });
  });
  api.get('/add-card/:page', (call) => {
    paymentPages.newCards.get(call.req.param('page'));
    return addCardPage();
  });
  api.post('/add-card/:page', async (call) => {
    const { customerId, ends } = paymentPages.newCards.get(call.req.param('page'));
    const { answer, last4 } = await bodyOf(call, NewCard);
    if (answer === 'cancel') return call.redirect(here(ends.cancelled), 303);
    const card = testCard(last4);
    if (!card) throw invalid('card');
    savedCards.add(customerId, savedAs(card));
    return call.redirect(here(ends.success), 303);
  });
  api.delete('/consumer/card', (call) => {
    savedCards.removeAll(people.signedIn(call).id);
    return success();
  });
}
