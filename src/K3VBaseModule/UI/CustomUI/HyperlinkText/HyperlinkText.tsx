/*
 * Draws a short text as a link that can be pressed. The label and its style go to the text, while
 * the press handler and the test ids pass on to the touchable around it.
 */
import { Text, type TextProps } from 'react-native';
import type { TestIdProps } from '#/K3VBaseModule/UI/Theme/KitProps';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { K3VTouchableOpacity } from '../K3VTouchableOpacity/K3VTouchableOpacity';

interface HyperlinkTextProps extends TestIdProps {
  readonly name?: string;
  readonly onPress?: () => void;
  /**
   * Laid over the link's own colour and font, so it can replace either.
   */
  readonly style?: TextProps['style'];
}

const useStyles = makeStyles((colors) => ({
  link: { color: colors.blue, ...typography('REGULAR', 14) },
}));

/** A label that opens something when pressed. */
export function HyperlinkText({ name, style, ...touchable }: HyperlinkTextProps) {
  const styles = useStyles();
  return (
    <K3VTouchableOpacity role="link" hitSlop={14} {...touchable}>
      <Text style={[styles.link, style]}>{name}</Text>
    </K3VTouchableOpacity>
  );
}
