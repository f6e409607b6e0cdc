import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { eventually } from './eventually.ts';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

const CARD = '[data-testid$="takeaway_detailed_press"]';

test('a visitor finds a takeaway in York’s list, opens it, and comes back to the same place', async () => {
  const [path, time] = ['/location/york/YO19TA', '2026-03-04T18:00'];
  await using app = await openApp({ platformWord: 'web', path, time });
  const { page } = app;
  const cards = page.locator(CARD);
  const card = (name: string) => cards.filter({ hasText: name });
  await page.getByRole('heading', { name: 'Takeaways in York' }).waitFor();

  const pizza = page.getByRole('checkbox', { name: 'Pizza' });
  await pizza.click();
  await page.waitForURL(/#Pizza$/);
  await page.reload();
  await card('Night Owl Pizza').waitFor();
  await card('Smash Yard').waitFor({ state: 'detached' });
  await pizza.click();
  await page.waitForURL(({ hash }) => hash === '');

  const search = page.getByPlaceholder('Search for a takeaway');
  await search.fill('zzzz');
  await page.getByText('Sorry, we couldn’t find any takeaways').waitFor();
  await search.fill('pizza');
  await page.getByText('Collection', { exact: true }).click();
  await page.getByRole('radio', { name: 'Distance' }).click();
  await page.getByRole('radio', { name: 'Distance', checked: true }).waitFor();
  await card('Night Owl Pizza').waitFor();
  await cards.filter({ hasNotText: 'Pizza' }).first().waitFor({ state: 'detached' });
  await page.getByText('Delivery', { exact: true }).click();
  await page.getByRole('radio', { name: 'Best match' }).click();
  await search.fill('');

  const far = card('Sugarplum Parlour');
  // Scrolls to it, and waits until it lies still.
  await far.click({ trial: true });
  const place = await far.boundingBox();
  await far.click();
  await page.waitForURL(/sugarplum-parlour\/ordernow/);
  await page.goBack();
  await far.waitFor();
  await eventually(async () => assert.deepEqual(await far.boundingBox(), place));
  assert.deepEqual(app.complaints, []);
});

test('a new list reaches the cards that wait beyond the window', async () => {
  await using app = await openApp({ platformWord: 'web', path: '/location/city/MX11AA' });
  const { page } = app;
  const cards = page.locator(CARD);
  const beyond = cards.nth(12);
  await beyond.waitFor();
  await page.getByPlaceholder('Search for a takeaway').fill('pizza');
  await cards.filter({ hasNotText: 'Pizza' }).first().waitFor({ state: 'detached' });
  await beyond.waitFor();
  assert.deepEqual(app.complaints, []);
});
