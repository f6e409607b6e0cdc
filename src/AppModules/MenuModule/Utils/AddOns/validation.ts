import { LOCALIZATION_STRINGS as texts } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { BannerHost } from '#/K3VBaseModule/Messages/banners';
import { forceErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isSameId, safeArray, safeIntValue } from '#/K3VBaseModule/Utils/Guards';
import type { AddOnGroupSection, AddOnOption } from '../../AddOnModels';
import { isNo, type Limit, type V3Status } from './addOnKinds';
import { checkSingleAddonV2menu, isMandatoryAddOn } from './groupRules';
import { nestedGroupsOf } from './nestedAddOns';
import { updateAddonQuantityTotal } from './quantities';

const NOTHING_TO_CHECK = -1;

const hasLimits = ({ minimum, maximum }: AddOnGroupSection) =>
  safeIntValue(minimum) !== 0 || safeIntValue(maximum) !== 0;

function breaksLimits({ minimum, maximum, addOnQuantityTotal: total }: AddOnGroupSection) {
  return total < safeIntValue(minimum) || total > (safeIntValue(maximum) || Infinity);
}

/** The place of the first group that keeps the item out of the basket. */
export const getUnselectedAddonIndex = (
  sections: readonly AddOnGroupSection[] | Missing,
  v3Status: V3Status,
): number | undefined =>
  safeArray(sections).find((section) =>
    hasLimits(section) && !checkSingleAddonV2menu(section.data, v3Status)
      ? breaksLimits(section)
      : isMandatoryAddOn(section) && !section.isAddOnCategoryGroupSelected,
  )?.categoryIndex;

/** How many are still to be chosen, and the text that takes that number. */
export function getRemainingAddonsCount(
  minimum: Limit,
  total = 0,
  addOns?: readonly AddOnOption[],
  v3Status?: V3Status,
) {
  const least = safeIntValue(minimum);
  const takesOne = least > 1 && checkSingleAddonV2menu(addOns, v3Status);
  const count = takesOne ? 1 : Math.max(0, least - total);
  const message = count === 1 ? texts.MINIMUM_VALID_SINGLE_ADDON : texts.MINIMUM_VALID_ADDONS;
  return { validationMessage: count > 0 ? message : '', remainingAddonsCount: count };
}

/** Says how many a group lacks, if any. Despite its name, `remaining` is how many are chosen. */
export function showAddonErrorMessage(
  { category, remaining }: { readonly category: AddOnGroupSection; readonly remaining: number },
  host: BannerHost | Missing,
  v3Status: V3Status,
): boolean {
  if (remaining === NOTHING_TO_CHECK) return false;
  const lack = getRemainingAddonsCount(category.minimum, remaining, category.data, v3Status);
  if (!lack.validationMessage) return false;
  const text = texts.formatString(lack.validationMessage, lack.remainingAddonsCount);
  // Forced: held back as a repeat, it would leave a refused press without an answer.
  forceErrorMessage(text, { host });
  return true;
}

/** The first group under an add-on that its preselected add-ons alone don't satisfy. */
export function getUnselectedParentAddons(selectedAddon: AddOnOption) {
  const category = nestedGroupsOf(selectedAddon).find((group) =>
    hasLimits(group) ? breaksLimits(group) : isMandatoryAddOn(group),
  );
  return category ? { selectedAddon, category } : {};
}

/** True, after a warning, when too little is chosen in one of the groups under the parent. */
export function checkChildAddonsSelected(
  children: readonly AddOnOption[],
  parent: AddOnOption,
  host: BannerHost | Missing,
  v3Status: V3Status,
): boolean {
  // What is left out has nothing to choose for.
  if (isNo(parent.modifier)) return false;
  return nestedGroupsOf(parent).some((category) => {
    const chosen = children.filter((child) =>
      category.data.some(
        ({ id, item_addon_cat }) =>
          id === child.id && isSameId(item_addon_cat, child.item_addon_cat),
      ),
    );
    const remaining = updateAddonQuantityTotal(chosen);
    return showAddonErrorMessage({ category, remaining }, host, v3Status);
  });
}
