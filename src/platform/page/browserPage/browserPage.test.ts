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

it.each<[string, string, boolean, readonly string[]]>([
  ['takes the place of the page', 'https://help.test/', true, ['tab', 'page']],
  ['leaves the page alone long after the press', 'https://help.test/', false, ['tab']],
  ['never runs in the page', ' java\nscript:alert(1)', true, []],
])('an address for which the browser opens no tab %s', (_, address, isActive, expected) => {
  jest.useFakeTimers();
  const tried: string[] = [];
  Object.assign(globalThis, {
    navigator: { userActivation: { isActive } },
    location: { href: 'https://shop.test/', assign: () => tried.push('page') },
    open() {
      tried.push('tab');
      return null;
    },
  });
  const open = () => browserPage.openTab(address);
  if (expected.includes('page')) open();
  else expect(open).toThrow();
  expect(tried).toEqual(expected);
});
