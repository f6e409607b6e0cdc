import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Keyboard, type KeyboardEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COOKIE_ROOM } from '#/K3VBaseModule/UI/Theme/fixedToWindow';
import { glide } from '#/K3VBaseModule/UI/Theme/reducedMotion';
import { isIOS } from '#/K3VBaseModule/Utils/Platform';

interface KeyboardStickyProps {
  readonly isEnabled: boolean;
  /** Stops at the lower edge of what scrolls around it; only browsers know it. */
  readonly staysInView?: boolean;
  readonly children?: ReactNode;
}

const sticky = { position: 'sticky', bottom: COOKIE_ROOM } as object;

/** Rises with the on-screen keyboard, so that what stands at the bottom stays in view. */
export function KeyboardSticky({ isEnabled, staysInView = false, children }: KeyboardStickyProps) {
  const { bottom } = useSafeAreaInsets();
  const [rise] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isEnabled) return;
    const moveTo = (toValue: number, duration = 150) => glide(rise, toValue, duration).start();
    // Only iOS tells before the keyboard moves.
    const [shows, hides] = isIOS()
      ? (['keyboardWillShow', 'keyboardWillHide'] as const)
      : (['keyboardDidShow', 'keyboardDidHide'] as const);
    const listeners = [
      Keyboard.addListener(shows, ({ endCoordinates, duration }: KeyboardEvent) =>
        moveTo(Math.min(0, bottom - endCoordinates.height), duration),
      ),
      Keyboard.addListener(hides, () => moveTo(0)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
      rise.setValue(0);
    };
  }, [isEnabled, bottom, rise]);
  return (
    <Animated.View style={[{ transform: [{ translateY: rise }] }, staysInView && sticky]}>
      {children}
    </Animated.View>
  );
}
