import { categorySlug } from '#/AppModules/MenuModule/Utils/categoryLinks';
import { itemLinkParams } from '#/AppModules/MenuModule/Utils/itemLinks';
import { getStore } from '#/K3VBaseModule/Store/getStore';
import type { SuggestedItem } from '../UpsellingModels';

/** With what the item sheet opens for a suggestion, which names its category but lacks the id. */
export function itemSheetParams(item: SuggestedItem) {
  const { cat_name, subcat_name, subcat } = item;
  const menu = getStore().getState().menuState.uiFilteredMenu;
  const category = menu?.find(({ name }) => name === cat_name) ?? { name: cat_name };
  const subcategory = { id: subcat ?? undefined, name: subcat_name };
  return {
    ...itemLinkParams(item, categorySlug(category), categorySlug(subcategory)),
    itemDetail: item,
    upsold: true,
  };
}
