/*
 * Draws a title on one line with a bin beside it, or nothing when the title isn't a valid string.
 * The bin only calls rightIconClick: the row stays until its caller passes a title that isn't
 * valid.
 */
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { setFont } from '#/K3VBaseModule/UI/Theme/Fonts';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { VIEW_ID } from '../../BasketViewIds';
import { useBasketStyle } from '../../Styles/BasketStyle';

interface DeleteIconTextProps {
  readonly title?: string | null;
  readonly screenName: string;
  readonly rightIconClick: () => void;
  /**
   * When left out, setFont(20) is worked out anew on each render.
   */
  readonly iconSize?: number;
}

/** What a row of the basket holds, as its coupon, and the bin that takes it off. */
export function DeleteIconText({
  title,
  screenName,
  rightIconClick,
  iconSize = setFont(20),
}: DeleteIconTextProps) {
  const styles = useBasketStyle();
  // Goes before the title in the bin's label, as an icon alone gives a screen reader nothing to
  // say and several bins may be on one page.
  const { REMOVE } = useTexts();
  // Stands below the hooks, so that their order stays the same when the title comes and goes.
  if (!isValidString(title)) return null;
  return (
    <View style={styles.basketOptionRight}>
      <K3VText
        screenName={screenName}
        id={VIEW_ID.BASKET_OPTIONAL_TEXT}
        numberOfLines={1}
        style={styles.basketTipsPriceText}
      >
        {title}
      </K3VText>
      <K3VTouchableOpacity
        screenName={screenName}
        id={VIEW_ID.DELETE_ICON}
        aria-label={`${REMOVE}: ${title}`}
        hitSlop={30}
        onPress={rightIconClick}
      >
        <K3VIcon icon={FONT_ICON.DELETE} size={iconSize} />
      </K3VTouchableOpacity>
    </View>
  );
}
