import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { K3VLinearGradient } from '#/K3VBaseModule/UI/CustomUI/K3VLinearGradient/K3VLinearGradient';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';

const BOGOFGradient = { start: { x: 1.2, y: 0 }, end: { x: 0.75, y: 0 } };

interface OfferFadeProps {
  readonly webID?: string;
  readonly style?: StyleProp<ViewStyle>;
  readonly children: ReactNode;
}

/** The green ground of the labels of offers and deals; pale in both themes. */
export function OfferFade(props: OfferFadeProps) {
  const { antiFlashWhite, greenShade } = useColors();
  return <K3VLinearGradient {...BOGOFGradient} colors={[antiFlashWhite, greenShade]} {...props} />;
}
