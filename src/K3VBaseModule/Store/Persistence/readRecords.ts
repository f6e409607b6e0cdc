import { reportFailure } from '#/platform/reportFailure';
import { storage } from '#/platform/storage';
import { migrate, migrations, takeawayListReducerMigrations } from './migrations';
import {
  type Fields,
  isInRoot,
  OWN_RECORDS,
  type OwnRecord,
  ROOT_VERSION,
} from './PersistedSlices';
import { withSecrets } from './secretFields';

export type StoredSlices = Record<string, Fields>;

export const ROOT_KEY = 'root';
export const rootKeyOf = (slice: string) => `${ROOT_KEY}:${slice}`;
export const ownKeyOf = ({ name }: Pick<OwnRecord, 'name'>) => `persist:${name}`;

/** A damaged text costs only what it held: everything else still comes back. */
function parse<Value>(text: string | null | undefined): Value | undefined {
  if (!text) return undefined;
  try {
    return JSON.parse(text);
  } catch (failure) {
    reportFailure(failure);
    return undefined;
  }
}

function migrated<Stored>(...[stored, version, steps]: Parameters<typeof migrate<Stored>>): Stored {
  try {
    return migrate(stored, version, steps);
  } catch (failure) {
    reportFailure(failure);
    return stored;
  }
}

/** The slices as the last run left them: the root record, and each own record's fields on top. */
export async function readRecords(slices: readonly string[]): Promise<StoredSlices> {
  const inRoot = slices.filter(isInRoot);
  const keys = [ROOT_KEY, ...inRoot.map(rootKeyOf), ...OWN_RECORDS.map(ownKeyOf)];
  const texts = await storage.getMany(keys);
  const textOf = new Map(keys.map((key, index) => [key, texts[index]]));

  const root = parse<{ version?: number }>(textOf.get(ROOT_KEY));
  const held: StoredSlices = {};
  if (root) {
    for (const slice of inRoot) {
      const fields = parse<Fields>(textOf.get(rootKeyOf(slice)));
      if (fields) held[slice] = fields;
    }
  }
  const restored: StoredSlices =
    root && (root.version ?? -1) < ROOT_VERSION
      ? migrated(held, root.version ?? -1, migrations)
      : held;

  for (const own of OWN_RECORDS) {
    const record = parse<{ version?: number; fields: Fields }>(textOf.get(ownKeyOf(own)));
    if (!record) continue;
    const steps = own.slice === 'takeawayListReducer' ? takeawayListReducerMigrations : {};
    const fields = migrated(record.fields, record.version ?? -1, steps);
    restored[own.slice] = { ...restored[own.slice], ...fields };
  }
  for (const [slice, fields] of Object.entries(restored))
    restored[slice] = await withSecrets(slice, fields);
  return restored;
}
