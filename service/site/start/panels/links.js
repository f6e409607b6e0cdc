/*
 * Opens links in the phone app or on the site: one typed into the form, or those of the orders to
 * pay by link. Each row's buttons use the addresses that came with its order. Making a new link
 * posts the order's code, and the answer redraws the whole list.
 */
import { openApp, openLink } from '../apps.js';
import { ask, h } from '../tools.js';

const field = h('input', { type: 'url', placeholder: 'https://…', required: true });
const form = h(
  'form',
  { className: 'stack' },
  h('label', {}, 'A whole link, as another app would open it', field),
  h('button', { className: 'solid' }, 'Open in the phone app'),
);
form.addEventListener('submit', (event) => {
  // Otherwise the browser would submit the form itself and leave the page. The event comes only
  // once the field has passed its `required` and `url` checks.
  event.preventDefault();
  openLink(field.value);
});

const list = h('ul', { className: 'messages' });

const button = (text, onclick) => h('button', { className: 'outlined', onclick }, text);

const linkRow = ({ code, about, id, page, inApp }) =>
  h(
    'li',
    { className: 'message' },
    h('h3', {}, `Order ${id}`),
    h('p', {}, about),
    h('p', { className: 'hint' }, page),
    h(
      'div',
      { className: 'openers' },
      button('Pay link', () => openLink(page)),
      button('In-app link', () => openLink(inApp)),
      button('On the site', () => openApp('site', inApp)),
      button('Make a new one', async () => show(await ask('links', 'POST', { code }))),
    ),
  );

/**
 * The undefined of a failed `ask` stops here, so the rows already shown stay.
 */
const show = (links) => links && list.replaceChildren(...links.map(linkRow));

export const title = 'Links';
export const content = h(
  'div',
  { className: 'stack' },
  form,
  h('h3', {}, 'Orders to pay by link'),
  h('p', { className: 'hint' }, 'Takeaways wait 45 minutes for who got their link.'),
  list,
);

export const refresh = async () => show(await ask('links'));
