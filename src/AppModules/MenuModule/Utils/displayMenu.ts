/*
 * Turns the raw menu into the tree that is displayed and, in the same walk, collects the items by
 * id, the items by deal and whether a price is zero. Empty entries are dropped and age-restricted
 * items filtered out first; each item left is then recorded raw by `enter` and trimmed for display
 * by `displayItem`. The collections are shared through the closure and are complete only once the
 * whole tree has been mapped.
 */
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isOneOfYumviaPortals } from '#/K3VBaseModule/Utils/Flavour';
import {
  isArrayNonEmpty,
  isPriceZero,
  isValidElement,
  safeArray,
  safeStringValue,
} from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import type {
  DealMap,
  DisplayItem,
  ItemMap,
  MenuCategory,
  MenuEntry,
  MenuItemRecord,
} from '../MenuModels';
import { getDualPrice } from './getDualPrice';
import { parseAndCheckAllergens, parseItemJsonFields } from './itemFields';

/**
 * Categories, subcategories and items all pass through this list of fields, so a new field of a
 * category reaches the tree only when it is named here.
 */
export const getCommonUIfilterMenuObj = (entry: MenuEntry): MenuEntry => ({
  id: entry.id,
  host: entry.host,
  name: entry.name,
  image: entry.image,
  delivery: entry.delivery,
  collection: entry.collection,
  show_online: entry.show_online,
  description: entry.description,
  second_language_name: entry.second_language_name,
  second_language_description: entry.second_language_description,
  coupon_allowed: entry.coupon_allowed,
  default_image: entry.default_image,
});

function displayItem(item: MenuItemRecord, dualPricePercentage: number): DisplayItem {
  const { parsedAllergen, parsedMisc, calories } = parseItemJsonFields(item);
  // The fields are added to the fresh object from `getCommonUIfilterMenuObj`, so the raw item
  // isn't changed. Where 0 has a meaning `??` keeps it, as with `minimum`; `||` turns 0 and an
  // empty text into null, as with `item_addon_cat`.
  return Object.assign(getCommonUIfilterMenuObj(item), {
    item_addon_cat: item.item_addon_cat || null,
    price: item.price ?? 0,
    dualPrice: getDualPrice(item.price, dualPricePercentage),
    next_moves: item.next_moves || null,
    selections: item.selections || null,
    subcat: item.subcat || null,
    offer: item.offer || null,
    allergie: item.allergie || null,
    allergen: parsedAllergen,
    '3d_image': item['3d_image'] || null,
    calories,
    misc: parsedMisc,
    minimum: item.minimum ?? null,
    maximum: item.maximum ?? null,
    promotion: item.promotion || null,
    deals: item.deals || null,
    discounts: item.discounts || null,
    nutrition: item.nutrition ?? null,
  });
}

const present = <Entry>(entries: readonly Entry[] | Missing) => safeArray(entries).filter(Boolean);

/** Where only drinks for adults were, nothing is left to open. */
const withoutEmpty = (tree: readonly MenuCategory<DisplayItem>[]) =>
  tree
    .map((category) => ({
      ...category,
      subcat: safeArray(category.subcat).filter(({ item }) => isArrayNonEmpty(item)),
    }))
    .filter(({ subcat }) => subcat.length > 0);

/**
 * What the screens read, made in one pass. A failure is left to the caller: an empty tree would
 * count as "no menu", and empty the basket.
 */
export function getUIfilteredMenuData({
  menu,
  dualPricePercentage = 0,
  disableAllergen,
}: {
  readonly menu: readonly MenuCategory[] | Missing;
  readonly dualPricePercentage?: number;
  readonly disableAllergen?: boolean;
}): [tree: MenuCategory<DisplayItem>[], items: ItemMap, hasZeroPrice: boolean, deals: DealMap] {
  // The switch alone isn't enough: on the web and in the Yumvia portals everything stays listed.
  const hidesAgeRestricted = disableAllergen && !isWeb() && !isOneOfYumviaPortals();
  // Allergen texts are parsed here only when something may be hidden.
  const isShown = ({ allergen }: MenuItemRecord) =>
    !hidesAgeRestricted || !parseAndCheckAllergens(allergen).shouldSkip;

  const items: Record<string, MenuItemRecord> = {};
  const deals: Record<string, MenuItemRecord[]> = {};
  let hasZeroPrice = false;

  function enter(item: MenuItemRecord, categoryName: string, subCategoryName: string) {
    // Once true it stays true. Hidden items never get here, so they don't count.
    hasZeroPrice ||= isPriceZero(item.price);
    const id = safeStringValue(item.id);
    // An item without an id is missing from the map but still in the tree; of two items with the
    // same id the later one stays.
    if (id) items[id] = { ...item, categoryName, subCategoryName };
    // One copy, made at the first deal with a valid id, is shared by all the item's deals, so
    // changing it under one deal would show under the others.
    let dealItem: MenuItemRecord | undefined;
    for (const deal of safeArray(item.deals)) {
      if (!isValidElement(deal?.id)) continue;
      dealItem ??= { ...item, subcategoryName: subCategoryName, categoryName };
      deals[deal.id] ??= [];
      deals[deal.id]?.push(dealItem);
    }
  }

  const tree = present(menu).map((category) => ({
    ...getCommonUIfilterMenuObj(category),
    subcat: present(category.subcat).map((subcategory) => {
      // Filtering comes before both uses, which keeps the tree, the map and the deals in step.
      const shown = present(subcategory.item).filter(isShown);
      for (const item of shown) enter(item, category.name ?? '', subcategory.name ?? '');
      return {
        ...getCommonUIfilterMenuObj(subcategory),
        item: shown.map((item) => displayItem(item, dualPricePercentage)),
      };
    }),
  }));
  // Empty categories are removed only when items may be hidden; otherwise a category that came
  // empty stays in the tree.
  return [hidesAgeRestricted ? withoutEmpty(tree) : tree, items, hasZeroPrice, deals];
}
