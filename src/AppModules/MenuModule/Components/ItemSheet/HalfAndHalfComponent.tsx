/*
 * Draws one radio button with a two-coloured circle, a title and a price in brackets. It keeps no
 * state: the parent says whether it is selected and acts on the press. The selected state changes
 * the look and is also announced through `aria-checked`.
 */
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { K3VLinearGradient } from '#/K3VBaseModule/UI/CustomUI/K3VLinearGradient/K3VLinearGradient';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { isPriceZero } from '#/K3VBaseModule/Utils/Guards';
import { arrowsChoose } from '#/platform/ui/roleKeys';
import { VIEW_ID } from '../../MenuViewIds';
import { useAddOnStyle } from '../../Styles/AddOnStyle';

interface HalfAndHalfComponentProps {
  readonly title: string;
  readonly isSelected: boolean;
  /** Four, each for a quarter of the circle. */
  readonly gradientColors: readonly string[];
  readonly price: string;
  /**
   * Shown before the price and parted from it by a slash, unless it counts as zero.
   */
  readonly dualPriceText?: LooseNumber;
  readonly onPress: () => void;
}

const SCREEN = VIEW_ID.HALF_AND_HALF;
/**
 * Percentages paired by index with `gradientColors`, from left to right. The colours red, red,
 * white, white become 'red 0%', 'red 49%', 'white 51%', 'white 100%': two flat halves with a
 * narrow blend between them instead of a long fade. A fifth colour would find no stop here.
 */
const STOPS = [0, 49, 51, 100];

/** One part of a dish on which an add-on can go. */
export function HalfAndHalfComponent({
  title,
  isSelected,
  gradientColors,
  price,
  dualPriceText,
  onPress,
}: HalfAndHalfComponentProps) {
  const styles = useAddOnStyle();
  // Applied to the outer and the inner text alike, so the inner one differs by the dual-price
  // colour alone.
  const priceStyle = [styles.h_a_h_priceText, isSelected && styles.selectedPriceText];
  // With a dual price of 1.20 and a price of 1.00 the text reads '(1.20 / 1.00)', otherwise
  // '(1.00)'. The closing bracket belongs to the inner text and takes its colour.
  const hasDualPrice = !isPriceZero(dualPriceText);
  return (
    <K3VTouchableOpacity
      screenName={SCREEN}
      id={VIEW_ID.HALF_AND_HALF}
      role="radio"
      {...arrowsChoose}
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.toggle, isSelected && styles.selected]}
    >
      <K3VView screenName={SCREEN} id={VIEW_ID.HAH_TOGGLE_BUTTON} style={styles.toggleRow}>
        <K3VLinearGradient
          screenName={SCREEN}
          id={VIEW_ID.HAH_OUTER_CIRCLE}
          colors={gradientColors.map((color, at) => `${color} ${STOPS[at]}%`)}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.circle}
        />
        <K3VText
          screenName={SCREEN}
          id={VIEW_ID.HAH_TOGGLE_BUTTON_TITLE}
          style={[styles.h_a_h_title, isSelected && styles.selectedTitle]}
        >
          {title}
        </K3VText>
      </K3VView>
      <K3VView screenName={SCREEN} id={VIEW_ID.HAH_PRICE_CONTAINER}>
        <K3VText screenName={SCREEN} id={VIEW_ID.HAH_PRICE} style={priceStyle}>
          {hasDualPrice ? `(${dualPriceText} / ` : '('}
          <K3VText
            style={[priceStyle, hasDualPrice && styles.dualPriceColor]}
          >{`${price})`}</K3VText>
        </K3VText>
      </K3VView>
    </K3VTouchableOpacity>
  );
}
