/*
 * Shows a customer's orders in a carousel, where each entry is either the id of an order under way
 * or the full record of an earlier one. The type of the entry decides the card: a string becomes a
 * PendingOrder, which looks up its own record in the store, and a record becomes a card with a
 * reorder button. Pressing the first opens the tracking page; the button of the second starts a
 * reorder through useReorder.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { shallowEqual } from 'react-redux';
import { convertItemsNameArrayToString } from '#/AppModules/MenuModule/Utils/itemNames';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { Box } from '#/K3VBaseModule/UI/CustomUI/Box/Box';
import { Carousel } from '#/K3VBaseModule/UI/CustomUI/Carousel/Carousel';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { Widget } from '#/K3VBaseModule/UI/CustomUI/Widget/Widget';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { getDateStr } from '#/K3VBaseModule/Utils/Formatting';
import { getTakeawayName } from '#/K3VBaseModule/Utils/Takeaways';
import type { OrderRecord } from '../../OrderManagementModels';
import { SCREEN_NAME } from '../../OrderManagementViewIds';
import { selectShownOrders } from '../../Utils/awaitedOrders';
import { getOrder } from '../../Utils/orderGetters';
import { trackingParams } from '../../Utils/trackingParams';
import { OrderTrackingWidget } from '../OrderTracking/OrderTrackingWidget';
import { PlannedTime } from '../PlannedTime';
import { PendingOrderCard } from './PendingOrderCard';
import { PreviousOrderCard } from './PreviousOrderCard';
import { useReorder } from './useReorder';

export interface MenuPreviousOrdersProps {
  /** The page that shows them. */
  readonly screenName: string;
  /**
   * Full records, drawn as they are; the pending orders come as ids only.
   */
  readonly takeAwayRecentOrder?: readonly OrderRecord[] | null;
  readonly pendingOrderArrayID?: readonly string[] | null;
  readonly cardStyle?: StyleProp<ViewStyle>;
  readonly widgetStyle?: StyleProp<ViewStyle>;
}

const TITLE_ID = 'Previous_Order_Text';

/** Leaves room for a takeaway's name between its logo and the button. */
const LEAST_CARD_WIDTH = 300;

/**
 * The screen name is set after the spread, so it wins over one from trackingParams: tracking is
 * opened as if from the home screen, even when the card stands on the menu.
 */
const openOrder = (order: OrderRecord) =>
  handleNavigation(SCREEN_OPTIONS.ORDER_TRACKING.route_name, {
    ...trackingParams(order),
    screenName: SCREEN_NAME.HOME_SCREEN,
  });

function PendingOrder({ id }: { readonly id: string }) {
  const { getState } = useAppStore();
  // Used twice: to subscribe to the order while drawing, and to read it afresh from the store at
  // the press.
  const orderOf = (state: ReturnType<typeof getState>) =>
    getOrder(state.orderManagementState.orderListObject, id);
  // Subscribing by id lets a poll that changes one order redraw its card without the whole
  // carousel. Until the record is held, the card shows without planned time or tracker.
  const order = useAppSelector(orderOf);
  const name = getTakeawayName(order?.store?.name);
  return (
    <K3VTouchableOpacity
      activeOpacity={0.5}
      // An order that isn't held yet can still be opened by its id.
      onPress={() => openOrder(orderOf(getState()) ?? { id })}
    >
      <PendingOrderCard storeName={name}>
        {order && (
          <>
            <PlannedTime order={order} style={{ marginBottom: 8 }} />
            <OrderTrackingWidget orderDetails={order} showOrderBrief={false} />
          </>
        )}
      </PendingOrderCard>
    </K3VTouchableOpacity>
  );
}

/** The customer's orders side by side: those under way, then the latest ones to order again. */
export function MenuPreviousOrders({
  screenName,
  takeAwayRecentOrder,
  pendingOrderArrayID,
  cardStyle,
  widgetStyle,
}: MenuPreviousOrdersProps) {
  const texts = useTexts();
  const isWide = useIsWide();
  const reorder = useReorder(screenName);
  // shallowEqual compares the entries one by one, so a newly built list with the same ids and the
  // same record objects causes no redraw.
  const entries = useAppSelector(
    (state) => selectShownOrders(state, pendingOrderArrayID, takeAwayRecentOrder),
    shallowEqual,
  );
  // Has to stay below the hooks, which must run in the same order at each draw. With no entries
  // the title goes too, not just the cards.
  if (entries.length === 0) return null;

  // The raw date and the list of dishes become texts here, as the card takes only ready strings.
  const renderRecentOrder = (order: OrderRecord) => (
    <PreviousOrderCard
      screenName={screenName}
      itemId={String(order.id ?? '')}
      storeName={getTakeawayName(order.store?.name)}
      storeNameId="Previous_Order_TAKEAWAY_NAME"
      storeLogo={order.store?.website_logo_url}
      date={getDateStr(order.order_placed_on, 'ddd DD MMM', texts)}
      dateId="Date_And_Time_Text"
      summary={convertItemsNameArrayToString(order.summary?.items)}
      summaryId={`Previous_Order_Details${order.id}`}
      btnText={texts.REORDER.toUpperCase()}
      onPress={() => reorder(order)}
    />
  );

  // The title looks at the first entry alone, which works because orders under way come first: one
  // pending id followed by three records gives ORDERS, records alone give PREVIOUS_ORDERS.
  return (
    <Widget
      title={typeof entries[0] === 'string' ? texts.ORDERS : texts.PREVIOUS_ORDERS}
      titleId={TITLE_ID}
      titleIcon={FONT_ICON.Order}
      size="h5"
      screenName={screenName}
      style={widgetStyle}
    >
      <Box pt="sm" style={cardStyle}>
        <Carousel
          data={entries}
          noOfSlide={isWide ? 2 : 1}
          leastSlideWidth={LEAST_CARD_WIDTH}
          gutter="sm"
          screenName={screenName}
          renderSlide={({ item }) =>
            typeof item === 'string' ? <PendingOrder id={item} /> : renderRecentOrder(item)
          }
        />
      </Box>
    </Widget>
  );
}
