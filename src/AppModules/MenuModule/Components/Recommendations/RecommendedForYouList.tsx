/*
 * Shows a titled row of recommended dishes, placeholders while they are on their way, or nothing.
 * selectLook picks one of the three from the store, and the component then keeps only the dishes
 * that the chosen order type allows. Wide screens get a plain row and narrow ones a row that
 * scrolls sideways. No `onPress` is passed to the cards, so each opens its dish itself.
 */
import { ScrollView, useWindowDimensions, View } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { selectIsMenuRecommendationEnabled } from '#/AppModules/BasketModule/BasketSelectors';
import { useAreDishesComing } from '#/AppModules/HomeModule/Components/useAreDishesComing';
import { selectFilteredRecommendation } from '#/AppModules/HomeModule/HomeSelectors';
import { selectShowUpsellPopup } from '#/AppModules/UpsellingModule/UpsellingSelectors';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectCustomerStoreHost } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import {
  type SkeletonBox,
  SkeletonPlaceholder,
} from '#/K3VBaseModule/UI/CustomUI/SkeletonLoaders/SkeletonPlaceholder';
import { useIsWide, useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isValidImageUrl, safeArray } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { isTabletPortrait } from '#/K3VBaseModule/Utils/ScreenModes';
import { VIEW_ID } from '../../MenuViewIds';
import { useMenuListStyle } from '../../Styles/MenuListStyle';
import { useNewMenuStyle } from '../../Styles/NewMenuStyle';
import { isItemAvailableForSelectedOrderType } from '../../Utils/availability';
import { RecommendedCardItem } from './RecommendedCardItem';

const SCREEN = 'menu_screen';

/**
 * `coming` holds the place with placeholders, so that what stands below moves less when the dishes
 * arrive.
 */
type Look = 'none' | 'coming' | 'shown';

/** Until the takeaway's own have come, those of the one before are held. */
function selectLook(state: RootState, isUnknown: boolean, areComing: boolean): Look {
  // Without a known takeaway only the app's configuration can say whether to hold a place. The
  // checks below ask about a particular takeaway, so they must not be reached.
  if (isUnknown) return state.appConfiguratorState.show_recommended_items ? 'coming' : 'none';
  // This goes before the look at the dishes: with recommendations off, or while the upsell popup
  // shows, there are no placeholders either.
  if (!selectIsMenuRecommendationEnabled(state) || selectShowUpsellPopup(state)) return 'none';
  // The host of the first dish speaks for the whole list. If the dishes held are from `a.test` and
  // the store is `b.test`, the look is `coming` while new ones load and `none` otherwise, but
  // never `shown`.
  const [first] = selectFilteredRecommendation(state) ?? [];
  if (first && first.host === selectCustomerStoreHost(state)) return 'shown';
  return areComing ? 'coming' : 'none';
}

/**
 * On wide screens the five boxes share the row's width. On narrow ones each is 140 wide with a
 * margin of 5 on either side, 150 in all, which is the default width of a real card with its
 * padding, so the cards land where the boxes were.
 */
const cardsToCome = (isWide: boolean): readonly SkeletonBox[] => {
  const card = { height: isWide ? 150 : 125, margin: 5, borderRadius: 6 };
  const size = isWide ? { flex: 1 } : { width: 140 };
  return [{ flexDirection: 'row', boxes: Array.from({ length: 5 }, () => ({ ...card, ...size })) }];
};

interface RecommendedForYouListProps {
  /** The takeaway hasn't come yet; most recommend something, so it has its place. */
  readonly isUnknown?: boolean;
}

/** What sells well here, above the menu. */
export function RecommendedForYouList({ isUnknown = false }: RecommendedForYouListProps) {
  const listStyles = useMenuListStyle();
  const menuStyles = useNewMenuStyle();
  const texts = useTexts();
  const colors = useColors();
  const isWide = useIsWide();
  const isUpright = isTabletPortrait(useScreenModes());
  const { width } = useWindowDimensions();
  const areComing = useAreDishesComing();
  const look = useAppSelector((state) => selectLook(state, isUnknown, areComing));
  const orderType = useAppSelector(selectOrderType);
  // This can empty a list for which selectLook has answered `shown`, since that looks at the host
  // and not at the order type.
  const items = safeArray(useAppSelector(selectFilteredRecommendation)).filter(
    ({ collection, delivery }) =>
      isItemAvailableForSelectedOrderType(orderType, collection, delivery),
  );
  // This has to stay below all the hooks, because React needs the same hooks to run in each
  // render. An empty list is no reason to leave while the look is `coming`, as the placeholders
  // need no dishes.
  if (look === 'none' || (look === 'shown' && items.length === 0)) return null;

  const isSite = isWide && isWeb();
  const styles = isSite ? menuStyles : listStyles;
  // One dish without a valid picture takes the pictures off all the cards, so that the row stays
  // even.
  const showImage = items.every(({ image }) => isValidImageUrl(image));
  // An upright tablet gets a fifth of the window for each card, up to 200: a window of 800 gives
  // 160, and one of 1200 gives 200 instead of 240. In other modes the width stays undefined and
  // the card's own styles decide.
  const cards = items.map((item) => (
    <RecommendedCardItem
      key={item.id}
      item={item}
      showImage={showImage}
      screenName={SCREEN}
      width={isUpright ? Math.min(width / 5, 200) : undefined}
    />
  ));
  // In the wide row a margin of -5 cancels the padding of the outer cards on the site, so that
  // their edges meet the wrapper's. Elsewhere 7 and the padding of 5 leave 12 at each end.
  return (
    <K3VView screenName={SCREEN} id={VIEW_ID.RECOMMENDED_SECTION} style={styles.recommendedWrapper}>
      <View style={styles.bestSellingTitleView}>
        <K3VIcon
          screenName={SCREEN}
          id={VIEW_ID.PREVIOUS_ORDER_ICON}
          name={FONT_ICON.LIKE}
          size={23}
          color={colors.textMain}
        />
        <K3VText
          screenName={SCREEN}
          id={VIEW_ID.BEST_SELLING_ITEMS_VIEW}
          role="heading"
          aria-level={3}
          style={[
            isWide ? menuStyles.bestSellingHeaderText : listStyles.bestSellingHeaderText,
            { textTransform: 'uppercase' },
          ]}
        >
          {texts.TA_RECOMMENDATION}
        </K3VText>
      </View>
      {look === 'coming' ? (
        <SkeletonPlaceholder boxes={cardsToCome(isWide)} />
      ) : isWide ? (
        // Each card brings 5 of room at its sides.
        <View style={{ flexDirection: 'row', marginHorizontal: isSite ? -5 : 7 }}>{cards}</View>
      ) : (
        <ScrollView horizontal showsHorizontalScrollIndicator={false}>
          {cards}
        </ScrollView>
      )}
    </K3VView>
  );
}
