/**
 * Sorts by several keys in turn, a later key deciding only where the earlier ones tie. The values
 * are first computed beside their items, then compared, and dropped again at the end.
 */
type Value = number | string | undefined;

export type OrderKey<Item> = readonly [read: (item: Item) => Value, direction: 'asc' | 'desc'];

/**
 * Infinity stands last in an ascending order but first in a descending one. NaN has to be replaced
 * because it is unequal even to itself, which would end the comparison before the later keys.
 */
const largestWhenMissing = (value: Value) =>
  value === undefined || Number.isNaN(value) ? Number.POSITIVE_INFINITY : value;

/** A sorted copy; each key is read once for each item, and equal items keep their order. */
export function orderBy<Item>(
  items: readonly Item[],
  keys: readonly OrderKey<Item>[],
): readonly Item[] {
  const signs = keys.map(([, direction]) => (direction === 'asc' ? 1 : -1));
  return items
    .map((item) => ({ item, values: keys.map(([read]) => largestWhenMissing(read(item))) }))
    .sort((one, other) => {
      for (let at = 0; at < signs.length; at++) {
        const first = one.values[at] ?? 0;
        const second = other.values[at] ?? 0;
        if (first !== second) return (first < second ? -1 : 1) * (signs[at] ?? 1);
      }
      return 0;
    })
    .map(({ item }) => item);
}
