import { ActivityIndicator, type ActivityIndicatorProps, View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';

interface SpinnerProps extends Pick<ActivityIndicatorProps, 'size' | 'style'> {
  /** The brand's when left out. */
  readonly color?: string;
}

/** Turns while something is awaited. Its frame bears the name: the system's own takes none. */
export function Spinner({ size, color, style }: SpinnerProps) {
  const texts = useTexts();
  const { primaryColor } = useColors();
  return (
    <View accessible role="progressbar" aria-label={texts.LOADING} style={style}>
      <ActivityIndicator size={size} color={color ?? primaryColor} aria-hidden />
    </View>
  );
}
