import {
  CardStyleInterpolators,
  createStackNavigator,
  HeaderStyleInterpolators,
  type StackCardInterpolationProps,
  type StackNavigationOptions,
  TransitionPresets,
  TransitionSpecs,
} from '@react-navigation/stack';
import type { StackScreenOptions } from './types';

export const RootNavigator = createStackNavigator();

const slideUp = ({ current, layouts }: StackCardInterpolationProps) => {
  const fromBottom = { inputRange: [0, 1], outputRange: [layouts.screen.height, 0] };
  const dimming = { inputRange: [0, 1], outputRange: [0, 0.5] };
  return {
    cardStyle: { transform: [{ translateY: current.progress.interpolate(fromBottom) }] },
    overlayStyle: { opacity: current.progress.interpolate(dimming) },
  };
};

const TRANSITIONS: Record<
  NonNullable<StackScreenOptions['transition']>,
  Partial<StackNavigationOptions>
> = {
  none: { animation: 'none' },
  slideUp: {
    gestureDirection: 'horizontal',
    transitionSpec: {
      open: TransitionSpecs.TransitionIOSSpec,
      close: TransitionSpecs.TransitionIOSSpec,
    },
    headerStyleInterpolator: HeaderStyleInterpolators.forFade,
    cardStyleInterpolator: slideUp,
    cardOverlayEnabled: true,
  },
  fadeFromCentre: { cardStyleInterpolator: CardStyleInterpolators.forFadeFromCenter },
  sheet: TransitionPresets.ModalPresentationIOS,
};

export function stackOptions({
  isOverlay,
  backdrop,
  transition,
  ...options
}: StackScreenOptions): StackNavigationOptions {
  return {
    ...(isOverlay && { presentation: 'transparentModal', detachPreviousScreen: false }),
    ...(transition && TRANSITIONS[transition]),
    ...(backdrop && { cardStyle: { backgroundColor: backdrop } }),
    ...options,
  };
}
