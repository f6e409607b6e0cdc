/*
 * Draws the bar that shows the count and total of the basket, and hands a press on to openBasket.
 * The numbers come from the totals kept locally in the store, so the bar can appear before the
 * service has given the basket an ID; until then its button is disabled. One flag, worked out from
 * those totals and from whose menu is shown, decides whether the bar is drawn, when it slides in
 * and when the next pages are loaded. The dialogs and the spoken totals are mounted beside the bar
 * and stay there while it is hidden.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { Animated, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { RootState } from '#/App/rootReducer';
import { selectIsNewDineInFlow } from '#/AppModules/DineInModule/Utils/isNewDineInFlowChecker';
import { NATIVE_ID } from '#/AppModules/MenuModule/MenuViewIds';
import { OfferBanner } from '#/AppModules/MenuModule/Screens/ItemSheet/OfferBanner';
import { getDualPrice } from '#/AppModules/MenuModule/Utils/getDualPrice';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { usePreload } from '#/K3VBaseModule/Navigation/usePreload';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { selectStoreIdOfBasket } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import {
  selectDualPricePercentage,
  selectStoreConfigResponse,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { arriving, motionStyle } from '#/K3VBaseModule/UI/CustomUI/K3VModalWrapper/motions';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { COOKIE_ROOM } from '#/K3VBaseModule/UI/Theme/fixedToWindow';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { getRoundedAmount, makeFirstLetterUpperCase } from '#/K3VBaseModule/Utils/Formatting';
import { isValidElement, safeFloatValue } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { isLandscapeMode } from '#/K3VBaseModule/Utils/ScreenModes';
import { useLeadingPress } from '#/K3VBaseModule/Utils/useLeadingPress';
import { useSpokenChange } from '#/K3VBaseModule/Utils/useSpokenChange';
import { nativeDriver } from '#/platform/ui/nativeDriver';
import { updateCartOnFocusAction } from '../../BasketLineActions';
import { selectStoreOfBasket } from '../../BasketPaymentSelectors';
import { selectCartItems } from '../../BasketSelectors';
import { VIEW_ID } from '../../BasketViewIds';
import { isNotSameStore } from '../../Utils/basketStore';
import { getBOGOFStatus, getOfferMessage } from '../../Utils/offers';
import { BasketQuestions } from './BasketQuestions';
import { isBarFloating } from './isBarFloating';
import { type BarHost, openBasket } from './openBasket';
import { useViewCartButtonStyle } from './viewCartButtonStyle';

interface ViewCartButtonProps extends BarHost {
  readonly screenName: string;
  /** The takeaway of the menu that is shown, where it may not be the current one yet. */
  readonly storeConfigIdFromMenu?: LooseNumber;
  /** Below the bar, in place of the room that the device needs there. */
  readonly paddingBottom?: number;
}

/**
 * In milliseconds. Within it a second tap doesn't open the basket twice.
 */
const PRESS_PAUSE = 1000;
const SLIDE_MS = 850;
/** How much nearer than the height of the window the bar comes from. */
const SLIDE_HEAD_START = 270;

/** Pages that show one takeaway's menu, and nothing of another one's basket. */
const MENU_PAGES = ['menu_screen', 'item'];
// The basket may ask at once where to deliver.
const NEXT_ROUTES = ['basket', 'basket_location_request_modal'] as const;
/** Where the bar lies on the edge of the screen. */
const PINNED = ['item', 'filtered_takeaway_list_screen', 'brands', 'top_10_ta_list_screen'];

/**
 * Null means that there is nothing to show, and hides the bar.
 */
const selectTotals = (state: RootState) => state.basketState.localCartItemQuantityAndPrice;

/**
 * Decides whether the bar has to keep clear of the device's own edge. Elsewhere something else
 * lies below it, and the room would be left twice.
 */
function isPinned(state: RootState, screenName: string): boolean {
  // The menu of a takeaway's own app has the tabs below it, except at a table.
  if (screenName === 'menu_screen' && isCustomerApp()) return selectIsNewDineInFlow(state);
  return screenName === 'menu_screen' || PINNED.includes(screenName);
}

/**
 * Runs one progress value from 0 to 1 and turns it into a style. The hook is called while the bar
 * is hidden too, so the value outlives the bar and has to be reset between two baskets.
 */
function useSlideIn(isShown: boolean) {
  const { height } = useWindowDimensions();
  // Made in the initializer, so that one value lasts through all renders; a new one each time
  // would start the slide over.
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const arrival = Animated.timing(progress, {
      toValue: 1,
      // A hidden bar is put back below the window at once, to slide in from there.
      duration: isShown ? SLIDE_MS : 0,
      easing: arriving,
      useNativeDriver: nativeDriver,
    });
    arrival.start();
    // A slide still running is stopped before the next effect starts its own, or two would move
    // the same value.
    return () => arrival.stop();
  }, [progress, isShown]);
  // In a window 800 high the bar starts 800 - 270 = 530 below its place.
  return motionStyle('slideInUp', progress, height - SLIDE_HEAD_START);
}

/** Of two for one, and the like, when the second one isn't in the basket yet. */
function OfferReminder() {
  const texts = useTexts();
  const cartItems = useAppSelector(selectCartItems);
  const bogofType = useAppSelector((state) => selectStoreOfBasket(state)?.bogof_type);
  // Worked out again when the lines or the kind of offer change, not on each change of the store.
  // Without a status nothing is drawn.
  const status = useMemo(() => getBOGOFStatus(cartItems, bogofType), [cartItems, bogofType]);
  return status && <OfferBanner text={getOfferMessage(status, false, false, texts)} />;
}

/**
 * Gives the texts for both the visible bar and the spoken one, so the two can't differ. Null while
 * there is no quantity.
 */
