/*
 * Draws the page that lists the takeaways of one cuisine, or of one band of offers, with a search
 * by name. The list comes from `advancedTakeaways` in the store. The search hook and the filter
 * actions change that store and the page only reads it, so typing reaches the list through the
 * reducer and not through props. What fills the list area is one of three looks: loading while a
 * search is still expected, then empty or filled by what the store holds. While the page is in
 * front it keeps `cuisineTAFilter` switched on, and unmounting it undoes its filter.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { Keyboard, View } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { PageWithBar } from '#/AppModules/BasketModule/Components/ViewCart/PageWithBar';
import { ViewCartButton } from '#/AppModules/BasketModule/Components/ViewCart/ViewCartButton';
import { BaseComponent } from '#/AppModules/HomeModule/Components/BaseComponent';
import { logScreen } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { setSideMenuActiveAction } from '#/K3VBaseModule/AppState/StartupActions';
import { handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectSelectedTAOrderType } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VDivider } from '#/K3VBaseModule/UI/CustomUI/K3VDivider/K3VDivider';
import { K3VReadMoreTextView } from '#/K3VBaseModule/UI/CustomUI/K3VReadMoreTextView/K3VReadMoreTextView';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { getTakeAwayListColumns, isMobileBrowser } from '#/K3VBaseModule/Utils/ScreenModes';
import { getSeoContentForTakeawayList } from '#/K3VBaseModule/Utils/WebSeo';
import { browserPage } from '#/platform/page/browserPage';
import { MetaTagsWeb } from '#/Web/Seo/MetaTagsWeb';
import { SEO_PAGES_FRANCISE } from '#/Web/Seo/SeoPages';
import { TakeawayListWidget } from '#/YumviaApp/TakeawayListModule/Components/ListWidget/TakeawayListWidget';
import { NameSearchBar } from '#/YumviaApp/TakeawayListModule/Components/NameSearchBar';
import { NothingFound } from '#/YumviaApp/TakeawayListModule/Components/NothingFound';
import { TakeawayShimmer } from '#/YumviaApp/TakeawayListModule/Components/TakeawayShimmer';
import {
  resetAdvanceFilter,
  updateCuisineTAFilter,
} from '#/YumviaApp/TakeawayListModule/TakeawayFilterActions';
import { updateHomeScreenStatusAction } from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import {
  FILTER_TAKEAWAY_CONSTANTS,
  SCREEN_NAME,
} from '#/YumviaApp/TakeawayListModule/TakeawayListConstants';
import { VIEW_ID } from '#/YumviaApp/TakeawayListModule/TakeawayListViewIds';
import { useIsSearchComing } from '#/YumviaApp/TakeawayListModule/Utils/useIsSearchComing';
import { useCuisineSearch } from './useCuisineSearch';

type CuisineListProps = ScreenProps<'cuisine_based_ta_list_screen'>;

const screenName = SCREEN_NAME.FILTERED_TAKEAWAY_LIST_SCREEN;

/** "/cuisine/CUISINE/TOWN" */
const WORDS_BEFORE_PLACE = 2;

/**
 * Any one count of exactly 0 makes the page empty: with 12 takeaways loaded but an
 * `advancedTakeaways` of length 0 the result is 'empty'. A count that is undefined, as the length
 * of an absent `advancedTakeaways` is, doesn't match 0 and so doesn't empty the page. The result
 * is a plain string, so a component that selects it draws again only when the look itself changes.
 */
function selectLook({ takeawayListReducer: list }: RootState): 'empty' | 'filled' {
  const counts = [list.takeawaysCount, list.searchedTakeawayCount, list.advancedTakeaways?.length];
  // A link finds nothing where neither it nor a search before names a place.
  const hasNone = !list.takeawayList?.length;
  // `hasNone` is needed beside the counts, because a list that was never loaded has no length that
  // could equal 0.
  return hasNone || counts.includes(0) ? 'empty' : 'filled';
}

/** Searches that are started here fill this list, and those after it the main one again. */
function useOwnFilter() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isOn = useAppSelector((state) => state.takeawayListReducer.cuisineTAFilter);
  useEffect(() => {
    // Runs again each time the page regains focus, since another screen may have set a different
    // active entry meanwhile.
    if (isFocused) dispatch(setSideMenuActiveAction(SCREEN_OPTIONS.HOME.route_name));
  }, [isFocused, dispatch]);
  // The search for the place, which may begin after the page has opened, takes the mark away.
  useEffect(() => {
    // `isOn` is both read and a dependency: when another action clears the flag while the page is
    // in front, the effect runs again and sets it. The check of `!isOn` keeps it from dispatching
    // when there is nothing to change. Without focus the flag is left as it is.
    if (isFocused && !isOn) dispatch(updateCuisineTAFilter(true));
  }, [isFocused, isOn, dispatch]);
  // The work sits in the cleanup, so it runs when the page unmounts and not when it merely loses
  // focus. A page that stays mounted beneath another one therefore keeps its filter for the way
  // back.
  useEffect(
    () => () => {
      dispatch(resetAdvanceFilter());
      dispatch(updateHomeScreenStatusAction(false, null));
      dispatch(updateCuisineTAFilter(false));
    },
    [dispatch],
  );
}

