import { getItemQuantityText } from '#/AppModules/MenuModule/Utils/itemNames';
import type {
  OrderSummary,
  SummaryItem,
} from '#/AppModules/OrderManagementModule/OrderManagementModels';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isValidArray, safeArray } from '#/K3VBaseModule/Utils/Guards';

/** What the menu still has comes first. */
const listItems = (summary: OrderSummary | Missing, say: (item: SummaryItem) => string): string =>
  isValidArray(summary?.items)
    ? [...safeArray(summary?.items), ...safeArray(summary?.missing_items)].map(say).join(', ')
    : '';

/** "Naan, Rice" */
export const renderSummaryItems = (summary: OrderSummary | Missing): string =>
  listItems(summary, ({ name }) => name ?? '');

/** "2x Naan, Rice" */
export const getOrderItemsWithQuantity = (summary: OrderSummary | Missing): string =>
  listItems(summary, ({ name, quantity }) =>
    Number(quantity) > 1 ? `${getItemQuantityText(quantity)}${name ?? ''}` : (name ?? ''),
  );
