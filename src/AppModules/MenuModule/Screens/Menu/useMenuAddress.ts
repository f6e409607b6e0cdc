import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import {
  handleBack,
  handleNavigation,
  handleReplace,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isSameId, isValidString, safeArray } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import type { ShownCategory } from '../../MenuModels';
import { findByLink, hasSlug } from '../../Utils/categoryLinks';
import { itemLinkParams } from '../../Utils/itemLinks';
import { routePlace } from '../../Utils/routePlace';
import type { MenuPageProps, MenuRoute } from './menuRoute';
import type { MenuLook } from './useMenuSections';
import { useIsLandingHome } from './useSitePage';

const { MENU_SCREEN, MENU_SCREEN_FOR_ITEM, NEW_MENU_SUBCAT_ITEMS_SCREEN } = SCREEN_OPTIONS;
const CATEGORY_ROUTES: readonly string[] = [
  MENU_SCREEN.route_name,
  NEW_MENU_SUBCAT_ITEMS_SCREEN.route_name,
];

const isNumeric = (text: unknown) => /^\d+$/.test(String(text));

/** The item of an address. A number in its name's place is its id, unless the id is there too. */
export function findLinkedItem(categories: readonly ShownCategory[], params: MenuRoute['params']) {
  const { categoryName = '', subCategoryName = '', itemName = '', itemId } = params ?? {};
  const items = categories
    // Several may have the name.
    .filter((category) => hasSlug(category, categoryName))
    .flatMap(({ subcat }) => safeArray(subcat))
    .filter((subcategory) => hasSlug(subcategory, subCategoryName))
    .flatMap(({ item }) => safeArray(item));
  if (isValidString(itemId)) {
    return items.find((item) => isSameId(itemId, item.id) && hasSlug(item, itemName));
  }
  return items.find(({ id }) => isNumeric(itemName) && Number(id) === Number(itemName));
}

interface Menu {
  readonly categories: readonly ShownCategory[];
  readonly look: MenuLook;
}

/** Follows an address that names a category or an item, and leaves one that names none of the menu. */
export function useMenuAddress({ navigation, route }: MenuPageProps, { categories, look }: Menu) {
  const { name, params } = route;
  const { getState } = useAppStore();
  const isFocused = useIsFocused();
  const isLanding = useIsLandingHome();
  const isWide = useIsWide();
  const storeName = useAppSelector(selectStoreConfigResponse)?.name;
  const { categoryName, subCategoryName, itemName, itemId } = params ?? {};
  const isLoaded = look === 'content' || look === 'empty';

  // In place of the wrong address, or the way back would lead there and on again.
  const checkCategory = useEffectEvent(() => {
    // A phone has no address; there the name is only what an offer leads to.
    if (!isWeb() || !isCustomerApp()) return;
    if (!CATEGORY_ROUTES.includes(name) || !isValidString(categoryName)) return;
    const category = findByLink(categories, params?.categoryId, categoryName);
    if (!category) {
      handleReplace(isLanding ? 'menu_screen' : 'customer_custom_screen');
    } else if (
      isValidString(subCategoryName) &&
      !findByLink(category.subcat, params?.subCategoryId, subCategoryName)
    ) {
      handleReplace('item', { categoryName });
    }
  });

  const opened = useRef('');
  const openItem = useEffectEvent(() => {
    const isWhole = categoryName && subCategoryName && itemName;
    if (name !== MENU_SCREEN_FOR_ITEM.route_name || !isWhole || categories.length === 0) return;
    if (!isNumeric(itemName) && !isValidString(itemId)) return;
    // The menu is built anew while the sheet is open, also after the item was added.
    const address = [categoryName, subCategoryName, itemName, itemId].join('/');
    if (opened.current === address) return;
    opened.current = address;

    const item = findLinkedItem(categories, params);
    if (!item) {
      if (isValidString(categoryName)) handleBack(navigation, 'item', { categoryName });
      return;
    }
    const itemLink = itemLinkParams(item, categoryName, subCategoryName);
    if (isValidString(itemId)) {
      const { town, slug_name } = routePlace(selectStoreConfigResponse(getState()));
      handleNavigation('new_menu_item_detail_screen_modal', {
        ...itemLink,
        town,
        slug_name,
        itemDetail: item,
        isLandscapeTabletWebDevice: isWide,
      });
    } else {
      // Comes back with the whole address.
      handleReplace('menu_screen_for_item', itemLink);
    }
  });

  useEffect(() => {
    // The menu changes under other pages too; there it must move nothing.
    if (!isLoaded || !isFocused) return;
    checkCategory();
    openItem();
  }, [isLoaded, isFocused, categories, storeName, route]);
}
