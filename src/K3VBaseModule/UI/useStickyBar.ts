import { useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

const SHOWS_ABOVE = 50;
const FADE = 20;

/**
 * A bar that stays in sight once its list has been scrolled. It shows above one offset and goes at the
 * very top; in between it stays as it is. It fades in where the head of the list, `headHeight`, ends.
 */
export function useStickyBar(headHeight: number) {
  const [offset] = useState(() => new Animated.Value(0));
  const [isShown, setIsShown] = useState(false);
  const end = headHeight || SHOWS_ABOVE;

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { y } = nativeEvent.contentOffset;
    if (y > SHOWS_ABOVE) setIsShown(true);
    else if (y === 0) setIsShown(false);
  }

  return {
    offset,
    isShown,
    onScroll,
    hide: () => setIsShown(false),
    opacity: offset.interpolate({
      inputRange: [0, end, end + FADE],
      outputRange: [0, 0, 1],
      extrapolate: 'clamp',
    }),
  };
}
