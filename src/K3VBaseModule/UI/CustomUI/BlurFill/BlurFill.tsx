import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface BlurFillProps {
  readonly blurColor?: string;
  readonly onPress?: () => void;
  readonly children?: ReactNode;
}

/**
 * The dimmed area behind a dialog or sheet. It is no button: the focus passes over it, as keyboard
 * and screen reader close the dialog itself.
 */
export const BlurFill = ({ blurColor, onPress, children }: BlurFillProps) => (
  <View
    style={[styles.fill, { backgroundColor: blurColor }]}
    onStartShouldSetResponder={() => true}
    onResponderRelease={() => onPress?.()}
  >
    {children}
  </View>
);

const styles = StyleSheet.create({
  fill: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
