/*
 * Lays out a label and a radio mark at opposite ends of a row. The caller owns the choice:
 * `status` picks icon, colour and checked state, and a press only calls `onPress`. The label lies
 * outside the touchable, so pressing the text does nothing; it is passed on as `aria-label` so
 * that the mark is still announced by name.
 */
import { StyleSheet, View } from 'react-native';
import { setFont } from '#/K3VBaseModule/UI/Theme/Fonts';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { FONT_ICON } from '../Icons/IconNames';
import { K3VIcon } from '../Icons/K3VIcon';
import { K3VText } from '../K3VText/K3VText';
import { K3VTouchableOpacity } from '../K3VTouchableOpacity/K3VTouchableOpacity';

interface K3VRadioButtonProps {
  readonly label?: string;
  /**
   * Read by truthiness, so a non-empty string of any wording counts as selected.
   */
  readonly status?: unknown;
  readonly onPress?: () => void;
  readonly disabled?: boolean;
  /**
   * When false, `K3VTouchableOpacity` also takes the mark out of a browser's tab order.
   */
  readonly focusable?: boolean;
}

/** A choice with its label at the start of the row and its mark at the end. */
export function K3VRadioButton({
  label,
  status,
  onPress,
  disabled = false,
  focusable = true,
}: K3VRadioButtonProps) {
  const { primaryColor, iconColor } = useColors();
  return (
    <View style={styles.row}>
      <K3VText style={styles.label}>{label}</K3VText>
      <K3VTouchableOpacity
        role="radio"
        aria-checked={Boolean(status)}
        aria-label={label}
        hitSlop={11}
        {...{ disabled, onPress, focusable }}
      >
        <K3VIcon
          icon={status ? FONT_ICON.RADIO_BUTTON_SELECTED : FONT_ICON.RADIO_BUTTON_UNSELECTED}
          size={22}
          color={status ? primaryColor : iconColor}
        />
      </K3VTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: 10,
    marginVertical: 5,
  },
  label: { fontSize: setFont(15), flexShrink: 1 },
});
