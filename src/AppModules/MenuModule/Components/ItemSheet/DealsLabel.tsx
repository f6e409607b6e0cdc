/*
 * Draws one faded label for each deal that has a name and is valid at the relevant time. The time
 * zone and the chosen preorder slot come from the store, so a change of either filters the deals
 * again. With no deal left, nothing is drawn.
 */
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { selectUserSelectedPreorderSlot } from '#/AppModules/PreorderModule/PreorderSelectors';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { isCurrentTimeBetween } from '#/K3VBaseModule/Utils/Dates';
import { isValidString, safeArray } from '#/K3VBaseModule/Utils/Guards';
import type { ItemDeal } from '../../MenuModels';
import { useMenuCategoryItemsStyle } from '../../Styles/MenuCategoryItemsStyle';
import { OfferFade } from './OfferFade';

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
  const zone = useAppSelector(selectTimeZone);
  const slot = useAppSelector(selectUserSelectedPreorderSlot);
  // No timer runs here: a deal that ends while its label is on screen stays until something else
  // causes a render. The key joins id and name, so two entries with the same id but different
  // names remain apart.
  return safeArray(deals)
    .filter((deal) => isValidString(deal.name) && isCurrentTimeBetween(deal, slot, zone))
    .map(({ id, name }) => (
      <OfferFade key={`${id}-${name}`} style={[styles.dealLabelView, customStyle]}>
        <K3VText screenName={screenName} numberOfLines={2} style={styles.dealLabelText}>
          {name}
        </K3VText>
      </OfferFade>
    ));
});
