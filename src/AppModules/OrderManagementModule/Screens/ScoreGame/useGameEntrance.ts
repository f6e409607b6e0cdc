/*
 * Runs the opening animation of the game and tells when it is over. One animated value per piece
 * goes from 0 to 1, and styleOf derives the styles from these values once, so the pieces move
 * without new renders. The page stays locked until isOver turns true, either at the end of the
 * staggered run or at once when reduced motion is preferred.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { usePageLock } from '#/K3VBaseModule/UI/CustomUI/K3VModalWrapper/usePageLock';
import { browserPage } from '#/platform/page/browserPage';
import { nativeDriver } from '#/platform/ui/nativeDriver';
import { prefersReducedMotion } from '#/platform/ui/reducedMotion';

const APART_MS = 500;
/**
 * The order is that of appearance. Starting 500 ms apart, the panel runs from 0 to 1000 ms, the
 * ball from 500 to 1500, and the submit button last from 2000 to 3200.
 */
const NAMES = ['panel', 'ball', 'flags', 'versus', 'submit'] as const;
const DURATIONS = { panel: 1000, ball: 1000, flags: 1200, versus: 1200, submit: 1200 };

type Values = Readonly<Record<(typeof NAMES)[number], Animated.Value>>;

const startValues = (): Values => ({
  panel: new Animated.Value(0),
  ball: new Animated.Value(0),
  flags: new Animated.Value(0),
  versus: new Animated.Value(0),
  submit: new Animated.Value(0),
});

/** Fades in while it shrinks to its size. */
const animateElement = (value: Animated.Value, startScale = 10) => ({
  opacity: value,
  transform: [{ scale: value.interpolate({ inputRange: [0, 1], outputRange: [startScale, 1] }) }],
});

/**
 * The ball adds a full turn to the shared scaling. The flags start at twice their size instead of
 * ten times, and the button just fades in.
 */
const styleOf = ({ panel, ball, flags, versus, submit }: Values) => ({
  panel: animateElement(panel),
  ball: {
    opacity: ball,
    transform: [
      ...animateElement(ball).transform,
      { rotate: ball.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] }) },
    ],
  },
  flags: animateElement(flags, 2),
  versus: animateElement(versus),
  submit: { opacity: submit },
});

export type GameEntrance = ReturnType<typeof styleOf>;

/** Brings in the game, piece by piece. Nothing can be sent, and no page scrolls, until all is there. */
export function useGameEntrance() {
  const [values] = useState(startValues);
  const [styles] = useState(() => styleOf(values));
  const [isOver, setIsOver] = useState(false);
  usePageLock(!isOver);

  useEffect(() => {
    browserPage.scrollToTop();
    if (prefersReducedMotion()) {
      for (const name of NAMES) values[name].setValue(1);
      setIsOver(true);
      return;
    }
    const entrance = Animated.stagger(
      APART_MS,
      NAMES.map((name) =>
        Animated.timing(values[name], {
          toValue: 1,
          duration: DURATIONS[name],
          easing: Easing.poly(6),
          useNativeDriver: nativeDriver,
        }),
      ),
    );
    // Stopping on unmount also calls back, but with finished false, so no state is set then.
    entrance.start(({ finished }) => finished && setIsOver(true));
    return () => entrance.stop();
  }, [values]);
  return { isOver, styles };
}
