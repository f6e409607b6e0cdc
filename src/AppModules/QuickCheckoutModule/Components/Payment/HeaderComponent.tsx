import { View } from 'react-native';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { VIEW_ID } from '../../QuickCheckoutViewIds';
import { usePaymentCardStyle } from './paymentCardStyle';

/** The title above a framed way to pay. */
export function HeaderComponent({ title }: { readonly title: Text }) {
  const styles = usePaymentCardStyle();
  if (!title) return null;
  return (
    <View style={styles.headerRow}>
      <View style={styles.headerBar} />
      <K3VText
        screenName={SCREEN_OPTIONS.PAYMENT_METHOD.route_name}
        id={`${VIEW_ID.HEADER_TEXT}_${title}`}
        role="heading"
        aria-level={3}
        style={styles.headerTitle}
      >
        {title}
      </K3VText>
    </View>
  );
}
