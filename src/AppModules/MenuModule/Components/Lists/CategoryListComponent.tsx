/*
 * Draws one category of the menu in one of two shapes, chosen by isColumnView. The row shows the
 * title, a line of names and an arrow, with a border that tells whether something from it is in
 * the basket. The card shows a picture above the title instead. Both take the same props and hand
 * their press to the caller, so a list can switch shape without preparing other data.
 */
import { View } from 'react-native';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VFastImage } from '#/K3VBaseModule/UI/CustomUI/K3VFastImage/K3VFastImage';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isTabletPortrait } from '#/K3VBaseModule/Utils/ScreenModes';
import noImage from '#/YumviaApp/HomeModule/Utils/Images/no_image_zoom.png';
import { VIEW_ID } from '../../MenuViewIds';
import { useNewMenuStyle } from '../../Styles/NewMenuStyle';
import { usePictureLabel } from '../Item/usePictureLabel';

const SCREEN = 'menu_screen';

interface CategoryListComponentProps {
  readonly nativeID?: string;
  readonly title: string;
  /** The line under the title. */
  readonly subCategoriesComaSeparated?: string;
  /**
   * Decides the row's border. The card takes no notice of it.
   */
  readonly itemAddedToCartFromCategory?: boolean;
  /** As a card with this picture. */
  readonly isColumnView?: boolean;
  /**
   * Used by the card alone, which has a default image for when this is missing.
   */
  readonly image?: string;
  readonly onPress: () => void;
}

/** A category of the phone's menu: a row, or a card of a grid. */
export function CategoryListComponent(props: CategoryListComponentProps) {
  // Two components rather than one with branches, because the card calls hooks that the row has no
  // use for. Switching the shape mounts the other one anew.
  return props.isColumnView ? <CategoryCard {...props} /> : <CategoryRow {...props} />;
}

function CategoryRow({
  nativeID,
  title,
  subCategoriesComaSeparated: names,
  itemAddedToCartFromCategory,
  onPress,
}: CategoryListComponentProps) {
  const styles = useNewMenuStyle();
  // The line of names is chosen with a ternary: after &&, an empty string would land directly in
  // the View, where React Native accepts no bare text.
  return (
    <K3VTouchableOpacity
      screenName={SCREEN}
      id={VIEW_ID.CATEGORY}
      nativeID={nativeID}
      activeOpacity={0.9}
      style={[
        styles.renderViewStyle,
        itemAddedToCartFromCategory ? styles.selectedBorderStyle : styles.nonSelectedBorderStyle,
      ]}
      onPress={onPress}
    >
      <View style={styles.listTitleWrapper}>
        <K3VText
          screenName={SCREEN}
          id={`${VIEW_ID.CATEGORY}${title}`}
          role="heading"
          aria-level={2}
          numberOfLines={3}
          style={[styles.listViewItemTitleStyle, styles.categoryTxt]}
        >
          {title}
        </K3VText>
        {names ? (
          <K3VText
            screenName={SCREEN}
            id={`${VIEW_ID.SUB_CATEGORY}${names}`}
            numberOfLines={1}
            style={styles.subCatSectionTextStyle}
          >
            {names}
          </K3VText>
        ) : null}
      </View>
      <K3VIcon
        screenName={SCREEN}
        id={`${VIEW_ID.INFO_CON}_${title}`}
        name={FONT_ICON.RIGHT_ARROW_2}
        size={20}
        style={styles.arrowIconStyle}
      />
    </K3VTouchableOpacity>
  );
}

/**
 * Leaves out the names and the basket's mark, which have no place on a card.
 */
function CategoryCard({ nativeID, title, image, onPress }: CategoryListComponentProps) {
  const styles = useNewMenuStyle();
  const labelOf = usePictureLabel();
  // On an upright tablet one more style is laid over the picture's usual one.
  const isUpright = isTabletPortrait(useScreenModes());
  // The picture isn't a stop of its own for a screen reader. The touchable around it is what gets
  // the focus.
  return (
    <K3VTouchableOpacity
      screenName={SCREEN}
      id={VIEW_ID.CATEGORY}
      nativeID={nativeID}
      activeOpacity={0.9}
      style={styles.categoryColumnView}
      onPress={onPress}
    >
      <K3VFastImage
        screenName={SCREEN}
        id={`${VIEW_ID.CATEGORY_IMG}_${title}`}
        source={{ uri: image }}
        defaultImage={noImage}
        aria-label={labelOf(title)}
        accessible={false}
        style={[styles.categoryImgStyle, isUpright && styles.categoryImgStyleTablet]}
      />
      <K3VText
        screenName={SCREEN}
        id={`${VIEW_ID.CATEGORY}${title}`}
        role="heading"
        aria-level={2}
        numberOfLines={3}
        style={styles.categoryTitle}
      >
        {title}
      </K3VText>
    </K3VTouchableOpacity>
  );
}
