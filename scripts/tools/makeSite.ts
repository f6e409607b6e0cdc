import { cpSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import type { BuildKeys } from '../../src/platform/build/buildKeyTable.ts';
import { withHead } from '../../src/platform/build/pageHead.ts';
import { buildKeyBlock, withIcon } from '../../src/platform/build/pageKeys.ts';
import { pagePolicy } from '../../src/platform/build/pagePolicy.ts';
import { withEarlyScreen } from '../../src/Web/EarlyScreen/withEarlyScreen.ts';

const NOT_SERVED = ['.built-from', 'metadata.json'];

/**
 * Copies a web build to `folder` and writes the keys into its page, so that any host can serve it.
 * Beside the folder lies the page's security policy, as nginx includes it.
 */
export async function makeSite(built: string, folder: string, keys: BuildKeys) {
  const empty = readFileSync(join(built, 'index.html'), 'utf8');
  const page = await withEarlyScreen(withHead(withIcon(empty, keys), keys), keys);
  // A wrong setting ends it here, and the former site stays whole.
  const policy = pagePolicy(page, keys);

  rmSync(folder, { recursive: true, force: true });
  cpSync(built, folder, {
    recursive: true,
    filter: (file) => !NOT_SERVED.includes(basename(file)),
  });
  writeFileSync(
    join(folder, 'index.html'),
    page.replace('<div id="root">', (root) => buildKeyBlock(keys) + root),
  );
  writeFileSync(
    `${folder}-policy.conf`,
    `add_header Content-Security-Policy "${policy}" always;\n`,
  );
}
