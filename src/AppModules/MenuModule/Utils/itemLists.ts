/*
 * Small helpers for lists of items: filling grid rows, dropping repeats, finding items through
 * their deals, and counting quantities. The lists passed in are left unchanged, and a missing list
 * counts as empty.
 */
import type { OrderRecord } from '#/AppModules/OrderManagementModule/OrderManagementModels';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isSameId, isValidString, safeArray } from '#/K3VBaseModule/Utils/Guards';
import { MenuType } from '../MenuConstants';

interface WithId {
  readonly id?: LooseNumber;
}

type ItemsByDeal<Item> = Readonly<Record<string, readonly Item[] | undefined>>;

/** A copy that fills the last row of a grid. */
export function padArrayToMultiple<Item, Filler>(
  list: readonly Item[],
  columns: number,
  filler: Filler,
): (Item | Filler)[] {
  // The outer remainder matters for a full last row: 4 items in 2 columns give (2 - 0) % 2 = 0,
  // where without it a whole row of fillers would follow.
  const length = (columns - (list.length % columns)) % columns;
  return [...list, ...Array.from({ length }, () => filler)];
}

/** Each item once, without those that the menu no longer has. */
export function getUpdatedMenuItemObj<Item extends WithId>(
  items: readonly Item[] | Missing,
  missingIds: ReadonlySet<LooseNumber | undefined> | Missing,
): Item[] {
  // A copy, because the filter below adds to it. It starts with the missing ids and then also
  // remembers each id let through, so one test drops both kinds.
  const passed = new Set(missingIds);
  // `add` returns the set, which is truthy, so the first item with an id passes. Ids are compared
  // strictly: 1 and '1' are two items.
  return safeArray(items).filter(({ id }) => !passed.has(id) && passed.add(id));
}

export const filterCurrentTakeAwayOrder = (
  orders: readonly OrderRecord[] | Missing = [],
  storeId: LooseNumber = 0,
): OrderRecord[] => safeArray(orders).filter(({ store }) => isSameId(store?.id, storeId));

/** The deal's items as rows of the menu list. */
export function getAvailableDealItems<Item extends WithId>(
  deals: ItemsByDeal<Item> | Missing,
  dealId: LooseNumber | Missing,
) {
  const items = isValidString(dealId) ? deals?.[dealId] : undefined;
  // Each row gets its own shallow copy of the item as props.
  return safeArray(items).map((item) => ({ type: MenuType.ITEM_ROW, props: { ...item } }));
}

/** A field of the item as the first deal that holds it has it. */
export function getKeyValueFromDeal<Item extends WithId, Field extends keyof Item>(
  deals: ItemsByDeal<Item> | Missing,
  itemId: LooseNumber | Missing,
  field: Field,
): NonNullable<Item[Field]> | null {
  if (!deals || !isValidString(itemId)) return null;
  // Keys that are whole numbers come in ascending order, whatever order the deals were added in,
  // so "first" means the lowest deal id.
  const items = Object.values(deals).flatMap((held) => held ?? []);
  // Only the first match is asked: when it lacks the field the result is null, even if a later
  // deal has it.
  return items.find(({ id }) => isSameId(itemId, id))?.[field] ?? null;
}

export function getTotalAddedQuantity(
  quantity: number,
  change: number,
  isChanged: boolean,
  isRemoval: boolean,
): number {
  // A change of zero or less leaves the quantity as it is, so a removal is passed as a positive
  // number with `isRemoval` set: 5 and 2 give 3.
  if (!isChanged || change <= 0) return quantity;
  return isRemoval ? Math.abs(quantity - change) : quantity + change;
}

export function getNewlyAddedQuantity(before: number, after: number, isChanged: boolean): number {
  if (!isChanged) return before;
  return after > before ? after - before : after + before;
}
