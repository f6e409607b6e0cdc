import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { Animation } from '#/platform/ui/animation';
import { ORDER_STATUS_ICON_ANIMATION_JSON_BLACK as ICONS } from '../../OrderStatusAnimations';

/** Greets whoever has just ordered at a table: the receipt is the first page after the payment. */
export function OrderPlaced() {
  const styles = useStyles();
  const { ORDER_PLACED_SUCCESSFULLY } = useTexts();
  return (
    <View style={styles.box}>
      <Animation source={ICONS.COLLECTION_TYPE_WITH_STAGE_1.PLACED} style={styles.picture} />
      <K3VText role="status" style={styles.text}>
        {ORDER_PLACED_SUCCESSFULLY}
      </K3VText>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  box: { alignItems: 'center' },
  picture: { width: 150, height: 150 },
  text: { ...typography('BOLD', 18, 25), textAlign: 'center', color: colors.textMain },
}));
