import { useState } from 'react';
import { Animated } from 'react-native';
import { useSteady } from '#/K3VBaseModule/Utils/useSteady';
import { animateAddons } from '../../Utils/AddOns/addOnLooks';

/** Points at the group that keeps the dish out of the basket. */
export function useGroupWarning() {
  const [isShown, setIsShown] = useState(false);
  const [isBlinking, setIsBlinking] = useState(false);
  const [pointer, setPointer] = useState<{ readonly index: number }>();
  const [wave] = useState(() => new Animated.Value(0));
  return {
    isShown,
    isBlinking,
    wave,
    pointer,
    show: useSteady((index: number) => {
      setPointer({ index });
      setIsShown(true);
      setIsBlinking(true);
      animateAddons(wave).start();
    }),
    hide: useSteady(() => setIsShown(false)),
    endBlink: useSteady(() => {
      setIsBlinking(false);
      wave.stopAnimation();
      wave.setValue(0);
    }),
  };
}

export type GroupWarning = ReturnType<typeof useGroupWarning>;
