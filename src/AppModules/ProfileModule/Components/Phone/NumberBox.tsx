/*
 * Shows a stored phone number as plain text in an outlined box, with a button for replacing it.
 * One flag, isWrong, switches colour, icon, the button's label and the note below together, so
 * they can't contradict each other. The box changes nothing itself: on a press the owner has to
 * put a field in its place.
 */
import { type ReactNode, useId } from 'react';
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { errorNote } from '#/K3VBaseModule/UI/CustomUI/K3VMUITextInput/FieldError';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { useFormControl } from '#/K3VBaseModule/UI/Form/Form';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { typedSize } from '#/platform/ui/textField';

interface NumberBoxProps {
  /**
   * Shown as it comes; any formatting is done by the owner.
   */
  readonly number: ReactNode;
  readonly isWrong: boolean;
  /** Makes room for another number. */
  readonly onPress: () => void;
}

/**
 * Also the reach of the button beyond its edges: 20 on each side of an icon of 20 lets presses
 * count in an area of up to 60 by 60.
 */
const ICON_SIZE = 20;

/** A stored number that this form can't edit, only replace. */
export function NumberBox({ number, isWrong, onPress }: NumberBoxProps) {
  const styles = useStyles();
  const colors = useColors();
  const texts = useTexts();
  // Ties the note to the button it explains, and differs for each box, so two of them on one page
  // don't share a note.
  const noteId = useId();
  // Makes the button known to the form as the control that stands for this number, with its error
  // state.
  const button = useFormControl({ isWrong });
  const color = isWrong ? colors.borderRed : colors.black;
  // The note's props are spread only for a wrong number; spreading false adds nothing.
  return (
    <>
      <View style={[styles.box, { borderColor: color }]}>
        <View style={styles.label}>
          <K3VText style={[styles.labelText, { color }]}>{texts.APP_PHONE_NUMBER}</K3VText>
        </View>
        <K3VText style={[styles.number, { color }]}>{number}</K3VText>
        <K3VTouchableOpacity
          ref={button}
          aria-label={isWrong ? texts.CLEAR : texts.EDIT}
          {...(isWrong && errorNote(noteId, texts.INVALID_NUMBER_TEXT))}
          hitSlop={ICON_SIZE}
          onPress={onPress}
        >
          <K3VIcon
            icon={isWrong ? FONT_ICON.CLOSE : FONT_ICON.EDIT_UNFILL}
            size={ICON_SIZE}
            color={color}
          />
        </K3VTouchableOpacity>
      </View>
      {isWrong && (
        <K3VText nativeID={noteId} style={styles.note}>
          {texts.INVALID_NUMBER_TEXT}
        </K3VText>
      )}
    </>
  );
}

/**
 * The label sits on the upper border, and its white background hides the line behind the words.
 * The box's top margin of 10 leaves room for the 10 by which the label stands out.
 */
const useStyles = makeStyles((colors) => ({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 10,
    marginBottom: 10,
    paddingHorizontal: 12,
    paddingVertical: 15,
    borderWidth: 2,
    borderRadius: 5,
  },
  label: {
    position: 'absolute',
    top: -10,
    left: 15,
    zIndex: 1,
    paddingHorizontal: 4,
    backgroundColor: colors.white,
  },
  labelText: typography('REGULAR', 12),
  number: { flexShrink: 1, ...typography('REGULAR', typedSize(14)) },
  note: { ...typography('REGULAR', 12), color: colors.borderRed },
}));
