/*
 * Fills a description list with a term and a text for each coupon, rebuilt at each `refresh`; a
 * failed request leaves it empty.
 */
import { ask, h } from '../tools.js';

const list = h('dl', { className: 'codes' });

export const title = 'Coupons';
export const content = h(
  'div',
  { className: 'stack' },
  h('p', { className: 'hint' }, 'Takeaways take these codes, gift cards in their own field:'),
  list,
);

export async function refresh() {
  const coupons = (await ask('coupons')) ?? [];
  list.replaceChildren(
    ...coupons.flatMap(({ code, about }) => [h('dt', {}, code), h('dd', {}, about)]),
  );
}
