/*
 * Turns the priced lines of a cart into the rows that a basket shows, and a coupon's free dishes
 * into rows of their own. Names and descriptive fields come from the menu's wire record, while
 * ids, quantities and comments come from the cart line and amounts from the pricing done before.
 * Nothing is priced anew here; pence only become text.
 */
import type { BasketAddOn, BasketLine, FreeItem } from '#/AppModules/BasketModule/BasketModels';
import { wireItem } from '../data/menus/wireMenu.ts';
import type { CartLine } from '../state/carts.ts';
import { freeDishes, takesCoupons } from './coupons.ts';
import { asText } from './money.ts';
import type { PricedCart } from './priceCart.ts';
import { isGift, type PricedAddOn, type PricedLine } from './priceLines.ts';

/** A menu writes some fields as JSON that a basket carries as they are. */
const parsed = (json: unknown): unknown => (typeof json === 'string' ? JSON.parse(json) : json);

/**
 * Any other position, such as "WHOLE", finds nothing here and leaves the add-on's name as it is.
 */
const HALVES: Readonly<Record<string, string>> = { LEFT: ' (Left Half)', RIGHT: ' (Right Half)' };

/**
 * The id only counts the add-ons within their line, from 1; the menu's own id goes into
 * item_addon_id.
 */
const addOnRow = ({ chosen, price, menuPrice }: PricedAddOn, at: number): BasketAddOn => ({
  id: at + 1,
  item_addon_id: chosen.addOn.id,
  item_addon_cat: chosen.addOn.groupId,
  name: `${chosen.addOn.name}${HALVES[chosen.position ?? ''] ?? ''}`,
  second_language_name: '',
  modifier: chosen.modifier,
  position: chosen.position,
  quantity: chosen.quantity,
  price: asText(price),
  menu_price: asText(menuPrice),
  parent_path: chosen.path,
});

export function basketLines({ lines, menu, coupon }: PricedCart) {
  return lines.map((priced: PricedLine<CartLine>): BasketLine => {
    const { line, price, menuPrice, addOns, isSecond } = priced;
    const { offer, nutrition, misc, allergen, subcat, name, second_language_name } = wireItem(
      menu,
      line.item,
    );
    return {
      id: line.id,
      item_id: line.item.id,
      name,
      second_language_name,
      subcat,
      category_id: line.item.category.id,
      quantity: line.quantity,
      price: asText(price),
      menu_price: asText(menuPrice),
      offer: offer ?? 'NONE',
      bogoFree: isSecond,
      free: isGift(line.item),
      // Only a coupon in use leaves a dish out.
      coupon_allowed: Number(!coupon || takesCoupons(line.item)),
      addons: addOns.map(addOnRow),
      comments: line.comments,
      misc: parsed(misc),
      allergen: parsed(allergen) ?? [],
      nutrition,
      customer_id: line.memberId,
      sequence: line.sequence,
    };
  });
}

/**
 * Without a coupon, or with one that gives no dishes, this is undefined; a coupon whose dishes the
 * menu lacks gives an empty list.
 */
export const freeItems = ({ coupon, menu }: PricedCart): FreeItem[] | undefined =>
  coupon?.free &&
  freeDishes(coupon, menu).map(({ item, quantity }) => {
    const record = wireItem(menu, item);
    return {
      item: { ...record, item_id: item.id, quantity, menu_price: record.price },
      addons: JSON.stringify({ addons: [], next_moves: record.next_moves ?? [] }),
    };
  });
