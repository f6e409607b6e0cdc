import { type Animated, View } from 'react-native';
import { selectDualPricePercentage } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { plainFigure } from '#/K3VBaseModule/Utils/Formatting';
import { isPriceZero } from '#/K3VBaseModule/Utils/Guards';
import type { AddOnOption } from '../../AddOnModels';
import { ADDON_POSITION } from '../../MenuConstants';
import { VIEW_ID } from '../../MenuViewIds';
import { useAddOnStyle } from '../../Styles/AddOnStyle';
import { isNo, isRadio } from '../../Utils/AddOns/addOnKinds';
import { getAddonText, getModifiedTextStyle } from '../../Utils/AddOns/addOnLooks';
import { getAddOnPrice, handleHahCustomPrice } from '../../Utils/AddOns/addOnPrices';
import { getDualPrice } from '../../Utils/getDualPrice';
import { parseItemJsonFields } from '../../Utils/itemFields';
import { Wave } from './Wave';

interface AddOnItemProps {
  readonly addOn: AddOnOption;
  readonly currency: string;
  readonly screenName?: string;
  readonly isHalfAndHalf?: boolean;
  /** Runs through the rows of a group that lacks a choice, and moves each at its turn. */
  readonly wave?: Animated.Value;
  /** The row's place in its group. */
  readonly index?: number;
}

function markOf(addOn: AddOnOption) {
  if (isRadio(addOn))
    return addOn.isSelected ? FONT_ICON.RADIO_BUTTON_SELECTED : FONT_ICON.RADIO_BUTTON_UNSELECTED;
  return addOn.isSelected ? FONT_ICON.CHECKBOX_CHECKED : FONT_ICON.CHECKBOX_UNCHECKED;
}

/** A part of a half-and-half add-on costs less; what is left out costs nothing. */
function priceOf(addOn: AddOnOption, currency: string, isHalfAndHalf: boolean) {
  if (!isHalfAndHalf || isNo(addOn.modifier)) return getAddOnPrice(addOn, currency);
  return handleHahCustomPrice(addOn.position ?? ADDON_POSITION.WHOLE, addOn, true);
}

/** What a row says of its add-on. The row around it takes the press. */
export function AddOnItem({
  addOn,
  currency,
  screenName,
  isHalfAndHalf = false,
  wave,
  index = 0,
}: AddOnItemProps) {
  const styles = useAddOnStyle();
  const colors = useColors();
  const { calories } = parseItemJsonFields({ nutrition: addOn.nutrition });
  const price = priceOf(addOn, currency, isHalfAndHalf);
  const fraction = useAppSelector(selectDualPricePercentage);
  // The add-on's own is that of the whole.
  const dualPrice = isHalfAndHalf ? getDualPrice(price, fraction) : addOn.dualPrice;
  const bold = addOn.isSelected && styles.selectedAddon;
  const priceId = { screenName, id: `${VIEW_ID.ADD_ON_CHECKBOX}_${addOn.price}` };
  const name = (
    <K3VText
      screenName={screenName}
      id={`${VIEW_ID.ADD_ON_CHECKBOX}_${addOn.name}`}
      style={[styles.itemFontStyle, getModifiedTextStyle(addOn.modifier, colors), bold]}
    >
      {getAddonText(addOn)}
    </K3VText>
  );
  return (
    <View style={styles.row}>
      <K3VIcon
        screenName={screenName}
        id={isRadio(addOn) ? VIEW_ID.ADD_ON_RADIO : VIEW_ID.ADD_ON_CHECKBOX}
        icon={markOf(addOn)}
        size={25}
        color={addOn.isSelected ? colors.primaryColor : colors.textGrey}
      />
      <View style={styles.rowTexts}>
        {wave ? (
          <Wave value={wave} index={index}>
            {name}
          </Wave>
        ) : (
          name
        )}
        {!isPriceZero(calories?.value) && (
          <K3VText
            screenName={screenName}
            id={`${VIEW_ID.ADD_ON_CALORIES}_${calories?.value}`}
            style={styles.itemCalories}
          >
            {`${plainFigure(calories?.value)} ${calories?.unit ?? ''}`}
          </K3VText>
        )}
      </View>
      {price !== '' && !isPriceZero(price) && (
        <View style={styles.priceBox}>
          <K3VText {...priceId} numberOfLines={1} style={[styles.itemFontStyle, bold]}>
            {!isPriceZero(dualPrice) ? (
              <>
                {`${dualPrice} / `}
                <K3VText {...priceId} style={[styles.itemFontStyle, bold, styles.dualPriceColor]}>
                  {price}
                </K3VText>
              </>
            ) : (
              price
            )}
          </K3VText>
        </View>
      )}
    </View>
  );
}
