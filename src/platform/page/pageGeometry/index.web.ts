import { prefersReducedMotion } from '../../ui/reducedMotion';
import { scrollerAround } from './scrollerAround';
import type { PageGeometry } from './types';

const isDrawn = (element: Element) => element.getClientRects().length > 0;

/** Screens below the current one stay in the page, hidden, perhaps with an element of the same id. */
const find = (id: string) =>
  [...document.querySelectorAll(`[id="${CSS.escape(id)}"]`)].findLast(isDrawn);

const topOf = (element: Element) => element.getBoundingClientRect().top;

function place(id: string) {
  const element = find(id);
  const scroller = element && scrollerAround(element.parentElement);
  return scroller && { scroller, top: topOf(element) - topOf(scroller) };
}

export const pageGeometry: PageGeometry = {
  onScroll(listener) {
    // Such events don't bubble.
    const options = { capture: true, passive: true };
    document.addEventListener('scroll', listener, options);
    return () => document.removeEventListener('scroll', listener, options);
  },
  topOf: (id) => place(id)?.top,
  scrollTo(id, room) {
    const found = place(id);
    const behavior = prefersReducedMotion() ? 'auto' : 'smooth';
    found?.scroller.scrollBy({ top: found.top - room, behavior });
  },
};
