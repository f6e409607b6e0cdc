/*
 * Sets the screen's title on one line as a first-level heading. It has no font size of its own:
 * both users of it in the bar pass one in `style`, which is laid over the standard look.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { K3VText } from '../K3VText/K3VText';

interface BarTitleProps {
  readonly screenName: string;
  readonly id: string;
  readonly style: StyleProp<TextStyle>;
  readonly children: string;
}

const useStyles = makeStyles((colors) => ({
  title: { marginLeft: 8, ...typography('SEMI_BOLD'), color: colors.textMain },
}));

/** The heading of the screen. */
export function BarTitle({ style, ...text }: BarTitleProps) {
  const styles = useStyles();
  return (
    <K3VText
      role="heading"
      aria-level={1}
      numberOfLines={1}
      style={[styles.title, style]}
      {...text}
    />
  );
}
