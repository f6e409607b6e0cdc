import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isNonEmptyString, isSameId, safeArray } from '#/K3VBaseModule/Utils/Guards';
import type { AddOnGroup, AddOnGroupSection, AddOnOption } from '../../AddOnModels';
import { isGroupLink, isQuantityModifier, isRadio } from './addOnKinds';
import { updateAddonQuantityTotal } from './quantities';
import { constructAddOnCategoryObject } from './sections';

type Sections = readonly AddOnGroupSection[];
type GroupId = LooseNumber | Missing;

/** By group: the groups that the last choice in it has added. */
type AddedGroups = Readonly<Record<string, readonly LooseNumber[] | undefined>>;

function sectionAt(groupId: GroupId, categoryIndex: number): AddOnGroupSection | undefined {
  const section = constructAddOnCategoryObject(groupId, categoryIndex);
  return section ? { ...section, categoryIndex } : undefined;
}

export const isAddonGroupAvailable = (groupId: GroupId, sections: Sections): boolean =>
  sections.some(({ id }) => isSameId(id, groupId));

export function extractAddOnCategoryGroup<Group extends AddOnGroup>(
  groupId: GroupId,
  groups: readonly Group[] | Missing,
): Group | undefined {
  const group = isNonEmptyString(groupId) && groups?.find(({ id }) => isSameId(id, groupId));
  return group ? { ...group } : undefined;
}

// Version 2: a chain, in which a radio add-on may turn off to a group of its own.

export const isAddonListContainNextMove = (addOns: readonly AddOnOption[]): boolean =>
  addOns.some(({ next_move }) => isGroupLink(next_move));

/** Whether choosing the add-on leads elsewhere than its group does. */
export const isCurrentSelectedAddonHasNextMove = (
  addOn: AddOnOption | Missing,
  group: AddOnGroup,
): boolean =>
  isRadio(addOn) && isGroupLink(addOn?.next_move) && !isSameId(addOn.next_move, group.next_move);

export const isLastSelectedAddonHasNextMove = (section: AddOnGroupSection): boolean =>
  section.isAddOnCategoryGroupSelected &&
  isCurrentSelectedAddonHasNextMove(section.data.find(isQuantityModifier), section);

/** False while the way on hangs on a choice that hasn't been made. */
const canAllowForNextMove = ({ data }: AddOnGroupSection) =>
  data.some(isQuantityModifier) || !isAddonListContainNextMove(data.filter(isRadio));

const groupAfter = (group: AddOnGroup, chosen: AddOnOption | Missing): GroupId =>
  isCurrentSelectedAddonHasNextMove(chosen, group) ? chosen?.next_move : group.next_move;

/** The group as it is offered now, with what was chosen in it: "No Onion" outlives another crust. */
function withChoices(section: AddOnGroupSection, before: AddOnGroupSection): AddOnGroupSection {
  const data = section.data.map((addOn) => {
    const old = before.data.find(({ id }) => isSameId(id, addOn.id));
    if (!old) return addOn;
    const { isSelected, quantity, modifier, position } = old;
    return { ...addOn, isSelected, quantity, modifier, position };
  });
  const addOnQuantityTotal = updateAddonQuantityTotal(data);
  const isAddOnCategoryGroupSelected = addOnQuantityTotal > 0;
  const { modifier } = before;
  return { ...section, data, modifier, addOnQuantityTotal, isAddOnCategoryGroupSelected };
}

/**
 * The sections up to `from`, and behind them the chain as far as it is known. Its groups are built
 * anew; what was chosen in one of the sections, or in one that had `left` them, comes back with it.
 */
export function constructCompleteMenuAddOns(
  startId: GroupId,
  sections: Sections = [],
  from: number | Missing = -1,
  left: Sections = [],
): Sections {
  const earlier = [...sections, ...left];
  const chain = sections.slice(0, Math.max(0, (from ?? -1) + 1));
  let next = startId;
  while (isGroupLink(next) && !isAddonGroupAvailable(next, chain)) {
    const built = sectionAt(next, chain.length);
    if (!built) break;
    const before = earlier.find(({ id }) => isSameId(id, built.id));
    const section = before ? withChoices(built, before) : built;
    chain.push(section);
    if (!canAllowForNextMove(section)) break;
    next = groupAfter(section, section.data.filter(isRadio).find(isQuantityModifier));
  }
  return chain;
}

// Version 3: a list.

/** Without the groups that a choice has added, and those that they added in turn. */
export function removePrevV3Addons(
  sections: Sections,
  groupIds: readonly LooseNumber[],
  added: AddedGroups,
): Sections {
  const removed = new Set(groupIds.map(String));
  for (const id of removed) for (const next of added[id] ?? []) removed.add(String(next));
  return renumbered(sections.filter(({ id }) => !removed.has(String(id))));
}

const renumbered = (sections: Sections): Sections =>
  sections.map((section, categoryIndex) =>
    section.categoryIndex === categoryIndex
      ? section
      : { ...section, categoryIndex, data: section.data.map((one) => ({ ...one, categoryIndex })) },
  );

/** Places the groups from the position on. The list ends at one that the catalogue lacks. */
export function constructCompleteV3MenuAddOns(
  groupIds?: readonly LooseNumber[] | null,
  sections: Sections = [],
  position = 0,
  tapped: AddOnOption = {},
  added: AddedGroups = {},
): Sections {
  const ids = safeArray(groupIds);
  if (ids.length === 0) return sections;
  const earlier = added[String(tapped.item_addon_cat)] ?? [];
  const kept = isAddonGroupAvailable(earlier[0], sections)
    ? removePrevV3Addons(sections, earlier, added)
    : sections;
  if (position < kept.length && isAddonGroupAvailable(ids[0], kept)) return kept;

  const built: AddOnGroupSection[] = [];
  for (const id of ids) {
    const section = sectionAt(id, position + built.length);
    if (!section) break;
    built.push(section);
  }
  return renumbered([...kept.slice(0, position), ...built, ...kept.slice(position)]);
}

/** The sections after a tap. Those that stay behind the tapped one keep what was chosen in them. */
export function getUpdatedMenuAddonCategories(
  section: AddOnGroupSection,
  _selectedAddOns: readonly AddOnOption[],
  tapped: AddOnOption,
  sections: Sections,
  isV3Menu = false,
  added: AddedGroups = {},
  left: Sections = [],
): Sections {
  const at = section.categoryIndex ?? 0;
  if (isV3Menu)
    return constructCompleteV3MenuAddOns(tapped.next_moves, sections, at + 1, tapped, added);
  const next = groupAfter(section, tapped);
  return isSameId(sections[at + 1]?.id, next)
    ? sections
    : constructCompleteMenuAddOns(next, sections, at, left);
}
