import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

const branches = { 'switches.skip_location_for_takeaway_listing': true };
const site = { flavour: 'franchise', platformWord: 'web' } as const;

test('list and map follow a picked town, and clearing brings all branches back', async () => {
  const settings = { ...branches, 'switches.skip_location_with_search': true };
  // The switches come after the start has asked what to list.
  const faults = [{ path: 'config.json', delayMs: 1500 }];
  await using app = await openApp({ ...site, settings, faults });
  const { page } = app;
  // The site's footer names takeaways too.
  const card = (name: string) => page.getByRole('heading', { name, exact: true });
  const untilMarkersSeen = (count: number) =>
    page.waitForFunction((wanted) => {
      const seen = [...document.querySelectorAll('.map-marker')].filter((marker) => {
        const { x, y, width, height } = marker.getBoundingClientRect();
        return document.elementFromPoint(x + width / 2, y + height / 2)?.closest('.map');
      });
      return seen.length === wanted;
    }, count);
  await untilMarkersSeen(4);
  // A map that was moved by hand follows again, each time the place changes.
  await page.getByRole('button', { name: 'Zoom out' }).click();

  await page.getByPlaceholder('Town or postcode').fill('Leeds');
  await page.getByRole('button', { name: 'Leeds UK', exact: true }).click();
  await card('Munchara York Coney Street').waitFor({ state: 'detached' });
  await card('Munchara Leeds Kirkgate').waitFor();
  await untilMarkersSeen(2);

  await page.getByRole('button', { name: 'Clear' }).click();
  await card('Munchara York Coney Street').waitFor();
  await untilMarkersSeen(4);
  assert.deepEqual(app.complaints, []);
});

test('the cards under a narrow map go round, and select their markers', async () => {
  await using app = await openApp({ ...site, settings: branches, width: 390 });
  const { page } = app;
  const callout = page.locator('.leaflet-popup:last-child').getByText(/^Munchara/);
  await page
    .getByTestId(/takeaway_name_text/)
    .nth(3)
    .waitFor();

  await page.getByRole('button', { name: 'Map', exact: true }).click();
  const first = await callout.innerText();
  await page.getByTestId(/nav_left_arrow/).click();
  await callout.filter({ hasNotText: first }).waitFor();
  await page.getByTestId(/nav_right_arrow/).click();
  await callout.filter({ hasText: first }).waitFor();
  await page.getByRole('button', { name: 'Order now' }).last().click();
  await page.waitForURL(/ordernow$/);
});

test('a branch that is selected while the map is hidden has a whole callout', async () => {
  await using app = await openApp({ ...site, settings: branches });
  const { page } = app;
  await page.locator('.map-marker').first().waitFor();
  // As below another screen.
  const cover = await page.addStyleTag({ content: '.map { display: none }' });
  await page.getByRole('link', { name: 'Munchara York Clifton Moor' }).first().hover();
  const selectedPin = page.locator('.map-marker [style*="width: 40px"]');
  await selectedPin.waitFor({ state: 'attached' });
  await cover.evaluate((style: Element) => style.remove());

  const callout = page.locator('.leaflet-popup-content-wrapper');
  await callout.waitFor();
  const order = callout.getByRole('button', { name: 'Order now' });
  const [outer, inner] = await Promise.all([callout.boundingBox(), order.boundingBox()]);
  assert.ok(outer && inner && inner.width < outer.width, JSON.stringify({ outer, inner }));
});
