/*
 * Draws what scrolls in the basket, from the weather notice at the top down to the bill and its
 * legends. The sections read their figures from the Redux store themselves, so the parent passes
 * down just the visit, the order notes, the deal handler and the ref of the bill. Some sections
 * render nothing when their condition fails. On a long list, the part under the dishes mounts one
 * render later than the rest. The wide layout drops the driver notes here and has the bill leave
 * out its total.
 */
import { type Ref, useDeferredValue } from 'react';
import { View, type ViewInstance } from 'react-native';
import { CartRestrictionMessage } from '#/AppModules/MenuModule/Screens/ItemSheet/CartRestrictionMessage';
import { WeatherIndication } from '#/AppModules/OrderManagementModule/Widgets/TakeawayMap/WeatherIndication';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectCurrencyFromBasket } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VDivider } from '#/K3VBaseModule/UI/CustomUI/K3VDivider/K3VDivider';
import { isGreaterThanFloatZero, safeFloatValue } from '#/K3VBaseModule/Utils/Guards';
import { SCREEN_NAME } from '../../BasketConstants';
import type { CartDiscount } from '../../BasketModels';
import { selectOfferItems } from '../../BasketPriceSelectors';
import {
  selectBasketViewItems,
  selectBasketViewResponse,
  selectCouponApplied,
  selectTotalSavings,
} from '../../BasketSelectors';
import { TotalSummary } from '../../Components/Bill/TotalSummary';
import {
  NotApplicableTextComponent,
  OfferItemTextComponent,
} from '../../Components/List/BasketLegends';
import { BasketList } from '../../Components/List/BasketList';
import { FIRST_ROWS } from '../../Components/List/K3VSwipeList';
import { TotalSavingsComponent } from '../../Components/List/TotalSavingsComponent';
import { containsItemWithCouponNotApplied, getCouponSavingText } from '../../Utils/coupons';
import { RecommendationViewList } from '../Deals/RecommendationViewList';
import { AllergyRow } from './AllergyRow';
import { CouponGiftBanner, IncompleteDeals } from './BasketBanners';
import { DriverNotes, InstructionsRow } from './BasketOptions';
import { useBasketScreenStyle } from './basketScreenStyle';
import { OrderTypeArea } from './OrderTypeArea';
import { CouponRow, GiftCardRow } from './PaymentRows';
import { BILL_END_ID, BILL_ID } from './useBillBelow';
import type { useOrderNotes } from './useOrderNotes';
import type { BasketVisit } from './visit';

const screenName = SCREEN_NAME.BASKET_SCREEN;

function WeatherNotice() {
  // Latitude and longitude come from two selectors, because one selector returning a fresh object
  // would rerender the notice after each store change. Both stay undefined while there is no store
  // configuration.
  const latitude = useAppSelector((state) => selectStoreConfigResponse(state)?.lat);
  const longitude = useAppSelector((state) => selectStoreConfigResponse(state)?.lng);
  const orderType = useAppSelector(selectOrderType);
  return (
    <WeatherIndication
      screenName={screenName}
      storeLat={latitude}
      storeLng={longitude}
      orderType={orderType}
    />
  );
}

function Savings() {
  const texts = useTexts();
  const savings = useAppSelector(selectTotalSavings);
  const currency = useAppSelector(selectCurrencyFromBasket);
  // These hooks must stay above the early return below, since React needs the same hooks in the
  // same order on each render.
  const isCouponApplied = useAppSelector(selectCouponApplied);
  const couponValue = useAppSelector((state) => selectBasketViewResponse(state)?.coupon?.value);
  // A basket that saves nothing shows no row at all, not a row reading 0.00. A saving of 2.5
  // passes and is written with two decimals, as 2.50.
  if (!isGreaterThanFloatZero(savings)) return null;
  return (
    <TotalSavingsComponent
      screenName={screenName}
      currencySymbol={currency}
      mainContent={texts.TOTAL_SAVINGS}
      subContent={getCouponSavingText(
        Boolean(isCouponApplied),
        safeFloatValue(couponValue).toFixed(2),
        currency,
        texts,
      )}
      totalSavings={safeFloatValue(savings).toFixed(2)}
    />
  );
}

/** What the marks beside the lines mean. */
function Legends() {
  // Reduced to a boolean inside the selector, so the legend rerenders when the answer flips and
  // not whenever the offer items change.
  const hasOffers = useAppSelector((state) => Boolean(selectOfferItems(state)));
  const hasExcluded = useAppSelector((state) =>
    containsItemWithCouponNotApplied(selectBasketViewItems(state)),
  );
  return (
    <>
      {hasOffers && <OfferItemTextComponent screenName={screenName} />}
      {hasExcluded && <NotApplicableTextComponent screenName={screenName} />}
    </>
  );
}

/** A long list hides what is below it, so that comes right behind the page. */
function BelowList({ visit, notes, billRef }: Omit<BasketSectionsProps, 'onDealPress'>) {
  // A basket response that is not there yet counts as zero lines, which takes the short path
  // below.
  const lines = useAppSelector(selectBasketViewItems) ?? [];
  // The second argument is used on the first render alone. With FIRST_ROWS lines or fewer it is
  // true and everything is drawn at once; with one line more the first render gets false, and
  // React then renders again in the background with true. Once true it stays true, so adding
  // dishes later does not make the bill disappear.
  const isDrawn = useDeferredValue(true, lines.length <= FIRST_ROWS);
  // While this returns null the bill is not mounted, so billRef holds no view and neither bill id
  // can be found. Code that measures the bill has to cope with that.
  if (!isDrawn) return null;
  return (
    <>
      <InstructionsRow notes={notes} />
      {!visit.isWide && <DriverNotes />}
      <AllergyRow />
      <K3VDivider />
      <View ref={billRef} id={BILL_ID}>
        <TotalSummary screenName={screenName} showsTotal={!visit.isWide} />
        <View id={BILL_END_ID} />
      </View>
      <Legends />
    </>
  );
}

/**
 * The contract with the screen that holds the sections. BelowList takes the same props without
 * onDealPress, which goes to the incomplete deals alone.
 */
export interface BasketSectionsProps {
  readonly visit: BasketVisit;
  readonly notes: ReturnType<typeof useOrderNotes>;
  readonly onDealPress: (deal: CartDiscount) => void;
  /**
   * Attached to the view around the bill, whose end is marked by an empty view with its own id.
   * Optional, for a parent that does not need to reach the bill.
   */
  readonly billRef?: Ref<ViewInstance>;
}

/** What scrolls in the basket. */
export function BasketSections({ visit, notes, onDealPress, billRef }: BasketSectionsProps) {
  const styles = useBasketScreenStyle();
  return (
    <View style={visit.isWide ? styles.wideSections : styles.sections}>
      <WeatherNotice />
      <OrderTypeArea visit={visit} />
      <Savings />
      <IncompleteDeals onPress={onDealPress} />
      <CartRestrictionMessage />
      <CouponGiftBanner />
      <View style={styles.paymentRows}>
        <GiftCardRow />
        <CouponRow />
      </View>
      <RecommendationViewList />
      <View>
        <BasketList isFromReorder={visit.params.isFromReOrder} />
        <K3VDivider />
      </View>
      <BelowList visit={visit} notes={notes} billRef={billRef} />
    </View>
  );
}
