import { reportFailure } from '#/platform/services/reportFailure';
import { storage } from '#/platform/storage/records';
import type { Texts } from '#/platform/storage/records/types';
import { migrate, migrations, takeawayListReducerMigrations } from './migrations';
import {
  type Fields,
  isNeverStored,
  NO_VERSION,
  ROOT_VERSION,
  type Slices,
  USER_SLICES,
} from './PersistedSlices';
import { fieldsIn, parse, pick, ROOT_KEY, recordsOf } from './records';
import { hasSecrets, withSecrets } from './secretFields';
import { usableFields } from './usableFields';

const keysOf = (slices: readonly string[]) => slices.flatMap(recordsOf).map(({ key }) => key);

/** A read that fails costs this launch its user, so a passing hitch gets a second try. */
const twice = <Value>(read: () => Promise<Value>) => read().catch(read);

const versionIn = (parsed: Fields | undefined) =>
  typeof parsed?.version === 'number' ? parsed.version : NO_VERSION;

function migrated<Stored>(...[stored, version, steps]: Parameters<typeof migrate<Stored>>): Stored {
  try {
    return migrate(stored, version, steps);
  } catch (failure) {
    reportFailure(failure);
    return stored;
  }
}

/** The root record, and each own record's fields on top. */
function slicesIn(texts: Texts, names: readonly string[]) {
  const root = parse(texts[ROOT_KEY]);
  const inRoot: Record<string, Fields> = {};
  const inOwn: Record<string, Fields> = {};
  const outdated = new Set<string>();
  for (const slice of names) {
    for (const record of recordsOf(slice)) {
      const parsed = parse(texts[record.key]);
      const held = fieldsIn(record, parsed);
      if (!held) continue;
      const isOwn = record.version !== undefined;
      const version = versionIn(isOwn ? parsed : root);
      // An older record may hold secrets in clear; the next write takes them out.
      const mayHoldSecrets =
        hasSecrets(slice) || Object.keys(held).some((name) => isNeverStored(slice, name));
      if (version !== (record.version ?? ROOT_VERSION) || mayHoldSecrets) outdated.add(slice);

      const fields = pick(held, record.holds);
      const steps = slice === 'takeawayListReducer' ? takeawayListReducerMigrations : {};
      if (isOwn) inOwn[slice] = migrated(fields, version, steps);
      else if (root) inRoot[slice] = fields;
    }
  }
  const merged = { ...inRoot };
  for (const [slice, fields] of Object.entries(inOwn))
    merged[slice] = { ...merged[slice], ...fields };
  const slices = { ...(root ? migrated(merged, versionIn(root), migrations) : merged) };
  if (root && versionIn(root) !== ROOT_VERSION) for (const slice in slices) outdated.add(slice);
  return { slices, outdated };
}

/** Nothing when the key store doesn't answer. */
async function withAllSecrets(slices: Slices): Promise<Slices | undefined> {
  try {
    const whole = Object.entries(slices).map(
      async ([slice, fields]) => [slice, await twice(() => withSecrets(slice, fields))] as const,
    );
    return Object.fromEntries(await Promise.all(whole));
  } catch (failure) {
    reportFailure(failure);
    return undefined;
  }
}

const withoutUser = (slices: Slices): Slices =>
  Object.fromEntries(Object.entries(slices).filter(([name]) => !USER_SLICES.includes(name)));

interface ReadRecords {
  readonly slices: Slices;
  /** Slices whose records are to be written anew, also when nothing changes. */
  readonly outdated: ReadonlySet<string>;
  /** False: the key store failed, so this launch goes without what is stored of the user. */
  readonly isUserRead: boolean;
}

/** The slices as the last run left them, as far as they fit the first state. */
export async function readRecords(first: Slices): Promise<ReadRecords> {
  const names = Object.keys(first);
  const texts = await twice(() => storage.read([ROOT_KEY, ...keysOf(names)]));
  const { slices, outdated } = slicesIn(texts, names);
  for (const [slice, fields] of Object.entries(slices))
    slices[slice] = usableFields(slice, fields, first[slice] ?? {});

  const whole = await withAllSecrets(slices);
  if (!whole) return { slices: withoutUser(slices), outdated, isUserRead: false };
  const { userSessionState: session } = whole;
  if (!session || 'access_token' in session) return { slices: whole, outdated, isUserRead: true };

  // Records that came from another device lack its key store: nobody is signed in then.
  await storage.update([], () => Object.fromEntries(keysOf(USER_SLICES).map((key) => [key, null])));
  return { slices: withoutUser(whole), outdated, isUserRead: true };
}
