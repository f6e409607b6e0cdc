import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { DEMO_EMAIL } from '../service/data/people.ts';
import { POLICIES } from '../service/data/policies.ts';
import { eventually } from './eventually.ts';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

const RUN = 'localStorage.hasRun = 1';
const HOSTILE = `<p>Our rules</p><script>${RUN}</script><img src="/x" onerror="${RUN}">
  <a href="javascript:void(${RUN})">Read more</a>`;

const hasRun = (page: Page) => page.evaluate(() => 'hasRun' in localStorage);

test('the text of a policy runs no script in the phone app', async () => {
  for (const policy of POLICIES) Object.assign(policy, { description: HOSTILE });
  await using app = await openApp({ path: '/privacy' });
  const text = app.page.frameLocator('iframe');
  await text.getByText('Our rules').waitFor();
  await text.getByText('Read more').click();
  assert.equal(await hasRun(app.page), false);
});

test('an address that the back end names runs no script', async () => {
  await using app = await openApp({ platformWord: 'web', signedIn: DEMO_EMAIL });
  const { page } = app;
  await page.route(/card\/tokenization/, (route) =>
    route.fulfill({ json: { outcome: 'success', url: ` java\nscript:void(${RUN})` } }),
  );
  await page.goto(new URL('/saved-card-details', page.url()).href);
  await page.getByText('Add new card').click();
  await page.getByText('We can’t connect right now').first().waitFor();
  assert.equal(await hasRun(page), false);
});

test('counting scripts wait while the address holds a key', async () => {
  await using app = await openApp({ flavour: 'customer', platformWord: 'web' });
  const { page } = app;
  await page.addInitScript(() => {
    const push = () => localStorage.setItem('toldAt', `${localStorage.toldAt ?? ''} ${location}`);
    Object.assign(globalThis, { ranScripts: { push } });
  });
  await page.goto(new URL('/order-tracking/900001?token=s3cret', page.url()).href);
  await page.waitForLoadState('networkidle');
  await page.getByRole('link', { name: 'Menu' }).first().click();
  await eventually(async () => {
    const toldAt = await page.evaluate(() => localStorage.toldAt);
    assert.match(toldAt, /http/);
    assert.doesNotMatch(toldAt, /s3cret/);
  });
});
