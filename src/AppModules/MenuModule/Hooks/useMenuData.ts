/*
 * Gathers what the views of one category need, from its row, the open ids and the store's
 * settings. The open state and the active place are handed in by the caller and only compared
 * here. The click handler updates the address, reports the click and then tells the menu's lists
 * which row was pressed, but it doesn't toggle the category; the caller does that.
 */
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { redirectURL } from '#/K3VBaseModule/Navigation/RouterConstants';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { replaceWindowRoute } from '#/K3VBaseModule/Utils/WebPage';
import { type CategoryRow, getCategoryImage } from '../Utils/menuRows';
import { showCategoryTags } from '../Utils/showCategoryTags';
import { type ExpandedIds, expandedId, useMenuLists } from './menuLists';
import { useMenuStoreSelectors } from './useMenuStoreSelectors';
import { useMenuStyles } from './useMenuStyles';

interface MenuDataInputs {
  readonly row: CategoryRow;
  /**
   * Left out, it equals no row's place, so the category is never styled as active.
   */
  readonly activeIndex?: number;
  readonly expandedItemId: ExpandedIds;
  readonly isFromLeftSideView?: boolean;
}

/** Whether something is open; where the menu doesn't fold, nothing is. */
export const useAccordion = (
  expandedItemId: ExpandedIds,
  itemId: string,
  isCollapsedEnabled: boolean,
): boolean => isCollapsedEnabled && expandedItemId.has(itemId);

/** What the views of one category share: its link, looks and picture, and what a press does. */
export function useMenuData({
  row,
  activeIndex,
  expandedItemId,
  isFromLeftSideView,
}: MenuDataInputs) {
  // The store itself, not a selected state: the handler reads the state at the time of the press,
  // and changes to it don't draw the category again.
  const store = useAppStore();
  const { onPress, scrollToRow } = useMenuLists();
  const { isCustomer, collapsedStore, advancedCategoryImage } = useMenuStoreSelectors();
  const { catIndex: index, props } = row;
  // For the slug `pizza` this is `#pizza`, or on a takeaway's own site the order page's path
  // followed by `/pizza`.
  const hashRef = isCustomer ? `${redirectURL.ORDER_NOW}/${props.slug}` : `#${props.slug}`;
  const isCollapsedEnabled = collapsedStore && isCustomer;

  function handleCategoryClick() {
    if (isWeb()) replaceWindowRoute(null, null, hashRef);
    showCategoryTags(store.getState(), props.title);
    trackEvent(ANALYTICS_EVENTS.ITEM_CATEGORY, { item_category_name: props.title });
    // `index` is the place among all rows, not among categories. A first category with three rows
    // takes places 0 to 4, end marker included, so the next one is 5.
    onPress(index);
    scrollToRow(index);
  }

  return {
    ...useMenuStyles({ isActive: index === activeIndex, isFromLeftSideView }),
    categoryImage: getCategoryImage({ item: row }, advancedCategoryImage),
    handleCategoryClick,
    hashRef,
    isCollapsedEnabled,
    isCollapsedTA: useAccordion(expandedItemId, expandedId(props.id), isCollapsedEnabled),
  };
}
