/*
 * Shows free dishes in one of two modes, set by the route: the takeaway's gift, of which one is
 * enough, or the dishes of a coupon, which are counted. The dishes come from the route params,
 * while what is left of them is worked out anew from the basket lines in the store at each render.
 * Pressing a row therefore changes nothing here directly: takeFreeItem dispatches or opens a
 * sheet, the basket changes, and the new lines update the rows. Once nothing is left to take, the
 * list leaves by itself.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { selectMenuItemsObject } from '#/AppModules/MenuModule/MenuSelectors';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleGoBack, handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { withModelForTablet } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/withModelForTablet';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { boolValue, isArrayNonEmpty, safeArray, safeIntValue } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { useLeadingPress } from '#/K3VBaseModule/Utils/useLeadingPress';
import { useSteady } from '#/K3VBaseModule/Utils/useSteady';
import { SCREEN_NAME } from '../../BasketConstants';
import { updateFreeItemClickAction } from '../../BasketLineActions';
import type { GiftItem } from '../../BasketModels';
import { selectBasketViewItems, selectBasketViewResponse } from '../../BasketSelectors';
import { VIEW_ID } from '../../BasketViewIds';
import { constructCombinedBasketItemForCoupon, countTaken } from '../../Utils/coupons';
import { isAdvancedDiscount, isOnlineDiscountApplied } from '../../Utils/discounts';
import { useFreeItemsStyle } from './freeItemsStyle';
import { GiftItemsComponent } from './GiftItemsComponent';
import { giveBack, takeCouponItem, takeGift } from './takeFreeItem';

const screenName = SCREEN_NAME.FREE_ITEM_LIST;
/** Every press counts for the basket, but not twice. */
const PRESS_PAUSE_MS = 1000;

/**
 * Both must hold: the shop has the advanced kind of discount, and an online discount is applied to
 * the current basket. Either one alone shows no disclaimer.
 */
const selectIsReplaceable = (state: RootState): boolean =>
  isAdvancedDiscount(selectStoreConfigResponse(state)?.discount_type) &&
  isOnlineDiscountApplied(selectBasketViewResponse(state));

/** With the discount, the takeaway may give another gift. */
function Disclaimer() {
  const styles = useFreeItemsStyle();
  const { DISCLAIMER_WARNING_MSG } = useTexts();
  return (
    <View style={styles.warning}>
      <K3VIcon icon={FONT_ICON.ALERT} size={24} color={styles.warningText.color} />
      <K3VText
        screenName={SCREEN_NAME.BASKET_SCREEN}
        id={VIEW_ID.WARNING_TEXT}
        style={styles.warningText}
      >
        {DISCLAIMER_WARNING_MSG}
      </K3VText>
    </View>
  );
}

/** Leaves once there is nothing left to take. */
function useEnd(isDone: boolean) {
  // While a dish's sheet lies on top, the list isn't focused and must not navigate. Focus is a
  // dependency, so a list that was finished in the meantime leaves as soon as it is in front
  // again. A site steps back in its history, the app goes to the basket by name.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused || !isDone) return;
    if (isWeb()) handleGoBack();
    else handleNavigation('basket');
  }, [isFocused, isDone]);
}

/** The dishes that the takeaway, or a coupon, gives away. */
function FreeItemsList({ route }: ScreenProps<'free_gift_items_modal'>) {
  // Without params the list is in gift mode and works on whatever safeArray makes of a missing
  // list.
  const { isFromCouponFreeItem: isFromCoupon = false } = route.params ?? {};
  const items = safeArray(route.params?.freeItems);
  const styles = useFreeItemsStyle();
  const texts = useTexts();
  const store = useAppStore();
  const isFocused = useIsFocused();
  const isWide = useIsWide();
  const menu = useAppSelector(selectMenuItemsObject);
  const lines = useAppSelector(selectBasketViewItems);
  const isReplaceable = useAppSelector(selectIsReplaceable);
  const hasCouponItems = useAppSelector((state) =>
    isArrayNonEmpty(selectBasketViewResponse(state)?.free_items),
  );
  // The basket offers its gift again to who comes back from the sheet without it.
  useEffect(() => {
    if (isFocused && store.getState().basketState.freeItemClicked)
      store.dispatch(updateFreeItemClickAction(false));
  }, [isFocused, store]);

  // Rows are memoised, so a handler with a new identity at each render would redraw all of them.
  // One handler serves every row, as the row passes its own item.
  const add = useSteady(
    useLeadingPress(
      (item: GiftItem) => (isFromCoupon ? takeCouponItem(store, item) : takeGift(store, item)),
      PRESS_PAUSE_MS,
    ),
  );
  const remove = useSteady(
    useLeadingPress((item: GiftItem) => giveBack(store, item), PRESS_PAUSE_MS),
  );

  // Built once per render and shared by all rows below.
  const held = constructCombinedBasketItemForCoupon(lines);
  const rows = items.map((item) => {
    // A gift row carries no count, and that absence is what tells the row to draw neither a
    // remainder nor a Remove button.
    if (!isFromCoupon) return { item };
    // A coupon that gives 2 with 1 in the basket leaves 1. With more in the basket than given, the
    // number drops below zero, so users of it must test for 0 or less.
    const remaining = safeIntValue(item.quantity) - countTaken(item, held);
    // Until the menu is there, every coupon dish counts as not available.
    return { item, remaining, isNotAvailableNow: !menu?.[String(item.item_id)] };
  });
  // A coupon is used up when no row has anything left; every() is also true for an empty list, so
  // the basket must still name free items as well. A gift is taken as soon as any one line is
  // marked free. The default of 0 never applies to a coupon row, since each has its count.
  const isTaken = isFromCoupon
    ? hasCouponItems && rows.every(({ remaining = 0 }) => remaining <= 0)
    : safeArray(lines).some(({ free }) => boolValue(free));
  // Must stay a plain call on each render, before the return, because it contains hooks.
  useEnd(isTaken);

  return (
    <View style={styles.screen}>
      {!isFromCoupon && isReplaceable && <Disclaimer />}
      <View style={styles.titleRow}>
        {isWide && (
          <K3VIcon
            screenName={screenName}
            id="back"
            icon={FONT_ICON.BACK}
            size={22}
            aria-label={texts.BACK}
            onPress={handleGoBack}
          />
        )}
        <K3VText
          screenName={screenName}
          id="free_item"
          role="heading"
          aria-level={1}
          style={styles.title}
        >
          {texts.SELECT_YOUR_FREE_ITEM}
        </K3VText>
      </View>
      <ScrollView showsVerticalScrollIndicator={false}>
        {rows.map(({ item, remaining, isNotAvailableNow }) => (
          <GiftItemsComponent
            key={item.id}
            item={item}
            remaining={remaining}
            isNotAvailableNow={isNotAvailableNow}
            handleItemClicked={add}
            handleRemoveItemClicked={remove}
          />
        ))}
      </ScrollView>
    </View>
  );
}

export default withModelForTablet(FreeItemsList);
