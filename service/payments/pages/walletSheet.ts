import { html, raw } from 'hono/html';
import { asText, type Pence } from '../../pricing/money.ts';
import { APP_ADDRESS } from '../../standInPage.ts';
import { sealed } from '../sheetToken.ts';
import { shell } from './shell.ts';

interface Sheet {
  readonly wallet: 'googlepay' | 'applepay';
  readonly amount: Pence;
  readonly currency: string;
  readonly merchant: string;
}

const NAMES = { googlepay: 'Google Pay', applepay: 'Apple Pay' };

/** It lies over the app: at the bottom of a phone, in the middle of a wide window. */
const OVERLAY = html`<style>
  body { background: rgb(0 0 0 / 45%); place-content: end center; padding: 0 }
  main { border-radius: 16px 16px 0 0 }
  @media (width >= 600px) { body { place-content: center } main { border-radius: 16px } }
</style>`;

/** Tells the app once what the payer has done; a phone's browser leads back to it with the answer. */
const SCRIPT = raw(`<script>
  const tell = (answer) => {
    const text = JSON.stringify(answer);
    const app = new URLSearchParams(location.search).get('redirect');
    if (${APP_ADDRESS}.test(app)) location.href = app + '?answer=' + encodeURIComponent(text);
    else (window.opener ?? window.parent).postMessage(text, location.origin);
  };
  const form = document.querySelector('form');
  form.addEventListener('submit', (event) => {
    event.preventDefault();
    const { token, status, message } = event.submitter.dataset;
    if (status) return tell({ status, message });
    const payer = new FormData(form);
    const field = (name) => payer.get(name).trim() || undefined;
    const [firstName, ...others] = (field('name') ?? '').split(/\\s+/);
    const billingAddress = { name: field('name'), address1: '8 Fossgate', locality: 'York',
      postalCode: 'YO1 9TA', countryCode: 'GB', phoneNumber: field('phone') };
    tell({ token, email: field('email'), firstName: firstName || undefined,
      lastName: others.join(' ') || undefined, phoneNumber: field('phone'), billingAddress });
  });
  addEventListener('keydown', ({ key }) => key === 'Escape' && tell({ status: 'cancelled' }));
  document.querySelector('.main').focus();
</script>`);

export function walletSheet({ wallet, amount, currency, merchant }: Sheet) {
  const token = (verdict: 'paid' | 'declined' | 'pending') => sealed({ wallet, amount, verdict });
  return shell({
    title: NAMES[wallet],
    head: OVERLAY,
    content: html`
      <h1>${NAMES[wallet]}</h1>
      <p><span class="amount">${currency} ${asText(amount)}</span><br><span class="quiet">to ${merchant}</span></p>
      <form>
        <label>Name <input name="name" value="Charlie Reed" autocomplete="off"></label>
        <label>E-mail <input name="email" type="email" value="charlie.reed@mail.test" autocomplete="off"></label>
        <label>Phone <input name="phone" type="tel" value="07700900555" autocomplete="off"></label>
        <button class="main" data-token="${token('paid')}">Pay</button>
        <button data-token="${token('pending')}">Pay, but the bank asks</button>
        <button data-token="${token('declined')}">Decline</button>
        <button formnovalidate data-status="failed" data-message="The wallet is out of order.">Fail</button>
        <button formnovalidate data-status="cancelled">Cancel</button>
      </form>
      ${SCRIPT}`,
  });
}
