import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { isArrayNonEmpty, safeIntValue } from '#/K3VBaseModule/Utils/Guards';
import type { AddOnGroupSection, AddOnOption, NestedAddonRecord } from '../../AddOnModels';
import { floorOf, isAddonPreselected, isNo, isRadio } from './addOnKinds';
import { updateAddonQuantityTotal } from './quantities';
import { constructCompleteV3MenuAddOns } from './sectionLists';
import { constructAddOnCategoryObject } from './sections';

type Sections = readonly AddOnGroupSection[];

/** Where in an item's tree of choices a list of groups hangs. */
export interface NestedPlace {
  readonly itemId: LooseNumber | undefined;
  readonly level: number;
  readonly parentId: string;
  readonly isV3_5Enabled?: boolean;
}

/** The groups that open under an add-on, as they are before the first tap. */
export const nestedGroupsOf = ({ selections, next_moves }: AddOnOption): Sections =>
  isArrayNonEmpty(selections) ? selections : constructCompleteV3MenuAddOns(next_moves);

export const nestedPath = (parentId: string, { item_addon_cat, id }: AddOnOption): string =>
  `${parentId}${item_addon_cat}-${id}#`;

export function createNestedRecord(
  addOn: AddOnOption,
  categoryIndex: number,
  { itemId, level, parentId, isV3_5Enabled }: NestedPlace,
): NestedAddonRecord {
  const { item_addon_cat, type, categoryObj } = addOn;
  const category = isV3_5Enabled ? categoryObj : constructAddOnCategoryObject(item_addon_cat);
  return {
    id: nestedPath(parentId, addOn),
    quantity: floorOf(addOn),
    itemId,
    level,
    parentId,
    isSelected: true,
    selectedAddonItem: addOn,
    item_addon_cat,
    type,
    categoryIndex,
    category: category ?? undefined,
  };
}

/** A record as one of the item's chosen add-ons, which are priced and sent. */
export function addOnOfRecord(record: NestedAddonRecord): AddOnOption {
  const { minimum, maximum, name, id } = record.category ?? {};
  return {
    ...record.selectedAddonItem,
    nestedId: record.id,
    isSelected: true,
    quantity: record.quantity,
    selAddon: record,
    category: { minimum, maximum, name, id },
  };
}

interface Reconciliation extends NestedPlace {
  readonly fetchedAddons: Sections;
  readonly catIndex: number;
  readonly addOnIndex: number;
  /** The stored record of that add-on. */
  readonly hasData?: NestedAddonRecord;
  readonly nestedAddons: readonly NestedAddonRecord[];
  /** The add-on under which the groups hang. */
  readonly itemDetail: AddOnOption;
}

interface Reconciled {
  readonly fetchedAddons: Sections;
  /** What the add-on adds to its section's total. */
  readonly totalQuantity: number;
  /** A record to store. */
  readonly nestedData?: NestedAddonRecord;
}

/**
 * Brings one add-on of freshly built groups in line with the stored choices. The list that is given
 * stays as it is: hand the one of the answer to the next call.
 */
export function handleNestedAddonSelected(request: Reconciliation): Reconciled {
  const { fetchedAddons, catIndex, addOnIndex, hasData: record } = request;
  const section = fetchedAddons[catIndex];
  const addOn = section?.data[addOnIndex];
  if (!section || !addOn) return { fetchedAddons, totalQuantity: 0 };

  const becomes = (next: AddOnOption): Reconciled => ({
    fetchedAddons: fetchedAddons.map((one) =>
      one === section ? { ...one, data: one.data.map((old) => (old === addOn ? next : old)) } : one,
    ),
    totalQuantity: next.isSelected ? safeIntValue(next.quantity) : 0,
  });
  if (record) {
    const { modifier, position } = record.selectedAddonItem ?? addOn;
    const quantity = record.quantity || floorOf(addOn);
    return becomes({ ...addOn, isSelected: record.isSelected, quantity, modifier, position });
  }

  const { parentId, nestedAddons, itemDetail } = request;
  const isStored = (one: AddOnOption) =>
    nestedAddons.some(({ id }) => id === nestedPath(parentId, one));
  // One that was given up has no record either: a radio add-on for any other, any other for a radio.
  const isReplaced = section.data.some(
    (other) => other !== addOn && (isRadio(addOn) || isRadio(other)) && isStored(other),
  );
  if (!isAddonPreselected(addOn) || isNo(itemDetail.modifier) || isReplaced)
    return becomes({ ...addOn, isSelected: false, quantity: undefined });
  if (isStored(addOn)) return { fetchedAddons, totalQuantity: 0 };
  const chosen = { ...addOn, isSelected: true, quantity: addOn.quantity || 1 };
  return { ...becomes(chosen), nestedData: createNestedRecord(chosen, catIndex, request) };
}

interface NestedGroupsRequest extends NestedPlace {
  /** As `nestedGroupsOf` builds them. */
  readonly built: Sections;
  readonly nestedAddons: readonly NestedAddonRecord[];
  /** The add-on under which the groups hang. */
  readonly itemDetail: AddOnOption;
}

/** The groups under an add-on with what is chosen in them, and the records that the store still lacks. */
export function nestedGroupsNow({ built, ...request }: NestedGroupsRequest) {
  const records = new Map(request.nestedAddons.map((record) => [record.id, record]));
  const missing: NestedAddonRecord[] = [];
  let fetchedAddons = built;
  built.forEach((group, catIndex) => {
    group.data.forEach((addOn, addOnIndex) => {
      const hasData = records.get(nestedPath(request.parentId, addOn));
      const place = { fetchedAddons, catIndex, addOnIndex, hasData };
      const answer = handleNestedAddonSelected({ ...request, ...place });
      fetchedAddons = answer.fetchedAddons;
      if (answer.nestedData) missing.push(answer.nestedData);
    });
  });
  const groups = fetchedAddons.map((group, categoryIndex) => {
    const addOnQuantityTotal = updateAddonQuantityTotal(group.data);
    const isAddOnCategoryGroupSelected = addOnQuantityTotal > 0;
    return { ...group, categoryIndex, addOnQuantityTotal, isAddOnCategoryGroupSelected };
  });
  return { groups, missing };
}
