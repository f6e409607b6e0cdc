import { type ComponentRef, useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { reportFailure } from '../../services/reportFailure';
import type { AnimationProps } from './types';
import { useStillPicture } from './useStillPicture';

// The light player runs no expressions, so a file from a server stays a picture.
const loadPlayer = () => import('lottie-web/build/player/lottie_light');

/** Plays a vector animation once its player has been fetched; a picture for who asked for less movement. */
export function Animation({
  source,
  loop = true,
  isPlaying,
  style,
  onEnd,
  ...rest
}: AnimationProps) {
  const box = useRef<ComponentRef<typeof View>>(null);
  const stillAt = useStillPicture({ loop, isPlaying, onEnd });
  const end = useEffectEvent(() => onEnd?.());

  useEffect(() => {
    const container = box.current as unknown as Element | null;
    let stop: (() => void) | undefined;
    let isGone = false;
    loadPlayer().then(({ default: player }) => {
      if (isGone || !container) return;
      // The player writes into what it plays.
      const animationData = structuredClone(source);
      const autoplay = stillAt === undefined;
      const animation = player.loadAnimation({ container, animationData, loop, autoplay });
      animation.addEventListener('complete', () => end());
      animation.addEventListener('DOMLoaded', () => {
        if (!autoplay) animation.goToAndStop(stillAt * (animation.totalFrames - 1), true);
      });
      stop = () => animation.destroy();
    }, reportFailure);
    return () => {
      isGone = true;
      stop?.();
    };
  }, [source, loop, stillAt]);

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
