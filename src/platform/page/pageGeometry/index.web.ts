import { prefersReducedMotion } from '../../ui/reducedMotion';
import { beginJourney } from './journeys';
import { scrollerAround } from './scrollerAround';
import type { PageGeometry } from './types';
import { stopWaiting, whileThere } from './whileThere';

const isDrawn = (element: Element) => element.getClientRects().length > 0;

/** Screens below the current one stay in the page, hidden, perhaps with an element of the same id. */
const find = (id: string) =>
  [...document.querySelectorAll(`[id="${CSS.escape(id)}"]`)].findLast(isDrawn);

const topOf = (element: Element) => element.getBoundingClientRect().top;

function placeOf(id: string) {
  const element = find(id);
  const scroller = element && scrollerAround(element.parentElement);
  return scroller && { element, scroller, top: topOf(element) - topOf(scroller) };
}

/** Keys go on from where the page has gone, unless what has the focus can still be seen. */
function bringFocus(scroller: Element, target: Element) {
  const { activeElement } = document;
  if (!(target instanceof HTMLElement) || !activeElement || !scroller.contains(activeElement))
    return;
  const { top, bottom } = activeElement.getBoundingClientRect();
  const view = scroller.getBoundingClientRect();
  if (bottom > view.top && top < view.bottom) return;
  target.tabIndex = -1;
  target.style.outline = 'none';
  target.focus({ preventScroll: true });
}

/** With `isThere` it stays at a place that moves, and nobody sees a way. */
function scrollTo(id: string, room: number, isThere = false) {
  const found = placeOf(id);
  if (!found) return;
  const { element, scroller, top } = found;
  stopWaiting(scroller);
  const { scrollTop: start, scrollHeight, clientHeight } = scroller;
  const place = start + top - room;
  const goal = Math.max(0, Math.min(place, scrollHeight - clientHeight));
  const way = goal - start;
  if (isThere || Math.abs(way) < 1 || prefersReducedMotion()) {
    scroller.scrollTop = goal;
    bringFocus(scroller, element);
    whileThere(scroller, () => scrollTo(id, room, goal >= place - 1));
  } else if (Math.abs(way) > 2 * clientHeight) {
    // Only the end of a long way is shown.
    scroller.scrollTop = goal - Math.sign(way) * clientHeight;
    requestAnimationFrame(() => requestAnimationFrame(() => scrollTo(id, room)));
  } else {
    scroller.scrollBy({ top: way, behavior: 'smooth' });
    void beginJourney(scroller).then(() => {
      // What came in above has moved the element on. Elsewhere, the user has stepped in.
      if (Math.abs(scroller.scrollTop - goal) < 2) scrollTo(id, room);
    });
  }
}

function onScroll(listener: (event: Event) => void) {
  // Such events don't bubble.
  const options = { capture: true, passive: true };
  document.addEventListener('scroll', listener, options);
  return () => document.removeEventListener('scroll', listener, options);
}

/**
 * Lists beside the page are narrower or lower. A page below another one moves too, as when the
 * window takes another size.
 */
const holdsPage = (scroller: Element) =>
  scroller.clientWidth > innerWidth / 2 &&
  scroller.clientHeight > innerHeight / 2 &&
  !scroller.closest('[inert], [aria-modal=true]');

export const pageGeometry: PageGeometry = {
  onScroll: (listener) => onScroll(() => listener()),
  onPageScroll: (listener) =>
    onScroll(({ target }) => {
      if (target instanceof Element && holdsPage(target))
        listener(target.scrollTop / target.clientHeight);
    }),
  topOf: (id) => placeOf(id)?.top,
  scrollTo,
};
