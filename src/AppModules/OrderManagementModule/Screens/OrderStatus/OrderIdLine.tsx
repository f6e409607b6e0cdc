import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { copyToClipboard } from '#/K3VBaseModule/Utils/DeviceActions';
import { SCREEN_NAME, VIEW_ID } from '../../OrderManagementViewIds';

const screenName = SCREEN_NAME.ORDER_STATUS_SCREEN;

/** A press copies the id. */
export function OrderIdLine({ orderId }: { readonly orderId: LooseNumber | Missing }) {
  const styles = useStyles();
  const texts = useTexts();
  return (
    <K3VTouchableOpacity
      screenName={screenName}
      id={VIEW_ID.ORDER_ID_TEXT_CLICK}
      hitSlop={10}
      style={styles.press}
      onPress={() => copyToClipboard(orderId)}
    >
      <K3VText screenName={screenName} id={VIEW_ID.ORDER_ID_TEXT} style={styles.text}>
        {texts.formatString(texts.LABELLED, texts.ORDER_ID, orderId)}
      </K3VText>
    </K3VTouchableOpacity>
  );
}

const useStyles = makeStyles((colors) => ({
  press: { alignSelf: 'center', minHeight: 24, justifyContent: 'center', marginVertical: 8 },
  text: { ...typography('REGULAR', 14), textAlign: 'center', color: colors.textMain },
}));
