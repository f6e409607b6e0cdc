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
  // Its foot has the same heading for search engines.
  await page.getByRole('heading', { name: 'Takeaways in York', level: 2 }).waitFor();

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

test('the cuisines in a list’s address are ticked, also for a town or an unlisted postcode', async () => {
  for (const path of ['/location/york#Pizza', '/location/york/YO17EP#Pizza']) {
    await using app = await openApp({ platformWord: 'web', path });
    const { page } = app;
    await page.getByRole('checkbox', { name: 'Pizza', checked: true }).waitFor();
    await page.locator(CARD).filter({ hasText: 'Smash Yard' }).waitFor({ state: 'detached' });
    assert.ok(page.url().endsWith(path), page.url());
  }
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

test('“Locate Us” lists every branch, and back leads to the visitor’s own list', async () => {
  const settings = { 'switches.enable_locate_us_page': true };
  await using app = await openApp({ platformWord: 'web', path: '/location/york/YO19TA', settings });
  const { page } = app;
  const far = page.locator(CARD).filter({ hasText: 'Sydney' });
  const near = page.locator(CARD).filter({ hasText: 'Smash Yard' });
  await near.waitFor();
  const place = page.getByRole('button', { name: /YO1 9TA|York/ }).first();
  const text = await place.innerText();

  await page.getByText('Locate Us').click();
  const branches = page.locator(CARD).filter({ visible: true });
  await page.waitForURL(/locate-us/);
  await branches.first().waitFor();
  await page.goBack();
  await near.waitFor();
  assert.equal(await far.count(), 0);
  assert.equal(await place.innerText(), text);
  assert.deepEqual(app.complaints, []);
});

test('on a narrow site a typed name outlasts a look at a takeaway, though not at another tab', async () => {
  const site = { platformWord: 'web', width: 390, path: '/location/york/YO19TA' } as const;
  await using app = await openApp(site);
  const { page } = app;
  const cards = page.locator(CARD).filter({ visible: true });
  const others = cards.filter({ hasNotText: /pizza/i });
  const tab = (name: string) => page.getByRole('link', { name, exact: true });
  await cards.first().waitFor();
  await tab('Offers').click();
  await tab('Home').click();

  await page.getByRole('button', { name: 'Search', exact: true }).click();
  const field = page.getByPlaceholder('Search for a takeaway');
  await field.fill('pizza');
  await others.first().waitFor({ state: 'detached' });
  await cards.first().click();
  await page.waitForURL(/ordernow/);
  await page.goBack();
  await cards.first().waitFor();
  assert.equal(await field.inputValue(), 'pizza');
  assert.equal(await others.count(), 0);

  await tab('Offers').click();
  await tab('Home').click();
  await others.first().waitFor();
  assert.deepEqual(app.complaints, []);
});

test('on a narrow site, the branches near a chosen place come into view', async () => {
  const settings = { 'switches.skip_location_with_search': true };
  const site = { flavour: 'franchise', platformWord: 'web', width: 390, settings } as const;
  await using app = await openApp(site);
  const { page } = app;
  const cards = page.locator(CARD).filter({ visible: true });
  const far = cards.filter({ hasText: 'Leeds' });
  await far.first().waitFor();
  await page.getByPlaceholder('Town or postcode').fill('York');
  await page.getByText('YO1 9TA').click();
  await far.first().waitFor({ state: 'detached' });
  await cards.first().waitFor();
  const top = (await cards.first().boundingBox())?.y ?? -1;
  assert.ok(top > 0 && top < 844, `The first card is at ${top}.`);
  assert.deepEqual(app.complaints, []);
});

test('a town in the footer of a chain’s narrow site takes the place of the last search', async () => {
  const site = { flavour: 'franchise', platformWord: 'web', width: 390 } as const;
  await using app = await openApp({ ...site, path: '/location/york/YO19TA' });
  const { page } = app;
  await page.locator(CARD).first().waitFor();
  await page.getByRole('link', { name: 'Leeds', exact: true }).click();
  await page.waitForURL(/leeds/);
  assert.equal(new URL(page.url()).pathname, '/location/leeds');
});
