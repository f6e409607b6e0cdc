import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

test('a screen whose workers stay away says so, and their file is fetched anew', async () => {
  await using app = await openApp({ path: '/notifications' });
  const { page } = app;
  await page.getByText('Welcome!').waitFor();

  let failures = 4;
  await page.route('**/NotificationWorkers-*', (route) =>
    failures-- > 0 ? route.abort() : route.continue(),
  );
  await page.reload();
  // Three tries fail by themselves, and the first after the press.
  await page.getByRole('button', { name: 'Try again' }).click();
  await page.getByText('Welcome!').waitFor();
  assert.equal(failures, -1);
});

test('the list of takeaways has fetched the menu’s code before one is pressed', async () => {
  await using app = await openApp({ path: '/support' });
  const { page } = app;
  const code = page.waitForResponse('**/MenuScreen-*');
  await page.goto(new URL('/location/city/YO19TA', page.url()).href);
  await code;
  await page.waitForLoadState('networkidle');
  await page.route('**/*.js', (route) => route.abort());
  await page
    .getByTestId(/takeaway_detailed_press$/)
    .first()
    .click();
  await page.getByTestId('AK_menu_screen_category').first().waitFor();
});
