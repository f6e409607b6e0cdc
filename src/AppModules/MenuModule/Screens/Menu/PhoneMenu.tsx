/*
 * Draws the menu of narrow layouts as one list, with the takeaway's head as its header and the
 * site's footer at its end. The look chooses between rows, a skeleton and a notice; rows and
 * scroll target are held back until it is 'content'. Scrolling feeds three places: the shared
 * animated value that moves the head, a ref that remembers this menu's own offset, and the
 * parent's callback. A target category is turned from a cell into a row, and a scroll that fails
 * is tried again after a pause.
 */
import { useIsFocused } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { FlatList, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { selectIsNewDineInFlow } from '#/AppModules/DineInModule/Utils/isNewDineInFlowChecker';
import { selectGroupParticipant } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { PageFooter } from '#/K3VBaseModule/UI/CustomUI/Page/PageFooter';
import { ListViewSkeletonLoader } from '#/K3VBaseModule/UI/CustomUI/SkeletonLoaders/SkeletonLoaders';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { useFirstRows } from '#/K3VBaseModule/Utils/useFirstRows';
import { useTimer } from '#/K3VBaseModule/Utils/useTimer';
import { pageGeometry } from '#/platform/page/pageGeometry';
import { ListViewRenderItem } from '../../Components/Lists/ListViewRenderItem';
import { MenuNotice } from '../../Components/Lists/MenuNotice';
import { ValueScroller } from '../../Components/Lists/ValueScroller';
import { LateMenuSeoBlock } from '../../Components/Seo/LateMenuSeoBlock';
import { menuCellId } from '../../Hooks/menuLists';
import { NATIVE_ID } from '../../MenuViewIds';
import { useNewMenuStyle } from '../../Styles/NewMenuStyle';
import { TOP_BAR_HEIGHT } from '../../Styles/TopBarComponentStyle';
import type { MenuSection } from '../../Utils/menuSections';
import { DualPriceNote } from './DualPriceNote';
import { MenuHead } from './MenuHead';
import { MENU_TOP, menuScroll } from './menuMotion';
import { useFooterLink } from './useFooterLink';
import { isFiller, type MenuLook, type useMenuSections } from './useMenuSections';
import type { TargetCategory } from './useTargetCategory';

const RETRY_MS = 300;
/**
 * A constant outside the component keeps its identity between renders, so the list and
 * useFirstRows don't see new data each time while nothing is loaded.
 */
const NO_CELLS: readonly MenuSection[] = [];
/**
 * Stands in for the real target until there is content. When the real one takes its place, its id
 * changes and the scroll effect runs.
 */
const NO_TARGET: TargetCategory = { id: undefined, press: undefined };
/** As many as a phone's window shows below the head. */
const FIRST_CELLS = 8;

/** How much of a scrolled list lies under the compact bar and the notch. */
function useCoveredTop(): number {
  // With an inset of 44 the covered part is 44 plus the bar's height; a row scrolled to offset 0
  // would lie hidden under it.
  const { top } = useSafeAreaInsets();
  const isAtTable = useAppSelector(selectIsNewDineInFlow);
  const isWide = useIsWide();
  // There the bars stand above the list.
  return isWide || isAtTable ? 0 : top + TOP_BAR_HEIGHT;
}

/** The list's way to a row, which may not be drawn yet. */
function useListScroll(
  { cells, columns }: PhoneMenuProps['menu'],
  { id: target, press }: TargetCategory,
) {
  const list = useRef<FlatList<MenuSection>>(null);
  const timer = useTimer();
  // The effect below depends on this flag and not on the cells, so a refreshed list doesn't pull
  // the reader back to the target.
  const hasCells = cells.length > 0;
  const viewOffset = useCoveredTop();

  // Takes a row, not a cell. The row's first cell stands for it: with 2 columns, row 2 starts at
  // cell 4.
  function goTo(index: number) {
    const cell = menuCellId(cells[index * columns]?.id);
    // A browser's list isn't told when its rows move, as under a head that has grown.
    if (pageGeometry.topOf(cell) !== undefined) pageGeometry.scrollTo(cell, viewOffset);
    else list.current?.scrollToIndex({ index, viewOffset });
  }
  const scrollTo = (index: number, delay = 0) => timer.start(delay, () => goTo(index));
  // An effect event reads the latest cells and columns without being a dependency of the effect
  // that calls it.
  const bringIntoView = useEffectEvent(() => {
    const index = cells.findIndex(({ id }) => id === target);
    // A target that isn't among the cells gives -1 and is ignored. Otherwise the cell becomes its
    // row: cell 5 in 2 columns is Math.floor(5 / 2) = 2.
    if (index >= 0) scrollTo(Math.floor(index / columns));
  });
  // press is a dependency though the effect doesn't read it: when it changes, the list goes to the
  // same target again.
  useEffect(() => {
    if (hasCells) bringIntoView();
    // The cleanup stops a waiting scroll or retry when the target changes or the menu unmounts, so
    // an old one can't move the list afterwards.
    return timer.stop;
  }, [hasCells, target, press, timer]);

  // Jumps to the very top without animation, and does nothing while the list isn't mounted.
  useFooterLink(hasCells, () => list.current?.scrollToOffset({ offset: 0, animated: false }));
  return { list, scrollTo };
}

/** The head follows one value for all menus: the menu in front sets it to its own place. */
function useOwnOffset() {
  // A ref, because it changes with each scroll event and nothing drawn depends on it.
  const offset = useRef(MENU_TOP);
  const isFocused = useIsFocused();
  // A layout effect, so the head's value is set before the screen is painted; in a plain effect
  // the head could first show at the other menu's place.
  useLayoutEffect(() => {
    if (isFocused) menuScroll.setValue(offset.current);
  }, [isFocused]);
  return offset;
}

function SiteFooter() {
  const styles = useNewMenuStyle();
  const Footer = useContext(PageFooter);
  // The group's participants get no footer at all. The return stands after useContext, and the
  // selector hook runs on every render, so the order of hooks holds.
  if (useAppSelector(selectGroupParticipant)) return null;
  return (
    <>
      <View style={styles.dualPriceContainer}>
        <DualPriceNote />
      </View>
      <LateMenuSeoBlock />
      {Footer && <Footer />}
    </>
  );
}

interface PhoneMenuProps {
  readonly isUnknown: boolean;
  readonly menu: ReturnType<typeof useMenuSections>;
  readonly look: MenuLook;
  readonly target: TargetCategory;
  /** Tells how far it is scrolled. */
  readonly onScroll: (offset: number) => void;
}

/** The menu in narrow layouts: its categories under the takeaway's head. */
export function PhoneMenu({ isUnknown, menu, look, target, onScroll }: PhoneMenuProps) {
  const styles = useNewMenuStyle();
  const { cells, columns, isColumnView } = menu;
  const hasContent = look === 'content';
  // Without content the list has no rows, so the real target is kept from the hook until there is
  // something to scroll to.
  const { list, scrollTo } = useListScroll(menu, hasContent ? target : NO_TARGET);
  const data = hasContent ? cells : NO_CELLS;
  // Used just when there is no target. With one, the list gets all its rows at once, or a category
  // beyond the first rows couldn't be reached.
  const firstCells = useFirstRows(data, FIRST_CELLS);
  const offset = useOwnOffset();
  return (
    <View
      id={NATIVE_ID.MOBILE_MENU_CONTAINER}
      style={isCustomerApp() ? styles.containerCust : styles.container}
    >
      <FlatList
        // The number of columns can't change in a list.
        key={columns}
        ref={list}
        // The list can't scroll to a row that it doesn't have.
        data={target.id === undefined ? firstCells : data}
        numColumns={columns}
        keyExtractor={({ id }) => String(id ?? '')}
        ListHeaderComponent={<MenuHead isUnknown={isUnknown} look={look} />}
        ListEmptyComponent={
          look === 'loading' ? (
            <ListViewSkeletonLoader />
          ) : (
            <MenuNotice isFailed={look === 'failed'} />
          )
        }
        renderItem={({ item }) =>
          isFiller(item) ? (
            <View style={styles.categoryColumnView} />
          ) : (
            <ListViewRenderItem item={item} isColumnView={isColumnView} />
          )
        }
        ItemSeparatorComponent={
          isColumnView ? undefined : () => <View style={styles.listItemSeparator} />
        }
        ListFooterComponent={isWeb() && hasContent ? <SiteFooter /> : undefined}
        initialNumToRender={20}
        removeClippedSubviews={!isWeb()}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={10}
        onScroll={({ nativeEvent }) => {
          // Remembered for the next time this menu comes to the front, when useOwnOffset gives it
          // back to the shared value.
          offset.current = nativeEvent.contentOffset.y;
          // The parent gets the same number and decides from it whether the top bar turns compact.
          onScroll(offset.current);
        }}
        renderScrollComponent={(props) => <ValueScroller {...props} offset={menuScroll} />}
        onScrollToIndexFailed={({ index }) => scrollTo(index, RETRY_MS)}
      />
    </View>
  );
}
