/*
 * Shows a booked table in a modal, with the store's name, the date, time and party size, and a
 * button that adds it to a calendar. `BookingConfirmation` is the frame, which decides the
 * animation and the ways to close; `Booking` draws the contents and holds whether the calendar
 * list is open. Visibility belongs to the parent: closing merely calls `setModalVisible(false)`,
 * and the modal stays until `isModalVisible` changes.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { CloseButton } from '#/K3VBaseModule/UI/CustomUI/CloseButton/CloseButton';
import { FONT_ICON, type IconName } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VModalWrapper } from '#/K3VBaseModule/UI/CustomUI/K3VModalWrapper/K3VModalWrapper';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { getDateStr } from '#/K3VBaseModule/Utils/Formatting';
import type { TableBookingEvent } from '#/K3VBaseModule/Utils/TableBookingEvent';
import { CalendarOptions } from '../Utils/CalendarOptions';
import { ReactAddToCalendar } from './ReactAddToCalendar';
import { useConfirmationStyles } from './useConfirmationStyles';

interface BookingConfirmationProps {
  readonly isModalVisible?: boolean;
  readonly setModalVisible: (visible: boolean) => void;
  /**
   * With null the contents are left out, even if the modal is visible. A booking without `people`
   * shows an empty text instead of "undefined", while 0 would still show as "0".
   */
  readonly data: TableBookingEvent | null;
}

function Detail({ icon, text }: { readonly icon: IconName; readonly text: string }) {
  const styles = useConfirmationStyles();
  const { textGrey } = useColors();
  return (
    <View style={styles.detail}>
      <K3VIcon icon={icon} size={18} color={textGrey} />
      <K3VText style={styles.detailText}>{text}</K3VText>
    </View>
  );
}

function Booking({ setModalVisible, data }: BookingConfirmationProps) {
  const styles = useConfirmationStyles();
  const texts = useTexts();
  const colors = useColors();
  const isWide = useIsWide();
  // A sheet at the bottom of a narrow screen adds this inset to its padding: an inset of 34 gives
  // 24 + 34 = 58. The wide box does not use it.
  const { bottom } = useSafeAreaInsets();
  const name = useAppSelector((state) => selectStoreConfigResponse(state)?.name);
  // Held here and not in `ReactAddToCalendar`, because a tap elsewhere in the box has to close the
  // list too.
  const [optionsOpen, setOptionsOpen] = useState(false);
  // This return must stay below the hooks: they have to run in the same order whether or not there
  // is a booking.
  if (!data) return null;
  // While the list is open, the box claims touches that nothing inside it has taken, and letting
  // go closes the list. With the list closed it claims none.
  return (
    <View
      style={isWide ? styles.box : [styles.sheet, { paddingBottom: 24 + bottom }]}
      onStartShouldSetResponder={() => optionsOpen}
      onResponderRelease={() => setOptionsOpen(false)}
    >
      <View style={styles.header}>
        <K3VText role="heading" aria-level={2} style={styles.title}>
          {texts.BOOKING_CONFIRMED}
        </K3VText>
        <CloseButton size={15} style={styles.close} onPress={() => setModalVisible(false)} />
      </View>
      <View role="status" style={styles.banner}>
        <K3VIcon icon={FONT_ICON.ADDON_CHECK} size={20} color={colors.greenPostive} />
        <K3VText style={styles.bannerText}>{texts.BOOKING_CONFIRMATION}</K3VText>
      </View>
      <View style={styles.divider} />
      <K3VText style={styles.name}>{name}</K3VText>
      <View style={styles.details}>
        <Detail
          icon={FONT_ICON.CALENDAR}
          text={getDateStr(data.date, DATE_FORMAT.DD_MMM_YYYY, texts)}
        />
        <Detail icon={FONT_ICON.CLOCK} text={data.time} />
        <Detail icon={FONT_ICON.USER} text={String(data.people ?? '')} />
      </View>
      <ReactAddToCalendar
        event={data}
        listItems={CalendarOptions}
        buttonLabel={texts.ADD_TO_CALENDAR.toUpperCase()}
        optionsOpen={optionsOpen}
        setOptionsOpen={setOptionsOpen}
      />
    </View>
  );
}

/** Tells that a table is booked, and offers it to a calendar. */
export function BookingConfirmation(props: BookingConfirmationProps) {
  // A parent that leaves `isModalVisible` out gets a hidden modal.
  const { isModalVisible = false, setModalVisible } = props;
  const styles = useConfirmationStyles();
  const texts = useTexts();
  const isWide = useIsWide();
  const hide = () => setModalVisible(false);
  // A press on the backdrop, the system's request to close (Android's back button) and the close
  // button in the contents end in the same call. A wide screen zooms the box in; a narrow one
  // slides a sheet up and applies the `bottom` style.
  return (
    <K3VModalWrapper
      isVisible={isModalVisible}
      aria-label={texts.BOOKING_CONFIRMED}
      animationIn={isWide ? 'zoomIn' : 'fadeInUp'}
      animationInTiming={250}
      animationOutTiming={250}
      style={isWide ? undefined : styles.bottom}
      onBackdropPress={hide}
      onRequestClose={hide}
    >
      <Booking {...props} />
    </K3VModalWrapper>
  );
}
