/*
 * Decides, for the page of an order under way, which widgets show and with what props. A caller
 * hands `getDynamicOrderScreenProps` the whole screen and a widget's name; the rule under that
 * name in `WIDGET_PROPS` picks its props and may add its own `showComponent`. A second condition
 * then lies over that answer: while the driver can be followed, only the widgets in
 * `BESIDE_DRIVER` may stay. The rules keep nothing between calls, but the pre-order rule reads the
 * clock, so the same screen can give another answer later.
 */
import type { UserProfile } from '#/AppModules/ProfileModule/ProfileModels';
import { checkSelectedPreOrderDateLessThanCurrentTime } from '#/AppModules/QuickCheckoutModule/Utils/preOrderTimes';
import type { FeatureGateSet } from '#/K3VBaseModule/AppState/AppModels';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { WEB_APP_TYPE } from '#/K3VBaseModule/Constants/AppConstants';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenRoute } from '#/K3VBaseModule/Navigation/ScreenProps';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { getCurrentDateWithTimeZone } from '#/K3VBaseModule/Utils/Dates';
import { isCustomerApp, isFranchiseApp, isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidString, safeIntValue, safeStringValue } from '#/K3VBaseModule/Utils/Guards';
import { now } from '#/K3VBaseModule/Utils/TimeValue';
import { ORDER_STATUS } from '../OrderManagementConstants';
import type { OrderReceipt, OrderRecord, OrderTrackingDetails } from '../OrderManagementModels';
import type { GameMatch } from '../ScoreGameModels';
import { isPreOrderOrder } from './deliveryCountdown';
import {
  checkToEnableLiveTrackingMode,
  getDeliveryDetails,
  getDriverDetails,
  getTakeAwayDetails,
  hasValidLatLong,
} from './liveTracking';
import { isPending } from './orderList';
import { checkIfItemsSubstituted } from './substitutions';

/** Whether an entry for one kind of app is for this one; any other word is for all. */
export function checkPlatform(platform: Text = ''): boolean {
  // The default parameter covers undefined only. A null gets past it, and the optional chain turns
  // it into undefined, which ends in the default case and counts as fitting.
  switch (platform?.toUpperCase()) {
    case WEB_APP_TYPE.YUMVIA:
      return isYumviaApp();
    case WEB_APP_TYPE.CUSTOMER:
      return isCustomerApp();
    case WEB_APP_TYPE.FRANCHISE:
      return isFranchiseApp();
    default:
      return true;
  }
}

/** What a widget may switch on the page. */
export type OrderScreenFlag =
  | 'showTracking'
  | 'smsChecked'
  | 'emailChecked'
  | 'showReceiveOffersPopup'
  | 'showItemsSubstitutedPopup';

export type SetOrderScreenFlag = (name: OrderScreenFlag, value: boolean) => void;

/** The page of an order under way: what it holds, what it was given, and what its widgets may call. */
export interface OrderScreen {
  readonly screenName: string;
  readonly orderDetails: OrderRecord;
  readonly isLandscapeWebMode: boolean;
  readonly state: {
    readonly orderId: LooseNumber | Missing;
    /** The takeaway as the page was opened with it. */
    readonly storeConfig: StoreConfiguration | Missing;
    readonly showTracking: boolean;
    readonly customer_lat: LooseNumber | Missing;
    readonly customer_long: LooseNumber | Missing;
    readonly emailChecked: boolean;
    readonly smsChecked: boolean;
    readonly showReceiveOffersPopup: boolean;
  };
  /** All of this very order, or of the app. */
  readonly props: {
    readonly route: ScreenRoute<'order_tracking'>;
    readonly orderTrackingDetails: OrderTrackingDetails | Missing;
    readonly viewOrderResponse: OrderReceipt | Missing;
    readonly countryBaseFeatureGateResponse: FeatureGateSet | Missing;
    readonly profileResponse: UserProfile | Missing;
    readonly networkConnected: boolean;
    readonly isUserLoggedIn: boolean;
  };
  /**
   * Widgets receive this under the name `setState`, but it takes one flag and its value, not a
   * partial state.
   */
  readonly handleSetState: SetOrderScreenFlag;
  readonly updateMapInteraction: (isTouched: boolean) => void;
  readonly handleChatBotAction: () => void;
  readonly handleHelpClickAction: () => void;
}

