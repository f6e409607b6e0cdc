/** The value of a name that stands in a query alone, without "=". */
export const NAME_ONLY = Symbol('name only');

export type Query = Readonly<
  Record<string, string | number | boolean | null | undefined | typeof NAME_ONLY>
>;

/** Commas and colons mean nothing special in a query, so lists and times stay readable. */
const encoded = (value: unknown) =>
  encodeURIComponent(String(value)).replace(/%2C|%3A/g, decodeURIComponent);

/** The fields in their order, encoded; those that hold null or nothing are left out. */
export const queryOf = (fields: object) =>
  Object.entries(fields)
    .filter(([, value]) => value !== null && value !== undefined)
    .map((pair) => (pair[1] === NAME_ONLY ? encoded(pair[0]) : pair.map(encoded).join('=')))
    .join('&');

/** Adds to the query that the address may have already. */
export function withQuery(address: string, fields: Query = {}) {
  const query = queryOf(fields);
  return query === '' ? address : `${address}${address.includes('?') ? '&' : '?'}${query}`;
}
