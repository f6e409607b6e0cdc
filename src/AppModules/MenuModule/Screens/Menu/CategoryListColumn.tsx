/*
 * Draws the column of category links beside the wide menu and scrolls the page to the entry of the
 * active category. The parent passes the active index down; every entry compares its own catIndex
 * with it, and the same number builds the native id that the column's effect looks for. A press
 * toggles the category's accordion and then runs the click handler that useMenuData returns. The
 * column's height is limited by the window, so a long list scrolls inside it.
 */
import { memo, useEffect } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableNativeFeedback } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableNativeFeedback/K3VTouchableNativeFeedback';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { insideApp } from '#/K3VBaseModule/UI/CustomUI/NavLink/linkTarget';
import { useFirstRows } from '#/K3VBaseModule/Utils/useFirstRows';
import { pageGeometry } from '#/platform/page/pageGeometry';
import { type ExpandedIds, expandedId, useMenuLists } from '../../Hooks/menuLists';
import { useMenuData } from '../../Hooks/useMenuData';
import { useMenuStoreSelectors } from '../../Hooks/useMenuStoreSelectors';
import { NATIVE_ID, VIEW_ID, WEB_ID } from '../../MenuViewIds';
import { useNewMenuStyle } from '../../Styles/NewMenuStyle';
import type { CategoryRow } from '../../Utils/menuRows';

const SCREEN = 'menu_screen';
const GAP = 16;
const ROOM_BELOW = 30;
/** More than a window shows below the page's head. */
const FIRST_ENTRIES = 12;

/**
 * The entry and the column's effect both build the id here from the category's index, so 3 gives
 * menu-column-3 on both sides. If one side built it differently, the scroll would find no entry.
 */
const entryId = (position: number) => `menu-column-${position}`;

interface CategoryEntryProps {
  readonly row: CategoryRow;
  readonly isActive: boolean;
  readonly expandedItemId: ExpandedIds;
}

/**
 * Memoised: when the active index moves from 2 to 3, just those two entries get a new isActive,
 * and the others can skip the render as long as their row and expandedItemId keep their identity.
 */
const CategoryEntry = memo(function CategoryEntry({
  row,
  isActive,
  expandedItemId,
}: CategoryEntryProps) {
  const styles = useNewMenuStyle();
  const { toggleAccordion } = useMenuLists();
  const { id, title } = row.props;
  // An inactive entry passes undefined, so useMenuData never learns the active index from it.
  const activeIndex = isActive ? row.catIndex : undefined;
  const { hashRef, textStyle, viewStyle, handleCategoryClick } = useMenuData({
    row,
    activeIndex,
    expandedItemId,
  });
  function press() {
    toggleAccordion(expandedId(id));
    handleCategoryClick();
  }
  const link = {
    role: 'link' as const,
    href: hashRef,
    'aria-current': isActive ? 'location' : undefined,
    onPress: insideApp(press),
  };
  return (
    <K3VView nativeID={entryId(row.catIndex)} webID={WEB_ID.LEFT_CATEGORY_ITEM}>
      <K3VTouchableNativeFeedback
        screenName={SCREEN}
        id={VIEW_ID.CATEGORY}
        {...link}
        activeOpacity={0.9}
        style={styles.renderViewStyle}
      >
        <K3VText
          screenName={SCREEN}
          id={`${VIEW_ID.CATEGORY}${title}`}
          numberOfLines={3}
          style={textStyle}
        >
          {title}
        </K3VText>
      </K3VTouchableNativeFeedback>
      {isActive && <K3VView webID={WEB_ID.CATEGORY_ACTIVE_BAR} style={viewStyle} />}
    </K3VView>
  );
});

interface CategoryListColumnProps {
  readonly categories: readonly CategoryRow[];
  readonly activeIndex: number;
  readonly expandedItemId: ExpandedIds;
}

/** The categories beside the wide menu; it stays in view and follows the one that is read. */
export function CategoryListColumn({
  categories,
  activeIndex,
  expandedItemId,
}: CategoryListColumnProps) {
  const styles = useNewMenuStyle();
  const texts = useTexts();
  const { dynamicHeaderHeight } = useMenuStoreSelectors();
  // The window's height less the header and the room below: 900 with a header of 100 leaves 900 -
  // 100 - 30 = 770.
  const maxHeight = useWindowDimensions().height - dynamicHeaderHeight - ROOM_BELOW;
  // Runs after mounting and again when the active index changes, not when the categories alone do.
  useEffect(() => pageGeometry.scrollTo(entryId(activeIndex), 0), [activeIndex]);
  return (
    <View
      id={NATIVE_ID.CATEGORY_SECTION}
      role="navigation"
      aria-label={texts.MENU}
      style={[styles.categoryColumnStyle, styles.fixedStickyViewStyle, { top: GAP }]}
    >
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={[styles.leftSideListViewStyle, { maxHeight }]}
      >
        {useFirstRows(categories, FIRST_ENTRIES).map((row) => (
          <CategoryEntry
            key={row.catIndex}
            row={row}
            isActive={row.catIndex === activeIndex}
            expandedItemId={expandedItemId}
          />
        ))}
      </ScrollView>
    </View>
  );
}
