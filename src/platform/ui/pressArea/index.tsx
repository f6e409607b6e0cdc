import type { PressableProps } from 'react-native';

/** Phones know `hitSlop` themselves. */
export const PressArea = (_props: { size: PressableProps['hitSlop'] }) => null;
