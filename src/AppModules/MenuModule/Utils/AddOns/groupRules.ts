import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isNonEmptyString, isValidElement, safeArray } from '#/K3VBaseModule/Utils/Guards';
import type { AddOnGroupSection, AddOnOption } from '../../AddOnModels';
import { isRadio, isV3, type Limit, type V3Status } from './addOnKinds';

type AddOns = readonly AddOnOption[] | Missing;

export const isMixedMenu = (addOns: AddOns): boolean =>
  safeArray(addOns).some(({ type }) => isNonEmptyString(type) && type !== addOns?.[0]?.type);

/** Whether one of them is a radio add-on. */
export const checkAddonsType = (addOns?: AddOns): boolean => safeArray(addOns).some(isRadio);

/** Outside version 3 a group with a radio add-on takes exactly one, whatever its limits say. */
export const checkSingleAddonV2menu = (addOns: AddOns, v3Status: V3Status): boolean =>
  !isV3(v3Status) && checkAddonsType(addOns);

export const isRadioAddonAvailable = (section: AddOnGroupSection | Missing): boolean =>
  checkAddonsType(section?.data);

/** Whether a group without limits must be chosen. */
export const isMandatoryAddOn = isRadioAddonAvailable;

export const checkValidMinAndMax = (minimum: Limit, maximum: Limit): boolean =>
  isValidElement(minimum) && isValidElement(maximum);

/** Whether a group has limits: 0 and 0 are none. */
export const checkQuantityModifier = (minimum: Limit, maximum: Limit): boolean =>
  checkValidMinAndMax(minimum, maximum) && !(Number(minimum) === 0 && Number(maximum) === 0);

export const checkMinAndMaxEqual = (minimum: Limit, maximum: Limit): boolean =>
  checkQuantityModifier(minimum, maximum) && Number(minimum) === Number(maximum);

export const checkIsOptionalLabel = (minimum: Limit): boolean =>
  isValidElement(minimum) && Number(minimum) === 0;

export const checkIsRequiredLabel = (minimum: Limit): boolean => Number(minimum) > 0;

/** Whether a group demands a choice. */
export const isRequired = (section: AddOnGroupSection): boolean =>
  checkQuantityModifier(section.minimum, section.maximum)
    ? Number(section.minimum) !== 0
    : isRadioAddonAvailable(section);

/** Whether the minimum is reached; an optional group has none to reach. */
export const handleShowCategoryGroup = (total: number | Missing, minimum: Limit): boolean =>
  Number(minimum) !== 0 && (total ?? 0) >= Number(minimum);

/** Whether the group counts as chosen. */
export function determineCategorySelection(
  section: AddOnGroupSection,
  isJustTapped: boolean,
  v3Status: V3Status,
): boolean {
  const { data, minimum, maximum, addOnQuantityTotal, isAddOnCategoryGroupSelected } = section;
  if (isMixedMenu(data)) return data.some(({ isSelected }) => isSelected);
  if (checkSingleAddonV2menu(data, v3Status)) return isAddOnCategoryGroupSelected;
  return checkQuantityModifier(minimum, maximum)
    ? handleShowCategoryGroup(addOnQuantityTotal, minimum)
    : isJustTapped || isAddOnCategoryGroupSelected;
}
