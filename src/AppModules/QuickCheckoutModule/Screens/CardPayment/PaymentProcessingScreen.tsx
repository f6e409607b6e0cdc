/*
 * Draws an animation, a message and, where the route brings one, the order's number. It starts no
 * payment and never navigates: it only holds back the hardware button while it is mounted, so some
 * other code has to replace it when the payment ends.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import processing from '#/K3VBaseModule/Images/Animations/processing.json';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { onHardwareBack } from '#/platform/device/hardwareBack';
import { Animation } from '#/platform/ui/animation';

/** Stands in the phone apps while a wallet payment is completed; only the checkout leads away. */
export default function PaymentProcessingScreen({
  route,
}: ScreenProps<'payment_processing_modal'>) {
  // The route may come without params; the screen is then drawn without a number.
  const { orderId } = route.params ?? {};
  const styles = useStyles();
  const texts = useTexts();
  // True claims the press, so it doesn't close the screen in the middle of a payment. The effect
  // returns what `onHardwareBack` gives, which React calls at unmount to end the claim.
  useEffect(() => onHardwareBack(() => true), []);
  return (
    <View style={styles.page}>
      <Animation source={processing} style={styles.animation} />
      <K3VText role="status" style={styles.message}>
        {texts.PROCESSING_PAYMENT}
      </K3VText>
      {isValidString(orderId) && <K3VText style={styles.order}>{`#${orderId}`}</K3VText>}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { height: '90%', marginHorizontal: 20, alignItems: 'center', justifyContent: 'center' },
  animation: { width: 50, height: 50 },
  message: {
    ...typography('BOLD', 16, 30),
    color: colors.textGrey,
    textAlign: 'center',
    marginTop: 15,
    marginBottom: 20,
  },
  order: { ...typography('SEMI_BOLD', 14), color: colors.textGrey, textAlign: 'center' },
}));
