import { html } from 'hono/html';
import { TEST_CARDS } from '../../data/testCards.ts';
import { shell } from './shell.ts';

/** Stores one of the cards that a local run knows; nobody types a real number here. */
export const addCardPage = () =>
  shell({
    title: 'Add a card',
    content: html`
      <h1>Add a card</h1>
      <form method="post">
        <label>Card
          <select name="last4">
            ${TEST_CARDS.map(
              ({ last4, brand, about }) =>
                html`<option value="${last4}">${brand} ${last4}: ${about}</option>`,
            )}
          </select>
        </label>
        <button class="main" name="answer" value="store">Store</button>
        <button name="answer" value="cancel">Cancel</button>
      </form>`,
  });
