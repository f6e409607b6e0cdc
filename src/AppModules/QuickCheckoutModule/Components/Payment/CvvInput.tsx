import { type Ref, useImperativeHandle, useRef } from 'react';
import type { TextInputInstance } from 'react-native';
import { errorWords } from '#/K3VBaseModule/UI/CustomUI/K3VMUITextInput/FieldError';
import {
  K3VMUITextInput,
  type K3VMUITextInputProps,
} from '#/K3VBaseModule/UI/CustomUI/K3VMUITextInput/K3VMUITextInput';
import { useFormField } from '#/K3VBaseModule/UI/Form/Form';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { LONGEST_CVV, nextCvv, withoutBlanks } from './nextCvv';

interface CvvInputProps extends Omit<K3VMUITextInputProps, 'value' | 'onChangeText'> {
  readonly inputRef?: Ref<TextInputInstance>;
  readonly cvv: string;
  /** Gets what was typed, which may hold more than digits. */
  readonly onChangeCvv: (cvv: string) => void;
  /** What is wrong with the code, where a `CvvError` with the id `errorId` shows it. */
  readonly fault?: string;
  readonly errorId?: string;
}

/** A card's security code, masked. Browsers would offer to keep a password, so a site shows stars. */
export function CvvInput({
  inputRef,
  cvv,
  onChangeCvv,
  fault,
  errorId = '',
  ...field
}: CvvInputProps) {
  const input = useRef<TextInputInstance>(null);
  useImperativeHandle(inputRef, () => input.current as TextInputInstance);
  useFormField(input, { isWrong: fault !== undefined, reason: fault, isOpen: false });
  return (
    <K3VMUITextInput
      isOutlined
      secureTextEntry={!isWeb()}
      keyboardType="number-pad"
      returnKeyType="done"
      autoComplete="off"
      maxLength={LONGEST_CVV}
      lengthOf={(text) => withoutBlanks(text).length}
      {...field}
      {...(fault && errorWords(errorId, fault))}
      inputRef={input}
      value={isWeb() ? '*'.repeat(cvv.length) : cvv}
      onChangeText={(text) => onChangeCvv(nextCvv(cvv, text))}
    />
  );
}
