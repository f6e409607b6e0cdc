/*
 * Ties a section of the menu to the store and to navigation, and leaves the drawing to
 * CategoryListComponent. Being memoised, an entry is drawn again when its category, its shape or
 * its mark for the basket changes, not whenever the list around it is. A press reads the store
 * afresh, reports the category and then opens its page.
 */
import { memo } from 'react';
import { selectBasketViewItems } from '#/AppModules/BasketModule/BasketSelectors';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { firstLetterUppercase } from '#/K3VBaseModule/Utils/Formatting';
import { isValidString, safeArray } from '#/K3VBaseModule/Utils/Guards';
import { menuCellId } from '../../Hooks/menuLists';
import { slugAmong } from '../../Utils/categoryLinks';
import { isItemAddedToCartFromCategory } from '../../Utils/menuAndCart';
import { formatCategoryName } from '../../Utils/menuLinks';
import { getSubCategories, type MenuSection } from '../../Utils/menuSections';
import { routePlace } from '../../Utils/routePlace';
import { showCategoryTags } from '../../Utils/showCategoryTags';
import { CategoryListComponent } from './CategoryListComponent';

/** Its own picture, else its first subcategory's, else that of the first item. */
export function findImageInData({ image, data }: MenuSection): string | undefined {
  const subcategories = safeArray(data);
  // The first subcategory that has items is the one asked for item pictures. Those of later
  // subcategories aren't looked at.
  const firstItems = subcategories.find(({ item }) => item?.length)?.item;
  // Pictures of all subcategories come before those of items: with none on the category and the
  // first subcategory, and 'b.jpg' on the second, the result is 'b.jpg', even if an item of the
  // first has one.
  return [
    image,
    ...subcategories.map((subcategory) => subcategory.image),
    ...safeArray(firstItems).map((item) => item.image),
  ].find(isValidString);
}

interface ListViewRenderItemProps {
  readonly item: MenuSection;
  readonly isColumnView?: boolean;
}

/** A category in the phone's menu. Its press opens the category's page. */
export const ListViewRenderItem = memo(function ListViewRenderItem({
  item: category,
  isColumnView,
}: ListViewRenderItemProps) {
  const store = useAppStore();
  // The selector gives a yes or no, so a change in the basket redraws this entry when the answer
  // flips and not for every item added.
  const isInBasket = useAppSelector((state) =>
    isItemAddedToCartFromCategory(
      category.id,
      state.menuState.uiFilteredMenu,
      selectBasketViewItems(state),
    ),
  );
  // The tags get the formatted name, while tracking and the opened page get the title. The route's
  // name is made among the filtered menu.
  function open() {
    const { id, title } = category;
    const state = store.getState();
    showCategoryTags(state, firstLetterUppercase(formatCategoryName(category.name)));
    trackEvent(ANALYTICS_EVENTS.ITEM_CATEGORY, { item_category_name: title });
    handleNavigation('item', {
      ...routePlace(selectStoreConfigResponse(state)),
      categoryId: id,
      categoryName: slugAmong(state.menuState.uiFilteredMenu, category),
      title,
    });
  }
  // getSubCategories may give nothing, and then the line under the title is left out.
  return (
    <CategoryListComponent
      nativeID={menuCellId(category.id)}
      isColumnView={isColumnView}
      title={category.title}
      subCategoriesComaSeparated={getSubCategories(category.data, category.name)?.join(', ')}
      itemAddedToCartFromCategory={isInBasket}
      image={findImageInData(category)}
      onPress={open}
    />
  );
});
