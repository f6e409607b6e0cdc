// A smooth scroll goes to the offset that was right at its start. So until it is there, nothing on
// the way may change its height.

const LONGEST_MS = 1500;
const arrivals = new WeakMap<Element, Promise<void>>();

/** Call it as the smooth scroll begins; the answer tells of its end. */
export function beginJourney(scroller: Element): Promise<void> {
  const arrival = new Promise<void>((resolve) => {
    scroller.addEventListener('scrollend', () => resolve(), { once: true });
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
