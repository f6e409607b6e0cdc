/*
 * Counts the add-ons chosen in a group and works out what a press on a quantity button changes.
 * The three sums share one helper and differ in which add-ons they take and in how one without a
 * quantity counts. The two functions for a press both start from the section as it was before, and
 * give back new values without changing it.
 */
import { ADD_BUTTON_CONSTANT } from '#/AppModules/BasketModule/BasketConstants';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { safeArray, safeIntValue } from '#/K3VBaseModule/Utils/Guards';
import type { AddOnGroup, AddOnGroupSection, AddOnOption } from '../../AddOnModels';
import { groupMaximum } from '../addOnCatalogue';
import { floorOf, isQuantityModifier, isRadio, type Limit } from './addOnKinds';

type Direction = keyof typeof ADD_BUTTON_CONSTANT;
type Section = AddOnGroupSection | Missing;

const quantityOf = ({ quantity }: AddOnOption) => safeIntValue(quantity);

const sumOf = (addOns: readonly AddOnOption[], count: (addOn: AddOnOption) => number) =>
  addOns.reduce((sum, addOn) => sum + count(addOn), 0);

/** How many are chosen; one that has no quantity yet counts with the one it will get. */
export const updateAddonQuantityTotal = (addOns: readonly AddOnOption[] | Missing): number =>
  sumOf(
    safeArray(addOns).filter(isQuantityModifier),
    (addOn) => quantityOf(addOn) || (isRadio(addOn) ? 1 : floorOf(addOn)),
  );

export const getCurrentAddonCategoryTotal = (section: Section): number =>
  sumOf(safeArray(section?.data).filter(isQuantityModifier), quantityOf);

export const getAddonItemsTotal = (section: Section): number =>
  sumOf(safeArray(section?.data), quantityOf);

/**
 * The add-on's own maximum wins; one that is missing or 0 leaves the group's limit to decide.
 */
export const calculateMaximumQuantity = (addOn: AddOnOption, group: AddOnGroup | Missing): number =>
  safeIntValue(addOn.maximum) || groupMaximum(group?.maximum);

/**
 * Both limits must exceed 1: with 3 for the add-on and 1 for the group there is no button, and a
 * missing limit hides it too.
 */
export const isShowingAddonQuantityButton = (
  maximum: Limit,
  group: AddOnGroup | Missing,
): boolean => Number(maximum) > 1 && Number(group?.maximum) > 1;

/** The group's add-ons after a press on the quantity button of one. */
export const constructAddOnsQuantity = (
  section: Section,
  pressed: AddOnOption,
  direction: Direction,
  quantity: number,
): AddOnOption[] =>
  safeArray(section?.data).map((addOn) => {
    if (addOn.id !== pressed.id) return addOn;
    const isMore = direction === ADD_BUTTON_CONSTANT.ADD;
    // The passed quantity is used only for ADD. The other direction takes one from the add-on's
    // own, so 3 becomes 2 whatever was passed.
    return { ...addOn, quantity: isMore ? quantity : quantityOf(addOn) - 1 };
  });

/** The total after that press, from the group as it was before. */
export function constructAddOnsQuantityTotal(section: Section, direction: Direction): number {
  if (!section?.data) return 0;
  // With quantities 2 and 1, ADD gives 4. A section that already holds the new quantity would
  // count the press twice.
  return direction === ADD_BUTTON_CONSTANT.ADD
    ? getAddonItemsTotal(section) + 1
    : section.addOnQuantityTotal - 1;
}
