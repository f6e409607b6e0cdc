/*
 * Uses the cuisine filter of the wide site in a browser and compares three things: the ticks, the
 * takeaways listed and the part of the address after the #. The ticked cuisines stand in the
 * address, so a reload or a link brings them back. One test enters by the filter's own address,
 * with no place known, and has to give a postcode before there is a list.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

test('cuisines ticked on the wide site narrow the list, and outlive a reload in its address', async () => {
  await using app = await openApp({ platformWord: 'web', path: '/location/york/YO19TA' });
  const { page } = app;
  const cuisine = (name: string) => page.getByRole('checkbox', { name, exact: true });
  const card = (name: string) => page.getByRole('link', { name, exact: true });

  await card('Maharani Tandoor').waitFor();
  await cuisine('Pizza').press('Space');
  await card('Maharani Tandoor').waitFor({ state: 'hidden' });
  await page.waitForURL(/#Pizza$/);

  await page.getByRole('button', { name: 'More', exact: true }).last().click();
  await page.getByLabel('Search cuisines').fill('fish');
  await page.getByRole('dialog').getByRole('checkbox', { name: 'Fish & Chips' }).click();
  await page.getByRole('button', { name: 'Apply' }).click();
  // A second cuisine widens the list again: with Pizza alone the chip shop need not be there, with
  // both ticked it must be.
  await card('Knavesmire Chippy').waitFor();
  // The ampersand and spaces of a name are rewritten for the address, so "Fish & Chips" ends up as
  // Fish-and-Chips.
  await page.waitForURL(/#Pizza#Fish-and-Chips$/);

  await page.reload();
  await cuisine('Fish & Chips')
    .and(page.getByRole('checkbox', { checked: true }))
    .waitFor();
  await card('Knavesmire Chippy').waitFor();
  // This also holds while nothing is drawn yet, so it proves something only after the other card
  // has shown.
  await card('Maharani Tandoor').waitFor({ state: 'detached' });

  await page.getByRole('button', { name: 'Reset all' }).click();
  await card('Maharani Tandoor').waitFor();
  await page.waitForURL(/YO19TA$/);
  assert.deepEqual(app.complaints, []);
});

test('the cuisines of a link are ticked once, however often the window changes its layout', async () => {
  await using app = await openApp({ platformWord: 'web', path: '/location/york/YO19TA#Pizza' });
  const { page } = app;
  // The state is part of the search, so a box is found only while it is ticked or unticked as
  // asked. Clicking the ticked Pizza therefore unticks it.
  const cuisine = (name: string, checked: boolean) =>
    page.getByRole('checkbox', { name, exact: true, checked }).filter({ visible: true });
  const panel = page.getByRole('radio', { name: 'Distance' });
  await cuisine('Pizza', true).click();
  await cuisine('Indian', false).click();
  await page.waitForURL(/#Indian$/);

  await page.setViewportSize({ width: 390, height: 800 });
  // Waiting for the panel to leave makes sure that the narrow layout was really drawn. Without it,
  // both resizes could pass before the page reacts.
  await panel.waitFor({ state: 'detached' });
  await page.setViewportSize({ width: 1280, height: 800 });
  await cuisine('Indian', true).waitFor();
  // The link named Pizza, but it was unticked since. The panel that comes back must follow the
  // current choice, not the link.
  await cuisine('Pizza', false).waitFor();
  assert.deepEqual(app.complaints, []);
});

test('the filter’s address without a known place ends on the location search, and that on a list', async () => {
  await using app = await openApp({ platformWord: 'web', path: '/takeaway-filter-screen' });
  const { page } = app;
  const field = page.getByPlaceholder('Enter your postcode');
  await field.fill('YO1 9TA');
  await page
    .getByText(/YO1 9TA/)
    .first()
    .click();
  await page.getByRole('link', { name: 'Maharani Tandoor', exact: true }).waitFor();
  await page.getByRole('dialog', { name: 'Sort and filter' }).waitFor({ state: 'detached' });
});
