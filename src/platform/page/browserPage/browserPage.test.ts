import { browserPage } from './index.web';

/** As a browser tells it that lists the entries of one site alone, or none. */
const show = (length: number, entries?: number, canGoBack?: boolean) =>
  Object.assign(globalThis, {
    history: { length },
    navigation: entries && { canGoBack, entries: () => Array(entries) },
  });

it.each<[string, boolean, Parameters<typeof show>]>([
  ['is alone in its tab', false, [1]],
  ['has another below', true, [2]],
  ['was gone back to, and is the first of its tab', false, [2, 2, false]],
  ['was gone on to from another site', true, [2, 1, false]],
])('knows whether the browser can go back from a page that %s', (_, expected, known) => {
  show(...known);
  expect(browserPage.hasHistory()).toBe(expected);
});
