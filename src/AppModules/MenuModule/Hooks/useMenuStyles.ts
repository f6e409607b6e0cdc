import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isTabletPortrait } from '#/K3VBaseModule/Utils/ScreenModes';
import { useNewMenuStyle } from '../Styles/NewMenuStyle';

interface MenuStyleInputs {
  /** Whether the category is the one in view. */
  readonly isActive: boolean;
  /** A row of the main list, not of the column beside it. */
  readonly isFromLeftSideView?: boolean;
}

/** How a category's title, picture and bar look. */
export function useMenuStyles({ isActive, isFromLeftSideView = false }: MenuStyleInputs) {
  const styles = useNewMenuStyle();
  const colors = useColors();
  const isUpright = isTabletPortrait(useScreenModes());
  return {
    textStyle: [
      styles.listViewItemTitleStyle,
      styles.categoryTxt,
      isFromLeftSideView && styles.categoryTxtUpperCase,
      isActive && { color: brandText(colors) },
    ],
    imageStyle: [styles.categoryImgStyle, isUpright && styles.categoryImgStyleTablet],
    viewStyle: isActive && [
      styles.selectedViewColorStyle,
      { backgroundColor: colors.primaryColor },
    ],
  };
}
