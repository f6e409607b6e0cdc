/*
 * Draws one add-on of a basket line as a checkbox with its name and a check mark. It holds no
 * state: the tick comes in with the add-on, and a press hands the add-on and its line's id to the
 * host, which has to pass a changed add-on back. Without a handler the row is still drawn but
 * can't be pressed.
 */
import { memo } from 'react';
import { getName } from '#/AppModules/MenuModule/Utils/itemNames';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { SCREEN_NAME } from '../../BasketConstants';
import type { BasketAddOn } from '../../BasketModels';
import { VIEW_ID } from '../../BasketViewIds';
import { CheckMark } from './CheckMark';
import { useLineStyle } from './lineStyle';

interface AddonsItemProps {
  readonly addOn: BasketAddOn;
  /** Of its line. */
  readonly itemId?: LooseNumber;
  /**
   * The line's id goes along because the same add-on can stand on several lines.
   */
  readonly addonOnPress?: (addOn: BasketAddOn, lineId?: LooseNumber) => void;
}

/** An add-on that can be ticked as missing. */
export const AddonsItem = memo(function AddonsItem({
  addOn,
  itemId,
  addonOnPress,
}: AddonsItemProps) {
  const styles = useLineStyle();
  // An add-on without isSelected counts as not ticked, so aria-checked gets false and not
  // undefined.
  const { name, second_language_name, isSelected = false } = addOn;
  return (
    <K3VTouchableOpacity
      role="checkbox"
      aria-checked={isSelected}
      disabled={!addonOnPress}
      style={styles.addOnRow}
      onPress={() => addonOnPress?.(addOn, itemId)}
    >
      <K3VText
        screenName={SCREEN_NAME.BASKET_SCREEN}
        id={`${name}_${VIEW_ID.ADD_ON_ITEM}`}
        style={styles.addOnName}
      >
        {getName(name, second_language_name)}
      </K3VText>
      <CheckMark isSelected={isSelected} />
    </K3VTouchableOpacity>
  );
});
