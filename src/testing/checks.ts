import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import { priceCart } from '../../service/pricing/priceCart';
import type { App } from './startApp';

const LOADER = /load|fetching|process|progress|refreshing|UIState$/i;
/** Read like loaders and are none: a setting, what an order's page begins with, a gift card that was taken. */
const NO_LOADERS = ['show_order_waiting_time', 'orderStatusUIState', 'loaderStatus'];
/** What a loader holds while it goes on: a flag, the look of a screen, or the progress of a search. */
const GOES_ON: readonly unknown[] = [true, UI_STATE_TYPES.LOADING, 'running'];
const isLoader = (name: string) => LOADER.test(name) && !NO_LOADERS.includes(name);

/** Every flag of the state which says that something still goes on. */
export function loadersIn(value: unknown, path = 'state'): string[] {
  if (typeof value !== 'object' || !value || Array.isArray(value)) return [];
  return Object.entries(value).flatMap(([name, held]) => {
    if (GOES_ON.includes(held)) return isLoader(name) ? [`${path}.${name}`] : [];
    return path.split('.').length < 3 ? loadersIn(held, `${path}.${name}`) : [];
  });
}

const linesOf = (lines: readonly { readonly quantity?: unknown; readonly name?: unknown }[] = []) =>
  lines.map(({ quantity, name }) => `${quantity} ${name}`);

/** The basket that the app shows is the one that the back end would charge for. */
export function checkBasket({ service, store }: App) {
  const { createBasketResponse, viewBasketResponse } = store.getState().basketState;
  const id = createBasketResponse?.resource_id;
  if (!id || !viewBasketResponse) return;
  const { backEnd } = service;
  const cart = backEnd.carts.get(String(id));
  const { bill } = priceCart(cart, backEnd);
  expect(linesOf(viewBasketResponse.item ?? [])).toEqual(
    cart.lines.map(({ item, quantity }) => `${quantity} ${item.name}`),
  );
  expect(Math.round(Number(viewBasketResponse.total?.value) * 100)).toBe(bill.total);
}
