/*
 * Draws a searchable page over takeaways that its caller hands in. They pass through
 * useFilteredList, which gives back the ones to show, the search text and the handlers; the search
 * bar, the chips and the filter panel call those handlers, and the cards follow from the result.
 * Wide screens put the panel beside the list, while narrow ones have a header and chips that the
 * search bar replaces. Filters and sort live in the store, the search mode only in this component.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PageWithBar } from '#/AppModules/BasketModule/Components/ViewCart/PageWithBar';
import { ViewCartButton } from '#/AppModules/BasketModule/Components/ViewCart/ViewCartButton';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import { filterHeaderTitle } from '#/K3VBaseModule/Navigation/RouterConstants';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { showCartViewInBottom } from '#/K3VBaseModule/Utils/Menus';
import { isLandscapeScreen } from '#/K3VBaseModule/Utils/Platform';
import { getTakeAwayListColumns } from '#/K3VBaseModule/Utils/ScreenModes';
import NotFoundScreen from '#/Navigation/NotFound/NotFoundScreen';
import K3VWebContainer from '#/Web/Page/K3VWebContainer';
import type { FilteredList, OtherFilterKey, TakeawayListItem } from '../../TakeawayListModels';
import { selectIsSearching } from '../../TakeawayListSelectors';
import { VIEW_ID } from '../../TakeawayListViewIds';
import type { CardListHandle } from '../CardList/CardList';
import { FilterTakeawayTabBar } from '../Filter/FilterTakeawayTabBar';
import { TakeawayListSearchBar } from '../TakeawayListSearchBar';
import { TakeawayShimmer } from '../TakeawayShimmer';
import { ChipRow } from './ChipRow';
import { HeaderAction } from './HeaderAction';
import { type CardSource, RenderFlatList } from './RenderFlatList';
import { useFilteredList } from './useFilteredList';

interface TakeawayListWithFiltersProps
  extends CardSource,
    ScreenProps<'brands' | 'top_10_ta_list_screen'> {
  /** False shows the not-found page. */
  readonly showTAList: boolean;
  /**
   * Undefined and empty both hide the chips and leave no cards to show.
   */
  readonly takeawayListData: readonly TakeawayListItem[] | undefined;
  /** The record of the state that holds this list's sort and filters. */
  readonly filterKey: OtherFilterKey;
  readonly isOtherList: boolean;
  /**
   * The narrow header shows this as given, or an empty title without it. The wide layout uses it
   * only if filterHeaderTitle has no key for the screen.
   */
  readonly headerTitle?: string;
  readonly analyticsScreenName: string;
  readonly hideCuisines?: boolean;
  /**
   * Has the same effect as a running search: the shimmer stands in for the whole page.
   */
  readonly isTakeawayFetching?: boolean;
}

type ListTitleProps = Pick<TakeawayListWithFiltersProps, 'screenName' | 'headerTitle'>;

/**
 * A key in filterHeaderTitle wins over the caller's headerTitle. Without any title the whole row
 * goes, icon and padding included, so no gap stays above the search bar.
 */
function ListTitle({ screenName, headerTitle }: ListTitleProps) {
  const texts = useTexts();
  const styles = useStyles();
  const key = filterHeaderTitle[screenName];
  const title = key ? texts[key] : headerTitle;
  if (!title) return null;
  return (
    <View style={styles.titleRow}>
      <K3VIcon
        screenName={screenName}
        id={VIEW_ID.SPARKLE_ICON}
        icon={FONT_ICON.SPARKLE}
        size={22}
      />
      <K3VText role="heading" aria-level={1} style={styles.title}>
        {title}
      </K3VText>
    </View>
  );
}

