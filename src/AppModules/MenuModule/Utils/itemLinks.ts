import { redirectURL } from '#/K3VBaseModule/Navigation/RouterConstants';
import { seoFriendlyUrl } from '#/K3VBaseModule/Utils/Formatting';
import type { MenuEntry } from '../MenuModels';
import { formatCategoryName } from './menuLinks';

export const slugOf = (name?: string) => seoFriendlyUrl(formatCategoryName(name));

/** What an item's address is made of; a missing name is "null" there. */
export const itemLinkParams = (
  { id, name }: Pick<MenuEntry, 'id' | 'name'>,
  category?: string,
  subcategory?: string,
) => ({
  categoryName: slugOf(category),
  subCategoryName: slugOf(subcategory),
  itemName: slugOf(name),
  itemId: id,
});

/** The item's address on the site of a single takeaway. */
export const itemAddress = ({
  categoryName,
  subCategoryName,
  itemName,
  itemId,
}: ReturnType<typeof itemLinkParams>) =>
  [redirectURL.ORDER_NOW, categoryName, subCategoryName, itemName, itemId].join('/');
