/*
 * Plays an update of the site under an open page: `release` replaces the served folder by a copy
 * of the build whose scripts bear new names, so the page asks for files that no longer exist.
 * `openBasket` starts from the release "first", and the tests then put "second" or "third" in its
 * place. `loadsOf` counts how often the page loads from then on, which shows that the app renews
 * itself, and doesn't do so endlessly.
 */
import assert from 'node:assert/strict';
import {
  cpSync,
  globSync,
  mkdtempDisposableSync,
  readFileSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { closeBrowser } from './openApp.ts';
import { storeOf } from './storeOf.ts';
import { openWithDish } from './wideMenu.ts';

after(closeBrowser);

/**
 * Read before `openBasket` points the variable at its own folder, so `release` goes on copying
 * from the real build.
 */
const BUILT = process.env.BUILT_APP ?? 'dist';

/** Puts a release of the app into the folder, and nothing of those before: each names its scripts anew. */
function release(folder: string, name: string) {
  const page = readFileSync(join(BUILT, 'index.html'), 'utf8');
  // The part of the name up to the next dash or dot: `packages-abc123.js` gives `abc123`.
  const digest = /packages-([^-.]+)/.exec(page)?.[1] ?? '';
  const nameOf = (text: string) => text.replaceAll(digest, name);
  rmSync(folder, { recursive: true, force: true });
  // Scripts are left out here because the loop below writes them under new names; `.br` files
  // would still hold the old text.
  cpSync(BUILT, folder, { recursive: true, filter: (file) => !/\.br$|\/_expo/.test(file) });
  writeFileSync(join(folder, 'index.html'), nameOf(page));
  for (const script of globSync('_expo/**/*.js', { cwd: BUILT })) {
    const text = readFileSync(join(BUILT, script), 'utf8');
    // `cpSync` creates the missing folders, which `writeFileSync` doesn't; the next line then
    // overwrites the copy with the renamed text.
    cpSync(join(BUILT, script), join(folder, nameOf(script)));
    writeFileSync(join(folder, nameOf(script)), nameOf(text));
  }
}

/** A basket with one dish, at a site that is about to be updated. */
async function openBasket(folder: string) {
  release(folder, 'first');
  process.env.BUILT_APP = folder;
  const app = await openWithDish();
  // Requests under way must end before a test takes the files away.
  await app.page.waitForLoadState('networkidle');
  return app;
}

const pay = (page: Page) => page.getByRole('button', { name: /^pay £|^buy with/i });

/**
 * Counts from the call on, so it must follow `openBasket`, whose own load would be counted
 * otherwise.
 */
const loadsOf = (page: Page) => {
  const loads: string[] = [];
  page.on('load', () => loads.push(page.url()));
  return loads;
};

test('after an update that took the old files, the next screen comes with the new page', async () => {
  using folder = mkdtempDisposableSync(join(tmpdir(), 'releases-'));
  await using app = await openBasket(folder.path);
  const { page } = app;
  const loads = loadsOf(page);
  release(folder.path, 'second');
  await page.getByRole('button', { name: /^1 item/i }).click();
  await pay(page).waitFor();
  assert.equal(loads.length, 1);
});

test('a press whose code an update took is lost with the page, and the next page says so', async () => {
  using folder = mkdtempDisposableSync(join(tmpdir(), 'releases-'));
  await using app = await openBasket(folder.path);
  const loads = loadsOf(app.page);
  release(folder.path, 'second');
  const store = await storeOf(app.page);
  // `void` keeps `evaluate` from waiting for the action, as the page it runs in is about to be
  // replaced.
  await store.evaluate(
    ({ dispatch }) =>
      void dispatch({ type: 'delete_all_notification', host: undefined, token: undefined }),
  );
  await app.page.getByText('Something went wrong. Please try again.').first().waitFor();
  assert.equal(loads.length, 1);
});

test('a page is loaded anew once for each release, also where missing scripts get a page for an answer', async () => {
  using folder = mkdtempDisposableSync(join(tmpdir(), 'releases-'));
  await using app = await openBasket(folder.path);
  const { page } = app;
  const loads = loadsOf(page);
  const again = page.getByRole('button', { name: 'Try again' });
  const isBroken = '**/CheckoutScreen-*';
  release(folder.path, 'second');
  // The missing script is answered with a page and no error status, as some servers do.
  await page.route(isBroken, (route) =>
    route.fulfill({ contentType: 'text/html', path: join(folder.path, 'index.html') }),
  );
  await page.getByRole('button', { name: /^1 item/i }).click();
  await again.waitFor();
  assert.equal(loads.length, 1);
  await again.click();
  // The button goes and comes back: the second try has failed too, yet without another load.
  await again.waitFor({ state: 'detached' });
  await again.waitFor();
  assert.equal(loads.length, 1);

  release(folder.path, 'third');
  await page.unrouteAll();
  // Nothing of the release before can be loaded any more, so the screen can come only from the
  // third.
  await page.route('**/*second*', (route) => route.abort());
  await again.click();
  await pay(page).waitFor();
  // A further release allows one more load, which makes two in all.
  assert.equal(loads.length, 2);
});
