import { html } from 'hono/html';
import type { LinkedOrder } from '../../data/linkedOrders.ts';
import type { StoreRecord } from '../../data/stores.ts';
import { type Pence, priceText } from '../../pricing/money.ts';
import { shell } from './shell.ts';

interface Due {
  readonly amount: Pence;
  readonly takeaway: StoreRecord;
}

/** Asks for the money of an order that a takeaway has sent a link for. */
export const linkPage = ({ id }: LinkedOrder, { amount, takeaway }: Due) =>
  shell({
    title: `Pay for order ${id}`,
    content: html`
      <h1>Pay for order ${id}</h1>
      <p><span class="amount">${priceText(amount, takeaway.country_id)}</span><br><span class="quiet">to ${takeaway.name}</span></p>
      <form method="post">
        <button class="main" name="answer" value="pay">Pay</button>
        <button name="answer" value="decline">Decline</button>
        <button name="answer" value="cancel">Cancel</button>
      </form>`,
  });

/** There is nothing to pay, and why. */
export const settledPage = ({ id }: LinkedOrder, notice: string) =>
  shell({
    title: `Order ${id}`,
    content: html`
      <h1>${notice}</h1>
      <p class="quiet">Order ${id}</p>`,
  });
