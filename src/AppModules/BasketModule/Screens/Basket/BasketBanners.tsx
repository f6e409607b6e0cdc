import { View } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { selectGroupParticipant } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isArrayNonEmpty } from '#/K3VBaseModule/Utils/Guards';
import { useLeadingPress } from '#/K3VBaseModule/Utils/useLeadingPress';
import { SCREEN_NAME } from '../../BasketConstants';
import { selectBasketErrors, selectBasketWarnings } from '../../BasketErrorSelectors';
import type { CartDiscount } from '../../BasketModels';
import { selectCartDiscounts, selectFreeItemAvailable } from '../../BasketPriceSelectors';
import { selectBasketViewResponse, selectCartItems } from '../../BasketSelectors';
import { VIEW_ID } from '../../BasketViewIds';
import { FreeGiftComponent } from '../../Components/List/FreeGiftComponent';
import { selectComingDishes } from '../../Utils/comingDishes';
import { canShowFreeItemBanner, constructFreeCouponItems } from '../../Utils/coupons';
import { getBOGOFStatus, getOfferMessage } from '../../Utils/offers';
import { useBasketScreenStyle } from './basketScreenStyle';
import { selectClosedNotice } from './closedNotice';

const screenName = SCREEN_NAME.BASKET_SCREEN;

/** An added gift is counted before the service has answered. */
const selectIsGiftOnItsWay = (state: RootState) =>
  selectCartItems(state)?.some(({ fromFreeItems }) => fromFreeItems === true);

function GiftBanner() {
  const texts = useTexts();
  const store = useAppStore();
  const isEarned = useAppSelector(
    (state) =>
      selectFreeItemAvailable(state) &&
      !state.basketState.freeItemClicked &&
      !selectIsGiftOnItsWay(state) &&
      isArrayNonEmpty(state.menuState.filterredFreeItems),
  );
  const open = useLeadingPress(() => {
    const { filterredFreeItems } = store.getState().menuState;
    handleNavigation('free_gift_items_modal', {
      showBackButton: true,
      freeItems: filterredFreeItems ?? [],
    });
  }, 300);
  if (!isEarned) return null;
  return (
    <FreeGiftComponent
      screenName={screenName}
      id={VIEW_ID.GIFT_ITEM}
      icon={FONT_ICON.GIFT_FILL}
      message={texts.FREE_GIFT_MSG}
      handleTapped={open}
    />
  );
}

/** What keeps the order from being placed; else a gift that the basket has earned. */
export function ErrorOrGiftBanner() {
  const styles = useBasketScreenStyle();
  const { redLight, borderRed } = useColors();
  // What is on its way may be just what was missing.
  const isOutdated = useAppSelector((state) => selectComingDishes(state).length > 0);
  const error = useAppSelector((state) =>
    selectGroupParticipant(state) || isOutdated ? undefined : selectBasketErrors(state),
  );
  if (!error) return <GiftBanner />;
  return (
    <FreeGiftComponent
      screenName={screenName}
      id={VIEW_ID.ERROR_TEXT}
      icon={FONT_ICON.INFO_ICON_FILLED}
      iconColor={legibleOn(redLight, borderRed)}
      message={error}
      wrapperStyle={styles.error}
      textStyle={styles.bannerText}
    />
  );
}

function selectOfferNote(state: RootState, texts: Texts): string {
  const bogofType = selectStoreConfigResponse(state)?.bogof_type;
  const status = getBOGOFStatus(selectCartItems(state), bogofType);
  return getOfferMessage(status, false, false, texts);
}

/** An offer's item still lacks its partner. */
export function OfferNote({ onPress }: { readonly onPress: () => void }) {
  const { green } = useColors();
  const texts = useTexts();
  const note = useAppSelector((state) => selectOfferNote(state, texts));
  const styles = useBasketScreenStyle();
  if (!note) return null;
  return (
    <FreeGiftComponent
      screenName={screenName}
      id={VIEW_ID.FREE_GIFT_ITEM}
      icon={FONT_ICON.GIFT_FILL}
      iconColor={green}
      message={note}
      handleTapped={onPress}
      wrapperStyle={styles.offer}
      textStyle={styles.bannerText}
    />
  );
}

export function WarningBanner() {
  const styles = useBasketScreenStyle();
  const { yellowLight, yellow } = useColors();
  const warnings = useAppSelector(selectBasketWarnings);
  if (!warnings) return null;
  return (
    <FreeGiftComponent
      screenName={screenName}
      id={VIEW_ID.WARNING}
      icon={FONT_ICON.ALERT}
      iconColor={legibleOn(yellowLight, yellow)}
      message={warnings}
      wrapperStyle={styles.warning}
      textStyle={styles.bannerText}
    />
  );
}

/** A takeaway's own app says here that it is closed. */
export function ClosedNotice() {
  // The notice reads the language, which the compiler can't see.
  'use no memo';
  useTexts();
  const styles = useBasketScreenStyle();
  const notice = useAppSelector((state) => (isCustomerApp() ? selectClosedNotice(state) : ''));
  if (!notice) return null;
  return (
    <View style={styles.closed}>
      <K3VIcon icon={FONT_ICON.SHEILD} size={22} />
      <K3VText style={styles.closedText}>{notice}</K3VText>
    </View>
  );
}

/** The coupon gives away dishes that aren't in the basket yet. */
export function CouponGiftBanner() {
  const texts = useTexts();
  const store = useAppStore();
  const isShown = useAppSelector((state) => {
    const basket = selectBasketViewResponse(state);
    return canShowFreeItemBanner(basket?.free_items, basket?.item);
  });
  const open = useLeadingPress(() => {
    const freeItems = selectBasketViewResponse(store.getState())?.free_items;
    handleNavigation('free_gift_items_modal', {
      showBackButton: true,
      freeItems: constructFreeCouponItems(freeItems),
      isFromCouponFreeItem: true,
    });
  }, 10);
  const styles = useBasketScreenStyle();
  if (!isShown) return null;
  return (
    <FreeGiftComponent
      screenName={screenName}
      id={VIEW_ID.FREE_GIFT_ITEM}
      icon={FONT_ICON.GIFT_FILL}
      message={texts.FREE_GIFT_ITEM}
      handleTapped={open}
      wrapperStyle={styles.rounded}
    />
  );
}

interface IncompleteDealsProps {
  readonly onPress: (deal: CartDiscount) => void;
}

/** The deals that some more items would complete. */
export function IncompleteDeals({ onPress }: IncompleteDealsProps) {
  const styles = useBasketScreenStyle();
  const texts = useTexts();
  const deals = useAppSelector((state) => selectCartDiscounts(state, 'onlyFalse'));
  return deals?.map((deal, index) => (
    <K3VTouchableOpacity
      key={String(deal.deal_item_id ?? deal.label)}
      screenName={screenName}
      id={`${VIEW_ID.INCOMPLETE_DEAL_BANNER}_${index}`}
      style={styles.deal}
      onPress={() => onPress(deal)}
    >
      <K3VText style={styles.dealText}>
        {`${texts.formatString(texts.OFFER_INCOMPLETE, deal.label ?? '')} `}
        <K3VText style={styles.dealLink}>{texts.ADD_ITEM}</K3VText>
      </K3VText>
    </K3VTouchableOpacity>
  ));
}
