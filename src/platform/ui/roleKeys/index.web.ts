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

/** From one choice of a group to the next, round at its ends. */
function move(from: HTMLElement, step: number): boolean {
  const group = from.closest(GROUPS);
  const choices = group ? choicesOf(group, from.getAttribute('role')) : [];
  const next = choices.at((choices.indexOf(from) + step) % choices.length);
  next?.focus();
  return next !== undefined;
}

function onKeyDown(event: KeyboardEvent<HTMLElement>) {
  const { key, currentTarget: element } = event;
  if (event.target !== element) return;
  const isLink = element.getAttribute('role') === 'link';
  const step = STEPS[key];
  const isPress = isLink ? key === 'Enter' && !element.hasAttribute('href') : key === ' ';
  if (isPress && !event.repeat) element.click();
  if (isPress || (!isLink && step !== undefined && move(element, step))) event.preventDefault();
}

const isIn = (choice: HTMLElement) => choice.contains(document.activeElement);
const isChecked = (choice: HTMLElement) => choice.getAttribute('aria-checked') === 'true';

/**
 * Tab enters a group of radios at the chosen one, and leaves the whole group, which may hold fifty
 * times of a day.
 */
function stepByGroups({ key }: globalThis.KeyboardEvent) {
  if (key !== 'Tab') return;
  const groups = [...document.querySelectorAll<HTMLElement>('[role=radiogroup]')];
  const passed = groups.flatMap((group) => {
    const choices = choicesOf(group, 'radio').filter(({ tabIndex }) => tabIndex === 0);
    const stop = choices.find(isIn) ?? choices.find(isChecked);
    return stop ? choices.filter((choice) => choice !== stop) : [];
  });
  for (const choice of passed) choice.tabIndex = -1;
  // By then the focus has moved.
  setTimeout(() => {
    for (const choice of passed) choice.tabIndex = 0;
  });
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
