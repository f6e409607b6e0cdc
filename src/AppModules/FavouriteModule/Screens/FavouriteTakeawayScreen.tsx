/*
 * Draws the page of favourite takeaways from two lists in the store, the whole one and the one a
 * search has found. `useFavouriteSearch` sets off the loading and the searching; this component
 * reads what arrives in the store and passes the hook's callbacks down to the search bar, the list
 * and the retry view. `content` decides between the list, nothing at all, a failure with a retry,
 * and a shimmer. The search bar is built once and handed both to the header and, on a wide web
 * page, to the space above the list.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { PageWithBar } from '#/AppModules/BasketModule/Components/ViewCart/PageWithBar';
import { ViewCartButton } from '#/AppModules/BasketModule/Components/ViewCart/ViewCartButton';
import { BaseComponent } from '#/AppModules/HomeModule/Components/BaseComponent';
import { logScreen } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectSelectedTAOrderType } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VDivider } from '#/K3VBaseModule/UI/CustomUI/K3VDivider/K3VDivider';
import { FailedView } from '#/K3VBaseModule/UI/CustomUI/Screen/FailedView';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { getTakeAwayListColumns, isLandscapeMode } from '#/K3VBaseModule/Utils/ScreenModes';
import K3VWebContainer from '#/Web/Page/K3VWebContainer';
import { MetaTagsWeb } from '#/Web/Seo/MetaTagsWeb';
import { TakeawayListWidget } from '#/YumviaApp/TakeawayListModule/Components/ListWidget/TakeawayListWidget';
import { NameSearchBar } from '#/YumviaApp/TakeawayListModule/Components/NameSearchBar';
import { TakeawayShimmer } from '#/YumviaApp/TakeawayListModule/Components/TakeawayShimmer';
import {
  FILTER_TAKEAWAY_CONSTANTS,
  SCREEN_NAME,
} from '#/YumviaApp/TakeawayListModule/TakeawayListConstants';
import { NoFavourites } from './NoFavourites';
import { useFavouriteSearch } from './useFavouriteSearch';

const screenName = SCREEN_NAME.FAVOURITE_TAKEAWAY_LIST;

/** The takeaways whose heart the customer has pressed. */
export default function FavouriteTakeawayScreen({ navigation, route }: ScreenProps) {
  const styles = useStyles();
  const modes = useScreenModes();
  const search = useFavouriteSearch();
  const isSignedIn = useAppSelector(selectHasUserLoggedIn);
  const orderType = useAppSelector(selectSelectedTAOrderType);
  const all = useAppSelector((state) => state.takeawayListReducer.favouriteTakeawayList);
  const found = useAppSelector((state) => state.takeawayListReducer.searchedFavouriteTakeawayList);
  const hasFailed = useAppSelector((state) => state.takeawayListReducer.hasFavouriteListFailed);
  // The empty dependency list logs the page once per mount, so coming back to a page that stayed
  // mounted adds no second entry.
  useEffect(() => logScreen(ANALYTICS_SCREENS.FAVOURITE_TAKEAWAY), []);

  // On the web in landscape the header is switched off, and the search bar moves into the list's
  // `above` slot; everywhere else it sits in the header.
  const hasSiteBar = isWeb() && isLandscapeMode(modes);
  const searchBar = <NameSearchBar screenName={screenName} search={search} />;

  function content() {
    // With no text typed the whole list is taken, even if old search results remain. An empty
    // result is still truthy, so a search without hits gives `[]` and not the whole list; only a
    // missing result falls back to it.
    const shown = (search.text && found) || all;
    // An empty list passes this test as well and gets `NoFavourites` in place of rows. As the list
    // is looked at before the failure flag, a list that is already there stays on show when a
    // later load fails.
    if (shown)
      return (
        <TakeawayListWidget
          viewType={FILTER_TAKEAWAY_CONSTANTS.FAVOURITE_TAKEAWAY_LIST}
          data={shown}
          updateFavouriteTakeawayList={search.updateFavouriteTakeawayList}
          orderType={orderType}
          screenName={screenName}
          navigation={navigation}
          above={hasSiteBar && <View style={styles.siteSearch}>{searchBar}</View>}
          instead={shown.length > 0 ? undefined : <NoFavourites isSearch={search.text !== ''} />}
        />
      );
    // `load` asks for nothing while nobody is signed in, so a shimmer here would wait for a list
    // that is not on its way.
    if (!isSignedIn) return null;
    // The retry calls `load` alone, which leaves the typed text as it is.
    if (hasFailed) return <FailedView onRetry={search.load} />;
    return (
      <K3VWebContainer showFooter={false}>
        <TakeawayShimmer
          numOfColumns={getTakeAwayListColumns(modes)}
          context={modes}
          hasPanel={false}
        />
      </K3VWebContainer>
    );
  }

  return (
    <BaseComponent
      showHeader={!hasSiteBar}
      icon={FONT_ICON.BACK}
      showElevation={false}
      showCommonActions={false}
      customView={searchBar}
      customViewStyle={styles.barSearch}
    >
      <K3VDivider style={styles.divider} />
      <MetaTagsWeb page={route.name} />
      <PageWithBar bar={<ViewCartButton screenName={screenName} handleBasketNavigation />}>
        <View style={styles.page}>{content()}</View>
      </PageWithBar>
    </BaseComponent>
  );
}

/**
 * `barSearch` grows to fill the header beside the back icon, while `siteSearch` only pads the same
 * bar above the list.
 */
const useStyles = makeStyles((colors) => ({
  barSearch: { flex: 1, marginLeft: 12 },
  siteSearch: { paddingHorizontal: 16, paddingVertical: 12 },
  divider: { height: 2, backgroundColor: colors.grey },
  page: { flex: 1 },
}));
