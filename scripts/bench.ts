import { globSync } from 'node:fs';
import { join } from 'node:path';
import { closeBrowser } from '../e2e/openApp.ts';
import { buildWeb } from './tools/buildWeb.ts';
import { ROOT } from './tools/command.ts';
import { type Measure, printFigures } from './tools/figures.ts';
import { main } from './tools/serve.ts';

/** Prints the figures of each file in scripts/bench/, or of those named: `npm run bench -- firstScreen`. */
await main(async () => {
  const wanted = process.argv.slice(2);
  const folder = join(ROOT, 'scripts/bench');
  const files = globSync('*.ts', { cwd: folder }).sort();
  const chosen = files.filter((file) => !wanted.length || wanted.includes(file.slice(0, -3)));
  if (chosen.length === 0) throw new Error(`Allowed: ${files.join(', ').replaceAll('.ts', '')}`);

  const webApp = await buildWeb(process.env.OUT ?? 'dist');
  process.env.BUILT_APP = webApp;
  process.env.MEASURED = 'true';
  // One after the other, so that none slows another.
  for (const file of chosen) {
    const { default: measure }: { default: Measure } = await import(join(folder, file));
    printFigures(await measure(webApp));
  }
  await closeBrowser();
  process.exit(0);
});
