import { type ComponentRef, useEffect, useRef } from 'react';
import { View } from 'react-native';
import { reportFailure } from '../reportFailure';
import type { AnimationProps } from './types';

// The light player runs no expressions, so a file from a server stays a picture.
const loadPlayer = () => import('lottie-web/build/player/lottie_light');

/** Plays a vector animation once its player has been fetched. */
export function Animation({ source, loop = true, style, onEnd, ...rest }: AnimationProps) {
  const box = useRef<ComponentRef<typeof View>>(null);
  const latestOnEnd = useRef(onEnd);
  useEffect(() => {
    latestOnEnd.current = onEnd;
  });

  useEffect(() => {
    const container = box.current as unknown as Element | null;
    let stop: (() => void) | undefined;
    let isGone = false;
    loadPlayer().then(({ default: player }) => {
      if (isGone || !container) return;
      // The player writes into what it plays.
      const animationData = structuredClone(source);
      const animation = player.loadAnimation({ container, animationData, loop, autoplay: true });
      animation.addEventListener('complete', () => latestOnEnd.current?.());
      stop = () => animation.destroy();
    }, reportFailure);
    return () => {
      isGone = true;
      stop?.();
    };
  }, [source, loop]);

  const label = rest['aria-label'];
  return (
    <View
      ref={box}
      style={style}
      aria-label={label}
      aria-hidden={!label}
      role={label ? 'img' : undefined}
    />
  );
}
