/** The same numbers for the same seed. */
export function createRandom(seed: number) {
  let state = seed >>> 0;
  function next() {
    state = (state + 0x6d2b79f5) >>> 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  }
  const below = (count: number) => Math.floor(next() * count);
  return {
    below,
    seed: () => below(2 ** 31),
    happens: (chance: number) => next() < chance,
    /** One of them; nothing of an empty list. */
    pick: <Item>(items: readonly Item[]) => items[below(items.length)],
    /** One of them, the heavier the likelier. */
    draw<Item>(items: readonly Item[], weightOf: (item: Item) => number) {
      let left = next() * items.reduce((sum, item) => sum + weightOf(item), 0);
      return items.find((item) => {
        left -= weightOf(item);
        return left < 0;
      });
    },
  };
}

export type Random = ReturnType<typeof createRandom>;
