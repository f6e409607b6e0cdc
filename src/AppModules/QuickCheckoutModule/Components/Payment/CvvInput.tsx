import {
  K3VMUITextInput,
  type K3VMUITextInputProps,
} from '#/K3VBaseModule/UI/CustomUI/K3VMUITextInput/K3VMUITextInput';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { nextCvv } from './nextCvv';

interface CvvInputProps extends Omit<K3VMUITextInputProps, 'value' | 'onChangeText'> {
  readonly cvv: string;
  /** Gets what was typed, which may hold more than digits. */
  readonly onChangeCvv: (cvv: string) => void;
}

/** A card's security code, masked. Browsers would offer to keep a password, so a site shows stars. */
export const CvvInput = ({ cvv, onChangeCvv, ...field }: CvvInputProps) => (
  <K3VMUITextInput
    isOutlined
    secureTextEntry={!isWeb()}
    keyboardType="number-pad"
    autoComplete="off"
    maxLength={4}
    {...field}
    value={isWeb() ? '*'.repeat(cvv.length) : cvv}
    onChangeText={(text) => onChangeCvv(nextCvv(cvv, text))}
  />
);
