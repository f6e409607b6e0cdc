/*
 * Shows the grocery shops from the store in one of two layouts, chosen by isWide. A wide page has
 * a banner, a side panel and a search field that stays above the list; a narrow one keeps the head
 * inside the list and swaps it for the field during a search. Typed text goes through
 * useGrocerySearch to the store, and the cards are drawn from the filtered list that comes back.
 * GroceryList decides first whether the page may be shown at all, and useFocus brings the chosen
 * order type into line with what the place offers.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type TextInputInstance, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PageWithBar } from '#/AppModules/BasketModule/Components/ViewCart/PageWithBar';
import { ViewCartButton } from '#/AppModules/BasketModule/Components/ViewCart/ViewCartButton';
import { clearRecommendation } from '#/AppModules/HomeModule/HomeActions';
import { BUSINESS_TYPE } from '#/K3VBaseModule/Constants/AppConstants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAddressParams } from '#/K3VBaseModule/Navigation/Linking/addressParams';
import { LoadingScreen } from '#/K3VBaseModule/Navigation/LoadingScreen';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import type { PlaceParams } from '#/K3VBaseModule/Navigation/RouteParams';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { TabProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import {
  selectIsZedaraEnabled,
  selectS3Response,
} from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectSelectedTAOrderType } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { useAppDispatch, useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { useStickyBar } from '#/K3VBaseModule/UI/useStickyBar';
import { showCartViewInBottom } from '#/K3VBaseModule/Utils/Menus';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { getTakeAwayListColumns, isLandscapeMode } from '#/K3VBaseModule/Utils/ScreenModes';
import NotFoundScreen from '#/Navigation/NotFound/NotFoundScreen';
import K3VWebContainer from '#/Web/Page/K3VWebContainer';
import { MetaTagsWeb } from '#/Web/Seo/MetaTagsWeb';
import { SEO_PAGES_FRANCISE } from '#/Web/Seo/SeoPages';
import { useOpenTakeaway } from '#/YumviaApp/TakeawayListModule/Components/Card/useOpenTakeaway';
import {
  CardList,
  type CardListHandle,
} from '#/YumviaApp/TakeawayListModule/Components/CardList/CardList';
import {
  GUTTER,
  ListFrame,
  ListScroller,
} from '#/YumviaApp/TakeawayListModule/Components/CardList/ListFrame';
import { NothingFound } from '#/YumviaApp/TakeawayListModule/Components/NothingFound';
import { TakeawayListSearchBar } from '#/YumviaApp/TakeawayListModule/Components/TakeawayListSearchBar';
import { TakeawayShimmer } from '#/YumviaApp/TakeawayListModule/Components/TakeawayShimmer';
import { updateTAOrderTypeAction } from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import {
  FILTER_TAKEAWAY_CONSTANTS,
  ZEDARA_FILTER,
} from '#/YumviaApp/TakeawayListModule/TakeawayListConstants';
import type { FilteredList } from '#/YumviaApp/TakeawayListModule/TakeawayListModels';
import {
  selectFilteredStores,
  selectGroceryList,
  selectZedaraFilterList,
} from '#/YumviaApp/TakeawayListModule/TakeawayListSelectors';
import { useFreshList } from '#/YumviaApp/TakeawayListModule/Utils/useFreshList';
import { useIsSearchComing } from '#/YumviaApp/TakeawayListModule/Utils/useIsSearchComing';
import { GroceryHead, GroceryToggle } from '../Components/GroceryHead';
import { GroceryPanel } from '../Components/GroceryPanel';
import { HeaderAction } from '../Components/HeaderAction';
import { selectOnlyOrderType, selectShowsGroceryToggle } from '../GrocerySelectors';
import { useGrocerySearch } from './useGrocerySearch';

type GroceryProps = TabProps<PlaceParams & { readonly businessType?: string }>;

const screenName = SCREEN_OPTIONS.GROCERY.route_name;

/**
 * Kept outside the component, so the bar gets the same function on each render.
 */
const renderToggle = () => <GroceryToggle />;

/**
 * The description of this tab's list, given both to the filter screen and to the side panel, so
 * that both work on ZEDARA_FILTER. A route without params or without a businessType counts as
 * BUSINESS_TYPE.GROCERY.
 */
const listOf = ({ params }: GroceryProps['route']): FilteredList => ({
  isFromGroceryList: true,
  isZedara: true,
  businessType: params?.businessType ?? BUSINESS_TYPE.GROCERY,
  selectedFilterKey: ZEDARA_FILTER,
});

