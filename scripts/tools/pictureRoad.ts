/*
 * Plays one cash order through the app and collects a screenshot of five screens as base64 text in
 * `screens`. Each step works on what the one before it opened, so their order is fixed. At the end
 * the same page is overwritten with the pictures and photographed, so the app can't be used after
 * that.
 */
import type { Page } from 'playwright-core';
import { openApp } from '../../e2e/openApp.ts';
import { DEMO_EMAIL } from '../../service/data/people.ts';
import { POSTCODE } from '../../service/data/samplePlaces.ts';
import { scrollTo } from './frames.ts';

/** When every takeaway is open, so that the pictures don't depend on when they are taken. */
export const DINNER_TIME = '2026-06-05T18:30';
const TAKEAWAY = 'Ouse Bridge Pizza & Grill';
const DISH = 'Margherita';
/** Pictures fade in, and maps load. */
const UNTIL_DRAWN = 3000;

/**
 * The body grows with its content: five pictures of 300, four gaps of 28 and twice 36 of padding
 * make 1684 pixels.
 */
const STYLE = `
  body { display: flex; align-items: start; gap: 28px; width: max-content; margin: 0; padding: 36px; background: #f3ece4 }
  img { width: 300px; border-radius: 28px; box-shadow: 0 6px 24px rgb(60 30 10 / 0.22) }`;

/** Screens of the way from a postcode to the door, side by side, as the phone app shows them. */
export async function pictureRoad(path: string) {
  // `await using` disposes of the app on every way out, also when a step fails.
  await using app = await openApp({ signedIn: DEMO_EMAIL, time: DINNER_TIME });
  const { page, service } = app;
  const screens: string[] = [];
  // Of several visible matches the last in the document counts. `exact` holds for strings only; a
  // pattern may match a part.
  const shown = (text: string | RegExp) =>
    page.getByText(text, { exact: true }).filter({ visible: true }).last();
  const press = (name: RegExp) =>
    page.getByRole('button', { name }).filter({ visible: true }).last().click();
  async function take(...texts: readonly (string | RegExp)[]) {
    for (const text of texts) await shown(text).waitFor();
    await page.waitForTimeout(UNTIL_DRAWN);
    screens.push((await page.screenshot()).toString('base64'));
  }

  await press(/enter postcode/i);
  await page.getByPlaceholder(/postcode/i).fill(POSTCODE.york);
  await shown(POSTCODE.york).click();
  await take('Previous orders');
  const card = page.locator('[data-testid$="takeaway_detailed_press"]').getByText(TAKEAWAY);
  await scrollTo(card);
  await card.click();
  await shown(DISH).click();
  await take('12 inch');
  for (const choice of ['12 inch', 'Classic', 'Pepperoni']) await shown(choice).click();
  await press(/^add\s*\d/i);
  await press(/^1 item/i);
  await page.getByRole('radio', { name: /^Home/ }).click();
  await press(/^checkout/i);
  await press(/^Payment options/);
  await shown('Cash').click();
  await take(/^pay £/i);
  await press(/^pay £/i);
  await take('Track your order');
  const [order] = service.local.desk.running();
  // Moves the order three steps on in the service itself; without a running order nothing happens
  // here.
  for (let step = 0; order && step < 3; step++) service.local.desk.next(order.id);
  await page.reload();
  await take('On the way', /is making/);
  await drawBeside(page, screens, path);
}

async function drawBeside(page: Page, screens: readonly string[], path: string) {
  const images = screens.map((screen) => `<img src="data:image/png;base64,${screen}">`);
  await page.setContent(`<!doctype html><style>${STYLE}</style>${images.join('')}`);
  // Taken of the body, not the page, so the picture is as large as the row.
  await page.locator('body').screenshot({ path });
}
