import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidString, safeArray } from '#/K3VBaseModule/Utils/Guards';
import type { MenuSubcategory, ShownCategory, ShownItem } from '../MenuModels';
import { findByLink } from './categoryLinks';
import { replaceResolution } from './menuLinks';

/** What a category page shows, as its route says. */
export interface CategoryLink {
  readonly categoryId?: LooseNumber | Missing;
  readonly categoryName?: string;
  readonly subCategoryId?: LooseNumber | Missing;
  readonly subCategoryName?: string;
}

/** A subcategory with its items, as a section of its category's page. */
export interface SubcategorySection extends MenuSubcategory<ShownItem> {
  /** What stands above the list: the category's name, or its own when it is alone. */
  readonly title?: string;
  readonly data: readonly ShownItem[];
}

export const isOneSubcategory = ({ subCategoryId, subCategoryName }: CategoryLink): boolean =>
  isValidString(subCategoryName) || isValidString(subCategoryId);

/** The category that the link means, with its subcategories or the one that is named; else nothing. */
export function findSections(menu: readonly ShownCategory[] | Missing, link: CategoryLink) {
  const category = findByLink(menu, link.categoryId, link.categoryName);
  if (!category) return undefined;
  const one = isOneSubcategory(link)
    ? findByLink(category.subcat, link.subCategoryId, link.subCategoryName)
    : undefined;
  if (isOneSubcategory(link) && !one) return undefined;
  const sections = (one ? [one] : safeArray(category.subcat)).map(
    (subcategory): SubcategorySection => ({
      ...subcategory,
      image: isCustomerApp() ? replaceResolution(subcategory.image) : subcategory.image,
      title: (one ?? category).name,
      data: safeArray(subcategory.item),
    }),
  );
  return { category, sections, title: (one ?? category).name };
}
