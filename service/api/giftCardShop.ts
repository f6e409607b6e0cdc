import { html } from 'hono/html';
import * as v from 'valibot';
import type { BackEnd } from '../backEnd.ts';
import { findStore } from '../data/stores.ts';
import type { Api, Call } from '../endpoints.ts';
import { bodyOf, number, optionalText, queryOf } from '../input.ts';
import { shell } from '../payments/pages/shell.ts';
import { asText } from '../pricing/money.ts';

const WORTHS = [10, 25, 50];

const Purchase = v.object({ worth: v.pipe(number, v.picklist(WORTHS)) });
/** The number of the card that was just sold; its code stays out of the address. */
const Sold = v.object({ sold: optionalText });
const Question = v.object({ code: optionalText });

const SELLER = '/:seller{store|franchise}/:name/:id';

/** The shop's first page: what is left on a card. */
export const balancePage = (call: Call, result = '') => {
  return shell({
    title: 'Gift card balance',
    content: html`
      <h1>What’s left on your gift card?</h1>
      <form method="post" action="/${call.env.host}/balance">
        <label>Code <input name="code" autocomplete="off" required></label>
        <button class="main">Check</button>
      </form>
      <p role="status">${result}</p>`,
  });
};

/** Plays the site that sells gift cards. */
export function addGiftCardShop(api: Api, { purses: { giftCards } }: BackEnd) {
  api.post('/balance', async (call) => {
    const { code } = await bodyOf(call, Question);
    const card = giftCards.byCode(code.toUpperCase());
    const left = card && `There is ${asText(giftCards.left(card.code))} left on it.`;
    return balancePage(call, left ?? 'We don’t know this code.');
  });

  const soldBy = (call: Call) =>
    call.req.param('seller') === 'store' ? findStore(call.req.param('id')) : undefined;

  api.get(SELLER, (call) => {
    const { sold } = queryOf(call, Sold);
    const card = sold ? giftCards.all()[Number(sold)] : undefined;
    const forWhom = soldBy(call)?.name ?? 'every takeaway';
    return shell({
      title: 'Gift cards',
      content: html`
        <h1>Gift cards for ${forWhom}</h1>
        ${
          card
            ? html`<p>Here is a card of ${asText(giftCards.left(card.code))}. Its code is</p>
              <p><b>${card.code}</b></p>`
            : html`<form method="post">
                ${WORTHS.map(
                  (worth) => html`<button name="worth" value="${worth}">${worth}.00</button>`,
                )}
              </form>`
        }
        <a class="button" href="?${sold && `sold=${sold}&`}onClick=viewBalance">Check a balance</a>
        <a class="button" href="/help.yumvia.test/portal/en/home">Help</a>`,
    });
  });

  api.post(SELLER, async (call) => {
    const { worth } = await bodyOf(call, Purchase);
    giftCards.sell(worth, soldBy(call)?.id);
    return call.redirect(
      `/${call.env.host}${call.req.path}?sold=${giftCards.all().length - 1}`,
      303,
    );
  });
}
