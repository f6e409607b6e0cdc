/*
 * Answers where an order is by drawing one of several views inside a help frame, with a button to
 * call the takeaway below. The route's ids lead to the order; until it is there, a loading or
 * failed view stands in. A known order then passes a fixed series of checks: a request that waits
 * for a time, the opening seconds of a late order, a planned time, and last the picture and text
 * for its status. Beside the drawing, hooks poll for details, reload on acceptance and leave on
 * delivery.
 */
import { useEffect, useEffectEvent, useReducer, useRef, useState } from 'react';
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleReplace } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenNavigation } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { isValidString, safeIntValue } from '#/K3VBaseModule/Utils/Guards';
import { startPoll } from '#/K3VBaseModule/Utils/startPoll';
import { useInterval } from '#/K3VBaseModule/Utils/useInterval';
import { CallButtonComponent } from '../../Components/CallButtonComponent';
import { stopDeliveryTimeUpdateAction } from '../../OrderHelpActions';
import { fetchOrderDetailsAction } from '../../OrderManagementActions';
import { ORDER_STATUS } from '../../OrderManagementConstants';
import type { OrderRecord } from '../../OrderManagementModels';
import { selectDeliveryTimeUpdatedOrderData } from '../../OrderManagementSelectors';
import { STATUS_FETCH_TIMEOUT } from '../../OrderScreenConstants';
import { getDriverPhone } from '../../Utils/helpContacts';
import { getOrderTimeZone, isDeliveryTimeUpdateOrder } from '../../Utils/helpRules';
import { getDeliveryTimeDelayText } from '../../Utils/orderDates';
import { isBegun } from '../../Utils/orderScreenProps';
import { isDeliverOrder, isSeated } from '../../Utils/orderTypeWords';
import { usePlannedText } from '../../Utils/usePlannedText';
import {
  getOrderStatusData,
  isLateDelivery,
  isWaitingForTime,
  newestRequestOf,
  type OrderStatusData,
} from '../../Utils/whereIsOrder';
import { HelpFrame } from './HelpFrame';
import { OrderWhereabouts } from './OrderWhereabouts';
import { UnknownOrder } from './UnknownOrder';
import { type HelpOrderIds, useHelpOrder } from './useHelpOrder';
import { useStorePhone } from './useStorePhone';
import { WaitingForTime } from './WaitingForTime';

/** A late order opens with the animation, until the takeaway can have been asked. */
const STARTING_MS = 3000;
/** As often as the takeaway is asked: what is said depends on the time. */
const REDRAW_MS = 6000;

interface AboutOrderProps {
  readonly order: OrderRecord;
  readonly isStarting: boolean;
  readonly refresh: () => void;
}

function AboutOrder({ order, isStarting, refresh }: AboutOrderProps) {
  const texts = useTexts();
  const requests = useAppSelector(selectDeliveryTimeUpdatedOrderData);
  const zone = getOrderTimeZone({ data: order }, useAppSelector(selectTimeZone));
  // An empty number becomes undefined here, because a default parameter takes over for undefined
  // alone: without a driver's number the hook falls back to the takeaway's.
  const driverPhone = useStorePhone(order, getDriverPhone(order) || undefined);
  const storePhone = useStorePhone(order);
  // The count itself is never read. Raising it forces a new render, so that the checks below,
  // which depend on the time, run again although nothing in the store has changed.
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useInterval(true, REDRAW_MS, redraw);
  const planned = usePlannedText(order);

  // This check comes first, so a request that still waits wins over the opening animation and over
  // whatever the status would say.
  if (isWaitingForTime(order, requests, zone)) {
    const newest = newestRequestOf(requests, order);
    const details = { data: { ...order, time_zone: zone } };
    return <WaitingForTime text={getDeliveryTimeDelayText(details, newest && [newest])} />;
  }
  const isAnswered = isDeliveryTimeUpdateOrder(requests, { data: order });
  // The opening text is for late deliveries without an answer. If the answer is already held, as
  // on a second visit, it shows at once instead of after three seconds.
  if (isStarting && !isAnswered && isLateDelivery(order, zone))
    return <WaitingForTime text={texts.DELIVERY_DELAY_LOADING_MESSAGE} />;
  // Once the order is on its way, however early, the driver knows more.
  const isForLater = planned !== '' && !isBegun(order) && String(order.status) < ORDER_STATUS.SENT;
  const data: OrderStatusData | undefined = isForLater
    ? { picture: 'helpOnTimeReady', message: planned, additional: texts.TA_CONTACT_HELP }
    : getOrderStatusData(order, requests, zone, texts);
  // With nothing to say this part stays blank, while the frame drawn by the screen remains around
  // it.
  if (!data) return null;
  const phone = data.isDriversPhone ? driverPhone : storePhone;
  return <OrderWhereabouts {...data} phone={phone} refresh={refresh} />;
}

