/*
 * Works out a starting price for items that have none of their own: the lowest add-on price where
 * the customer has to choose. `preCalculateFromPrice` walks the menu and hands each such item to
 * the lookup for its menu version. Both lookups end in `lowestPrice`, and what they find is kept
 * by item id.
 */
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import {
  convertFloat,
  isMoreZero,
  isPriceZero,
  isValidElement,
  safeArray,
} from '#/K3VBaseModule/Utils/Guards';
import type {
  AddOnCatalogue,
  CatalogueAddOn,
  GroupedCatalogue,
  GroupSelection,
  GroupWithAddOns,
  SplitCatalogue,
} from '../AddOnModels';
import type { MenuCategory, MenuItemRecord, MenuState } from '../MenuModels';
import { isRadio } from './AddOns/addOnKinds';
import { isSplitCatalogue } from './addOnCatalogue';
import { itemsOfMenu } from './itemsOfMenu';

function lowestPrice(addOns: readonly CatalogueAddOn[]): string | null {
  // Unreadable prices must go first, as a single NaN would make the minimum NaN. An empty list
  // gives null because `Math.min` without arguments is Infinity.
  const prices = addOns.map((addOn) => convertFloat(addOn?.price)).filter(Number.isFinite);
  return prices.length > 0 ? Math.min(...prices).toFixed(2) : null;
}

/**
 * A radio add-on demands a choice even when the group's minimum is 0.
 */
const demandsChoice = ({ category, addon }: GroupWithAddOns) =>
  isMoreZero(category?.minimum) || safeArray(addon).some(isRadio);

/** Menu versions 2 and 3: the lowest price in the item's first group that demands a choice. */
export function getUpdatedData(
  startKey: LooseNumber | Missing,
  groups: GroupedCatalogue | Missing,
  nextMoves?: readonly LooseNumber[] | null,
): string | null {
  const groupOf = (key: LooseNumber | Missing) => (isValidElement(key) ? groups?.[key] : undefined);
  // A start group that exists is taken even when it is optional. `nextMoves` is read only without
  // one, and there optional groups are passed over.
  let group =
    groupOf(startKey) ??
    safeArray(nextMoves)
      .map(groupOf)
      .find((one) => one?.category && demandsChoice(one));
  // Groups may lead back to each other; without this set, 3 to 4 to 3 would never end.
  const visited = new Set<GroupWithAddOns>();
  while (group && !visited.has(group)) {
    // The first demanding group settles it, even when none of its prices can be read and the
    // result is null.
    if (demandsChoice(group)) return lowestPrice(safeArray(group.addon));
    visited.add(group);
    group = groupOf(group.category?.next_move);
  }
  return null;
}

/** Menu version 3.5: the same, by the minimums and prices that the item itself names. */
export function getAddonPriceForItemV3_5(
  selections: readonly GroupSelection[] | Missing,
  catalogue: SplitCatalogue | Missing,
): string | null {
  for (const selection of safeArray(selections)) {
    // With a minimum above zero all the modifiers count, otherwise only the radio ones. The
    // catalogue tells just the kind; the price is the entry's own.
    const demanded = safeArray(selection?.modifiers).filter(
      (entry) =>
        isMoreZero(selection.minimum) || isRadio(catalogue?.addon[String(entry?.item_addon_id)]),
    );
    const price = lowestPrice(demanded);
    // A selection without a readable price passes the search on to the next. "0.00" is a non-empty
    // text, so a free choice does count.
    if (price) return price;
  }
  return null;
}

/** What each item that has no price of its own costs at least; of the whole menu, sold now or not. */
export function preCalculateFromPrice(
  menu: readonly MenuCategory[] | Missing,
  catalogue: AddOnCatalogue | Missing,
  isV3_5: boolean,
): MenuState['fromPriceCached'] {
  if (!catalogue) return {};
  // One of the two is set, by the catalogue's own form and not by `isV3_5`.
  const [split, grouped] = isSplitCatalogue(catalogue) ? [catalogue, null] : [null, catalogue];
  const fromPrice = (item: MenuItemRecord) =>
    isV3_5
      ? getAddonPriceForItemV3_5(item.selections, split)
      : getUpdatedData(item.item_addon_cat, grouped, item.next_moves);

  const prices: Record<string, string> = {};
  for (const item of itemsOfMenu(menu)) {
    // Items with a price of their own get no entry, and neither do those for which nothing was
    // found, so a missing key means there is no starting price.
    if (!isValidElement(item.id) || !isPriceZero(item.price)) continue;
    const price = fromPrice(item);
    if (price) prices[item.id] = price;
  }
  return prices;
}
