import { redirectURL } from '#/K3VBaseModule/Navigation/RouterConstants';
import { seoFriendlyUrl } from '#/K3VBaseModule/Utils/Formatting';
import type { MenuEntry } from '../MenuModels';
import { categorySlug } from './categoryLinks';
import { formatCategoryName } from './menuLinks';

const slugOf = (name?: string) => seoFriendlyUrl(formatCategoryName(name));

/** What an item's address is made of, by the slugs of what holds it; a missing one is "null" there. */
export const itemLinkParams = (
  item: Pick<MenuEntry, 'id' | 'name'>,
  category?: string,
  subcategory?: string,
) => ({
  categoryName: slugOf(category),
  subCategoryName: slugOf(subcategory),
  itemName: slugOf(categorySlug(item)),
  itemId: item.id,
});

/** The item's address on the site of a single takeaway. */
export const itemAddress = ({
  categoryName,
  subCategoryName,
  itemName,
  itemId,
}: ReturnType<typeof itemLinkParams>) =>
  [redirectURL.ORDER_NOW, categoryName, subCategoryName, itemName, itemId].join('/');