/** A stage on, a delivery may be late; one that has come needs no more help. */
function useStatusChange(order: OrderRecord | undefined, load: () => void, close: () => void) {
  const status = order?.status;
  const earlier = useRef(status);
  // As an effect event this sees the latest order, `load` and `close`, though the effect below
  // depends on the status alone. Otherwise a new `close` function on each render would have to run
  // the effect again.
  const follow = useEffectEvent(() => {
    const before = earlier.current;
    // Noted before the early returns, so that the next change is compared with this status even if
    // nothing is done about it now.
    earlier.current = status;
    if (!isValidString(status)) return;
    // Delivery is checked before the comparison with the earlier status, so an order that is
    // already delivered when the screen opens closes it too. A reload needs a change seen here: a
    // first status of accepted does nothing, while a step from another valid status to accepted
    // loads anew.
    if (Number(status) >= Number(ORDER_STATUS.DELIVERED)) close();
    else if (!isValidString(before) || before === status || !isDeliverOrder(order)) return;
    else if (safeIntValue(status) === Number(ORDER_STATUS.ACCEPTED)) load();
  });
  useEffect(() => {
    if (status !== undefined) follow();
  }, [status]);
}

/** The takeaway is asked, and the order followed, for as long as somebody looks. */
function useFreshOrder({ orderId, storeID }: HelpOrderIds, isFollowed: boolean) {
  const { dispatch } = useAppStore();
  // What `startPoll` returns serves as the effect's cleanup, so polling ends when the screen goes
  // or the ids change. In the pane no poll is started here.
  useEffect(() => {
    if (isFollowed) return;
    return startPoll(
      () => dispatch(fetchOrderDetailsAction(orderId, storeID)),
      STATUS_FETCH_TIMEOUT,
    );
  }, [isFollowed, orderId, storeID, dispatch]);
  // Nothing happens on mount; the inner function is the cleanup, which stops the asking when the
  // screen goes, in the pane as well.
  useEffect(() => () => void dispatch(stopDeliveryTimeUpdateAction()), [dispatch]);
}

interface WhereIsMyOrderScreenProps {
  readonly navigation?: Pick<ScreenNavigation, 'canGoBack' | 'goBack'>;
  readonly route: { readonly params?: HelpOrderIds };
  /** The screen stands in the pane of the order's page; `closeWindow` leads back to the help there. */
  readonly isFromOrderStatus?: boolean;
  readonly closeWindow?: () => void;
}

/** Answers the question by the order's stage; the takeaway of a late delivery is asked itself. */
export default function WhereIsMyOrderScreen({
  navigation,
  route,
  isFromOrderStatus = false,
  closeWindow,
}: WhereIsMyOrderScreenProps) {
  const styles = useStyles();
  const { WHERE_IS_MY_ORDER } = useTexts();
  const { orderId, storeID } = route.params ?? {};
  const { order, hasFailed, load } = useHelpOrder(route.params ?? {}, {
    isFetchedAnew: true,
    isFromWhereMyOrder: true,
  });
  useFreshOrder(route.params ?? {}, isFromOrderStatus);
  // Hooks must run on every render, so an empty record stands in until the order is known.
  const phone = useStorePhone(order ?? {});
  const [isStarting, setIsStarting] = useState(true);
  // The three seconds count from the opening of the screen, not from the order's arrival: one that
  // arrives after two seconds has one second of the opening text left, and one that takes four has
  // none.
  useEffect(() => {
    const timer = setTimeout(() => setIsStarting(false), STARTING_MS);
    return () => clearTimeout(timer);
  }, []);
  useStatusChange(order, load, () => {
    if (isFromOrderStatus) closeWindow?.();
    else if (navigation?.canGoBack()) navigation.goBack();
    // Opened by its address: there the customer reads that the order has come.
    else handleReplace(SCREEN_OPTIONS.ORDER_TRACKING.route_name, { orderId, storeID });
  });

  // The call button is there while the order is still unknown or has failed to load; a seated
  // order alone takes it away.
  return (
    <HelpFrame title={WHERE_IS_MY_ORDER} close={isFromOrderStatus ? closeWindow : undefined}>
      <View style={styles.main}>
        {order ? (
          <AboutOrder order={order} isStarting={isStarting} refresh={load} />
        ) : (
          <UnknownOrder hasFailed={hasFailed} load={load} />
        )}
      </View>
      <View style={styles.bottom}>
        {!(order && isSeated(order)) && (
          <CallButtonComponent
            screenName={WHERE_IS_MY_ORDER}
            storePhoneNumber={phone}
            addBottomMargin
          />
        )}
      </View>
    </HelpFrame>
  );
}

const useStyles = makeStyles(() => ({
  main: { flex: 1 },
  bottom: { flexDirection: 'row', justifyContent: 'center', paddingHorizontal: 20, paddingTop: 8 },
}));