/** A pre-order shows on the map once the takeaway has to begin with it. */
export function isBegun({ pre_order_time, time_zone, wait }: OrderRecord): boolean {
  // An order for now has no slot to wait for, so it counts as begun at once.
  if (!isPreOrderOrder(pre_order_time)) return true;
  // The present time is written in the takeaway's zone, because the slot is in that zone too. A
  // device's own clock would shift the comparison for a customer elsewhere.
  const current = now(time_zone).format(DATE_FORMAT.YYYY_MM_DD_HH_mm);
  // The slot carries seconds and the present time doesn't. Cutting it to the same length gives
  // both one format: "2026-06-06 01:00:00" becomes "2026-06-06 01:00".
  const slot = pre_order_time?.slice(0, current.length);
  // `wait` is the lead in minutes. At 23:50 a slot at 01:00 is 70 minutes away, so a `wait` of 70
  // counts as begun and one of 30 doesn't.
  return checkSelectedPreOrderDateLessThanCurrentTime(slot, current, safeIntValue(wait));
}

const base = ({ screenName, orderDetails }: OrderScreen) => ({ screenName, orderDetails });

/** Whether the driver is on the way here and tells where he is. */
function isFollowingDriver({ orderDetails, props }: OrderScreen): boolean {
  // Both halves are needed: the status, the way of sending and the feature gates must allow live
  // tracking, and the tracking details must hold a usable position. Without a position the page
  // keeps its ordinary widgets, even if the order is on its way.
  const { status, sending } = orderDetails;
  const { countryBaseFeatureGateResponse: gates, orderTrackingDetails } = props;
  return (
    checkToEnableLiveTrackingMode(status, sending, gates) && hasValidLatLong(orderTrackingDetails)
  );
}

/** What each widget gets from the page; it shows unless `showComponent` is false. */
const WIDGET_PROPS = {
  // Any one of three reasons is enough. A pre-order shows this from the start, whether or not the
  // takeaway has begun with it.
  OrderTrackingWidget: (screen: OrderScreen) => ({
    ...base(screen),
    isFromOrderStatus: true,
    showComponent:
      screen.state.showTracking ||
      isPreOrderOrder(screen.orderDetails.pre_order_time) ||
      isFollowingDriver(screen),
  }),

  // This gives way to `OrderTrackingWidget` for the first two of that widget's reasons. The third,
  // a followed driver, isn't asked about here, because `getDynamicOrderScreenProps` hides this
  // widget then.
  OrderStatusAnimation: (screen: OrderScreen) => {
    const { status, order_placed_on, time_zone, pre_order_time } = screen.orderDetails;
    return {
      ...base(screen),
      status,
      orderPlacedTime: order_placed_on,
      timeZone: time_zone,
      orderId: screen.state.orderId,
      setState: screen.handleSetState,
      showComponent: !screen.state.showTracking && !isPreOrderOrder(pre_order_time),
    };
  },

  // For a pre-order this can be hidden while `OrderTrackingWidget` already shows; once the order
  // is begun, both stand on the page.
  MapTracker: (screen: OrderScreen) => ({
    ...base(screen),
    customer_lat: screen.state.customer_lat,
    customer_long: screen.state.customer_long,
    route: screen.props.route,
    orderId: screen.state.orderId,
    showComponent: isBegun(screen.orderDetails),
  }),

  CustomerExperience: (screen: OrderScreen) => ({
    ...base(screen),
    route: screen.props.route,
    storeConfig: screen.state.storeConfig,
    handleHelpClickAction: screen.handleHelpClickAction,
  }),

  OrderExperience: ({ state, orderDetails, handleChatBotAction }: OrderScreen) => ({
    orderId: state.orderId,
    handleChatBotAction,
    orderPlacedTime: orderDetails.order_placed_on,
    timeZone: orderDetails.time_zone,
  }),

  ReceiveOffers: (screen: OrderScreen) => ({
    ...base(screen),
    emailChecked: screen.state.emailChecked,
    smsChecked: screen.state.smsChecked,
    isLandscapeWebMode: screen.isLandscapeWebMode,
    route: screen.props.route,
    profileResponse: screen.props.profileResponse,
    networkConnected: screen.props.networkConnected,
    setState: screen.handleSetState,
    showComponent: screen.state.showReceiveOffersPopup,
  }),

  LiveTrackingMap: (screen: OrderScreen) => {
    // Before the details are loaded, the empty object makes all three parts undefined instead of
    // letting the destructuring throw.
    const { takeaway, delivery, driver } = screen.props.orderTrackingDetails?.data ?? {};
    return {
      ...base(screen),
      updateMapInteraction: screen.updateMapInteraction,
      trackingData: {
        takeAwayDetails: getTakeAwayDetails(takeaway),
        deliveryDetails: getDeliveryDetails(delivery),
        driverDetails: getDriverDetails(driver),
      },
      showComponent: isFollowingDriver(screen),
    };
  },

  JoinBetaView: ({ screenName, orderDetails }: OrderScreen) => ({
    fromOrderStatus: true,
    screenName,
    isPendingOrder: isPending(orderDetails),
  }),

  // A guest has no profile to play under, so the banner needs a login as well as an order for now.
  FootballBanner: ({ props, orderDetails }: OrderScreen) => ({
    orderId: orderDetails.id,
    timeZone: orderDetails.time_zone,
    userId: props.profileResponse?.id,
    showComponent: props.isUserLoggedIn && !isPreOrderOrder(orderDetails.pre_order_time),
  }),

  // One for groceries goes with a list of them, which this page hasn't.
  ImageComponent: (_: OrderScreen, type?: Text) => ({
    showComponent: type !== SCREEN_OPTIONS.GROCERY.route_name,
  }),

  ItemSubstitutedInfoWidget: ({ props, handleSetState }: OrderScreen) => ({
    setState: handleSetState,
    showComponent: checkIfItemsSubstituted(props.viewOrderResponse),
  }),

  DriverPinComponent: ({ screenName, orderDetails }: OrderScreen) => {
    const { deliveryPin, delivery_address } = orderDetails;
    const orderStatus = safeStringValue(orderDetails.status);
    // `||` and not `??`, so an empty pin on the order also falls back to the one on the delivery
    // address. The pin stays text, which keeps the leading zeros of one like "0042".
    const pin = safeStringValue(deliveryPin || delivery_address?.deliveryPin);
    // These are comparisons of text, character by character, with both ends included. Status "3"
    // lies within the range, while the cancelled "4.1" lies beyond it and hides the pin.
    const isOnTheWay = orderStatus >= ORDER_STATUS.SENT && orderStatus <= ORDER_STATUS.HIDDEN;
    return { screenName, pin, orderStatus, showComponent: isOnTheWay && isValidString(pin) };
  },

  // Without a `showComponent` of its own, a widget shows whenever the driver isn't being followed.
  CouponPromotion: () => ({}),
  ViewComponent: () => ({}),
};

