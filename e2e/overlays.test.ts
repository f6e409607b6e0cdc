/*
 * Checks what may lie over the whole app: the demand for an update, the offer of one, and the site
 * shown in its place. The back end's answers are replaced through faults given to `openApp`. What
 * is published takes effect only at the launch after the one that learned it, so the update tests
 * go through `relaunch`, which returns the dialog's locator.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { closeBrowser, openApp } from './openApp.ts';
import { storeOf } from './storeOf.ts';

after(closeBrowser);

type App = Awaited<ReturnType<typeof openApp>>;

/** The first launch learns what is published; the next one acts on it. */
async function relaunch({ page }: App) {
  await page.getByRole('heading').first().waitFor();
  const store = await storeOf(page);
  await page.waitForFunction((held) => held.getState().updateState.forcedVersionNumber, store);
  // Writes the state to storage now, as the reload might otherwise come before the version is
  // saved.
  await store.evaluate((held) => held.persistor?.flush());
  await page.reload();
  return page.getByRole('dialog');
}

/**
 * The first version is the oldest still allowed, the second the newest: `1.0.0` with `99.0.0`
 * leaves the update optional, `99.0.0` twice demands it.
 */
const published = (last_forced_version: string, name: string) =>
  ({ mode: 'replaced', path: '/version', body: { data: { last_forced_version, name } } }) as const;

test('an app that is too old asks for an update until it has one', async () => {
  await using app = await openApp({ faults: [published('99.0.0', '99.0.0')] });
  const dialog = await relaunch(app);
  await dialog.getByText('please update to the latest version').waitFor();
  await app.page.keyboard.press('Escape');
  await app.page.mouse.click(10, 10);
  // Gives a dialog that wrongly closes the time to go, as the count below is taken only once.
  await app.page.waitForTimeout(400);
  assert.equal(await dialog.count(), 1);
  // A single button means that there is no way to decline.
  assert.equal(await dialog.getByRole('button').count(), 1);
});

test('an update that can wait is offered once a launch', async () => {
  await using app = await openApp({ faults: [published('1.0.0', '99.0.0')] });
  const dialog = await relaunch(app);
  await dialog.getByText('A new update is available').waitFor();
  await dialog.getByText('Cancel', { exact: false }).click();
  await dialog.waitFor({ state: 'detached' });
});

test('the site stands in for the app only as long as the service wants it', async () => {
  const country = { id: 1, iso: 'GB', name: 'United Kingdom', flag: 'gb' };
  const fallback = { web_view: true, web_view_url: 'https://yumvia.test/' };
  const body = { country, fallback };
  const faults = [{ mode: 'replaced', path: 'location/initial', body }] as const;
  await using app = await openApp({ faults });
  await app.page.frameLocator('iframe').getByText('yumvia.test').waitFor();
  // An empty fault lifts the replaced answer, so the reload gets the usual one.
  app.service.local.setFault({});
  await app.page.reload();
  await app.page.getByRole('heading').first().waitFor();
  assert.equal(await app.page.locator('iframe').count(), 0);
});
