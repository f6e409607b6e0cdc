import { addOnItemButtonTappedAction } from '#/AppModules/BasketModule/BasketLineActions';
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

/** A dish that can be had without choosing anything. */
export async function plainDish({ store }: App) {
  const { hasAddOn } = await import('#/AppModules/MenuModule/Utils/AddOns/addOnKinds');
  const dishes = Object.values(store.getState().menuState.menuItemsObject ?? {});
  const dish = dishes.find((item) => !hasAddOn(item));
  if (!dish?.name) throw new Error('Every dish on the menu asks for a choice');
  return dish.name;
}

/** Puts one of each dish into the basket of the shown takeaway, as its sheet does. */
export async function fillBasket(app: App, names: readonly string[]) {
  const linesOf = ({ basketState }: ReturnType<App['store']['getState']>) =>
    basketState.viewBasketResponse?.item?.length ?? 0;
  const { basketWorkers } = await import('#/AppModules/BasketModule/BasketSaga');
  await app.load(basketWorkers);
  const before = linesOf(app.store.getState());
  for (const name of names) {
    const dish = dishNamed(app, name);
    app.store.dispatch(addOnItemButtonTappedAction(dish.id, 1, 'ADD', dish, false, []));
  }
  await app.until((state) => linesOf(state) === before + names.length);
}
