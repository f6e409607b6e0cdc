import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { Animation } from '#/platform/ui/animation';
import { ORDER_STATUS_ICON_ANIMATION_JSON_BLACK as ICONS } from '../../OrderStatusAnimations';

/**
 * Greets whoever has just ordered at a table: the receipt is the first page after the payment. It is
 * also all that he sees of the order later.
 */
export function OrderPlaced({ isCancelled }: { readonly isCancelled: boolean }) {
  const styles = useStyles();
  const { ORDER_PLACED_SUCCESSFULLY, YOUR_ORDER_HAS_BEEN_CANCELLED } = useTexts();
  return (
    <View style={styles.box}>
      {!isCancelled && (
        <Animation source={ICONS.COLLECTION_TYPE_WITH_STAGE_1.PLACED} style={styles.picture} />
      )}
      <K3VText role="status" style={styles.text}>
        {isCancelled ? YOUR_ORDER_HAS_BEEN_CANCELLED : ORDER_PLACED_SUCCESSFULLY}
      </K3VText>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  box: { alignItems: 'center' },
  picture: { width: 150, height: 150 },
  text: { ...typography('BOLD', 18, 25), textAlign: 'center', color: colors.textMain },
}));
