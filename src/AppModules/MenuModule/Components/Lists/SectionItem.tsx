/*
 * Draws one row of a category's list: the item, then the suggestions that belong to its id. The
 * first row of a section also carries the section's picture and description. SectionItem hands the
 * props that it doesn't name on to SectionHead, so a prop added to SectionHeadProps reaches the
 * head without a change in between.
 */
import { View } from 'react-native';
import { K3VImage } from '#/K3VBaseModule/UI/CustomUI/K3VImage/K3VImage';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import type { ShownItem } from '../../MenuModels';
import { VIEW_ID } from '../../MenuViewIds';
import { useMenuCategoryItemsStyle } from '../../Styles/MenuCategoryItemsStyle';
import { categorySlug } from '../../Utils/categoryLinks';
import { isCategorySameAsSubCategory } from '../../Utils/itemNames';
import { isPreviousOrderItem } from '../../Utils/previousOrders';
import type { SubcategorySection } from '../../Utils/subcategorySections';
import { InlineUpsellingList } from '../Item/InlineUpsellingList';
import { SubCatItem } from '../Item/SubCatItem';
import { usePictureLabel } from '../Item/usePictureLabel';
import { CategoryDescription } from './CategoryDescription';

const SCREEN = 'item';

interface SectionHeadProps {
  readonly section: SubcategorySection;
  /** Without it the picture can't be pressed. */
  readonly onPicturePress?: (picture: string) => void;
}

/** The subcategory's picture and description, above its first item. */
function SectionHead({ section, onPicturePress }: SectionHeadProps) {
  const styles = useMenuCategoryItemsStyle();
  const labelOf = usePictureLabel();
  // The picture's label is made from the name of the section's first item, and the `?.` below lets
  // a section without items through.
  const { name, title, image, description, data } = section;
  // The description is drawn here only when isCategorySameAsSubCategory holds for the title and
  // the name. In the other case SectionTitle in SubCatSectionList draws it, so the two conditions
  // must stay opposite, or the text shows twice or not at all.
  return (
    <>
      {isValidString(image) && (
        <K3VTouchableOpacity
          activeOpacity={0.7}
          disabled={!onPicturePress}
          aria-label={labelOf(data[0]?.name)}
          onPress={() => onPicturePress?.(image)}
        >
          <K3VImage
            screenName={SCREEN}
            id={VIEW_ID.SUB_CATEGORY}
            source={image}
            resizeMode="cover"
            loading="lazy"
            style={styles.subCatImageContainer}
          />
        </K3VTouchableOpacity>
      )}
      {isCategorySameAsSubCategory(title, name) && (
        <CategoryDescription
          text={description}
          screenName={SCREEN}
          id={VIEW_ID.SUBCATEGORY_DESCRIPTION}
        />
      )}
    </>
  );
}

/**
 * `isFirst` counts within the section and not within the list, so a category with three sections
 * gets three heads.
 */
interface SectionItemProps extends SectionHeadProps {
  readonly item: ShownItem;
  readonly isFirst: boolean;
  readonly categoryTitle: string;
  readonly onShowUpsell: () => void;
}

/** An item of the category's page, with room for the suggestions that its add may bring. */
export function SectionItem({
  item,
  isFirst,
  categoryTitle,
  onShowUpsell,
  ...head
}: SectionItemProps) {
  return (
    <View>
      {isFirst && <SectionHead {...head} />}
      <SubCatItem
        subCategories={item}
        screenName={SCREEN}
        subCatImage={head.section.image}
        categoryTitle={categoryTitle}
        subCategoryTitle={categorySlug(head.section)}
      />
      <InlineUpsellingList
        items={String(item.id)}
        isPreviousOrderItem={isPreviousOrderItem(item)}
        onShowUpsell={onShowUpsell}
      />
    </View>
  );
}
