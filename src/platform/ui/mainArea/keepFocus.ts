export const canHoldFocus = (element: Element | null): element is HTMLElement =>
  element instanceof HTMLElement &&
  element !== document.body &&
  element.isConnected &&
  !element.closest('[inert]');

const CONTROLS = ':is(a[href], button:not(:disabled), [tabindex="0"]):not([tabindex="-1"])';

const controlsIn = (area: Element) => [...area.querySelectorAll(CONTROLS)].filter(canHoldFocus);

export const controlAfter = (place: Range, area: Element) =>
  controlsIn(area).find((control) => place.comparePoint(control, 0) > 0);

/** What tells of the work that a press began can take its button's place until the answer. */
function statusAt({ startContainer, startOffset }: Range) {
  const status = startContainer.childNodes[startOffset];
  if (!(status instanceof HTMLElement) || !status.matches('[role="status"]')) return;
  status.tabIndex = -1;
  return status;
}

/** Firefox and Safari take the focus off some milliseconds before they tell of a step, Chromium after. */
const AHEAD_MS = 200;

/**
 * Keys and readers would start again at the top of the page when the browser takes the focus off:
 * from a control that goes, as with a deleted row, and on the way back to an address with a "#".
 * What now stands in the control's place gets it. One that is disabled while its press is answered
 * has it again afterwards. Gives back the way to stop. `place` is where the area's last control
 * that had it stands, or stood: the browser moves it along with what changes around it.
 */
export function keepFocus(area: Element, place: Range) {
  let isStepping = false;
  let lostAt = Number.NEGATIVE_INFINITY;
  /** The page's last control that had it: a dialog's opener can go with its row. */
  let last: Element | null = null;

  function giveBack() {
    if (document.activeElement !== document.body) return;
    const heir = canHoldFocus(last) ? last : (statusAt(place) ?? controlAfter(place, area));
    (heir ?? controlsIn(area).at(-1))?.focus({ preventScroll: true });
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
  function remember(target: Element) {
    if (!area.contains(target)) return;
    last = target;
    place.setStartBefore(target);
    place.collapse(true);
  }
  /** Firefox and Safari don't tell that what has the focus goes from the page. */
  let holder: Element | null = null;
  const removal = new MutationObserver(() => {
    if (!holder || holder.isConnected) return;
    holder = null;
    setTimeout(giveBack);
  });
  function onFocusIn({ target }: FocusEvent) {
    if (!(target instanceof Element)) return;
    holder = target;
    remember(target);
  }
  function onFocusOut({ target, relatedTarget }: FocusEvent) {
    if (!(target instanceof Element)) return;
    holder = null;
    remember(target);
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
  document.addEventListener('focusin', onFocusIn);
  document.addEventListener('focusout', onFocusOut);
  removal.observe(document.body, { subtree: true, childList: true });
  return () => {
    answer.disconnect();
    removal.disconnect();
    window.removeEventListener('popstate', onPopState);
    document.removeEventListener('focusin', onFocusIn);
    document.removeEventListener('focusout', onFocusOut);
  };
}
