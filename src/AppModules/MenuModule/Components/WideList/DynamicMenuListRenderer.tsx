/*
 * Turns one flat menu row into its view, chosen by the row's type. Titles and items get the same
 * wrapper, while a description is drawn bare. An item row becomes a grid of cards with an
 * upselling strip under it, and the page scrolls to that strip shortly after it reports that it is
 * shown. The only state read here is the menu's layout and folding settings.
 */
import { memo, type ReactNode } from 'react';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { pageGeometry } from '#/platform/page/pageGeometry';
import { useMenuStoreSelectors } from '../../Hooks/useMenuStoreSelectors';
import { MenuType } from '../../MenuConstants';
import { VIEW_ID, WEB_ID } from '../../MenuViewIds';
import { useNewMenuStyle } from '../../Styles/NewMenuStyle';
import { isCategorySameAsSubCategory } from '../../Utils/itemNames';
import type { ItemRow, MenuListRow } from '../../Utils/menuRows';
import { isPreviousOrderItem } from '../../Utils/previousOrders';
import { InlineUpsellingList } from '../Item/InlineUpsellingList';
import { MenuItem } from '../Item/MenuItem';
import { CategoryDescription } from '../Lists/CategoryDescription';
import { SubCategoryTitleCard } from './SubCategoryTitleCard';

const SCREEN = 'item';
const STRIP = VIEW_ID.UPSELLING_INLINE_LIST;
const STRIP_DELAY_MS = 200;
const ROOM_ABOVE_STRIP = 200;

/** The strip has its height only after a moment. */
const showStrip = () =>
  void setTimeout(() => pageGeometry.scrollTo(STRIP, ROOM_ABOVE_STRIP), STRIP_DELAY_MS);

/**
 * Where neither condition holds, the style is `false`, which React Native ignores, so the wrapper
 * stays but adds no look.
 */
function SubCategoryAccordian({ children }: { readonly children: ReactNode }) {
  const styles = useNewMenuStyle();
  const { isCustomer, subCatCollapsedStore } = useMenuStoreSelectors();
  return (
    <K3VView
      screenName="menu_screen"
      id={VIEW_ID.ACCORDION_WRAPPER}
      style={(isCustomer || subCatCollapsedStore) && styles.subCatCustomerAccordian}
    >
      {children}
    </K3VView>
  );
}

/**
 * The grid style and the strip's `columns` hang on the same flag and must change together: three
 * columns for vertical cards, otherwise two halves. The strip gets the ids as one string, so items
 * 11 and 12 give "11,12", which stays equal between drawings where a new array would not. A row
 * without items passes `undefined` on as its first item.
 */
function ItemCards({ items }: Pick<ItemRow, 'items'>) {
  const styles = useNewMenuStyle();
  const { isItemVerticalView: isVertical } = useMenuStoreSelectors();
  return (
    <>
      <K3VView webID={WEB_ID.ITEM_ROW} style={styles.gridRow}>
        <MenuItem
          items={items}
          screenName={SCREEN}
          gridStyle={isVertical ? styles.gridThreeColumn : styles.gridColumnHalf}
          isVerticalLayout={isVertical}
        />
      </K3VView>
      <InlineUpsellingList
        id={STRIP}
        items={items.map(({ props }) => props.id).join()}
        columns={isVertical ? 3 : 2}
        isPreviousOrderItem={isPreviousOrderItem(items[0]?.props)}
        onShowUpsell={showStrip}
      />
    </>
  );
}

/** One row of an open category: a subcategory's title or description, or items side by side. */
export const DynamicMenuListRenderer = memo(function DynamicMenuListRenderer({
  row,
}: {
  /**
   * Drawn again for a new row object, not for a new set of open categories, since that isn't
   * passed down here.
   */
  readonly row: MenuListRow;
}) {
  switch (row.type) {
    case MenuType.SUBCATEGORY:
      // One that is named like its category needs no title.
      return isCategorySameAsSubCategory(row.props.categoryName, row.props.name) ? (
        <SubCategoryAccordian>
          <SubCategoryTitleCard {...row.props} />
        </SubCategoryAccordian>
      ) : null;
    case MenuType.SUBCATEGORY_DESCRIPTION:
      return <CategoryDescription text={row.props.subCatDescription} screenName={SCREEN} />;
    case MenuType.ITEM_ROW:
      return (
        <SubCategoryAccordian>
          <ItemCards items={row.items} />
        </SubCategoryAccordian>
      );
    // Category heads have a view of their own and are cut off before the rows get here, so an
    // unlisted type draws nothing.
    default:
      return null;
  }
});
