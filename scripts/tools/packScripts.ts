import { globSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';

/** A request weighs as much as this much code that a screen doesn't need: joined, scripts compress better. */
const REQUEST_BYTES = 5000;

/** Scripts that are fetched as one, and the imports that ask for them. */
interface Group {
  readonly paths: readonly string[];
  readonly size: number;
  readonly imports: ReadonlySet<number>;
}

/** In a script: which scripts each of its imports has to fetch. */
const FETCHED = /(?<="paths":)\{[^}]*\}/g;
const listsIn = (fetched: string) =>
  Object.entries<readonly string[]>(JSON.parse(fetched) as Record<string, readonly string[]>);

/** Tells the bundler's loader that the script has run. */
const END = /\(function\(\)\{var s=typeof document.*\s*$/;

const DIGESTS = /(-[0-9a-f]{16})?-[0-9a-f]{32}(?=\.js$)/;

function savingOf(one: Group, other: Group) {
  const both = one.imports.intersection(other.imports).size;
  const unneeded = one.size * (other.imports.size - both) + other.size * (one.imports.size - both);
  return both * REQUEST_BYTES - unneeded;
}

/** The largest come first; each other one joins the group with which it saves most, if any. */
function groupsOf(scripts: readonly Group[]) {
  const groups: Group[] = [];
  for (const script of [...scripts].sort((a, b) => b.size - a.size)) {
    const savings = groups.map((group) => savingOf(group, script));
    const best = savings.indexOf(Math.max(...savings));
    const group = groups[best];
    if (group && savingOf(group, script) > 0)
      groups[best] = {
        paths: [...group.paths, ...script.paths],
        size: group.size + script.size,
        imports: group.imports.union(script.imports),
      };
    else groups.push(script);
  }
  return groups;
}

/** The bundler gives what some screens share a script of its own, for each set of screens. */
function sharedGroups(texts: ReadonlyMap<string, string>) {
  const imports = [...texts.values()]
    .flatMap((text) => text.match(FETCHED) ?? [])
    .flatMap(listsIn)
    .map(([, list]) => new Set(list));
  const shared = [...texts].filter(([path]) => path.includes('/__shared-'));
  return groupsOf(
    shared.map(([path, { length: size }]) => {
      const asking = imports.flatMap((list, index) => (list.has(path) ? [index] : []));
      return { paths: [path], size, imports: new Set(asking) };
    }),
  );
}

function joined(texts: readonly string[]) {
  const [end = ''] = END.exec(texts[0] ?? '') ?? [];
  return texts.map((text) => text.replace(END, '')).join('\n') + end;
}

/**
 * Joins small scripts that are mostly needed together: the home alone asked for 270. And since the
 * first script names nearly all others, their names end in the one digest of the build, which
 * compresses; those of the bundler don't.
 */
export function packScripts(folder: string, digest: string) {
  const files = globSync('_expo/**/*.js', { cwd: folder }).sort();
  const texts = new Map(
    files.map((name) => [`/${name}`, readFileSync(join(folder, name), 'utf8')]),
  );
  const groups = sharedGroups(texts).map(({ paths }) => paths);
  const alone = [...texts.keys()].filter((path) => !groups.flat().includes(path));

  const names = new Map<string, string>();
  const packed = new Map<string, string>();
  for (const paths of [...alone.map((path) => [path]), ...groups]) {
    const [first = ''] = paths;
    const name = `${basename(first).replace(DIGESTS, '').replace(/\.js$/, '')}-${digest}`;
    const place = (count = 1): string => {
      const path = `${dirname(first)}/${name}${count > 1 ? `-${count}` : ''}.js`;
      return packed.has(path) ? place(count + 1) : path;
    };
    const path = place();
    packed.set(path, joined(paths.map((each) => texts.get(each) ?? '')));
    for (const each of paths) names.set(each, path);
  }

  const renamed = (text: string) =>
    text
      .replace(/\/_expo\/[^"]*\.js/g, (path) => names.get(path) ?? path)
      .replace(FETCHED, (fetched) =>
        JSON.stringify(
          Object.fromEntries(listsIn(fetched).map(([id, list]) => [id, [...new Set(list)]])),
        ),
      );
  for (const name of files) rmSync(join(folder, name));
  for (const [path, text] of packed) writeFileSync(join(folder, path), renamed(text));
  const page = join(folder, 'index.html');
  writeFileSync(page, renamed(readFileSync(page, 'utf8')));
}
