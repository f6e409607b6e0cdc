/*
 * Lets the user pick the day of a booking, from today up to a fixed number of days ahead. A press
 * on the field opens the picker; a confirmed day goes to `onChoose` and returns as `date`, for
 * which `useSlots` then reports a failure, if there is one.
 */
import { memo, useState } from 'react';
import { Keyboard } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { getTableReservationDate } from '#/K3VBaseModule/Utils/Formatting';
import { readTime } from '#/K3VBaseModule/Utils/TimeValue';
import { logPicker } from '../Utils/logPicker';
import { K3VDateTimePicker } from './K3VDateTimePicker';
import { PickerField } from './PickerField';
import { useSlots } from './useSlots';

interface DateFieldProps {
  readonly date: string | null;
  readonly isWrong: boolean;
  readonly onChoose: (date: string) => void;
}

/**
 * Counted from the takeaway's today: 1 January 2024 gives 31 March 2024 as the last day.
 */
const DAYS_AHEAD = 90;

const { YYYY_MM_DD, DD_MMM_YYYY } = DATE_FORMAT;

/** The day of a booking, by the takeaway's calendar. */
export const DateField = memo(function DateField({ date, isWrong, onChoose }: DateFieldProps) {
  const texts = useTexts();
  const [isOpen, setIsOpen] = useState(false);
  const { failure } = useSlots(date);
  const timeZone = useAppSelector((state) =>
    selectTimeZone(state, selectStoreConfigResponse(state)),
  );
  // Taken in the store's time zone, since the phone may already be on another day.
  const today = getTableReservationDate(timeZone);
  // Confirming runs this too, so `hide_date_picker` is logged for a choice as well as for a
  // cancel.
  const hide = () => {
    logPicker('hide_date_picker');
    setIsOpen(false);
  };
  // A failure of the slots marks the field even when the form finds nothing wrong, and its text
  // goes before the general one. Days are read as UTC, so a change of the clocks can't disturb the
  // sum for the last day.
  return (
    <>
      <PickerField
        kind="date"
        label={texts.SELECT_DATE}
        value={date ? texts.formatDate(readTime(date, YYYY_MM_DD, 'UTC'), DD_MMM_YYYY) : ''}
        isWrong={isWrong || failure !== ''}
        errorText={failure || texts.SELECT_DATE_ERROR}
        onPress={() => {
          // The keyboard may still be up from a text field, and would otherwise share the screen
          // with the picker.
          Keyboard.dismiss();
          logPicker('show_date_picker');
          setIsOpen(true);
        }}
      />
      <K3VDateTimePicker
        mode="date"
        isVisible={isOpen}
        date={date ?? today}
        minimumDate={today}
        maximumDate={readTime(today, YYYY_MM_DD, 'UTC').add(DAYS_AHEAD, 'days').format(YYYY_MM_DD)}
        onCancel={hide}
        onConfirm={(day) => {
          hide();
          onChoose(day);
        }}
      />
    </>
  );
});
