import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { CHECKBOX_STATUS } from '#/AppModules/HomeModule/HomeConstants';
import type { TestIdProps } from '#/K3VBaseModule/UI/Theme/KitProps';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { K3VTouchableOpacity } from '../K3VTouchableOpacity/K3VTouchableOpacity';
import { K3VView } from '../K3VView/K3VView';

interface K3VRadioIconProps extends TestIdProps {
  /** `CHECKBOX_STATUS.CHECKED` fills the ring. */
  readonly status?: string;
  readonly onPress?: () => void;
  readonly disabled?: boolean;
  readonly showDisabledColor?: boolean;
  readonly style?: StyleProp<ViewStyle>;
  readonly 'aria-label'?: string;
}

/** A ring with a dot, for choices whose label stands elsewhere. */
export function K3VRadioIcon({
  status,
  disabled = false,
  showDisabledColor = false,
  style,
  ...touchable
}: K3VRadioIconProps) {
  const { primaryColor, iconColor, borderColor } = useColors();
  const isChecked = status === CHECKBOX_STATUS.CHECKED;
  const isGreyed = showDisabledColor && disabled;
  const color = isGreyed ? borderColor : isChecked ? primaryColor : iconColor;
  return (
    <K3VTouchableOpacity
      {...touchable}
      role="radio"
      aria-checked={isChecked}
      disabled={disabled}
      hitSlop={12}
      style={[styles.ring, { borderColor: color }, style]}
    >
      {isChecked && (
        <K3VView webID="radio_active" style={[styles.dot, { backgroundColor: color }]} />
      )}
    </K3VTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  ring: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 1,
    marginHorizontal: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 11, height: 11, borderRadius: 6 },
});
