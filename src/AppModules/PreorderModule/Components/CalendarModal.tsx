/*
 * Shows a month in a modal and hands the chosen day to the host. The order type, preorder data,
 * store configuration and time zone come from the store and together decide which days are
 * disabled. It holds no state: the host owns both the visibility and the date, and has to close it
 * after onClose and onSubmit alike.
 */
import { useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VModalWrapper } from '#/K3VBaseModule/UI/CustomUI/K3VModalWrapper/K3VModalWrapper';
import { MonthCalendar } from '#/K3VBaseModule/UI/CustomUI/MonthCalendar/MonthCalendar';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { readTime } from '#/K3VBaseModule/Utils/TimeValue';
import { selectPreorderData } from '../PreorderSelectors';
import { isPreorderAvailableForADate } from '../Utils/slots';
import { useScheduleOrderStyle } from './scheduleOrderStyle';

interface CalendarModalProps {
  readonly isVisible: boolean;
  readonly onClose: () => void;
  /** With "YYYY-MM-DD"; the host closes the calendar. */
  readonly onSubmit: (date: string) => void;
  readonly selectedDate?: Text;
  /**
   * The earliest day offered, and the marked one when selectedDate is of no use.
   */
  readonly startDtate: string;
  /** Without one, the last day that the takeaway takes orders for. */
  readonly endDate?: string;
  /**
   * When true, the availability check is skipped and no day is disabled; only the first and last
   * days still bound the choice.
   */
  readonly hideDisableDates?: boolean;
}

/** Chooses a day for an order; the takeaway's closed ones can't be chosen. */
export function CalendarModal({
  isVisible,
  onClose,
  onSubmit,
  selectedDate,
  startDtate,
  endDate,
  hideDisableDates = false,
}: CalendarModalProps) {
  const styles = useScheduleOrderStyle();
  const texts = useTexts();
  const isWide = useIsWide();
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const orderType = useAppSelector(selectOrderType);
  const preorderData = useAppSelector(selectPreorderData);
  const storeConfig = useAppSelector(selectStoreConfigResponse);
  const timeZone = useAppSelector((state) => selectTimeZone(state, storeConfig));
  // An empty or unreadable date would leave the calendar without a day to mark: with "" and a
  // start of "2025-03-04", the latter is marked.
  const marked =
    selectedDate && readTime(selectedDate, DATE_FORMAT.YYYY_MM_DD, 'UTC').isValid()
      ? selectedDate
      : startDtate;

  // On a wide screen the calendar takes a third of the width but at least 340: in 900 that third
  // would be 297, so 340 holds. Elsewhere it is a sheet at the bottom edge, at least 0.92 of the
  // window's width high, so 368 for 400. The bottom inset is added to the padding to keep the last
  // row clear of the system's bar.
  return (
    <K3VModalWrapper
      isVisible={isVisible}
      aria-label={texts.SELECT_DATE}
      animationIn="slideInUp"
      style={isWide ? undefined : { margin: 0, justifyContent: 'flex-end' }}
      onBackdropPress={onClose}
      onRequestClose={onClose}
    >
      <View
        style={[
          styles.calendar,
          isWide
            ? [styles.wideCalendar, { width: '33%', minWidth: 340 }]
            : { minHeight: width * 0.92 },
          { paddingBottom: 16 + bottom },
        ]}
      >
        <MonthCalendar
          marked={marked}
          first={startDtate}
          last={endDate ?? preorderData?.endDate}
          isDisabled={(date) =>
            !hideDisableDates &&
            !isPreorderAvailableForADate({ orderType, date, preorderData, timeZone, storeConfig })
          }
          onChoose={onSubmit}
        />
      </View>
    </K3VModalWrapper>
  );
}
