/*
 * Looks through the allergens of basket lines, once for alcohol and once for anything that calls
 * for a statement of age. The alcohol check wants one and the same allergen entry to be both
 * alcohol and contained, and it reads the line's own list only if the nested item has none.
 */
import { CONTAINS } from '#/AppModules/MenuModule/MenuConstants';
import { LEGAL_AGE_CUISINES } from '#/AppModules/QuickCheckoutModule/QuickCheckoutConstants';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { safeArray, safeStringValue } from '#/K3VBaseModule/Utils/Guards';
import { valueAt } from '#/K3VBaseModule/Utils/records';

/**
 * Any other level of containment does not count.
 */
const isContained = (allergen: unknown) => valueAt(allergen, ['levelOfContainment']) === CONTAINS;

const isAlcohol = (allergen: unknown) =>
  safeStringValue(valueAt(allergen, ['allergenType'])).toLowerCase() === LEGAL_AGE_CUISINES.ALCOHOL;

/** The lines may hold the menu's item. */
export const isItemsContainAlcohol = (lines: readonly object[] | Missing): boolean =>
  safeArray(lines).some((line) =>
    safeArray(valueAt(line, ['item', 'allergen']) ?? valueAt(line, ['allergen'])).some(
      (allergen) => isAlcohol(allergen) && isContained(allergen),
    ),
  );

/** The lines for which the customer has to say that he is of age. */
export const getLegalAgeItems = <Line extends object>(
  lines: readonly Line[] | Missing,
): readonly Line[] | undefined =>
  lines?.filter((line) => safeArray(valueAt(line, ['allergen'])).some(isContained));
