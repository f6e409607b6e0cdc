import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
import { Animated, type ScrollViewInstance } from 'react-native';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { pageGeometry } from '#/platform/page/pageGeometry';
import { nativeDriver } from '#/platform/ui/nativeDriver';
import { prefersReducedMotion } from '#/platform/ui/reducedMotion';
import { toggleDriverTipIsMandotryAnimate } from '../../BasketCheckoutActions';

/** By which the page finds the section. */
export const TIPS_ELEMENT_ID = 'driver_tips';

const [SHAKES, SHAKE_MS, SIGNAL_MS] = [5, 500, 4000];
const inputRange = [0, 1, 2, 3, 4];

/** The checkout was refused for want of a tip: the section comes into view, shakes and says so. */
export function useMissingTip(scrollViewRef?: RefObject<ScrollViewInstance | null>) {
  const dispatch = useAppDispatch();
  const isSignalled = useAppSelector((state) => state.basketState.driverTipIsMandatoryAnimate);
  const [wasSignalled, setWasSignalled] = useState(false);
  const [isMissing, setMissing] = useState(false);
  if (isSignalled !== wasSignalled) {
    setWasSignalled(isSignalled);
    if (isSignalled) setMissing(true);
  }
  const [value] = useState(() => new Animated.Value(0));

  const show = useEffectEvent(() => {
    // More than there is: to the very top.
    pageGeometry.scrollTo(TIPS_ELEMENT_ID, Number.MAX_SAFE_INTEGER);
    scrollViewRef?.current?.scrollTo({ y: 0, animated: true });
    const shake = Animated.timing(value, {
      toValue: 4,
      duration: SHAKE_MS,
      useNativeDriver: nativeDriver,
    });
    if (!prefersReducedMotion()) Animated.loop(shake, { iterations: SHAKES }).start();
    // The signal ends even when the section has closed, or it would shake again at the next visit.
    setTimeout(() => dispatch(toggleDriverTipIsMandotryAnimate(false)), SIGNAL_MS);
  });
  useEffect(() => {
    if (isSignalled) show();
  }, [isSignalled]);

  return {
    isMissing,
    settle: () => setMissing(false),
    translateX: value.interpolate({ inputRange, outputRange: [0, -10, 0, 10, 0] }),
    opacity: value.interpolate({ inputRange, outputRange: [1, 0.5, 1, 0.5, 1] }),
  };
}
