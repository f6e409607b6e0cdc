/*
 * Puts the takeaway list screen together and decides, from the screen size and the kind of
 * listing, where the search, side panel, map and questions stand. It holds the state its parts
 * share: the measured header height goes from NarrowHeader to ListTop, and a card's location goes
 * from ListRows to ListMap. The name search lives here as well, so header, rows and panel work
 * from the same text. One scrollToTop serves the update and search hooks and the rows. The list's
 * data is read from the store by route, so the parts receive the route and not the takeaways.
 */
import { useRef, useState } from 'react';
import type { ScreenNavigation } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectSkipLocationWithSearch } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import {
  getTAWithMapColumns,
  getTakeAwayListColumns,
  isLandscapeMode,
} from '#/K3VBaseModule/Utils/ScreenModes';
import { browserPage } from '#/platform/page/browserPage';
import K3VWebContainer from '#/Web/Page/K3VWebContainer';
import { useOpenTakeaway } from '../../Components/Card/useOpenTakeaway';
import { ListFrame } from '../../Components/CardList/ListFrame';
import { TakeawayAutoSearchText } from '../../Components/Header/TakeawayAutoSearchText';
import { TakeawayShimmer } from '../../Components/TakeawayShimmer';
import { SCREEN_NAME } from '../../TakeawayListConstants';
import type { TakeawayListItem } from '../../TakeawayListModels';
import { lookOf } from '../../TakeawayListSelectors';
import { NarrowHeader, WideSearchBar } from './ListHeader';
import { ListMap, selectHasPlaceForMap } from './ListMap';
import { ListQuestions } from './ListQuestions';
import { type ListHandle, ListRows } from './ListRows';
import { ListTop } from './ListTop';
import { scroll_y } from './listMotion';
import { isLocateUs, type ListRoute, selectIsSimpleListing, selectShownList } from './listRoute';
import { SidePanel } from './SidePanel';
import { useListFocus } from './useListFocus';
import { useListUpdates } from './useListUpdates';
import { useNameSearch } from './useNameSearch';

export interface ListPageProps {
  readonly navigation: ScreenNavigation;
  readonly route: ListRoute;
}

/** The list with all that stands around it, as the layout and the kind of listing ask. */
export function ListPage({ navigation, route }: ListPageProps) {
  const modes = useScreenModes();
  const isSimple = useAppSelector((state) => selectIsSimpleListing(state, route));
  const isSearchFirst = Boolean(useAppSelector(selectSkipLocationWithSearch));
  const isLoading = useAppSelector((state) => lookOf(selectShownList(state, route)) === 'loading');
  const hasPlaceForMap = useAppSelector((state) => selectHasPlaceForMap(state, route));
  const [headerHeight, setHeaderHeight] = useState(0);
  const [hoveredLocation, handleLocation] = useState<TakeawayListItem>();
  const list = useRef<ListHandle>(null);

  // Resets three positions together: the browser page, the list's own offset and the shared
  // scroll_y. The jump isn't animated, and scroll_y is set by hand so that whatever is drawn from
  // it starts at 0 too. The list handle is null while the early shimmer below stands in for the
  // rows, hence the optional call.
  function scrollToTop() {
    browserPage.scrollToTop();
    list.current?.scrollToOffset({ offset: 0, animated: false });
    scroll_y.setValue(0);
  }

  const handlePersistLogic = useOpenTakeaway(SCREEN_NAME.TAKEAWAY_LIST_SCREEN, !isLoading);
  useListUpdates(route, scrollToTop);
  // After the updates, so that a typed name narrows the list last.
  const search = useNameSearch(route, scrollToTop);
  const isSearching = search.searchedText !== '';
  useListFocus({ navigation, route }, search.close);

  const isWide = isLandscapeMode(modes);
  const isSmall = modes.isSmallScreenMode;
  const hasPanel = isWide && !isSimple;
  // Stands above the list where there is no side panel, because the panel's layout puts the name
  // search there instead.
  const hasPlaceSearch = isSearchFirst && modes.isLargeScreenMode;
  const hasMap = isWeb() && isSimple && hasPlaceForMap;
  // The simple listing takes the map layout's column count even when hasMap is false, so the two
  // don't depend on each other.
  const columns = isSimple ? getTAWithMapColumns(modes) : getTakeAwayListColumns(modes);
  // One element for three possible slots. Without search first it goes to the right of the list,
  // or after the frame on small screens. With search first it goes to the right on large screens
  // and into ListTop on small ones.
  const map = hasMap && (
    <ListMap
      route={route}
      hoveredLocation={hoveredLocation}
      handlePersistLogic={handlePersistLogic}
    />
  );

  // Must stay below the hooks, since React needs the same hooks in the same order at each render.
  // Other layouts keep their frame while loading and leave the shimmer to the empty state of
  // ListRows.
  if (isWide && isLoading && !isSearchFirst)
    return (
      <K3VWebContainer showFooter={false}>
        <TakeawayShimmer numOfColumns={getTakeAwayListColumns(modes)} context={modes} />
      </K3VWebContainer>
    );

  // With search first the cards stand in one column, whatever the screen would allow. The footer
  // is left out just for a narrow layout on a locate-us route.
  return (
    <NarrowHeader
      route={route}
      search={search}
      isSimple={isSimple}
      height={headerHeight}
      onMeasured={setHeaderHeight}
    >
      <ListFrame
        offset={scroll_y}
        left={hasPanel && <SidePanel route={route} isSearching={isSearching} />}
        above={
          hasPanel ? (
            <WideSearchBar route={route} search={search} />
          ) : (
            hasPlaceSearch && (
              <TakeawayAutoSearchText screenName={SCREEN_NAME.TAKEAWAY_LIST_SCREEN} />
            )
          )
        }
        right={(isSearchFirst ? hasPlaceSearch : !isSmall) && map}
        // They would jump when the cards come.
        below={!isLoading && !isLocateUs(route) && <ListQuestions route={route} />}
        showFooter={isWide || !isLocateUs(route)}
        fullWidth={isSearchFirst}
      >
        <ListRows
          route={route}
          listRef={list}
          numColumns={isSearchFirst ? 1 : columns}
          textInputValue={search.searchedText}
          showSearch={search.showSearch}
          scrollToTop={scrollToTop}
          handlePersistLogic={handlePersistLogic}
          handleLocation={hasMap ? handleLocation : undefined}
          header={
            <ListTop
              route={route}
              isSimple={isSimple}
              isSearchFirst={isSearchFirst}
              showSearch={search.showSearch}
              isSearching={isSearching}
              headerHeight={headerHeight}
              map={isSearchFirst && isSmall && map}
            />
          }
        />
      </ListFrame>
      {isSmall && !isSearchFirst && map}
    </NarrowHeader>
  );
}
