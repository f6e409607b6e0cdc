import { secrets } from '#/platform/secrets';
import { type Fields, SECRET_FIELDS, type SliceName } from './PersistedSlices';

type Path = readonly string[];

const isFields = (value: unknown): value is Fields => typeof value === 'object' && value !== null;
const keyOf = (slice: string, path: Path) => [slice, ...path].join('.');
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
    (open, path) => (valueAt(open, path) === undefined ? open : withValueAt(open, path, undefined)),
    fields,
  );

export async function storeSecrets(slice: string, fields: Fields) {
  for (const path of pathsOf(slice)) {
    const value = valueAt(fields, path);
    const isText = typeof value === 'string' && value !== '';
    await (isText ? secrets?.set(keyOf(slice, path), value) : secrets?.remove(keyOf(slice, path)));
  }
}

/** Puts the key store's texts back; a record from before they lay there still has its own. */
export async function withSecrets(slice: string, fields: Fields): Promise<Fields> {
  let whole = fields;
  for (const path of pathsOf(slice)) {
    const text = await secrets?.get(keyOf(slice, path));
    if (typeof text === 'string' && valueAt(whole, path) === undefined)
      whole = withValueAt(whole, path, text);
  }
  return whole;
}
