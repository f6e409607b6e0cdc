/*
 * Shows a row of recommended dishes under a heading, leaving out those that the cart already
 * holds. Two selectors decide about the row: one whether it appears at all, the other whether its
 * cards may be pressed. The first also compares the host of the first recommendation with that of
 * the customer's takeaway, so dishes of another one aren't offered. A press goes back to the store
 * for the current state before it opens the dish.
 */
import { ScrollView, useWindowDimensions, View } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { selectIsNewDineInFlow } from '#/AppModules/DineInModule/Utils/isNewDineInFlowChecker';
import type { RecommendedItem } from '#/AppModules/HomeModule/HomeModels';
import { selectFilteredRecommendation } from '#/AppModules/HomeModule/HomeSelectors';
import { openRecommendedItem } from '#/AppModules/MenuModule/Components/Recommendations/openRecommendedItem';
import { RecommendedCardItem } from '#/AppModules/MenuModule/Components/Recommendations/RecommendedCardItem';
import { GROUP_ORDER_STATUS } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { selectShowUpsellPopup } from '#/AppModules/UpsellingModule/UpsellingSelectors';
import { HapticFrom } from '#/K3VBaseModule/Constants/Constants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectGroupOrdering } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectCustomerStoreHost } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { makeHapticFeedback } from '#/K3VBaseModule/Utils/DeviceActions';
import { isSameString, isValidImageUrl, safeArray } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { useLeadingPress } from '#/K3VBaseModule/Utils/useLeadingPress';
import { SCREEN_NAME } from '../../BasketConstants';
import { selectGroupOrderStatus } from '../../BasketGroupSelectors';
import { selectCartItems, selectIsBasketRecommendationEnabled } from '../../BasketSelectors';
import { VIEW_ID } from '../../BasketViewIds';
import { getRecommendationItemsBasedOnBaskItems } from '../../Utils/recommendations';
import { useIsWideBasket } from '../Basket/visit';

const screenName = SCREEN_NAME.BASKET_SCREEN;
/**
 * Handed to `useLeadingPress` together with the handler, to space out quick presses on the cards.
 */
const PRESS_PAUSE_MS = 450;
/** Narrower cards break long words. */
const MIN_CARD_WIDTH = 110;
/** Of the narrow basket. */
const SIDE_SPACE = 10;

/** Until the takeaway's own have come, those of the one before are held. */
const selectIsShown = (state: RootState): boolean =>
  selectIsBasketRecommendationEnabled(state) &&
  !selectShowUpsellPopup(state) &&
  !selectIsNewDineInFlow(state) &&
  selectFilteredRecommendation(state)?.[0]?.host === selectCustomerStoreHost(state);

/** A group that is being paid for takes nothing more. */
const selectIsOpen = (state: RootState): boolean =>
  !selectGroupOrdering(state) ||
  isSameString(selectGroupOrderStatus(state), GROUP_ORDER_STATUS.ACTIVE);

/** What sells well here and isn't in the basket yet. */
export function RecommendationViewList() {
  const styles = useStyles();
  const { BASKET_RECOMMENDATION_TITLE } = useTexts();
  const store = useAppStore();
  const { width } = useWindowDimensions();
  const isWide = useIsWideBasket();
  const isShown = useAppSelector(selectIsShown);
  const isOpen = useAppSelector(selectIsOpen);
  // `safeArray` lets the code below filter and loop without asking whether a list has come yet.
  const recommended = safeArray(useAppSelector(selectFilteredRecommendation));
  const inCart = useAppSelector(selectCartItems);
  const open = useLeadingPress((item: RecommendedItem) => {
    // Read at the moment of the press, since a group's status may have changed after the last
    // render.
    const state = store.getState();
    // The `closed` style already stops touches, but it goes by the last render, and on the web it
    // doesn't stop the keyboard. This check holds for every press.
    if (!selectIsOpen(state)) return;
    openRecommendedItem(store, item);
    makeHapticFeedback(selectCountryBaseFeatureGateResponse(state), HapticFrom.ITEM_ADDED);
  }, PRESS_PAUSE_MS);

  const items = getRecommendationItemsBasedOnBaskItems(recommended, inCart);
  // Has to stay below the hooks, which React needs to run in the same order on each render. The
  // row also disappears, heading included, once the cart holds everything that was recommended.
  if (!isShown || items.length === 0) return null;
  // One dish without a valid image takes the images from all cards, so the row doesn't mix two
  // kinds of card. The full list is asked, not `items`: a dish that is left out because it is in
  // the cart still counts.
  const showImage = recommended.every(({ image }) => isValidImageUrl(image));
  // The wide basket on the web has a fixed width, because there the window says little about the
  // room for the row. Elsewhere a card takes 30% of the window but at least `MIN_CARD_WIDTH`: a
  // window of 400 gives 120, while one of 320 would give 96 and so gets 110.
  const cardWidth = isWide && isWeb() ? 125 : Math.max(width * 0.3, MIN_CARD_WIDTH);
  return (
    <View>
      <K3VText
        screenName={screenName}
        id={`${VIEW_ID.YOU_MAY_ALSO_LIKE_TEXT}_${screenName}`}
        role="heading"
        aria-level={3}
        style={styles.title}
      >
        {BASKET_RECOMMENDATION_TITLE.toUpperCase()}
      </K3VText>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={!isWide && styles.edgeToEdge}
        contentContainerStyle={!isWide && styles.inset}
      >
        <View style={[styles.cards, !isOpen && styles.closed]}>
          {items.map((item) => (
            <RecommendedCardItem
              key={item.id}
              item={item}
              showImage={showImage}
              screenName={screenName}
              onPress={open}
              width={cardWidth}
            />
          ))}
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * In the narrow basket `edgeToEdge` and `inset` cancel each other out: the list reaches 10 further
 * on both sides, and its content is moved in by the same 10. Before any scrolling the cards
 * therefore start where they would without either style. Change both together, through
 * `SIDE_SPACE`.
 */
const useStyles = makeStyles((colors) => ({
  title: { ...typography('BOLD', 14, 20), marginTop: 12, marginBottom: 16, color: colors.textMain },
  cards: { flexDirection: 'row', marginHorizontal: -5 },
  // Cards leave at the edge of the screen, not at that of the text.
  edgeToEdge: { marginHorizontal: -SIDE_SPACE },
  inset: { paddingHorizontal: SIDE_SPACE },
  closed: { opacity: 0.5, pointerEvents: 'none' },
}));
