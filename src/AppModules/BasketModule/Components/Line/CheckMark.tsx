import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { SCREEN_NAME } from '../../BasketConstants';
import { VIEW_ID } from '../../BasketViewIds';

/** The box of a row that is itself the check box: one control, not two for the same press. */
export function CheckMark({ isSelected }: { readonly isSelected: boolean }) {
  const { primaryColor } = useColors();
  return (
    <K3VIcon
      screenName={SCREEN_NAME.BASKET_SCREEN}
      id={VIEW_ID.ADD_ON_CHECKBOX}
      icon={isSelected ? FONT_ICON.CHECKBOX_CHECKED : FONT_ICON.CHECKBOX_UNCHECKED}
      size={24}
      color={primaryColor}
    />
  );
}
