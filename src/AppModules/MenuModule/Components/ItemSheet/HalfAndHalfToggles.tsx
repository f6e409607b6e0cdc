/*
 * Offers the possible positions of one add-on as a radio group, and works out the price for each
 * of them. The selection is read from the add-on itself, so a press shows up once the owner passes
 * an add-on with the new position.
 */
import { View } from 'react-native';
import { selectDualPricePercentage } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { useIsDark } from '#/K3VBaseModule/UI/Theme/useColors';
import type { AddOnOption } from '../../AddOnModels';
import { HALF_AND_HALF_ARRAY } from '../../MenuConstants';
import { circleGradient, useAddOnStyle } from '../../Styles/AddOnStyle';
import { getAddonText } from '../../Utils/AddOns/addOnLooks';
import { handleHahCustomPrice } from '../../Utils/AddOns/addOnPrices';
import { getDualPrice } from '../../Utils/getDualPrice';
import { HalfAndHalfComponent } from './HalfAndHalfComponent';

interface HalfAndHalfTogglesProps {
  readonly addOn: AddOnOption;
  /**
   * Receives the add-on as it was, still with its old position, and the position that was pressed.
   */
  readonly onPress: (addOn: AddOnOption, position: string) => void;
}

/** Left, whole or right: where a half-and-half add-on goes, with what it costs there. */
export function HalfAndHalfToggles({ addOn, onPress }: HalfAndHalfTogglesProps) {
  const styles = useAddOnStyle();
  // Passed on to the circle for unselected positions alone; the selected one gets the same
  // gradient arguments in both themes.
  const isDark = useIsDark();
  const fraction = useAppSelector(selectDualPricePercentage);
  return (
    <View role="radiogroup" aria-label={getAddonText(addOn)} style={styles.toggleGroup}>
      {HALF_AND_HALF_ARRAY.map(({ position, title }) => {
        // Depends on the position, so it is worked out inside the loop. The dual price is derived
        // from this result, not from the add-on's full price.
        const price = handleHahCustomPrice(position, addOn);
        return (
          <HalfAndHalfComponent
            key={position}
            title={title}
            isSelected={addOn.position === position}
            gradientColors={circleGradient(position, isDark && addOn.position !== position)}
            price={price}
            dualPriceText={getDualPrice(price, fraction)}
            onPress={() => onPress(addOn, position)}
          />
        );
      })}
    </View>
  );
}
