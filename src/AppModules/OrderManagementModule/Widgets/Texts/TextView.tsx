/*
 * Draws a text in a look that is configured from outside, with an optional icon in front. Defaults
 * fill in for a missing face, icon size and icon colour, and the configured styles are laid over
 * the built-in ones.
 */
import { View } from 'react-native';
import { FONT_FAMILY } from '#/K3VBaseModule/Constants/Constants';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import type { ConfiguredProps } from '../configuredProps';

/** All of it comes from the server. */
export type TextViewProps = Pick<
  ConfiguredProps,
  'text' | 'fontFamily' | 'icon' | 'iconColor' | 'iconSize' | 'customViewStyle' | 'customTextStyle'
>;

function faceOf(name: string) {
  // The name is matched in capitals, so "bold" and "Bold" both look for BOLD. A name that yields
  // no string gives undefined, which React Native skips in a style list, leaving the face set by
  // the earlier styles.
  const fontFamily = valueAt(FONT_FAMILY, [name.toUpperCase()]);
  return typeof fontFamily === 'string' ? { fontFamily } : undefined;
}

/** A line of text, with an icon before it if the server names one. */
export function TextView({
  text,
  fontFamily = 'medium',
  icon,
  iconColor,
  iconSize = 20,
  customViewStyle,
  customTextStyle,
}: TextViewProps) {
  const styles = useTextViewStyle();
  const { black } = useColors();
  // Later styles win: a face found by name overrides a fontFamily in customTextStyle. The row
  // layout is added only with an icon.
  return (
    <View style={[styles.box, icon && styles.row, customViewStyle]}>
      {icon && (
        <K3VIcon icon={icon} size={iconSize} color={iconColor ?? black} style={styles.icon} />
      )}
      <K3VText style={[styles.text, customTextStyle, faceOf(fontFamily)]}>{text}</K3VText>
    </View>
  );
}

/**
 * In a row, flexShrink lets a long text wrap beside the icon instead of running past the edge.
 */
const useTextViewStyle = makeStyles((colors) => ({
  box: { paddingVertical: 5, marginHorizontal: 10 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  icon: { marginRight: 7 },
  text: { ...typography('MEDIUM', 16), flexShrink: 1, color: colors.black },
}));
