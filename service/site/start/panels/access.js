/*
 * Lists the requests for access that the back end reports, each as a button that approves it.
 * `refresh` and the answer to an approval both end in `show`, so the list is redrawn from the
 * server's state and not edited in place.
 */
import { ask, h } from '../tools.js';

const list = h('div', { className: 'choices' });
const nobody = h('p', { className: 'hint', role: 'status' });

function show(requests) {
  nobody.textContent = requests.length ? '' : 'Nobody is waiting.';
  list.replaceChildren(
    ...requests.map(({ email, storeId, takeaway }) => {
      const approve = async () => show((await ask('access', 'PUT', { email, storeId })) ?? []);
      const name = h('b', {}, `Approve ${email}`);
      return h('button', { className: 'outlined', onclick: approve }, name, ` at ${takeaway}`);
    }),
  );
}

export const title = 'Access';
export const content = h(
  'div',
  { className: 'stack' },
  h('p', { className: 'hint' }, 'Some takeaways show their menu only to customers they approve:'),
  list,
  nobody,
);

export const refresh = async () => show((await ask('access')) ?? []);
