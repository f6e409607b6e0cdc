/*
 * Draws the title of a payment card as a bar and a heading of level 3, and draws nothing without a
 * title.
 */
import { View } from 'react-native';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { VIEW_ID } from '../../QuickCheckoutViewIds';
import { usePaymentCardStyle } from './paymentCardStyle';

/** The title above a framed way to pay. */
export function HeaderComponent({
  title,
  screenName = SCREEN_OPTIONS.PAYMENT_METHOD.route_name,
}: {
  readonly title: Text;
  readonly screenName?: string;
}) {
  const styles = usePaymentCardStyle();
  // Covers a missing and an empty title alike, so no bar stands there without words and no id ends
  // in a blank. The style hook has to stay above this return, because React needs the same hooks
  // on each render.
  if (!title) return null;
  return (
    <K3VView screenName={screenName} id={VIEW_ID.HEADER_COMPONENT_ID} style={styles.headerRow}>
      <View style={styles.headerBar} />
      <K3VText
        screenName={screenName}
        id={`${VIEW_ID.HEADER_TEXT}_${title}`}
        role="heading"
        aria-level={3}
        style={styles.headerTitle}
      >
        {title}
      </K3VText>
    </K3VView>
  );
}
