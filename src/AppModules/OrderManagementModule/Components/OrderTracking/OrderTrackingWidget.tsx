/*
 * Turns an order's status into a row of stage icons joined by lines, with a row of labels below
 * and, if wanted, a brief summary. Tracker works out one stage number and a list of rows, and both
 * decide what is completed, what moves and which label is the present one. On the order's own page
 * it also hands the present label to be spoken and scrolls to the top when the stage changes. The
 * exported widget is the memoised Tracker: it skips a redraw when the listed order fields, the
 * screen name and the page flag are unchanged, though its own hooks can still redraw it.
 */
import { Fragment, memo, useEffect } from 'react';
import { View } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsDark } from '#/K3VBaseModule/UI/Theme/useColors';
import { isSameId, shouldShow } from '#/K3VBaseModule/Utils/Guards';
import { getOrderTrackingOrdertype } from '#/K3VBaseModule/Utils/Orders';
import { isNotRestaurant } from '#/K3VBaseModule/Utils/Takeaways';
import { useSpokenChange } from '#/K3VBaseModule/Utils/useSpokenChange';
import { browserPage } from '#/platform/page/browserPage';
import { Animation } from '#/platform/ui/animation';
import type { OrderRecord } from '../../OrderManagementModels';
import { VIEW_ID } from '../../OrderManagementViewIds';
import { ORDER_STATUS_ENUM } from '../../OrderStatusAnimations';
import { getDisplayProps, getOrderStatusEnum, type StageRow } from '../../Stages/stageRows';
import { OrderSummaryBrief } from './OrderSummaryBrief';
import { OrderTrackingPoint } from './OrderTrackingPoint';
import { LABEL_WIDTH, OrderTrackingStatus, stageLabel } from './OrderTrackingStatus';

interface OrderTrackingWidgetProps {
  readonly orderDetails: OrderRecord;
  readonly screenName?: string;
  /** With the order's number, its payment and its total below. */
  readonly showOrderBrief?: boolean;
  /** On the order's own page. */
  readonly isFromOrderStatus?: boolean;
}

/**
 * Compared with the order's payment; a match makes the tracker ignore the status and work from 0.
 */
const CARD_IS_PROCESSING = 1;

/** Whether the app's kind of product is packed, not cooked. */
function selectProductFlag({ appConfiguratorState }: RootState): boolean {
  // Object keys are strings, so the product key is made one too: a key of 7 matches the entry '7'.
  // The entry has to be exactly true; a 1 or 'true' doesn't count. The result is a plain boolean,
  // so the tracker redraws only when it flips.
  const types = Object.entries(shouldShow(appConfiguratorState.product_types) ?? {});
  const key = String(shouldShow(appConfiguratorState.product_key));
  return types.some(([name, isOn]) => name === key && isOn === true);
}

const ICON_SIZE = 30;

/** Only the present stage moves: the first one once, the others for as long as they last. */
function StageIcon({ row, isReached }: { readonly row: StageRow; readonly isReached: boolean }) {
  // A row without an icon leaves its wrapper empty, and the connector after it is still drawn.
  if (!row.statusIcon) return null;
  return (
    <Animation
      source={row.statusIcon}
      isPlaying={isReached && !row.isCompleted}
      loop={!row.isCompleted && row.stageNo !== ORDER_STATUS_ENUM.PLACED}
      style={{ width: ICON_SIZE, height: ICON_SIZE }}
    />
  );
}

/** How far an order has come, stage by stage. */
function Tracker({
  orderDetails,
  screenName,
  showOrderBrief = true,
  isFromOrderStatus = false,
}: OrderTrackingWidgetProps) {
  const styles = useStyles();
  const texts = useTexts();
  const isDark = useIsDark();
  const productFlag = useAppSelector(selectProductFlag);
  const { id, status, sending, payment, businessType } = orderDetails;
  const orderType = getOrderTrackingOrdertype(sending);
  // While the card payment is processing, the stage is taken from 0 whatever the status says, so
  // the order doesn't seem further along than its payment.
  const stage = getOrderStatusEnum(isSameId(payment, CARD_IS_PROCESSING) ? 0 : status);
  const look = { texts, isDark };
  const rows = getDisplayProps(stage, orderType, isNotRestaurant(businessType), productFlag, look);
  // The last row in the list whose number has been reached, not necessarily an equal one: with
  // rows 1, 2 and 4 and stage 3, it is row 2. If none is reached it is undefined, so no label
  // counts as present. It is the same object as in rows, which lets the labels find it with ===.
  const present = rows.findLast(({ stageNo }) => stageNo <= stage);
  useSpokenChange(isFromOrderStatus && present ? stageLabel(present, sending, texts) : '');

  // Each new stage is shown from the page's top.
  useEffect(() => {
    // Runs when the page first shows as well as on each stage change; elsewhere, such as in a
    // carousel card, it must not move the page.
    if (isFromOrderStatus) browserPage.scrollToTop();
  }, [isFromOrderStatus, stage]);

  // Icons and labels are two separate rows built from the same list, so they line up only by their
  // widths and padding.
  return (
    <K3VView
      screenName={screenName}
      id={VIEW_ID.ORDER_STATUS_CONTAINER}
      accessible={false}
      style={isFromOrderStatus && styles.onOrderPage}
    >
      <View style={styles.icons}>
        {rows.map((row) => (
          <Fragment key={row.stageKey}>
            <K3VView screenName={screenName} id={`order_status_text_${row.stageKey}`}>
              <StageIcon row={row} isReached={row.stageNo <= stage} />
            </K3VView>
            <OrderTrackingPoint
              orderType={orderType}
              stageKey={row.stageKey}
              isCompleted={row.isCompleted}
              isFromOrderStatus={isFromOrderStatus}
              screenName={screenName}
            />
          </Fragment>
        ))}
      </View>
      <View style={styles.labels}>
        {rows.map((row) => (
          <OrderTrackingStatus
            key={row.stageKey}
            data={row}
            label={stageLabel(row, sending, texts)}
            isPresent={row === present}
            orderID={id}
            screenName={screenName}
          />
        ))}
      </View>
      {showOrderBrief && <OrderSummaryBrief orderDetails={orderDetails} screenName={screenName} />}
    </K3VView>
  );
}

/**
 * The fields of the order that are compared by value, since each poll may bring a new object with
 * the same content. Whatever else should redraw the widget by itself has to be listed here.
 */
const DRAWN_FIELDS = ['id', 'status', 'total_paid_by_card', 'total_paid_by_wallet'] as const;

/** Polls bring the order anew all the time; most say nothing new. */
export const OrderTrackingWidget = memo(
  Tracker,
  (before, after) =>
    DRAWN_FIELDS.every((field) => before.orderDetails[field] === after.orderDetails[field]) &&
    before.screenName === after.screenName &&
    before.isFromOrderStatus === after.isFromOrderStatus,
);

/**
 * The padding puts the outer icons over the middle of the outer labels: (74 - 30) / 2 = 22, and 22
 * plus half an icon, 15, is 37, half of a label at its full width.
 */
const useStyles = makeStyles(() => ({
  onOrderPage: { margin: 16 },
  icons: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: (LABEL_WIDTH - ICON_SIZE) / 2,
  },
  labels: { flexDirection: 'row', justifyContent: 'space-between', paddingTop: 6 },
}));
