import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { isValidArray, isValidObject } from '#/K3VBaseModule/Utils/Guards';
import { ADD_BUTTON_CONSTANT } from '../BasketConstants';
import type {
  BasketAddOn,
  BasketLine,
  CartEntry,
  FailedChange,
  ItemChange,
  LineReference,
  RepeatEntry,
} from '../BasketModels';

const NO_OFFER = 'NONE';

const wholeNumber = (value: unknown) => Number.parseInt(String(value), 10) || 0;

const less = (entry: CartEntry, units: number): CartEntry => ({
  ...entry,
  quantity: wholeNumber(entry.quantity) - units,
});

/** The cart after one tap, before the service has answered. */
export function handleItemsInTheCart(
  entries: readonly CartEntry[],
  change: ItemChange,
  references: readonly LineReference[],
): readonly CartEntry[] {
  const { item, quantityType } = change;
  const itemId = item && 'bogoFree' in item && item.bogoFree ? item.item_id : change.id;
  const match = entries.find(({ id }) => id === itemId);

  if (quantityType === ADD_BUTTON_CONSTANT.ADD) {
    if (!match) return [...entries, { ...change }];
    return entries.map((entry) => (entry.id === change.id ? { ...change } : entry));
  }
  if (quantityType !== ADD_BUTTON_CONSTANT.MINUS || !match) return entries;
  if (match.quantity !== 1)
    return entries.map((entry) => (entry.id === itemId ? less(entry, 1) : entry));

  // A line that the app doesn't know means that the mirror is out of step; the next answer refills it.
  const isKnownLine =
    itemId !== change.id ||
    references.length === 0 ||
    !change.fromBasket ||
    references.some(({ resourceID }) => resourceID === item?.id);
  return isKnownLine ? entries.filter(({ id }) => id !== itemId) : [];
}

/** The cart after a whole line was deleted. */
export function handleSwipeToDeleteItem(
  entries: readonly CartEntry[],
  line: BasketLine,
): readonly CartEntry[] {
  const isOffer = line.offer !== NO_OFFER;
  if (!isOffer && !line.addons?.length) return entries.filter(({ id }) => id !== line.item_id);
  const units = isOffer ? 1 : wholeNumber(line.quantity);
  return entries.map((entry) => (entry.id === line.item_id ? less(entry, units) : entry));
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
    const quantity = wholeNumber(held?.quantity) + wholeNumber(line.quantity);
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

export const removeResourceID = (
  references: readonly LineReference[],
  { resourceID, id }: { readonly resourceID?: LooseNumber | null; readonly id?: LooseNumber },
): readonly LineReference[] =>
  references.filter((one) => (resourceID == null ? one.id !== id : one.resourceID !== resourceID));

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
  const isPlain = failed.action.item?.offer === NO_OFFER;
  const isHeld = entries.some(({ id }) => id === failed.id);
  return isPlain && isHeld
    ? entries.map((entry) => (entry.id === failed.id ? failed : entry))
    : [...entries, failed];
}

function prepTimeOf(record: unknown): number {
  if (!isValidObject(record) || !('misc' in record) || !isValidObject(record.misc)) return 0;
  return 'prep_time' in record.misc ? Number(record.misc.prep_time) || 0 : 0;
}

/** In minutes, of the entry that takes longest. */
export const getMaxPrepTime = (entries: readonly CartEntry[] | null | undefined): number =>
  isValidArray(entries)
    ? Math.max(0, ...entries.map((entry) => prepTimeOf(entry) || prepTimeOf(entry.item)))
    : 0;

/** The chosen add-ons of a line in the form in which the menu sends them. */
function addOnsOf({ addons }: BasketLine, catalogue: readonly BasketAddOn[]): BasketAddOn[] {
  return (addons ?? []).map((addon) => ({
    id: addon.item_addon_id,
    cat_id: addon.item_addon_cat,
    name: addon.name,
    price: addon.price,
    second_language_name: addon.second_language_name,
    modifier:
      catalogue.find((known) => known.item_addon_id === addon.item_addon_id)?.modifier ?? NO_OFFER,
  }));
}

/** The mirror of a cart that came whole from the service, such as that of an earlier order. */
export function handleItemsFromReorder(
  lines: readonly BasketLine[] | null | undefined,
  catalogue: readonly BasketAddOn[] | null | undefined,
) {
  if (!isValidArray(lines) || !catalogue) return null;
  const groups = new Map<LooseNumber | undefined, BasketLine>();
  for (const line of lines) {
    const first = groups.get(line.item_id);
    const quantity = wholeNumber(first?.quantity) + wholeNumber(line.quantity);
    groups.set(line.item_id, first ? { ...first, quantity } : line);
  }
  const items = [...groups.values()];
  return {
    cart: items.map((item) => ({
      id: item.item_id,
      quantity: wholeNumber(item.quantity),
      item,
    })),
    resourceIDs: lines.map((item) => ({
      resourceID: item.id,
      id: item.item_id,
      offer: item.offer,
      addOns: addOnsOf(item, catalogue),
      item,
    })),
    addOnItems: items.map((item) => ({
      item: { id: item.item_id },
      addOns: addOnsOf(item, catalogue),
    })),
    sequence: Math.max(0, ...lines.map(({ sequence }) => Number(sequence) || 0)),
  };
}
