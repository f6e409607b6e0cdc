import { isInOtherDialog } from './isInOtherDialog';

const LINE = 40;
/** What stood at the edge stays in sight. */
const PAGE = 0.875;

const scrolls = (element: Element) =>
  element.scrollHeight > element.clientHeight &&
  ['auto', 'scroll'].includes(getComputedStyle(element).overflowY);

const sizeOf = (element: Element) => element.clientWidth * element.clientHeight;

/**
 * The largest part of the area that has more to show. Where that is a frame around a page that
 * scrolls by itself, the page is meant.
 */
export function scrollerOf(area: Element): Element | undefined {
  const [largest, ...others] = [...area.querySelectorAll('div')]
    .filter(scrolls)
    .sort((a, b) => sizeOf(b) - sizeOf(a));
  const isPageIn = (frame: Element) => (one: Element) =>
    frame.contains(one) && sizeOf(one) > sizeOf(frame) / 2;
  return largest && (others.find(isPageIn(largest)) ?? largest);
}

const isInScroller = (element: Element | null): boolean =>
  element !== null && (scrolls(element) || isInScroller(element.parentElement));

type Distance = (scroller: Element, isShifted: boolean) => number;

const DISTANCES: Readonly<Record<string, Distance | undefined>> = {
  ArrowDown: () => LINE,
  ArrowUp: () => -LINE,
  PageDown: ({ clientHeight }) => clientHeight * PAGE,
  PageUp: ({ clientHeight }) => -clientHeight * PAGE,
  ' ': ({ clientHeight }, isShifted) => clientHeight * (isShifted ? -PAGE : PAGE),
  End: ({ scrollHeight }) => scrollHeight,
  Home: ({ scrollHeight }) => -scrollHeight,
};

const TAKES_KEYS = 'input, textarea, select, [contenteditable]';
const TAKES_SPACE = 'button, [tabindex="0"]:not(a)';

/**
 * A browser's keys scroll only what lies around the focus, and the document itself never scrolls
 * here. Gives back the way to stop.
 */
export function scrollByKeys(area: Element) {
  function onKeyDown(event: KeyboardEvent) {
    const { key, target, shiftKey } = event;
    const distance = DISTANCES[key];
    if (!distance || event.defaultPrevented || event.altKey || event.ctrlKey || event.metaKey)
      return;
    if (!(target instanceof Element) || target.matches(TAKES_KEYS)) return;
    if (key === ' ' && target.matches(TAKES_SPACE)) return;
    if (isInScroller(target) || isInOtherDialog(target, area)) return;
    const scroller = scrollerOf(area);
    if (!scroller) return;
    event.preventDefault();
    scroller.scrollBy({ top: distance(scroller, shiftKey) });
  }
  document.addEventListener('keydown', onKeyDown);
  return () => document.removeEventListener('keydown', onKeyDown);
}

/** The wheel beside a page's column scrolls the column, as on a document. Gives back the way to stop. */
export function scrollByWheel(area: HTMLElement) {
  function onWheel({ target, deltaMode, deltaY, ctrlKey }: WheelEvent) {
    if (ctrlKey || !(target instanceof Element) || isInScroller(target)) return;
    const unit = deltaMode === WheelEvent.DOM_DELTA_LINE ? LINE : 1;
    scrollerOf(area)?.scrollBy({ top: deltaY * unit });
  }
  area.addEventListener('wheel', onWheel, { passive: true });
  return () => area.removeEventListener('wheel', onWheel);
}
