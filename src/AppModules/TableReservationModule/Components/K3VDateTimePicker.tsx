/*
 * Shows a month calendar in a modal and hands the pressed day to its owner. The component keeps no
 * state: visibility, the marked day and the range come in as props, and both outcomes go out
 * through callbacks. The backdrop, a close request and the cancel button all end in the same
 * onCancel, so an owner has one way out to handle.
 */
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VFlatButton } from '#/K3VBaseModule/UI/CustomUI/K3VFlatButton/K3VFlatButton';
import { K3VModalWrapper } from '#/K3VBaseModule/UI/CustomUI/K3VModalWrapper/K3VModalWrapper';
import { MonthCalendar } from '#/K3VBaseModule/UI/CustomUI/MonthCalendar/MonthCalendar';
import { dialogSurface } from '#/K3VBaseModule/UI/Theme/dialogLook';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';

interface K3VDateTimePickerProps {
  readonly mode: 'date';
  /** All days are "YYYY-MM-DD", so that no zone can move them. */
  readonly date: string;
  /**
   * Has the same form as date. Both bounds go to the calendar as they are, and nothing here checks
   * that date lies between them.
   */
  readonly minimumDate: string;
  readonly maximumDate: string;
  readonly isVisible: boolean;
  readonly onConfirm: (day: string) => void;
  readonly onCancel: () => void;
}

/** Picks one day. Its owner closes it. */
export function K3VDateTimePicker({
  date,
  minimumDate,
  maximumDate,
  isVisible,
  onConfirm,
  onCancel,
}: K3VDateTimePickerProps) {
  const styles = useStyles();
  const texts = useTexts();
  return (
    <K3VModalWrapper
      isVisible={isVisible}
      aria-label={texts.SELECT_DATE}
      onBackdropPress={onCancel}
      onRequestClose={onCancel}
    >
      <View style={styles.box}>
        <MonthCalendar marked={date} first={minimumDate} last={maximumDate} onChoose={onConfirm} />
        <K3VFlatButton title={texts.CANCEL} onPress={onCancel} />
      </View>
    </K3VModalWrapper>
  );
}

const useStyles = makeStyles((colors) => ({
  box: {
    ...dialogSurface(colors),
    width: '100%',
    maxWidth: 380,
    alignSelf: 'center',
    padding: 16,
    paddingBottom: 8,
    borderRadius: 16,
  },
}));
