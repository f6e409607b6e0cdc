/*
 * Shows the top-10 tab: a banner, then one carousel for each list that has enough takeaways. The
 * lists come from the store, where the search puts them; this screen reads them and the loading
 * flag, and picks between placeholder, empty message and lists. On narrow layouts the banner
 * scrolls with the lists and reports its height, from which the sticky bar works. A card opens its
 * menu, and a carousel's button opens the page of that list.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PageWithBar } from '#/AppModules/BasketModule/Components/ViewCart/PageWithBar';
import { ViewCartButton } from '#/AppModules/BasketModule/Components/ViewCart/ViewCartButton';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { SCREEN_NAME } from '#/K3VBaseModule/Constants/AppConstants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import type { PlaceParams } from '#/K3VBaseModule/Navigation/RouteParams';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { TabProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { useLocationParams } from '#/K3VBaseModule/Navigation/useLocationParams';
import { usePreload } from '#/K3VBaseModule/Navigation/usePreload';
import { useAppDispatch, useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VCustomStatusBar } from '#/K3VBaseModule/UI/CustomUI/K3VStatusBar/K3VCustomStatusBar';
import { ELEMENT_TYPE } from '#/K3VBaseModule/UI/CustomUI/K3VUniversalView/ElementTypes';
import { K3VUniversalView } from '#/K3VBaseModule/UI/CustomUI/K3VUniversalView/K3VUniversalView';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { useStickyBar } from '#/K3VBaseModule/UI/useStickyBar';
import { showCartViewInBottom } from '#/K3VBaseModule/Utils/Menus';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { isLandscapeMode, type ScreenModes } from '#/K3VBaseModule/Utils/ScreenModes';
import { browserPage } from '#/platform/page/browserPage';
import {
  GUTTER,
  ListFrame,
  ListScroller,
} from '#/YumviaApp/TakeawayListModule/Components/CardList/ListFrame';
import { RenderCarouselList } from '#/YumviaApp/TakeawayListModule/Components/Carousel/RenderCarouselList';
import { NothingFound } from '#/YumviaApp/TakeawayListModule/Components/NothingFound';
import { openMenuPage } from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import {
  selectSearchedAddressData,
  selectSelectedPostcode,
} from '#/YumviaApp/TakeawayListModule/TakeawayListSelectors';
import { setTrackEventForTop10TAClicked } from '#/YumviaApp/TakeawayListModule/Utils/listEvents';
import { useFreshFilters } from '#/YumviaApp/TakeawayListModule/Utils/useFreshFilters';
import { useFreshList } from '#/YumviaApp/TakeawayListModule/Utils/useFreshList';
import { useIsSearchComing } from '#/YumviaApp/TakeawayListModule/Utils/useIsSearchComing';
import { Top10Banner, Top10HeaderAction } from '../Components/Top10Banner';
import { Top10ListShimmer } from '../Components/Top10ListShimmer';
import type { Top10List as Top10ListRecord } from '../Top10Models';
import { selectShownTop10Lists, selectTop10ListFetching } from '../Top10Selectors';
import { carouselTitle } from '../Utils/top10Titles';

const screenName = SCREEN_NAME.TOP_10_LIST;
/**
 * The same four that cardsInView gives in landscape: four cards fit without arrows, and a fifth is
 * the first that has to be scrolled to.
 */
const CARDS_WITHOUT_ARROWS = 4;
/**
 * Where a card and a carousel's button lead, preloaded once there is a list to press.
 */
const NEXT_ROUTES = ['menu_screen', 'top_10_ta_list_screen'] as const;

/**
 * Landscape is asked about first, so the portrait tablet's two and the single card are left for
 * the other layouts.
 */
function cardsInView(modes: ScreenModes): number {
  if (isLandscapeMode(modes)) return 4;
  return modes.isTabletPortraitMode ? 2 : 1;
}

/**
 * Reports the opening of the tab once for each mount, and on the web also scrolls the page to its
 * top.
 */
function useOpening({ params }: TabProps<PlaceParams>['route']) {
  const { getState } = useAppStore();
  // An effect event sees the latest route and store without being a dependency, so the effect can
  // keep an empty list and a later change of place sends no second event.
  const open = useEffectEvent(() => {
    if (isWeb()) browserPage.scrollToTop();
    // The route's postcode goes before the searched address. The store is read at this moment
    // rather than subscribed to, so a new address causes no redraw here.
    const postcode = params?.postcode ?? selectSearchedAddressData(getState())?.postcode;
    trackEvent(SEGMENT_EVENTS.TOP10_SECTION_CLICKED, { postcode });
  });
  useEffect(() => open(), []);
}

/**
 * One list as a row of cards. A list without takeaways is treated as an empty row, and the place
 * of the search is passed on to the list's own page, so that its address can name it.
 */
