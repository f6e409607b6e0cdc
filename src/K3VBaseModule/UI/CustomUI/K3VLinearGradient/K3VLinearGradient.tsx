import { View, type ViewProps } from 'react-native';
import type { TestIdProps } from '#/K3VBaseModule/UI/Theme/KitProps';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';

interface Point {
  readonly x: number;
  readonly y: number;
}

interface K3VLinearGradientProps extends Omit<ViewProps, 'id'>, TestIdProps {
  readonly colors: readonly string[];
  /** From and to, each as shares of width and height; top to bottom by default. */
  readonly start?: Point;
  readonly end?: Point;
}

export function K3VLinearGradient({
  screenName,
  id,
  webID,
  colors,
  start = { x: 0.5, y: 0 },
  end = { x: 0.5, y: 1 },
  style,
  ...rest
}: K3VLinearGradientProps) {
  const degrees = (Math.atan2(end.x - start.x, start.y - end.y) * 180) / Math.PI;
  const backgroundImage = `linear-gradient(${Math.round(degrees)}deg, ${colors.join(', ')})`;
  return (
    <View {...setTestId(screenName, id, webID)} {...rest} style={[{ backgroundImage }, style]} />
  );
}
