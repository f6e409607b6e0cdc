import { readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from 'playwright-core';

/** The scripts that a page fetches from now on. */
export function watchScripts(page: Page): ReadonlySet<string> {
  const paths = new Set<string>();
  page.on('request', (request) => {
    const { pathname } = new URL(request.url());
    if (/^\/_expo\/.*\.js$/.test(pathname)) paths.add(pathname);
  });
  return paths;
}

/** Whether it brings the library that draws maps. */
export const holdsMap = (webApp: string, script: string) =>
  readFileSync(join(webApp, script), 'utf8').includes('leaflet-pane');

/** In kilobytes, as it is served. */
export const sizeOf = (webApp: string, script: string) =>
  statSync(join(webApp, `${script}.br`)).size / 1000;
