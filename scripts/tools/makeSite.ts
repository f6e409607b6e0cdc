import { cpSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { BUILD_KEY_NAMES, type BuildKeys } from '../../src/platform/build/buildKeyTable.ts';
import { buildKeyBlock, withIcon } from '../../src/platform/build/pageKeys.ts';

const NOT_SERVED = ['.built-from', 'metadata.json'];

/** What link previews show, and the tab until the app has started. */
function withTitle(page: string, { APP_NAME }: BuildKeys) {
  const title = APP_NAME?.replaceAll('&', '&amp;').replaceAll('<', '&lt;');
  return page.replace(/(?<=<title data-of-build>)[^<]*/, (builtIn) => title ?? builtIn);
}

/** Copies a web build to `folder` and writes the keys into its page, so that any host can serve it. */
export function makeSite(built: string, folder: string, keys: BuildKeys) {
  rmSync(folder, { recursive: true, force: true });
  cpSync(built, folder, {
    recursive: true,
    filter: (file) => !NOT_SERVED.includes(basename(file)),
  });

  // The empty ones too: else what the scripts were built with would hold.
  const all = Object.fromEntries(BUILD_KEY_NAMES.map((name) => [name, keys[name] ?? '']));
  const file = join(folder, 'index.html');
  const page = withTitle(withIcon(readFileSync(file, 'utf8'), keys), keys);
  writeFileSync(
    file,
    page.replace('<div id="root">', (root) => buildKeyBlock(all) + root),
  );
}
