/*
 * Draws one row of a bill's summary: a label, and beside it an amount or the word for free. The
 * type decides whether the amount comes off, which sets both the sign and the colour, while the
 * flag for a free delivery swaps the amount for the word. The store is read for whether the order
 * type is being switched, during which a free delivery has no row.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { safeFloatValue } from '#/K3VBaseModule/Utils/Guards';
import { VIEW_ID } from '../../BasketViewIds';
import { useTotalSummaryStyle } from '../../Styles/TotalSummaryStyle';
import { isDiscount } from '../../Utils/priceSummary';

interface TotalSummaryItemComponentProps {
  readonly screenName: string;
  readonly label?: string;
  readonly value?: LooseNumber;
  /** "discount" or "cash_discount" for what comes off the total. */
  readonly type?: string;
  readonly subTotal?: boolean;
  /** The delivery is free. */
  readonly isDeliveryChargeZero?: boolean;
}

/** One charge or discount of a bill. */
export const TotalSummaryItemComponent = memo(function TotalSummaryItemComponent({
  screenName,
  label,
  value,
  type,
  subTotal = false,
  isDeliveryChargeZero = false,
}: TotalSummaryItemComponentProps) {
  const styles = useTotalSummaryStyle();
  const { FREE } = useTexts();
  const isSwitching = useAppSelector((state) => state.basketState.isSwitchingOrderTypeLoading);
  // Stands after the hooks, which have to run in the same order on every render.
  if (isSwitching && isDeliveryChargeZero) return null;

  const isLess = isDiscount(type);
  const isGreen = isLess || isDeliveryChargeZero;
  // A subtotal keeps its own style even where the row would otherwise be green.
  const style = subTotal
    ? styles.subTotalStyle
    : isGreen
      ? styles.labelGreenStyle
      : styles.labelStyle;
  // The sign comes from the type and not from the value. Other rows get a space in its place.
  const amount = `${isLess ? '-' : ' '}${safeFloatValue(value, 2)}`;
  return (
    <View style={styles.priceSummaryStyle}>
      <K3VText
        screenName={screenName}
        id={`${VIEW_ID.PRICE_LABEL}${label}`}
        style={[style, styles.shrinking]}
      >
        {label}
      </K3VText>
      <K3VText screenName={screenName} id={`${VIEW_ID.PRICE_VALUE}${label}`} style={style}>
        {isDeliveryChargeZero && !isLess ? FREE : amount}
      </K3VText>
    </View>
  );
});
