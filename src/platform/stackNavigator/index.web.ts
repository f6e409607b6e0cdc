import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { StackScreenOptions } from './types';

// The phones' stack would bring the gesture handler, which weighs more than the first screen.
export const RootNavigator = createNativeStackNavigator();

export function stackOptions({
  isOverlay,
  backdrop,
  transition,
  ...options
}: StackScreenOptions): NativeStackNavigationOptions {
  return {
    ...(isOverlay && { presentation: 'transparentModal' }),
    ...(backdrop && { contentStyle: { backgroundColor: backdrop } }),
    ...(transition === 'none' && { animation: 'none' }),
    ...options,
  };
}
