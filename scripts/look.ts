import { mkdirSync } from 'node:fs';
import { dirname, resolve } from 'node:path';
import { parseArgs } from 'node:util';
import { closeBrowser, openApp } from '../e2e/openApp.ts';
import { FAULT_MODES } from '../service/faults.ts';
import { APP_NAMES, describeApp, GALLERY } from '../service/site/apps.ts';
import { buildWeb } from './tools/buildWeb.ts';
import { main } from './tools/serve.ts';

const USAGE = `npm run look -- APP [PATH] [--press TEXT]… [--file PICTURE.png]
  APP       ${[...APP_NAMES, GALLERY].join(', ')}
  --press   press what shows this text (or has this label), in this order
  --width, --height, --theme light|dark, --language en-GB, --time 2026-05-01T18:30
  --mode normal|error|garbled|away, --delay MILLISECONDS    how the back end answers
  --full    the whole length of the page`;

await main(async () => {
  const { values, positionals } = parseArgs({
    allowPositionals: true,
    options: {
      press: { type: 'string', multiple: true, default: [] },
      file: { type: 'string' },
      width: { type: 'string' },
      height: { type: 'string' },
      theme: { type: 'string', default: 'light' },
      language: { type: 'string' },
      time: { type: 'string' },
      mode: { type: 'string' },
      delay: { type: 'string' },
      full: { type: 'boolean', default: false },
    },
  });
  const [name, path = '/'] = positionals;
  const app = APP_NAMES.find((candidate) => candidate === name);
  if (!app && name !== GALLERY) throw new Error(USAGE);

  if (!process.env.BUNDLER) process.env.BUILT_APP = await buildWeb(process.env.OUT ?? 'dist');
  const { mode, delay } = values;
  await using opened = await openApp({
    ...(app ? describeApp(app) : { host: GALLERY }),
    path,
    width: values.width ? Number(values.width) : undefined,
    height: values.height ? Number(values.height) : undefined,
    theme: values.theme === 'dark' ? 'dark' : 'light',
    language: values.language,
    time: values.time,
    faults: [{ mode: FAULT_MODES.find((word) => word === mode), delayMs: Number(delay ?? 0) }],
  });
  const { page } = opened;
  const settled = async () => {
    await page.waitForLoadState('networkidle', { timeout: 4000 }).catch(() => undefined);
    await page.waitForTimeout(700);
  };
  await settled();
  for (const text of values.press) {
    await page.getByText(text).or(page.getByLabel(text)).first().click({ timeout: 5000 });
    await settled();
  }
  const file = resolve(values.file ?? `shots/${name}${path.replace(/\W+/g, '-')}.png`);
  mkdirSync(dirname(file), { recursive: true });
  await page.screenshot({ path: file, fullPage: values.full });
  for (const complaint of opened.complaints) console.log(`page: ${complaint.slice(0, 1500)}`);
  console.log(file);
  await closeBrowser();
  process.exit(0);
});
