import { createHash } from 'node:crypto';
import { existsSync, globSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { readFile, writeFile } from 'node:fs/promises';
import { join, resolve } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress } from 'node:zlib';
import { keysIn } from '../../src/platform/build/pageKeys.ts';
import { ROOT, run, tool, WEB_ENV } from './command.ts';
import { packScripts } from './packScripts.ts';

const SOURCES = [
  'src/**/*',
  'assets/**/*',
  'public/**/*',
  'index.ts',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
  'scripts/tools/{buildWeb,command,packScripts}.ts',
  'scripts/tools/minifier.cjs',
];
const NOT_BUILT = /\.test\.tsx?$|^src\/testing\//;
const STAMP = '.built-from';

/** One text that changes when anything changes that the build is made from. */
function digestOfSources() {
  // The bundler writes the environment's keys into the scripts.
  const digest = createHash('sha256').update(JSON.stringify(keysIn(process.env)));
  const files = SOURCES.flatMap((pattern) => globSync(pattern, { cwd: ROOT, withFileTypes: true }))
    .filter((entry) => entry.isFile())
    .map((entry) => join(entry.parentPath, entry.name).slice(ROOT.length + 1))
    .filter((file) => !NOT_BUILT.test(file));
  for (const file of files.sort()) digest.update(file).update(readFileSync(join(ROOT, file)));
  return digest.digest('hex');
}

/**
 * Chromium then compiles a whole script on another core while it arrives, instead of each function
 * when it is first called: that was half of the work before the first screen, and a seventh of it
 * from a press on a takeaway to its menu.
 */
function askForEarlyCompiling(folder: string) {
  for (const script of globSync('_expo/**/*.js', { cwd: folder })) {
    const file = join(folder, script);
    writeFileSync(file, `//# allFunctionsCalledOnLoad\n${readFileSync(file, 'utf8')}`);
  }
}

/** About where the packages end and the app begins: cut there, both compress almost as well as the whole. */
const PACKAGES_SHARE = 0.35;

/** A browser compiles each script on one core, and the first is large: as two, it runs 50 ms sooner. */
function splitFirstScript(folder: string) {
  const page = join(folder, 'index.html');
  const html = readFileSync(page, 'utf8');
  const [tag, path] = /<script src="([^"]*\/index-[^"]*)"[^>]*><\/script>/.exec(html) ?? [];
  if (!tag || !path) throw new Error('The page of the web app names no first script.');

  const file = join(folder, path);
  const text = readFileSync(file, 'utf8');
  const cut = text.indexOf('\n__d(', text.length * PACKAGES_SHARE);
  const packages = path.replace('/index-', '/packages-');
  writeFileSync(join(folder, packages), text.slice(0, cut), { flag: 'wx' });
  writeFileSync(file, text.slice(cut));
  writeFileSync(page, html.replace(tag, tag.replace(path, packages) + tag));
}

const compress = promisify(brotliCompress);

/** Puts a compressed twin beside each text, as a production host does. */
const compressAll = (folder: string) =>
  Promise.all(
    globSync('**/*.{js,css,svg}', { cwd: folder }).map(async (name) => {
      const file = join(folder, name);
      await writeFile(`${file}.br`, await compress(await readFile(file)));
    }),
  );

/** Builds the web app into `folder` unless what lies there is of the same sources; answers the folder. */
export async function buildWeb(folder: string, onStart?: () => void): Promise<string> {
  const target = resolve(ROOT, folder);
  const stamp = join(target, STAMP);
  const digest = digestOfSources();
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === digest) return target;

  onStart?.();
  const fresh = `${target}.${process.pid}`;
  try {
    const args = ['export', '--platform', 'web', '--output-dir', fresh];
    const { code, output } = await run(tool('expo'), args, WEB_ENV);
    if (code !== 0) throw new Error(`The web app could not be built.\n${output}`);
    packScripts(fresh, digest.slice(0, 10));
    splitFirstScript(fresh);
    askForEarlyCompiling(fresh);
    await compressAll(fresh);
    writeFileSync(join(fresh, STAMP), digest);
    rmSync(target, { recursive: true, force: true });
    renameSync(fresh, target);
  } finally {
    rmSync(fresh, { recursive: true, force: true });
  }
  return target;
}
