import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { ANIMATION_CONSTANTS } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { fetchAnimationData } from '#/K3VBaseModule/Utils/DeviceActions';
import { isValidObject } from '#/K3VBaseModule/Utils/Guards';
import { Animation } from '#/platform/ui/animation';
import { selectBasketViewResponse } from '../../BasketSelectors';
import { useBasketScreenStyle } from './basketScreenStyle';

/** Celebrates each coupon that the basket takes. */
export function CouponConfetti() {
  const styles = useBasketScreenStyle();
  const { getState } = useAppStore();
  const [animation, setAnimation] = useState<object | null>(null);
  const [isPlaying, setPlaying] = useState(false);
  useEffect(() => {
    const own = selectS3Response(getState())?.animation_data;
    const addresses = isValidObject(own) ? own : null;
    void fetchAnimationData(ANIMATION_CONSTANTS.CONFETTI, addresses, setAnimation);
  }, [getState]);

  const label = useAppSelector((state) => selectBasketViewResponse(state)?.coupon?.label);
  const lastLabel = useRef(label);
  useEffect(() => {
    if (label && label !== lastLabel.current) {
      showInfoMessage(LOCALIZATION_STRINGS.COUPON_APPLIED);
      setPlaying(true);
    }
    lastLabel.current = label;
  }, [label]);

  if (!isPlaying || !animation) return null;
  return (
    <View style={styles.confetti}>
      <Animation
        source={animation}
        loop={false}
        style={styles.animation}
        onEnd={() => setPlaying(false)}
      />
    </View>
  );
}