/** Any list but the main one: its caller hands in the takeaways, the user searches, filters and sorts them. */
export function TakeawayListWithFilters(props: TakeawayListWithFiltersProps) {
  const { screenName, analyticsScreenName, takeawayListData } = props;
  const texts = useTexts();
  const styles = useStyles();
  const modes = useScreenModes();
  const { top } = useSafeAreaInsets();
  const isWide = isLandscapeScreen(modes);
  const columns = getTakeAwayListColumns(modes);
  const isSearchRunning = useAppSelector(selectIsSearching);
  const [isSearchMode, setIsSearchMode] = useState(false);
  const listRef = useRef<CardListHandle>(null);
  // A new object on every render, so it is no good as a dependency of a memo or an effect.
  // useFilteredList memoizes on the takeaway array inside it instead.
  const list: FilteredList = {
    selectedFilterKey: props.filterKey,
    isOtherList: props.isOtherList,
    otherTakeawayList: takeawayListData,
    hideCuisines: props.hideCuisines,
  };
  // Has to stay above the early returns: hooks must run in the same order on each render, and
  // showTAList or the fetching flag may change between two of them.
  const filtered = useFilteredList(list, analyticsScreenName);
  const { shown, text, clearSearchValue } = filtered;

  if (!props.showTAList)
    return <NotFoundScreen navigation={props.navigation} route={props.route} />;
  // The search bar goes as well while this shows. The text and the search mode are state of this
  // component and not of the bar, so they outlast the swap and the bar comes back with the same
  // text.
  if (isSearchRunning || props.isTakeawayFetching) {
    return (
      <View style={[styles.page, !isWide && { paddingTop: top }]}>
        <K3VWebContainer showFooter={false}>
          <TakeawayShimmer numOfColumns={columns} context={modes} />
        </K3VWebContainer>
      </View>
    );
  }

  // Both the text and the mode must go, as either one alone keeps the search bar on a narrow page.
  // The clear icon, by contrast, calls clearSearchValue alone, so the bar stays open for another
  // search.
  function endSearch() {
    listRef.current?.scrollToOffset({ offset: 0, animated: false });
    clearSearchValue();
    setIsSearchMode(false);
  }

  // One element for both layouts. Only the narrow one takes the focus and has a back icon, because
  // there the bar opens on a press and needs a way out; in the wide layout it stands there all the
  // time.
  const searchBar = (
    <View style={styles.search}>
      <TakeawayListSearchBar
        screenName={screenName}
        textInputValue={text}
        placeholderText={texts.SEARCH_FOR_TAKEAWAY}
        autoFocus={!isWide}
        showBackIcon={!isWide}
        isLargeScreenMode={isWide}
        fromTAList
        onChangeText={filtered.handleTextChanged}
        clearIconPress={clearSearchValue}
        handleBackButton={endSearch}
      />
    </View>
  );
  const cards = (
    <PageWithBar
      bar={
        showCartViewInBottom(modes) && (
          <ViewCartButton screenName={screenName} handleBasketNavigation />
        )
      }
    >
      <RenderFlatList
        listRef={listRef}
        takeaways={shown}
        columns={columns}
        searchText={text}
        screenName={screenName}
        selectedCarouselName={props.selectedCarouselName}
        trackingEventObj={props.trackingEventObj}
      />
    </PageWithBar>
  );

  // The panel gets the fields of the list one by one through the spread. Its applyFilter sorts by
  // what the store holds at the moment of the call, so choices made in the panel have to be in the
  // store before it is called.
  if (isWide) {
    return (
      <K3VWebContainer showFooter={false} setMinimumHeight={false} contentStyle={styles.page}>
        <View style={[styles.page, styles.row]}>
          <View style={styles.panel}>
            <FilterTakeawayTabBar
              {...list}
              route={props.route}
              isLargeScreenMode
              applyFilter={filtered.updateSortBasedOnCuisines}
            />
          </View>
          <View style={styles.page}>
            <ListTitle screenName={screenName} headerTitle={props.headerTitle} />
            {searchBar}
            {cards}
          </View>
        </View>
      </K3VWebContainer>
    );
  }
  // The text counts beside the mode: a search typed in the wide layout never sets isSearchMode,
  // and would lose its bar when the window turns narrow. The chips depend on the list handed in
  // and not on what is shown, so that a filter which leaves nothing can still be taken off. The
  // search action, however, needs at least one shown card.
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      {isSearchMode || text ? (
        searchBar
      ) : (
        <>
          <HeaderAction
            screenName={screenName}
            title={props.headerTitle ?? ''}
            onBack={() => handleSafeGoBack(props.navigation)}
            onSearch={shown.length > 0 ? () => setIsSearchMode(true) : undefined}
          />
          {takeawayListData?.length ? (
            <ChipRow
              screenName={screenName}
              analyticsScreenName={analyticsScreenName}
              list={list}
              onFilterPress={filtered.handleFilterOptionClick}
            />
          ) : null}
        </>
      )}
      {cards}
    </View>
  );
}

/**
 * The panel keeps its 300 and the list takes what is left: in a row 1200 wide that is 900.
 */
const useStyles = makeStyles((colors) => ({
  page: { flex: 1, backgroundColor: colors.white },
  row: { flexDirection: 'row' },
  panel: { width: 300 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16, paddingBottom: 4 },
  title: typography('BOLD', 24),
  search: { paddingHorizontal: 16, paddingBottom: 12 },
}));
