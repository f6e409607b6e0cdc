/*
 * Plays confetti and shows a message when the coupon label in the basket response changes to a new
 * one.
 */
import { useEffect, useRef, useState } from 'react';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { selectBasketViewResponse } from '../../BasketSelectors';
import { Confetti } from '../../Components/Confetti/Confetti';
import { useBasketScreenStyle } from './basketScreenStyle';

/** Celebrates each coupon that the basket takes. */
export function CouponConfetti() {
  const { confetti } = useBasketScreenStyle();
  const [isPlaying, setPlaying] = useState(false);
  const label = useAppSelector((state) => selectBasketViewResponse(state)?.coupon?.label);
  // Starts with the label present at mount, so that one is not celebrated. Removing a coupon
  // clears the ref through the effect, so applying the same coupon again plays once more.
  const lastLabel = useRef(label);
  useEffect(() => {
    if (label && label !== lastLabel.current) {
      showInfoMessage(LOCALIZATION_STRINGS.COUPON_APPLIED);
      setPlaying(true);
    }
    lastLabel.current = label;
  }, [label]);
  return <Confetti isPlaying={isPlaying} onEnd={() => setPlaying(false)} style={confetti} />;
}
