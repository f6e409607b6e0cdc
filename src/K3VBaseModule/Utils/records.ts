import type { ServerRecord } from '#/K3VBaseModule/Network/ServerModels';

/** Any object but a list; its fields can then be read, each as `unknown`. */
export const isRecord = (value: unknown): value is ServerRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** An empty record stands in for anything else. */
export const recordOf = (value: unknown): ServerRecord => (isRecord(value) ? value : {});

/** What lies at the end of a path of field names, or nothing. */
export const valueAt = (value: unknown, path: readonly string[]): unknown =>
  path.reduce((held, name) => (isRecord(held) ? held[name] : undefined), value);

/** Field by field, at any depth; a field without a value is as good as none, as after storage. */
export function isDeepEqual(first: unknown, second: unknown): boolean {
  if (first === second) return true;
  if (typeof first !== 'object' || typeof second !== 'object' || !first || !second) return false;
  const keys = Object.keys({ ...first, ...second });
  return keys.every((key) => isDeepEqual(Reflect.get(first, key), Reflect.get(second, key)));
}
