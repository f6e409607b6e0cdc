/*
 * Sets up a cart on a test device and gives tests short calls for filling, changing and reading
 * it, along with helpers that turn a bill's rows into signed pence. The device, its clock and its
 * token come from startService, and everything is handed on with the cart, so further steps share
 * one service.
 */
import type { BasketRecord, PriceRow } from '#/AppModules/BasketModule/BasketModels';
import { itemNamed, type Menu } from './data/menus/buildMenu.ts';
import { V3_STORE_ID } from './data/storesAllNight.ts';
import { knownStore } from './requestedStore.ts';
import { startService } from './testDevice.ts';

const WISH = { basket: true, payment_mode: 'CARD' };

/** The named add-ons as the apps send them, each of the item's own. */
export const addOnsNamed = (menu: Menu, ...names: string[]) =>
  names.map((name) => {
    const addOn = [...menu.addOns.values()].find((candidate) => candidate.name === name);
    return { id: addOn?.id, cat_id: addOn?.groupId, quantity: 1, modifier: 'NONE' };
  });

/**
 * A missing row counts as 0. The rounding matters because 4.35 * 100 gives 434.99999999999994,
 * which becomes 435.
 */
export const pence = (row?: PriceRow) => Math.round(Number(row?.value ?? 0) * 100);

/** What each row of a bill adds to the total, or takes off it. */
export function amountsIn(basket: BasketRecord) {
  // Amounts asked and fees stay positive and those taken off turn negative, so the list can be
  // summed up. Rows that the basket lacks still hold their place as 0, except in the two
  // open-ended lists, charges and cart_discounts.
  const { sub_total, vat, delivery_charge, carry_bag, restaurant_service_charge } = basket;
  const { admin_fee, surcharge, driver_tip, card_service_fee, charges = [] } = basket;
  const { online_discount, collection_discount, coupon, redeem_amount, gift_card } = basket;
  const asked = [sub_total, vat, delivery_charge, carry_bag, restaurant_service_charge];
  const fees = [admin_fee, surcharge, driver_tip, card_service_fee, ...charges];
  const off = [online_discount, collection_discount, coupon, redeem_amount, gift_card];
  return [
    ...[...asked, ...fees].map(pence),
    ...[...off, ...(basket.cart_discounts ?? [])].map((row) => -pence(row)),
  ];
}

/** A device with an empty cart, and short words for what it asks. */
export async function startCart(
  storeId = V3_STORE_ID,
  { isSignedIn = false, by = 'delivery' } = {},
) {
  const device = startService();
  // The device needs its token before the first cart call, since the headers of each call are
  // taken from what it carries then.
  await (isSignedIn ? device.signIn() : device.register());
  const { call, service } = device;
  const menu = () => service.backEnd.menus.of(knownStore(storeId));
  const { body } = await call('POST', `/consumer/cart?storeId=${storeId}`, { service_type: by });
  const cart = `/consumer/cart/${body.resource_id}`;

  const idOf = (name: string) => itemNamed(menu(), name).id;
  // The caller's fields come last, so a quantity in `more` replaces the single one.
  const add = (name: string, more?: object) =>
    call('POST', `${cart}/item/${idOf(name)}`, { ...WISH, quantity: '1', ...more });
  return {
    ...device,
    cart,
    cartId: String(body.resource_id),
    menu,
    idOf,
    add,
    change: (line: number, fields: object) =>
      call('PUT', `${cart}/item/${line}`, { ...WISH, ...fields }),
    update: (fields: object) => call('PUT', cart, { ...WISH, ...fields }),
    view: async () => (await call('GET', `${cart}/view`)).body,
  };
}
