/*
 * Draws a pressable box with a centred title of at most two lines, laying the caller's styles over
 * its own.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';

interface BarButtonProps {
  readonly screenName: string;
  readonly id: string;
  /**
   * Names the text inside for `K3VText`, while `id` goes to the touchable along with `screenName`
   * and `onPress`.
   */
  readonly textId?: string;
  readonly title: string;
  readonly style: StyleProp<ViewStyle>;
  readonly textStyle: StyleProp<TextStyle>;
  /**
   * Goes to the touchable and also dims the button; left out, it does neither.
   */
  readonly disabled?: boolean;
  readonly onPress: () => void;
}

/** One of several buttons that share a row. */
export function BarButton({ textId, title, textStyle, style, disabled, ...press }: BarButtonProps) {
  const styles = useStyles();
  return (
    <K3VTouchableOpacity
      {...press}
      disabled={disabled}
      style={[styles.button, style, disabled && styles.off]}
    >
      <K3VText
        screenName={press.screenName}
        id={textId}
        numberOfLines={2}
        style={[styles.text, textStyle]}
      >
        {title}
      </K3VText>
    </K3VTouchableOpacity>
  );
}

/**
 * `off` stands last in the button's style list, so its opacity wins over one that the caller's
 * style may set.
 */
const useStyles = makeStyles(() => ({
  button: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 6 },
  text: { textAlign: 'center' },
  off: { opacity: 0.5 },
}));
