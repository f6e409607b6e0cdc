import { openApps } from '../apps.js';
import { ask, h } from '../tools.js';

const list = h('div', { className: 'choices' });

function choice(name, note, email = '') {
  const start = () => openApps(`/local/fresh-start?${new URLSearchParams({ as: email })}`);
  return h('button', { className: 'outlined', onclick: start }, h('b', {}, name), ` ${note}`);
}

export const title = 'Sign in';
export const content = h(
  'div',
  { className: 'stack' },
  h('p', { className: 'hint' }, 'Both apps forget what they have stored, and start as:'),
  list,
);

export async function refresh() {
  const customers = (await ask('customers')) ?? [];
  list.replaceChildren(
    choice('Nobody', 'as on a new device'),
    ...customers.map(({ email, name }) => choice(name, email, email)),
  );
}