function useTotals() {
  const texts = useTexts();
  const { totalQuantity, totalPrice } = useAppSelector(selectTotals) ?? {};
  // The selector hook is called before the early return below, since hooks must run in the same
  // order on each render.
  const dualPrice = getDualPrice(totalPrice, useAppSelector(selectDualPricePercentage));
  if (!isValidElement(totalQuantity)) return null;
  const unit = makeFirstLetterUpperCase(totalQuantity === 1 ? texts.ITEM : texts.ITEMS);
  const price = getRoundedAmount(totalPrice);
  const total = dualPrice ? `${dualPrice} / ${price}` : price;
  // Two dishes for 6 give "2 Items" and "6.00"; with a second currency or rate both prices stand
  // there, parted by a slash. A total of zero becomes an empty text, which the callers take as no
  // price.
  return {
    count: `${totalQuantity} ${unit}`,
    total: safeFloatValue(totalPrice) > 0 ? total : '',
  };
}

/** Says what an add has made of the basket to those who don't see the bar. */
function SpokenTotals() {
  const { BASKET } = useTexts();
  const totals = useTotals();
  // The trim takes off the space that is left at the end when there is no price. Without totals
  // the text is empty.
  useSpokenChange(totals ? `${BASKET}: ${totals.count} ${totals.total}`.trim() : '');
  return null;
}

/**
 * A count without a price gets the larger text style, as it then stands alone in its column.
 */
function CountAndTotal({ screenName }: { readonly screenName: string }) {
  const styles = useViewCartButtonStyle();
  const totals = useTotals();
  if (!totals) return null;
  return (
    <K3VView screenName={screenName} id={VIEW_ID.QUANTITY_CONTAINER} style={styles.totals}>
      <K3VText
        screenName={screenName}
        id={VIEW_ID.TOTAL_ITEM}
        style={[styles.count, !totals.total && styles.countAlone]}
      >
        {totals.count}
      </K3VText>
      {totals.total !== '' && (
        <K3VText screenName={screenName} id={VIEW_ID.TOTAL_PRICE} style={styles.total}>
          {totals.total}
        </K3VText>
      )}
    </K3VView>
  );
}

/** Tells what the basket holds and leads there, from the foot of a page. */
export function ViewCartButton({
  screenName,
  storeConfigIdFromMenu,
  paddingBottom,
  ...host
}: ViewCartButtonProps) {
  const styles = useViewCartButtonStyle();
  const texts = useTexts();
  const store = useAppStore();
  const modes = useScreenModes();
  const { bottom } = useSafeAreaInsets();
  const isWide = isLandscapeMode(modes);
  // Also false while the first dish still waits for its cart. The bar is shown then, but can't be
  // pressed.
  const hasCart = useAppSelector((state) => isValidElement(selectBasketID(state)));
  const isOnEdge = useAppSelector((state) => isPinned(state, screenName));
  // Needs totals, and on a menu page also a basket of that page's takeaway. A list of takeaways
  // shows the bar whichever takeaway the basket is from.
  const isShown = useAppSelector((state) => {
    // The ID given by the page wins, because the store may still hold the takeaway shown before.
    const shownId = storeConfigIdFromMenu ?? selectStoreConfigResponse(state)?.id;
    const isOfOther = isNotSameStore(selectStoreIdOfBasket(state), shownId);
    return selectTotals(state) !== null && !(MENU_PAGES.includes(screenName) && isOfOther);
  });
  const slideIn = useSlideIn(isShown);
  // The store itself is passed, not values from this render, so the press decides on the state of
  // that moment.
  const press = useLeadingPress(() => openBasket(store, host), PRESS_PAUSE);
  // The callback must stay the same between renders, or the focus effect would run, and dispatch,
  // after each of them.
  useFocusEffect(
    useCallback(() => {
      // Without a basket its code isn't needed yet.
      if (selectBasketID(store.getState())) store.dispatch(updateCartOnFocusAction());
    }, [store]),
  );

  // As soon as the bar lies still.
  usePreload(NEXT_ROUTES, isShown, SLIDE_MS);

  // A given paddingBottom replaces the device's inset, even when it is 0. The style below keeps at
  // least 10: an inset of 34 stays 34, while 0, or any page on the web, ends at 10.
  const room = isOnEdge && !isWeb() ? (paddingBottom ?? bottom) : 0;
  return (
    <>
      <BasketQuestions />
      <SpokenTotals />
      {isShown && (
        <Animated.View
          {...setTestId(screenName, VIEW_ID.ANIMATED_CART)}
          id={NATIVE_ID.BASKET_BUTTON}
          style={[
            styles.bar,
            isWide && styles.block,
            isBarFloating(modes) && [styles.floating, { bottom: COOKIE_ROOM } as object],
            { paddingBottom: Math.max(room, 10) },
            slideIn,
          ]}
        >
          <OfferReminder />
          <K3VTouchableOpacity
            screenName={screenName}
            id={VIEW_ID.BOTTOM_BUTTON}
            disabled={!hasCart}
            activeOpacity={0.8}
            style={styles.button}
            onPress={press}
          >
            <CountAndTotal screenName={screenName} />
            <K3VView screenName={screenName} id={VIEW_ID.VIEW_CART_BTN} style={styles.label}>
              <K3VIcon
                icon={FONT_ICON.CART}
                size={isBarFloating(modes) ? 40 : 30}
                color={styles.labelText.color}
              />
              <K3VText screenName={screenName} id={VIEW_ID.VIEW_CART} style={styles.labelText}>
                {texts.BASKET.toUpperCase()}
              </K3VText>
            </K3VView>
          </K3VTouchableOpacity>
        </Animated.View>
      )}
    </>
  );
}
