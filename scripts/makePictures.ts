// Takes the pictures of the README again: run it when the app's look has changed.
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { closeBrowser, openApp } from '../e2e/openApp.ts';
import { buildWeb } from './tools/buildWeb.ts';
import { ROOT } from './tools/command.ts';

const FOLDER = join(ROOT, 'docs/images');
const FLAVOURS = { market: 'Marketplace', customer: 'Customer' };

mkdirSync(FOLDER, { recursive: true });
process.env.BUILT_APP = await buildWeb(process.env.OUT ?? 'dist');
for (const [flavour, name] of Object.entries(FLAVOURS)) {
  await using app = await openApp({ host: '', width: 1440, height: 900 });
  const { page } = app;
  await page.getByText(name).click();
  for (const kind of ['phone', 'site']) {
    const frame = page.frameLocator(`[src*="//${flavour}-${kind}."]`);
    await frame.getByRole('heading').first().waitFor();
  }
  // Pictures fade in.
  await page.waitForTimeout(2000);
  await page.screenshot({ path: join(FOLDER, `${flavour}.png`) });
}
await closeBrowser();
process.exit(0);
