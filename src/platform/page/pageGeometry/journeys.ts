// A smooth scroll goes to the offset that was right at its start. So until it is there, nothing on
// the way may change its height.

const LONGEST_MS = 1500;
/** A scroll that begins or ends gently may show the same place for some. */
const STILL_FRAMES = 10;
const arrivals = new WeakMap<Element, Promise<void>>();

function whenStill(scroller: Element, tell: () => void, before = -1, frames = 0) {
  const place = scroller.scrollTop;
  if (frames === STILL_FRAMES) tell();
  else
    requestAnimationFrame(() =>
      whenStill(scroller, tell, place, place === before ? frames + 1 : 0),
    );
}

function whenEnded(scroller: Element, tell: () => void) {
  // Safari before 26 doesn't tell.
  if ('onscrollend' in window) scroller.addEventListener('scrollend', tell, { once: true });
  else whenStill(scroller, tell);
}

/** Call it as the smooth scroll begins; the answer tells of its end. */
export function beginJourney(scroller: Element): Promise<void> {
  const arrival = new Promise<void>((resolve) => {
    whenEnded(scroller, resolve);
    setTimeout(resolve, LONGEST_MS);
  });
  arrivals.set(scroller, arrival);
  void arrival.then(() => {
    if (arrivals.get(scroller) === arrival) arrivals.delete(scroller);
  });
  return arrival;
}

/** Runs the work at once, or when the part of the page has arrived. */
export function whenArrived(scroller: Element | undefined, work: () => void) {
  const arrival = scroller && arrivals.get(scroller);
  if (arrival) void arrival.then(() => whenArrived(scroller, work));
  else work();
}
