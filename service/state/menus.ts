import { storeIdOf } from '../data/menus/buildMenu.ts';
import { menuOf } from '../data/menus/menus.ts';
import { MENU_VERSIONS, type StoreSeed } from '../data/storeSeeds.ts';
import { findStore } from '../data/stores.ts';
import type { Settings } from '../settings.ts';

/** What the takeaways sell, each in the menu version that its settings name. */
export function createMenus(settings: Settings) {
  function of(store: StoreSeed) {
    const { value, new_value } = settings.takeaway(store).menu_version;
    const named = String(new_value?.version ?? value.version);
    return menuOf(store, MENU_VERSIONS.find((version) => version === named) ?? '2');
  }

  /** The menu that an item, a group or an add-on is from. */
  function holding(id: number) {
    const store = findStore(storeIdOf(id));
    return store && of(store);
  }

  return {
    of,
    holding,
    item: (id: number) => holding(id)?.items.get(id),
    addOn: (id: number) => holding(id)?.addOns.get(id),
  };
}
