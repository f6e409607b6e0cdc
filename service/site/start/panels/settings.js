/*
 * Lists the chosen flavour's settings by title, and lets them be searched, changed and reset.
 * `refresh` fills the shared `changes` and `examples`, and builds new `sections` only when the
 * flavour is another one. An edit in a row goes through `send`, which replaces `changes`, repaints
 * the values and reloads the apps. Painting values and filtering rows are separate passes over the
 * sections, so each can run without the other.
 */
import { reloadApps, view } from '../apps.js';
import { settingRow } from '../settingRow.js';
import { ask, h } from '../tools.js';

let changes = {};
let examples = {};
let sections = [];

const search = h('input', { type: 'search', ariaLabel: 'Search', placeholder: 'Search settings' });
const onlyChanged = h('input', { type: 'checkbox' });
const resetAll = h('button', { type: 'button', onclick: () => send('', 'DELETE') }, 'Reset all');
const list = h('div', { className: 'settings' });
const nothing = h('p', { className: 'hint', role: 'status' });

/**
 * An empty name stands for all settings, as `resetAll` uses it. The answer is the full set of
 * changes and takes the old one's place. After a failure nothing is repainted or reloaded.
 */
async function send(name, method, body) {
  const answer = await ask(
    name ? `settings/${encodeURIComponent(name)}` : 'settings',
    method,
    body,
  );
  if (!answer) return;
  changes = answer;
  showValues();
  reloadApps();
}

/**
 * The label drops the group's name and the dot after it: `shop.theme` in the group `shop` shows as
 * `theme`. From a row, undefined takes the change back, while null is a value like others and is
 * sent.
 */
const rowsOf = ({ name: group, samples }) =>
  Object.entries(samples).map(([name, sample]) =>
    settingRow(
      { name, sample, label: name.slice(group.length + 1), examples: examples[name] },
      (value) => (value === undefined ? send(name, 'DELETE') : send(name, 'PUT', { value })),
    ),
  );

/**
 * The dot keeps the group `shop` from counting a change to `shopping.theme`.
 */
const changesIn = ({ name }) => Object.keys(changes).filter((key) => key.startsWith(`${name}.`));

function isWanted([name, sample]) {
  // Each word has to occur, in any order: `color main` finds `theme.mainColor`. An empty search
  // gives one empty word, which every name contains.
  const words = search.value.toLowerCase().split(/\s+/);
  // The many fields that hold nothing show only when they are searched for.
  const isListed = name in changes || (!onlyChanged.checked && (sample !== null || search.value));
  return isListed && words.every((word) => name.toLowerCase().includes(word));
}

const hasWanted = ({ samples }) => Object.entries(samples).some(isWanted);

/** The groups of one title; where they are several, as the takeaways are, one shows at a time. */
function createSection([title, groups]) {
  const count = h('span', { className: 'badge' });
  const rowList = h('ul');
  const chooser = h('select', { ariaLabel: title, hidden: groups.length === 1 });
  chooser.append(...groups.map(() => h('option')));
  const element = h('details', {}, h('summary', {}, title, count), chooser, rowList);
  let rows = [];

  // Only the group on show has rows. New ones hold no value until they are painted from `changes`
  // here.
  function choose(index) {
    chooser.selectedIndex = index;
    rows = rowsOf(groups[index]);
    for (const row of rows) row.show(changes);
    rowList.replaceChildren(...rows.map((row) => row.element));
  }
  // Has to follow the appending of the options, since `selectedIndex` can't pick one that isn't
  // there yet.
  choose(0);
  chooser.addEventListener('change', () => {
    choose(chooser.selectedIndex);
    // The new rows start out visible, so the search has to be applied to them.
    filter();
  });

  return {
    element,
    show() {
      // A count of 0 becomes an empty text, so the badge shows no number.
      count.textContent = groups.flatMap(changesIn).length || '';
      groups.forEach((group, index) => {
        const { length } = changesIn(group);
        chooser.options[index].text = length ? `${group.choice} (${length} changed)` : group.choice;
      });
      for (const row of rows) row.show(changes);
    },
    /** Turns to a group that has what is searched for. */
    find() {
      // A chosen group with a match stays. Otherwise the first group with one is taken, and where
      // none has any, the choice doesn't move.
      if (!hasWanted(groups[chooser.selectedIndex]) && groups.some(hasWanted))
        choose(groups.findIndex(hasWanted));
      element.open = search.value !== '' || onlyChanged.checked;
    },
    filter() {
      for (const row of rows) row.element.hidden = !isWanted([row.name, row.sample]);
      element.hidden = !groups.some(hasWanted);
    },
  };
}

function showValues() {
  const { length } = Object.keys(changes);
  // Looked up in the whole document, because this counter isn't part of the panel's own content.
  document.querySelector('[data-changes]').textContent = length || '';
  for (const section of sections) section.show();
}

function filter() {
  for (const section of sections) section.filter();
  nothing.textContent = sections.every(({ element }) => element.hidden) ? 'No setting fits.' : '';
}

/**
 * Turning to another group makes new rows, so the filter has to run after it.
 */
function find() {
  for (const section of sections) section.find();
  filter();
}
search.addEventListener('input', find);
onlyChanged.addEventListener('change', find);

export const title = 'Settings';
export const content = h(
  'div',
  {},
  h('search', {}, search, h('label', { className: 'only' }, onlyChanged, 'Only changed'), resetAll),
  h('p', { className: 'hint' }, 'A change holds for every app and country, and reloads both apps.'),
  list,
  nothing,
);

let listedFlavour;

export async function refresh() {
  const flavour = view.flavour.value;
  const answer = await ask(`settings?flavour=${flavour}`);
  if (!answer) return;
  ({ changes, examples } = answer);
  // Building the sections anew would lose the chosen groups and which parts are open, so the same
  // flavour only gets its values repainted.
  if (flavour !== listedFlavour) {
    listedFlavour = flavour;
    // A set keeps the order of insertion, so the sections follow the order in which their titles
    // first appear in the answer.
    const titles = new Set(answer.groups.map((group) => group.title));
    sections = [...titles].map((title) =>
      createSection([title, answer.groups.filter((group) => group.title === title)]),
    );
    list.replaceChildren(...sections.map(({ element }) => element));
    find();
  }
  showValues();
}
