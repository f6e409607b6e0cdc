import { globSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { ROOT } from '../tools/command.ts';
import { type Measure, median } from '../tools/figures.ts';

const LIMIT_KB = 300;
/** The checkout knows every way to pay. */
const LARGEST_SCREEN = { name: 'CheckoutScreen', limit: 400 };
const LARGEST = 3;
const LAZY_SCREEN = /lazyScreen\(\s*\(\) => import\('[^']*\/(\w+)'\)([\w\s,]*)\)/g;
const WORKERS = /(\w+) = late\(\s*\(\) => import\('[^']*\/(\w+)'\)/g;

/** The bundler writes beside each late import the files that it needs: `"paths":{"935":["/_expo/…"]}`. */
function lateImports(webApp: string) {
  const scripts = globSync('_expo/static/js/web/*.js', { cwd: webApp });
  const texts = scripts.map((file) => readFileSync(join(webApp, file), 'utf8'));
  return texts.flatMap((text) =>
    [...text.matchAll(/"paths":(\{[^}]*\})/g)].flatMap(([, paths = '{}']) =>
      Object.values<string[]>(JSON.parse(paths)),
    ),
  );
}

/**
 * What a screen downloads, as it is served, beside the page's own scripts, when a visit begins there:
 * its code and the workers for which it waits. On the way through the app most of it is there before.
 */
const measure: Measure = async (webApp) => {
  const page = readFileSync(join(webApp, 'index.html'), 'utf8');
  const imports = lateImports(webApp);
  const sources = globSync('src/**/*.{ts,tsx}', { cwd: ROOT }).map((file) =>
    readFileSync(join(ROOT, file), 'utf8'),
  );
  const found = (pattern: RegExp) => sources.flatMap((source) => [...source.matchAll(pattern)]);
  const workers = new Map(found(WORKERS).map(([, name = '', file = '']) => [name, file]));
  const filesOf = (name: string) => imports.find((paths) => paths[0]?.includes(`/${name}-`));

  const sizes = found(LAZY_SCREEN).flatMap(([, name = '', rest = '']) => {
    const files = filesOf(name);
    // What another screen shows too, as the dialogs, has no file of its name.
    if (!files) return [];
    const late = (rest.match(/\w+/g) ?? []).flatMap(
      (each) => filesOf(workers.get(each) ?? '') ?? [],
    );
    const added = [...new Set([...files, ...late])].filter((path) => !page.includes(path));
    const bytes = added.map((path) => statSync(join(webApp, `${path}.br`)).size);
    return { name, value: bytes.reduce((total, size) => total + size, 0) / 1000 };
  });
  if (sizes.length === 0) throw new Error('The build has no files named after screens.');
  const largest = sizes.toSorted((one, other) => other.value - one.value).slice(0, LARGEST);
  return [
    {
      name: `A visit that begins with a screen downloads for it, median of ${sizes.length}`,
      value: median(sizes.map(({ value }) => value)),
      unit: 'KB',
    },
    ...largest.map(({ name, value }) => ({
      name: `A visit that begins with ${name} downloads for it`,
      value,
      unit: 'KB',
      limit: name === LARGEST_SCREEN.name ? LARGEST_SCREEN.limit : LIMIT_KB,
    })),
  ];
};

export default measure;
