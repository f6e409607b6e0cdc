import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { glide } from './reducedMotion';

/** A value that goes from one end to the other once it is wanted. */
export function useGlideIn(from: number, to: number, duration: number, isWanted = true) {
  const [value] = useState(() => new Animated.Value(from));
  useEffect(() => {
    if (isWanted) glide(value, to, duration).start();
  }, [value, isWanted, to, duration]);
  return value;
}
