/*
 * Tests the early screen, which the page shows until the app's code has arrived. `openEarly` holds
 * that code back, so that a test can look, type or press before it calls `letCodeIn`. Many layouts
 * are measured with `places` before and after the change, and must not differ by a pixel. Further
 * tests check that input made early isn't lost, that a failed load can be repeated, and when the
 * screen is shown at all.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { type AppOptions, closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

/** Opens the start, and holds back the app's code until it is let in. */
async function openEarly(options: AppOptions) {
  // This first page gives the tests an origin to build addresses from; the start itself is opened
  // only by `open`.
  const app = await openApp({ ...options, path: '/local/faults' });
  const { page } = app;
  const code = Promise.withResolvers<void>();
  async function open(path = '/') {
    // Set before the page is opened, or its first scripts would slip through.
    await page.route('**/_expo/**', async (route) => {
      await code.promise;
      // `fallback` hands the request to routes set earlier, so a test can set one before `open` to
      // make a script fail.
      await route.fallback();
    });
    // Waits only for the answer to begin: the load event would not come while the scripts are
    // held.
    await page.goto(new URL(path, page.url()).href, { waitUntil: 'commit' });
  }
  // Once let in, the code stays let in: later requests find the promise resolved and pass at once.
  return { app, page, open, letCodeIn: code.resolve };
}

/** What the early screen shows: its words, and where they stand there or in the app. */
const places = (page: Page, ids: readonly string[], inside: '#early-screen' | '#root') =>
  page.evaluate(
    async ([wanted, root]) => {
      // Words change their width when their font arrives, so nothing is measured before.
      await document.fonts.ready;
      return wanted.map((id) => {
        const part = document.querySelector(`${root} [data-testid="${id}"]`);
        // A missing part gets a box of zeros, so it shows up as a difference and not as an
        // exception.
        const { x, y, width, height } = part?.getBoundingClientRect() ?? new DOMRect();
        // An input has no text content, so its placeholder stands for its words.
        const words = part instanceof HTMLInputElement ? part.placeholder : part?.textContent;
        // Blanks and capitals may differ between the two screens; the letters may not.
        const spoken = words?.replace(/\s/g, '').toUpperCase();
        // Rounded to whole pixels: 12.4 and 12 count as the same place.
        return [id, spoken, ...[x, y, width, height].map(Math.round)].join(' ');
      });
    },
    [ids, inside] as const,
  );

const inCountry = (id: number, iso: string) => ({
  settings: { 'country.country.id': id, 'country.country.iso': iso },
});

/**
 * An empty entry is the phone app with the defaults. Together they vary the width, the flavour,
 * the theme, the language and the country, which can each move the words.
 */
const LAYOUTS: readonly AppOptions[] = [
  { platformWord: 'web', width: 390, height: 844, asksAboutCookies: true },
  { platformWord: 'web', width: 1440, height: 900 },
  { platformWord: 'web', width: 820, height: 1180, flavour: 'franchise', theme: 'dark' },
  { platformWord: 'web', width: 195, height: 422 },
  { platformWord: 'web', width: 390, flavour: 'customer' },
  { platformWord: 'web', width: 1440, height: 900, flavour: 'customer', theme: 'dark' },
  {},
  { platformWord: 'web', width: 390, ...inCountry(2, 'IE') },
  { platformWord: 'web', width: 1440, height: 900, language: 'en-us', ...inCountry(7, 'US') },
  { platformWord: 'web', width: 820, flavour: 'franchise', language: 'es', ...inCountry(8, 'MX') },
  { platformWord: 'web', width: 390, flavour: 'customer', language: 'fr' },
  inCountry(4, 'NZ'),
];

for (const options of LAYOUTS) {
  const { flavour = 'market', platformWord = 'phone app', width = 390, language = 'en' } = options;
  const country = options.settings?.['country.country.iso'] ?? '';
  // Empty parts are dropped, so the first layout is called "market web 390 en".
  const name = [flavour, platformWord, width, country, language].filter(Boolean).join(' ');
  test(`nothing moves when the app takes over, ${name}`, async () => {
    const { app, page, open, letCodeIn } = await openEarly(options);
    // Only binds the app to the end of the test; the name isn't used.
    await using _ = app;
    await open();
    // Hidden parts are left out, as they have no place to compare.
    const parts = page.locator('#early-screen [data-testid]').filter({ visible: true });
    await parts.first().waitFor();
    // The early screen decides what is compared; what only the app shows may come in later.
    const ids = await parts.evaluateAll((all) =>
      all.map((one) => one.getAttribute('data-testid') ?? ''),
    );
    const before = await places(page, ids, '#early-screen');
    // Asked for once the country is known.
    const policies = page.waitForRequest(/\/policy/);
    letCodeIn();
    await page.locator('#early-screen').waitFor({ state: 'detached' });
    // Measured at once, before the policies and the language are waited for, to catch a jump that
    // would settle by itself.
    const first = await places(page, ids, '#root');
    await policies;
    // Matches the beginning, so "en" also accepts a longer tag such as "en-GB".
    await page.locator(`html[lang^=${language}]`).waitFor({ state: 'attached' });
    assert.deepEqual(first, before);
    // Measured again, since the answers that came in meanwhile could have moved something.
    assert.deepEqual(await places(page, ids, '#root'), before);
    if (options.asksAboutCookies) {
      // The question about cookies comes last, and must not push anything aside either.
      await page.getByRole('button', { name: 'Manage settings' }).waitFor();
      assert.deepEqual(await places(page, ids, '#root'), before);
    }
    assert.deepEqual(app.complaints, []);
  });
}

