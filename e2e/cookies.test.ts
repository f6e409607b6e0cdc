import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { eventually } from './eventually.ts';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

test('a visitor who refuses to be counted isn’t, and isn’t asked again', async () => {
  await using app = await openApp({ platformWord: 'web', asksAboutCookies: true });
  const { page } = app;
  await page.getByRole('button', { name: 'Manage settings' }).click();
  const essentials = ['COOKIES_ACCEPTED', 'YVA'];
  await page.evaluate(
    (names) => {
      // biome-ignore lint/suspicious/noDocumentCookie: as a counter of visitors does it
      for (const name of names) document.cookie = `${name}=true; path=/`;
    },
    ['_visits', ...essentials],
  );
  const main = page.getByRole('main');
  await main.getByRole('checkbox').click();
  await main.getByRole('button', { name: 'Accept' }).click();
  await page.getByText('Thanks! Your choice is saved.').waitFor();

  await page.reload();
  await page.getByRole('main').waitFor();
  await eventually(async () => {
    const names = await page.evaluate(() => document.cookie.match(/[^ ;=]+(?==)/g));
    assert.deepEqual(names?.sort(), essentials);
  });
  const events = await page.evaluate(() =>
    ((window as { dataLayer?: { event?: string }[] }).dataLayer ?? []).filter(({ event }) => event),
  );
  assert.deepEqual(events, []);
  assert.equal(await page.getByRole('button', { name: 'Manage settings' }).count(), 0);
});
