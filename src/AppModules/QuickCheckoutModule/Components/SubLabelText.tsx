/*
 * Draws the line of text that tells the order time, either in one piece or cut at the comma into
 * two lines, each of them a SubLabelText with the same look.
 */
import { type StyleProp, type TextStyle, View } from 'react-native';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { useCheckoutComponentStyle } from '../Styles/CheckoutComponentStyle';

export interface SubLabelProps {
  readonly text: string;
  readonly isFromMenuScreen: boolean;
  readonly customTextStyle?: StyleProp<TextStyle>;
  /** 0 is no limit. */
  readonly numberOfLines?: number;
}

export function SubLabelText({
  text,
  isFromMenuScreen,
  customTextStyle,
  numberOfLines = 0,
}: SubLabelProps) {
  const styles = useCheckoutComponentStyle();
  return (
    <K3VText
      webID="ready_time"
      numberOfLines={numberOfLines}
      style={[styles.readyTimeTxt, isFromMenuScreen && styles.immdiateTextStyle, customTextStyle]}
    >
      {text}
    </K3VText>
  );
}

/** The day above the time, where there is no room for both in a row. */
export function CustomSubLabelText({ text, ...rest }: SubLabelProps) {
  const styles = useCheckoutComponentStyle();
  // "Tomorrow, 06:30 PM" gives "Tomorrow," above "06:30 PM"; the trim drops the space after the
  // comma. "As soon as possible" has no comma, so time is undefined and one line remains. Parts
  // after a second comma aren't shown.
  const [day = '', time] = text.split(',');
  return (
    <View style={[styles.twoLines, time === undefined && styles.oneLine]}>
      <SubLabelText {...rest} text={time === undefined ? day : `${day},`} />
      {time !== undefined && <SubLabelText {...rest} text={time.trim()} />}
    </View>
  );
}
