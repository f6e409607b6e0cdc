/*
 * Carries chosen add-ons between the item sheet, the basket and its texts. On the way out they are
 * cut down to the fields of a new line, with the place of a nested one in `parent_path`. On the
 * way back the flat list is rebuilt into trees from those paths, and the two render functions
 * write each tree as text, sharing the commas between them. The rest compares or looks up earlier
 * choices by item.
 */
import type { RootState } from '#/App/rootReducer';
import type { BasketAddOn, BasketLine, CartEntry } from '#/AppModules/BasketModule/BasketModels';
import { selectLastAddOnItems } from '#/AppModules/BasketModule/BasketSelectors';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { plainFigure } from '#/K3VBaseModule/Utils/Formatting';
import {
  isArrayNonEmpty,
  isSameId,
  isValidArray,
  isValidString,
  safeArray,
  safeFloatValue,
} from '#/K3VBaseModule/Utils/Guards';
import { nameAsOrdered } from '#/K3VBaseModule/Utils/Orders';
import type { AddOnOption, CatalogueAddOn } from '../../AddOnModels';
import { ADDON_POSITION } from '../../MenuConstants';
import { getItemQuantityText } from '../itemNames';
import { constructCustomPrice, splitByHash } from './addOnPrices';

type AddOns = readonly BasketAddOn[] | Missing;

/**
 * Only a left or right half is sent at half the price; a whole one keeps its full price.
 */
const isOnHalf = ({ isHalfAndHalf, position }: AddOnOption) =>
  isHalfAndHalf && (position === ADDON_POSITION.LEFT || position === ADDON_POSITION.RIGHT);

/** The chosen add-ons as they are sent with a new line. */
export const filterAddonToRequireFields = (addOns: AddOns): BasketAddOn[] =>
  safeArray(addOns).map((addOn) => ({
    id: addOn.id,
    cat_id: addOn.item_addon_cat,
    modifier: addOn.modifier?.toUpperCase() ?? '',
    name: addOn.name ?? '',
    price: isOnHalf(addOn) ? constructCustomPrice(addOn) : safeFloatValue(addOn.price, 2),
    second_language_name: addOn.second_language_name ?? '',
    position: addOn.position,
    quantity: addOn.quantity ?? 1,
    parent_path: addOn.nestedId ?? null,
  }));

/** A line's add-on with those that were chosen under it. */
export interface AddOnTree extends BasketAddOn {
  readonly addons?: readonly AddOnTree[];
}

/**
 * The prefix ends in "#", so "1#" doesn't match "12#9-5#". Grandchildren match it too, but have
 * one step too many: "1#7-2#8-3#" splits into four parts where level 0 wants three. They are found
 * one call deeper, under "1#7-2#".
 */
export const buildNestedAddon = (prefix: string, level: number, addOns: AddOns): AddOnTree[] =>
  safeArray(addOns).flatMap((addOn) => {
    // The path ends with the add-on's own step, so it serves as the prefix for its children.
    const path = addOn.parent_path;
    // At level 0: the top add-on, this one, and nothing after the last "#".
    const isChild = path?.startsWith(prefix) && splitByHash(path)?.length === level + 3;
    return path && isChild ? { ...addOn, addons: buildNestedAddon(path, level + 1, addOns) } : [];
  });

/**
 * Paths start with the catalogue's id, hence `item_addon_id` and not `id`. A nested add-on whose
 * parent isn't in the list appears in no tree.
 */
export const constructNestedAddonsForBasketReceipt = (addOns: AddOns): AddOnTree[] =>
  safeArray(addOns)
    .filter(({ parent_path }) => !isValidString(parent_path))
    .map((addOn) => ({ ...addOn, addons: buildNestedAddon(`${addOn.item_addon_id}#`, 0, addOns) }));

const isSeveral = ({ quantity }: AddOnTree) => Number(quantity) > 1;

/** With `renderNestedAddons` behind it: "Base - 2x Cheese, Ham". */
export function renderParentAddons(tree: AddOnTree, isLastTree: boolean): string {
  const count = isSeveral(tree) ? `${plainFigure(tree.quantity)} x ` : '';
  // With children the comma is left to `renderNestedAddons`, which puts it after the last of them.
  return `${count}${nameAsOrdered(tree)}${isArrayNonEmpty(tree.addons) || isLastTree ? '' : ', '}`;
}

export function renderNestedAddons(
  trees: readonly AddOnTree[] | Missing,
  isLastTree = false,
): string {
  const pieces = safeArray(trees).map((tree, at, all) => {
    const isLast = isLastTree && at === all.length - 1;
    const count = isSeveral(tree) ? getItemQuantityText(tree.quantity) : '';
    // Deeper text brings its own ending, so a comma is added only where nothing hangs below.
    // `isLast` is handed down so that just the very last name of the whole line goes without.
    const end = renderNestedAddons(tree.addons, isLast) || (isLast ? '' : ', ');
    return `${count}${nameAsOrdered(tree)}${end}`;
  });
  return pieces.length > 0 ? ` - ${pieces.join('')}` : '';
}

/**
 * Sorted as text, which is enough for comparing; repeated ids stay in and count.
 */
const sortedIds = (addOns: AddOns) =>
  safeArray(addOns)
    .map(({ id }) => String(id))
    .sort()
    .join();

/** Whether the item's first entry in the cart has add-ons of the same ids. */
export function areAddOnsEqual(
  entries: readonly CartEntry[] | Missing,
  addOns: AddOns,
  itemId: LooseNumber | Missing,
): boolean {
  const entry = entries?.find(({ item }) => isSameId(item?.id, itemId));
  return entry !== undefined && sortedIds(entry.addOns) === sortedIds(addOns);
}

/** What was last chosen with a menu item, or with the item of a basket line. */
export function getLastAddedAddonOfItem(
  state: RootState,
  item: Pick<BasketLine, 'id' | 'item_id'> | Missing,
  isFromBasket = false,
): readonly BasketAddOn[] {
  const id = isFromBasket ? item?.item_id : item?.id;
  // The list may hold the item several times, and the entry furthest back wins.
  const entry = safeArray(selectLastAddOnItems(state)).findLast((one) => isSameId(one.item.id, id));
  return safeArray(entry?.addOns);
}

export const isNewAddonItem = (entry: CartEntry | Missing): boolean => isValidArray(entry?.addOns);

export const addOnsForReorder = (
  entries:
    | Readonly<Record<string, { readonly addon?: readonly CatalogueAddOn[] | null }>>
    | Missing,
): CatalogueAddOn[] => Object.values(entries ?? {}).flatMap((entry) => safeArray(entry?.addon));
