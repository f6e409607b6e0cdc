/*
 * Lets signed-in customers see their wallet's history and balance, move money to a card and look
 * at a single row. The customer comes from the session on each route and is passed on with each
 * lookup or transfer. Amounts are pence inside and become text in pounds for the balance. The
 * rules for moving money lie in the ledger; the rows and the balance come from the wallets.
 */
import * as v from 'valibot';
import type { WalletHistoryPage, WalletTransaction } from '#/AppModules/WalletModule/WalletModels';
import type { Outcome } from '#/K3VBaseModule/Network/ServerModels';
import { json, success } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import { savedAs, TEST_CARDS } from '../data/testCards.ts';
import type { Api } from '../endpoints.ts';
import { bodyOf, number, optionalText, pageNumber, queryOf } from '../input.ts';
import { asText, toPence } from '../pricing/money.ts';

/**
 * The history's test counts on this number, as it expects pages of 15, 15 and 10.
 */
const PAGE_SIZE = 15;

/**
 * Amounts are converted while the body is read, so the handlers get pence: 2.40 arrives as 240.
 */
const amount = v.pipe(number, v.transform(toPence));
const Page = v.object({ page: pageNumber });
const Withdrawal = v.object({ order_id: number, amount });
/**
 * Both fields may be missing, since a row can be asked for by its order alone.
 */
const Wanted = v.object({ amount: v.nullish(amount), type: optionalText });

/** The money that a customer has at the marketplace. */
export function addWalletEndpoints(api: Api, { ledger, people, savedCards, wallets }: BackEnd) {
  api.post('/consumer/wallet/history', (call) => {
    const { id } = people.signedIn(call);
    const { page } = queryOf(call, Page);
    const rows = wallets.rows(id);
    // Pages count from 1. For 40 rows, page 2 ends at 30 and takes rows 15 to 29, with more to
    // come; page 3 ends at 45, gets the last 10 and has no more. A page past the end is empty.
    const end = page * PAGE_SIZE;
    return json<Outcome & WalletHistoryPage>({
      outcome: 'success',
      current_page: page,
      has_more: rows.length > end,
      balance: asText(wallets.balance(id)),
      data: rows.slice(end - PAGE_SIZE, end),
    });
  });

  api.post('/consumer/wallet/balance', (call) => {
    const balance = asText(wallets.balance(people.signedIn(call).id));
    return json<Outcome & Pick<WalletHistoryPage, 'balance'>>({ outcome: 'success', balance });
  });

  api.post('/consumer/wallet/withdrawal', async (call) => {
    const customerId = people.signedIn(call).id;
    const { order_id: orderId, amount } = await bodyOf(call, Withdrawal);
    // The result isn't looked at and success follows at once, so the ledger has to throw to refuse
    // a transfer.
    ledger.transfer({ customerId, orderId, amount });
    return success();
  });

  api.post('/consumer/wallet/:order/details', async (call) => {
    const { id } = people.signedIn(call);
    const { amount, type } = await bodyOf(call, Wanted);
    const orderId = Number(call.req.param('order'));
    // A null amount becomes undefined, so that both mean that none was given. The isMoved flag is
    // split off because it steers this handler and is no part of the answer.
    const { isMoved, ...row } = wallets.row(id, { orderId, amount: amount ?? undefined, type });
    // Only money that has gone to a card needs the card's details.
    if (!isMoved) return json<WalletTransaction>(row);
    // The samples don't tell which card had paid an order.
    const [card = TEST_CARDS.map(savedAs)[0]] = savedCards.of(id);
    // The card is the customer's first saved one, or the first test card if none is saved. The
    // empty object keeps this from failing should both be missing.
    const { card_type, last_4_digits } = card ?? {};
    return json<WalletTransaction>({ ...row, cardDetails: { card_type, last_4_digits } });
  });
}
