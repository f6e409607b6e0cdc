/** Firefox and Safari break requests off as soon as the way to another page begins. */
const BROKEN_OFF_MS = 1000;
/** The way may be long, or lead to no other page, as that to a download; no browser says so. */
const LEAVING_MS = 30_000;
/** Chromium breaks them off as the page ends. Safari on a phone tells of nothing before. */
const UNTOLD_MS = 300;

let hasEnded = false;
let isBreakingOff = false;
let timers: ReturnType<typeof setTimeout>[] = [];
const waiting: (() => void)[] = [];

function stay() {
  hasEnded = false;
  for (const goOn of waiting.splice(0)) goOn();
}

function stopWaiting() {
  timers.forEach(clearTimeout);
  isBreakingOff = false;
}

addEventListener('beforeunload', () => {
  stopWaiting();
  isBreakingOff = true;
  const endBreakingOff = () => {
    isBreakingOff = false;
  };
  timers = [setTimeout(endBreakingOff, BROKEN_OFF_MS), setTimeout(stay, LEAVING_MS)];
});
addEventListener('pagehide', () => {
  stopWaiting();
  hasEnded = true;
});
// The browser may have kept the page, and show it again.
addEventListener('pageshow', stay);

/**
 * A browser breaks off the requests of a page that is being left. What the app made of such a failure
 * would be the last that it stores. So whoever is about to tell of a broken line waits for this, which
 * never ends if the page does.
 */
export async function untilPageStays() {
  const mayStay = () => !hasEnded && !isBreakingOff;
  if (mayStay()) await new Promise((goOn) => setTimeout(goOn, UNTOLD_MS));
  if (!mayStay()) await new Promise<void>((goOn) => waiting.push(goOn));
}
