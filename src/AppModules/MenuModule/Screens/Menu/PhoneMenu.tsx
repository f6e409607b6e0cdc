import { useIsFocused } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { FlatList, View } from 'react-native';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectGroupParticipant } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { PageFooter } from '#/K3VBaseModule/UI/CustomUI/Page/PageFooter';
import { ListViewSkeletonLoader } from '#/K3VBaseModule/UI/CustomUI/SkeletonLoaders/SkeletonLoaders';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { useFirstRows } from '#/K3VBaseModule/Utils/useFirstRows';
import { useTimer } from '#/K3VBaseModule/Utils/useTimer';
import { ListViewRenderItem } from '../../Components/Lists/ListViewRenderItem';
import { MenuNotice } from '../../Components/Lists/MenuNotice';
import { ValueScroller } from '../../Components/Lists/ValueScroller';
import { LateMenuSeoBlock } from '../../Components/Seo/LateMenuSeoBlock';
import { NATIVE_ID } from '../../MenuViewIds';
import { useNewMenuStyle } from '../../Styles/NewMenuStyle';
import type { MenuSection } from '../../Utils/menuSections';
import { DualPriceNote } from './DualPriceNote';
import { MenuHead } from './MenuHead';
import { MENU_TOP, menuScroll } from './menuMotion';
import { useFooterLink } from './useFooterLink';
import { isFiller, type MenuLook, type useMenuSections } from './useMenuSections';

const RETRY_MS = 300;
const NO_CELLS: readonly MenuSection[] = [];
/** As many as a phone's window shows below the head. */
const FIRST_CELLS = 8;

/** The list's way to a row, which may not be drawn yet. */
function useListScroll({ cells, columns }: PhoneMenuProps['menu'], target: LooseNumber | Missing) {
  const list = useRef<FlatList<MenuSection>>(null);
  const timer = useTimer();
  const hasCells = cells.length > 0;

  const scrollTo = (index: number, delay = 0) =>
    timer.start(delay, () => list.current?.scrollToIndex({ index }));
  const bringIntoView = useEffectEvent(() => {
    const index = cells.findIndex(({ id }) => id === target);
    if (index >= 0) scrollTo(Math.floor(index / columns));
  });
  useEffect(() => {
    if (hasCells) bringIntoView();
    return timer.stop;
  }, [hasCells, target, timer]);

  useFooterLink(hasCells, () => list.current?.scrollToOffset({ offset: 0, animated: false }));
  return { list, scrollTo };
}

/** The head follows one value for all menus: the menu in front sets it to its own place. */
function useOwnOffset() {
  const offset = useRef(MENU_TOP);
  const isFocused = useIsFocused();
  useLayoutEffect(() => {
    if (isFocused) menuScroll.setValue(offset.current);
  }, [isFocused]);
  return offset;
}

function SiteFooter() {
  const styles = useNewMenuStyle();
  const Footer = useContext(PageFooter);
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
  readonly target: LooseNumber | Missing;
  /** Tells how far it is scrolled. */
  readonly onScroll: (offset: number) => void;
}

/** The menu in narrow layouts: its categories under the takeaway's head. */
export function PhoneMenu({ isUnknown, menu, look, target, onScroll }: PhoneMenuProps) {
  const styles = useNewMenuStyle();
  const { cells, columns, isColumnView } = menu;
  const hasContent = look === 'content';
  const { list, scrollTo } = useListScroll(menu, hasContent ? target : undefined);
  const data = hasContent ? cells : NO_CELLS;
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
        data={target === undefined ? firstCells : data}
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
          offset.current = nativeEvent.contentOffset.y;
          onScroll(offset.current);
        }}
        renderScrollComponent={(props) => <ValueScroller {...props} offset={menuScroll} />}
        onScrollToIndexFailed={({ index }) => scrollTo(index, RETRY_MS)}
      />
    </View>
  );
}
