/*
 * Lays its children over a picture drawn in the primary colour. The picture fills the frame
 * without taking up room, so the children and the passed style set the size.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { TestIdProps } from '#/K3VBaseModule/UI/Theme/KitProps';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { Vector } from '#/platform/ui/vector';
import { loyaltyBanner } from '../Images/loyaltyPictures';

interface LoyaltyBannerProps extends TestIdProps {
  readonly style?: StyleProp<ViewStyle>;
  /** Not where something else stands at its right. */
  readonly hasCoins?: boolean;
  readonly children?: ReactNode;
}

/** Figures over the scheme's picture. */
export function LoyaltyBanner({
  screenName,
  id,
  style,
  hasCoins = true,
  children,
}: LoyaltyBannerProps) {
  const { primaryColor } = useColors();
  // The picture comes first so that the children are painted over it.
  return (
    <View {...setTestId(screenName, id)} style={[styles.frame, style]}>
      <View style={StyleSheet.absoluteFill}>
        <Vector svg={loyaltyBanner(primaryColor, hasCoins)} width="100%" height="100%" />
      </View>
      {children}
    </View>
  );
}

/**
 * Cuts the picture at the frame's edge, including any rounded corners that `style` brings.
 */
const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