/**
 * Does two things when the tab comes to the front: it scrolls the list up, and it replaces an
 * order type that the place doesn't offer. The effects are separate, so the end of a search can
 * correct the order type without moving the list.
 */
function useFocus(scrollToTop: () => void, isLoading: boolean) {
  const { dispatch, getState } = useAppStore();
  const isFocused = useIsFocused();
  const only = useAppSelector(selectOnlyOrderType);
  // scrollToTop is a new function on each render. As an effect event it can stay out of the
  // dependencies, where it would make the list jump up after every render.
  const onFocus = useEffectEvent(scrollToTop);
  useEffect(() => {
    if (isFocused) onFocus();
  }, [isFocused]);
  // A place that is chosen here may offer less than the last one.
  useEffect(() => {
    // An undefined `only` means that there is a choice, and the customer's own is left alone.
    // While a search runs nothing is changed; the effect runs again once isLoading turns false.
    // The chosen type is read with getState rather than a selector, so choosing another type
    // doesn't start this effect by itself.
    if (!isFocused || isLoading || !only || only === selectSelectedTAOrderType(getState())) return;
    dispatch(updateTAOrderTypeAction({ orderType: only }));
  }, [isFocused, isLoading, only, dispatch, getState]);
}

function GroceryPage({ route }: GroceryProps) {
  const dispatch = useAppDispatch();
  const texts = useTexts();
  const styles = useStyles();
  const modes = useScreenModes();
  const { top } = useSafeAreaInsets();
  const window = useWindowDimensions();
  // Both refs are null until their elements are mounted, hence the optional calls on them below.
  const list = useRef<CardListHandle>(null);
  const field = useRef<TextInputInstance>(null);
  // Zero until GroceryHead reports its height through onMeasured; useStickyBar then gets the real
  // one.
  const [headHeight, setHeadHeight] = useState(0);
  const bar = useStickyBar(headHeight);
  const stores = useAppSelector(selectFilteredStores);
  const filters = useAppSelector(selectZedaraFilterList);
  const orderType = useAppSelector(selectSelectedTAOrderType);
  const hasToggle = useAppSelector(selectShowsGroceryToggle);
  // Looks at the whole list and not at the filtered one. A name that matches nothing empties
  // `stores`, but the search field has to stay so that the text can be changed.
  const hasShops = useAppSelector((state) => Boolean(selectGroceryList(state)?.length));
  const isLoading = useIsSearchComing(route.path);
  const openTakeaway = useOpenTakeaway(screenName, !isLoading);
  // Jumps without animation.
  const scrollToTop = () => list.current?.scrollToOffset({ offset: 0, animated: false });
  const search = useGrocerySearch({ scrollToTop, hideBar: bar.hide });
  useFocus(scrollToTop, isLoading);
  useFreshList();
  // The `void` keeps the result of dispatch from being returned, as React would take a returned
  // value for the effect's cleanup.
  useEffect(() => void dispatch(clearRecommendation()), [dispatch]);

  const isWide = isLandscapeMode(modes);
  const columns = getTakeAwayListColumns(modes);
  // Search mode changes the layout on a narrow page alone. If the window grows wide during a
  // search, the mode and the text are kept, but the banner and the field are both shown.
  const isSearching = search.isSearchMode && !isWide;
  const ownList = listOf(route);
  const address = useAddressParams(route);

  // The list is moved up before the filter screen opens over it, so the customer comes back to the
  // start of the newly filtered shops.
  function handleFilterIconOnPress() {
    scrollToTop();
    handleNavigation(SCREEN_OPTIONS.FILTER_SCREEN_MODAL.route_name, ownList);
  }

  // Shared by the head and the sticky bar, so their buttons act alike. On a wide page the field is
  // already there and the search icon just puts the cursor in it; on a narrow page the icon opens
  // search mode.
  const actions = {
    selectedFilterList: filters,
    handleSearchIcon: isWide ? () => field.current?.focus() : search.handleSearchIcon,
    handleFilterIconOnPress,
  };
  // One element with two possible places: the frame's banner on a wide page, the list's own header
  // on a narrow one. It must not be drawn in both, or two heads would report their height.
  const head = <GroceryHead {...actions} onMeasured={setHeadHeight} />;
  // False when the place has no shops, and React draws nothing for false. On a narrow page the
  // field appears because the search icon was pressed, so it takes the focus at once and has a
  // back icon to leave search mode.
  const searchBar = hasShops && (
    <View style={styles.search}>
      <TakeawayListSearchBar
        screenName={screenName}
        textInputValue={search.text}
        placeholderText={texts.SEARCH_FOR_TAKEAWAY}
        fieldRef={field}
        autoFocus={!isWide}
        showBackIcon={!isWide}
        fromTAList
        removeTopMargin
        onChangeText={search.handleTextChanged}
        clearIconPress={search.clearSearchValue}
        handleBackButton={search.handleBackIcon}
      />
    </View>
  );
  // The room for the status bar is added by whichever part is topmost: the field's own View during
  // a narrow search, otherwise the shimmer's View while loading. That is why the shimmer leaves it
  // out when isSearching, or the gap would be doubled. The sticky bar needs a narrow page that is
  // neither loading nor searching, so a wide list gets no onScroll. With exactly two shops in the
  // app, a window 800 high gives the footer a padding of 64 on each side, which makes it 128 high.
  return (
    <View style={styles.page}>
      <MetaTagsWeb
        page={
          address?.postcode
            ? SEO_PAGES_FRANCISE.GROCERY_POSTAL_CODE
            : SEO_PAGES_FRANCISE.GROCERY_LOCATION_AREA
        }
        postcode={address?.postcode}
        location={address?.town}
      />
      <PageWithBar
        bar={
          showCartViewInBottom(modes) && (
            <ViewCartButton screenName={screenName} handleBasketNavigation />
          )
        }
      >
        {bar.isShown && !isSearching && !isWide && !isLoading && (
          <HeaderAction
            {...actions}
            screenName={screenName}
            isSticky
            statusBarHeight={isWeb() ? 0 : top}
            opacityIncrease={bar.opacity}
            renderOrderTypeToggle={hasToggle ? renderToggle : undefined}
          />
        )}
        {isSearching && <View style={{ paddingTop: top }}>{searchBar}</View>}
        {isLoading ? (
          <View style={[styles.page, !isWide && !isSearching && { paddingTop: top }]}>
            <K3VWebContainer showFooter={false}>
              <TakeawayShimmer numOfColumns={columns} context={modes} />
            </K3VWebContainer>
          </View>
        ) : (
          <ListFrame
            offset={bar.offset}
            banner={isWide && head}
            left={
              isWide && (
                <GroceryPanel list={ownList} route={route} isSearching={search.text !== ''} />
              )
            }
            above={isWide && searchBar}
          >
            <CardList
              listRef={list}
              takeaways={stores}
              columns={columns}
              card={{
                screenName,
                viewType: FILTER_TAKEAWAY_CONSTANTS.TAKEAWAY_LIST,
                filterByType: orderType,
                handlePersistLogic: openTakeaway,
              }}
              onScroll={isWide ? undefined : bar.onScroll}
              renderScrollComponent={ListScroller}
              ListHeaderComponent={isWide || isSearching ? null : head}
              ListHeaderComponentStyle={styles.edgeToEdge}
              ListEmptyComponent={<NothingFound message={texts.SORRY_NO_STORE_FOUND} />}
              ListFooterComponent={
                // Room to scroll the second card above the basket's bar.
                !isWeb() && stores.length === 2 ? (
                  <View style={{ padding: 0.08 * window.height }} />
                ) : null
              }
            />
          </ListFrame>
        )}
      </PageWithBar>
    </View>
  );
}

/** The grocery and gift shops that the last search found. */
export default function GroceryList(props: GroceryProps) {
  // Tells a setting that is off from one that hasn't arrived yet. Without it, the not-found page
  // would be shown while the app is still loading its settings.
  const isKnown = useAppSelector((state) => Boolean(selectS3Response(state)));
  const isOn = useAppSelector(selectIsZedaraEnabled);
  // GroceryPage is a component of its own so that its hooks, which dispatch actions and start
  // effects, don't run before the page is known to be enabled.
  if (isOn) return <GroceryPage {...props} />;
  return isKnown ? <NotFoundScreen {...props} /> : <LoadingScreen />;
}

/**
 * The negative margins of edgeToEdge widen the head by GUTTER on both sides, so it reaches past
 * the room that the cards keep.
 */
const useStyles = makeStyles((colors) => ({
  page: { flex: 1, backgroundColor: colors.white },
  search: { paddingHorizontal: 16, paddingVertical: 10 },
  edgeToEdge: { marginHorizontal: -GUTTER },
}));
