import { View } from 'react-native';
import { getFormattedTime } from '#/AppModules/EventOrderModule/Utils/getFormattedTime';
import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import {
  TB_DATE_FORMAT_TO_SERVER,
  TB_PENDING_DISPLAY_DATE,
} from '#/K3VBaseModule/Utils/DateFormats';
import { boolValue, safeStringValue } from '#/K3VBaseModule/Utils/Guards';
import { readTime } from '#/K3VBaseModule/Utils/TimeValue';
import { CHECK_ORDER_TYPE, ORDER_STATUS } from '../../OrderManagementConstants';
import type { OrderRecord } from '../../OrderManagementModels';
import { SCREEN_NAME, VIEW_ID } from '../../OrderManagementViewIds';
import { plannedTime } from '../../Utils/deliveryCountdown';
import { TimerComponent } from '../../Widgets/Timer/TimerComponent';

const screenName = SCREEN_NAME.ORDER_STATUS_SCREEN;

function useLabel({ sending }: OrderRecord) {
  const texts = useTexts();
  switch (sending?.toLowerCase() ?? '') {
    case '':
      return undefined;
    case CHECK_ORDER_TYPE.ORDER_TYPE_TO:
    case CHECK_ORDER_TYPE.ORDER_TYPE_DELIVERY:
      return texts.ORDER_TIMER_TEXT;
    case CHECK_ORDER_TYPE.ORDER_TYPE_RESTAURANT:
      return texts.READY_FOR_DINE_IN;
    default:
      return texts.READY_FOR_COLLECTION_IN;
  }
}

/** "Fri 27 Dec 6:30 PM" */
function eventTime(order: OrderRecord, texts: Texts): string {
  const [date, time] = (plannedTime(order) ?? '').split(' ');
  const day = texts.formatDate(readTime(date, TB_DATE_FORMAT_TO_SERVER), TB_PENDING_DISPLAY_DATE);
  return `${day} ${getFormattedTime(time)}`;
}

const { ORDER_TYPE_COLLECTION, ORDER_TYPE_RESTAURANT, ORDER_TYPE_WAITING } = CHECK_ORDER_TYPE;
const ON_THE_SPOT: readonly unknown[] = [
  ORDER_TYPE_COLLECTION,
  ORDER_TYPE_RESTAURANT,
  ORDER_TYPE_WAITING,
];

/** In place of what is left: an event has its own time, and what is ready early waits for nothing. */
function wordsFor(order: OrderRecord, texts: Texts): string | undefined {
  if (boolValue(order.isEventOrder)) return eventTime(order, texts);
  const isReady = order.status === ORDER_STATUS.SENT;
  return isReady && ON_THE_SPOT.includes(order.sending?.toLowerCase())
    ? texts.DI_READY_FOR_COLLECTION
    : undefined;
}

/** When the order will be there. */
export function HeaderTimer({ order }: { readonly order: OrderRecord }) {
  const styles = useStyles();
  const isWide = useIsWide();
  const timeStyle = [styles.time, !isWide && styles.narrow];
  const label = useLabel(order);
  const texts = useTexts();
  const isHidden = useAppSelector(
    ({ appConfiguratorState }) => appConfiguratorState.hide_timer_in_order_tracking,
  );
  if (isHidden || safeStringValue(order.status) >= ORDER_STATUS.DELIVERED) return null;
  const said = wordsFor(order, texts);
  return (
    <View style={styles.row}>
      {said ? (
        <K3VText style={timeStyle}>{said}</K3VText>
      ) : (
        <TimerComponent
          screenName={screenName}
          id={order.id}
          status={order.status}
          pre_order_time={order.pre_order_time}
          delivery_time={order.delivery_time}
          time_zone={order.time_zone}
          store={order.store}
          textStyle={timeStyle}
          showTimerForPreorder
          spokenLabel={isWide ? undefined : label}
          label={
            isWide &&
            label && (
              <K3VText screenName={screenName} id={VIEW_ID.ORDER_TIMER_TEXT} style={styles.label}>
                {`${label} `}
              </K3VText>
            )
          }
        />
      )}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { ...typography('REGULAR', 14), color: colors.textMain },
  time: { ...typography('MEDIUM', 14), color: colors.textMain },
  // A date and a time stand in two lines there, so that the page's title keeps its place.
  narrow: { maxWidth: 96, textAlign: 'right' },
}));
