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

/** From one choice of a group to the next, round at its ends. */
function move(from: HTMLElement, step: number): boolean {
  const role = from.getAttribute('role');
  const group = from.closest(GROUPS);
  const inside = group?.querySelectorAll<HTMLElement>(`[role=${role}]:not([aria-disabled=true])`);
  // A choice can open a group of its own.
  const choices = [...(inside ?? [])].filter((choice) => choice.closest(GROUPS) === group);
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

/**
 * The keys that a browser's own controls answer and drawn ones don't: Space presses a choice,
 * arrows walk through its group, and Enter follows a link that has no address.
 */
export const roleKeys = (role: PressableProps['role']): object =>
  role === 'link' || CHOICES.includes(role) ? { onKeyDown } : {};
