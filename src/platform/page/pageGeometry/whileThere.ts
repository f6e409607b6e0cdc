const LONGEST_MS = 10_000;
const HANDS = ['wheel', 'touchmove', 'pointerdown', 'keydown'];
const waiting = new WeakMap<Element, () => void>();

export const stopWaiting = (scroller: Element) => waiting.get(scroller)?.();

/**
 * The page is still drawn when somebody has been led to a place in it. What comes in above moves the
 * place, as not every browser keeps it; what comes in below makes room where the page ended before
 * it. Goes on at the next such change, unless its visitor has done anything by then.
 */
export function whileThere(scroller: Element, goOn: () => void) {
  const { firstElementChild: content, scrollTop, scrollHeight } = scroller;
  if (!content) return;
  const isSame = () => scroller.scrollHeight === scrollHeight;
  const change = new ResizeObserver(() => {
    if (isSame()) return;
    stop();
    // One that is taken away has another height, too, and a page below it can hold the same id.
    if (scroller.isConnected) goOn();
  });
  const hands = new AbortController();
  const timer = setTimeout(stop, LONGEST_MS);
  function stop() {
    clearTimeout(timer);
    change.disconnect();
    hands.abort();
    waiting.delete(scroller);
  }
  waiting.set(scroller, stop);
  // Within the answer to a change the browser would call it a loop. The first answer tells what was missed.
  requestAnimationFrame(() => hands.signal.aborted || change.observe(content));
  const options = { capture: true, passive: true, signal: hands.signal };
  for (const type of HANDS) addEventListener(type, stop, options);
  // A screen reader scrolls without any of these. With another height it was the browser.
  const onScroll = () => isSame() && Math.abs(scroller.scrollTop - scrollTop) >= 2 && stop();
  scroller.addEventListener('scroll', onScroll, options);
}
