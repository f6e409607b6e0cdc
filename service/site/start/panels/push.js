/*
 * Sends a push of the chosen kind through the back end. The choices are the keys of `PUSHES`, so
 * the chosen one leads straight to its title and data, and the message joins them when the form is
 * submitted.
 */
import { ask, h } from '../tools.js';

// What the back end puts into a push of each kind; an offer comes from the marketing service.
const PUSHES = {
  News: { title: 'News' },
  Order: { title: 'Your order', data: { order_info_id: '880001', type: 'TRACKING', status: '1' } },
  Offer: { title: 'An offer for you', data: { push_from: 'moengage', display: 'true' } },
};

const kind = h('select', {}, ...Object.keys(PUSHES).map((name) => h('option', {}, name)));
const message = h('input', { type: 'text', placeholder: 'Your pizza is in the oven' });

function send(event) {
  event.preventDefault();
  const { title, data } = PUSHES[kind.value];
  // An empty field sends its placeholder.
  const body = message.value || message.placeholder;
  // News has no data, so `data` is undefined and `JSON.stringify` leaves it out. The spread makes
  // a copy, so `PUSHES` keeps no message from an earlier push.
  ask('push', 'POST', { notification: { title, body }, data: data && { ...data, message: body } });
}

export const title = 'Push';
export const content = h(
  'form',
  { className: 'stack', onsubmit: send },
  h('label', {}, 'Kind', kind),
  h('label', {}, 'Message', message),
  h('p', { className: 'hint' }, 'An offer lands in the phone app’s notifications without a sound.'),
  h('button', { className: 'solid' }, 'Send'),
);
