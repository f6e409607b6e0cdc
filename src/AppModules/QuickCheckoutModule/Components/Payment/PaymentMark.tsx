/*
 * Draws the logo for Apple Pay or Google Pay and nothing for other types. The theme decides which
 * picture is asked for and whether it gets a tint.
 */
import { Image } from 'react-native';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { isLightColor } from '#/K3VBaseModule/UI/Theme/colorMath';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { PAYMENT_TYPE } from '../../QuickCheckoutConstants';
import { getOptionImageLabel } from '../../Utils/paymentMarks';
import { usePaymentCardStyle } from './paymentCardStyle';

const { APPLE_PAY, GOOGLE_PAY } = PAYMENT_TYPE;

interface PaymentMarkProps {
  readonly type: Text;
  readonly screenName?: string;
  readonly id?: string;
}

/** The picture of a device's wallet; other ways to pay have none. */
export function PaymentMark({ type, screenName, id }: PaymentMarkProps) {
  const styles = usePaymentCardStyle();
  const { black } = useColors();
  // This return has to stay below the hooks, which must run in the same order on each render.
  if (type !== APPLE_PAY && type !== GOOGLE_PAY) return null;
  // The theme's black turning out light is the sign of a dark theme; no separate flag is read.
  const isDark = Boolean(isLightColor(black));
  const mark = getOptionImageLabel(type, isDark);
  // A string here is not a picture that Image could take as its source, so nothing is drawn.
  if (typeof mark === 'string') return null;
  return (
    <Image
      {...(id ? setTestId(screenName, id) : {})}
      source={mark}
      resizeMode="contain"
      // The grey mark can't be read on the dark theme.
      tintColor={isDark && type === GOOGLE_PAY ? black : undefined}
      style={styles.mark}
    />
  );
}
