import { useIsFocused } from '@react-navigation/native';
import { memo } from 'react';
import { Pressable, View } from 'react-native';
import { getDefaultTALogoSmall } from '#/K3VBaseModule/Images/DefaultImages';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { ScreenNavigation } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { getRoundedAmount } from '#/K3VBaseModule/Utils/Formatting';
import { isPriceZero, safeFloatValue } from '#/K3VBaseModule/Utils/Guards';
import { isKioskOrder } from '#/K3VBaseModule/Utils/Orders';
import { getTakeawayName } from '#/K3VBaseModule/Utils/Takeaways';
import { Picture } from '#/platform/ui/picture';
import { PlannedTime } from '../../Components/PlannedTime';
import { CHECK_ORDER_TYPE } from '../../OrderManagementConstants';
import type { OrderRecord } from '../../OrderManagementModels';
import { SCREEN_NAME, VIEW_ID } from '../../OrderManagementViewIds';
import { getOrderDateFormat } from '../../Utils/orderDates';
import { getOrder } from '../../Utils/orderGetters';
import { isValidDiscount } from '../../Utils/paymentTexts';
import { isDrawnAlike, isUnderWay, logoOf } from './historyRow';
import { RowActions } from './RowActions';
import { useOrderPresses } from './useOrderPresses';

interface OrderHistoryYumviaItemProps {
  readonly orderId: string;
  readonly navigation: ScreenNavigation;
  /** False for the last one of a section. */
  readonly showDivider: boolean;
  readonly isPortraitView: boolean;
  /** The order's receipt stands beside the list. */
  readonly isChosen: boolean;
  readonly setOrderIdClicked: (order: OrderRecord, isManual: boolean) => void;
  readonly clearChoice: () => void;
}

const SCREEN = SCREEN_NAME.ORDER_HISTORY;

function Logo({ store }: { readonly store: OrderRecord['store'] }) {
  const styles = useStyles();
  const appName = useAppSelector(({ appState }) => appState.initialConfigWeb?.franchise?.name);
  const logo = logoOf(store);
  return (
    <Picture
      source={logo ? { uri: logo } : getDefaultTALogoSmall(appName)}
      style={styles.logo}
      resizeMode="contain"
      alt=""
    />
  );
}

function OrderDate({ order }: { readonly order: OrderRecord }) {
  // "3 mins ago" moves on with every return to the screen, which the compiler can't see.
  'use no memo';
  useIsFocused();
  useTexts();
  const styles = useStyles();
  const timeZone = useAppSelector((state) => selectTimeZone(state, order));
  return (
    <K3VText
      screenName={SCREEN}
      id={`${VIEW_ID.ORDER_DATE_AND_TIME_TEXT}_${order.id}`}
      style={[styles.date, !isUnderWay(order) && styles.past]}
    >
      {getOrderDateFormat(order.order_placed_on, timeZone)}
    </K3VText>
  );
}

function typeOf(sending: OrderRecord['sending']) {
  switch (sending) {
    case CHECK_ORDER_TYPE.ORDER_TYPE_COLLECTION:
      return { icon: FONT_ICON.COLLECTION, name: 'COLLECTION' } as const;
    case CHECK_ORDER_TYPE.ORDER_TYPE_RESTAURANT:
      return { icon: FONT_ICON.TABLE, name: 'TABLE' } as const;
    case CHECK_ORDER_TYPE.ORDER_TYPE_DELIVERY:
    case CHECK_ORDER_TYPE.ORDER_TYPE_TO:
      return { icon: FONT_ICON.DELIVERY, name: 'DELIVERY' } as const;
    default:
      return { icon: FONT_ICON.EPOS } as const;
  }
}

