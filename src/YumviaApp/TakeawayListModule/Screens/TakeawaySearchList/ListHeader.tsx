/*
 * Supplies what stands above the takeaway list: the cover behind the status bar, the header of the
 * narrow layouts and the search bar of the wide ones. The cover and the narrow header follow the
 * same scroll_y as the list moves. Both ways of searching are driven by the NameSearch passed in,
 * so the typed text lives with the caller. The route decides which list is looked at for
 * takeaways.
 */
import type { ReactNode } from 'react';
import { Animated, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { RootState } from '#/App/rootReducer';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectSkipLocationWithSearch } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { DynamicHeaderWrapper } from '../../Components/Header/DynamicHeaderWrapper';
import { TakeawayListSearchBar } from '../../Components/TakeawayListSearchBar';
import { SCREEN_NAME } from '../../TakeawayListConstants';
import { selectFilterList } from '../../TakeawayListSelectors';
import { scroll_y } from './listMotion';
import { type ListRoute, selectHasTakeaways, selectShownList } from './listRoute';
import { ListOrderTypeToggle, selectShowsToggle } from './OrderTypeChoice';
import type { NameSearch } from './useNameSearch';

interface NarrowHeaderProps {
  readonly route: ListRoute;
  readonly search: NameSearch;
  readonly isSimple: boolean;
  /**
   * The caller owns this number: the wrapper reports a height through onMeasured, and the caller
   * hands it back here.
   */
  readonly height: number;
  readonly onMeasured: (height: number) => void;
  readonly children: ReactNode;
}

/**
 * A list that has not arrived counts as 0, the same as an empty one. As the result is a plain
 * number, the header is drawn again when the count changes, not whenever the list is replaced by
 * one of equal length.
 */
const selectCount = (state: RootState, route: ListRoute) =>
  selectShownList(state, route).takeawayList?.length ?? 0;
type WideSearchBarProps = Pick<NarrowHeaderProps, 'route' | 'search'>;

/**
 * Made once for the module, since scroll_y is shared too. At an offset of 10 the cover is half
 * opaque; from 20 on it stays at 1, and a pull below 0 leaves it at 0, because both ends are
 * clamped.
 */
const coverOpacity = scroll_y.interpolate({
  inputRange: [0, 20],
  outputRange: [0, 1],
  extrapolate: 'clamp',
});

/** Keeps the cards from showing through the status bar once the header has slid away. */
export function StatusBarCover({ route }: { readonly route: ListRoute }) {
  const styles = useStyles();
  const { top } = useSafeAreaInsets();
  const hasTakeaways = useAppSelector((state) => selectHasTakeaways(state, route));
  // Without takeaways the cover is solid, wherever scroll_y was left.
  const opacity = hasTakeaways ? coverOpacity : 1;
  // As high as the device's top inset, so it has no height where there is none.
  return <Animated.View style={[styles.cover, { height: top, opacity }]} />;
}

/** Puts the header of the narrow layouts over its children. */
export function NarrowHeader({
  route,
  search,
  isSimple,
  height,
  onMeasured,
  children,
}: NarrowHeaderProps) {
  // Each step may be absent, in which case the header simply gets no logo addresses.
  const images = useAppSelector((state) => selectS3Response(state)?.config?.images);
  const showsToggle = useAppSelector(selectShowsToggle);
  // The wrapper deals in objects with a current field, so the plain height is wrapped on its way
  // in and unwrapped on its way out; the first argument of its callback is not used. The selectors
  // among the props are hooks as well: a return placed before them would change their number
  // between renders.
  return (
    <DynamicHeaderWrapper
      dynamicHeaderHeight={{ current: height }}
      handleSetState={(_, { current }) => onMeasured(current)}
      scroll_y={scroll_y}
      isSimpleTakeawayListing={isSimple}
      isSkipLocationWithSearch={Boolean(useAppSelector(selectSkipLocationWithSearch))}
      isUserLoggedIn={useAppSelector(selectHasUserLoggedIn)}
      takeawayList={useAppSelector((state) => selectCount(state, route))}
      filterList={useAppSelector(selectFilterList)}
      cuisinesSelected={useAppSelector((state) => state.takeawayListReducer.cuisinesSelected)}
      website_logo_url={images?.website_logo_url}
      imageLogoUrl={images?.logo_url}
      textInputValue={search.textInputValue}
      showSearch={search.showSearch}
      handleClearIcon={search.clearIconOnPress}
      handleTextChanged={search.handleTextChanged}
      handleBackButton={search.handleBackButton}
      handleSearchIcon={search.handleSearchIcon}
      extraHeaderComponent={showsToggle && <ListOrderTypeToggle />}
    >
      {children}
    </DynamicHeaderWrapper>
  );
}

export function WideSearchBar({ route, search }: WideSearchBarProps) {
  const styles = useStyles();
  const texts = useTexts();
  const { isLargeScreenMode } = useScreenModes();
  // This is the last hook of the component, so leaving here skips none.
  if (!useAppSelector((state) => selectHasTakeaways(state, route))) return null;
  // The bar is mounted only when there are takeaways, and autoFocus acts on mounting, so it takes
  // the focus at that moment rather than when the page opens.
  return (
    <View style={styles.searchBar}>
      <TakeawayListSearchBar
        screenName={SCREEN_NAME.TAKEAWAY_LIST_SCREEN}
        placeholderText={texts.SEARCH_FOR_TAKEAWAY}
        textInputValue={search.textInputValue}
        onChangeText={search.handleTextChanged}
        clearIconPress={search.clearIconOnPress}
        isLargeScreenMode={isLargeScreenMode}
        fromTAList
        autoFocus
      />
    </View>
  );
}

/**
 * The cover is positioned absolutely and takes no room in the layout; its zIndex lifts it above
 * the cards that pass beneath.
 */
const useStyles = makeStyles((colors) => ({
  cover: { position: 'absolute', top: 0, width: '100%', zIndex: 5, backgroundColor: colors.white },
  searchBar: { paddingHorizontal: 16, paddingVertical: 12 },
}));
