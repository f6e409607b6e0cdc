/*
 * Draws the ring of a radio and, when checked, its dot, both in one colour. It is hidden from
 * assistive technology, so the control around it has to carry the role and the checked state.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import type { TestIdProps } from '#/K3VBaseModule/UI/Theme/KitProps';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { K3VView } from '../K3VView/K3VView';

interface RadioMarkProps extends TestIdProps {
  readonly isChecked: boolean;
  readonly isGreyed?: boolean;
  readonly style?: StyleProp<ViewStyle>;
}

/** A ring with a dot. The row around it is what is pressed and read out. */
export function RadioMark({
  isChecked,
  isGreyed = false,
  style,
  screenName,
  id,
  webID,
}: RadioMarkProps) {
  const { primaryColor, iconColor, borderColor } = useColors();
  // Grey comes before the checked colour, so a greyed mark keeps its dot but loses the primary
  // colour.
  const color = isGreyed ? borderColor : isChecked ? primaryColor : iconColor;
  // `style` comes last on the ring: a `borderColor` given there recolours the ring, not the dot.
  return (
    <View
      {...setTestId(screenName, id, webID)}
      aria-hidden
      style={[styles.ring, { borderColor: color }, style]}
    >
      {isChecked && (
        <K3VView webID="radio_active" style={[styles.dot, { backgroundColor: color }]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: {
    ...circle(20),
    borderWidth: 1,
    marginHorizontal: 8,
  },
  dot: { width: 11, height: 11, borderRadius: 6 },
});
