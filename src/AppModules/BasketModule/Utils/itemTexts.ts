import type { MenuItemRecord } from '#/AppModules/MenuModule/MenuModels';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { Missing, ServerRecord, Text } from '#/K3VBaseModule/Network/ServerModels';
import {
  isValidElement,
  safeArray,
  safeFloatValue,
  safeStringValue,
} from '#/K3VBaseModule/Utils/Guards';
import { formatAddonsItem } from '#/K3VBaseModule/Utils/Orders';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import type { BasketAddOn, BasketLine } from '../BasketModels';
import { constructItemWithParse } from './constructItemWithParse';

/** "2x Cheese,Chilli" */
export const addOnsInlines = (addOns: readonly BasketAddOn[] | Missing): string =>
  safeArray(addOns).filter(isValidElement).map(formatAddonsItem).join(',');

export const parseAddonText = (text: Text): readonly string[] =>
  text?.trim() ? text.split(',').map((part) => part.trim()) : [];

/** What else is known of an item, such as how long it takes. */
export const getItemMisc = (item: object | Missing): ServerRecord =>
  constructItemWithParse(valueAt(item, ['misc']));

/** "12/250" */
export const getInputLengthWithMinimumCharCount = (
  text: Text,
  maximum: number | Missing,
): string | undefined =>
  isValidElement(text) && isValidElement(maximum) ? `${text.length}/${maximum}` : undefined;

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
