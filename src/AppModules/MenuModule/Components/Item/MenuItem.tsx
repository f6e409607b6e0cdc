/*
 * Draws the items of one row as cards, each in a cell of the grid, and gives each card the names
 * that its address is made from. Options that are alike for the whole row pass through to
 * SubCatItem untouched.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import type { MenuSubcategory, ShownItem } from '../../MenuModels';
import { WEB_ID } from '../../MenuViewIds';
import { useNewMenuStyle } from '../../Styles/NewMenuStyle';
import { categorySlug } from '../../Utils/categoryLinks';
import type { ItemEntry } from '../../Utils/menuRows';
import { SubCatItem, type SubCatItemProps } from './SubCatItem';

interface MenuItemProps
  extends Pick<
    SubCatItemProps,
    'screenName' | 'isColumnView' | 'isVerticalLayout' | 'customViewStyle'
  > {
  readonly items?: readonly Pick<
    ItemEntry,
    'props' | 'categoryId' | 'categoryName' | 'subCategoryName'
  >[];
  /** The width of a cell. */
  readonly gridStyle?: StyleProp<ViewStyle>;
  /**
   * One picture for the whole row, handed to every card in it.
   */
  readonly subcategory?: Pick<MenuSubcategory<ShownItem>, 'image'>;
  /**
   * Wins over the category of the entry itself, so that addresses keep the name the page was
   * opened with.
   */
  readonly categoryNameFromUrl?: string;
  /**
   * Stands in for the subcategory when its slug comes out empty.
   */
  readonly takeAwayName?: string;
}

/** The cards of one row of items. */
export function MenuItem({
  items = [],
  gridStyle,
  subcategory,
  categoryNameFromUrl,
  takeAwayName,
  ...card
}: MenuItemProps) {
  const styles = useNewMenuStyle();
  // The item's id is the key, so an id may occur only once in a row. Without items the row draws
  // nothing.
  return items.map(({ props: item, categoryId, categoryName, subCategoryName }) => (
    <K3VView key={item.id} webID={WEB_ID.ITEM_COLUMN} style={[styles.gridColumn, gridStyle]}>
      <SubCatItem
        {...card}
        subCategories={item}
        subCatImage={subcategory?.image}
        categoryTitle={categoryNameFromUrl || categorySlug({ id: categoryId, name: categoryName })}
        subCategoryTitle={
          categorySlug({ id: item.subcat ?? undefined, name: subCategoryName }) || takeAwayName
        }
      />
    </K3VView>
  ));
}
