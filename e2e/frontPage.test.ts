/*
 * Checks the two ways into the web pages: the front page, where a postcode is typed, and the site
 * of a single takeaway. The first test goes to a list and back again. The others open a site by
 * several addresses and landing pages, at a wide and a narrow size, and look for a text that
 * belongs to the expected page.
 */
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

  // The keys go to whatever has the focus, so this also shows that the refusal left it in the
  // field. The typed "9ta" joins the "yo1" that is there and the field makes it "YO1 9TA".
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
  // Asking for an enabled button makes sure that the page can search again after coming back.
  await page.getByRole('button', { name: 'SEARCH', disabled: false }).waitFor();
  assert.deepEqual(app.complaints, []);
});

/** A takeaway's site as a new visitor finds it on a plain file server: its page says nothing of the site. */
const FIRST_PAGES = [
  ['/', '/', 'View menu'],
  ['/order-now', '/', 'Garlic Bread'],
  ['/', 'order-now', 'Garlic Bread'],
  ['/', 'contact-us', 'Opening hours'],
] as const;

for (const width of [1280, 390]) {
  test(`each address of a takeaway’s site opens its own page at once, ${width} wide`, async () => {
    for (const [path, landingPage, text] of FIRST_PAGES) {
      // Declared inside the loop, each app is closed before the next one opens, so no start can
      // profit from what an earlier one loaded.
      await using app = await openApp({
        flavour: 'customer',
        platformWord: 'web',
        width,
        path,
        settings: { 'pages.bring_configuration': false, 'site.landing_page': landingPage },
        faults: [{ path: '/init/config/', delayMs: 1500 }],
      });
      const { page } = app;
      // The last step of the start that could still change the page.
      await page.waitForResponse((answer) => /\/lookup\/.*policy/.test(answer.url()));
      await page.getByText(text).first().waitFor();
      const shown = new URL(page.url()).pathname;
      // The landing page shows under the address that was asked for: "/" with order-now as landing
      // page shows the menu and stays "/". For contact-us only the text is checked.
      if (landingPage !== 'contact-us') assert.equal(shown, path);
      assert.deepEqual(app.complaints, []);
    }
  });
}
