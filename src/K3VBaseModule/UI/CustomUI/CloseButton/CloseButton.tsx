import { type Insets, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { slopAround } from '#/K3VBaseModule/UI/Theme/pressTarget';
import { FONT_ICON } from '../Icons/IconNames';
import { K3VIcon } from '../Icons/K3VIcon';
import { K3VTouchableOpacity } from '../K3VTouchableOpacity/K3VTouchableOpacity';

interface CloseButtonProps {
  /** Of the cross; `style` gives the area around it. */
  readonly size: number;
  readonly color?: string;
  readonly style: StyleProp<ViewStyle>;
  /** In place of the least that a finger needs. */
  readonly hitSlop?: Insets;
  readonly onPress: () => void;
  readonly screenName?: string;
  readonly id?: string;
}

/** The cross that closes a dialog. */
export function CloseButton({ size, color, ...touchable }: CloseButtonProps) {
  const { CLOSE } = useTexts();
  const { width } = StyleSheet.flatten(touchable.style) ?? {};
  const hitSlop = slopAround(typeof width === 'number' ? width : size);
  return (
    <K3VTouchableOpacity aria-label={CLOSE} hitSlop={hitSlop} {...touchable}>
      <K3VIcon icon={FONT_ICON.CLOSE} size={size} color={color} />
    </K3VTouchableOpacity>
  );
}
