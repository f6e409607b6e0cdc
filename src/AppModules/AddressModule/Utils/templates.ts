import type { ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { isValidObject } from '#/K3VBaseModule/Utils/Guards';

/** A deep copy of records and lists; any other value as it is. */
export function cloneObject<Value>(value: Value): Value;
export function cloneObject(): ServerRecord;
export function cloneObject(value: unknown = {}): unknown {
  if (Array.isArray(value)) return value.map((entry) => copyOf(entry));
  if (!isValidObject(value)) return value;
  return Object.fromEntries(Object.entries(value).map(([key, held]) => [key, copyOf(held)]));
}

const copyOf = (value: unknown) => (value === undefined ? value : cloneObject(value));

/**
 * Fills the placeholders of a template in place, so hand it a copy. Tells by each text's path what
 * its last placeholder became.
 */
export function replaceAddressObj(
  template: object,
  values: ServerRecord,
  parent = '',
): Record<string, unknown> {
  const filled: Record<string, unknown> = {};
  for (const [key, held] of Object.entries(template)) {
    const path = parent ? `${parent}.${key}` : key;
    if (isValidObject(held)) Object.assign(filled, replaceAddressObj(held, values, path));
    if (typeof held !== 'string') continue;
    const text = held.replace(/\$\{(.*?)\}/g, (placeholder, name: string) => {
      filled[path] = values[name.trim()] || placeholder;
      return String(filled[path]);
    });
    Object.assign(template, { [key]: text });
  }
  return filled;
}
