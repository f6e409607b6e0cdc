import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

test('a menu leads to the takeaway’s page, and that to its photos and back', async () => {
  await using app = await openApp({ path: '/york/carriage-works-food-hall/ordernow' });
  const { page } = app;
  await page.getByRole('button', { name: 'About' }).click();
  const readMore = page.getByRole('button', { name: 'Read more' });
  await readMore.click();
  await readMore.waitFor({ state: 'detached' });

  await page.getByRole('link', { name: '+5 more' }).click();
  await page.getByRole('button', { name: 'Gallery 5/9' }).click();
  const fifth = page.getByRole('dialog').getByAltText('Gallery 5/9');
  await fifth.waitFor();
  assert.ok(await fifth.evaluate((photo) => photo.getBoundingClientRect().left >= 0));
  await page.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });

  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('button', { name: 'Read less' }).waitFor();
  assert.deepEqual(app.complaints, []);
});
