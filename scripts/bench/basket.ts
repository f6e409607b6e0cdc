/*
 * Measures a basket of 40 lines with the processor slowed: the time from a press on the basket bar
 * to its lines, the cart updates that follow, and the other lines drawn again by a deletion. The
 * basket is filled once, at full speed: one dish goes through the page, the rest straight into the
 * back end's carts. All three figures then share that one page and basket, so each opening must
 * leave the basket as the next step expects it.
 */
import type { Page } from 'playwright-core';
import { openApp } from '../../e2e/openApp.ts';
import { itemNamed } from '../../service/data/menus/buildMenu.ts';
import { V3_STORE_ID } from '../../service/data/storesAllNight.ts';
import { knownStore } from '../../service/requestedStore.ts';
import type { createService } from '../../service/service.ts';
import { watchRows } from '../tools/drawnRows.ts';
import type { Measure } from '../tools/figures.ts';
import { timeToShow } from '../tools/frames.ts';
import { medianOf, SLOWER, slowDown } from '../tools/startTimes.ts';

const LINES = 40;
const OPENINGS = 5;
/** Plain ones that are sold at any time, each at its own price. */
const DISHES = ['Diet Cola', 'Chilli Oil', 'Cola', 'Orangeade', 'Still Water', 'Fries'];
const LINE = '[data-testid="AK_basket_screen_cart_item_id"]';

const openBasket = (page: Page) =>
  page
    .getByRole('button', { name: /basket/i })
    .last()
    .click();

/** One dish comes by its sheet, and the others while the app looks away. */
async function fillBasket(page: Page, { backEnd }: ReturnType<typeof createService>) {
  // A basket to be delivered first asks for an address.
  await page.getByRole('radio', { name: /^Collection/ }).click();
  await page.getByText('Sides').first().click();
  await page.getByText('Fries', { exact: true }).first().click();
  // Listening starts before the press, since an answer that came sooner would be missed. Its
  // address also tells which cart to fill: one with cart/57/item/ gives 57.
  const added = page.waitForResponse(/cart\/\d+\/item\//);
  await page.getByRole('button', { name: /^add\s*3.00/i }).click();
  const [, id = ''] = (await added).url().match(/cart\/(\d+)/) ?? [];
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await page.waitForLoadState('networkidle');

  const { carts, menus } = backEnd;
  const cart = carts.get(id);
  const menu = menus.of(knownStore(V3_STORE_ID));
  // The Fries are in the cart already, so 39 lines are made here. The six names repeat: place 38
  // gives 38 % 6 = 2, which is Cola.
  const others = Array.from({ length: LINES - 1 }, (_, at) =>
    itemNamed(menu, DISHES[at % DISHES.length] ?? ''),
  );
  const lines = others.map((item, at) =>
    carts.newLine({ item, quantity: 1, addOns: [], comments: '', sequence: at + 1 }),
  );
  carts.keep({ ...cart, lines: [...cart.lines, ...lines] });
  await openBasket(page);
  await page
    .locator(LINE)
    .nth(LINES - 1)
    .waitFor();
  // The bar drops a press that follows soon.
  await page.waitForTimeout(1000);
}

/** How many other lines are drawn again when the first one goes. */
async function linesDrawnByDeleting(page: Page) {
  const countDrawn = await watchRows(page, LINE);
  await page
    .getByRole('button', { name: /^Delete item: / })
    .first()
    .click();
  await page.getByRole('button', { name: /^delete item$/i }).click();
  // Places count from 0, so this waits until there is no 40th line.
  await page
    .locator(LINE)
    .nth(LINES - 1)
    .waitFor({ state: 'detached' });
  await page.waitForLoadState('networkidle');
  return await countDrawn();
}

const measure: Measure = async () => {
  await using app = await openApp({ path: '/york/ouse-bridge-pizza-grill/ordernow' });
  const { page, service } = app;
  await fillBasket(page, service);
  await slowDown(page);
  const updates: number[] = [];
  // Needs an open basket, and leaves one. The old lines must be gone first, or they would pass for
  // the new ones.
  async function timeToOpen() {
    await page.goBack();
    await page.locator(LINE).first().waitFor({ state: 'detached' });
    await page.waitForLoadState('networkidle');
    service.local.forgetRequests();
    const time = await timeToShow(page, () => openBasket(page), LINE);
    // Updates may follow the drawing, so they get two seconds to be counted.
    await page.waitForTimeout(2000);
    const sent = service.local.requests('/consumer/cart');
    updates.push(sent.filter(({ method }) => method === 'PUT').length);
    return time;
  }
  // The entries are evaluated from top to bottom: the openings fill the updates before their
  // maximum is taken, and the deletion comes last because it shortens the basket.
  return [
    {
      name: `A press on the bar to a basket of ${LINES} lines, processor slowed ${SLOWER} times`,
      value: await medianOf(OPENINGS, timeToOpen),
      unit: 'ms',
      limit: 200,
    },
    { name: 'Updates of the cart for that', value: Math.max(...updates), unit: '', limit: 2 },
    {
      name: 'Other lines that are drawn again when one is deleted',
      value: await linesDrawnByDeleting(page),
      unit: '',
      limit: 0,
    },
  ];
};

export default measure;
