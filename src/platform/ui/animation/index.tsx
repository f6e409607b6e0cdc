import LottieView from 'lottie-react-native';
import { View } from 'react-native';
import type { AnimationProps } from './types';
import { useStillPicture } from './useStillPicture';

/** Plays a vector animation as soon as it is shown; a picture for who asked for less movement. */
export function Animation({
  source,
  loop = true,
  isPlaying,
  style,
  onEnd,
  ...rest
}: AnimationProps) {
  const stillAt = useStillPicture({ loop, isPlaying, onEnd });
  const label = rest['aria-label'];
  return (
    <View style={style} aria-label={label} aria-hidden={!label} role={label ? 'img' : undefined}>
      <LottieView
        // The file's own fields are the player's business.
        source={source as never}
        autoPlay={stillAt === undefined}
        progress={stillAt}
        loop={loop}
        style={{ flex: 1 }}
        onAnimationFinish={(isCancelled) => !isCancelled && onEnd?.()}
      />
    </View>
  );
}
