import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { selectUserSelectedPreorderSlot } from '#/AppModules/PreorderModule/PreorderSelectors';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VLinearGradient } from '#/K3VBaseModule/UI/CustomUI/K3VLinearGradient/K3VLinearGradient';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isCurrentTimeBetween } from '#/K3VBaseModule/Utils/Dates';
import { isValidString, safeArray } from '#/K3VBaseModule/Utils/Guards';
import type { ItemDeal } from '../../MenuModels';
import { useMenuCategoryItemsStyle } from '../../Styles/MenuCategoryItemsStyle';
import { BOGOFGradient } from './BOGOFGradient';

interface DealsLabelProps {
  readonly deals: readonly ItemDeal[] | Missing;
  readonly screenName?: string;
  readonly customStyle?: StyleProp<ViewStyle>;
}

/** The names of an item's deals that hold now, or at the time for which the customer orders. */
export const DealsLabel = memo(function DealsLabel({
  deals,
  screenName,
  customStyle,
}: DealsLabelProps) {
  const styles = useMenuCategoryItemsStyle();
  const { antiFlashWhite, greenShade } = useColors();
  const zone = useAppSelector(selectTimeZone);
  const slot = useAppSelector(selectUserSelectedPreorderSlot);
  return safeArray(deals)
    .filter((deal) => isValidString(deal.name) && isCurrentTimeBetween(deal, slot, zone))
    .map(({ id, name }) => (
      <K3VLinearGradient
        key={`${id}-${name}`}
        {...BOGOFGradient}
        colors={[antiFlashWhite, greenShade]}
        style={[styles.dealLabelView, customStyle]}
      >
        <K3VText screenName={screenName} numberOfLines={2} style={styles.dealLabelText}>
          {name}
        </K3VText>
      </K3VLinearGradient>
    ));
});
