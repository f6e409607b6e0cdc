/*
 * Draws the wide site's menu page from what its parent hands down: the route, the laid-out menu,
 * its look and the linked category. WideMenu draws the scrolling page with its head and picks the
 * body by look; Columns, which stands only while look is 'content', turns the sections into flat
 * rows and sets the category column beside the item list. The two lists share one activeIndex and
 * expandedItemId from useWideLists, and the lists object reaches deeper components through
 * MenuListsContext. Loading is not decided here: look comes in ready.
 */
import { type ReactNode, useMemo, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, View } from 'react-native';
import { selectGroupParticipant } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VContainer } from '#/K3VBaseModule/UI/CustomUI/K3VContainer/K3VContainer';
import {
  ListViewSkeletonLoader,
  MenuSkeletonLoader,
} from '#/K3VBaseModule/UI/CustomUI/SkeletonLoaders/SkeletonLoaders';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import K3VWebContainer from '#/Web/Page/K3VWebContainer';
import { useSiteBackground } from '#/Web/Page/useSiteBackground';
import { MenuNotice } from '../../Components/Lists/MenuNotice';
import { LateMenuSeoBlock } from '../../Components/Seo/LateMenuSeoBlock';
import { MenuList } from '../../Components/WideList/MenuList';
import { MenuListsContext } from '../../Hooks/menuLists';
import { MenuType } from '../../MenuConstants';
import { NATIVE_ID } from '../../MenuViewIds';
import { useNewMenuStyle } from '../../Styles/NewMenuStyle';
import { CategoryListColumn } from './CategoryListColumn';
import { DualPriceNote } from './DualPriceNote';
import { MenuOffers, WideHead } from './MenuHead';
import type { MenuRoute } from './menuRoute';
import { useFooterLink } from './useFooterLink';
import { type MenuLook, useMenuRows, type useMenuSections } from './useMenuSections';
import type { TargetCategory } from './useTargetCategory';
import { useWideLists } from './useWideLists';

interface WideMenuProps {
  readonly route: MenuRoute;
  readonly isUnknown: boolean;
  /**
   * The hook is imported as a type only. Whoever draws WideMenu has called it, so this page and
   * its parent work on the same sections and don't hold two versions of the shown menu.
   */
  readonly menu: ReturnType<typeof useMenuSections>;
  readonly look: MenuLook;
  readonly target: TargetCategory;
  readonly topBar: ReactNode;
}

/**
 * Uses the same column styles as the real page, so that the skeletons stand where the categories
 * and the items will come.
 */
function LoadingColumns() {
  const styles = useNewMenuStyle();
  return (
    <View style={styles.mainViewFlex}>
      <View style={styles.categoryColumnStyle}>
        <MenuSkeletonLoader />
      </View>
      <View style={[styles.itemShimmerContainer, styles.menuListColumnStyle]}>
        <ListViewSkeletonLoader />
      </View>
    </View>
  );
}

interface ColumnsProps extends Pick<WideMenuProps, 'menu' | 'target'> {
  readonly hasBackground: boolean;
}

/**
 * Mounted only for the look 'content'. When the look changes to 'loading' and back, it is built
 * anew, and what its hooks hold starts again from target.id.
 */
function Columns({ menu, target, hasBackground }: ColumnsProps) {
  const styles = useNewMenuStyle();
  const rows = useMenuRows(menu.sections);
  // Taken from the same rows that MenuList gets, so both columns agree on the categories and their
  // order. The memo keeps the array's identity until the rows change, so a mere redraw doesn't
  // hand useWideLists a new list.
  const categories = useMemo(() => rows.filter((row) => row.type === MenuType.CATEGORY), [rows]);
  const { activeIndex, expandedItemId, lists } = useWideLists(categories, target.id);
  return (
    <MenuListsContext value={lists}>
      <View style={[styles.mainViewStyle, styles.mainViewFlex]}>
        <CategoryListColumn
          categories={categories}
          activeIndex={activeIndex}
          expandedItemId={expandedItemId}
        />
        <View id={NATIVE_ID.MENU_SECTION} style={styles.menuListColumnStyle}>
          <MenuOffers />
          <MenuList rows={rows} expandedItemId={expandedItemId} hasBackground={hasBackground} />
          <View style={styles.dividerSpacing}>
            <DualPriceNote />
          </View>
        </View>
      </View>
    </MenuListsContext>
  );
}

/** The menu on a wide site: the categories in a column, all their items beside it. */
export function WideMenu({ route, isUnknown, menu, look, target, topBar }: WideMenuProps) {
  const styles = useNewMenuStyle();
  const colors = useColors();
  // Without a picture this is undefined, which turns the page grey in place of white and leaves
  // out the container's background styles. The theme may be a string, a boolean or absent, hence
  // the Boolean.
  const picture = useSiteBackground(Boolean(route.params?.theme));
  const isParticipant = useAppSelector(selectGroupParticipant);
  const page = useRef<ScrollViewInstance>(null);
  // A footer link followed while the menu still loads isn't lost: the hook leaves its flag in the
  // store until look is 'content', then scrolls and clears it. The jump isn't animated.
  useFooterLink(look === 'content', () => page.current?.scrollTo({ y: 0, animated: false }));
  // MenuLook has four values, and each leads to one body: 'content' to the columns, 'loading' to
  // the skeletons, 'empty' and 'failed' to the notice. A new look needs a branch here, or the
  // container stays blank.
  return (
    <ScrollView ref={page} style={styles.flex1}>
      <K3VWebContainer fullWidth showFooter={!isParticipant} contentStyle={styles.containerStyles}>
        <View style={{ flexGrow: 1, backgroundColor: picture ? colors.white : colors.grey }}>
          {/* Above the menu, which would cut off the card's shadow. */}
          <View id={NATIVE_ID.MENU_PAGE_TOP_SECTION} style={{ zIndex: 1 }}>
            {topBar}
            <WideHead isUnknown={isUnknown} look={look} />
          </View>
          <K3VContainer
            nativeID="menu_bg_image"
            hasBackGround={picture !== undefined}
            style={[
              styles.menuSection,
              picture !== undefined && {
                backgroundImage: picture,
                backgroundColor: colors.backgroundLight,
              },
            ]}
          >
            {look === 'content' && (
              <Columns menu={menu} target={target} hasBackground={picture !== undefined} />
            )}
            {look === 'loading' && <LoadingColumns />}
            {(look === 'empty' || look === 'failed') && <MenuNotice isFailed={look === 'failed'} />}
          </K3VContainer>
          {look === 'content' && <LateMenuSeoBlock />}
        </View>
      </K3VWebContainer>
    </ScrollView>
  );
}
