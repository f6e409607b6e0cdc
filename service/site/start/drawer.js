import { view } from './apps.js';
import { h } from './tools.js';

/**
 * One file in `panels/` each. It exports a `title`, its `content`, and perhaps `refresh()`, which
 * runs at the start, when the panel comes into sight, and when another app is chosen.
 */
const PANELS = [
  'settings',
  'inbox',
  'orders',
  'ledger',
  'links',
  'restaurant',
  'cards',
  'dishes',
  'coupons',
  'customers',
  'access',
  'push',
  'support',
];

const drawer = document.querySelector('#drawer');
const opener = document.querySelector('[aria-controls=drawer]');
const tabs = drawer.querySelector('fieldset');

const panels = await Promise.all(PANELS.map((name) => import(`./panels/${name}.js`)));
let shown = panels[0];

function show(panel) {
  shown = panel;
  drawer.querySelector('.panel').replaceChildren(panel.content);
  panel.refresh?.();
}

function setOpen(isOpen) {
  drawer.hidden = !isOpen;
  opener.ariaExpanded = String(isOpen);
  if (isOpen) show(shown);
  (isOpen ? tabs.querySelector(':checked') : opener).focus();
}

for (const panel of panels) {
  const choice = { type: 'radio', name: 'panel', value: panel.title, checked: panel === shown };
  const input = h('input', { ...choice, onchange: () => show(panel) });
  tabs.append(h('label', {}, input, h('span', {}, panel.title)));
  panel.refresh?.();
}

opener.addEventListener('click', () => setOpen(drawer.hidden));
opener.disabled = false;
drawer.querySelector('[data-close]').addEventListener('click', () => setOpen(false));
drawer.addEventListener('keydown', ({ key, target }) => {
  // In a search field the key first takes the text away.
  if (key === 'Escape' && !(target.type === 'search' && target.value)) setOpen(false);
});
view.addEventListener('change', () => shown.refresh?.());
view.addEventListener('opened', () => {
  const liesOverApps = getComputedStyle(drawer).position === 'fixed';
  if (liesOverApps) setOpen(false);
});

// An app has no mail program here: it asks for the inbox, from its frame or from a tab of its own.
function openInbox() {
  const tab = tabs.querySelector('[value=Inbox]');
  tab.click();
  setOpen(true);
}
addEventListener('message', ({ data }) => data === 'open-inbox' && openInbox());
if (location.hash === '#panel=inbox') openInbox();
