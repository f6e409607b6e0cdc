/*
 * Sets the day and time of a later order. The host keeps the choice as one slot string, which is
 * split here into date and time; each change goes back whole through onChange. The calendar and
 * the time picker draw on the same slot question from the store, with only the day replaced.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import {
  selectCountryDateFormat,
  selectCountryId,
} from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VMUITextInput } from '#/K3VBaseModule/UI/CustomUI/K3VMUITextInput/K3VMUITextInput';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { useGlideIn } from '#/K3VBaseModule/UI/Theme/useGlideIn';
import { formatDateBasedOnCountry } from '#/K3VBaseModule/Utils/Formatting';
import { getOrderVolumeOnPreOrderSlots } from '../../PreorderActions';
import { selectNextAvailableDaysSlots } from '../../PreorderSelectors';
import { nearDays } from '../../Utils/dayEntries';
import { selectShownSlotQuestion } from '../../Utils/slotQuestion';
import { checkAvailabilityAndGenerateSlots } from '../../Utils/slots';
import { parseSlotAndDate } from '../../Utils/slotText';
import { CalendarModal } from '../CalendarModal';
import { useOrderTimeStyle } from './orderTimeStyle';
import { TimePicker } from './TimePicker';

const COMES_FROM = -50;
const COMES_IN = 200;

interface SelectDateAndTimeProps {
  readonly selectedPreOrder: string | null;
  /**
   * Hides the time picker only: the slot sent still carries the day's first time.
   */
  readonly isPreOrderSelectDateOnly: boolean;
  /** With a slot. */
  readonly onChange: (slot: string) => void;
}

/** The day of an order for later, and unless a day is all that is asked for, its time. */
export function SelectDateAndTime({
  selectedPreOrder,
  isPreOrderSelectDateOnly,
  onChange,
}: SelectDateAndTimeProps) {
  const styles = useOrderTimeStyle();
  const texts = useTexts();
  const dispatch = useAppDispatch();
  const translateY = useGlideIn(COMES_FROM, 0, COMES_IN);
  // Compared field by field, so an equal question in a new object causes no new render.
  const question = useAppSelector(selectShownSlotQuestion, shallowEqual);
  const next = useAppSelector(selectNextAvailableDaysSlots)?.[question.orderType];
  const [showsCalendar, setShowsCalendar] = useState(false);
  // Without a slot both are empty: no volume is asked for and the picker gets no times.
  const [date = '', time = ''] = parseSlotAndDate(selectedPreOrder);
  useEffect(() => {
    // Runs for a new day, not for another time on the same one. The end of the day is sent, as in
    // "2025-03-04 23:59:00".
    if (date) dispatch(getOrderVolumeOnPreOrderSlots(`${date} 23:59:00`));
  }, [date, dispatch]);

  // The day must come after the spread, or a date in the question would replace it.
  const timesOf = (day: string) => checkAvailabilityAndGenerateSlots({ ...question, date: day });

  // A new day drops the old time and takes its own first one: "2025-03-04" with a first time of
  // "17:15" sends "2025-03-04 17:15". A day without times leaves the former choice and shows a
  // message. The calendar closes in both cases, as it doesn't close itself.
  function onChangeDate(day: string) {
    const [first] = timesOf(day);
    setShowsCalendar(false);
    if (first) onChange(`${day} ${first}`);
    else showErrorMessage(texts.SLOT_UNAVAILABLE);
  }

  // The calendar is mounted only while open, hence its constant isVisible. Whether the day is
  // today is judged in the question's time zone, not the device's.
  return (
    <Animated.View style={[styles.fields, { transform: [{ translateY }] }]}>
      <DatePicker date={date} onPress={() => setShowsCalendar(!showsCalendar)} />
      {!isPreOrderSelectDateOnly && (
        <TimePicker
          slots={date ? timesOf(date) : []}
          selectedTime={time}
          isToday={date === nearDays(question.timeZone, 1)[0]}
          onSelectTime={(chosen) => onChange(`${date} ${chosen}`)}
        />
      )}
      {showsCalendar && (
        <CalendarModal
          isVisible
          startDtate={next?.date ?? date}
          selectedDate={date}
          onClose={() => setShowsCalendar(false)}
          onSubmit={onChangeDate}
        />
      )}
    </Animated.View>
  );
}

/** Looks like a field and takes no typing: a press opens the calendar. */
function DatePicker({ date, onPress }: { readonly date: string; readonly onPress: () => void }) {
  const styles = useOrderTimeStyle();
  const texts = useTexts();
  const countryId = useAppSelector(selectCountryId);
  const formats = useAppSelector(selectCountryDateFormat);
  const shown = formatDateBasedOnCountry(date, countryId, formats) ?? '';
  // The touchable comes after the input, so it lies on top and takes the presses. The input is out
  // of the tab order, which leaves one stop whose label tells the date too.
  return (
    <View style={styles.field}>
      <K3VMUITextInput
        label={texts.DATE}
        value={shown}
        isOutlined
        editable={false}
        tabIndex={-1}
        renderRightAccessory={() => <K3VIcon icon={FONT_ICON.CALENDAR} size={25} />}
      />
      <K3VTouchableOpacity
        aria-label={shown ? `${texts.DATE}: ${shown}` : texts.DATE}
        style={StyleSheet.absoluteFill}
        onPress={onPress}
      />
    </View>
  );
}
