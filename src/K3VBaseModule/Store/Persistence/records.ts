import { isRecord } from '#/K3VBaseModule/Utils/records';
import { reportFailure } from '#/platform/services/reportFailure';
import { type Fields, isInRoot, isNeverStored, OWN_RECORDS } from './PersistedSlices';

/** Holds the root record's version; each of its slices is a text of its own. */
export const ROOT_KEY = 'root';
export const rootKeyOf = (slice: string) => `${ROOT_KEY}:${slice}`;

/** One stored text of a slice. */
export interface StoredRecord {
  readonly key: string;
  /** Only a slice's own record has one. */
  readonly version?: number;
  readonly holds: (field: string) => boolean;
}

/** Where a slice is stored: in the root record, in its own, in both (in this order) or nowhere. */
export function recordsOf(slice: string): readonly StoredRecord[] {
  const isStored = (field: string) => !isNeverStored(slice, field);
  const own = OWN_RECORDS.filter((record) => record.slice === slice).map((record) => ({
    key: `persist:${record.name}`,
    version: record.version,
    holds: (field: string) => record.holds(field) && isStored(field),
  }));
  return isInRoot(slice) ? [{ key: rootKeyOf(slice), holds: isStored }, ...own] : own;
}

/** A damaged text costs only what it held: everything else still comes back. */
export function parse(text: string | null | undefined): Fields | undefined {
  if (!text) return undefined;
  try {
    const value: unknown = JSON.parse(text);
    return isRecord(value) ? value : undefined;
  } catch (failure) {
    reportFailure(failure);
    return undefined;
  }
}

export function fieldsIn({ version }: StoredRecord, parsed: Fields | undefined) {
  const fields = version === undefined ? parsed : parsed?.fields;
  return isRecord(fields) ? fields : undefined;
}

export const pick = (fields: Fields, isWanted: (field: string) => boolean): Fields =>
  Object.fromEntries(Object.entries(fields).filter(([name]) => isWanted(name)));

export function textOf({ version, holds }: StoredRecord, all: Fields) {
  const fields = pick(all, holds);
  return JSON.stringify(version === undefined ? fields : { version, fields });
}