export type WidgetName = keyof typeof WIDGET_PROPS;

/**
 * Some rules return no `showComponent`. Adding it here as optional lets the shared code read it
 * from any widget's props.
 */
export type WidgetProps = {
  readonly [Name in WidgetName]: ReturnType<(typeof WIDGET_PROPS)[Name]> & {
    readonly showComponent?: boolean;
  };
};

/**
 * The same object under a mapped type. It ties the result to the name, so that a call with a
 * generic `Name` gives `WidgetProps[Name]`; indexing `WIDGET_PROPS` directly would lose that link.
 */
const rules: {
  readonly [Name in WidgetName]: (screen: OrderScreen, type?: Text) => WidgetProps[Name];
} = WIDGET_PROPS;

/**
 * Being listed only spares a widget from being hidden beside the driver. Its own rule still
 * counts, so `DriverPinComponent` stays away without a pin.
 */
const BESIDE_DRIVER: readonly WidgetName[] = [
  'LiveTrackingMap',
  'OrderTrackingWidget',
  'JoinBetaView',
  'DriverPinComponent',
];

/** What a widget gets from the page. While the driver is followed, few show. */
export function getDynamicOrderScreenProps<Name extends WidgetName>(
  screen: OrderScreen,
  component: Name,
  type?: Text,
) {
  const props = rules[component](screen, type);
  // For an order on its way with a known position, `MapTracker` gets true from its own rule but
  // isn't in the list, so it ends up hidden.
  const isInPlace = BESIDE_DRIVER.includes(component) || !isFollowingDriver(screen);
  // `showComponent` must come after the spread to replace the rule's own answer. Comparing with
  // false lets undefined count as shown, and the caller gets a plain boolean.
  return { ...props, showComponent: isInPlace && props.showComponent !== false };
}

/** What analytics are told of the score game. */
export function getScorePredictionEventData({
  orderId,
  userId,
  timeZone,
  currentMatch,
}: {
  readonly orderId?: LooseNumber | null;
  readonly userId?: LooseNumber | null;
  readonly timeZone?: Text;
  readonly currentMatch?: GameMatch | null;
}) {
  // Relies on the date and the time being parted by one space. They are those of the given zone,
  // not of the device.
  const [date, time] = getCurrentDateWithTimeZone(timeZone).split(' ');
  return {
    user_id: userId,
    order_id: orderId,
    date,
    time,
    ...(currentMatch && {
      match: `${currentMatch.team_A} vs ${currentMatch.team_B}`,
      match_id: currentMatch.id,
      match_order_day: currentMatch.match_order,
      match_type: currentMatch.stage,
    }),
  };
}
