/*
 * Lays the sections of a category out as one scrolling list, with the category's description on
 * top and free space at the end. A section's header holds either its title or its description;
 * SectionItem adds the picture, and the description in the other case, to the first row. A row
 * whose suggestions show calls `onShowUpsell`, and useScrollToRow then brings that row to the top
 * after a short wait.
 */
import { SectionList } from 'react-native';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import type { ShownCategory, ShownItem } from '../../MenuModels';
import { VIEW_ID } from '../../MenuViewIds';
import { useMenuCategoryItemsStyle } from '../../Styles/MenuCategoryItemsStyle';
import { categorySlug } from '../../Utils/categoryLinks';
import { isCategorySameAsSubCategory } from '../../Utils/itemNames';
import type { SubcategorySection } from '../../Utils/subcategorySections';
import { SubCatSectionHeader } from '../ItemSheet/SubCatSectionHeader';
import { CategoryDescription } from './CategoryDescription';
import { SectionItem } from './SectionItem';
import { useScrollToRow } from './useScrollToRow';

const SCREEN = 'item';
/**
 * The wait before the list scrolls to a row whose suggestions show, which gives them time to be
 * drawn first.
 */
const STRIP_DELAY_MS = 200;
/**
 * The wait before the list goes to its first row, after a scroll to a row that it hadn't measured
 * yet has failed.
 */
const RETRY_DELAY_MS = 300;

/** On the site the page holds the whole category, for search engines and the browser's own search. */
const FIRST_ROWS = isWeb() ? 1000 : 30;

/**
 * Gets the whole section spread into its props, and draws the description or the title, but not
 * both.
 */
function SectionTitle({ name, title, second_language_name, description }: SubcategorySection) {
  const isWide = useIsWide();
  if (!isCategorySameAsSubCategory(title, name)) {
    return (
      <CategoryDescription
        text={description}
        screenName={SCREEN}
        id={VIEW_ID.SUBCATEGORY_DESCRIPTION}
      />
    );
  }
  return (
    <SubCatSectionHeader
      title={name}
      secondLanguage={second_language_name ?? ''}
      showTitle={!isWide}
      screenName={SCREEN}
    />
  );
}

interface SubCatSectionListProps {
  readonly category: ShownCategory;
  /**
   * A row finds its section's index with `indexOf`, which compares by identity. The list must
   * therefore get these same objects and not copies, or the index would be -1.
   */
  readonly sections: readonly SubcategorySection[];
  /** Only with all subcategories. */
  readonly description?: string;
  readonly onPicturePress?: (picture: string) => void;
}

/** The items of a category, under their subcategories. */
export function SubCatSectionList({
  category,
  sections,
  description,
  onPicturePress,
}: SubCatSectionListProps) {
  const styles = useMenuCategoryItemsStyle();
  const { list, scrollTo } = useScrollToRow<ShownItem, SubcategorySection>();
  // The list isn't told the heights of its rows, so a jump to one that isn't measured yet can
  // fail, and without `onScrollToIndexFailed` React Native would throw. For the third row of the
  // second section the call is scrollTo(1, 2, 200), which becomes `itemIndex` 3, because 0 is the
  // section's header.
  return (
    <SectionList<ShownItem, SubcategorySection>
      ref={list}
      sections={sections}
      keyExtractor={({ id }, index) => String(id ?? index)}
      stickySectionHeadersEnabled={false}
      style={styles.subCategoryListComponentWrapper}
      contentContainerStyle={{ paddingBottom: 90 }}
      initialNumToRender={FIRST_ROWS}
      maxToRenderPerBatch={12}
      updateCellsBatchingPeriod={20}
      windowSize={60}
      ListHeaderComponent={<CategoryDescription text={description} screenName={SCREEN} />}
      // Keeps the last rows clear of the basket's bar.
      ListFooterComponent={<K3VView style={{ height: 150 }} />}
      ItemSeparatorComponent={() => <K3VView style={styles.itemSeparator} />}
      renderSectionHeader={({ section }) => <SectionTitle {...section} />}
      renderItem={({ item, index, section }) => (
        <SectionItem
          item={item}
          section={section}
          isFirst={index === 0}
          categoryTitle={categorySlug(category)}
          onPicturePress={onPicturePress}
          onShowUpsell={() => scrollTo(sections.indexOf(section), index, STRIP_DELAY_MS)}
        />
      )}
      onScrollToIndexFailed={() => scrollTo(0, 0, RETRY_DELAY_MS)}
    />
  );
}