function TypeAndTotal({ order }: { readonly order: OrderRecord }) {
  const styles = useStyles();
  const texts = useTexts();
  const colors = useColors();
  const isPending = isUnderWay(order);
  const { icon, name } = typeOf(order.sending);
  return (
    <View style={styles.line}>
      <K3VIcon
        screenName={SCREEN}
        id={`${VIEW_ID.ORDER_TYPE_ICON}_${order.id}`}
        aria-label={name && texts[name]}
        icon={icon}
        size={20}
        color={isPending ? colors.black : colors.secondary_color}
      />
      {!isPriceZero(order.total) && (
        <>
          <View style={styles.divider} />
          <K3VText
            screenName={SCREEN}
            id={`${VIEW_ID.ORDER_AMOUNT}_${order.id}`}
            style={[styles.total, !isPending && styles.past]}
          >
            {getRoundedAmount(order.total)}
          </K3VText>
        </>
      )}
      {isValidDiscount(order) && (
        <View style={styles.savings}>
          <K3VIcon
            screenName={SCREEN}
            id={`${VIEW_ID.SAVINGS_ICON}_${order.id}`}
            aria-label={texts.TOTAL_SAVINGS}
            icon={FONT_ICON.TOTAL_SAVINGS}
            size={16}
            color={colors.successGreen}
          />
          <K3VText
            screenName={SCREEN}
            id={`${VIEW_ID.ORDER_SAVINGS}_${order.id}`}
            style={styles.saved}
          >
            {safeFloatValue(order.online_discount_value, 2)}
          </K3VText>
        </View>
      )}
    </View>
  );
}

/** One order of the history. */
export const OrderHistoryYumviaItem = memo(function OrderHistoryYumviaItem({
  orderId,
  showDivider,
  isChosen,
  ...host
}: OrderHistoryYumviaItemProps) {
  const styles = useStyles();
  const texts = useTexts();
  const order = useAppSelector(
    ({ orderManagementState }) => getOrder(orderManagementState.orderListObject, orderId),
    isDrawnAlike,
  );
  const { pressRow, pressButton } = useOrderPresses({ ...host, orderId, order, isChosen });
  if (!order) return null;

  // Only fingers and pointers press the row; keys and screen readers take the name inside.
  return (
    <Pressable
      {...setTestId(SCREEN, `${VIEW_ID.ORDER_LIST_ITEM_VIEW}_${orderId}`)}
      accessible={false}
      tabIndex={-1}
      onPress={pressRow}
      style={({ pressed }) => [
        styles.row,
        isUnderWay(order) && styles.pending,
        showDivider && styles.apart,
        isChosen && styles.chosen,
        pressed && styles.pressed,
      ]}
    >
      {isChosen && !host.isPortraitView && <View style={styles.bar} />}
      <Logo store={order.store} />
      <View style={styles.facts}>
        <View style={styles.line}>
          <K3VTouchableOpacity
            {...(isChosen && { 'aria-current': true })}
            onPress={pressRow}
            style={styles.nameButton}
          >
            <K3VText
              screenName={SCREEN}
              id={`${VIEW_ID.TAKEAWAY_NAME}_${orderId}`}
              numberOfLines={2}
              style={styles.name}
            >
              {getTakeawayName(order.store?.name)}
            </K3VText>
          </K3VTouchableOpacity>
          {isYumviaApp() && isKioskOrder(order.product_id) && (
            <K3VText style={styles.kiosk}>{texts.ORDER_KIOSK}</K3VText>
          )}
          <OrderDate order={order} />
        </View>
        <PlannedTime order={order} />
        <TypeAndTotal order={order} />
        <RowActions order={order} onPress={pressButton} />
      </View>
    </Pressable>
  );
});

const useStyles = makeStyles((colors) => ({
  row: {
    flexDirection: 'row',
    gap: 10,
    padding: 10,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: 'transparent',
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  pending: { backgroundColor: colors.greenLight },
  apart: { marginBottom: 7 },
  chosen: { borderColor: colors.primaryColor },
  bar: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    width: 4,
    backgroundColor: colors.primaryColor,
  },
  pressed: { opacity: 0.85 },
  logo: { width: 94, height: 90, borderRadius: 8 },
  facts: { flex: 1, justifyContent: 'space-between', gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  nameButton: { flex: 1, borderRadius: 4 },
  name: typography('BOLD', 16),
  kiosk: {
    ...typography('BOLD', 10),
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    overflow: 'hidden',
    color: colors.defaultWhite,
    backgroundColor: colors.borderRed,
  },
  date: { ...typography('REGULAR', 12), color: colors.textMain },
  past: { color: colors.textGrey },
  divider: { width: 1, height: 14, backgroundColor: colors.borderColor },
  total: { ...typography('MEDIUM', 14), color: colors.black },
  savings: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    marginLeft: 'auto',
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    backgroundColor: colors.grey,
  },
  saved: { ...typography('MEDIUM', 12), color: colors.textMain },
}));
