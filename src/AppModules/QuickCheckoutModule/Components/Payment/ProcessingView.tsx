/*
 * Shows a status box with the processing text and an animation beside it. It doesn't watch the
 * payment itself, so the caller decides when it appears and goes.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import processing from '#/K3VBaseModule/Images/Animations/processing.json';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { Animation } from '#/platform/ui/animation';
import { VIEW_ID } from '../../QuickCheckoutViewIds';
import { usePaymentCardStyle } from './paymentCardStyle';

interface ProcessingViewProps {
  readonly screenName?: string;
  /** Of its text. */
  readonly id?: string;
  /**
   * Applied after the standard style, so a caller can override single values, such as the height
   * of 52, and keep the rest.
   */
  readonly style?: StyleProp<ViewStyle>;
  readonly textStyle?: StyleProp<TextStyle>;
}

/** Takes a pay button's place while the order is being paid. */
export function ProcessingView({
  screenName,
  id = VIEW_ID.PROCESSING_TEXT,
  style,
  textStyle,
}: ProcessingViewProps) {
  const styles = usePaymentCardStyle();
  const texts = useTexts();
  // The status role marks the box as a live message for assistive technology, which can read it
  // without the focus moving there.
  return (
    <View role="status" style={[styles.processing, style]}>
      <K3VText screenName={screenName} id={id} style={[styles.processingText, textStyle]}>
        {texts.PROCESSING}
      </K3VText>
      <Animation source={processing} style={styles.processingDots} />
    </View>
  );
}
