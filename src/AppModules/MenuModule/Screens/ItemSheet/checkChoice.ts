import { LOCALIZATION_STRINGS as texts } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { isValidArray } from '#/K3VBaseModule/Utils/Guards';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import type { AddOnOption } from '../../AddOnModels';
import { showSheetWarning } from '../../Components/ItemSheet/showSheetWarning';
import { CONTAINS } from '../../MenuConstants';
import type { V3Status } from '../../Utils/AddOns/addOnKinds';
import { checkQuantityModifier, checkSingleAddonV2menu } from '../../Utils/AddOns/groupRules';
import {
  checkChildAddonsSelected,
  getRemainingAddonsCount,
  getUnselectedAddonIndex,
} from '../../Utils/AddOns/validation';
import type { Sections } from './addOnSections';

/** The place of the first group that keeps the dish out of the basket, after saying what it lacks. */
export function findLack(sections: Sections, v3Status: V3Status): number | undefined {
  const index = getUnselectedAddonIndex(sections, v3Status);
  const section = sections[index ?? -1];
  if (!section) return undefined;
  const { data, minimum, maximum, addOnQuantityTotal } = section;
  if (checkSingleAddonV2menu(data, v3Status)) {
    showSheetWarning(texts.formatString(texts.MINIMUM_VALID_SINGLE_ADDON, 1));
  } else if (checkQuantityModifier(minimum, maximum)) {
    const lack = getRemainingAddonsCount(minimum, addOnQuantityTotal, data, v3Status);
    // Nothing is lacking: there are too many.
    showSheetWarning(
      lack.validationMessage
        ? texts.formatString(lack.validationMessage, lack.remainingAddonsCount)
        : texts.formatString(texts.MAXIMUM_VALID_ADDONS, Number(maximum)),
    );
  }
  return index;
}

const pathOf = ({ nestedId, id }: AddOnOption) => nestedId ?? `${id}#`;

/** As `findLack`, for the groups under chosen add-ons: the place of the group that holds them. */
export function findNestedLack(
  sections: Sections,
  chosen: readonly AddOnOption[],
  v3Status: V3Status,
): number | undefined {
  const lacking = chosen.find((parent) => {
    const children = chosen.filter(({ selAddon }) => selAddon?.parentId === pathOf(parent));
    return checkChildAddonsSelected(children, parent, undefined, v3Status);
  });
  if (!lacking) return undefined;
  return sections.findIndex(({ data }) =>
    data.some((option) => option.isSelected && pathOf(lacking).startsWith(pathOf(option))),
  );
}

function readList(allergens: unknown): unknown {
  if (typeof allergens !== 'string') return allergens;
  try {
    return JSON.parse(allergens);
  } catch {
    return undefined;
  }
}

/** Whether the buyer is asked for their age. What can't be read asks nothing. */
export function isAgeRestricted(allergens: unknown): boolean {
  const list = readList(allergens);
  return (
    isValidArray(list) && list.some((one) => valueAt(one, ['levelOfContainment']) === CONTAINS)
  );
}
