import type { StyleProp, TextStyle } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VTextInput } from '#/K3VBaseModule/UI/CustomUI/K3VTextInput/K3VTextInput';
import { outlineStyles } from '#/K3VBaseModule/UI/Theme/WebTokens';
import { SCREEN_NAME } from '../../BasketConstants';
import { VIEW_ID } from '../../BasketViewIds';
import { formatTipValue } from '../../Utils/tips';

interface TipInputProps {
  readonly value: string;
  readonly onChange: (value: string) => void;
  readonly onSubmit: () => void;
  readonly placeholder?: string;
  readonly style: StyleProp<TextStyle>;
}

/** Takes an amount up to 99.99. */
export function TipInput({ value, onChange, onSubmit, placeholder, style }: TipInputProps) {
  const { ENTER_TIP_AMOUNT } = useTexts();
  return (
    <K3VTextInput
      screenName={SCREEN_NAME.DRIVER_TIP_SCREEN}
      id={VIEW_ID.DRIVER_TIP_INPUT}
      aria-label={ENTER_TIP_AMOUNT}
      placeholder={placeholder}
      value={value}
      onChangeText={(text) => onChange(formatTipValue(text))}
      onSubmitEditing={onSubmit}
      // An iPhone's "numeric" keypad has no point on sites, and 2.50 would become 25.
      keyboardType="decimal-pad"
      returnKeyType="done"
      autoFocus
      // It opens with the present tip, which the new one replaces.
      selectTextOnFocus
      style={[style, outlineStyles]}
    />
  );
}
