/*
 * Draws one line with the delivery charge, or the words for free delivery, followed by the minimum
 * order. The rules for both cases come from the shared filters, so the card and the filters judge
 * a takeaway alike.
 */
import { Text, View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { setFont } from '#/K3VBaseModule/UI/Theme/Fonts';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { currencyValue } from '#/K3VBaseModule/Utils/Formatting';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import type { TakeawayListItem } from '../../TakeawayListModels';
import { VIEW_ID } from '../../TakeawayListViewIds';
import { isDeliveryChargeAvailable, isFreeDelivery } from '../../Utils/filters';
import { MinimumOrder } from './MinimumOrder';

interface DeliveryLineProps {
  readonly screenName: string;
  readonly itemName: string;
  readonly delivery: NonNullable<TakeawayListItem['delivery']>;
  readonly currency: string;
  readonly isFromOffer?: boolean;
}

/** What a delivery costs, and from which order value. */
export function DeliveryLine({
  screenName,
  itemName,
  delivery,
  currency,
  isFromOffer,
}: DeliveryLineProps) {
  const styles = useStyles();
  const texts = useTexts();
  const isFree = isFreeDelivery(delivery);
  // With neither free delivery nor a charge there is nothing to label, so the whole line goes,
  // even if a minimum order is known. The hooks stand above this return because they have to run
  // on every render.
  if (!isFree && !isDeliveryChargeAvailable(delivery)) return null;
  // Comes last in the style list so that its font size wins, and goes to the minimum order as well
  // to keep both texts equal in size.
  const size = isFromOffer && styles.small;
  return (
    <View
      {...setTestId(screenName, `${itemName}_${VIEW_ID.DELIVERY_CHARGES_TEXT}`)}
      style={styles.line}
    >
      <Text style={[styles.charge, isFree && styles.free, size]}>
        {isFree
          ? texts.FREE_DELIVERY
          : texts.formatString(
              texts.LABELLED,
              texts.DELIVERY,
              currencyValue(delivery.charge, currency, 2),
            )}
      </Text>
      <MinimumOrder
        screenName={screenName}
        minOrder={delivery.minimum_order}
        currency={currency}
        freeDelivery={isFree}
        style={size}
      />
    </View>
  );
}

/**
 * On the web the line doesn't wrap, and as the charge may not shrink, a lack of width falls on the
 * minimum order. Elsewhere the minimum order can move to a second line.
 */
const useStyles = makeStyles((colors) => ({
  line: { flexDirection: 'row', flexWrap: isWeb() ? 'nowrap' : 'wrap', columnGap: 4 },
  charge: { ...typography('REGULAR', 12, 16), flexShrink: 0, color: colors.textMain },
  free: { ...typography('BOLD'), color: colors.turquoiseGreen },
  small: { fontSize: setFont(10) },
}));
