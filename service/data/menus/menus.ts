import type { MenuVersion, StoreSeed } from '../storeSeeds.ts';
import { buildMenu, type Menu } from './buildMenu.ts';
import { seedOf } from './chooseSeed.ts';

// A menu never changes, so all services of one process share it.
const built = new Map<string, Menu>();

/** Made when it is first asked for. Endpoints take `backEnd.menus.of`, which knows the settings. */
export function menuOf(store: StoreSeed, version: MenuVersion = store.menuVersion ?? '3'): Menu {
  const key = `${store.id} ${version}`;
  const menu = built.get(key) ?? buildMenu(store, seedOf(store), version);
  built.set(key, menu);
  return menu;
}
