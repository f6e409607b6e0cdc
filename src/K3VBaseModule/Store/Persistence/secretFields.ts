import { reportFailure } from '#/platform/services/reportFailure';
import { secrets } from '#/platform/storage/secrets';
import { type Fields, SECRET_FIELDS, type SliceName } from './PersistedSlices';

type Path = readonly string[];

const isFields = (value: unknown): value is Fields => typeof value === 'object' && value !== null;
const isSecret = (value: unknown): value is string => typeof value === 'string' && value !== '';
const pathsOf = (slice: string) => (secrets ? (SECRET_FIELDS[slice as SliceName] ?? []) : []);

function valueAt(fields: Fields, [first = '', ...rest]: Path): unknown {
  const value = fields[first];
  if (rest.length === 0) return value;
  return isFields(value) ? valueAt(value, rest) : undefined;
}

function withValueAt(fields: Fields, [first = '', ...rest]: Path, value: unknown): Fields {
  if (rest.length === 0) return { ...fields, [first]: value };
  const below = fields[first];
  return isFields(below) ? { ...fields, [first]: withValueAt(below, rest, value) } : fields;
}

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
    : secrets.remove(slice));
}

async function readSecrets(slice: string): Promise<Fields> {
  try {
    const text = hasSecrets(slice) ? await secrets?.get(slice) : null;
    return text ? JSON.parse(text) : {};
  } catch (failure) {
    reportFailure(failure);
    return {};
  }
}

/** Puts the key store's texts back; a record from before they lay there still has its own. */
export async function withSecrets(slice: string, fields: Fields): Promise<Fields> {
  const held = await readSecrets(slice);
  return pathsOf(slice).reduce((whole, path) => {
    const value = held[path.join('.')];
    const isMissing = isSecret(value) && valueAt(whole, path) === undefined;
    return isMissing ? withValueAt(whole, path, value) : whole;
  }, fields);
}
