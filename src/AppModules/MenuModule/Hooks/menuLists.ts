import { createContext, useContext } from 'react';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';

/** The ids of the categories that are open, where the menu folds. */
export type ExpandedIds = ReadonlySet<string>;

export const expandedId = (id: LooseNumber | Missing): string => String(id);

/** What the menu's page does for its lists. It never changes, so rows needn't watch it. */
export interface MenuLists {
  /** Opens or closes what the id stands for. */
  readonly toggleAccordion: (id: string) => void;
  /** Keeps the row at that place as the category that was pressed; -1 forgets it. */
  readonly onPress: (position: number) => void;
  /** Scrolls the page to the category's row at that place. */
  readonly scrollToRow: (position: number) => void;
}

const nothing = () => {};

export const MenuListsContext = createContext<MenuLists>({
  toggleAccordion: nothing,
  onPress: nothing,
  scrollToRow: nothing,
});

export const useMenuLists = (): MenuLists => useContext(MenuListsContext);

/** The element id of a category's row in the wide site's main list. */
export const categoryRowId = (position: number): string => `menu-row-${position}`;

/** Of a category in the narrow page's list. */
export const menuCellId = (id: LooseNumber | Missing) => `menu-cell-${id}`;
