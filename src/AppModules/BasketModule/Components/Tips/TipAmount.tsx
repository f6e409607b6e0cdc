/*
 * Draws one chip as a radio button and reports a press with the chip's own item and position. What
 * it shows and whether it is chosen are decided by the parent.
 */
import { memo } from 'react';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { SCREEN_NAME } from '../../BasketConstants';
import type { ChosenTip } from '../../BasketModels';
import { VIEW_ID } from '../../BasketViewIds';
import { kindOfTip } from '../../Utils/chosenTip';
import { useDriverTipsStyle } from './driverTipsStyle';

/**
 * Both fields are required here, as the position is needed to recognise a chip later.
 */
export type TipChip = Required<Pick<ChosenTip, 'item' | 'itemIndex'>>;

interface TipAmountProps extends TipChip {
  /**
   * May differ from `item`: 10 is shown as 10%, and "other" as its amount.
   */
  readonly label: string;
  readonly isChosen: boolean;
  readonly isWide: boolean;
  /**
   * Has to stay the same function between renders, or `memo` would spare no chip a render.
   */
  readonly onTipPress: (chip: TipChip) => void;
}

const screenName = SCREEN_NAME.DRIVER_TIP_SCREEN;

/** One of the tips to choose from. */
export const TipAmount = memo(function TipAmount({
  item,
  itemIndex,
  label,
  isChosen,
  isWide,
  onTipPress,
}: TipAmountProps) {
  const styles = useDriverTipsStyle();
  const isOther = kindOfTip({ item, itemIndex }) === 'other';
  // A percentage is a number and its label a text, so `label === item` holds only for chips that
  // show their own words.
  return (
    <K3VTouchableOpacity
      screenName={screenName}
      id={VIEW_ID.ESTIMATE_TIP_VIEW}
      role="radio"
      aria-checked={isChosen}
      style={[
        styles.chip,
        isWide && styles.wideChip,
        isWide && isOther && styles.otherChip,
        isChosen && styles.chosenChip,
      ]}
      onPress={() => onTipPress({ item, itemIndex })}
    >
      <K3VText
        screenName={screenName}
        id={label === item ? VIEW_ID.ESTIMATE_TIP : VIEW_ID.CURRENCY_AND_TIP}
        numberOfLines={2}
        style={[styles.chipText, isChosen && styles.chosenChipText]}
      >
        {label}
      </K3VText>
    </K3VTouchableOpacity>
  );
});
