/*
 * Draws the two footnotes behind the asterisks of the basket, each a row with the mark and a
 * translated message beside it. Both use the same styles, so they look alike when shown together.
 * Neither checks whether its mark is in use: once rendered, it shows.
 */
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { VIEW_ID } from '../../BasketViewIds';
import { useBasketStyle } from '../../Styles/BasketStyle';

interface LegendProps {
  readonly screenName: string;
}

/** Explains the "*" behind the label of an offer. */
export function OfferItemTextComponent({ screenName }: LegendProps) {
  const styles = useBasketStyle();
  // The useTexts call inside the markup is a hook like the one above, so no early return may come
  // between them.
  return (
    <View style={styles.asteriskContainer}>
      <K3VText screenName={screenName} id={VIEW_ID.ASTERISK_SYMBOL} style={styles.asteriskText}>
        *
      </K3VText>
      <K3VText screenName={screenName} id={VIEW_ID.ASTERISK_MSG} style={styles.asteriskMessage}>
        {useTexts().ASTERISK_MSG}
      </K3VText>
    </View>
  );
}

/** Explains the "**" behind an item that the coupon leaves out. */
export function NotApplicableTextComponent({ screenName }: LegendProps) {
  const styles = useBasketStyle();
  return (
    <View style={styles.asteriskContainer}>
      <K3VText style={styles.asteriskText}>**</K3VText>
      <K3VText
        screenName={screenName}
        id={VIEW_ID.COUPONS_NOT_APPLICABLE_ITEM}
        style={styles.asteriskMessage}
      >
        {useTexts().COUPON_NOT_APPLICABLE}
      </K3VText>
    </View>
  );
}
