import { shallowEqual } from 'react-redux';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { safeArray, safeIntValue } from '#/K3VBaseModule/Utils/Guards';
import type { AddOnGroupSection, AddOnOption } from '../../AddOnModels';
import {
  ADD_ON_TYPE,
  ADDON_POSITION,
  DEFAULT_MODIFIER,
  MODIFIER_ADD_ON,
} from '../../MenuConstants';
import {
  floorOf,
  isAddonPreselected,
  isMultiToRadioV3_5,
  isQuantityModifier,
  isRadio,
  type V3Status,
} from './addOnKinds';
import {
  checkQuantityModifier,
  checkSingleAddonV2menu,
  determineCategorySelection,
  isMixedMenu,
} from './groupRules';
import { getCurrentAddonCategoryTotal, updateAddonQuantityTotal } from './quantities';

interface Tap {
  /** The add-on whose new state is asked for. */
  readonly addon: AddOnOption;
  /** The one that was tapped. */
  readonly selectedAddon: AddOnOption;
  readonly addOnCategoryGroup: AddOnGroupSection;
  /** The modifier that is armed. */
  readonly modifierState: string;
  readonly isFromHalfAndHalf?: boolean;
  readonly halfAndHalfPosition?: string;
}

/** It comes with the dish, so the kitchen has to be told to leave it out. */
const isKept = (addOn: AddOnOption) => isAddonPreselected(addOn) && !isRadio(addOn);

function choiceAfter(tap: Tap, isTapped: boolean) {
  const { addon, addOnCategoryGroup: group, modifierState, isFromHalfAndHalf } = tap;
  const { isSelected = false, modifier } = addon;
  const takesOne =
    addon.type === ADD_ON_TYPE.MULTI && isMultiToRadioV3_5(group.minimum, group.maximum);
  if (takesOne || isRadio(addon)) return { isSelected: isTapped, modifier };
  if (!isTapped) return { isSelected, modifier };
  if (modifier === modifierState) return { isSelected: !isSelected, modifier: DEFAULT_MODIFIER };
  const keepsOwn = isKept(addon) && isFromHalfAndHalf;
  return { isSelected: true, modifier: keepsOwn ? modifier : modifierState };
}

function positionAfter({ addon, isFromHalfAndHalf, halfAndHalfPosition }: Tap, isChosen: boolean) {
  if (isFromHalfAndHalf) return halfAndHalfPosition;
  if (!isChosen) return isKept(addon) ? addon.position : null;
  return !addon.position && addon.isHalfAndHalf ? ADDON_POSITION.WHOLE : addon.position;
}

/** One add-on of a group after a tap on it, or on another one. */
export function handleSelectedAddOnState(tap: Tap): AddOnOption {
  const { addon, selectedAddon, addOnCategoryGroup, isFromHalfAndHalf = false } = tap;
  const isTapped = addon.id === selectedAddon.id;
  const { isSelected, modifier } = choiceAfter(tap, isTapped);
  const isChosen = isSelected || (isTapped && isFromHalfAndHalf);
  return {
    ...addon,
    isSelected: isChosen || isKept(addon),
    position: isTapped ? positionAfter(tap, isChosen) : addon.position,
    modifier: !isChosen && isKept(addon) ? MODIFIER_ADD_ON.NO : modifier,
    categoryIndex: addOnCategoryGroup.categoryIndex,
  };
}

export const handleMixedAddOn = (addOns: readonly AddOnOption[]): AddOnOption[] =>
  addOns.map((addOn) =>
    isRadio(addOn) ? addOn : { ...addOn, isSelected: false, modifier: DEFAULT_MODIFIER },
  );

/**
 * In a mixed group a radio add-on stands alone. Even the preselected ones go: marked "No" they would
 * still count, and the group's maximum would refuse the tap.
 */
export const filterMixedAddOns = (addOns: readonly AddOnOption[], tapped: AddOnOption) =>
  isRadio(addOns.find(({ id }) => id === tapped.id)) ? handleMixedAddOn(addOns) : addOns;

/** An add-on that the tap leaves alone stays the same record, so its row needn't draw again. */
const sameOr = (next: AddOnOption, old: AddOnOption | undefined) =>
  old && shallowEqual({ quantity: undefined, position: undefined, ...old }, next) ? old : next;

/** The section after a tap on a row, or on one of its halves. Ask `exceedsMaximum` before keeping it. */
export function tapAddOn(
  section: AddOnGroupSection,
  tapped: AddOnOption,
  v3Status: V3Status,
  position?: string,
): AddOnGroupSection {
  const isFromHalfAndHalf = position !== undefined;
  const states = section.data.map((addon) =>
    handleSelectedAddOnState({
      addon,
      selectedAddon: tapped,
      addOnCategoryGroup: section,
      modifierState: section.modifier,
      isFromHalfAndHalf,
      halfAndHalfPosition: position,
    }),
  );
  const quantityOf = (addOn: AddOnOption) => {
    if (!addOn.isSelected) return undefined;
    const keepsOwn = addOn.id !== tapped.id || isFromHalfAndHalf || isAddonPreselected(addOn);
    return (keepsOwn && safeIntValue(addOn.quantity)) || floorOf(addOn);
  };
  const data = (isMixedMenu(states) ? filterMixedAddOns(states, tapped) : states).map(
    (addOn, index) => sameOr({ ...addOn, quantity: quantityOf(addOn) }, section.data[index]),
  );
  const next = {
    ...section,
    data,
    modifier: DEFAULT_MODIFIER,
    addOnQuantityTotal: updateAddonQuantityTotal(data),
  };
  const isAddOnCategoryGroupSelected =
    checkSingleAddonV2menu(data, v3Status) ||
    data.some((addOn) => addOn.isSelected && isAddonPreselected(addOn)) ||
    determineCategorySelection(next, true, v3Status);
  return { ...next, isAddOnCategoryGroupSelected };
}

/** A maximum of 0 is none. */
export const exceedsMaximum = (section: AddOnGroupSection): boolean =>
  checkQuantityModifier(section.minimum, section.maximum) &&
  Number(section.maximum) > 0 &&
  getCurrentAddonCategoryTotal(section) > Number(section.maximum);

/** What is chosen in all sections; those marked "No" are among them. */
export const getUpdatedSelectedAddons = (
  sections: readonly AddOnGroupSection[] | Missing,
): AddOnOption[] => safeArray(sections).flatMap(({ data }) => data.filter(isQuantityModifier));
