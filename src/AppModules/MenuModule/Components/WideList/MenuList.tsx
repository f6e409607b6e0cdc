/*
 * Draws the wide site's menu as a column of category cards. The flat rows are grouped by category,
 * the hook for first rows decides which groups are handed to the cards, and the open ids are
 * passed through untouched. When the basket belongs to the open takeaway, an empty block is added
 * at the end.
 */
import { memo, useMemo } from 'react';
import { View } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { selectCartItems } from '#/AppModules/BasketModule/BasketSelectors';
import { isNotSameStore } from '#/AppModules/BasketModule/Utils/basketStore';
import { selectStoreIdOfBasket } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { useFirstRows } from '#/K3VBaseModule/Utils/useFirstRows';
import type { ExpandedIds } from '../../Hooks/menuLists';
import { NATIVE_ID } from '../../MenuViewIds';
import { useNewMenuStyle } from '../../Styles/NewMenuStyle';
import type { MenuListRow } from '../../Utils/menuRows';
import { useStripReset } from '../Item/useStripReset';
import { CategoryCard } from './CategoryCard';
import { groupRows } from './groupRows';

/**
 * A basket filled at another takeaway doesn't count. The result is a plain boolean, so adding a
 * second item doesn't draw the list again on its account.
 */
const selectHasBasket = (state: RootState): boolean =>
  selectCartItems(state).length > 0 &&
  !isNotSameStore(selectStoreIdOfBasket(state), selectStoreId(state));

/** The first categories mostly fill the window. */
const FIRST_CATEGORIES = 2;

interface MenuListProps {
  readonly rows: readonly MenuListRow[];
  /**
   * Goes to every card, so a toggle draws all the cards again; the rows inside are memoised by
   * their row and are spared.
   */
  readonly expandedItemId: ExpandedIds;
  /** On a picture, each category needs a ground of its own. */
  readonly hasBackground: boolean;
}

/** The whole menu beside the column of its categories, on the wide site. */
export const MenuList = memo(function MenuList({
  rows,
  expandedItemId,
  hasBackground,
}: MenuListProps) {
  const styles = useNewMenuStyle();
  const hasBasket = useAppSelector(selectHasBasket);
  // Grouping builds new objects and slices. Without the memo each drawing would hand the cards new
  // `rows`, and their own memo would never hold.
  const all = useMemo(() => groupRows(rows), [rows]);
  const categories = useFirstRows(all, FIRST_CATEGORIES);
  useStripReset();
  return (
    <K3VView nativeID={NATIVE_ID.MENU_LIST_SECTION}>
      {categories.map((category, index) => (
        <CategoryCard
          key={category.row.props.id}
          {...category}
          expandedItemId={expandedItemId}
          hasBackground={hasBackground}
          isFirst={index === 0}
        />
      ))}
      {/* Room for the basket's bar. */}
      {hasBasket && <View style={styles.cartStyle} />}
    </K3VView>
  );
});
