/*
 * Opens the sheet of a recommended dish and finds the parts of its address. findItemLink searches
 * the shown menu for the category and the subcategory that hold the dish, and openRecommendedItem
 * joins that link with the takeaway's place and the dish as withAddOns completes it. A dish that
 * the menu lacks gets no link and keeps its own record, and its sheet is still opened.
 */
import type { AppStore } from '#/App/createAppStore';
import type { RootState } from '#/App/rootReducer';
import type { RecommendedItem } from '#/AppModules/HomeModule/HomeModels';
import {
  getCurrentPageFromNavigation,
  handleNavigation,
} from '#/K3VBaseModule/Navigation/NavigationService';
import {
  selectStoreConfigResponse,
  selectStoreV3_5Status,
  selectStoreV3Status,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { isSameId, isSameString, safeArray } from '#/K3VBaseModule/Utils/Guards';
import { ENABLED } from '../../MenuConstants';
import type { ShownCategory } from '../../MenuModels';
import { selectMenuItemsObject } from '../../MenuSelectors';
import { categorySlug } from '../../Utils/categoryLinks';
import { itemLinkParams } from '../../Utils/itemLinks';
import { routePlace } from '../../Utils/routePlace';

/** What its address is made of: the category and the subcategory that hold it. */
export function findItemLink(menu: readonly ShownCategory[], item: RecommendedItem) {
  // The category is found by the dish's `category_id`, the subcategory by looking for the dish
  // among its items. If a dish stands in several subcategories, the first one gives the address.
  const category = menu.find(({ id }) => isSameId(item.category_id, id));
  const subcategory = safeArray(category?.subcat).find((entry) =>
    entry.item?.some(({ id }) => isSameId(item.id, id)),
  );
  if (!category || !subcategory) return undefined;
  return itemLinkParams(item, categorySlug(category), categorySlug(subcategory));
}

/** The recommended record lacks the add-ons, which the menu's own has. */
export function withAddOns(state: RootState, item: RecommendedItem): RecommendedItem {
  const own = selectMenuItemsObject(state)?.[String(item.id)];
  if (!own) return item;
  // Only the add-on field that fits the store's version is taken over, into a copy, so the record
  // in the store stays as it was. The 3.5 check comes first and wins if both statuses are on.
  if (selectStoreV3_5Status(state)) return { ...item, selections: own.selections };
  const isV3 = isSameString(String(selectStoreV3Status(state)), ENABLED);
  return isV3 ? { ...item, next_moves: own.next_moves } : item;
}

export function openRecommendedItem(
  { getState }: AppStore,
  item: RecommendedItem,
  link?: ReturnType<typeof findItemLink>,
) {
  // The link is spread after the place, so its values win where both have a field. The state is
  // read at the press, so the add-ons come from the menu as it is then.
  handleNavigation('new_menu_item_detail_screen_modal', {
    ...routePlace(selectStoreConfigResponse(getState())),
    ...link,
    itemDetail: withAddOns(getState(), item),
    isFromPreviousOrder: true,
    fromBasketRecommendation: true,
    titleRouteName: getCurrentPageFromNavigation() || undefined,
  });
}
