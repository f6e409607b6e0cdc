import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { startApp } from '#/testing/startApp';

/**
 * Every field that a device may have stored. It grows by itself, and is committed with the new field. Take
 * out a field that is gone only once a step in migrations.ts brings over what devices have stored in it, or
 * when no release had it.
 */
const LIST = join(__dirname, 'storedFields.txt');

it('a stored field goes, or gets another name, only with a step in migrations.ts', async () => {
  const { store } = await startApp({ kind: 'site' });
  const { recordsOf } = await import('./records');
  const { migrations } = await import('./migrations');
  const { ROOT_VERSION } = await import('./PersistedSlices');
  const now = Object.entries(store.getState()).flatMap(([slice, fields]) =>
    Object.keys(fields).map((field) => ({
      path: `${slice}.${field}`,
      isStored: recordsOf(slice).some(({ holds }) => holds(field)),
    })),
  );
  const known = readFileSync(LIST, 'utf8').trim().split('\n');
  const lost = known.filter((path) => !now.some((one) => one.path === path));
  expect(lost).toEqual([]);
  // A step runs only on records of an older version.
  expect(Math.max(...Object.keys(migrations).map(Number))).toBe(ROOT_VERSION);

  const stored = now.filter(({ isStored }) => isStored).map(({ path }) => path);
  const all = [...new Set([...known, ...stored])].sort();
  if (all.length > known.length) writeFileSync(LIST, `${all.join('\n')}\n`);
});
