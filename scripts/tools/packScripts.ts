import { globSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import { OPENINGS } from './openings.ts';

/** A request weighs as much as this much code that a screen doesn't need: joined, scripts compress better. */
const REQUEST_BYTES = 12_000;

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

/** Again and again joins those two that save most by it. */
function groupsOf(scripts: readonly Group[]) {
  const groups = new Set(scripts);
  function bestPairOf(one: Group) {
    let best = { one, other: one, saving: 0 };
    for (const other of groups) {
      const saving = other === one ? 0 : savingOf(one, other);
      if (saving > best.saving) best = { one, other, saving };
    }
    return best;
  }
  const pairs = new Map(scripts.map((script) => [script, bestPairOf(script)]));
  for (;;) {
    const { one, other, saving } = [...pairs.values()].reduce((best, pair) =>
      pair.saving > best.saving ? pair : best,
    );
    if (saving === 0) return [...groups];
    const both = {
      paths: [...one.paths, ...other.paths],
      size: one.size + other.size,
      imports: one.imports.union(other.imports),
    };
    for (const gone of [one, other]) {
      groups.delete(gone);
      pairs.delete(gone);
    }
    groups.add(both);
    pairs.set(both, bestPairOf(both));
    for (const [group, pair] of pairs)
      if (!groups.has(pair.other)) pairs.set(group, bestPairOf(group));
  }
}

/** The scripts of each late import; the first is named after the file that is imported. */
const importsIn = (texts: readonly string[]) =>
  texts
    .flatMap((text) => text.match(FETCHED) ?? [])
    .flatMap(listsIn)
    .map(([, list]) => list);

/** The scripts of each opening. */
export function scriptsOfOpenings(texts: readonly string[]) {
  const imports = importsIn(texts);
  return OPENINGS.map(({ imports: names }) =>
    names.flatMap((name) => {
      const list = imports.find(([first]) => first?.includes(`/${name}-`));
      if (!list) throw new Error(`An opening fetches ${name}, which nothing imports late.`);
      return list;
    }),
  );
}

/**
 * An opening counts as much as this many other imports. With more, it asks for fewer scripts, and all
 * other pages fetch more code in vain.
 */
const OPENING_WEIGHT = 15;

/** The bundler gives what some screens share a script of its own, for each set of screens. */
function sharedGroups(texts: ReadonlyMap<string, string>) {
  const imports = importsIn([...texts.values()]);
  const openings = scriptsOfOpenings([...texts.values()]);
  const weighty = openings.flatMap((list, index) =>
    Array.from({ length: OPENING_WEIGHT * (OPENINGS[index]?.weight ?? 1) }, () => list),
  );
  const lists = [...imports, ...weighty].map((list) => new Set(list));
  const shared = [...texts].filter(([path]) => path.includes('/__shared-'));
  return groupsOf(
    shared.map(([path, { length: size }]) => {
      const asking = lists.flatMap((list, index) => (list.has(path) ? [index] : []));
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
