/*
 * Fills a basket on one takeaway's order page in a real browser, then takes pictures of the basket
 * page. WANTS lists the dishes, STEPS the presses to make on the basket page, and BIN a button to
 * click for one more picture. Each press waits until the page has settled, because the next one
 * looks for what the last one brought up.
 */
import { closeBrowser, openApp } from '../e2e/openApp.ts';
import { describeApp } from '../service/site/apps.ts';
import { outwaitLoaders, STEPS, settle, showWholeLength } from './tools/looking.ts';
import { main } from './tools/serve.ts';
const [name = 'market-phone', file = 'a', theme = 'light', language, width, height, full] = process.argv.slice(2);
await main(async () => {
  // An empty argument counts as left out, so a height can be given without a language or width.
  const { page, complaints } = await openApp({ ...describeApp(name as never), path: '/york/ouse-bridge-pizza-grill/ordernow', theme: theme as never, language: (language || undefined) as never, width: width ? Number(width) : undefined, height: height ? Number(height) : undefined });
  const snap = (n: string) => page.screenshot({ path: `/tmp/step3/line/${file}-${n}.png` });
  try {
    await settle(page);
    const press = async (t: string) => { await STEPS.press?.(page, t); await settle(page); };
    const add = async () => { await page.getByTestId(/add_to_basket_button/).last().click(); await settle(page); await page.waitForTimeout(400); };
    const isWide = name.endsWith('site');
    // `Pizzas>Classics:Margherita+Ham` presses Pizzas, Classics, Margherita and Ham, then adds the
    // dish; a comma starts the next dish of the same category.
    const wants = (process.env.WANTS ?? 'Sides:Fries,Garlic Bread,Garlic Bread;Pizzas>Classics:Margherita+14 inch+Cheese stuffed+Ham+Jalapeños').split(';');
    for (const want of wants) {
      const [cat = '', items = ''] = want.split(':');
await page.goto(new URL('/york/ouse-bridge-pizza-grill/ordernow', page.url()).href); await settle(page); if (!isWide) for (const one of cat.split('>')) await press(one);
      for (const item of items.split(',')) {
        const [dish = '', ...addOns] = item.split('+');
        await press(dish);
        for (const a of addOns) await press(a);
        await add();
      }
    }
    await snap('menu');
    await page.goto(new URL('/basket', page.url()).href);
    await settle(page);
    await outwaitLoaders(page);
    // Without STEPS the split gives one empty text, which the filter drops.
    for (const s of (process.env.STEPS ?? '').split(';').filter(Boolean)) await press(s);
    await snap('top');
    if (full) await showWholeLength(page);
    await snap('long');
    await page.emulateMedia({ colorScheme: 'dark' }); await settle(page); await snap('dark');
    await page.emulateMedia({ colorScheme: 'light' });
    if (process.env.BIN) { await page.getByRole('button', { name: new RegExp(process.env.BIN) }).first().click(); await settle(page); await snap('popup'); }
  } finally {
    // A failed press ends up here too, so this picture shows where it stopped.
    await snap('basket');
    for (const c of complaints) console.log(`page: ${c.slice(0, 700)}`);
    await closeBrowser();
  }
  process.exit(0);
});
