/*
 * Lists the replacements of an item next to one shared icon, one row for each, with a price where
 * there is one. describe() builds the wording of a row.
 */
import { View } from 'react-native';
import { getItemQuantityText } from '#/AppModules/MenuModule/Utils/itemNames';
import {
  getSubstitutedItemsPrice,
  type Substitution,
} from '#/AppModules/OrderManagementModule/Utils/substitutions';
import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { isPriceZero } from '#/K3VBaseModule/Utils/Guards';
import { useLineStyle } from './lineStyle';

/**
 * Out of stock wins over the other flags, and such a row doesn't repeat the name. Nothing is put
 * between count and name, so any gap has to come from the count text.
 */
function describe({ name, quantity, isFulfilled, isOutOfStock }: Substitution, texts: Texts) {
  const count = getItemQuantityText(quantity);
  if (isOutOfStock) return `${count}${texts.OUT_OF_STOCK_TEXT}`;
  return `${isFulfilled ? texts.FULFILLED_WITH : texts.SUBSTITUTED_WITH} ${count}${name ?? ''}`;
}

/** What came in place of the item, and what didn't come. */
export function Substitutions({ list }: { readonly list: readonly Substitution[] }) {
  const styles = useLineStyle();
  const texts = useTexts();
  return (
    <View style={styles.substitutions}>
      <K3VIcon icon={FONT_ICON.SUBSTITUTION} size={16} />
      <View style={styles.substitutionRows}>
        {list.map((one, at) => {
          const price = getSubstitutedItemsPrice(one);
          return (
            <View key={at} style={styles.substitution}>
              <K3VText style={styles.substitutionText}>
                {`${describe(one, texts)}${at < list.length - 1 ? ', ' : ''}`}
              </K3VText>
              {!isPriceZero(price) && <K3VText style={styles.substitutionPrice}>{price}</K3VText>}
            </View>
          );
        })}
      </View>
    </View>
  );
}