test('what is typed and sent before the app is there counts', async () => {
  const { app, page, open, letCodeIn } = await openEarly({ platformWord: 'web' });
  await using _ = app;
  await open();
  const field = page.getByRole('textbox', { name: 'Enter your postcode' });
  await field.click();
  await page.keyboard.type('yo9ta');
  // One step left for each letter of "9ta", so the cursor stands right after "yo".
  for (const _letter of '9ta') await page.keyboard.press('ArrowLeft');
  // Sent while incomplete: the complaint below proves that the app took over the early press.
  await page.keyboard.press('Enter');
  letCodeIn();
  await page.getByRole('alert').getByText('Please enter a valid postcode').waitFor();
  // What fails from now on, as a counter's script that the visitor blocks, isn't the app's.
  await page.evaluate(
    () =>
      new Promise<void>((resolve) => {
        // A script that fails to load after the start; the promise waits for its error, so the
        // typing below comes after it.
        const script = document.createElement('script');
        const src = '/_expo/blocked.js';
        document.head.append(Object.assign(script, { defer: true, src, onerror: () => resolve() }));
      }),
  );
  // The focus has stayed, and the cursor.
  await page.keyboard.type('1');
  // The 1 went in where the cursor had been left, between "yo" and "9ta", and the app set the
  // blank and the capitals.
  assert.equal(await field.inputValue(), 'YO1 9TA');
  await page.keyboard.press('Enter');
  await page.waitForURL(({ pathname }) => pathname === '/location/york/YO19TA');
});

test('a press counts that began on the early screen and ends on the app', async () => {
  const { app, page, open, letCodeIn } = await openEarly({ platformWord: 'web', width: 390 });
  await using _ = app;
  await open();
  // The mouse isn't moved after this, so the button is let go at the very point where it was
  // pressed.
  await page.getByRole('button', { name: 'Sign in' }).hover();
  await page.mouse.down();
  letCodeIn();
  // The early button must be gone first, so that the press ends on another element than it began
  // on.
  await page.locator('#early-screen').waitFor({ state: 'detached' });
  await page.mouse.up();
  await page.getByRole('dialog', { name: 'Sign in to continue' }).waitFor();
});

test('when the app’s code has stayed away, a press on the early screen tries again', async () => {
  const { app, page, open, letCodeIn } = await openEarly({ platformWord: 'web' });
  await using _ = app;
  // Set before `open`, whose own route passes requests on to it. It fails once, so that the second
  // try gets the script.
  await page.route('**/packages-*.js', (route) => route.abort(), { times: 1 });
  letCodeIn();
  await open();
  // The load event comes although the script failed, and only then is there something to repeat.
  await page.waitForLoadState();
  await page.getByRole('button', { name: 'Search' }).click();
  // Looked for inside `#root`, because the early screen has the same heading.
  await page.locator('#root').getByRole('heading', { name: 'Find takeaways near you' }).waitFor();
});

test('the early screen speaks as the app did, and shows only where the app begins', async () => {
  const site = await openEarly({ platformWord: 'web', width: 390, language: 'es' });
  await using _site = site.app;
  // The first visit isn't held back, as the app must run once in Spanish before the early screen
  // can follow it.
  site.letCodeIn();
  // The front page has other addresses too.
  await site.open('/unsubscribe');
  await site.page.getByRole('heading', { name: 'Encuentra restaurantes cerca de ti' }).waitFor();
  // A route that does nothing leaves the requests open, so the app can't replace the early screen
  // on this visit.
  await site.page.route('**/_expo/**', () => {});
  await site.page.goto(new URL('/', site.page.url()).href, { waitUntil: 'commit' });
  const early = site.page.locator('#early-screen');
  await early.getByRole('heading', { name: 'Encuentra restaurantes cerca de ti' }).waitFor();
  await early.locator('.logo').waitFor();
  await early.getByRole('button', { name: 'Iniciar sesión' }).waitFor();

  // This site begins with its menu and not with the front page, so no early screen may be kept for
  // it.
  await using menu = await openApp({
    flavour: 'customer',
    platformWord: 'web',
    path: '/about',
    settings: { 'site.landing_page': 'order-now' },
  });
  await menu.page.getByRole('heading', { name: 'Tavola' }).waitFor();
  // Storage holds strings, so the mark for "no early screen" is the text "null". It is waited for,
  // as the app writes it some time after the start.
  await menu.page.waitForFunction(() => localStorage.earlyScreen === 'null');

  const phone = await openEarly({});
  await using _phone = phone.app;
  phone.letCodeIn();
  await phone.open();
  // With a place chosen, the phone app begins at its tabs from then on, and the early screen would
  // show the wrong start.
  await phone.page.getByRole('button', { name: 'Use my location' }).click();
  await phone.page.getByRole('tab', { name: 'Home' }).waitFor();
  await phone.page.goto(new URL('/', phone.page.url()).href);
  assert.equal(await phone.page.evaluate(() => localStorage.earlyScreen), 'null');
  await phone.page.getByRole('tab', { name: 'Home' }).waitFor();
});
