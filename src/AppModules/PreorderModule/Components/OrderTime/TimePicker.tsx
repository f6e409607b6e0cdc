/*
 * Turns a day's "HH:mm" slots into dropdown entries with twelve-hour labels and hands the picked
 * one back as "HH:mm". The first entry is also marked as soon as possible when the store's setting
 * allows it and the day is today. Nothing is kept here: the picked time shows once the parent
 * passes it back as the selected one.
 */
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { getIsPreOrderASAP } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VDropdown } from '#/K3VBaseModule/UI/CustomUI/K3VDropdown/K3VDropdown';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { isPreOrderTimeInSlotsAvailable } from '../../Utils/slotChecks';
import { twelveHourTime } from '../../Utils/timeOfDay';
import { useOrderTimeStyle } from './orderTimeStyle';

const MENU_HEIGHT = 300;

interface TimePickerProps {
  /** "HH:mm" */
  readonly slots: readonly string[];
  readonly selectedTime: string;
  readonly isToday: boolean;
  readonly onSelectTime: (time: string) => void;
}

/** The times of a day; those in a busy stretch can't be chosen. */
export function TimePicker({ slots, selectedTime, isToday, onSelectTime }: TimePickerProps) {
  const styles = useOrderTimeStyle();
  const texts = useTexts();
  const showASAP = useAppSelector(getIsPreOrderASAP) && isToday;
  const busy = useAppSelector(({ preorderState }) => preorderState.disabledPreOrderSlots);
  // The busy check gets the twelve-hour label before the ASAP text is added to it; with that text
  // it would no longer be a plain time.
  const entries = slots.map((time, index) => {
    const label = twelveHourTime(time);
    return {
      key: time,
      label: showASAP && index === 0 ? `${label} ${texts.ASAP}` : label,
      disabled: !isPreOrderTimeInSlotsAvailable(label, busy),
    };
  });
  // A selected time that isn't among the slots still shows, by way of its own twelve-hour text; an
  // empty one stays empty. The visible caption is hidden from screen readers because the dropdown
  // carries the same words as its label.
  return (
    <View style={[styles.field, styles.timeBox]}>
      <K3VText aria-hidden style={styles.timeLabel}>
        {texts.TIME}
      </K3VText>
      <K3VDropdown
        id="time"
        aria-label={texts.TIME}
        inputData={entries}
        value={selectedTime}
        text={
          entries.find(({ key }) => key === selectedTime)?.label ??
          (selectedTime && twelveHourTime(selectedTime))
        }
        maxHeight={MENU_HEIGHT}
        showUnderline={false}
        textStyle={styles.time}
        markedTextStyle={styles.chosenTime}
        onSelected={({ key }) => onSelectTime(key)}
      />
    </View>
  );
}
