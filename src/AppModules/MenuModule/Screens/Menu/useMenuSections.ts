import { useMemo, useState } from 'react';
import type { RootState } from '#/App/rootReducer';
import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import { useIsOutOfSight } from '#/K3VBaseModule/Navigation/useIsOutOfSight';
import {
  selectIsMenuEmpty,
  selectIsMenuFailed,
  selectIsMenuLoading,
} from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { useIsWide, useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { getNumberOfColumn } from '#/K3VBaseModule/Utils/ScreenModes';
import type { ShownCategory } from '../../MenuModels';
import { flattenMenuData } from '../../Utils/menuRows';
import { constructSectionListData, type MenuSection } from '../../Utils/menuSections';
import { withSettledLead } from '../../Utils/previousOrders';
import { type MenuRoute, selectIsOwnStore } from './menuRoute';

const NO_CATEGORIES: readonly ShownCategory[] = [];

const FILLER = 'placeholder';
export const isFiller = ({ title }: MenuSection) => title === FILLER;

/** Empty cells behind the last cards, so that they keep the width of the others. */
function fillLastRow(sections: readonly MenuSection[], columns: number): readonly MenuSection[] {
  const missing = (columns - (sections.length % columns)) % columns;
  const fillers = Array.from({ length: missing }, (_, index) => ({
    id: `${FILLER}_${index}`,
    title: FILLER,
    name: FILLER,
    data: [],
    index: sections.length + index,
  }));
  return [...sections, ...fillers];
}

const withoutLeading = (sections: readonly MenuSection[]) => sections.slice(1);

/** What the menu was cut down for: another takeaway, order type or day brings another one. */
const selectOccasion = (state: RootState) => {
  const { currentFilteredMenuOrderType: orderType, currentFilteredMenuDay: day } = state.menuState;
  return [selectStoreId(state), orderType, day].join();
};

/** While a new menu loads, the one before. What would push the dishes away waits until nobody sees it. */
function useShownMenu() {
  const isOutOfSight = useIsOutOfSight();
  const isWaiting = useAppSelector(selectIsMenuLoading);
  const menu = useAppSelector((state) => state.menuState.uiFilteredMenu);
  const occasion = useAppSelector(selectOccasion);
  const [held, setHeld] = useState({ menu, occasion, shown: menu });
  const isOutdated = held.menu !== menu || (isOutOfSight && held.shown !== menu);
  if (!isWaiting && isOutdated) {
    const isSeen = !isOutOfSight && held.occasion === occasion && held.shown?.length;
    const shown = isSeen && held.shown && menu ? withSettledLead(held.shown, menu) : menu;
    setHeld({ menu, occasion, shown });
  }
  return held.shown;
}

/** The menu as the page lays it out. */
export function useMenuSections() {
  const modes = useScreenModes();
  const shown = useShownMenu();
  const isColumnView = Boolean(useAppSelector((state) => state.menuState.hasImageForAllCategories));

  const columns = getNumberOfColumn(modes, isColumnView, true);
  const sections = useMemo(() => withoutLeading(constructSectionListData(shown)), [shown]);
  const cells = useMemo(
    () => (isColumnView ? fillLastRow(sections, columns) : sections),
    [sections, isColumnView, columns],
  );
  return { categories: shown ?? NO_CATEGORIES, sections, cells, columns, isColumnView };
}

/** The same as the flat rows of the wide site's lists. */
export function useMenuRows(sections: readonly MenuSection[]) {
  const isWide = useIsWide();
  const isVertical = useAppSelector((state) => state.appConfiguratorState.menu_item_vertical_view);
  const columns = isVertical && isWide ? 3 : 2;
  return useMemo(() => flattenMenuData(sections, columns).imenuData, [sections, columns]);
}

export type MenuLook = 'content' | 'empty' | 'failed' | 'loading';

/** A menu that is held stays after a later failure; another takeaway's never shows. */
export function useMenuLook(route: MenuRoute, hasSections: boolean): MenuLook {
  return useAppSelector((state) => {
    if (selectIsMenuLoading(state)) return 'loading';
    const isOwn = selectIsOwnStore(state, route);
    if (hasSections && isOwn) return 'content';
    if (selectIsMenuEmpty(state)) return 'empty';
    if (selectIsMenuFailed(state)) return 'failed';
    // Everything in it may be off at this hour, or for this order type.
    const isLoaded = state.uiState.menuUIState === UI_STATE_TYPES.SUCCESS && isOwn;
    return isLoaded ? 'empty' : 'loading';
  });
}
