const LONGEST_MS = 10_000;
const waiting = new WeakMap<Element, () => void>();

export const stopWaiting = (scroller: Element) => waiting.get(scroller)?.();

/**
 * The page ended before the place that somebody was led to. What comes in below, as its footer does,
 * makes room; whoever has scrolled meanwhile is left where he is.
 */
export function whenLonger(scroller: Element, goOn: () => void) {
  const { firstElementChild: content, scrollTop, scrollHeight } = scroller;
  if (!content) return;
  const growth = new ResizeObserver(() => {
    if (scroller.scrollHeight <= scrollHeight) return;
    stop();
    if (Math.abs(scroller.scrollTop - scrollTop) < 2) goOn();
  });
  const timer = setTimeout(stop, LONGEST_MS);
  function stop() {
    clearTimeout(timer);
    growth.disconnect();
    waiting.delete(scroller);
  }
  waiting.set(scroller, stop);
  growth.observe(content);
}
