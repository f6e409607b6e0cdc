/*
 * Builds the expandable row of one order, with the controls that its state allows. The buttons and
 * choosers change nothing here: they pass an instruction such as `{ do: 'hold' }` to the caller's
 * `tell`, together with the order's id. Links are the exception, as they open directly in the
 * phone app or the site. The row is a snapshot, so a changed order needs a new row.
 */
import { openApp, view } from './apps.js';
import { chooser, h } from './tools.js';

/**
 * Minutes by which an order can be sped up; `LATER` holds the new times offered to a customer who
 * asks.
 */
const MINUTES = [1, 5, 10];
const LATER = [10, 20, 40];
const REASONS = [
  'We are too busy for this order.',
  'We have run out of an ingredient.',
  'We can’t deliver to this address today.',
];
const SOLD_OUT = 'sold out';

/**
 * The page on which an order is followed. Only an app of many takeaways names whose it is, and
 * where its refund goes.
 */
const orderPath = ({ id, storeId }, rest = '') =>
  view.flavour.value === 'customer'
    ? `/order-tracking/${id}${rest.startsWith('/') ? '' : rest}`
    : `/order-tracking/${storeId * 5}/${id}${rest}`;

/** What an order's links end in. */
const linksOf = ({ token }) =>
  token
    ? { 'Follow it': `?token=${token}`, 'With a wrong token': '?token=wrong' }
    : { 'Follow it': '', 'Refund to the card': '/CARD', 'Refund to the wallet': '/WALLET' };

/**
 * Each value joins the app and the link's end with one space, so neither may contain a space. For
 * order 12 of store 3, `phone /CARD` opens `/order-tracking/15/12/CARD` in the phone app; under
 * the `customer` flavour the path is `/order-tracking/12`, without the refund part. The path is
 * built on choosing, so it follows the flavour selected at that moment.
 */
function opener(order) {
  const links = Object.entries(linksOf(order));
  const groupOf = (part, name) => [name, links.map(([text, end]) => [`${part} ${end}`, text])];
  const groups = [groupOf('phone', 'In the phone app'), groupOf('site', 'On the site')];
  return chooser('Open its link…', `Open the link of order ${order.id}`, groups, (value) => {
    const [part, end] = value.split(' ');
    openApp(part, orderPath(order, end));
  });
}

/** The list's row of one order; `act` tells the desk what to do with it. */
export function orderRow(order, tell) {
  const { id, about, takeaway, service, status, next, placedAt, dueAt, isHeld, refund } = order;
  const act = (body) => tell(id, body);
  // `label` replaces a terse text such as `+5′` for screen readers and in the tooltip. The key
  // joins order id and text, so two buttons of one order need different texts.
  const button = (text, body, label = text, className = 'outlined') =>
    h(
      'button',
      {
        className,
        ariaLabel: label,
        title: label,
        'data-key': `${id} ${text}`,
        onclick: () => act(body),
      },
      text,
    );
  const buttons = (...some) => h('div', { className: 'openers' }, ...some);

  // A line can be changed once: after that a hint takes the chooser's place. Selling out and
  // giving another dish are the same `replace` instruction, told apart by `dish`.
  function lineRow({ id: line, name, isReplaced, instead }) {
    const options = [[SOLD_OUT, 'Sold out'], ...instead.map((dish) => [dish, `Give ${dish}`])];
    const replace = (dish) => act({ do: 'replace', line, dish: dish === SOLD_OUT ? '' : dish });
    return h(
      'div',
      { className: 'line' },
      h('span', {}, name),
      isReplaced
        ? h('span', { className: 'hint' }, 'changed')
        : chooser('Change…', `Change ${name}`, options, replace),
    );
  }

  const question = () =>
    h(
      'div',
      { className: 'question' },
      h('p', {}, 'The customer asks when it will come, and waits 90 seconds at most.'),
      buttons(
        ...LATER.map((minutes) => button(`In ${minutes} min`, { do: 'newTime', minutes })),
        button('Refuse', { do: 'refuseTime' }),
      ),
    );
  // Called only while the order has a `next` step, whose name is the text of the first button.
  // Hold and Go on share one place, chosen by `isHeld`.
  const steps = () => [
    buttons(
      button(next, { do: 'next' }, next, 'solid'),
      button('Finish', { do: 'finish' }),
      button(isHeld ? 'Go on' : 'Hold', { do: isHeld ? 'goOn' : 'hold' }),
      ...MINUTES.map((minutes) =>
        button(`+${minutes}′`, { do: 'speedUp', minutes }, `Speed up by ${minutes} min`),
      ),
    ),
    ...order.lines.map(lineRow),
  ];
  const cancel = () =>
    chooser(
      'Cancel because…',
      `Cancel order ${id}`,
      REASONS.map((reason) => [reason, reason]),
      (reason) => act({ do: 'cancel', reason }),
    );

  // The parts depend on separate conditions: the question on `asksForTime`, the payout on
  // `refund`, the steps and cancelling on `next`. A finished order can therefore still have a
  // refund to pay, and its links can be opened in any state.
  return h(
    'details',
    { className: 'order' },
    h(
      'summary',
      {},
      h('span', {}, takeaway, about ? h('small', {}, about) : ''),
      h('span', { className: 'state' }, isHeld && next ? `${status}, held` : status),
    ),
    h(
      'div',
      { className: 'controls' },
      h('p', { className: 'hint' }, `${service} ${id}, placed ${placedAt}, due ${dueAt}`),
      ...(order.asksForTime ? [question()] : []),
      ...(refund
        ? [buttons(button(`Pay the refund of ${refund}`, { do: 'payClaim' }, undefined, 'solid'))]
        : []),
      ...(next ? steps() : []),
      h('div', { className: 'line' }, opener(order), ...(next ? [cancel()] : [])),
    ),
  );
}
