/*
 * Plays an animation over the host's area while isPlaying is set, and reports its end through
 * onEnd. Loading and playing are independent: the effect asks for the data after mounting, and
 * drawing waits until both the data and isPlaying are there. The host owns isPlaying and has to
 * clear it in onEnd, or the finished animation stays mounted.
 */
import { useEffect, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ANIMATION_CONSTANTS } from '#/K3VBaseModule/Constants/Constants';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { afterFrame } from '#/K3VBaseModule/Utils/afterFrame';
import { fetchAnimationData } from '#/K3VBaseModule/Utils/DeviceActions';
import { isValidObject } from '#/K3VBaseModule/Utils/Guards';
import { Animation } from '#/platform/ui/animation';

interface ConfettiProps {
  readonly isPlaying: boolean;
  readonly onEnd: () => void;
  /** Where it falls. */
  readonly style: StyleProp<ViewStyle>;
}

/** Falls once over what was won. It is fetched ahead; where that fails, none falls. */
export function Confetti({ isPlaying, onEnd, style }: ConfettiProps) {
  const { getState } = useAppStore();
  const [animation, setAnimation] = useState<object | null>(null);
  useEffect(() => {
    // The store is read inside the callback, without a subscription, so later changes to it cause
    // no render here.
    return afterFrame(() => {
      const own = selectS3Response(getState())?.animation_data;
      const addresses = isValidObject(own) ? own : null;
      void fetchAnimationData(ANIMATION_CONSTANTS.CONFETTI, addresses, setAnimation);
    });
  }, [getState]);

  if (!isPlaying || !animation) return null;
  return (
    <View style={style}>
      <Animation source={animation} loop={false} style={{ flex: 1 }} onEnd={onEnd} />
    </View>
  );
}
