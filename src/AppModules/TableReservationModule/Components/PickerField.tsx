/*
 * Draws a pressable form field with a label, a chosen value and an icon, and reports presses
 * instead of taking typed text. It holds no value of its own: the owner passes in text and error
 * state, opens its picker on onPress and sends the choice back as a new value. The kind picks ids
 * and icon from one table, while the error state drives the form control, the border, the label
 * and the message below together.
 */
import { useId } from 'react';
import { View } from 'react-native';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { errorNote, FieldError } from '#/K3VBaseModule/UI/CustomUI/K3VMUITextInput/FieldError';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { Spinner } from '#/K3VBaseModule/UI/CustomUI/Spinner/Spinner';
import { useFormControl } from '#/K3VBaseModule/UI/Form/Form';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { typedSize } from '#/platform/ui/textField';
import { SCREEN_NAME, VIEW_ID } from '../TableReservationConstants';

interface PickerFieldProps {
  readonly kind: 'date' | 'time';
  readonly label: string;
  /**
   * An empty string means that nothing is chosen: the label keeps its full size and the value line
   * is left out. With "18:30" the label shrinks to 12 and the value stands under it.
   */
  readonly value: string;
  /** Shown in place of the icon's. */
  readonly isLoading?: boolean;
  /**
   * Only while this is true does errorText appear, so an owner may pass the text at all times.
   */
  readonly isWrong: boolean;
  readonly errorText: string;
  readonly onPress: () => void;
}

/**
 * Keyed by kind, so a further kind needs its entry here before the lookup in the component
 * type-checks.
 */
const PARTS = {
  date: {
    text: VIEW_ID.SELECT_DATE,
    area: VIEW_ID.DATE_CONTAINER,
    button: VIEW_ID.CALENDER_BUTTON,
    icon: FONT_ICON.CALENDAR,
  },
  time: {
    text: VIEW_ID.SELECT_TIME,
    area: VIEW_ID.TIME_CONTAINER,
    button: VIEW_ID.TIME_BUTTON,
    icon: FONT_ICON.CLOCK,
  },
} as const;

const SCREEN = SCREEN_NAME.TABLE_RESERVATION;

/** Looks like the form's other fields, and opens a picker wherever it is pressed. */
export function PickerField(props: PickerFieldProps) {
  const { kind, label, value, isWrong } = props;
  const styles = useStyles();
  const colors = useColors();
  // Ties the message to the pressable: errorNote gets this id and FieldError carries it as
  // nativeID, so both must use the same one. useId keeps it distinct when a date and a time field
  // share a screen.
  const errorId = useId();
  const { text, area, button, icon } = PARTS[kind];
  const control = useFormControl({ isWrong });
  return (
    <View style={styles.field}>
      <K3VTouchableOpacity
        ref={control}
        screenName={SCREEN}
        id={area}
        aria-label={value ? `${label}: ${value}` : label}
        aria-busy={props.isLoading}
        {...(isWrong && errorNote(errorId, props.errorText))}
        style={[styles.box, isWrong && styles.wrongBox]}
        onPress={props.onPress}
      >
        <View style={styles.texts}>
          <K3VText style={[value ? styles.raisedLabel : styles.label, isWrong && styles.wrong]}>
            {label}
            <K3VText style={styles.wrong}> *</K3VText>
          </K3VText>
          {value !== '' && (
            <K3VText screenName={SCREEN} id={text} style={styles.value}>
              {value}
            </K3VText>
          )}
        </View>
        {props.isLoading ? (
          <Spinner size="small" />
        ) : (
          <K3VIcon screenName={SCREEN} id={button} icon={icon} size={22} color={colors.textGrey} />
        )}
      </K3VTouchableOpacity>
      {isWrong && (
        <FieldError screenName={SCREEN} id={text} nativeID={errorId} style={styles.error}>
          {props.errorText}
        </FieldError>
      )}
    </View>
  );
}

/**
 * The box has a minimum height, not a fixed one, so it can grow with larger text. The styles for
 * errors stand last in their arrays, since the later style wins over the normal colour.
 */
const useStyles = makeStyles((colors) => ({
  field: { marginBottom: 16 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 56,
    margin: 1,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.borderColor,
  },
  wrongBox: { borderColor: colors.borderRed },
  texts: { flex: 1 },
  label: { ...typography('REGULAR', typedSize(14)), color: colors.black },
  raisedLabel: { ...typography('REGULAR', 12), color: colors.black },
  value: { ...typography('REGULAR', typedSize(14)), color: colors.black, marginTop: 3 },
  wrong: { color: colors.borderRed },
  error: { ...typography('REGULAR', 12), marginTop: 4, color: colors.borderRed },
}));
