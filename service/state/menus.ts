import { type Menu, storeIdOf } from '../data/menus/buildMenu.ts';
import { menuOf } from '../data/menus/menus.ts';
import { MENU_VERSIONS, type StoreSeed } from '../data/storeSeeds.ts';
import { findStore } from '../data/stores.ts';
import type { Settings } from '../settings.ts';
import type { Dishes } from './dishes.ts';

/** What has sold out leaves the categories, but its id still finds it: it may be in a basket. */
function withChanges(menu: Menu, dishes: Dishes): Menu {
  const items = new Map(
    [...menu.items].map(([id, item]) => [id, { ...item, ...dishes.of(id) }] as const),
  );
  const categories = menu.categories.map((category) => ({
    ...category,
    subcategories: category.subcategories.map((subcategory) => ({
      ...subcategory,
      items: subcategory.items
        .map((item) => items.get(item.id) ?? item)
        .filter(({ soldOut }) => !soldOut),
    })),
  }));
  return { ...menu, categories, items };
}

/** What the takeaways sell, each in the menu version that its settings name. */
export function createMenus(settings: Settings, dishes: Dishes) {
  const changed = new Map<string, Menu>();

  function of(store: StoreSeed): Menu {
    const { value, new_value } = settings.takeaway(store).menu_version;
    const named = String(new_value?.version ?? value.version);
    const menu = menuOf(store, MENU_VERSIONS.find((version) => version === named) ?? '2');
    if (!dishes.hasChanges(store.id)) return menu;

    const key = `${store.id} ${menu.version} ${dishes.revision(store.id)}`;
    const current = changed.get(key) ?? withChanges(menu, dishes);
    changed.set(key, current);
    return current;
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

export type Menus = ReturnType<typeof createMenus>;
