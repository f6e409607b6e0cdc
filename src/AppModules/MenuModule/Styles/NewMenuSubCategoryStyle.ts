import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

/** The list of a category's subcategories. */
export const useNewMenuSubCategoryStyle = makeStyles((colors) => ({
  container: { flex: 1, backgroundColor: colors.white },
  categoryHeaderContainer: { flexDirection: 'row', alignItems: 'center', padding: 12 },
  flatListContentContainerStyle: { paddingBottom: 40 },
  itemSeparator: { height: 1, backgroundColor: colors.greyDark },
  flex1: { flex: 1 },
  listViewItemTitleStyle: { ...typography('SEMI_BOLD', 16, 22), color: colors.textMain },
}));
