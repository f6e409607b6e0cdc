import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { brotliCompressSync, gzipSync } from 'node:zlib';
import { type AppOptions, openApp } from '../../e2e/openApp.ts';
import type { Figure, Measure } from '../tools/figures.ts';

const LIMIT_KB = 420;
const isCode = (path: string) => /\.(js|css|html)$/.test(path);
const sum = (sizes: readonly number[]) => sizes.reduce((total, size) => total + size, 0) / 1000;

const brotliSize = (files: readonly Buffer[]) =>
  sum(files.map((file) => brotliCompressSync(file).length));

/** In the page: what it has fetched, once it shows the text, or else any heading. */
function fetchedUntil(text: string | undefined) {
  const isShown = text
    ? document.body.textContent.includes(text)
    : [...document.querySelectorAll('#root :is(h1, h2, [role=heading])')].some((one) =>
        one.checkVisibility(),
      );
  return isShown && performance.getEntriesByType('resource').map(({ name }) => name);
}

/** The page itself looks, at each frame: asked from here, a busy machine would count what comes after. */
async function filesFor(options: AppOptions, text?: string) {
  await using app = await openApp(options);
  const found = await app.page.waitForFunction(fetchedUntil, text);
  const addresses = (await found.jsonValue()) || [];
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
  const codeIn = (paths: readonly string[]) =>
    paths.filter(isCode).map((path) => readFileSync(join(webApp, path)));
  const figures: Figure[] = [];
  for (const [name, word] of [
    ['Phone app', 'android'],
    ['Web site', 'web'],
  ] as const) {
    const paths = await filesFor({ platformWord: word });
    const code = codeIn(paths);
    const rest = paths
      .filter((path) => !isCode(path))
      .map((path) => readFileSync(join(webApp, path)));
    const first = `${name}, first screen`;
    figures.push(
      {
        name: `${first}, code, brotli`,
        value: brotliSize(code),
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
  const inbox = codeIn(await filesFor({ path: '/notifications' }, 'Welcome!'));
  const name = 'Phone app, cold /notifications with its rows, code, brotli';
  return [...figures, { name, value: brotliSize(inbox), unit: 'KB' }];
};

export default measure;
