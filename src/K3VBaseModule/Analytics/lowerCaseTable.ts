type LowerCaseTable<Key extends string> = { readonly [Name in Key]: Lowercase<Name> };

/** A table whose values are its keys in lower case. */
export const lowerCaseTable = <const Key extends string>(
  keys: readonly Key[],
): LowerCaseTable<Key> =>
  Object.fromEntries(keys.map((key) => [key, key.toLowerCase()])) as LowerCaseTable<Key>;
