import { recordOf } from './records';

type Kind = 'string' | 'number' | 'boolean' | 'object' | 'function';

/** What each field holds, as `typeof` tells it; an object is never null. */
export type FieldKinds<Fields> = { readonly [Name in keyof Fields]-?: Kind };

const isUsable = (kinds: ReadonlyMap<string, unknown>, name: string, value: unknown) =>
  value !== null && typeof value === kinds.get(name);

const hasOnlyUsable = <Fields extends object>(
  fields: unknown,
  kinds: ReadonlyMap<string, unknown>,
): fields is Partial<Fields> =>
  Object.entries(recordOf(fields)).every(([name, value]) => isUsable(kinds, name, value));

/** What a server configures for a component, without the fields of a wrong kind: one of them could take the whole page down. */
export function fieldsOfKind<Fields extends object>(
  fieldKinds: FieldKinds<Fields>,
  given: unknown,
): Partial<Fields> {
  const kinds = new Map<string, unknown>(Object.entries(fieldKinds));
  const usable = Object.fromEntries(
    Object.entries(recordOf(given)).filter(([name, value]) => isUsable(kinds, name, value)),
  );
  return hasOnlyUsable<Fields>(usable, kinds) ? usable : {};
}
