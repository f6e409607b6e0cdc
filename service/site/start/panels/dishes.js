/*
 * Edits the prices and the availability of one takeaway's dishes, and opens or closes its
 * services. `refresh` fills the chooser once, loads the chosen takeaway and keeps its `setting`
 * and `services` for the switch. It then rebuilds the rows and applies the search to them again. A
 * change to a dish is sent on its own and redraws nothing.
 */
import { ask, h } from '../tools.js';

const chooser = h('select', { ariaLabel: 'Takeaway', onchange: refresh });
const search = h('input', { type: 'search', ariaLabel: 'Search', placeholder: 'Search dishes' });
const open = h('input', { type: 'checkbox', role: 'switch' });
const list = h('ul');
let setting = '';
let services = [];

// The apps stay as they are: an open basket finds out by itself what has changed.
const changeDish = (id, change) => ask(`dishes/${id}`, 'PUT', change);

function dishRow({ id, name, price, soldOut }) {
  const field = h('input', { type: 'text', inputMode: 'decimal', value: price.toFixed(2) });
  field.ariaLabel = `Price of ${name}`;
  // `change` comes when the edit is finished, not at each key. The price goes out as the typed
  // text, not as a number.
  field.addEventListener('change', () => changeDish(id, { price: field.value }));
  const onSale = h('input', { type: 'checkbox', role: 'switch', checked: !soldOut });
  onSale.ariaLabel = `${name} is on sale`;
  onSale.addEventListener('change', () => changeDish(id, { soldOut: !onSale.checked }));
  return h('li', { className: 'dish' }, h('span', {}, name), field, onSale);
}

function filter() {
  for (const row of list.children) {
    // An input's value isn't part of `textContent`, so only the dish's name is searched. An empty
    // search fits every row.
    row.hidden = !row.textContent.toLowerCase().includes(search.value.trim().toLowerCase());
  }
}
search.addEventListener('input', filter);

open.addEventListener('change', async () => {
  for (const service of services) {
    const value = open.checked ? 'open' : 'closed';
    await ask(`settings/${setting}.${service}`, 'PUT', { value });
  }
});

export const title = 'Dishes';
export const content = h(
  'div',
  { className: 'settings' },
  h('search', {}, chooser, h('label', { className: 'only' }, 'Open', open), search),
  list,
);

let newest = 0;

/** An earlier one that ends late would replace the row that somebody edits. */
export async function refresh() {
  // Each call takes a number and gives up after a wait if a later call has taken the next one:
  // call 1, still waiting when call 2 starts, finds that 1 isn't 2 and changes nothing.
  newest += 1;
  const own = newest;
  if (chooser.length === 0) {
    const takeaways = (await ask('takeaways')) ?? [];
    // Without this, two first calls that overlap would both append the options.
    if (own !== newest) return;
    chooser.append(...takeaways.map(({ id, name }) => h('option', { value: id }, name)));
  }
  const takeaway = await ask(`takeaways/${chooser.value}`);
  if (!takeaway || own !== newest) return;
  ({ services, setting } = takeaway);
  // One open service is enough to show the switch as on.
  open.checked = Object.values(takeaway.store_status).includes('open');
  list.replaceChildren(...takeaway.dishes.map(dishRow));
  filter();
}
