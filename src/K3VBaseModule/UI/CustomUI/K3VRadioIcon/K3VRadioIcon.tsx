/*
 * Makes a pressable radio out of `RadioMark`, which only draws. Role, checked state and test ids
 * go to the touchable, the style to the ring; the caller keeps the choice and changes `status`
 * after a press.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { CHECKBOX_STATUS } from '#/AppModules/HomeModule/HomeConstants';
import type { TestIdProps } from '#/K3VBaseModule/UI/Theme/KitProps';
import { K3VTouchableOpacity } from '../K3VTouchableOpacity/K3VTouchableOpacity';
import { RadioMark } from './RadioMark';

interface K3VRadioIconProps extends TestIdProps {
  /** `CHECKBOX_STATUS.CHECKED` fills the ring. */
  readonly status?: string;
  readonly onPress?: () => void;
  readonly disabled?: boolean;
  /**
   * Greys the mark only together with `disabled`; alone it changes nothing.
   */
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
  // Strict comparison: a missing or other status shows an empty ring.
  const isChecked = status === CHECKBOX_STATUS.CHECKED;
  return (
    <K3VTouchableOpacity
      {...touchable}
      role="radio"
      aria-checked={isChecked}
      disabled={disabled}
      hitSlop={12}
    >
      <RadioMark isChecked={isChecked} isGreyed={showDisabledColor && disabled} style={style} />
    </K3VTouchableOpacity>
  );
}
