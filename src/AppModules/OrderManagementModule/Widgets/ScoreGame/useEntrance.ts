/*
 * Drives the entrance of the ball, title, texts and button from five animated values that live in
 * state. Each time the flag turns true, the effect sets them back to 0 and then either runs the
 * timeline or, under reduced motion, jumps to its end. The styles are built once as interpolations
 * over those same values, so the motion itself needs no re-render.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { nativeDriver } from '#/platform/ui/nativeDriver';
import { prefersReducedMotion } from '#/platform/ui/reducedMotion';

/** How many half-beats the button's pulse has. */
const BEATS = 6;

const startValues = () => ({
  rise: new Animated.Value(0),
  turn: new Animated.Value(0),
  title: new Animated.Value(0),
  texts: new Animated.Value(0),
  button: new Animated.Value(0),
});
type Values = ReturnType<typeof startValues>;

function entranceOf({ rise, turn, title, texts, button }: Values) {
  const to = (
    value: Animated.Value,
    duration: number,
    easing = Easing.inOut(Easing.ease),
    toValue = 1,
  ) => Animated.timing(value, { toValue, duration, easing, useNativeDriver: nativeDriver });
  // The ball takes the first 1000 ms. The sequence beside it waits 500 ms, so the title grows
  // until 1500, the texts fade in until 2300 and the button pulses until 6300.
  return Animated.parallel([
    to(rise, 1000, Easing.ease),
    to(turn, 1000, Easing.quad),
    Animated.delay(200),
    Animated.sequence([
      Animated.delay(500),
      to(title, 1000),
      to(texts, 800),
      to(button, 4000, undefined, BEATS),
    ]),
  ]);
}

/**
 * Puts the values where the timeline would leave them: at 1, except the button, which runs on to
 * BEATS.
 */
function showAtOnce({ button, ...others }: Values) {
  for (const value of Object.values(others)) value.setValue(1);
  button.setValue(BEATS);
}

/** Brings in the ball, then the title, the texts and the button; anew each time it is shown. */
export function useEntrance(isVisible: boolean) {
  const [values] = useState(startValues);
  useEffect(() => {
    if (!isVisible) return;
    for (const value of Object.values(values)) value.setValue(0);
    if (prefersReducedMotion()) {
      showAtOnce(values);
      return;
    }
    const entrance = entranceOf(values);
    entrance.start();
    // Hiding or unmounting halts a run midway; the next showing starts from 0 again.
    return () => entrance.stop();
  }, [isVisible, values]);

  const [styles] = useState(() => {
    const { rise, turn, title, texts, button } = values;
    const from = (value: Animated.Value, start: number | string, end: number | string) =>
      value.interpolate({ inputRange: [0, 1], outputRange: [start, end] as number[] });
    // The button is opaque from value 1 on, while its scale swings between 0.95 and 1 at each
    // whole number up to 6. BEATS and those stops have to agree.
    return {
      ball: {
        // On a layer of its own, or Chromium dims the page around it twice.
        backfaceVisibility: 'hidden' as const,
        opacity: turn,
        transform: [
          { translateY: from(rise, 150, 0) },
          { scale: from(rise, 0.2, 1.1) },
          { rotate: from(turn, '0deg', '360deg') },
        ],
      },
      title: { opacity: title, transform: [{ scale: title }] },
      texts: { opacity: texts },
      button: {
        opacity: button.interpolate({ inputRange: [0, 1, BEATS], outputRange: [0, 1, 1] }),
        transform: [
          {
            scale: button.interpolate({
              inputRange: [0, 1, 2, 3, 4, 5, 6],
              outputRange: [0.95, 1, 0.95, 1, 0.95, 1, 0.95],
            }),
          },
        ],
      },
    };
  });
  return styles;
}
