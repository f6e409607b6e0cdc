import { useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import type { TestIdProps } from '#/K3VBaseModule/UI/Theme/KitProps';
import { spring } from '#/K3VBaseModule/UI/Theme/reducedMotion';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { FONT_ICON } from '../Icons/IconNames';
import { K3VIcon } from '../Icons/K3VIcon';

interface K3VFavouriteIconProps extends Omit<TestIdProps, 'webID'> {
  readonly isFavorite: boolean;
  readonly size: number;
  readonly style?: StyleProp<TextStyle>;
}

/** A heart that springs between outline and filled. */
export function K3VFavouriteIcon({ isFavorite, ...icon }: K3VFavouriteIconProps) {
  const colors = useColors();
  const target = isFavorite ? 1 : 0;
  const [favourite] = useState(() => new Animated.Value(target));
  useEffect(() => {
    spring(favourite, target).start();
  }, [favourite, target]);

  const outline = favourite.interpolate({
    inputRange: [0, 1],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  });
  return (
    <View style={{ width: icon.size, height: icon.size }}>
      <Animated.View style={{ transform: [{ scale: outline }] }}>
        <K3VIcon {...icon} icon={FONT_ICON.HEART_STROKE} color={colors.textMain} />
      </Animated.View>
      <Animated.View
        style={[StyleSheet.absoluteFill, { opacity: favourite, transform: [{ scale: favourite }] }]}
      >
        <K3VIcon {...icon} icon={FONT_ICON.HEART_FILL} color={colors.red} />
      </Animated.View>
    </View>
  );
}
