/*
 * Serves the pages on which a visitor buys a gift card or looks up what is left on one. A purchase
 * is posted to the seller's own address, stored in `giftCards` and redirected back to that page
 * with the card's position in `sold`, from which the page shows the card. `sellerOf` reads the
 * seller from the path for both steps, so they agree on takeaway and country.
 */
import { html } from 'hono/html';
import * as v from 'valibot';
import type { BackEnd } from '../backEnd.ts';
import { COUNTRIES } from '../data/countries.ts';
import type { GiftCard } from '../data/giftCards.ts';
import { SITES } from '../data/sites.ts';
import { findStore, slugOf } from '../data/stores.ts';
import { TOWNS } from '../data/towns.ts';
import type { Api, Call } from '../endpoints.ts';
import { bodyOf, number, optionalText, queryOf } from '../input.ts';
import { shell } from '../payments/pages/shell.ts';
import { priceText, toPence } from '../pricing/money.ts';

const WORTHS = [10, 25, 50];
const UK = 1;

/**
 * The picklist admits just the amounts that the page has buttons for: a posted worth of 25 passes,
 * 20 doesn't.
 */
const Purchase = v.object({ worth: v.pipe(number, v.picklist(WORTHS)) });
/** The number of the card that was just sold; its code stays out of the address. */
const Sold = v.object({ sold: optionalText });
const Question = v.object({ code: optionalText });

const SELLER = '/:seller{store|franchise}/:name/:id';

/** A takeaway, or a brand by what it is called in one of its countries. */
function sellerOf(call: Call) {
  const [seller, name, id] = ['seller', 'name', 'id'].map((word) => call.req.param(word));
  const store = seller === 'store' ? findStore(id) : undefined;
  if (store) return { name: store.name, storeId: store.id, countryId: TOWNS[store.town].countryId };
  // A store id that isn't found also ends up here. The name picks the brand and the id its
  // country, each with its own fallback, and no `storeId` is returned, so the card isn't tied to
  // one takeaway.
  const chain = SITES.find((site) => site.kind === 'franchise' && slugOf(site.name) === name);
  const home = COUNTRIES.find(({ franchise }) => String(franchise.id) === id);
  return { name: chain?.name ?? 'every takeaway', countryId: home?.country.id ?? UK };
}

/** The shop's first page: what is left on a card. */
export const balancePage = (call: Call, result = '') => {
  // The form's address starts with the host as a path segment, as the redirect after a sale does.
  // Without a `result` the status line is just empty, so one page serves as question and answer.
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
  const leftOn = ({ code, countryId = UK }: GiftCard) => priceText(giftCards.left(code), countryId);

  api.post('/balance', async (call) => {
    const { code } = await bodyOf(call, Question);
    const card = giftCards.byCode(code.toUpperCase());
    // This tests the card, not the amount: a card with nothing left still gets its balance shown,
    // and only an unknown code leaves `left` undefined.
    const left = card && `There is ${leftOn(card)} left on it.`;
    return balancePage(call, left ?? 'We don’t know this code.');
  });

  api.get(SELLER, (call) => {
    const { sold } = queryOf(call, Sold);
    // `sold` is text, so "0", the first card, still counts as given. A position that doesn't exist
    // yields undefined, and the page offers the amounts again.
    const card = sold ? giftCards.all()[Number(sold)] : undefined;
    const { name, countryId } = sellerOf(call);
    return shell({
      title: 'Gift cards',
      content: html`
        <h1>Gift cards for ${name}</h1>
        ${
          card
            ? html`<p>Here is a card of ${leftOn(card)}. Its code is</p>
              <p><b>${card.code}</b></p>`
            : html`<form method="post">
                ${WORTHS.map(
                  (worth) =>
                    html`<button name="worth" value="${worth}">${priceText(toPence(worth), countryId)}</button>`,
                )}
              </form>`
        }
        <a class="button" href="?${sold && `sold=${sold}&`}onClick=viewBalance">Check a balance</a>
        <a class="button" href="/help.yumvia.test/portal/en/home">Help</a>`,
    });
  });

  api.post(SELLER, async (call) => {
    const { worth } = await bodyOf(call, Purchase);
    const { storeId, countryId } = sellerOf(call);
    giftCards.sell(worth, storeId, countryId);
    // The new card has to be the last in `all()`, and nothing may be awaited since the sale, or
    // the position could be another card's. With six cards after the sale it is 5. Status 303
    // makes the browser fetch the page with GET, so reloading it doesn't buy a second card.
    return call.redirect(
      `/${call.env.host}${call.req.path}?sold=${giftCards.all().length - 1}`,
      303,
    );
  });
}
