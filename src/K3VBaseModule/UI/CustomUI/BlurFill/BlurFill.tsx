import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

interface BlurFillProps {
  readonly blurColor?: string;
  readonly onPress?: () => void;
  readonly children?: ReactNode;
}

/** The dimmed area behind a sheet. Keyboard and screen reader close the sheet itself. */
export const BlurFill = ({ blurColor, onPress, children }: BlurFillProps) => (
  <Pressable style={StyleSheet.absoluteFill} focusable={false} tabIndex={-1} onPress={onPress}>
    <View style={[styles.fill, { backgroundColor: blurColor }]}>{children}</View>
  </Pressable>
);

const styles = StyleSheet.create({
  fill: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
