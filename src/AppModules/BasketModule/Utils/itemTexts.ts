import type { MenuItemRecord } from '#/AppModules/MenuModule/MenuModels';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { Missing, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { safeFloatValue, safeStringValue } from '#/K3VBaseModule/Utils/Guards';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import type { BasketLine } from '../BasketModels';
import { constructItemWithParse } from './constructItemWithParse';

/** What else is known of an item, such as how long it takes. */
export const getItemMisc = (item: object | Missing): ServerRecord =>
  constructItemWithParse(valueAt(item, ['misc']));

/** An item as the analytics of a shop want it. */
export const constructItemDataForLog = (
  item: MenuItemRecord | BasketLine | Missing,
  store: Pick<StoreConfiguration, 'name'> | Missing,
  quantity: number | Missing = 1,
) => ({
  item_id: item?.id ?? '',
  item_name: safeStringValue(item?.name),
  price: safeFloatValue(item?.price),
  quantity: quantity ?? 1,
  affiliation: safeStringValue(store?.name),
});
