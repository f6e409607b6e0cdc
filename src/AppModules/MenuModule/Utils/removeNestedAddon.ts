import type { NestedAddonRecord } from '../AddOnModels';

/** Removes a choice and everything that was chosen under it. */
export function removeNestedAddon(
  addons: readonly NestedAddonRecord[],
  index: number,
): readonly NestedAddonRecord[] {
  const removed = addons[index];
  if (!removed) return addons;
  return addons.filter((one) => one !== removed && !one.parentId?.startsWith(removed.id));
}
