import type { KeyboardEvent } from 'react';
import type { PressableProps } from 'react-native';

const CHOICES: readonly unknown[] = ['checkbox', 'radio', 'switch', 'tab', 'menuitem', 'option'];
const GROUPS = '[role=radiogroup], [role=tablist], [role=menu], [role=listbox]';
const STEPS: Readonly<Record<string, number>> = {
  ArrowDown: 1,
  ArrowRight: 1,
  ArrowUp: -1,
  ArrowLeft: -1,
};

function choicesOf(group: Element, role: string | null) {
  const inside = group.querySelectorAll<HTMLElement>(`[role=${role}]:not([aria-disabled=true])`);
  // A choice can open a group of its own.
  return [...inside].filter((choice) => choice.closest(GROUPS) === group);
}

/** The choice of the same group that follows, round at its ends. */
function nextTo(choice: HTMLElement, step: number) {
  const group = choice.closest(GROUPS);
  const choices = group ? choicesOf(group, choice.getAttribute('role')) : [];
  return choices.at((choices.indexOf(choice) + step) % choices.length);
}

const isIn = (choice: HTMLElement) => choice.contains(document.activeElement);
const isChecked = (choice: HTMLElement) => choice.getAttribute('aria-checked') === 'true';

let isFromArrow = false;
/** Whether the press that is being answered is an arrow's, which goes on from there. */
export const isPressedByArrow = () => isFromArrow;

function choose(choice: HTMLElement) {
  isFromArrow = true;
  choice.click();
  isFromArrow = false;
}

function onKeyDown(event: KeyboardEvent<HTMLElement>, isChosenByArrows = false) {
  const { key, currentTarget: element } = event;
  // With one of these the key is the browser's, as on the way back.
  if (event.target !== element || event.altKey || event.ctrlKey || event.metaKey) return;
  const isLink = element.getAttribute('role') === 'link';
  const isPress = isLink ? key === 'Enter' && !element.hasAttribute('href') : key === ' ';
  if (isPress && !event.repeat) element.click();
  const step = isLink ? undefined : STEPS[key];
  const next = step && nextTo(element, step);
  if (next) {
    next.focus();
    if (isChosenByArrows && !isChecked(next)) choose(next);
  }
  if (isPress || next) event.preventDefault();
}

let passed: readonly HTMLElement[] = [];
function comeBackToPassed() {
  for (const choice of passed) choice.tabIndex = 0;
  passed = [];
}

/**
 * Tab enters a group of radios at the chosen one, and leaves the whole group, which may hold fifty
 * times of a day.
 */
function stepByGroups({ key }: globalThis.KeyboardEvent) {
  // On a busy page the next key can be faster than the timer.
  comeBackToPassed();
  if (key !== 'Tab') return;
  const groups = [...document.querySelectorAll<HTMLElement>('[role=radiogroup]')];
  passed = groups.flatMap((group) => {
    const choices = choicesOf(group, 'radio').filter(({ tabIndex }) => tabIndex === 0);
    const stop = choices.find(isIn) ?? choices.find(isChecked);
    return stop ? choices.filter((choice) => choice !== stop) : [];
  });
  for (const choice of passed) choice.tabIndex = -1;
  // By then the focus has moved.
  setTimeout(comeBackToPassed);
}
// A dialog looks for its last control at the same press, so this comes before it.
document.addEventListener('keydown', stepByGroups, true);

/**
 * The keys that a browser's own controls answer and drawn ones don't: Space presses a choice,
 * arrows walk through its group, and Enter follows a link that has no address.
 */
export function roleKeys(role: PressableProps['role']): object {
  return role === 'link' || CHOICES.includes(role) ? { onKeyDown } : {};
}

/**
 * For radios that only mark what holds, as a dish's sizes: the arrows choose, too. Without this they
 * wait for Space, since a choice may close its list, open a field to type in or lead to another page.
 */
export const arrowsChoose: object = {
  onKeyDown: (event: KeyboardEvent<HTMLElement>) => onKeyDown(event, true),
};
