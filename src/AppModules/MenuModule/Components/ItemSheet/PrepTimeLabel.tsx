import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VLinearGradient } from '#/K3VBaseModule/UI/CustomUI/K3VLinearGradient/K3VLinearGradient';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { PREP_TIME_GRADIENT } from '../../MenuConstants';
import { VIEW_ID } from '../../MenuViewIds';
import { useMenuCategoryItemsStyle } from '../../Styles/MenuCategoryItemsStyle';

interface PrepTimeLabelProps {
  readonly itemPrepTimeText: string;
  readonly screenName?: string;
}

export function PrepTimeLabel({ itemPrepTimeText, screenName }: PrepTimeLabelProps) {
  const styles = useMenuCategoryItemsStyle();
  // The fade is light in both themes.
  const { yellowShade, dullYellow, defaultBlack: color } = useColors();
  return (
    <K3VLinearGradient
      {...PREP_TIME_GRADIENT}
      colors={[yellowShade, dullYellow]}
      style={styles.prepTimeInnerWrapper}
    >
      <K3VIcon icon={FONT_ICON.CLOCK} size={15} color={color} />
      <K3VText
        screenName={screenName}
        id={`${VIEW_ID.ITEM}-prepTime`}
        numberOfLines={2}
        style={[styles.miscLabelStyle, { color }]}
      >
        {itemPrepTimeText}
      </K3VText>
    </K3VLinearGradient>
  );
}
