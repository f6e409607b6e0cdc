/*
 * Answers what takes both menu and cart to know: how many of an item are ordered, whether a
 * category has something in the basket, and which picture a line shows. The lookups go down from
 * category to subcategory to item through one helper, which takes a missing list as empty, so an
 * unknown id on the way ends in a plain "not found".
 */
import type { BasketLine, CartEntry } from '#/AppModules/BasketModule/BasketModels';
import { isSameUser } from '#/AppModules/BasketModule/Utils/customers';
import { isBOGOItem } from '#/AppModules/BasketModule/Utils/offerCodes';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import {
  isSameId,
  isValidElement,
  isValidString,
  safeArray,
  safeIntValue,
} from '#/K3VBaseModule/Utils/Guards';
import type { MenuCategory, MenuEntry, ShownCategory } from '../MenuModels';
import { itemsOfMenu } from './itemsOfMenu';

/** A menu item or a basket line. */
type Counted = Pick<BasketLine, 'id' | 'item_id' | 'quantity'> & { readonly offer?: string | null };

/**
 * Null for an entry without an item or without a customer; getQuantity then lets it count for
 * everyone.
 */
const ownerOf = ({ item }: CartEntry) => (item && 'customer_id' in item ? item.customer_id : null);

/** How many the cart holds; in a group order, for that customer. */
export function getQuantity(
  item: Counted | Missing,
  cartItems: readonly CartEntry[] | Missing,
  fromBasket: boolean | Missing,
  byItemId = false,
  customerId?: LooseNumber | null,
  perCustomer = false,
): number {
  if (!item) return 0;
  // The line of a pair counts its partner too, yet is edited as one.
  if (fromBasket && !byItemId) return isBOGOItem(item.offer) ? 1 : safeIntValue(item.quantity);
  // Cart entries go by the id of the menu item. A basket line carries that in `item_id`, as its
  // own `id` is the line's: 101 for item 7 in the test.
  const id = byItemId ? item.item_id : item.id;
  const isOwn = (entry: CartEntry) => {
    const owner = perCustomer ? ownerOf(entry) : null;
    return !isValidElement(owner) || isSameUser(owner, customerId);
  };
  // Takes the first match and adds nothing up, so the entries must already hold the sum for each
  // item, or for each item and customer.
  return cartItems?.find((entry) => isSameId(entry.id, id) && isOwn(entry))?.quantity ?? 0;
}

const withId = <Entry extends MenuEntry>(
  entries: readonly Entry[] | Missing,
  id: LooseNumber | Missing,
) => safeArray(entries).find((entry) => isSameId(entry.id, id));

export function isItemAddedToCartFromCategory(
  categoryId: LooseNumber | Missing,
  menu: readonly ShownCategory[] | Missing,
  lines: readonly BasketLine[] | Missing,
): boolean {
  // Only the line's subcategory is compared, not the category it names.
  const subcategories = withId(menu, categoryId)?.subcat;
  return safeArray(lines).some(({ subcat }) => withId(subcategories, subcat));
}

/** The picture of a line's item, or else that of its subcategory. */
export function getItemImageForBasket(
  menu: readonly ShownCategory[] | Missing,
  line: BasketLine | Missing,
): string | null {
  const subcategory = withId(withId(menu, line?.category_id)?.subcat, line?.subcat);
  if (!subcategory?.item) return null;
  return (
    [withId(subcategory.item, line?.item_id)?.image, subcategory.image].find(isValidString) ?? null
  );
}

/**
 * When an id occurs twice, the later item in menu order wins. Ids that are whole numbers are
 * listed in ascending order, so the record doesn't keep the menu's order.
 */
export const constructItemForBasketRecommendation = <Item extends MenuEntry>(
  menu: readonly MenuCategory<Item>[] | Missing,
): Record<string, Item> =>
  Object.fromEntries(itemsOfMenu(menu).map((item) => [String(item.id), item]));
