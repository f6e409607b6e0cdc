/*
 * Draws a description in the style of the menu's lists, or nothing when there is no valid text.
 */
import { View } from 'react-native';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { VIEW_ID } from '../../MenuViewIds';
import { useMenuCategoryItemsStyle } from '../../Styles/MenuCategoryItemsStyle';

interface CategoryDescriptionProps {
  readonly text?: string;
  readonly screenName?: string;
  readonly id?: string;
}

/** What a category or subcategory says of itself, if anything. */
export function CategoryDescription({
  text,
  screenName,
  id = VIEW_ID.CATEGORY_DESCRIPTION,
}: CategoryDescriptionProps) {
  const styles = useMenuCategoryItemsStyle();
  // Leaves out the surrounding view as well, so its margin makes no gap in the list.
  if (!isValidString(text)) return null;
  return (
    <View style={styles.marginViewStyle}>
      <K3VText screenName={screenName} id={id} style={styles.categoryDescription}>
        {text}
      </K3VText>
    </View>
  );
}
