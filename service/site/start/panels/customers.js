/*
 * Offers the customers as whom both apps can start, and a switch for the captcha. A click hands
 * `openApps` a fresh-start address with the customer's email. The switch is sent to the back end
 * when it changes and read back at `refresh`.
 */
import { openApps } from '../apps.js';
import { ask, h } from '../tools.js';

const list = h('div', { className: 'choices' });
const challenge = h('input', { type: 'checkbox', role: 'switch' });
challenge.addEventListener('change', () =>
  ask('captcha', 'PUT', { way: challenge.checked ? 'challenge' : 'pass' }),
);

function choice({ name, email = '', about }) {
  // `URLSearchParams` escapes the email, so a plus sign travels as `%2B` and isn't read as a
  // space. Nobody has no email and sends an empty `as`.
  const start = () => openApps(`/local/fresh-start?${new URLSearchParams({ as: email })}`);
  const whose = h('span', {}, h('b', {}, name), ` ${email}`);
  return h('button', { className: 'outlined', onclick: start }, whose, h('small', {}, about));
}

export const title = 'Sign in';
export const content = h(
  'div',
  { className: 'stack' },
  h('label', { className: 'switch' }, 'The captcha shows a challenge', challenge),
  h('p', { className: 'hint' }, 'Both apps forget what they have stored, and start as:'),
  list,
);

export async function refresh() {
  // Setting `checked` from code fires no `change`, so what is read here isn't sent back.
  challenge.checked = (await ask('captcha'))?.way === 'challenge';
  const customers = (await ask('customers')) ?? [];
  list.replaceChildren(
    choice({ name: 'Nobody', about: 'as on a new device' }),
    ...customers.map(choice),
  );
}
