/**
 * The fewest of these steps that still lead to the same end: larger and smaller parts are left out,
 * each for good if the end stays.
 */
export async function shorten<Step>(
  steps: readonly Step[],
  leadsThere: (fewer: readonly Step[]) => Promise<boolean>,
): Promise<readonly Step[]> {
  let left = steps;
  for (let size = Math.ceil(steps.length / 2); size >= 1; size = Math.floor(size / 2)) {
    for (let at = left.length - size; at > -size; at -= size) {
      const from = Math.max(at, 0);
      const fewer = [...left.slice(0, from), ...left.slice(at + size)];
      if (fewer.length < left.length && (await leadsThere(fewer))) left = fewer;
    }
  }
  return left;
}
