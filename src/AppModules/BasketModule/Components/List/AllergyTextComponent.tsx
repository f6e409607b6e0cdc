/*
 * Draws one touchable row with a warning icon and a text that ends in a differently styled call to
 * tap. The whole row takes the press and hands it to its caller, so where it leads isn't decided
 * here. The call to tap is nested in the sentence before it, so the two wrap as one paragraph.
 */
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { setFont } from '#/K3VBaseModule/UI/Theme/Fonts';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { VIEW_ID } from '../../BasketViewIds';
import { useBasketStyle } from '../../Styles/BasketStyle';

interface AllergyTextComponentProps {
  readonly screenName: string;
  /**
   * Runs for a press anywhere on the row, as the nested text has no handler of its own.
   */
  readonly handleAllergyOnPress: () => void;
}

/** Leads to what the takeaway says about allergies. */
export function AllergyTextComponent({
  screenName,
  handleAllergyOnPress,
}: AllergyTextComponentProps) {
  const styles = useBasketStyle();
  const texts = useTexts();
  const { orange } = useColors();
  // When true, wideAllergyText comes last in the style array and wins where both styles set a
  // property. When false, the entry is false too, which React Native skips.
  const isWide = useIsWide();
  return (
    <K3VTouchableOpacity
      screenName={screenName}
      id={VIEW_ID.ALLERGY_LINK}
      style={styles.allergyContainer}
      onPress={handleAllergyOnPress}
    >
      <K3VIcon icon={FONT_ICON.WARNING} size={setFont(20)} color={orange} />
      <K3VText
        screenName={screenName}
        id={VIEW_ID.ALLERGY_DESCRIPTION_TEXT}
        style={[styles.allergyText, isWide && styles.wideAllergyText]}
      >
        {`${texts.DO_YOU_HAVE_AN_ALLERGY_INFO} `}
        <K3VText style={styles.subTitleAllergy}>{texts.TAP_HERE}</K3VText>
      </K3VText>
    </K3VTouchableOpacity>
  );
}
