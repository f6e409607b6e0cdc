/*
 * Fits an entry for groceries into a list of cuisines or takes it out, depending on the order
 * type, the grocery stores and the search text.
 */
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { firstLetterUppercase } from '#/K3VBaseModule/Utils/Formatting';
import { ZEDARA_LABELS } from '../TakeawayListConstants';
import type { CuisineRecord } from '../TakeawayListModels';
import { hasGroceries } from './hasGroceries';

const GROCERY_ENTRY: CuisineRecord = {
  name: firstLetterUppercase(ZEDARA_LABELS.GROCERIES),
  grocery: true,
};

/** Where grocery stores deliver, the cuisines begin with an entry that leads to them. */
export function showGroceryInCuisine(
  orderType: Text,
  groceries: readonly unknown[] | Missing,
  isZedaraEnabled: unknown,
  cuisines: readonly CuisineRecord[],
  searchText = '',
): readonly CuisineRecord[] {
  // Without groceries the list passes through as it is, even if it already holds such an entry.
  if (!hasGroceries(isZedaraEnabled, groceries)) return cuisines;
  // Also shows whether the entry was there already: if five cuisines shrink to four, no second one
  // is added below.
  const others = cuisines.filter(({ name }) => name !== GROCERY_ENTRY.name);
  if (orderType !== ORDER_TYPE.DELIVERY) return others;
  return searchText || others.length < cuisines.length ? cuisines : [GROCERY_ENTRY, ...cuisines];
}
