import { randomUUID } from 'node:crypto';
import { notFound } from '../answers.ts';
import type { Payment } from '../payments/pay.ts';
import type { Pence } from '../pricing/money.ts';

/** What a bank's page needs to know: what it asks for, and where it leads. */
export interface PaymentPage {
  readonly payment: Payment;
  /** What the page names, without the wallet's share. */
  readonly amount: Pence;
  readonly countryId: number;
  readonly takeaway: string;
  readonly ends: PageEnds;
  /** What the payer has answered on the page before; this one then only passes it on. */
  readonly said?: 'pay' | 'decline' | 'cancel';
}

export interface PageEnds {
  readonly success: string;
  readonly cancelled: string;
  /** The phones' web view has an end of its own for a declined card; a site's page just says it. */
  readonly declined?: string;
  readonly error?: string;
}

export interface AddCardPage {
  readonly customerId: number;
  readonly ends: Pick<PageEnds, 'success' | 'cancelled'>;
}

/** By an address that nobody can guess. */
function createPages<Page>() {
  const pages = new Map<string, Page>();
  return {
    open(page: Page) {
      const id = randomUUID();
      pages.set(id, page);
      return id;
    },
    get(id: string) {
      const page = pages.get(id);
      if (!page) throw notFound('This page has expired.');
      return page;
    },
  };
}

/** The pages of banks on which a payer is, and the payments that an app's own sheet is to confirm. */
export const createPaymentPages = () => ({
  payments: createPages<PaymentPage>(),
  newCards: createPages<AddCardPage>(),
  /** What the payment SDK confirms, by its secret. */
  intents: createPages<{ readonly orderId: string; readonly customerId: number }>(),
});
