/*
 * Turns presses on an order of the history into a choice for the receipt pane, an analytics event
 * and, where the layout or the order's state calls for it, a navigation. A press first reads the
 * order anew from the store and then goes on to viewing, tracking or rating. These three share one
 * step that sets the choice and the stored order details together, so the pane and the store speak
 * of the same order. Ordering again from a receipt already in the pane skips that step.
 */
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenNavigation } from '#/K3VBaseModule/Navigation/ScreenProps';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { handleNavigationForOrders } from '#/K3VBaseModule/Utils/OrderNavigation';
import { getTakeawayId, getTakeawayName } from '#/K3VBaseModule/Utils/Takeaways';
import { useLeadingPress } from '#/K3VBaseModule/Utils/useLeadingPress';
import { useReceiptReOrder } from '../../Components/ReOrder/useReceiptReOrder';
import { fetchViewOrderDetailsAction, updateOrderDetailsData } from '../../OrderManagementActions';
import type { OrderRecord } from '../../OrderManagementModels';
import { SCREEN_NAME } from '../../OrderManagementViewIds';
import { ORDER_HISTORY_BUTTONS, VIEW_ORDER_SOURCE } from '../../OrderScreenConstants';
import { getOrder } from '../../Utils/orderGetters';
import { trackingParams } from '../../Utils/trackingParams';
import { isCancelled, isUnderWay } from './historyRow';

const SCREEN = SCREEN_NAME.ORDER_HISTORY;
const FEEDBACK_PAUSE = 300;

/** What the receipt is opened with. */
export const receiptParams = (order: OrderRecord) => ({
  data: order,
  orderId: order.id,
  storeID: getTakeawayId(order.store) ?? undefined,
  sending: order.sending,
  name: getTakeawayName(order.store?.name),
  source: VIEW_ORDER_SOURCE.ORDER_HISTORY,
  delivery_time: order.delivery_time,
});

export type OrderButton = (typeof ORDER_HISTORY_BUTTONS)[keyof typeof ORDER_HISTORY_BUTTONS];

interface RowHost {
  /**
   * The key by which a press finds the current record in the store; `order` below serves just the
   * reorder hook.
   */
  readonly orderId: string;
  /** As the row shows it; by a press it may have gone on. */
  readonly order: OrderRecord | null;
  readonly navigation: ScreenNavigation;
  /** Orders open on screens of their own, not in the pane beside the list. */
  readonly isPortraitView: boolean;
  /** The order's receipt stands beside the list. */
  readonly isChosen: boolean;
  readonly clearChoice: () => void;
  /**
   * The presses here pass `isManual` as true, so a new order doesn't push the choice aside. With
   * `isCovered` the choice is made in a transition, as another screen will lie over the pane.
   */
  readonly setOrderIdClicked: (order: OrderRecord, isManual: boolean, isCovered?: boolean) => void;
}

/** What the presses on an order of the history do. */
export function useOrderPresses({
  orderId,
  order: shown,
  navigation,
  isPortraitView,
  isChosen,
  clearChoice,
  setOrderIdClicked,
}: RowHost) {
  // A hook has to run on each render, so a missing order gives empty parameters instead of
  // skipping the call.
  const { reOrder } = useReceiptReOrder(shown ? receiptParams(shown) : {}, clearChoice);
  const { dispatch, getState } = useAppStore();

  // When the order is chosen already, `setOrderIdClicked` of `useOrderChoice` returns early, but
  // the details are still dispatched and so take in the record just read.
  function choose(order: OrderRecord, isCovered = false) {
    setOrderIdClicked(order, true, isCovered);
    dispatch(updateOrderDetailsData(order));
  }

  function view(order: OrderRecord) {
    logEvent(SCREEN, ANALYTICS_EVENTS.VIEW_ORDER_BUTTON_CLICKED);
    choose(order);
    // On a wide view the choice alone brings up the receipt beside the list, and navigating as
    // well would show it twice.
    if (isPortraitView)
      navigation.navigate(SCREEN_OPTIONS.VIEW_ORDER.route_name, receiptParams(order));
  }

  function track(order: OrderRecord) {
    logEvent(SCREEN, ANALYTICS_EVENTS.TRACK_ORDER_BUTTON_CLICKED);
    // In the customer app's wide view, a cancelled order that isn't under way opens nothing: it is
    // chosen, and its receipt in the pane has to do.
    const opens = isPortraitView || isUnderWay(order) || (!isCustomerApp() && isCancelled(order));
    // Whether the tracking page opens must be known before the choice, since it tells whether the
    // pane will be covered.
    choose(order, opens);
    if (!opens) return;
    const storeID = getTakeawayId(order.store) ?? undefined;
    dispatch(fetchViewOrderDetailsAction(storeID, false, order.id, VIEW_ORDER_SOURCE.ORDER_STATUS));
    handleNavigationForOrders(navigation.navigate, SCREEN_OPTIONS.ORDER_TRACKING.route_name, {
      ...trackingParams(order, storeID),
      source: VIEW_ORDER_SOURCE.ORDER_HISTORY,
      isViewOrderHit: true,
    });
  }

  // The whole handler sits inside the wrapper, so choice, event, request and navigation run
  // together or not at all.
  const rate = useLeadingPress((order: OrderRecord) => {
    choose(order);
    logEvent(SCREEN, ANALYTICS_EVENTS.FEEDBACK_BUTTON_CLICKED);
    const storeID = getTakeawayId(order.store);
    // Behind the dialog the pane doesn't ask for its receipt itself.
    if (!isPortraitView)
      dispatch(
        fetchViewOrderDetailsAction(storeID, false, order.id, VIEW_ORDER_SOURCE.ORDER_HISTORY),
      );
    navigation.navigate(SCREEN_OPTIONS.ORDER_REVIEWS.route_name, {
      data: order,
      order_id: order.id,
      store: order.store,
      storeID,
    });
  }, FEEDBACK_PAUSE);

  /** As it is by now; the row may show an earlier state. */
  const readOrder = () => getOrder(getState().orderManagementState.orderListObject, orderId);

  return {
    pressButton(button: OrderButton) {
      // An order that has left the list since the row was drawn gives nothing here, and the press
      // ends without an event.
      const order = readOrder();
      if (!order) return;
      if (button === ORDER_HISTORY_BUTTONS.FEEDBACK) rate(order);
      else if (button === ORDER_HISTORY_BUTTONS.TRACK_ORDER) track(order);
      // The receipt offers to order again. Where it stands beside the list already, this does the same.
      else if (button === ORDER_HISTORY_BUTTONS.REORDER && isChosen && !isPortraitView) reOrder();
      else view(order);
    },
    pressRow() {
      const order = readOrder();
      if (!order) return;
      logEvent(SCREEN, ANALYTICS_EVENTS.LIST_ITEM_CLICKED, { id: order.id });
      // A status equal to DELIVERED still counts as under way and goes to tracking. An order
      // without a status is neither under way nor cancelled, so its receipt is shown.
      if (isUnderWay(order) || isCancelled(order)) track(order);
      else view(order);
    },
  };
}
