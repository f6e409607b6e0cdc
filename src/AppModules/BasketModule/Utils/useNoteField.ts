import { useId } from 'react';
import { errorNote } from '#/K3VBaseModule/UI/CustomUI/K3VMUITextInput/FieldError';
import { useLeftOut } from '#/K3VBaseModule/Utils/useLeftOut';
import type { TextFieldProps } from '#/platform/ui/textField/types';
import { isUnsendable, NOT_IN_NOTES, sanitizeInstructionInput } from './instructions';

const lengthOf = (text: string) => sanitizeInstructionInput(text).length;

/** A field shows its note as it was typed; what it says of it is about the text that will be sent. */
export function useNoteField(text: string, maxLength: number) {
  const errorId = useId();
  const error = useLeftOut(text, NOT_IN_NOTES);
  const length = lengthOf(text);
  const isHeldBack = isUnsendable(text);
  const input: TextFieldProps = {
    value: text,
    maxLength,
    lengthOf,
    multiline: true,
    returnKeyType: 'done',
    // Who has to correct it stays in the field.
    submitBehavior: isHeldBack ? 'submit' : 'blurAndSubmit',
    ...(error && errorNote(errorId, error)),
  };
  return {
    input,
    count: `${length} / ${maxLength}`,
    isFull: length >= maxLength,
    isUnsendable: isHeldBack,
    /** Which signs can't be sent; the text that says so needs the id. */
    error,
    errorId,
  };
}
