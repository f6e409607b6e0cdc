import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectSelectedEventOrderFlow } from '#/K3VBaseModule/Selectors/EventSelectors';
import {
  selectReviewEditDay,
  selectReviewManagement,
} from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import type { OrderRecord } from '../../OrderManagementModels';
import { SCREEN_NAME, VIEW_ID } from '../../OrderManagementViewIds';
import { ORDER_HISTORY_BUTTONS } from '../../OrderScreenConstants';
import { getOrderHistoryRightButton } from '../../Utils/orderTypeWords';
import { FeedBackButton } from './FeedBackButton';
import { isCancelled, reviewOf, selectOffersFeedback } from './historyRow';
import { OrderHistoryButtons } from './OrderHistoryButtons';
import type { OrderButton } from './useOrderPresses';

const SCREEN = SCREEN_NAME.ORDER_HISTORY;
const { TRACK_ORDER, REORDER } = ORDER_HISTORY_BUTTONS;

interface RowActionsProps {
  readonly order: OrderRecord;
  readonly onPress: (button: OrderButton) => void;
}

/** None for an order at a table, and no second one while an event's order is made. */
function useRightButton(order: OrderRecord) {
  const texts = useTexts();
  const isAtEvent = useAppSelector(selectSelectedEventOrderFlow);
  const button = getOrderHistoryRightButton(order);
  if (button === TRACK_ORDER)
    return {
      buttonPressed: TRACK_ORDER,
      id: `${VIEW_ID.TRACK_ORDER_TEXT}_${order.id}`,
      text: texts.TRACK_ORDER,
    };
  if (button !== REORDER || isAtEvent) return null;
  return {
    buttonPressed: REORDER,
    id: `${VIEW_ID.REORDER_TEXT}_${order.id}`,
    text: texts.REORDER,
  };
}

function CancelledMark({ id }: { readonly id: OrderRecord['id'] }) {
  const styles = useStyles();
  const texts = useTexts();
  const { orange } = useColors();
  return (
    <View style={styles.cancelled}>
      <K3VText
        screenName={SCREEN}
        id={`${VIEW_ID.ORDER_CANCELLED}_${id}`}
        numberOfLines={1}
        adjustsFontSizeToFit
        style={styles.cancelledText}
      >
        {texts.CANCELLED}
      </K3VText>
      <K3VIcon
        screenName={SCREEN}
        id={`${VIEW_ID.ICON_CANCEL}_${id}`}
        icon={FONT_ICON.WRONG}
        size={16}
        color={orange}
      />
    </View>
  );
}

/** What can be done about an order, and whether it was cancelled. */
export function RowActions({ order, onPress }: RowActionsProps) {
  const styles = useStyles();
  const isAtEvent = useAppSelector(selectSelectedEventOrderFlow);
  const isManaged = useAppSelector(selectReviewManagement);
  const reviewDays = useAppSelector(selectReviewEditDay);
  const offersFeedback = useAppSelector((state) => selectOffersFeedback(state, order, reviewDays));
  const button = useRightButton(order);
  // By their keys both stay, and keep the focus, when their order changes.
  const right = button && <OrderHistoryButtons key="right" {...button} onPress={onPress} />;
  const divider = right && offersFeedback && !isAtEvent && <View style={styles.divider} />;
  const feedback = offersFeedback && (
    <FeedBackButton
      key="feedback"
      orderId={order.id}
      review={reviewOf(order)}
      deliveryTime={order.delivery_time}
      onPress={onPress}
    />
  );
  return (
    <View style={styles.line}>
      {isManaged ? right : feedback}
      {divider}
      {isManaged ? feedback : right}
      {isCancelled(order) && <CancelledMark id={order.id} />}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  // Long words take a second line.
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 6,
    rowGap: 2,
    minHeight: 24,
  },
  divider: { width: 1, height: 14, backgroundColor: colors.borderColor },
  cancelled: {
    flexDirection: 'row',
    flexShrink: 1,
    alignItems: 'center',
    gap: 4,
    marginLeft: 'auto',
  },
  cancelledText: {
    ...typography('MEDIUM', 12),
    flexShrink: 1,
    color: legibleOn(colors.white, colors.orange),
  },
}));
