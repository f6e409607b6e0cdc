/*
 * Builds the sections of add-ons that a menu item offers, in the state they have before the first
 * tap. Versions 2 and 3 look up one group at a time in the catalogue that the store holds, while
 * version 3.5 merges an item's own selections with a split catalogue passed in, and descends into
 * nested groups. Both ways sort modifier names such as "No" out of the add-ons, give each add-on
 * its starting state and finish in the same helper, which derives the total and the selected flag
 * from the data. Each way answers only for its own shape of catalogue.
 */
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import {
  selectDualPricePercentage,
  selectStoreV3Status,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { getStore } from '#/K3VBaseModule/Store/getStore';
import {
  boolValue,
  isEmpty,
  isNonEmptyString,
  isSameId,
  isSameString,
  safeArray,
} from '#/K3VBaseModule/Utils/Guards';
import type {
  AddOnCatalogue,
  AddOnGroup,
  AddOnGroupSection,
  AddOnOption,
  AddOnSelection,
  CatalogueAddOn,
  GroupSelection,
  SplitCatalogue,
} from '../../AddOnModels';
import {
  ADDON_POSITION,
  DEFAULT_CATEGORY_INDEX,
  DEFAULT_MODIFIER,
  HALF_AND_HALF,
  IGNORE_ADD_ON_NAME,
  PRESELECTED_ADDON,
} from '../../MenuConstants';
import type { ItemMap } from '../../MenuModels';
import { groupMaximum, isSplitCatalogue } from '../addOnCatalogue';
import { getDualPrice } from '../getDualPrice';
import {
  floorOf,
  getAddonsType,
  getAddonsTypeV3_5,
  isAddonNameExistInModifierList,
  isAddonPreselected,
  isRadio,
} from './addOnKinds';
import { updateAddonQuantityTotal } from './quantities';

const isIgnored = (name: string | Missing) => isSameString(name, IGNORE_ADD_ON_NAME.FREE);
const isModifier = ({ name }: CatalogueAddOn) =>
  isNonEmptyString(name) && isAddonNameExistInModifierList(name);

/** An add-on that stands for a menu item is offered only while that is sold. */
export const isValidConstructedAddonItem = (addOn: {
  readonly actualItemId?: LooseNumber | null;
  readonly name?: string;
  /**
   * Without this map, an add-on that has an actualItemId is not offered.
   */
  readonly menuItemsObject?: ItemMap | null;
  readonly isValidModifierName: boolean;
  readonly show_online?: unknown;
}): boolean =>
  isNonEmptyString(addOn.name) &&
  !addOn.isValidModifierName &&
  !isIgnored(addOn.name) &&
  boolValue(addOn.show_online) &&
  (isEmpty(addOn.actualItemId) || Boolean(addOn.menuItemsObject?.[String(addOn.actualItemId)]));

/** An add-on as it is before the first tap. */
function untouched(addOn: CatalogueAddOn, group: AddOnGroup, categoryIndex: number): AddOnOption {
  const isSelected = isAddonPreselected(addOn);
  // Quantity is set only on a preselected add-on, and position only in a half-and-half group,
  // where null means that no part has been chosen yet.
  return {
    ...addOn,
    categoryIndex,
    isSelected,
    modifier: DEFAULT_MODIFIER,
    ...(isSelected && { quantity: floorOf(addOn) }),
    ...(group.type === HALF_AND_HALF && {
      isHalfAndHalf: true,
      position: isSelected ? ADDON_POSITION.WHOLE : null,
    }),
  };
}

function sectionOf(
  group: AddOnGroup,
  data: readonly AddOnOption[],
  modifiers: readonly CatalogueAddOn[],
): AddOnGroupSection {
  // Total and flag come from the same data, so a preselected add-on makes its group count as
  // selected from the start.
  const addOnQuantityTotal = updateAddonQuantityTotal(data);
  return {
    ...group,
    modifierList: modifiers.filter(
      (one) => one === modifiers.find(({ name }) => name === one.name),
    ),
    modifier: DEFAULT_MODIFIER,
    data,
    addOnQuantityTotal,
    isAddOnCategoryGroupSelected: addOnQuantityTotal > 0,
  };
}

/** A coupon's free item may come with a fixed add-on. Of radio add-ons only one can be chosen. */
function withCouponAddOn(addOns: readonly CatalogueAddOn[], fixedId: LooseNumber | Missing) {
  // The search covers only the add-ons passed in, so a fixed add-on that isn't offered changes
  // nothing, and the catalogue's own preselections stand.
  const fixed = addOns.find(({ id }) => isSameId(id, fixedId));
  return addOns.map((addOn) => {
    if (addOn === fixed) return { ...addOn, preselected: PRESELECTED_ADDON.YES };
    return isRadio(fixed) && isRadio(addOn)
      ? { ...addOn, preselected: PRESELECTED_ADDON.NO }
      : addOn;
  });
}

/** Versions 2 and 3: one group of the catalogue that the store holds. */
export function constructAddOnCategoryObject(
  groupId: LooseNumber | Missing,
  position = DEFAULT_CATEGORY_INDEX,
): AddOnGroupSection | Missing {
  // An empty id gives null, and a group that can't be found gives undefined. Callers have to
  // expect both.
  if (isEmpty(groupId)) return null;
  const state = getStore().getState();
  const { menuAddOnGroupResponse: catalogue, menuItemsObject } = state.menuState;
  // A split catalogue keeps groups and add-ons apart, so the lookup below would not work on it;
  // constructMenuV3_5 reads that shape.
  if (!catalogue || isSplitCatalogue(catalogue)) return undefined;
  // The search goes by the group's own id, not by the key of the entry, and '1' finds 1.
  const entry = Object.values(catalogue).find((one) => isSameId(one?.category?.id, groupId));
  if (!entry) return undefined;

  const group = entry.category;
  const fraction = selectDualPricePercentage(state);
  const v3Status = selectStoreV3Status(state);
  const isOffered = (addOn: CatalogueAddOn) =>
    isValidConstructedAddonItem({
      ...addOn,
      menuItemsObject,
      isValidModifierName: isModifier(addOn),
      // These versions don't send what they hide.
      show_online: true,
    });

  const addOns = safeArray(entry.addon).filter(Boolean);
  // The type is settled before the coupon is applied, because withCouponAddOn must know which
  // add-ons are radio. A "tick" add-on in a version 2 group of 1 to 1 has become radio by then.
  const offered = addOns
    .filter(isOffered)
    .map((addOn) => ({ ...addOn, type: getAddonsType(addOn.type, group, v3Status) }));
  // The position is written to the add-ons only; sectionAt in sectionLists.ts adds it to the
  // section. The group's id is set after the spread, so it replaces any item_addon_cat that the
  // add-on brought along.
  const data = withCouponAddOn(offered, state.basketState.preSelectedAddonId).map((addOn) => ({
    ...untouched(addOn, group, position),
    item_addon_cat: group.id,
    dualPrice: getDualPrice(addOn.price, fraction),
  }));
  // Taken from the full list, since the offered add-ons have already lost their modifiers.
  const modifiers = addOns.filter((addOn) => isModifier(addOn) && !isIgnored(addOn.name));
  return sectionOf(group, data, modifiers);
}

interface Sources {
  readonly catalogue: SplitCatalogue;
  readonly menuItemsObject?: ItemMap | null;
}

/**
 * The links of the older versions are taken out, so the groups under an add-on come from
 * selections alone. Those are built at once, down to the deepest level.
 */
function optionV3_5(
  { next_move, next_moves, selections, ...addOn }: AddOnSelection,
  group: AddOnGroup,
  position: number,
  sources: Sources,
): AddOnOption {
  const { minimum, maximum, name } = group;
  // The add-on's own category id comes first; the group's id steps in only when that is null or
  // undefined.
  const id = addOn.item_addon_cat_id ?? group.id;
  return {
    ...untouched(addOn, group, position),
    categoryObj: { id, minimum, maximum, name },
    item_addon_cat: id,
    type: getAddonsTypeV3_5({ addonType: addOn.type, minimum, maximum }),
    ...(selections && { selections: sectionsV3_5(selections, sources) }),
  };
}

function sectionV3_5(entry: GroupSelection, position: number, sources: Sources) {
  const { catalogue, menuItemsObject } = sources;
  // The item's fields come last and override the catalogue: a maximum of '1' here beats a 0 there.
  // For a group that the catalogue lacks, the item's fields stand alone.
  const { next_move, next_moves, modifiers, ...fields } = {
    ...catalogue.category[String(entry.item_addon_cat_id)],
    ...entry,
  };
  // Converted before the add-ons are built, because their type is worked out from this maximum.
  const group = { ...fields, maximum: groupMaximum(fields.maximum) };
  // Hidden entries go before add-ons and modifiers are separated, so a hidden "No" is missing from
  // the modifier list as well.
  const addOns = safeArray(modifiers)
    .map((own) => ({ ...catalogue.addon[String(own?.item_addon_id)], ...own }))
    .filter(({ show_online }) => boolValue(show_online));
  const data = addOns
    .filter((addOn) =>
      isValidConstructedAddonItem({
        ...addOn,
        menuItemsObject,
        isValidModifierName: isModifier(addOn),
      }),
    )
    .map((addOn) => optionV3_5(addOn, group, position, sources));
  return { ...sectionOf(group, data, addOns.filter(isModifier)), categoryIndex: position };
}

function sectionsV3_5(entries: readonly GroupSelection[] | Missing, sources: Sources) {
  const sections: AddOnGroupSection[] = [];
  for (const entry of safeArray(entries).filter(Boolean)) {
    // The position is the number of sections kept so far, so a group that is left out causes no
    // gap in the indexes.
    const section = sectionV3_5(entry, sections.length, sources);
    // Only offered add-ons count here: a group that has nothing but modifiers is left out too.
    if (section.data.length > 0) sections.push(section);
  }
  return sections;
}

/** Version 3.5: an item's groups, each add-on with the groups under it. Empty ones are left out. */
export function constructMenuV3_5({
  selections,
  menuAddOnGroupResponse: catalogue,
  menuItemsObject,
}: {
  readonly selections?: readonly GroupSelection[] | null;
  readonly menuAddOnGroupResponse: AddOnCatalogue | Missing;
  readonly menuItemsObject?: ItemMap | null;
}): AddOnGroupSection[] {
  // A missing catalogue, or one in the shape of versions 2 and 3, gives an empty list.
  if (!catalogue || !isSplitCatalogue(catalogue)) return [];
  return sectionsV3_5(selections, { catalogue, menuItemsObject });
}
