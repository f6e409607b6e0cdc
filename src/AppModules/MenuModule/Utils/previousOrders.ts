import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import type {
  OrderRecord,
  OrderSummary,
  SummaryItem,
} from '#/AppModules/OrderManagementModule/OrderManagementModels';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { safeArray } from '#/K3VBaseModule/Utils/Guards';
import type {
  ItemMap,
  MenuCategory,
  MenuItemRecord,
  PreviousOrderData,
  ShownCategory,
  ShownItem,
} from '../MenuModels';

type Menu = readonly ShownCategory[];

export const getSummaryItems = (
  key: keyof OrderSummary,
  orders: readonly OrderRecord[] | Missing,
): SummaryItem[] => safeArray(orders).flatMap((order) => safeArray(order?.summary?.[key]));

export function previousOrderDataOf(orders: readonly OrderRecord[] | Missing): PreviousOrderData {
  const missing = getSummaryItems('missing_items', orders);
  return {
    recentTakeawayOrdersItems: getSummaryItems('items', orders),
    missingItemIds: new Set(missing.flatMap(({ id }) => id ?? [])),
  };
}

/** Marked copies of the menu's records of those past items that can be had by that order type. */
export function getUpdatedPreviousOrderData(
  pastItems: readonly SummaryItem[] | Missing,
  menuItems: ItemMap | Missing,
  orderType: Text,
): MenuItemRecord[] {
  const flag = orderType?.toLowerCase() === ORDER_TYPE.DELIVERY ? 'delivery' : 'collection';
  return safeArray(pastItems).flatMap(({ id }) => {
    const item = menuItems?.[String(id)];
    return item?.[flag] === 1 ? { ...item, is_previous_order_item: true } : [];
  });
}

/** Whether the record stands in the category of previous orders. */
export const isPreviousOrderItem = (item: ShownItem | Missing): boolean =>
  Boolean(item && 'is_previous_order_item' in item && item.is_previous_order_item === true);

/** Leads the menu of a customer who has ordered there before. */
export function previousOrdersCategory(
  storeId: LooseNumber | Missing,
  item: readonly MenuItemRecord[],
): MenuCategory {
  const name = LOCALIZATION_STRINGS.PREVIOUS_ORDERS_IN_MENU;
  return {
    id: `Previous_Orders_${storeId}`,
    name,
    isManual: true,
    subcat: [{ id: 'Previous_Orders', name, isManual: true, item }],
  };
}

/**
 * The newer menu as it may take the place of the one that is shown. Previous orders that come after the
 * dishes, or change after them, would push them away under a finger.
 */
export function withSettledLead(shown: Menu, menu: Menu): Menu {
  const [lead, ...dishes] = menu;
  if (!lead?.isManual) return menu;
  if (!shown[0]?.isManual) return dishes;
  const areDishesSame = shown[1] === dishes[0];
  return areDishesSame ? shown : menu;
}
