/*
 * Drives the address book at `/delivery-address` in a browser: adding, pinning, saving, editing
 * and deleting an address. Each test opens an app of its own, signed in as the demo user, and
 * `await using` disposes of it at the end, also after a failure. The presses build on one another,
 * so their order can't be changed freely. The closing look at `app.complaints` makes a test fail
 * even if all its steps went well.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { DEMO_EMAIL } from '../service/data/people.ts';
import { eventually } from './eventually.ts';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

test('an address is found, completed, pinned and saved, and is there after a reload', async () => {
  await using app = await openApp({ signedIn: DEMO_EMAIL, path: '/delivery-address' });
  const { page } = app;
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();

  await press('Add address');
  // Either role will do, but `fill` refuses more than one match, so the two must not be on the
  // page together.
  await page.getByRole('textbox').or(page.getByRole('searchbox')).fill('12 Marygate');
  await page.getByRole('button', { name: /^12 Marygate/ }).click();
  await page.getByRole('radio', { name: 'Apartment' }).click();
  // The choice itself closes the dialog; the form behind it is filled only once that is gone.
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await page.getByLabel('Entry code').fill('4711');
  await page.getByRole('radio', { name: 'Other' }).click();
  await page.getByRole('textbox', { name: 'Save as' }).fill('Gran');

  await press('Edit the pin on the map');
  await press('Confirm');
  await press('Save');
  await page.getByText('Address saved').first().waitFor();

  await page.reload();
  await page.getByText('Gran').click();
  const code = page.getByLabel('Entry code');
  // `inputValue` waits for the field but not for its content, so the comparison is repeated until
  // the saved code is in.
  await eventually(async () => assert.equal(await code.inputValue(), '4711'));
  assert.deepEqual(app.complaints, []);
});

test('a low window shows all that is asked about the building, and “back” leaves it', async () => {
  const low = { platformWord: 'web', width: 667, height: 260, path: '/delivery-address' } as const;
  await using app = await openApp({ ...low, signedIn: DEMO_EMAIL });
  const { page } = app;
  await page.getByRole('button', { name: 'Add address', exact: true }).click();
  await page.getByRole('searchbox').fill('12 Marygate');
  await page.getByRole('button', { name: /^12 Marygate/ }).click();

  const dialog = page.getByRole('dialog', { name: 'What type of building is it?' });
  const isInWindow = async (part: ReturnType<typeof dialog.getByRole>) => {
    // A part without a box gets y = -1 and so counts as outside. In this window of 260, a part at
    // 200 with height 50 fits, and one at 220 doesn't, as it ends at 270.
    const { y = -1, height = 0 } = (await part.boundingBox()) ?? {};
    return y >= 0 && y + height <= 260;
  };
  for (const name of ['Other', 'House']) {
    const answer = dialog.getByRole('radio', { name });
    await answer.scrollIntoViewIfNeeded();
    await eventually(async () => assert.ok(await isInWindow(answer)));
    // Asked without scrolling again: the heading must still be in view while the answer is.
    assert.ok(await isInWindow(dialog.getByRole('heading')));
  }
  // Without an answer there is nothing to close, so the page goes too.
  page.goBack().catch(() => {});
  // The step back isn't awaited and may fail, so the vanished dialog is the only sign that it
  // worked.
  await dialog.waitFor({ state: 'detached' });
  assert.deepEqual(app.complaints, []);
});

test('an edit that began on the map ends in the address book, also with another place', async () => {
  await using app = await openApp({ signedIn: DEMO_EMAIL, path: '/delivery-address' });
  const { page } = app;
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();

  await page.getByText('9 Lendal').click();
  await press('Confirm');
  await page.getByRole('radio', { name: 'House' }).click();
  await press('Edit address');
  await page.getByRole('searchbox').fill('12 Marygate');
  await page.getByRole('button', { name: /^12 Marygate/ }).click();
  await page.getByText('12 Marygate, York, YO30 7BH').waitFor();
  await press('Update');
  await page.getByText('Address updated').first().waitFor();
  // The button's name holds the whole new address, so this press also proves that the edited entry
  // is in the list.
  await press('Delete: 12 Marygate, York, YO30 7BH');
  assert.deepEqual(app.complaints, []);
});

test('a map that is left while it zooms leaves no error behind', async () => {
  const site = { signedIn: DEMO_EMAIL, platformWord: 'web', path: '/delivery-address' } as const;
  await using app = await openApp(site);
  const { page } = app;
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();

  await press('Add address');
  // `last` settles on one field if several match, which `fill` would otherwise refuse.
  await page.getByRole('textbox').or(page.getByRole('searchbox')).last().fill('12 Marygate');
  await page.getByRole('button', { name: /^12 Marygate/ }).click();
  await page.getByRole('radio', { name: 'Apartment' }).click();
  await press('Edit the pin on the map');
  await press('Zoom in');
  // Pressed with no wait after the zoom, so that the map is left while it still moves.
  await press('Confirm');
  await page.getByRole('button', { name: 'Zoom in' }).waitFor({ state: 'detached' });
  // The zoom would have ended by now.
  await page.waitForTimeout(300);
  assert.deepEqual(app.complaints, []);
});
