/*
 * Joins a pressable field with a popup list to let a free time be picked. The slots follow from
 * the date through useSlots, the choice goes to the owner, and only the popup's open state is held
 * here.
 */
import { memo, useState } from 'react';
import { Keyboard } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { logPicker } from '../Utils/logPicker';
import { PickerField } from './PickerField';
import { TimeSlotListPopup } from './TimeSlotListPopup';
import { useSlots } from './useSlots';

interface TimeFieldProps {
  readonly date: string | null;
  readonly selectedTime: string | null;
  readonly isWrong: boolean;
  /** The day's field has an error already. */
  readonly isDateWrong: boolean;
  readonly onChoose: (slot: string) => void;
}

/** The time of a booking, out of the free ones of its day. */
export const TimeField = memo(function TimeField(props: TimeFieldProps) {
  const { date, selectedTime, onChoose } = props;
  const texts = useTexts();
  const [isOpen, setIsOpen] = useState(false);
  const { isLoading, slots, failure } = useSlots(date);
  // An empty list alone doesn't mean a full day: it is also empty without a date, during a load or
  // after a failure. A full day marks the field wrong even when isWrong is false.
  const isFull = date !== null && !isLoading && !failure && slots.length === 0;

  function handleOnTimePressed() {
    Keyboard.dismiss();
    logPicker('show_time_picker');
    if (isLoading) return;
    // With nothing to list, a message gives the reason, unless the day's field already shows an
    // error or the load failed.
    if (slots.length > 0) setIsOpen(true);
    else if (!props.isDateWrong && !failure)
      showErrorMessage(date === null ? texts.CHOOSE_DAY_FIRST : texts.NO_TIME_SLOT_ERROR);
  }
  return (
    <>
      <PickerField
        kind="time"
        label={texts.SELECT_TIME}
        value={selectedTime ?? ''}
        isLoading={isLoading}
        isWrong={props.isWrong || isFull}
        errorText={isFull ? texts.RESERVATION_NOT_AVAILABLE_ERROR : texts.SELECT_TIME_ERROR}
        onPress={handleOnTimePressed}
      />
      <TimeSlotListPopup
        title={texts.SELECT_TIME}
        inputData={slots}
        visible={isOpen}
        onRequestClose={() => {
          setIsOpen(false);
          logPicker('hide_time_picker');
        }}
        onModelRowItemClicked={(slot) => {
          // Unlike closing without a choice, this logs no hiding of the picker.
          setIsOpen(false);
          onChoose(slot);
        }}
      />
    </>
  );
});
