import { itemLinkParams } from '#/AppModules/MenuModule/Utils/itemLinks';
import type { SuggestedItem } from '../UpsellingModels';

/** With what the item sheet opens for a suggestion. */
export const itemSheetParams = (item: SuggestedItem) => ({
  ...itemLinkParams(item, item.cat_name, item.subcat_name),
  itemDetail: item,
  upsold: true,
});
