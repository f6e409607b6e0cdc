/*
 * Shows the subcategories of a category as a grid that scrolls together with the category's
 * description above it. A press opens the page of that subcategory, with ids and readable names
 * for both levels in its route. The store is read at the press and not subscribed to, so a change
 * in it doesn't redraw the grid.
 */
import { FlatList } from 'react-native';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VFastImage } from '#/K3VBaseModule/UI/CustomUI/K3VFastImage/K3VFastImage';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import noImage from '#/YumviaApp/HomeModule/Utils/Images/no_image_zoom.png';
import type { ShownCategory } from '../../MenuModels';
import { VIEW_ID } from '../../MenuViewIds';
import { slugAmong } from '../../Utils/categoryLinks';
import { routePlace } from '../../Utils/routePlace';
import type { SubcategorySection } from '../../Utils/subcategorySections';
import { usePictureLabel } from '../Item/usePictureLabel';
import { CategoryDescription } from './CategoryDescription';

/**
 * Its own picture goes first, then those of its items in their order: without one of its own and
 * with items that have none and 'b.jpg', it is 'b.jpg'. With no picture at all this is undefined,
 * and the default image is there for that.
 */
const pictureOf = ({ image, data }: SubcategorySection) =>
  [image, ...data.map((item) => item.image)].find(isValidString);

interface CatGridProps {
  readonly category: ShownCategory;
  readonly catItems: readonly SubcategorySection[];
}

/** The subcategories of a category as picture cards, two in a row. */
export function CatGrid({ category, catItems }: CatGridProps) {
  const styles = useStyles();
  const store = useAppStore();
  const labelOf = usePictureLabel();
  // Each name is made among its siblings: the category's among the filtered menu, the
  // subcategory's among the cards shown. The lists have to match the entries, since slugAmong is
  // given both.
  function open(subcategory: SubcategorySection) {
    const state = store.getState();
    handleNavigation('subcat_items', {
      ...routePlace(selectStoreConfigResponse(state)),
      categoryId: category.id,
      categoryName: slugAmong(state.menuState.uiFilteredMenu, category),
      subCategoryId: subcategory.id,
      subCategoryName: slugAmong(catItems, subcategory),
      title: category.name,
    });
  }
  // A subcategory without an id is keyed by its place in the list.
  return (
    <FlatList
      data={catItems}
      numColumns={2}
      keyExtractor={({ id }, index) => String(id ?? index)}
      contentContainerStyle={styles.list}
      columnWrapperStyle={styles.row}
      ListHeaderComponent={<CategoryDescription text={category.description} />}
      renderItem={({ item, index }) => (
        <K3VTouchableOpacity
          id={`${VIEW_ID.SUB_CATEGORY}_${index}`}
          style={styles.card}
          onPress={() => open(item)}
        >
          <K3VFastImage
            id={`${VIEW_ID.SUB_CATEGORY_IMG}_${item.name}`}
            source={{ uri: pictureOf(item) }}
            defaultImage={noImage}
            aria-label={labelOf(item.name)}
            accessible={false}
            style={styles.picture}
          />
          <K3VText id={VIEW_ID.SUB_CATEGORY} numberOfLines={2} style={styles.name}>
            {item.name}
          </K3VText>
        </K3VTouchableOpacity>
      )}
    />
  );
}

/**
 * The row's 6 and the card's 6 put 12 at the screen's edge, and two cards side by side have 6 + 6
 * = 12 between them as well. The fixed half width keeps a last odd card in its own column.
 */
const useStyles = makeStyles((colors) => ({
  // Room for the basket's bar.
  list: { paddingTop: 6, paddingBottom: 90 },
  row: { paddingHorizontal: 6 },
  card: { width: '50%', padding: 6 },
  picture: { width: '100%', height: 130, borderRadius: 10, backgroundColor: colors.grey },
  name: { ...typography('BOLD', 15, 20), color: colors.textMain, paddingTop: 8 },
}));
