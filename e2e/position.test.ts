/*
 * Checks which position the app works with: one picked on the start page, or the browser's own.
 * The first two tests read it from the `latlng` of the lookup request, so they need settings under
 * which the app sends one unprompted. The last ones run the same walk to the map under two kinds
 * of browser that give no useful answer about permission. Waits for a request are set up before
 * the step that causes it.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { DEMO_EMAIL } from '../service/data/people.ts';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

// Such an app asks for the position by itself when it starts.
const settings = { 'switches.skip_location_for_takeaway_listing': true };

test('the phone on the start page asks for access, and once allowed it is in York', async () => {
  // With "unasked" the phone has no permission yet and must show its own dialog, which the test
  // answers inside the frame.
  await using app = await openApp({ host: '', platformWord: 'web', position: 'unasked', settings });
  const { page } = app;
  const lookup = page.waitForRequest(/market-phone.*location\/lookup/);
  const phone = page.frameLocator('[data-frame=phone]');
  await phone.getByRole('dialog').getByRole('button', { name: 'Allow', exact: true }).click();
  // A pattern, as only the first digits matter: 53.96,-1.08 would pass as York, 35.59,-82.55 would
  // not.
  assert.match((await lookup).postDataJSON().latlng, /^53\.9\d+,-1\.0\d+$/);

  const control = page.getByLabel('Position');
  // An option in a closed list doesn't count as visible, so the wait is only for it to be
  // attached.
  await control.locator('option:checked', { hasText: 'York' }).waitFor({ state: 'attached' });
  const chosen = page.waitForResponse('**/local/position');
  await control.selectOption('Asheville');
  // The service must have taken the new position before the restart, or the phone could start with
  // York again.
  await chosen;
  const next = page.waitForRequest(/market-phone.*location\/lookup/);
  await page.getByRole('button', { name: 'Restart' }).first().click();
  assert.match((await next).postDataJSON().latlng, /^35\./);
});

test('the browser’s own position is used when it is chosen', async () => {
  await using app = await openApp({ position: 'browser', settings });
  const { page } = app;
  await page.context().grantPermissions(['geolocation']);
  // Set before the reload, since the lookup goes out as the app starts. The numbers must arrive
  // unrounded, as "53.8,-1.55".
  await page.context().setGeolocation({ latitude: 53.8, longitude: -1.55 });
  const lookup = page.waitForRequest(/location\/lookup/);
  await page.reload();
  assert.equal((await lookup).postDataJSON().latlng, '53.8,-1.55');
});

/**
 * Each script breaks the permission query in its own way: the first leaves `navigator.permissions`
 * undefined, the second answers "prompt" even after access was granted.
 */
const SAFARIS = {
  'can’t tell': 'delete Navigator.prototype.permissions',
  'never tells': `Permissions.prototype.query = async () => ({ state: 'prompt' })`,
};

for (const [habit, script] of Object.entries(SAFARIS))
  test(`a browser that ${habit} whether the position is allowed shows it on the map`, async () => {
    await using app = await openApp({
      platformWord: 'web',
      position: 'browser',
      signedIn: DEMO_EMAIL,
      path: '/delivery-address',
    });
    const { page } = app;
    const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
    await page.context().grantPermissions(['geolocation']);
    await page.context().setGeolocation({ latitude: 53.96, longitude: -1.08 });
    // Such a script runs only in pages loaded later, before their own code, hence the reload.
    await page.addInitScript(script);
    await page.reload();

    await press('Add address');
    await page.getByRole('searchbox').last().fill('12 Marygate');
    await page.getByRole('button', { name: /^12 Marygate/ }).click();
    await page.getByRole('radio', { name: 'Apartment' }).click();
    await press('Edit the pin on the map');
    // The dot must appear although the app can't learn beforehand that the position is allowed.
    await page.locator('.map-dot').waitFor();
    assert.deepEqual(app.complaints, []);
  });
