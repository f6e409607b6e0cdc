export const canHoldFocus = (element: Element | null): element is HTMLElement =>
  element instanceof HTMLElement &&
  element !== document.body &&
  element.isConnected &&
  !element.closest('[inert]');

const CONTROLS = ':is(a[href], button:not(:disabled), [tabindex="0"]):not([tabindex="-1"])';

const controlsIn = (area: Element) => [...area.querySelectorAll(CONTROLS)].filter(canHoldFocus);

const isUpTo = (end: Element) => (element: Element) =>
  element === end || element.compareDocumentPosition(end) & Node.DOCUMENT_POSITION_FOLLOWING;

/** Firefox and Safari take the focus off some milliseconds before they tell of a step, Chromium after. */
const AHEAD_MS = 200;

/**
 * Keys and readers would start again at the top of the page when the browser takes the focus off:
 * from a control that goes, as with a deleted row, and on the way back to an address with a "#".
 * What now stands in the control's place gets it. One that is disabled while its press is answered
 * has it again afterwards. Gives back the way to stop.
 */
export function keepFocus(area: Element) {
  let isStepping = false;
  let lostAt = Number.NEGATIVE_INFINITY;
  /** The page's last control that had it, and those above: a dialog's opener can go with its row. */
  let last: Element | null = null;
  let above: readonly Element[] = [];

  function heir() {
    if (canHoldFocus(last)) return last;
    const controls = controlsIn(area);
    const place = controls.findLastIndex((control) => above.includes(control));
    return controls[place + 1] ?? controls[place];
  }
  function giveBack() {
    if (document.activeElement === document.body) heir()?.focus({ preventScroll: true });
  }
  function onPopState() {
    isStepping = true;
    setTimeout(() => {
      isStepping = false;
    });
    if (performance.now() - lostAt < AHEAD_MS) giveBack();
  }
  const answer = new MutationObserver(() => {
    const isWaiting = last?.isConnected && last.matches(':disabled');
    if (isWaiting && document.activeElement === document.body) return;
    answer.disconnect();
    giveBack();
  });
  function onFocusOut({ target, relatedTarget }: FocusEvent) {
    if (!(target instanceof Element)) return;
    if (area.contains(target)) {
      last = target;
      above = controlsIn(area).filter(isUpTo(target));
    }
    if (relatedTarget) return;
    lostAt = performance.now();
    if (target === last && target.matches(':disabled'))
      answer.observe(area, { subtree: true, childList: true, attributeFilter: ['disabled'] });
    const wasStep = isStepping;
    setTimeout(() => {
      // A press beside all controls takes it off too, and means it.
      if (!target.isConnected || wasStep) giveBack();
    });
  }
  window.addEventListener('popstate', onPopState);
  document.addEventListener('focusout', onFocusOut);
  return () => {
    answer.disconnect();
    window.removeEventListener('popstate', onPopState);
    document.removeEventListener('focusout', onFocusOut);
  };
}
