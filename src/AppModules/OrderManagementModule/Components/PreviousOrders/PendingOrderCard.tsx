/*
 * Frames an order under way in a green-bordered card with the takeaway's name, the caller's
 * content below it and a faint coloured glow behind both. The glow is a gradient layer that fades
 * in once, when the card mounts, and takes no presses.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Card } from '#/K3VBaseModule/UI/CustomUI/Card/Card';
import { Heading } from '#/K3VBaseModule/UI/CustomUI/Heading/Heading';
import { K3VLinearGradient } from '#/K3VBaseModule/UI/CustomUI/K3VLinearGradient/K3VLinearGradient';
import type { SchemeColorName } from '#/K3VBaseModule/UI/Theme/CustomerAppTheme';
import { useSchemeColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { nativeDriver } from '#/platform/ui/nativeDriver';

interface PendingOrderCardProps {
  readonly storeName?: string;
  readonly gradientColor?: SchemeColorName;
  readonly style?: StyleProp<ViewStyle>;
  readonly children?: ReactNode;
}

const FADE_MS = 1000;
/**
 * Where the fade ends, so the gradient stays at a tenth of its strength behind the text.
 */
const SHOWN_OPACITY = 0.1;
// At 150 degrees.
const START = { x: 0, y: 0 };
/**
 * The direction as a step of length 1: x is sin 150° = 0.5 and y, which grows downwards, is -cos
 * 150° = 0.866.
 */
const END = { x: 0.5, y: 0.866 };

function Glow({ color = 'transparent' }: { readonly color?: string }) {
  // The initialiser runs once, so redraws keep the same value and the fade doesn't start over.
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(opacity, {
      toValue: SHOWN_OPACITY,
      duration: FADE_MS,
      useNativeDriver: nativeDriver,
    }).start();
  }, [opacity]);
  return (
    <Animated.View style={[styles.glow, { opacity }]} pointerEvents="none">
      <K3VLinearGradient
        colors={[`${color} 0%`, 'transparent 50%', 'transparent 100%']}
        start={START}
        end={END}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  );
}

/** The frame of an order that is under way. */
export function PendingOrderCard({
  storeName = '',
  gradientColor = 'green',
  style,
  children,
}: PendingOrderCardProps) {
  const colors = useSchemeColors();
  // Glow comes first among the children, so the name and the content are drawn over it.
  return (
    <Card
      bordered
      headerBorder
      elevation="sm"
      borderColor="green"
      shadowColor="green"
      p="none"
      style={style}
    >
      <View style={styles.content}>
        <Glow color={colors[gradientColor]} />
        <Heading level={3} size="subtitle2" spacing="sm" numberOfLines={1}>
          {storeName}
        </Heading>
        {children}
      </View>
    </Card>
  );
}

/**
 * The glow reaches 8 past the content on each side, and overflow hidden cuts it off there.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: 16, overflow: 'hidden' },
  glow: { position: 'absolute', top: -8, left: -8, right: -8, bottom: -8 },
});
