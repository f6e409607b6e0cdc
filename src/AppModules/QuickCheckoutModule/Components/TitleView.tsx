/*
 * Draws a card's title beside a small bar, marked as a level 2 heading for screen readers.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { useCheckoutComponentStyle } from '../Styles/CheckoutComponentStyle';

interface TitleViewProps {
  readonly title: string;
  /**
   * Comes last in the style array, so it wins over the default row style. It affects the row only,
   * not the bar or the text.
   */
  readonly customViewStyle?: StyleProp<ViewStyle>;
}

/** The heading of a card in basket and checkout. */
export function TitleView({ title, customViewStyle }: TitleViewProps) {
  const styles = useCheckoutComponentStyle();
  return (
    <View style={[styles.scheduleTitleView, customViewStyle]}>
      <K3VView webID="left_bar" style={styles.highlighterIcon} />
      <K3VText
        screenName="checkout"
        id="schedule_header"
        role="heading"
        aria-level={2}
        style={styles.title}
      >
        {title}
      </K3VText>
    </View>
  );
}
