import { Animated } from 'react-native';
import { nativeDriver } from '#/platform/ui/nativeDriver';
import { prefersReducedMotion } from '#/platform/ui/reducedMotion';

/** How far the list is scrolled; the header and the status bar's cover follow it. */
export const scroll_y = new Animated.Value(0);

/** Goes from 0 to 1 and never back: the banner slides in once in a run of the app. */
export const bannerSlide = new Animated.Value(0);

export function resetListMotion() {
  scroll_y.setValue(0);
  const arrive = () => bannerSlide.setValue(1);
  if (prefersReducedMotion()) return arrive();
  const slide = { toValue: 1, duration: 500, delay: 800, useNativeDriver: nativeDriver };
  Animated.timing(bannerSlide, slide).start(arrive);
}
