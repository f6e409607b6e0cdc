import { createHash } from 'node:crypto';
import {
  cpSync,
  existsSync,
  globSync,
  readFileSync,
  renameSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { readFile, writeFile } from 'node:fs/promises';
import { join, parse, resolve } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress } from 'node:zlib';
import { BUILD_KEY_NAMES } from '../../src/platform/build/buildKeyTable.ts';
import { ROOT, run, tool, WEB_ENV } from './command.ts';
import { nameLateScripts } from './nameLateScripts.ts';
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
  'scripts/tools/{buildWeb,command,nameLateScripts,openings,packScripts}.ts',
  'scripts/tools/minifier.cjs',
];
const NOT_BUILT = /\.test\.tsx?$|^src\/testing\//;
const STAMP = '.built-from';

/**
 * The keys come with the page, so one build serves every app. The bundler would write those of the
 * environment into the scripts.
 */
const NO_KEYS = Object.fromEntries(
  BUILD_KEY_NAMES.map((name) => [`EXPO_PUBLIC_${name}`, undefined]),
);

/** One text that changes when anything changes that the build is made from. */
function digestOfSources() {
  const digest = createHash('sha256');
  const files = SOURCES.flatMap((pattern) => globSync(pattern, { cwd: ROOT, withFileTypes: true }))
    .filter((entry) => entry.isFile())
    .map((entry) => join(entry.parentPath, entry.name).slice(ROOT.length + 1))
    .filter((file) => !NOT_BUILT.test(file));
  for (const file of files.sort()) digest.update(file).update(readFileSync(join(ROOT, file)));
  return digest.digest('hex');
}

/**
 * Under this line, Chromium compiles a whole script on another core while it arrives, instead of each
 * function when it is first called: that was half of the work before the first screen, and a seventh
 * of it from a press on a takeaway to its menu.
 */
const EARLY = '//# allFunctionsCalledOnLoad\n';

function changeScripts(folder: string, change: (text: string) => string) {
  for (const script of globSync('_expo/**/*.js', { cwd: folder })) {
    const file = join(folder, script);
    writeFileSync(file, change(readFileSync(file, 'utf8')));
  }
}

/** Safari before 16.4 refuses a whole script for one look behind, which may be a library's. */
function refuseLookBehind(text: string) {
  const at = text.search(/\(\?<[=!]/);
  if (at >= 0)
    throw new Error(
      `Older browsers know no look behind: ${text.slice(Math.max(0, at - 80), at + 80)}`,
    );
  return text;
}

/**
 * A copy of a build for pages that are left soon: on a machine that is busy with them, it pays neither
 * to compile what they never call nor to unpack.
 */
export function copyForBusyMachine(built: string): string {
  const copy = `${built}-busy`;
  rmSync(copy, { recursive: true, force: true });
  cpSync(built, copy, { recursive: true, filter: (file) => !file.endsWith('.br') });
  changeScripts(copy, (text) => text.replace(EARLY, ''));
  return copy;
}

const FIRST_PARTS = ['packages', 'index'];

/**
 * A browser compiles each script on one core, and the first is large: in two parts, it runs sooner.
 * More parts compress worse, for no time that a customer would notice.
 */
function splitFirstScript(folder: string) {
  const page = join(folder, 'index.html');
  const html = readFileSync(page, 'utf8');
  const [tag, path] = /<script src="([^"]*\/index-[^"]*)"[^>]*><\/script>/.exec(html) ?? [];
  if (!tag || !path) throw new Error('The page of the web app names no first script.');

  const text = readFileSync(join(folder, path), 'utf8');
  rmSync(join(folder, path));
  const cuts = FIRST_PARTS.map((_, part) =>
    part === 0 ? 0 : text.indexOf('\n__d(', (text.length * part) / FIRST_PARTS.length),
  );
  const paths = FIRST_PARTS.map((name) => path.replace('/index-', `/${name}-`));
  for (const [part, name] of paths.entries())
    writeFileSync(join(folder, name), text.slice(cuts[part], cuts[part + 1]), { flag: 'wx' });
  writeFileSync(page, html.replace(tag, paths.map((name) => tag.replace(path, name)).join('')));
}

/** A browser may keep for ever what changes its name with its content. */
function nameFontsByContent(folder: string) {
  const users = globSync(['index.html', 'fonts/*.css', '_expo/**/*.js'], { cwd: folder });
  // The style sheets name the letters, so their own content is known last.
  for (const files of ['fonts/*.woff2', 'fonts/*.css']) {
    const names = new Map<string, string>();
    for (const name of globSync(files, { cwd: folder })) {
      const content = readFileSync(join(folder, name));
      const digest = createHash('sha256').update(content).digest('hex').slice(0, 10);
      const { dir, name: word, ext } = parse(name);
      names.set(name, `${dir}/${word}-${digest}${ext}`);
    }
    for (const user of users) {
      const text = readFileSync(join(folder, user), 'utf8');
      const renamed = text.replace(/(?<=\/)fonts\/[\w.-]+/g, (name) => names.get(name) ?? name);
      if (renamed !== text) writeFileSync(join(folder, user), renamed);
    }
    for (const [name, fresh] of names) renameSync(join(folder, name), join(folder, fresh));
  }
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
    const { code, output } = await run(tool('expo'), args, { ...WEB_ENV, ...NO_KEYS });
    if (code !== 0) throw new Error(`The web app could not be built.\n${output}`);
    packScripts(fresh, digest.slice(0, 10));
    splitFirstScript(fresh);
    nameLateScripts(fresh);
    changeScripts(fresh, (text) => EARLY + refuseLookBehind(text));
    nameFontsByContent(fresh);
    await compressAll(fresh);
    writeFileSync(join(fresh, STAMP), digest);
    rmSync(target, { recursive: true, force: true });
    renameSync(fresh, target);
  } finally {
    rmSync(fresh, { recursive: true, force: true });
  }
  return target;
}
