import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { useNearWindow } from '#/platform/page/nearWindow';
import { categoryRowId, type ExpandedIds, expandedId } from '../../Hooks/menuLists';
import { useMenuStoreSelectors } from '../../Hooks/useMenuStoreSelectors';
import { MenuType } from '../../MenuConstants';
import { VIEW_ID, WEB_ID } from '../../MenuViewIds';
import { useNewMenuStyle } from '../../Styles/NewMenuStyle';
import type { MenuListRow } from '../../Utils/menuRows';
import { CategroyAccordian } from './CategroyAccordian';
import { DynamicMenuListRenderer } from './DynamicMenuListRenderer';
import { type CategoryRows, inParts } from './groupRows';

// Until rows have been drawn, their place is held by what most of them need.
const CARD_HEIGHT = 164;
const VERTICAL_CARD_HEIGHT = 460;

interface NearRowsProps {
  readonly rows: readonly MenuListRow[];
  /** Certainly in the window at first. */
  readonly isFirst: boolean;
  readonly children: ReactNode;
}

/** Draws the rows only while they are near the window, and keeps their place. */
function NearRows({ rows, isFirst, children }: NearRowsProps) {
  const { ref, isNear, height } = useNearWindow(isFirst);
  const { isItemVerticalView } = useMenuStoreSelectors();
  const cardHeight = isItemVerticalView ? VERTICAL_CARD_HEIGHT : CARD_HEIGHT;
  const cards = rows.filter(({ type }) => type === MenuType.ITEM_ROW);
  return (
    <View ref={ref} style={!isNear && { height: height ?? cards.length * cardHeight }}>
      {isNear && children}
    </View>
  );
}

interface CategoryCardProps extends CategoryRows {
  readonly expandedItemId: ExpandedIds;
  readonly hasBackground: boolean;
  readonly isFirst: boolean;
}

/**
 * A category with its items. Its head is always there: links lead to it, and while rows come in
 * above, it keeps its place.
 */
export const CategoryCard = memo(function CategoryCard({
  row,
  rows,
  expandedItemId,
  hasBackground,
  isFirst,
}: CategoryCardProps) {
  const styles = useNewMenuStyle();
  const { collapsedStore, isCustomer } = useMenuStoreSelectors();
  const isOpen = !(collapsedStore && isCustomer) || expandedItemId.has(expandedId(row.props.id));
  return (
    <K3VView
      screenName="menu_screen"
      id={VIEW_ID.ACCORDION_WRAPPER}
      webID={WEB_ID.CATEGORY_CARD}
      nativeID={categoryRowId(row.catIndex)}
      style={[
        hasBackground && styles.accordionWrapper,
        isCustomer ? styles.categoryAccordianCustomer : styles.categoryAccordianFranchise,
      ]}
    >
      <CategroyAccordian row={row} expandedItemId={expandedItemId} />
      {isOpen && (
        <NearRows rows={rows} isFirst={isFirst}>
          {inParts(rows).map((part, index) => (
            <NearRows key={index} rows={part} isFirst={index === 0}>
              {part.map((each, place) => (
                <DynamicMenuListRenderer key={place} row={each} />
              ))}
            </NearRows>
          ))}
        </NearRows>
      )}
    </K3VView>
  );
});
