/*
 * Shows the planned time of an order as one line of text, or nothing at all when usePlannedText
 * gives an empty text.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import type { TimedOrder } from '../Utils/plannedText';
import { usePlannedText } from '../Utils/usePlannedText';

interface PlannedTimeProps {
  readonly order: TimedOrder;
  readonly style?: StyleProp<TextStyle>;
}

/** For when an order for later is planned. */
export function PlannedTime({ order, style }: PlannedTimeProps) {
  const styles = useStyles();
  const text = usePlannedText(order);
  // Returning null also drops any margin in the caller's style, so no gap stays behind. That style
  // comes last and overrides the default.
  return text === '' ? null : <K3VText style={[styles.text, style]}>{text}</K3VText>;
}

const useStyles = makeStyles((colors) => ({
  text: { ...typography('MEDIUM', 13, 18), color: colors.textMain },
}));
