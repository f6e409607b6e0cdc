/*
 * Draws a text box with a counter inside it and a line of explanation below. The text belongs to
 * the caller and passes through value and onChange; useNoteField works out from it, and from
 * maxLength, the input's props, the count and a possible error. That error goes to the surrounding
 * form and also replaces noteText under the box, so both tell the same reason.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  type StyleProp,
  type TextInputInstance,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { useNoteField } from '#/AppModules/BasketModule/Utils/useNoteField';
import { useAllergyInstructionModalStyle } from '#/AppModules/MenuModule/Styles/AllergyInstructionModalStyle';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { useFormField } from '#/K3VBaseModule/UI/Form/Form';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { TextField } from '#/platform/ui/textField';

interface DeliveryInstructionsInputProps
  extends Pick<TextInputProps, 'onSubmitEditing' | 'onFocus'> {
  readonly value: string;
  readonly onChange: (text: string) => void;
  readonly maxLength: number;
  /** Above the box; without one, pass `aria-label`. */
  readonly labelName?: string;
  /**
   * Falls back to labelName, so a visible heading also names the field for screen readers.
   */
  readonly 'aria-label'?: string;
  readonly noteText: string;
  /** Of the box. */
  readonly textInputStyle?: StyleProp<ViewStyle>;
  /**
   * Receives the same input instance that the form is given.
   */
  readonly inputRef?: Ref<TextInputInstance>;
}

/** What the driver should know, with a count of its letters. */
export function DeliveryInstructionsInput({
  value,
  onChange,
  maxLength,
  labelName,
  'aria-label': label = labelName,
  noteText,
  textInputStyle,
  inputRef,
  onSubmitEditing,
  onFocus,
}: DeliveryInstructionsInputProps) {
  const shared = useAllergyInstructionModalStyle();
  const styles = useStyles();
  const field = useRef<TextInputInstance>(null);
  // The component needs a ref of its own for the form, so the caller's ref is filled from it. The
  // field is always drawn and attached before this runs, which is why the cast holds and no
  // dependency is needed.
  useImperativeHandle(inputRef, () => field.current as TextInputInstance, []);
  const [hasFocus, setHasFocus] = useState(false);
  const note = useNoteField(value, maxLength);
  // An unsendable note marks the field as wrong in the form, with the words that are shown below
  // the box.
  useFormField(field, { isWrong: note.isUnsendable, reason: note.error });
  return (
    <View>
      {labelName ? <K3VText style={styles.heading}>{labelName}</K3VText> : null}
      <View style={[shared.textInput, hasFocus && styles.focused, textInputStyle]}>
        <TextField
          ref={field}
          aria-label={label}
          {...{ 'aria-describedby': note.errorId }}
          {...note.input}
          onChangeText={onChange}
          onSubmitEditing={onSubmitEditing}
          onFocus={(event) => {
            // The border needs the focus too, so the caller's listener is called from here instead
            // of being passed straight on.
            setHasFocus(true);
            onFocus?.(event);
          }}
          onBlur={() => setHasFocus(false)}
          // The box's border shows the focus.
          style={[shared.inputMaxHeight, { flexShrink: 1, outlineWidth: 0 }]}
        />
        <K3VText style={[styles.counter, note.isFull && styles.full]}>{note.count}</K3VText>
      </View>
      <K3VText nativeID={note.errorId} style={[shared.noteText, note.error && shared.errorStyle]}>
        {note.error ?? noteText}
      </K3VText>
    </View>
  );
}

/**
 * focused and full stand after the base styles in their lists, so they change just the colour of
 * the border or of the counter and leave the layout as it is.
 */
const useStyles = makeStyles((colors) => ({
  heading: { ...typography('SEMI_BOLD', 14), color: colors.textMain, marginVertical: 10 },
  focused: { borderColor: colors.blue },
  counter: { ...typography('REGULAR', 11, 13), color: colors.textGrey, alignSelf: 'flex-end' },
  full: { color: brandText(colors) },
}));
