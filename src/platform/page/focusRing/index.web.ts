import type { KeepRingInSight } from './types';

/** Ring and gap, as the page's styles have them. */
const REACH = 4;
const SIDES = ['left', 'top', 'right', 'bottom'] as const;

const isCut = (control: DOMRect, box: Record<(typeof SIDES)[number], number>) =>
  SIDES.some((side) => Math.abs(control[side] - box[side]) < REACH);

function isClipped(control: Element) {
  // A page or a pane that only holds the keys has no ring.
  if (getComputedStyle(control).outlineStyle === 'none') return false;
  const place = control.getBoundingClientRect();
  if (isCut(place, { left: 0, top: 0, right: innerWidth, bottom: innerHeight })) return true;
  for (let box = control.parentElement; box && box !== document.body; box = box.parentElement) {
    const { overflow } = getComputedStyle(box);
    if (overflow !== 'visible' && isCut(place, box.getBoundingClientRect())) return true;
  }
  return false;
}

export const keepRingInSight: KeepRingInSight = () => {
  function onFocus({ target }: FocusEvent) {
    if (!(target instanceof HTMLElement) || !target.matches(':focus-visible')) return;
    // By then the control has been scrolled into sight.
    requestAnimationFrame(() => {
      target.toggleAttribute('data-ring-inside', isClipped(target));
    });
  }
  document.addEventListener('focusin', onFocus);
  return () => document.removeEventListener('focusin', onFocus);
};
