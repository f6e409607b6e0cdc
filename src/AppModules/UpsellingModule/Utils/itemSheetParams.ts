import { formatCategoryName } from '#/AppModules/MenuModule/Utils/menuLinks';
import { seoFriendlyUrl } from '#/K3VBaseModule/Utils/Formatting';
import type { SuggestedItem } from '../UpsellingModels';

const slugOf = (name?: string) => seoFriendlyUrl(formatCategoryName(name));

/** With what the item sheet opens for a suggestion. */
export const itemSheetParams = (item: SuggestedItem) => ({
  categoryName: slugOf(item.cat_name),
  subCategoryName: slugOf(item.subcat_name),
  itemName: slugOf(item.name),
  itemId: item.id,
  itemDetail: item,
  upsold: true,
});
