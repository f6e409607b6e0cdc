import type { OrderChangeAnswer } from '#/AppModules/BasketModule/BasketModels';
import type { BackEnd } from './backEnd.ts';
import type { Item } from './data/menus/buildMenu.ts';
import { basketRecord } from './pricing/basketRecord.ts';
import { priceCart } from './pricing/priceCart.ts';
import type { Cart, CartService } from './state/carts.ts';

/** The menu offers it this way. */
export const isServed = ({ only, category, soldOut }: Item, service: CartService) => {
  const wanted = service === 'delivery' ? 'delivery' : 'collection';
  return !soldOut && (only ?? category.only ?? wanted) === wanted;
};

/** Those that can be had this way, as the menu stands now. */
export const servedLines = ({ menus }: BackEnd, { lines }: Cart, service: CartService) =>
  lines.filter(({ item }) => isServed(menus.item(item.id) ?? item, service));

const bare = ({ store, service, isFromSite, customerId }: Cart) => ({
  store,
  service,
  isFromSite,
  customerId,
});

/** The order in another way, or without what has sold out; tells what had to go. */
export function changeOrder(
  backEnd: BackEnd,
  old: Cart,
  service: CartService = old.service,
): OrderChangeAnswer {
  const { carts, settings } = backEnd;
  const served = servedLines(backEnd, old, service);
  const changed = { ...old, service, couponCode: service === old.service ? old.couponCode : '' };
  // The old cart stays, for a customer who changes his mind; but a group knows no other one.
  const cart =
    old.group && served.length === old.lines.length
      ? carts.keep(changed)
      : carts.open({
          ...(settings.habits().begins_carts_bare ? bare(changed) : changed),
          id: undefined,
          group: undefined,
          lines: served.map(({ id, ...line }) => carts.newLine(line)),
        });
  const rowsOf = (lines: Cart['lines']) =>
    basketRecord(priceCart({ ...cart, lines }, backEnd)).item ?? [];
  const added = rowsOf(cart.lines);
  return {
    outcome: 'success',
    resource_id: cart.id,
    added_items: added,
    addons: added.flatMap(({ addons = [] }) => addons),
    missing_items: rowsOf(old.lines.filter((line) => !served.includes(line))),
  };
}
