// Draws the app's icons from public/icon.svg: run it after a change of that file.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { openBrowser } from './tools/chromium.ts';
import { ROOT } from './tools/command.ts';

const SIZE = 1024;
const svg = readFileSync(join(ROOT, 'public/icon.svg'), 'utf8');
const bowl = svg.replace(/<rect[^>]*>/, '');

// Android cuts its icon to a shape of its own and needs room around the drawing.
const PICTURES = {
  'assets/icon.png': { drawing: svg.replace(/ rx="\d+"/, ''), scale: 1 },
  'assets/icon-android.png': { drawing: bowl, scale: 0.66 },
  'assets/splash.png': { drawing: svg, scale: 0.9 },
};

const browser = await openBrowser();
const page = await browser.newPage({ viewport: { width: SIZE, height: SIZE } });
for (const [file, { drawing, scale }] of Object.entries(PICTURES)) {
  await page.setContent(
    `<style>body { margin: 0 } svg { width: ${SIZE}px; height: ${SIZE}px; transform: scale(${scale}) }</style>${drawing}`,
  );
  await page.screenshot({ path: join(ROOT, file), omitBackground: true });
}
await browser.close();
