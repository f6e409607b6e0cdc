import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { brotliCompressSync, gzipSync } from 'node:zlib';
import { openApp } from '../../e2e/openApp.ts';
import type { Figure, Measure } from '../tools/figures.ts';

const LIMIT_KB = 350;
const sum = (sizes: readonly number[]) => sizes.reduce((total, size) => total + size, 0) / 1000;

async function filesOfFirstScreen(platformWord: 'android' | 'web') {
  await using app = await openApp({ platformWord });
  await app.page.getByRole('heading').first().waitFor();
  const addresses = await app.page.evaluate(() =>
    performance.getEntriesByType('resource').map(({ name }) => name),
  );
  const paths = addresses.map((address) => new URL(address).pathname);
  return [
    '/index.html',
    ...new Set(paths.filter((path) => /^\/(_expo|assets|fonts)\//.test(path))),
  ];
}

/**
 * What is loaded until the first screen can be read. Every browser takes brotli, so that figure has the
 * limit; fonts and pictures are compressed as they are.
 */
const measure: Measure = async (webApp) => {
  const figures: Figure[] = [];
  for (const [name, word] of [
    ['Phone app', 'android'],
    ['Web site', 'web'],
  ] as const) {
    const paths = await filesOfFirstScreen(word);
    const isCode = (path: string) => /\.(js|css|html)$/.test(path);
    const code = paths.filter(isCode).map((path) => readFileSync(join(webApp, path)));
    const rest = paths
      .filter((path) => !isCode(path))
      .map((path) => readFileSync(join(webApp, path)));
    const first = `${name}, first screen`;
    figures.push(
      {
        name: `${first}, code, brotli`,
        value: sum(code.map((file) => brotliCompressSync(file).length)),
        unit: 'KB',
        limit: LIMIT_KB,
      },
      {
        name: `${first}, code, gzip`,
        value: sum(code.map((file) => gzipSync(file).length)),
        unit: 'KB',
      },
      {
        name: `${first}, fonts and pictures`,
        value: sum(rest.map((file) => file.length)),
        unit: 'KB',
      },
    );
  }
  return figures;
};

export default measure;
