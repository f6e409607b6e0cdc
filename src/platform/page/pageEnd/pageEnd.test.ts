/*
 * Plays the events of a page being left against the real module, on a false clock, and checks
 * whether a broken request is ever told of. A bare event target takes the window's place. The
 * module is loaded once, so its state passes from test to test unless it is reset.
 */
import type * as PageEnd from './index.web';

const page = new EventTarget();
// The module adds its listeners while it loads, so this must come before the `require`.
Object.assign(globalThis, { addEventListener: page.addEventListener.bind(page) });
const { untilPageStays }: typeof PageEnd = require('./index.web');

const A_MINUTE = 60_000;

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  // Clears the mark that `pagehide` left and lets go of those still waiting, before the next test
  // begins.
  page.dispatchEvent(new Event('pageshow'));
  jest.useRealTimers();
});

/** What happens a moment after the other; a number is a longer wait, in milliseconds. */
type Step = 'break' | 'beforeunload' | 'pagehide' | 'pageshow' | number;

it.each<[string, boolean, Step[]]>([
  ['on a page that stays', true, ['break']],
  ['on the way to a download', true, ['beforeunload', 'break']],
  ['on the way to another page', false, ['beforeunload', 'break', 'pagehide']],
  ['on the way to a slow page', false, ['beforeunload', 'break', 20_000, 'pagehide']],
  ['as the page ends', false, ['pagehide', 'break']],
  ['before a word of the end', false, ['break', 'pagehide']],
  ['on a page that is shown again', true, ['beforeunload', 'break', 'pagehide', 'pageshow']],
])('a line that breaks %s is told of: %s', async (_, isTold, steps) => {
  const tell = jest.fn();
  for (const step of steps) {
    if (step === 'break') untilPageStays().then(tell);
    else if (typeof step === 'string') page.dispatchEvent(new Event(step));
    // 100 ms is shorter than the 300 ms that the module waits for a late `pagehide`, so "break,
    // pagehide" is still caught.
    await jest.advanceTimersByTimeAsync(typeof step === 'number' ? step : 100);
  }
  // Outlasts the 30 seconds after which a way that led nowhere is given up: the download's break
  // at 100 ms is told of at 30,000.
  await jest.advanceTimersByTimeAsync(A_MINUTE);
  expect(tell.mock.calls.length > 0).toBe(isTold);
});

it('after a press that leads to no page, as on a telephone number, a broken line is told of at once', async () => {
  const tell = jest.fn();
  page.dispatchEvent(new Event('beforeunload'));
  // Past the 1000 ms in which requests are broken off, yet well before the 30 seconds.
  await jest.advanceTimersByTimeAsync(2000);
  untilPageStays().then(tell);
  await jest.advanceTimersByTimeAsync(500);
  expect(tell).toHaveBeenCalled();
});
