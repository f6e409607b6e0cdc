/*
 * Draws one pressable row of a receipt, with underlined text on the left and an arrow in a round
 * disc on the right. It keeps no state and opens nothing itself: a press only calls the `onPress`
 * it was given, so the owner decides where it leads.
 */
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { SCREEN_NAME, VIEW_ID } from '../../OrderManagementViewIds';

/**
 * Spread into both the touchable and the text inside it, so the two carry the same screen name and
 * id and change together.
 */
const ids = { screenName: SCREEN_NAME.VIEW_ORDER, id: VIEW_ID.ADDITIONAL_INFO };

/** Leads to what the customer answered to the takeaway's questions. */
export function AdditionalInfoLink({ onPress }: { readonly onPress: () => void }) {
  const styles = useStyles();
  const texts = useTexts();
  return (
    <K3VTouchableOpacity {...ids} role="link" style={styles.band} onPress={onPress}>
      <K3VText {...ids} style={styles.text}>
        {texts.TAP_HERE_TO_VIEW_ADDITIONAL_INFORMATION}
      </K3VText>
      <View style={styles.disc}>
        <K3VIcon icon={FONT_ICON.RIGHT_ARROW_2} size={12} />
      </View>
    </K3VTouchableOpacity>
  );
}

/**
 * The text may shrink, so a long translation wraps instead of pushing the disc out of the row. The
 * height is a minimum for the same reason: content up to 28 high fits in 44 with the padding of 8
 * + 8, and anything taller makes the band grow.
 */
const useStyles = makeStyles((colors) => ({
  band: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: colors.greyDark,
  },
  text: {
    ...typography('SEMI_BOLD', 14, 20),
    flexShrink: 1,
    textDecorationLine: 'underline',
    color: brandText(colors),
  },
  disc: {
    ...circle(24),
    backgroundColor: colors.smoothDark,
  },
}));
