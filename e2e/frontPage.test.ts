import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

test('a postcode on the front page leads to its takeaways, and back to the front page', async () => {
  await using app = await openApp({ platformWord: 'web' });
  const { page } = app;
  const field = page.getByRole('textbox', { name: 'Enter your postcode' });
  await field.fill('yo1');
  await field.press('Enter');
  await page.getByRole('alert').getByText('Please enter a valid postcode').waitFor();

  await page.keyboard.type('9ta');
  assert.equal(await field.inputValue(), 'YO1 9TA');
  await field.fill('  yo1      9ta  ');
  assert.equal(await field.inputValue(), 'YO1 9TA');
  await page.getByRole('button', { name: 'SEARCH' }).click();
  await page.waitForURL(({ pathname }) => pathname === '/location/york/YO19TA');
  await page
    .getByTestId(/takeaway_detailed_press/)
    .first()
    .waitFor();

  await page.goBack();
  await page.getByRole('heading', { name: 'Find takeaways near you' }).waitFor();
  await page.getByRole('button', { name: 'SEARCH', disabled: false }).waitFor();
  assert.deepEqual(app.complaints, []);
});
