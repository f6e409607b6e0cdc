import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { safeArray, safeIntValue } from '#/K3VBaseModule/Utils/Guards';
import type { AddOnCatalogue, AddOnLists, GroupedCatalogue, SplitCatalogue } from '../AddOnModels';
import { MAX_QUANTITY_MODIFIER } from '../MenuConstants';

/** A group's maximum as a whole number; without a usable one there is as good as none. */
export const groupMaximum = (maximum: LooseNumber | Missing): number =>
  safeIntValue(maximum) || MAX_QUANTITY_MODIFIER;

const byId = <Row extends { readonly id?: LooseNumber }>(rows: readonly Row[]) =>
  Object.fromEntries(rows.map((row) => [String(row.id), row]));

export const isAddOnLists = (content: object): content is AddOnLists =>
  'categories' in content &&
  Array.isArray(content.categories) &&
  'addons' in content &&
  Array.isArray(content.addons);

/** Tells menu version 3.5 from the others, whose keys are the ids of groups. */
export const isSplitCatalogue = (catalogue: AddOnCatalogue): catalogue is SplitCatalogue =>
  'category' in catalogue && 'addon' in catalogue;

/** Each group with its add-ons, in the order in which it names them. */
export function transformAddonDataForV3(lists: AddOnLists | Missing): GroupedCatalogue {
  const addOns = byId(lists?.addons ?? []);
  const groups = (lists?.categories ?? []).map((group) => {
    const category = { ...group, maximum: groupMaximum(group.maximum) };
    const addon = safeArray(group.next_moves).flatMap((id) => addOns[id] ?? []);
    return [String(group.id), { category, addon }] as const;
  });
  return Object.fromEntries(groups);
}

export const splitCatalogue = ({ categories, addons }: AddOnLists): SplitCatalogue => ({
  category: byId(categories),
  addon: byId(addons),
});
