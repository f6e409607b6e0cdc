import { memo } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { useTakeAwayNameInfoComponentStyle } from '#/AppModules/MenuModule/Styles/TakeAwayNameInfoComponentStyle';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { Typography } from '#/K3VBaseModule/UI/CustomUI/Typography/Typography';
import type { SchemeColorName } from '#/K3VBaseModule/UI/Theme/CustomerAppTheme';
import { isGreaterThanFloatZero } from '#/K3VBaseModule/Utils/Guards';
import { VIEW_ID } from '../../TakeawayListViewIds';
import { getMinimumOrderDiscountText } from '../../Utils/discounts';

interface MinimumOrderProps {
  readonly screenName?: string;
  readonly minOrder: LooseNumber | Missing;
  readonly currency: string;
  readonly freeDelivery?: boolean;
  readonly isOnlineDiscount?: boolean;
  readonly minOrderColor?: SchemeColorName;
  readonly style?: StyleProp<TextStyle>;
}

/** From which order value a delivery or a discount is had. */
export const MinimumOrder = memo(function MinimumOrder({
  screenName,
  minOrder,
  currency,
  freeDelivery = false,
  isOnlineDiscount = false,
  minOrderColor = 'textMain',
  style,
}: MinimumOrderProps) {
  const texts = useTexts();
  const { distanceTextStyle } = useTakeAwayNameInfoComponentStyle();
  if (!isGreaterThanFloatZero(minOrder)) return null;
  return (
    <Typography
      screenName={screenName}
      id={VIEW_ID.MINIMUM_TEXT}
      variant="caption"
      color={minOrderColor}
      numberOfLines={1}
      style={[distanceTextStyle, style]}
    >
      {getMinimumOrderDiscountText(
        isOnlineDiscount,
        String(minOrder),
        currency,
        freeDelivery,
        texts,
      )}
    </Typography>
  );
});
