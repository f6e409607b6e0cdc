/*
 * Draws the two order parts of the home: the order under way, and the customer's latest order to
 * be ordered again. Both read the store through selectors and draw nothing for a customer who
 * isn't signed in, unless CurrentOrderSection is given a selector of its own. The first compares
 * orders by the fields in DRAWN_FIELDS, so a poll that changes none of them causes no redraw. The
 * second shows a skeleton while earlier orders are expected but haven't come.
 */
import { useMemo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { selectRecentTakeawayOrders } from '#/AppModules/MenuModule/MenuSelectors';
import { LatePreviousOrders } from '#/AppModules/OrderManagementModule/Components/PreviousOrders/LatePreviousOrders';
import { updateOrderDetailsData } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import type { OrderRecord } from '#/AppModules/OrderManagementModule/OrderManagementModels';
import { selectAwaitedOrder } from '#/AppModules/OrderManagementModule/Utils/awaitedOrders';
import { trackingParams } from '#/AppModules/OrderManagementModule/Utils/trackingParams';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { selectCurrencySymbol } from '#/K3VBaseModule/Selectors/CountrySelectors';
import {
  selectHasUserLoggedIn,
  selectProfileResponseState,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { PreviousOrdersSkeletonLoader } from '#/K3VBaseModule/UI/CustomUI/SkeletonLoaders/SkeletonLoaders';
import { getRoundedAmount } from '#/K3VBaseModule/Utils/Formatting';
import { isArrayNonEmpty } from '#/K3VBaseModule/Utils/Guards';
import { useIsPatient } from '#/K3VBaseModule/Utils/useIsPatient';
import { CurrentOrderStatusWidget } from '../../Components/CurrentOrderStatusWidget';
import { useHomeStyle } from '../../Components/homeStyle';
import { SCREEN_NAME } from '../../HomeViewIds';
import { selectLatestOrder } from '../../Utils/selectLatestOrder';

const SCREEN = SCREEN_NAME.HOME_SCREEN;

const selectCurrentOrder = (state: RootState) =>
  selectHasUserLoggedIn(state) ? selectAwaitedOrder(state) : undefined;

/**
 * What counts as a change of the card. A field that the card comes to show must be added here, or
 * the card would keep its old value until another field changes. Values are compared with ===, so
 * an object built anew would count as a change.
 */
const DRAWN_FIELDS = [
  'id',
  'status',
  'sending',
  'total',
  'payment',
  'businessType',
  'delivery_time',
  'pre_order_time',
] as const;

/** Every poll brings the order anew; most bring no news. */
const looksSame = (one: OrderRecord | undefined, other: OrderRecord | undefined) =>
  one === other ||
  (one && other ? DRAWN_FIELDS.every((field) => one[field] === other[field]) : false);

interface CurrentOrderSectionProps {
  /**
   * Serves both the drawing and the press, so a caller that passes its own selector gets a card
   * that follows that same order.
   */
  readonly selectOrder?: typeof selectCurrentOrder;
  readonly cardStyle?: StyleProp<ViewStyle>;
}

/** The order under way; a press follows it. */
export function CurrentOrderSection({
  selectOrder = selectCurrentOrder,
  cardStyle,
}: CurrentOrderSectionProps) {
  const { dispatch, getState } = useAppStore();
  const texts = useTexts();
  // When the order comes or goes, looksSame compares an order with undefined and answers false, so
  // the card appears and disappears without a touch.
  const order = useAppSelector(selectOrder, looksSame);
  const currency = useAppSelector(selectCurrencySymbol);
  if (!order) return null;

  function follow() {
    // Reads the store again at the press. The drawn order may be behind in fields that looksSame
    // leaves out, and tracking should start from the newest record. If the order has ended
    // meanwhile, the press does nothing.
    const latest = selectOrder(getState());
    if (!latest) return;
    logEvent(ANALYTICS_SCREENS.HOME_SCREEN, ANALYTICS_EVENTS.CURRENT_ORDER_ITEM_CLICKED);
    dispatch(updateOrderDetailsData(latest));
    handleNavigation('order_tracking', trackingParams(latest));
  }
  return (
    <CurrentOrderStatusWidget
      screenName={SCREEN}
      title={texts.APP_ORDER_STATUS}
      currency={`${currency}${getRoundedAmount(order.total)}`}
      orderData={order}
      cardStyle={cardStyle}
      onPress={follow}
    />
  );
}

/** Who has ordered before most likely has ordered here, so his orders have their place from the start. */
function useAreOrdersComing() {
  const isPatient = useIsPatient();
  // Undefined means that the recent orders haven't been told yet; an empty list is already an
  // answer and ends the waiting. A transaction count of 3 gives true, while 0 or a missing profile
  // gives false, as Number(undefined) is NaN and NaN > 0 is false.
  const isExpected = useAppSelector(
    (state) =>
      selectRecentTakeawayOrders(state) === undefined &&
      Number(selectProfileResponseState(state)?.no_of_transactions) > 0,
  );
  return isPatient && isExpected;
}

/** What the customer had here last, to be ordered again. */
export function PreviousOrderSection() {
  const { card } = useHomeStyle();
  const isSignedIn = useAppSelector(selectHasUserLoggedIn);
  const order = useAppSelector(selectLatestOrder);
  const areComing = useAreOrdersComing();
  // Keeps the same array while the order is the same, so the list below doesn't get a new prop
  // with each draw.
  const orders = useMemo(() => (order ? [order] : []), [order]);
  if (!isSignedIn) return null;
  // Comes before the check for items: while the orders are on their way there may be none to
  // check, and the section would give up its place.
  if (areComing) {
    return (
      <View style={[card, { paddingBottom: 0 }]}>
        <PreviousOrdersSkeletonLoader />
      </View>
    );
  }
  // Covers both a customer without a latest order and an order whose summary has no items to order
  // again.
  if (!isArrayNonEmpty(order?.summary?.items)) return null;
  return (
    <View style={[card, { paddingBottom: 0 }]}>
      <LatePreviousOrders
        screenName={SCREEN}
        takeAwayRecentOrder={orders}
        widgetStyle={{ marginBottom: 0, paddingBottom: 0 }}
      />
    </View>
  );
}
