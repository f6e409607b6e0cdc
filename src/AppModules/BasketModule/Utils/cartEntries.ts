import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import {
  boolValue,
  isSameId,
  safeArray,
  safeFloatValue,
  safeIntValue,
} from '#/K3VBaseModule/Utils/Guards';
import { ADD_BUTTON_CONSTANT } from '../BasketConstants';
import type {
  BasketLine,
  CartEntry,
  FailedChange,
  ItemChange,
  LineReference,
  RepeatEntry,
} from '../BasketModels';
import { getItemMisc } from './itemTexts';
import { isNoOfferItem } from './offerCodes';

const less = (entry: CartEntry, units: number): CartEntry => ({
  ...entry,
  quantity: safeIntValue(entry.quantity) - units,
});

/** The cart after one tap, before the service has answered. */
export function handleItemsInTheCart(
  entries: readonly CartEntry[],
  change: ItemChange,
): readonly CartEntry[] {
  const { item, quantityType } = change;
  const itemId = item && 'bogoFree' in item && boolValue(item.bogoFree) ? item.item_id : change.id;
  const match = entries.find(({ id }) => isSameId(id, itemId));

  if (quantityType === ADD_BUTTON_CONSTANT.ADD) {
    if (!match) return [...entries, { ...change }];
    return entries.map((entry) => (isSameId(entry.id, change.id) ? { ...change } : entry));
  }
  if (quantityType !== ADD_BUTTON_CONSTANT.MINUS || !match) return entries;
  return match.quantity === 1
    ? entries.filter(({ id }) => !isSameId(id, itemId))
    : entries.map((entry) => (isSameId(entry.id, itemId) ? less(entry, 1) : entry));
}

/** Whether a line that was changed in the basket is one that the app knows. */
export const isResourceIDMatch = (
  { fromBasket, item }: ItemChange,
  references: readonly LineReference[] | Missing,
): boolean =>
  !fromBasket ||
  !references?.length ||
  references.some(({ resourceID }) => isSameId(resourceID, item?.id));

/** The cart after a whole line was deleted; each line of an offer stands for one unit. */
export function handleSwipeToDeleteItem(
  entries: readonly CartEntry[],
  line: BasketLine,
): readonly CartEntry[] {
  const isOffer = Boolean(line.offer) && !isNoOfferItem(line.offer);
  const units = isOffer ? 1 : safeIntValue(line.quantity);
  const staysAtZero = isOffer || Boolean(line.addons?.length);
  return entries
    .map((entry) => (isSameId(entry.id, line.item_id) ? less(entry, units) : entry))
    .filter(({ id, quantity = 0 }) => !isSameId(id, line.item_id) || staysAtZero || quantity > 0);
}

/** One entry for each item, and in a group order for each person; add-ons may differ between its lines. */
export function getCartItemsFromBasketResponse(
  lines: readonly BasketLine[] | null | undefined,
  perCustomer = false,
): readonly CartEntry[] {
  const entries = new Map<string, CartEntry>();
  for (const line of lines ?? []) {
    const key = JSON.stringify([line.item_id, perCustomer ? line.customer_id : null]);
    const held = entries.get(key);
    const quantity = safeIntValue(held?.quantity) + safeIntValue(line.quantity);
    entries.set(key, {
      type: '',
      quantityType: '',
      id: line.item_id,
      item: { ...line, id: line.item_id },
      fromBasket: false,
      fromFreeItems: line.free,
      customer_id: line.customer_id,
      ...held,
      quantity,
      addOns: line.addons,
    });
  }
  return [...entries.values()];
}

/** The line that the item was last added as. */
export const getDataForRepeatAddOn = (
  references: readonly LineReference[],
  itemId: LooseNumber | Missing,
): LineReference | null => references.findLast(({ id }) => isSameId(itemId, id)) ?? null;

/** One entry for each item: the last choice. */
export const handleAddOnItem = (
  entries: readonly RepeatEntry[],
  chosen: RepeatEntry,
): readonly RepeatEntry[] =>
  entries.some(({ item }) => item.id === chosen.item.id)
    ? entries.map((entry) => (entry.item.id === chosen.item.id ? chosen : entry))
    : [...entries, chosen];

/** A plain item keeps its latest failed change; of an offer every unit counts. */
export function handleNetworkErrorItems(
  entries: readonly FailedChange[],
  failed: FailedChange,
): readonly FailedChange[] {
  const isPlain = isNoOfferItem(failed.action.item?.offer);
  const isHeld = entries.some(({ id }) => id === failed.id);
  return isPlain && isHeld
    ? entries.map((entry) => (entry.id === failed.id ? failed : entry))
    : [...entries, failed];
}

const prepTimeOf = (record: object | Missing) => safeFloatValue(getItemMisc(record).prep_time);

/** In minutes, of the entry or line that takes longest. */
export const getMaxPrepTime = (entries: readonly (CartEntry | BasketLine)[] | Missing): number =>
  Math.max(
    0,
    ...safeArray(entries).map(
      (one) => prepTimeOf(one) || prepTimeOf('item' in one ? one.item : null),
    ),
  );
