import { memo, useMemo } from 'react';
import { View } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { selectCartItems } from '#/AppModules/BasketModule/BasketSelectors';
import { isNotSameStore } from '#/AppModules/BasketModule/Utils/basketStore';
import { selectBasketStoreID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { useNearWindow } from '#/platform/page/nearWindow';
import { categoryRowId, type ExpandedIds, expandedId } from '../../Hooks/menuLists';
import { useMenuStoreSelectors } from '../../Hooks/useMenuStoreSelectors';
import { MenuType } from '../../MenuConstants';
import { NATIVE_ID } from '../../MenuViewIds';
import { useNewMenuStyle } from '../../Styles/NewMenuStyle';
import type { MenuListRow } from '../../Utils/menuRows';
import { useStripReset } from '../Item/useStripReset';
import { CategroyAccordian } from './CategroyAccordian';
import { DynamicMenuListRenderer } from './DynamicMenuListRenderer';
import { type CategoryRows, groupRows } from './groupRows';

/** Until rows have been drawn, their places are held by what most of them need. */
const CARD_HEIGHT = 162;
const VERTICAL_CARD_HEIGHT = 460;

interface PartProps {
  readonly rows: readonly MenuListRow[];
}

/** Some rows, which are there only while they are near the window. */
const MenuPart = memo(function MenuPart({ rows }: PartProps) {
  const { ref, isNear, height } = useNearWindow();
  const { isItemVerticalView } = useMenuStoreSelectors();
  const cardHeight = isItemVerticalView ? VERTICAL_CARD_HEIGHT : CARD_HEIGHT;
  const cards = rows.filter(({ type }) => type === MenuType.ITEM_ROW);
  return (
    <View ref={ref} style={!isNear && { height: height ?? cards.length * cardHeight }}>
      {isNear && rows.map((row, index) => <DynamicMenuListRenderer key={index} row={row} />)}
    </View>
  );
});

const selectHasBasket = (state: RootState): boolean =>
  selectCartItems(state).length > 0 &&
  !isNotSameStore(selectBasketStoreID(state), selectStoreId(state));

interface MenuListProps {
  readonly rows: readonly MenuListRow[];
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
  const { collapsedStore, isCustomer } = useMenuStoreSelectors();
  const hasBasket = useAppSelector(selectHasBasket);
  const categories = useMemo(() => groupRows(rows), [rows]);
  useStripReset();
  const isOpen = ({ row }: CategoryRows) =>
    !(collapsedStore && isCustomer) || expandedItemId.has(expandedId(row.props.id));
  return (
    <K3VView nativeID={NATIVE_ID.MENU_LIST_SECTION}>
      {categories.map((category) => (
        <View
          key={category.row.props.id}
          id={categoryRowId(category.row.catIndex)}
          style={[
            hasBackground && styles.accordionWrapper,
            isCustomer ? styles.categoryAccordianCustomer : styles.categoryAccordianFranchise,
          ]}
        >
          <CategroyAccordian row={category.row} expandedItemId={expandedItemId} />
          {isOpen(category) &&
            category.parts.map((part, index) => <MenuPart key={index} rows={part} />)}
        </View>
      ))}
      {/* Room for the basket's bar. */}
      {hasBasket && <View style={styles.cartStyle} />}
    </K3VView>
  );
});