/**
 * The browser's own history is used just where the navigator has nothing to return to. For a
 * visitor who came by a link from another page, `canGoBack()` is false and `hasHistory()` is true,
 * so the browser goes back. In the other cases, and on native, `handleSafeGoBack` decides.
 */
function goBack(navigation: CuisineListProps['navigation']) {
  Keyboard.dismiss();
  if (isWeb() && !navigation.canGoBack() && browserPage.hasHistory()) browserPage.goBack();
  else handleSafeGoBack(navigation);
}

/** What search engines read of the cuisine in its town. */
function CuisineIntro({ route }: Pick<CuisineListProps, 'route'>) {
  const styles = useStyles();
  // The selector hook stands on its own line, ahead of the conditions below, because hooks must
  // run in the same order on every render.
  const isUK = isUKApp(useAppSelector(selectCountryId));
  const { town, selectedCuisines } = route.params ?? {};
  // The `&&` chain gives false outside the Yumvia app or the UK, and the texts are then not looked
  // up at all. An empty `selectedCuisines` is passed on as null, just like a missing one.
  const words =
    isYumviaApp() && isUK && getSeoContentForTakeawayList(town, selectedCuisines || null);
  if (!words) return null;
  return (
    <View style={styles.intro}>
      <K3VText
        screenName={screenName}
        id={VIEW_ID.CUISINE_SEO_HEADER}
        role="heading"
        aria-level={1}
        style={styles.headline}
      >
        {words.headLine}
      </K3VText>
      <K3VReadMoreTextView
        screenName={screenName}
        id={VIEW_ID.CUISINE_SE0_CONTENT}
        numberOfLines={2}
        style={styles.content}
      >
        {words.content}
      </K3VReadMoreTextView>
    </View>
  );
}

/** The takeaways of the searched place that serve a cuisine, or that an offer has picked. */
export default function CuisinesBasedList({ navigation, route }: CuisineListProps) {
  const styles = useStyles();
  const modes = useScreenModes();
  // The parameter only seeds the hook's state. A later change of `searchText` on the same mounted
  // page doesn't replace what is in the search bar.
  const search = useCuisineSearch(route.params?.searchText);
  const isComing = useIsSearchComing(route.path, WORDS_BEFORE_PLACE);
  const found = useAppSelector(selectLook);
  // Loading takes precedence over what the store holds. Otherwise a page opened by a link would
  // show that nothing was found before its search had run.
  const look = isComing ? 'loading' : found;
  const orderType = useAppSelector(selectSelectedTAOrderType);
  const takeaways = useAppSelector((state) => state.takeawayListReducer.advancedTakeaways);
  // The empty dependency list logs the screen once for each mount, not on every return to it.
  useEffect(() => logScreen(ANALYTICS_SCREENS.TAKEAWAY_LIST), []);
  useOwnFilter();

  const isSmallSite = isMobileBrowser(modes);
  // The same element goes into the header or, in a mobile browser, above the list. Its text lives
  // in `search`, which belongs to this component, so it outlasts a move between the two places.
  const searchBar = <NameSearchBar screenName={screenName} search={search} />;
  // The keys must match the values of `look`. For 'filled' the entry is undefined, so the widget
  // gets nothing to show instead of its list.
  const placeholders = {
    loading: <TakeawayShimmer numOfColumns={getTakeAwayListColumns(modes)} context={modes} />,
    empty: <NothingFound />,
    filled: undefined,
  };

  return (
    <BaseComponent
      showHeader
      icon={FONT_ICON.BACK}
      showLogo
      showElevation={false}
      showCommonActions={false}
      customView={isSmallSite ? undefined : searchBar}
      customViewStyle={styles.barSearch}
      handleLeftActionPress={() => goBack(navigation)}
    >
      <MetaTagsWeb
        page={SEO_PAGES_FRANCISE.CUISINE.toUpperCase()}
        cuisineName={route.params?.selectedCuisines || null}
        cuisineLocation={route.params?.town}
      />
      <K3VDivider color={styles.divider.color} />
      <PageWithBar
        bar={look === 'filled' && <ViewCartButton screenName={screenName} handleBasketNavigation />}
      >
        <TakeawayListWidget
          viewType={FILTER_TAKEAWAY_CONSTANTS.CUISINE_LIST}
          data={takeaways}
          selectedCuisine={route.params?.selectedCuisines}
          screenName={screenName}
          orderType={orderType}
          isSearched={search.text}
          navigation={navigation}
          above={isSmallSite && <View style={styles.siteSearch}>{searchBar}</View>}
          intro={look === 'filled' && <CuisineIntro route={route} />}
          instead={placeholders[look]}
        />
      </PageWithBar>
    </BaseComponent>
  );
}

/**
 * `divider` isn't applied as a style: the page reads its `color` and hands that to `K3VDivider`.
 * The hook may stand below the components that use it, because they run only after the whole
 * module has been evaluated.
 */
const useStyles = makeStyles((colors) => ({
  barSearch: { flex: 1, marginLeft: 12 },
  divider: { color: colors.shadowGrey },
  siteSearch: { paddingHorizontal: 16, paddingVertical: 10 },
  intro: { gap: 6, paddingHorizontal: 16, paddingTop: 16 },
  headline: typography('BOLD', 22, 28),
  content: { ...typography('REGULAR', 15, 22), color: colors.textGrey },
}));
