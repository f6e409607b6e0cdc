import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isArrayNonEmpty, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { valueAt } from '#/K3VBaseModule/Utils/records';

/** A record of the elements by one of their fields; of two with the same value the later one. */
export function convertArrayToObject<Element extends object>(
  list: readonly Element[] | Missing,
  field = 'id',
): Readonly<Partial<Record<string, Element>>> | undefined {
  if (!isArrayNonEmpty(list)) return undefined;
  return Object.fromEntries(
    list
      .filter((element) => isValidString(valueAt(element, [field])))
      .map((element) => [String(valueAt(element, [field])), element]),
  );
}

export function extractValueFromArray(
  list: readonly object[] | Missing,
  field = 'id',
): readonly string[] | undefined {
  if (!isArrayNonEmpty(list)) return undefined;
  return list
    .map((element) => valueAt(element, [field]))
    .filter(isValidString)
    .map(String);
}