function Carousel({ list, index }: { readonly list: Top10ListRecord; readonly index: number }) {
  const texts = useTexts();
  const modes = useScreenModes();
  const place = useLocationParams(useAppSelector(selectSelectedPostcode));
  const dispatch = useAppDispatch();
  const { slug_name: listType = '', store_list = [] } = list;

  // The place is spread after the list's name, so a field called listType in it would win.
  function openList() {
    trackEvent(SEGMENT_EVENTS.TOP10_CATEGORY_SELECTED, { category: listType });
    handleNavigation(SCREEN_OPTIONS.TOP_10_TA_LIST_SCREEN.route_name, { listType, ...place });
  }

  return (
    <RenderCarouselList
      screenName={screenName}
      title={carouselTitle(list, texts)}
      titleValue={listType}
      dataList={store_list}
      index={index}
      numColumns={cardsInView(modes)}
      showNavArrows={isLandscapeMode(modes) && store_list.length > CARDS_WITHOUT_ARROWS}
      showCustomActionButton
      showPosition
      top10CardPadding={false}
      iconSize={24}
      handleButtonClick={openList}
      handlePersistLogic={(takeaway, _orderType, position = 0) => {
        // The menu opens for any card, but the click is tracked only when the list has a name to
        // report it under. Without a given position the card counts as the first, 0.
        dispatch(openMenuPage(takeaway, null, screenName));
        if (listType) setTrackEventForTop10TAClicked(takeaway, position, listType);
      }}
    />
  );
}

/** The picks of the searched place, each list as a row of ranked cards. */
export default function Top10List({ route }: TabProps<PlaceParams>) {
  const texts = useTexts();
  const styles = useStyles();
  const modes = useScreenModes();
  const { top } = useSafeAreaInsets();
  const isWide = isLandscapeMode(modes);
  const lists = useAppSelector(selectShownTop10Lists);
  const isComing = useIsSearchComing(route.path);
  // The stored flag covers a running fetch, and isComing a search that the address still promises.
  // Without the second, a page opened by a link could show the empty message first.
  const isLoading = useAppSelector(selectTop10ListFetching) || isComing;
  // Stays 0 until the banner has been laid out. On wide layouts nothing measures it, and neither
  // the sticky header nor the scroll handler is in use there.
  const [headHeight, setHeadHeight] = useState(0);
  const bar = useStickyBar(headHeight);
  useOpening(route);
  useFreshFilters();
  useFreshList();
  usePreload(NEXT_ROUTES, lists.length > 0);

  // Loading is asked about first, so lists of an earlier search give way to the placeholder while
  // new ones are fetched. The empty message also covers lists that exist but are all too short for
  // the tab.
  function content() {
    if (isLoading) return <Top10ListShimmer context={modes} />;
    if (lists.length === 0)
      return (
        <View style={[styles.page, !isWide && { paddingTop: top }]}>
          {!isWide && <Top10HeaderAction />}
          <NothingFound message={texts.SORRY_NO_STORE_FOUND} />
        </View>
      );
    // The banner has one of two places: in the frame on wide layouts, or as the list's header on
    // narrow ones, where it must scroll away before the sticky header replaces it. The status bar
    // turns from dark to light, or back, with that same switch.
    return (
      <>
        <K3VCustomStatusBar isDark={!bar.isShown} />
        {bar.isShown && !isWide && (
          <Top10HeaderAction
            isSticky
            statusBarHeight={isWeb() ? 0 : top}
            opacityIncrease={bar.opacity}
          />
        )}
        <ListFrame offset={bar.offset} banner={isWide && <Top10Banner />}>
          <K3VUniversalView
            type={ELEMENT_TYPE.ANIMATED_FLATLIST}
            data={lists}
            keyExtractor={(_, index) => String(index)}
            // Another list's row would keep how far that one was scrolled.
            getItemType={({ slug_name }) => slug_name}
            renderItem={({ item, index }) => (
              <View style={styles.edgeToEdge}>
                <Carousel list={item} index={index} />
              </View>
            )}
            onScroll={isWide ? undefined : bar.onScroll}
            renderScrollComponent={ListScroller}
            ListHeaderComponent={isWide ? null : <Top10Banner onMeasured={setHeadHeight} />}
            ListHeaderComponentStyle={styles.edgeToEdge}
          />
        </ListFrame>
      </>
    );
  }

  return (
    <View style={styles.page}>
      <PageWithBar
        bar={
          showCartViewInBottom(modes) && (
            <ViewCartButton screenName={screenName} handleBasketNavigation />
          )
        }
      >
        <View style={styles.page}>{content()}</View>
      </PageWithBar>
    </View>
  );
}

/**
 * The negative margin takes back one gutter on each side, so that carousels and banner reach the
 * edges.
 */
const useStyles = makeStyles((colors) => ({
  page: { flex: 1, backgroundColor: colors.white },
  edgeToEdge: { marginHorizontal: -GUTTER },
}));
