import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface CardViewProps {
  readonly cardStyle: StyleProp<ViewStyle>;
  readonly children?: ReactNode;
}

/** Gives its content the look of a card. */
export const CardView = ({ cardStyle, children }: CardViewProps) => (
  <View style={cardStyle}>{children}</View>
);
