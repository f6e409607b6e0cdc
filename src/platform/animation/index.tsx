import LottieView from 'lottie-react-native';
import { View } from 'react-native';
import type { AnimationProps } from './types';

/** Plays a vector animation as soon as it is shown. */
export function Animation({ source, loop = true, style, onEnd, ...rest }: AnimationProps) {
  const label = rest['aria-label'];
  return (
    <View style={style} aria-label={label} aria-hidden={!label} role={label ? 'img' : undefined}>
      <LottieView
        // The file's own fields are the player's business.
        source={source as never}
        autoPlay
        loop={loop}
        style={{ flex: 1 }}
        onAnimationFinish={(isCancelled) => !isCancelled && onEnd?.()}
      />
    </View>
  );
}
