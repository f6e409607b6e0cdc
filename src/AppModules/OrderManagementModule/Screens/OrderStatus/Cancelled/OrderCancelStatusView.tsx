/*
 * Shows that an order was cancelled and why, and lets the customer choose where the money goes. On
 * mounting and on each change of focus it decides whether the refund options must be fetched into
 * the shared order state. A press in the refund details comes back here and is dispatched with the
 * destination, the device and the customer's name. Cash orders skip the refund part altogether.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent, logScreen } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { convertMessageToAppLanguage } from '#/K3VBaseModule/Messages/messageTexts';
import type { ScreenRoute } from '#/K3VBaseModule/Navigation/ScreenProps';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { selectLanguageKey, selectUserResponse } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { copyToClipboard } from '#/K3VBaseModule/Utils/DeviceActions';
import { getDeviceInfo } from '#/K3VBaseModule/Utils/DeviceInfo';
import { isSameId, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { getUserName } from '#/K3VBaseModule/Utils/ProfileFields';
import { useLeadingPress } from '#/K3VBaseModule/Utils/useLeadingPress';
import { getRefundOptionAction, updateRefundMethodAction } from '../../../OrderHelpActions';
import type { OrderRecord } from '../../../OrderManagementModels';
import { VIEW_ID } from '../../../OrderManagementViewIds';
import { REFUND_OPTION } from '../../../OrderScreenConstants';
import { isCashOrder } from '../../../Utils/helpRules';
import { CancelledPicture } from './CancelledPicture';
import { RenderRefundDetails } from './RenderRefundDetails';

interface OrderCancelStatusViewProps {
  readonly screenName: string;
  readonly orderDetails: OrderRecord;
  /**
   * With a token the options are never asked for.
   */
  readonly guestUserToken?: Text;
  readonly route: ScreenRoute<'order_tracking'>;
}

const SCREEN = ANALYTICS_SCREENS.ORDER_CANCELLED;
const DOUBLE_PRESS_MS = 500;

/** That the order was cancelled, why, and where its money goes. */
export function OrderCancelStatusView(props: OrderCancelStatusViewProps) {
  const { screenName, orderDetails, guestUserToken, route } = props;
  const { id, cancel_reason_message_v2: reason } = orderDetails;
  const { dispatch, getState } = useAppStore();
  const styles = useStyles();
  const { ORDER_ID } = useTexts();
  const language = useAppSelector(selectLanguageKey);
  const isCash = isCashOrder(orderDetails);

  useEffect(() => logScreen(SCREEN), []);

  const isFocused = useIsFocused();
  // A ref, because it must outlast renders without causing one.
  const hasAsked = useRef(false);
  // As an effect event it sees the latest order and token, yet the effect below reruns for focus
  // alone.
  const askForOptions = useEffectEvent(() => {
    if (guestUserToken || isCash || !isValidString(id)) return;
    const { orderID, refundOptions } = getState().orderManagementState;
    // The state holds one order's receipt and options: another order may be looked at above this page.
    const isViewed = isSameId(orderID, id);
    // The first time, focus is enough, and so is a receipt in the state that is this order's own.
    // Later the page must be in front and its options missing or another order's. Example: drawn
    // behind while another order is viewed, both tests are false and it waits; on focus it asks;
    // coming back with its options still held, it doesn't ask again.
    const isDue = hasAsked.current
      ? isFocused && !(isViewed && refundOptions)
      : isFocused || isViewed;
    if (!isDue) return;
    // Set only once a request really goes out, so a page that had to wait still counts as not
    // having asked.
    hasAsked.current = true;
    dispatch(getRefundOptionAction(id, route.params?.refund_type));
  });
  // Runs after the first render too, which covers a page that opens in front.
  useEffect(() => askForOptions(), [isFocused]);

  const handleRefundTriggered = useLeadingPress((destination: string) => {
    if (!isValidString(id)) return;
    const { REFUND_BUTTON_CARD_CLICKED: card, REFUND_BUTTON_WALLET_CLICKED: wallet } =
      ANALYTICS_EVENTS;
    // Any destination other than CARD is logged as the wallet.
    logEvent(SCREEN, destination === REFUND_OPTION.CARD ? card : wallet);
    // Read at the press and not selected, so a change of profile doesn't draw the page again.
    const name = getUserName(selectUserResponse(getState()));
    dispatch(updateRefundMethodAction(id, JSON.stringify(getDeviceInfo()), destination, name));
  }, DOUBLE_PRESS_MS);

  // Serves both the short and the long press; an order without a valid id copies nothing.
  const handleCopyOrderID = () => {
    if (isValidString(id)) void copyToClipboard(id);
  };

  return (
    <View style={styles.container}>
      <CancelledPicture />
      <K3VTouchableOpacity
        hitSlop={10}
        onPress={handleCopyOrderID}
        onLongPress={handleCopyOrderID}
        style={styles.orderId}
      >
        <K3VText screenName={screenName} id={VIEW_ID.ORDER_ID_TEXT} style={styles.bold}>
          {`${ORDER_ID.toUpperCase()} ${id}`}
        </K3VText>
      </K3VTouchableOpacity>
      <K3VText screenName={screenName} id={VIEW_ID.CANCELLED_DESCRIPTION_TEXT} style={styles.text}>
        {convertMessageToAppLanguage(reason, language, false)}
      </K3VText>
      {!isCash && (
        <RenderRefundDetails
          screenName={screenName}
          orderDetails={orderDetails}
          handleRefundClick={handleRefundTriggered}
        />
      )}
    </View>
  );
}

/**
 * The column fills a narrow screen and stops at 560: in a parent 1000 wide it stands centred with
 * 220 free on either side.
 */
const useStyles = makeStyles((colors) => ({
  container: { width: '100%', maxWidth: 560, alignSelf: 'center', padding: 20, gap: 16 },
  orderId: { minHeight: 24, alignSelf: 'center', justifyContent: 'center' },
  bold: { ...typography('BOLD', 16), color: colors.textMain },
  text: { ...typography('REGULAR', 16), textAlign: 'center', color: colors.textMain },
}));
