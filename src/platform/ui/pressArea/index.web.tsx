import { type PressableProps, View } from 'react-native';

/** A browser knows no `hitSlop`: an unseen child that reaches beyond the control takes its place. */
export function PressArea({ size }: { size: PressableProps['hitSlop'] }) {
  if (!size) return null;
  const edges =
    typeof size === 'number' ? { top: size, left: size, right: size, bottom: size } : size;
  const { top = 0, left = 0, right = 0, bottom = 0 } = edges;
  return (
    <View
      style={{ position: 'absolute', top: -top, left: -left, right: -right, bottom: -bottom }}
    />
  );
}
