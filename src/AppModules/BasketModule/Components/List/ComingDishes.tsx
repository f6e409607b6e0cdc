/*
 * Draws a dimmed row for each dish that the store lists as coming, with its quantity and name. The
 * rows use the large styles of a basket line, marked as busy for assistive technology. With no
 * such dish the map gives an empty array, and nothing is drawn.
 */
import { View } from 'react-native';
import { getItemQuantityText, getName } from '#/AppModules/MenuModule/Utils/itemNames';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VDivider } from '#/K3VBaseModule/UI/CustomUI/K3VDivider/K3VDivider';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isDeepEqual } from '#/K3VBaseModule/Utils/records';
import { selectComingDishes } from '../../Utils/comingDishes';
import { useLineStyle } from '../Line/lineStyle';

/** What was added and isn't in the basket yet: only the service's answer gives it a price and a bin. */
export function ComingDishes() {
  const styles = useLineStyle();
  const { shadowGrey } = useColors();
  // Compares by content, so a new array that holds the same dishes doesn't draw the rows again.
  const dishes = useAppSelector(selectComingDishes, isDeepEqual);
  return dishes.map(({ id, item, quantity }) => (
    <View key={id} aria-busy>
      <K3VDivider color={shadowGrey} />
      <View style={[styles.line, styles.frozen]}>
        <View style={styles.body}>
          <K3VText style={styles.largeQuantity}>{getItemQuantityText(quantity)}</K3VText>
          <K3VText style={styles.largeName}>
            {getName(item?.name, item?.second_language_name)}
          </K3VText>
        </View>
      </View>
    </View>
  ));
}
