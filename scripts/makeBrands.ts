// Draws every file that shows a brand's mark: run it after a change of brands.ts.
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { brandWordmark } from '../service/pictures/logos.ts';
import { group, picture } from '../service/pictures/shapes.ts';
import { BRANDS, markOf } from '../src/K3VBaseModule/Images/Logo/brands.ts';
import { openBrowser } from './tools/chromium.ts';
import { ROOT } from './tools/command.ts';

const browser = await openBrowser();
const page = await browser.newPage();

function place(file: string) {
  mkdirSync(dirname(join(ROOT, file)), { recursive: true });
  return join(ROOT, file);
}

async function writePng(file: string, svg: string, height: number) {
  await page.setContent(
    `<style>svg { display: block; width: auto; height: ${height}px }</style>${svg}`,
  );
  await page.locator('svg').screenshot({ path: place(file), omitBackground: true });
}

/** A square of 64, with the content shrunk about its middle. */
const square = (content: string, scale = 1) =>
  picture(64, 64, group(group(content, -32, -32), 32, 32, scale));

for (const [type, brand] of Object.entries(BRANDS)) {
  const flavour = type.toLowerCase();
  writeFileSync(place(`public/icons/${flavour}.svg`), `${picture(64, 64, markOf(brand))}\n`);
  await writePng(`assets/${flavour}/icon.png`, square(markOf(brand, 0)), 1024);
  // Android cuts its icon to a shape of its own and needs room around the drawing.
  await writePng(`assets/${flavour}/icon-android.png`, square(brand.drawing, 0.66), 1024);
  await writePng(`assets/${flavour}/splash.png`, square(markOf(brand), 0.7), 1024);
  await writePng(`assets/${flavour}/notification.png`, square(brand.drawing, 1.3), 96);
}

const { YUMVIA, FRANCHISE } = BRANDS;
const WORDMARKS = {
  'src/YumviaApp/Images/yumvia_logo.png': YUMVIA,
  'src/CustomerApp/Images/yv_logo.png': YUMVIA,
  'src/CustomerApp/Images/yv_logo_black.png': { ...YUMVIA, color: '#111111' },
  'src/FranchiseApp/Images/app_logo.png': FRANCHISE,
};
for (const [file, brand] of Object.entries(WORDMARKS)) {
  await writePng(file, brandWordmark(brand), 144);
}
await writePng('src/K3VBaseModule/Images/DefaultTakeawayLogo.png', square(markOf(YUMVIA, 0)), 240);
await browser.close();
