/*
 * Checks how the app copes with scripts that it loads only when they are needed: what a user sees
 * when they fail, whether they are there before a press needs them, and whether a page asks for
 * one twice or for nothing. The tests abort or watch requests by the name of the script, so a
 * renamed screen means a new pattern here. Two tables give the openings, and each row becomes a
 * test of its own.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { eventually } from './eventually.ts';
import { type AppOptions, closeBrowser, openApp } from './openApp.ts';
import { openWithDish } from './wideMenu.ts';

after(closeBrowser);

test('a screen whose workers stay away says so, and their file is fetched anew', async () => {
  await using app = await openApp({ path: '/notifications' });
  const { page } = app;
  await page.getByText('Welcome!').waitFor();

  let failures = 4;
  await page.route('**/NotificationWorkers-*', (route) =>
    failures-- > 0 ? route.abort() : route.continue(),
  );
  await page.reload();
  // Three tries fail by themselves, and the first after the press.
  await page.getByRole('button', { name: 'Try again' }).click();
  await page.getByText('Welcome!').waitFor();
  // Four aborted requests take the count from 4 to 0, and the fifth goes through and leaves -1. A
  // sixth request would leave -2, and a press that needed no new request would leave 0.
  assert.equal(failures, -1);
});

test('a wide basket gets its checkout once the connection is back', async () => {
  await using app = await openWithDish();
  const { page } = app;
  await page.route('**/CheckoutScreen-*', (route) => route.abort());
  await page.getByRole('button', { name: /^1 item/i }).click();
  const retry = page.getByRole('button', { name: 'Try again' });
  await retry.waitFor();
  // The block has to go before the press, or the new try would be aborted like the first.
  await page.unrouteAll();
  await retry.click();
  await page.getByRole('button', { name: /^pay £|^buy with/i }).waitFor();
});

const BEFORE_A_MENU = [
  { flavour: 'market', path: '/location/city/YO19TA', way: /takeaway_detailed_press$/ },
  { flavour: 'customer', path: '/', way: /view_menu_btn$/ },
] as const;

for (const { flavour, path, way } of BEFORE_A_MENU) {
  test(`${flavour}: the menu’s code is there before the press that opens one`, async () => {
    await using app = await openApp({ flavour, path: '/support' });
    const { page } = app;
    // The wait begins before the navigation, because a response that came in the meantime would be
    // missed.
    const code = page.waitForResponse('**/MenuScreen-*');
    await page.goto(new URL(path, page.url()).href);
    await code;
    await page.waitForLoadState('networkidle');
    // From here on no script gets through, so the menu can open only with code that the page
    // already has. The wait for a quiet network before it lets downloads under way finish instead
    // of being cut off.
    await page.route('**/*.js', (route) => route.abort());
    await page.getByTestId(way).first().click();
    await page.getByTestId('AK_menu_screen_category').first().waitFor();
  });
}

const MENU = { shown: '_menu_screen_category', screen: 'MenuScreen' };
/**
 * In each row `shown` is the end of a test id that tells that the page is drawn, and `screen` is
 * the beginning of the file name of a script that the page has to name in a link. The rest are
 * options for openApp, which also go into the test's name.
 */
const OPENINGS: readonly (AppOptions & { path: string; shown: string; screen: string })[] = [
  { path: '/', shown: '_enter_manually_text', screen: 'LocationRequestScreen' },
  { platformWord: 'web', path: '/', shown: '_search_input', screen: 'WebAppComponent' },
  { flavour: 'customer', path: '/', shown: '_view_menu_btn', screen: 'HomeScreen' },
  { path: '/york/smash-yard/ordernow', ...MENU },
  { platformWord: 'web', path: '/york/smash-yard/ordernow', ...MENU },
  { platformWord: 'web', flavour: 'customer', width: 390, path: '/order-now', ...MENU },
  {
    platformWord: 'web',
    path: '/location/york/YO19TA/',
    shown: '_takeaway_detailed_press',
    screen: 'TakeawaySearchList',
  },
];

for (const { path, shown, screen, ...options } of OPENINGS) {
  const name = [path, ...Object.values(options)].join(' ');
  test(`${name}: the page asks for late scripts, each once and none in vain`, async () => {
    await using app = await openApp({ ...options, path: '/local/faults' });
    const { page } = app;
    let asked: string[] = [];
    page.on('request', (request) => {
      if (request.url().endsWith('.js')) asked.push(request.url());
    });
    // By the second visit the app knows more, and may need less.
    for (const visit of ['first', 'second']) {
      // What a page still fetches ahead as it is left isn't the next one's.
      await page.goto(new URL('/local/faults', page.url()).href);
      // Emptied once the neutral page is open and before the real one is asked for, so that each
      // visit is judged by its own requests.
      asked = [];
      await page.goto(new URL(path, page.url()).href);
      await page.locator(`#root [data-testid$="${shown}"]`).first().waitFor();
      await page.waitForLoadState('networkidle');
      // A busy machine runs some later.
      await eventually(async () => {
        // Both lists are read in one call, so they belong to the same moment: the scripts that
        // link elements name, and those that the page has recorded as run.
        const { named, run } = await page.evaluate(() => ({
          named: [...document.querySelectorAll<HTMLLinkElement>('link[as=script]')].map(
            ({ href }) => href,
          ),
          run: [...(Reflect.get(globalThis, '__expo_chunk_completion__') as Set<string>)],
        }));
        const isNamed = named.some((script) => script.includes(`/${screen}-`));
        const inVain = named.filter((script) => !run.includes(script));
        // The visit stands on both sides only so that a failure tells which one it was.
        assert.deepEqual({ visit, isNamed, inVain }, { visit, isNamed: true, inVain: [] });
      });
      // indexOf gives the first place of an address, so only repeats stay: of a, b, a the last a
      // has index 2 but first place 0.
      const again = asked.filter((script, index) => asked.indexOf(script) !== index);
      assert.deepEqual(again, []);
    }
  });
}
