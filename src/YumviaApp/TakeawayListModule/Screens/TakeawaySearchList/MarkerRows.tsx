/*
 * Draws the full-width rows that stand between the cards: the cuisine banner, the grocery carousel
 * and one carousel per brand. Content picks the component by the row's key, and each component
 * reads its own data from the store, so a row carries little more than its key. The place passed
 * on to another screen is read from the store at the press rather than subscribed to.
 */
import { StyleSheet, View } from 'react-native';
import { getAnimatedCuisinesBannerURL } from '#/K3VBaseModule/Config/FeatureGates/FeatureGateGetters';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { DynamicImageComponent } from '#/YumviaApp/HomeModule/Components/DynamicImageComponent';
import { GUTTER } from '../../Components/CardList/ListFrame';
import { RenderCarouselList } from '../../Components/Carousel/RenderCarouselList';
import { RenderSectionTitle } from '../../Components/Carousel/RenderSectionTitle';
import { FILTER_TAKEAWAY_CONSTANTS, SCREEN_NAME } from '../../TakeawayListConstants';
import {
  selectBrandsFilteredTakeawaylist,
  selectFilteredStores,
} from '../../TakeawayListSelectors';
import type { MarkerRow } from '../../Utils/getModifiedTakeawayList';
import type { CardHandlers } from './ListCard';
import { type ListRoute, selectListPlace } from './listRoute';
import { useCuisineTap } from './useCuisineTap';

interface MarkerRowProps extends CardHandlers {
  /**
   * Its key is one of two fixed constants or else a brand's name, which also serves to look up the
   * brand's data.
   */
  readonly row: MarkerRow;
  readonly route: ListRoute;
  readonly numColumns: number;
  readonly scrollToTop: () => void;
}

const screenName = SCREEN_NAME.TAKEAWAY_LIST_SCREEN;
/**
 * The carousel's limit: of 8 takeaways it shows 5, and the rest are left to the brand's own
 * screen.
 */
const BRAND_CARDS = 5;
/**
 * On wide screens the arrows come with the fourth takeaway. The full number is compared, not the
 * one cut to BRAND_CARDS.
 */
const CARDS_WITHOUT_ARROWS = 3;

function RenderMoodsList({ route, scrollToTop }: MarkerRowProps) {
  const texts = useTexts();
  const isWide = useIsWide();
  const handleCheckBox = useCuisineTap(route);
  const imageUrl = useAppSelector((state) =>
    getAnimatedCuisinesBannerURL(selectS3Response(state)?.animated_cuisines_banner, false, isWide),
  );
  // Without a picture the title goes too, since the banner is the whole content of the row. The
  // hooks above have to run first.
  if (!imageUrl) return null;
  // The tap handler and scrollToTop travel as navigation parameters, so a cuisine picked on the
  // other screen can act on this list.
  return (
    <>
      <RenderSectionTitle screenName={screenName} title={texts.CUISINE_HEADER} />
      <View style={styles.moods}>
        <DynamicImageComponent
          imageUrl={imageUrl}
          aria-label={texts.CUISINE_HEADER}
          handleOnPress={() =>
            handleNavigation(SCREEN_OPTIONS.NEWCUISINES.route_name, { handleCheckBox, scrollToTop })
          }
        />
      </View>
    </>
  );
}

/**
 * The button to see all appears from two stores on; a single one is already in view.
 */
function GroceryRow({ route, handlePersistLogic }: MarkerRowProps) {
  const texts = useTexts();
  const store = useAppStore();
  const stores = useAppSelector(selectFilteredStores);
  const handleSeeAllGroceryButtonClick = () =>
    handleNavigation(SCREEN_OPTIONS.GROCERY.route_name, selectListPlace(store.getState(), route));
  return (
    <RenderCarouselList
      screenName={screenName}
      title={texts.GROCERY_NEARBY.toUpperCase()}
      dataList={stores}
      handlePersistLogic={handlePersistLogic}
      showCustomActionButton={stores.length > 1}
      handleButtonClick={handleSeeAllGroceryButtonClick}
    />
  );
}

/**
 * Shows a brand's takeaways from the filtered lists, while the button depends on a separate count
 * kept in listTypes. So filters can shorten the carousel without changing that count.
 */
function BrandRow({ row: { key }, route, numColumns, ...handlers }: MarkerRowProps) {
  const texts = useTexts();
  const store = useAppStore();
  const isWide = useIsWide();
  const takeaways = useAppSelector((state) => selectBrandsFilteredTakeawaylist(state)?.[key]);
  // Decides on the button alone. While it isn't a number the button is shown; a count of 1 hides
  // it and 2 brings it back.
  const count = useAppSelector((state) => state.takeawayListReducer.listTypes?.brands?.[key]);
  // The brand may have no takeaways left after filtering, and its title shouldn't stand alone.
  if (!takeaways?.length) return null;

  const handleButtonClick = () =>
    handleNavigation(SCREEN_OPTIONS.BRANDED_TAKEAWAY_LIST.route_name, {
      brandName: key,
      ...selectListPlace(store.getState(), route),
      isBrandedTAList: true,
    });
  return (
    <RenderCarouselList
      screenName={screenName}
      title={texts.NATIONAL_BRANDS}
      titleValue={key}
      dataList={takeaways.slice(0, BRAND_CARDS)}
      numColumns={numColumns}
      handlePersistLogic={handlers.handlePersistLogic}
      handleLocation={handlers.handleLocation}
      showNavArrows={isWide && takeaways.length > CARDS_WITHOUT_ARROWS}
      showCustomActionButton={typeof count !== 'number' || count > 1}
      handleButtonClick={handleButtonClick}
    />
  );
}

/**
 * Any key that isn't one of the two constants is taken for a brand. A new kind of marker needs its
 * own check before the last line, or it would be looked up as a brand name and usually draw
 * nothing.
 */
function Content(props: MarkerRowProps) {
  const { key } = props.row;
  if (key === FILTER_TAKEAWAY_CONSTANTS.ANIMATED_CUISINES) return <RenderMoodsList {...props} />;
  if (key === FILTER_TAKEAWAY_CONSTANTS.GROCERIES_LIST) return <GroceryRow {...props} />;
  return <BrandRow {...props} />;
}

/** A banner or a carousel between the cards, from edge to edge. */
export const ListMarkerRow = (props: MarkerRowProps) => (
  <View style={styles.edgeToEdge}>
    <Content {...props} />
  </View>
);

/**
 * The negative margin undoes the list's gutter, while the cuisine banner sets its own margin of 16
 * inside it.
 */
const styles = StyleSheet.create({
  edgeToEdge: { marginHorizontal: -GUTTER },
  moods: { marginHorizontal: 16, marginBottom: 16, borderRadius: 16, overflow: 'hidden' },
});
