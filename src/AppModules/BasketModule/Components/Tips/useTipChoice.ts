/*
 * Connects the tip controls to the basket. The chosen chip and the tip are read from the store,
 * while the typed amount and the sheet's state live here. A percentage or "no tip" is sent at
 * once, but "other" only selects its chip and waits for `submit`.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { SEGMENT_CONSTANTS, SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { getRoundedAmount } from '#/K3VBaseModule/Utils/Formatting';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { useSteady } from '#/K3VBaseModule/Utils/useSteady';
import { selectedDriverTipsItem, updateDriverTips } from '../../BasketCheckoutActions';
import { isSameTip, kindOfTip } from '../../Utils/chosenTip';
import type { TipChip } from './TipAmount';

/** The tip that the basket holds, the chosen chip, and what the presses do; `settle` ends a complaint. */
export function useTipChoice(settle: () => void) {
  const dispatch = useAppDispatch();
  const chosen = useAppSelector((state) => state.basketState.selectedDriverTips);
  const tip = useAppSelector(({ basketState }) => {
    const value = basketState.viewBasketResponse?.driver_tip?.value;
    return isValidString(value) ? getRoundedAmount(value) : '';
  });
  const [customTip, setCustomTip] = useState('');
  const [isSheetOpen, setSheetOpen] = useState(false);
  const isOther = chosen !== null && kindOfTip(chosen) === 'other';

  // A new tip or another chip gives the field its amount.
  const source = `${chosen?.itemIndex} ${tip}`;
  // Starts empty, which no source equals, so the first render already takes over the basket's tip.
  // Pressing "other" at 4 while 10% gives 0.60 turns `2 0.60` into `4 0.60`, and the field opens
  // with 0.60. Remembering the source stops the render from repeating.
  const [lastSource, setLastSource] = useState('');
  if (source !== lastSource) {
    setLastSource(source);
    if (isOther) setCustomTip(tip);
  }

  function choose({ item, itemIndex }: TipChip) {
    const kind = kindOfTip({ item, itemIndex });
    if (kind === 'other') {
      setSheetOpen(!isSheetOpen);
      dispatch(selectedDriverTipsItem(item, itemIndex));
      return;
    }
    // A percentage that the basket has lost can be chosen again.
    if (chosen && isSameTip(chosen, { item, itemIndex }) && (kind === 'none' || tip)) return;
    setCustomTip('');
    setSheetOpen(false);
    if (kind === 'none') {
      dispatch(updateDriverTips(0));
      dispatch(selectedDriverTipsItem(item, itemIndex));
      trackEvent(SEGMENT_EVENTS.NO_TIP_OPTION_SELECTED_BY_USER);
    } else {
      // A percentage is sent as text with its sign, such as 10%, an amount of the customer's own
      // without one.
      const tips = `${item}%`;
      dispatch(selectedDriverTipsItem(item, itemIndex));
      dispatch(updateDriverTips(tips));
      trackEvent(SEGMENT_EVENTS.TIPS_ADDED_BY_USER, { tips });
    }
  }
  return {
    tip,
    chosen,
    customTip,
    setCustomTip,
    isSheetOpen,
    onTipPress: useSteady((chip: TipChip) => {
      choose(chip);
      Keyboard.dismiss();
      settle();
    }),
    submit() {
      if (!customTip) return;
      setSheetOpen(false);
      settle();
      if (isOther) dispatch(selectedDriverTipsItem(chosen.item, chosen.itemIndex, customTip));
      trackEvent(SEGMENT_EVENTS.TIPS_ADDED_BY_USER, {
        tips: customTip,
        type: SEGMENT_CONSTANTS.CUSTOM_TIP,
      });
      // An unchanged amount only closes the sheet. The comparison is between texts, so 2 against
      // 2.00 is still sent.
      if (customTip !== tip) dispatch(updateDriverTips(customTip));
    },
    // Without a tip in the basket the "other" chip would stay chosen with no amount, so the choice
    // is dropped too.
    closeSheet() {
      setSheetOpen(false);
      setCustomTip(tip);
      if (!tip) dispatch(selectedDriverTipsItem(null));
    },
    // Leaves no chip chosen, which differs from "no tip": where a tip is demanded, the label asks
    // for one again.
    remove() {
      trackEvent(SEGMENT_EVENTS.TIPS_DELETED_BY_USER);
      dispatch(updateDriverTips(0));
      dispatch(selectedDriverTipsItem(null));
    },
  };
}
