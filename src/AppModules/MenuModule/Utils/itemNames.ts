import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { plainFigure } from '#/K3VBaseModule/Utils/Formatting';
import {
  isSameString,
  isValidElement,
  isValidString,
  safeArray,
  safeIntValue,
} from '#/K3VBaseModule/Utils/Guards';
import { nameAsOrdered } from '#/K3VBaseModule/Utils/Orders';
import type { AddOnOption } from '../AddOnModels';

export function getName(name: Text, secondLanguageName?: Text): string | undefined {
  return isValidString(name) && isValidString(secondLanguageName)
    ? `${name.trim()} ${secondLanguageName}`
    : name?.trim();
}

/** What was typed, without its leading blanks; nothing for an empty text. */
export const removingUnWantedSpace = (text: LooseNumber | Missing = ''): string | undefined =>
  isValidString(text) ? String(text).replace(/^ +/, '') : undefined;

export const getItemQuantityText = (quantity: LooseNumber | Missing): string =>
  isValidElement(quantity) ? `${plainFigure(quantity)}x ` : '';

export const convertItemsNameArrayToString = (
  items: readonly { readonly name?: string }[] | Missing = [],
): string =>
  safeArray(items)
    .map(({ name }) => name)
    .join(',');

/** Despite its name, true when the two differ: the subcategory then gets a title of its own. */
export const isCategorySameAsSubCategory = (category: Text, subcategory: Text): boolean =>
  isValidString(category) && isValidString(subcategory) && !isSameString(category, subcategory);

function describeAddOn({ name, second_language_name, quantity, modifier }: AddOnOption): string {
  const count = safeIntValue(quantity) > 1 ? getItemQuantityText(quantity) : '';
  return count + nameAsOrdered({ name: getName(name, second_language_name), modifier });
}

/** The add-ons of a line that was ordered before: "2x Cheese, No Onion". */
export const getReOrderAddOns = (
  line: { readonly addons?: readonly AddOnOption[] | null } | Missing,
): string =>
  safeArray(line?.addons)
    .filter(({ name }) => isValidString(name))
    .map(describeAddOn)
    .join(', ');
