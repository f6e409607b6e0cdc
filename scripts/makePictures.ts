// Takes the pictures of the README again: run it when the app's look has changed.
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { closeBrowser, openApp } from '../e2e/openApp.ts';
import { buildWeb } from './tools/buildWeb.ts';
import { ROOT } from './tools/command.ts';
import { DINNER_TIME, pictureRoad } from './tools/pictureRoad.ts';

const FOLDER = join(ROOT, 'docs/images');
const FLAVOURS = {
  market: {
    name: 'Marketplace',
    phone: '/york/smash-yard/ordernow',
    site: '/york/ouse-bridge-pizza-grill/ordernow',
  },
  customer: { name: 'Customer', phone: '/order-now', site: '/' },
};

mkdirSync(FOLDER, { recursive: true });
process.env.BUILT_APP = await buildWeb(process.env.OUT ?? 'dist');
await pictureRoad(join(FOLDER, 'road.png'));
for (const [flavour, { name, ...pages }] of Object.entries(FLAVOURS)) {
  await using app = await openApp({ host: '', width: 1440, height: 900, time: DINNER_TIME });
  const { page } = app;
  await page.getByText(name).click();
  for (const [kind, path] of Object.entries(pages)) {
    const shown = page.frameLocator(`[src*="//${flavour}-${kind}."]`).getByRole('heading').first();
    await shown.waitFor();
    const frame = page.frames().find((one) => one.url().includes(`//${flavour}-${kind}.`));
    await frame?.goto(new URL(path, frame.url()).href);
    await shown.waitFor();
  }
  // Pictures fade in.
  await page.waitForTimeout(4000);
  await page.screenshot({ path: join(FOLDER, `${flavour}.png`) });
}
await closeBrowser();
process.exit(0);
