/*
 * Shows the note about dual prices, built from translated texts, and draws nothing when the
 * store's dual price percentage is 0.
 */
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectDualPricePercentage } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { VIEW_ID } from '../../MenuViewIds';
import { useNewMenuStyle } from '../../Styles/NewMenuStyle';

/**
 * All three texts, the nested one included, spread the same screen name and id.
 */
const ids = { screenName: 'menu_screen', id: VIEW_ID.DUAL_PRICE_INSTRUCTION };

/** Why each price stands there twice. */
export function DualPriceNote() {
  const styles = useNewMenuStyle();
  const texts = useTexts();
  // The hook sits inside the condition but still runs on every render, since no return comes
  // before it. The comparison is strict: just the number 0 hides the note.
  if (useAppSelector(selectDualPricePercentage) === 0) return null;
  return (
    <View style={styles.dualPriceInstruction}>
      <K3VText {...ids} style={styles.dualPriceInstructionText}>
        {texts.DUAL_PRICE_INSTRUCTION_1}
        {' / '}
        <K3VText {...ids} style={styles.dualPriceInstructionTextBlue}>
          {texts.DUAL_PRICE_INSTRUCTION_2}
        </K3VText>
      </K3VText>
      <K3VText
        {...ids}
        style={[styles.dualPriceInstructionTextBlue, styles.dualPriceInstructionCard]}
      >
        {texts.DUAL_PRICE_INSTRUCTION_CARD_CONSENT}
      </K3VText>
    </View>
  );
}
