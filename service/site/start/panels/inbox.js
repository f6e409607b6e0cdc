/*
 * Lists the messages that the back end has sent, with buttons that open a message's path in the
 * phone app or on the site. The event stream serves only as a signal: each event makes `refresh`
 * fetch the whole list again and replace the rows. The stream opens as the module loads, so the
 * list doesn't wait for the panel to be shown.
 */
import { openApp } from '../apps.js';
import { ask, h } from '../tools.js';

const WAYS = { mail: 'Mail to', sms: 'Text to', call: 'Call to' };

const list = h('ul', { className: 'messages' });
const nothing = h('p', { className: 'hint', role: 'status' });

/**
 * The empty list of locales stands for the browser's own, so the clock follows the reader's
 * habits.
 */
const timeOf = (sentAt) =>
  new Date(sentAt).toLocaleTimeString([], { hour: '2-digit', minute: '2-digit' });

const opener = (text, part, path) =>
  h('button', { className: 'outlined', onclick: () => openApp(part, path) }, text);

/**
 * A code takes the heading's place, with a style of its own; without one, the subject stands
 * there.
 */
function messageRow({ kind, to, subject, text, code, path, sentAt }) {
  const row = h(
    'li',
    { className: 'message' },
    h('p', { className: 'hint' }, `${WAYS[kind]} ${to}, ${timeOf(sentAt)}`),
    h('h3', { className: code ? 'code' : '' }, code ?? subject),
    h('p', {}, text),
  );
  if (path) {
    const openers = [
      opener('Open in the phone app', 'phone', path),
      opener('Open on the site', 'site', path),
    ];
    row.append(h('div', { className: 'openers' }, ...openers));
  }
  return row;
}

export const title = 'Inbox';
export const content = h('div', { className: 'stack' }, nothing, list);

export async function refresh() {
  const messages = (await ask('inbox')) ?? [];
  nothing.textContent = messages.length
    ? 'What the back end has sent to anybody, the newest first:'
    : 'Nobody has got a mail, a text or a call yet.';
  list.replaceChildren(...messages.map(messageRow));
}

new EventSource('/local/inbox').addEventListener('message', refresh);
