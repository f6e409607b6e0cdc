import { isRecord, valueAt } from '#/K3VBaseModule/Utils/records';
import { reportFailure } from '#/platform/services/reportFailure';
import { secrets } from '#/platform/storage/secrets';
import { type Fields, SECRET_FIELDS, type SliceName } from './PersistedSlices';
import { parse } from './records';

type Path = readonly string[];

const isSecret = (value: unknown) =>
  (typeof value === 'string' || Array.isArray(value)) && value.length > 0;
const pathsOf = (slice: string) => (secrets ? (SECRET_FIELDS[slice as SliceName] ?? []) : []);

function withValueAt(fields: Fields, [first = '', ...rest]: Path, value: unknown): Fields {
  if (rest.length === 0) return { ...fields, [first]: value };
  const below = fields[first];
  return isRecord(below) ? { ...fields, [first]: withValueAt(below, rest, value) } : fields;
}

export const SECRET_SLICES = Object.keys(SECRET_FIELDS);

export const hasSecrets = (slice: string) => pathsOf(slice).length > 0;

/** The slice as it may lie in a readable record. */
export const withoutSecrets = (slice: string, fields: Fields): Fields =>
  pathsOf(slice).reduce(
    (open, path) => (isSecret(valueAt(open, path)) ? withValueAt(open, path, undefined) : open),
    fields,
  );

/** The key store is slow to open: it gets one text a slice. */
export async function storeSecrets(slice: string, fields: Fields) {
  if (!secrets || !hasSecrets(slice)) return;
  const held = pathsOf(slice)
    .map((path) => [path.join('.'), valueAt(fields, path)] as const)
    .filter(([, value]) => isSecret(value));
  await (held.length > 0
    ? secrets.set(slice, JSON.stringify(Object.fromEntries(held)))
    : // A record that holds none asks for none, so a sign-out counts even when this fails.
      secrets.remove(slice).catch(reportFailure));
}

/**
 * Puts the key store's texts back; a record from before they lay there still has its own. Fails when
 * the key store does: that is not the same as finding nothing.
 */
export async function withSecrets(slice: string, fields: Fields): Promise<Fields> {
  const held = hasSecrets(slice) ? parse(await secrets?.get(slice)) : undefined;
  return pathsOf(slice).reduce((whole, path) => {
    const value = held?.[path.join('.')];
    const isMissing = isSecret(value) && valueAt(whole, path) === undefined;
    return isMissing ? withValueAt(whole, path, value) : whole;
  }, fields);
}
