import { isRecord } from '#/K3VBaseModule/Utils/records';
import { FIELD_KINDS, type Kind } from './fieldKinds';
import type { Fields } from './PersistedSlices';

const KINDS: Readonly<Record<string, Readonly<Record<string, Kind | undefined>> | undefined>> =
  FIELD_KINDS;

const isPlain = (value: unknown) => value === null || typeof value !== 'object';
const isPresent = (value: unknown) => value !== null;

/** The server wraps its lists, as in `{ data: [...] }`; whoever walks one expects no gaps. */
function withoutGaps(record: Fields): Fields {
  const lists = Object.entries(record).flatMap(([name, held]) =>
    Array.isArray(held) && held.includes(null) ? [[name, held.filter(isPresent)]] : [],
  );
  return lists.length > 0 ? { ...record, ...Object.fromEntries(lists) } : record;
}

/** The value as far as it is of this kind; nothing when it is of another. */
function asKind(kind: Kind, value: unknown): unknown {
  if (kind === 'any') return value;
  if (typeof value === 'string')
    return kind === 'text' || kind === 'recordOrText' ? value : undefined;
  if (kind === 'text') return undefined;
  if (kind === 'rows') return Array.isArray(value) ? value.filter(isRecord) : undefined;
  if (kind === 'values') return Array.isArray(value) ? value.filter(isPlain) : undefined;
  return isRecord(value) ? withoutGaps(value) : undefined;
}

function usable(value: unknown, first: unknown, kind: Kind | undefined) {
  if (kind && value === null) return Array.isArray(first) ? undefined : null;
  if (kind) return asKind(kind, value);
  if (isPlain(first)) return isPlain(value) ? value : undefined;
  return asKind(Array.isArray(first) ? 'rows' : 'record', value);
}

/** Drops what a field's type doesn't allow, so that the field starts afresh and breaks no screen. */
export const usableFields = (slice: string, stored: Fields, first: Fields): Fields =>
  Object.fromEntries(
    Object.entries(stored)
      .map(([name, value]) => [name, usable(value, first[name], KINDS[slice]?.[name])])
      .filter(([, value]) => value !== undefined),
  );
