/*
 * Shows one current order as a card that can be pressed: a title, the order type with the amount,
 * the planned time and the tracking. The order is passed in whole and handed on to PlannedTime and
 * OrderTrackingWidget, which draw their own parts of it. Until there is an order, a loader fills
 * the same card.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { OrderTrackingWidget } from '#/AppModules/OrderManagementModule/Components/OrderTracking/OrderTrackingWidget';
import { PlannedTime } from '#/AppModules/OrderManagementModule/Components/PlannedTime';
import type { OrderRecord } from '#/AppModules/OrderManagementModule/OrderManagementModels';
import { wayOf } from '#/AppModules/OrderManagementModule/Utils/orderTypeWords';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { SCREEN_NAME, VIEW_ID } from '../HomeViewIds';
import { CurrentOrderLoaders } from './HomeLoaders';
import { useHomeStyle } from './homeStyle';

interface CurrentOrderStatusWidgetProps {
  /** Without it the card holds its place. */
  readonly orderData?: OrderRecord | null;
  /**
   * Comes ready to show, as the parent picks the words.
   */
  readonly title: string;
  /** The whole amount, with its sign. */
  readonly currency: string;
  readonly screenName: string;
  /**
   * Laid over the shared card style once there is an order; the loading card doesn't use it.
   */
  readonly cardStyle?: StyleProp<ViewStyle>;
  readonly onPress: () => void;
}

/**
 * Here the order must exist: the widget returns its loader before it draws the line.
 */
type LineProps = Pick<CurrentOrderStatusWidgetProps, 'currency' | 'screenName'> & {
  readonly order: OrderRecord;
};

/**
 * Icon and text key for each result of wayOf. `name` is a key of the texts, not a word to show,
 * and `as const` keeps it a literal so that `texts[name]` can be checked. A new way needs an entry
 * here, since OrderTypeLine takes icon and name straight out of the one it finds.
 */
const WAYS = {
  delivery: { icon: FONT_ICON.DELIVERY, name: 'DELIVERY' },
  collection: { icon: FONT_ICON.COLLECTION, name: 'COLLECTION' },
  table: { icon: FONT_ICON.TABLE, name: 'TABLE' },
} as const;

/**
 * One row with the icon, the order type and the amount. The order's id is part of both test ids,
 * so that several orders on a page can be told apart: an id of 12 makes them end in _12.
 */
function OrderTypeLine({ order, currency, screenName }: LineProps) {
  const styles = useStyles();
  const texts = useTexts();
  const { iconColor } = useColors();
  const { icon, name } = WAYS[wayOf(order.sending)];
  return (
    <View style={styles.line}>
      <K3VIcon icon={icon} size={30} color={iconColor} />
      <K3VText
        screenName={screenName}
        id={`${VIEW_ID.ORDER_STATUS_DELIVERY}_${order.id}`}
        style={styles.orderType}
      >
        {texts[name]}
      </K3VText>
      <K3VText
        screenName={screenName}
        id={`${VIEW_ID.ORDER_STATUS_DELIVERY_PRICE}_${order.id}`}
        style={styles.amount}
      >
        {currency}
      </K3VText>
    </View>
  );
}

/** How far the customer's order has come. */
export function CurrentOrderStatusWidget({
  orderData,
  title,
  currency,
  screenName,
  cardStyle,
  onPress,
}: CurrentOrderStatusWidgetProps) {
  const { card, title: titleStyle } = useHomeStyle();
  const styles = useStyles();
  // Null and undefined are treated alike. The loading card is a plain View, so onPress can't be
  // called without an order.
  if (!orderData) {
    return (
      <View style={card}>
        <CurrentOrderLoaders />
      </View>
    );
  }
  // `accessible` is false so that the card isn't read out as one block; the texts and the tracking
  // inside can then be reached one by one.
  return (
    <K3VTouchableOpacity
      screenName={SCREEN_NAME.HOME_SCREEN}
      id={VIEW_ID.ORDER_STATUS_VIEW}
      accessible={false}
      style={[card, cardStyle]}
      onPress={onPress}
    >
      <K3VText screenName={screenName} id={VIEW_ID.ORDER_STATUS_TITLE} style={titleStyle}>
        {title}
      </K3VText>
      <OrderTypeLine order={orderData} currency={currency} screenName={screenName} />
      <PlannedTime order={orderData} style={styles.planned} />
      <OrderTrackingWidget
        orderDetails={orderData}
        screenName={SCREEN_NAME.HOME_SCREEN}
        showOrderBrief={false}
      />
    </K3VTouchableOpacity>
  );
}

/**
 * `flex: 1` lets the order type take all the free width, which pushes the amount to the far end of
 * the line and makes a long word wrap rather than push it out.
 */
const useStyles = makeStyles((colors) => ({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, marginVertical: 12 },
  orderType: { ...typography('MEDIUM', 16, 22), flex: 1, color: colors.textMain },
  planned: { marginBottom: 12 },
  amount: { ...typography('BOLD', 16, 22), color: colors.textMain },
}));
