import { html } from 'hono/html';
import { priceText } from '../../pricing/money.ts';
import type { PaymentPage } from '../../state/paymentPages.ts';
import { shell } from './shell.ts';

const TITLES = {
  'card-page': 'Pay by card',
  'bank-check': 'Your bank asks: is this you?',
} as const;
export type PageKind = keyof typeof TITLES;

/** Asks for the money; without `notice` nothing has been tried yet. */
export const paymentPage = (
  kind: PageKind,
  { amount, countryId, takeaway, ends }: PaymentPage,
  notice?: string,
) =>
  shell({
    title: TITLES[kind],
    content: html`
      <h1>${TITLES[kind]}</h1>
      <p><span class="amount">${priceText(amount, countryId)}</span><br><span class="quiet">to ${takeaway}</span></p>
      ${notice ? html`<p class="bad" role="alert">${notice}</p>` : ''}
      <form method="post">
        <button class="main" name="answer" value="pay">Pay</button>
        <button name="answer" value="decline">Decline</button>
        <button name="answer" value="cancel">Cancel</button>
        ${ends.error ? html`<button name="answer" value="error">Show an error</button>` : ''}
      </form>`,
  });

/** The payer has said it on the page before, and waits here for his bank's word. */
export const passingPage = (kind: PageKind, answer: string) =>
  shell({
    title: TITLES[kind],
    content: html`
      <h1>One moment…</h1>
      <p class="quiet">Your bank is being asked.</p>
      <form method="post">
        <input type="hidden" name="answer" value="${answer}">
        <button class="main">Go on</button>
      </form>
      <script>document.forms[0].submit();</script>`,
  });

/** After this the page has nothing more to ask; it only leads on. */
export const closedPage = (kind: PageKind, notice: string, next: string) =>
  shell({
    title: TITLES[kind],
    content: html`
      <h1>${notice}</h1>
      <p class="quiet">This page has charged nothing.</p>
      <a class="button main" href="${next}">Go on</a>`,
  });

export const endedPage = () =>
  shell({
    title: 'Back to the app',
    content: html`
      <h1>This page is done</h1>
      <p class="quiet">The app goes on by itself, or with its back arrow.</p>`,
  });
