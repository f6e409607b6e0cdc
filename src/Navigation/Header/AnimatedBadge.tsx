/*
 * Draws a label whose size is driven by an animation. The store decides when: lists present and no
 * search running start the effect, and when either condition ends, the pulse stops and the label
 * returns to its own size.
 */
import { useEffect, useState } from 'react';
import {
  Animated,
  Easing,
  type StyleProp,
  Text,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { selectTop10List } from '#/AppModules/Top10Module/Top10Selectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { nativeDriver } from '#/platform/ui/nativeDriver';
import { prefersReducedMotion } from '#/platform/ui/reducedMotion';
import { selectIsSearching } from '#/YumviaApp/TakeawayListModule/TakeawayListSelectors';

interface AnimatedBadgeProps {
  readonly text: string;
  readonly styles: {
    readonly badge: StyleProp<ViewStyle>;
    readonly badgeText: StyleProp<TextStyle>;
  };
}

const move = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, {
    toValue,
    duration,
    easing: Easing.inOut(Easing.ease),
    useNativeDriver: nativeDriver,
  });

/** A small label that pulses twice when the top-10 lists have arrived. */
export function AnimatedBadge({ text, styles }: AnimatedBadgeProps) {
  // Made once by the initialiser and kept, so a redraw doesn't break off a running pulse.
  const [scale] = useState(() => new Animated.Value(1));
  const hasLists = useAppSelector((state) => Boolean(selectTop10List(state)?.length));
  const isFetching = useAppSelector(selectIsSearching);
  const isPulsing = hasLists && !isFetching;

  useEffect(() => {
    if (!isPulsing || prefersReducedMotion()) return;
    const pulse = Animated.sequence([move(scale, 1.2, 100), move(scale, 1, 1000)]);
    // One pulse takes 100 ms up to 1.2 and 1000 ms back to 1, so the two last about 2.2 s.
    const run = Animated.loop(pulse, { iterations: 2 });
    run.start();
    return () => {
      // A stopped animation leaves scale where it was, say at 1.1, so it is then set back by hand.
      run.stop();
      scale.setValue(1);
    };
  }, [isPulsing, scale]);

  return (
    <Animated.View style={[styles.badge, { transform: [{ scale }] }]}>
      <Text style={styles.badgeText}>{text.toUpperCase()}</Text>
    </Animated.View>
  );
}
