import type { UserProfile } from '#/AppModules/ProfileModule/ProfileModels';
import { checkSelectedPreOrderDateLessThanCurrentTime } from '#/AppModules/QuickCheckoutModule/Utils/preOrderTimes';
import type { FeatureGateSet } from '#/K3VBaseModule/AppState/AppModels';
import { WEB_APP_TYPE } from '#/K3VBaseModule/Constants/AppConstants';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { getCurrentDateWithTimeZone } from '#/K3VBaseModule/Utils/Dates';
import { isCustomerApp, isFranchiseApp, isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { isArrayNonEmpty, isValidString, safeIntValue } from '#/K3VBaseModule/Utils/Guards';
import { now } from '#/K3VBaseModule/Utils/TimeValue';
import { ORDER_STATUS } from '../OrderManagementConstants';
import type { OrderReceipt, OrderRecord, OrderTrackingDetails } from '../OrderManagementModels';
import { DYNAMIC_COMPONENT_NAMES as WIDGET } from '../OrderScreenConstants';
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

/** The page of an order under way: what it holds, what it was given, and what its widgets may call. */
export interface OrderScreen {
  readonly state: {
    readonly token?: Text;
    readonly storeConfig?: unknown;
    readonly orderId?: LooseNumber | null;
    readonly showTracking?: boolean;
    readonly customer_lat?: unknown;
    readonly customer_long?: unknown;
    readonly emailChecked?: boolean;
    readonly smsChecked?: boolean;
    readonly showReceiveOffersPopup?: boolean;
  };
  readonly props: {
    readonly route?: unknown;
    readonly countryBaseFeatureGateResponse?: FeatureGateSet | null;
    readonly orderTrackingDetails?: OrderTrackingDetails | null;
    readonly profileResponse?: UserProfile | null;
    readonly networkConnected?: boolean;
    readonly isUserLoggedIn?: boolean;
    readonly groceryList?: readonly unknown[] | null;
    readonly viewOrderResponse?: OrderReceipt | null;
  };
  readonly screenName: string;
  readonly orderDetails: OrderRecord | Missing;
  readonly isLandscapeWebMode?: boolean;
  readonly languageKey?: string;
  readonly handleHelpClickAction?: unknown;
  readonly handleChatBotAction?: unknown;
  readonly handleSetState?: unknown;
  readonly updateMapInteraction?: unknown;
}

/** A widget shows unless `showComponent` is false. */
export interface WidgetProps {
  readonly showComponent?: boolean;
  readonly [name: string]: unknown;
}

const HIDDEN: WidgetProps = { showComponent: false };

function driverPin({ screenName, orderDetails }: OrderScreen): WidgetProps {
  const { status = '', deliveryPin, delivery_address } = orderDetails ?? {};
  const pin = deliveryPin || delivery_address?.deliveryPin;
  const isOnTheWay = status >= ORDER_STATUS.SENT && status <= ORDER_STATUS.HIDDEN;
  return {
    screenName,
    pin,
    orderStatus: status,
    showComponent: isOnTheWay && isValidString(pin),
  };
}

const joinBeta = ({ screenName, orderDetails }: OrderScreen): WidgetProps => ({
  fromOrderStatus: true,
  screenName,
  isPendingOrder: isPending(orderDetails ?? {}),
});

/** While the driver is followed, little else shows. */
function followingDriver(screen: OrderScreen, component: string): WidgetProps {
  const { screenName, orderDetails, updateMapInteraction } = screen;
  const { takeaway, delivery, driver } = screen.props.orderTrackingDetails?.data ?? {};
  switch (component) {
    case WIDGET.LIVETRACKING_MAP:
      return {
        screenName,
        orderDetails,
        updateMapInteraction,
        trackingData: {
          takeAwayDetails: getTakeAwayDetails(takeaway),
          deliveryDetails: getDeliveryDetails(delivery),
          driverDetails: getDriverDetails(driver),
        },
      };
    case WIDGET.ORDERTRACKING_WIDGET:
      return { screenName, orderDetails, showComponent: true, isFromOrderStatus: true };
    case WIDGET.JOINBETAVIEW:
      return joinBeta(screen);
    case WIDGET.DRIVER_PIN_COMPONENT:
      return driverPin(screen);
    default:
      return HIDDEN;
  }
}

/** A pre-order shows on the map once the takeaway has to begin with it. */
function isBegun({ pre_order_time, time_zone, wait }: OrderRecord): boolean {
  if (!isPreOrderOrder(pre_order_time)) return true;
  const current = now(time_zone).format(DATE_FORMAT.YYYY_MM_DD_HH_mm);
  const slot = pre_order_time?.slice(0, current.length);
  return checkSelectedPreOrderDateLessThanCurrentTime(slot, current, safeIntValue(wait));
}

/** What a widget gets from the page; an unknown one only what the server configured. */
export function getDynamicOrderScreenProps(
  screen: OrderScreen,
  component: string,
  type?: Text,
): WidgetProps {
  const { state, props, screenName, orderDetails, isLandscapeWebMode } = screen;
  const order = orderDetails ?? {};
  const { route, profileResponse, orderTrackingDetails } = props;
  const isFollowed =
    checkToEnableLiveTrackingMode(
      order.status,
      order.sending,
      props.countryBaseFeatureGateResponse,
    ) && hasValidLatLong(orderTrackingDetails);
  if (isFollowed) return followingDriver(screen, component);

  const base = { screenName, orderDetails };
  const { orderId, showTracking = false } = state;
  const { order_placed_on: orderPlacedTime, time_zone: timeZone } = order;
  const setState = screen.handleSetState;
  const isPreOrder = isPreOrderOrder(order.pre_order_time);
  switch (component) {
    case WIDGET.CUSTOMER_EXPERIENCE: {
      const { token, storeConfig } = state;
      const { handleHelpClickAction } = screen;
      return { ...base, route, token, storeConfig, handleHelpClickAction };
    }
    case WIDGET.ORDER_EXPERIENCE: {
      const { handleChatBotAction } = screen;
      return { orderId, handleChatBotAction, orderPlacedTime, timeZone };
    }
    case WIDGET.BOTTOM_BUTTON_VIEW:
      return { ...base, orderId, isLandscapeWebMode };
    case WIDGET.ORDERTRACKING_WIDGET:
      return { ...base, showComponent: showTracking || isPreOrder, isFromOrderStatus: true };
    case WIDGET.ORDERSTATUS_ANIMATION: {
      const { languageKey } = screen;
      const showComponent = !showTracking && !isPreOrder;
      const shown = { status: order.status, orderPlacedTime, timeZone, languageKey, orderId };
      return { ...base, ...shown, setState, showComponent };
    }
    case WIDGET.MAPTRACKER: {
      const { customer_lat, customer_long } = state;
      const showComponent = isBegun(order);
      return { ...base, customer_lat, customer_long, route, orderId, showComponent };
    }
    case WIDGET.RECEIVE_OFFERS: {
      const { emailChecked, smsChecked, showReceiveOffersPopup = false } = state;
      const { networkConnected } = props;
      const chosen = { emailChecked, smsChecked, showComponent: showReceiveOffersPopup };
      const given = { isLandscapeWebMode, route, profileResponse, networkConnected, setState };
      return { ...base, ...chosen, ...given };
    }
    case WIDGET.LIVETRACKING_MAP:
      return HIDDEN;
    case WIDGET.JOINBETAVIEW:
      return joinBeta(screen);
    case WIDGET.FOOTBALL_BANNER: {
      const showComponent = Boolean(props.isUserLoggedIn) && !isPreOrder;
      return { orderId: order.id, timeZone, userId: profileResponse?.id, showComponent };
    }
    case WIDGET.IMAGECOMPONENT: {
      const isOfGroceries = type === SCREEN_OPTIONS.GROCERY.route_name;
      return { showComponent: !isOfGroceries || isArrayNonEmpty(props.groceryList) };
    }
    case WIDGET.ITEM_SUBSTITUTED_INFO_WIDGET:
      return { setState, showComponent: checkIfItemsSubstituted(props.viewOrderResponse) };
    case WIDGET.DRIVER_PIN_COMPONENT:
      return driverPin(screen);
    default:
      return {};
  }
}

interface Match {
  readonly id?: LooseNumber;
  readonly team_A?: string;
  readonly team_B?: string;
  readonly match_order?: LooseNumber;
  readonly stage?: string;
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
  readonly currentMatch?: Match | null;
}) {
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
