/*
 * Lists the tickets, chats and feedback that have been sent in. `refresh` replaces all rows with
 * the current answer and keeps its order, so the newest come first only if the back end puts them
 * there.
 */
import { ask, h } from '../tools.js';

const KINDS = { feedback: 'Feedback', ticket: 'Ticket', chat: 'Chat' };

const list = h('ul', { className: 'messages' });
const nothing = h('p', { className: 'hint', role: 'status' });

const timeOf = (sentAt) =>
  new Date(sentAt).toLocaleTimeString([], { hour: '2-digit', minute: '2-digit' });

/**
 * An empty sender becomes `somebody` just as a missing one does. `details` has to be an array,
 * even an empty one, while a missing `picture` simply adds no image.
 */
const letterRow = ({ kind, from, text, details, picture, sentAt }) =>
  h(
    'li',
    { className: 'message' },
    h('p', { className: 'hint' }, `${KINDS[kind]} of ${from || 'somebody'}, ${timeOf(sentAt)}`),
    h('p', {}, text),
    ...details.map((line) => h('p', { className: 'hint' }, line)),
    ...(picture ? [h('img', { src: picture, alt: 'The page as it was', className: 'wide' })] : []),
  );

export const title = 'Support';
export const content = h('div', { className: 'stack' }, nothing, list);

export async function refresh() {
  const letters = (await ask('support')) ?? [];
  nothing.textContent = letters.length
    ? 'Tickets, chats and feedback, the newest first:'
    : 'Nobody has sent a ticket, a chat or feedback yet.';
  list.replaceChildren(...letters.map(letterRow));
}
