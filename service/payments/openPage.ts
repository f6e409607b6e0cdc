import type { BackEnd } from '../backEnd.ts';
import type { Call } from '../endpoints.ts';
import type { Pence } from '../pricing/money.ts';
import type { PricedCart } from '../pricing/priceCart.ts';
import { endsFor, PAGE_HOST } from './pageEnds.ts';
import type { Payment, Verdict } from './pay.ts';

interface Wanted {
  readonly kind: 'card-page' | 'bank-check';
  readonly payment: Payment;
  readonly redirectUrl: string;
}

/** Sends the payer to a page of his bank's, which charges what it shows. */
export function openPage(
  { paymentPages }: BackEnd,
  call: Call,
  { kind, payment, redirectUrl }: Wanted,
) {
  return (amount: Pence, { cart, takeaway }: PricedCart): Verdict => {
    const ends = endsFor(call, { cart, guest: payment.guest, redirectUrl });
    const id = paymentPages.payments.open({
      payment: { ...payment, named: { card: amount } },
      amount,
      countryId: takeaway.country_id,
      takeaway: takeaway.name,
      ends,
    });
    // As with real banks, the address holds where the page leads; the page itself goes by its record.
    const query = new URLSearchParams({ successUrl: ends.success, cancelUrl: ends.cancelled });
    return { outcome: 'pending', url: `${PAGE_HOST}/${kind}/${id}?${query}` };
  };
}
