import { reportFailure } from '#/platform/services/reportFailure';
import { storage } from '#/platform/storage/records';
import { CLEARED_ON_SIGN_OUT } from '../clearingRules';
import { migrate, migrations, takeawayListReducerMigrations } from './migrations';
import {
  type Fields,
  isInRoot,
  NO_VERSION,
  OWN_RECORDS,
  type OwnRecord,
  ROOT_VERSION,
} from './PersistedSlices';
import { hasSecrets, withSecrets } from './secretFields';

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

/** Records that came from another device lack its key store: nobody is signed in then. */
function withoutLostUser(slices: StoredSlices): StoredSlices {
  const { userSessionState: session } = slices;
  if (!session || 'access_token' in session) return slices;
  const ofUser = [...CLEARED_ON_SIGN_OUT, 'userSessionState'];
  return Object.fromEntries(Object.entries(slices).filter(([name]) => !ofUser.includes(name)));
}

export interface ReadRecords {
  readonly slices: StoredSlices;
  /** Keys of the texts that need no writing until something changes. */
  readonly current: ReadonlySet<string>;
}

/** The slices as the last run left them: the root record, and each own record's fields on top. */
export async function readRecords(names: readonly string[]): Promise<ReadRecords> {
  const inRoot = names.filter(isInRoot);
  const keys = [ROOT_KEY, ...inRoot.map(rootKeyOf), ...OWN_RECORDS.map(ownKeyOf)];
  const texts = await storage.getMany(keys);
  const textOf = new Map(keys.map((key, index) => [key, texts[index]]));
  const current = new Set<string>();
  // An older record may hold secrets in clear; the next write takes them out.
  const note = (key: string, slice: string, isCurrent: boolean) =>
    isCurrent && !hasSecrets(slice) && current.add(key);

  const root = parse<{ version?: number }>(textOf.get(ROOT_KEY));
  const rootVersion = root?.version ?? NO_VERSION;
  const held: StoredSlices = {};
  for (const slice of root ? inRoot : []) {
    const key = rootKeyOf(slice);
    const fields = parse<Fields>(textOf.get(key));
    if (!fields) continue;
    held[slice] = fields;
    note(key, slice, rootVersion === ROOT_VERSION);
  }
  const slices: StoredSlices = { ...(root ? migrated(held, rootVersion, migrations) : held) };

  for (const own of OWN_RECORDS) {
    const key = ownKeyOf(own);
    const record = parse<{ version?: number; fields: Fields }>(textOf.get(key));
    if (!record) continue;
    const version = record.version ?? NO_VERSION;
    const steps = own.slice === 'takeawayListReducer' ? takeawayListReducerMigrations : {};
    slices[own.slice] = { ...slices[own.slice], ...migrated(record.fields, version, steps) };
    note(key, own.slice, version === own.version);
  }
  const whole = Object.entries(slices).map(
    async ([slice, fields]) => [slice, await withSecrets(slice, fields)] as const,
  );
  return { slices: withoutLostUser(Object.fromEntries(await Promise.all(whole))), current };
}
