import { resetMenuResponseAction } from '#/AppModules/MenuModule/MenuActions';
import type { MenuLoad } from '#/AppModules/MenuModule/Workers/makeGetMenuApiCall';
import type { App } from './startApp';

/** Makes a sample takeaway the one that is shown, as yet without a menu. */
export async function showTakeaway(app: App, storeId: number) {
  const { makeStoreConfigCallWithStoreID } = await import(
    '#/AppModules/StartupModule/Workers/storeConfiguration'
  );
  app.store.dispatch(resetMenuResponseAction());
  await app.run(makeStoreConfigCallWithStoreID, { storeId });
}

/** Loads the shown takeaway's menu, and waits for its add-ons too. */
export async function loadMenu(app: App, options: MenuLoad = {}) {
  const { makeGetMenuApiCall } = await import('#/AppModules/MenuModule/Workers/makeGetMenuApiCall');
  await app.run(makeGetMenuApiCall, options);
  await app.until(({ menuState }) => !menuState.isMenuAddonsLoading);
  return app.store.getState().menuState;
}

export async function openMenu(app: App, storeId: number, options?: MenuLoad) {
  await showTakeaway(app, storeId);
  return loadMenu(app, options);
}

/** The menu's record of a dish that is sold now. */
export function dishNamed({ store }: App, name: string) {
  const items = Object.values(store.getState().menuState.menuItemsObject ?? {});
  const dish = items.find((item) => item.name === name);
  if (!dish) throw new Error(`"${name}" is not on the menu`);
  return dish;
}

/** Lays a line of each dish into the basket of the shown takeaway, or of another. */
export function fillBasket(app: App, names: readonly string[], storeId?: number) {
  const item = names.map((name, id) => ({
    id,
    name,
    item_id: dishNamed(app, name).id,
    quantity: 1,
  }));
  const shown = app.store.getState().appState.storeConfigResponse?.id ?? null;
  // TODO(basket): wait for the add worker, and dispatch its action in place of these
  app.store.dispatch({ type: 'update_store_id_into_basket', payload: storeId ?? shown });
  app.store.dispatch({ type: 'view_basket_success', payload: { item } });
  app.store.dispatch({ type: 'update_cart_item', basketItems: item });
}
