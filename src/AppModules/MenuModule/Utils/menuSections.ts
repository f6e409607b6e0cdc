import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import {
  isArrayEmpty,
  isArrayNonEmpty,
  isSameString,
  isValidString,
  safeArray,
} from '#/K3VBaseModule/Utils/Guards';
import type { MenuCategory, MenuEntry, MenuSubcategory, ShownItem } from '../MenuModels';

const LEADING_SECTION_ID = 93209393;

/** A category as a section of a list. */
export interface MenuSection<Item = ShownItem>
  extends Pick<MenuEntry, 'id' | 'name' | 'description' | 'image'> {
  readonly title: string;
  readonly data: readonly MenuSubcategory<Item>[];
  /** The category's place, with the leading section and the empty categories counted. */
  readonly index: number;
}

const titleOf = ({ name = '', second_language_name }: MenuEntry) =>
  isValidString(second_language_name) ? `${name} ${second_language_name}` : name;

export function constructSectionListData<Item>(
  categories: readonly MenuCategory<Item>[] | Missing,
  leadingItems?: readonly Item[],
  hasLeadingSection = true,
): MenuSection<Item>[] {
  if (!isArrayNonEmpty(categories)) return [];
  const leading = { id: LEADING_SECTION_ID, name: '', subcat: [{ item: leadingItems }] };
  const all: readonly MenuCategory<Item>[] = hasLeadingSection
    ? [leading, ...categories]
    : categories;
  return all.flatMap((category, index) => {
    const { id, description, name, image, subcat: data } = category;
    if (!isArrayNonEmpty(data)) return [];
    return { id, title: titleOf(category), description, name, image, data, index };
  });
}

/** The subcategories of a section that have items, as sections under its name. */
export const setFinalData = <Item>(section: Pick<MenuSection<Item>, 'name' | 'data'> | Missing) =>
  safeArray(section?.data).flatMap((subcategory, index) => {
    const { second_language_name: secondName, image, description, item: data } = subcategory;
    if (!isArrayNonEmpty(data)) return [];
    return {
      name: section?.name,
      title: titleOf(subcategory),
      second_language_name: isValidString(secondName) ? secondName : '',
      image,
      description,
      data,
      index,
    };
  });

/** The names for the line under a category's title, without one that only repeats the title. */
export function getSubCategories(
  subcategories: readonly MenuEntry[] | Missing,
  categoryName?: LooseNumber | null,
) {
  if (isArrayEmpty(subcategories)) return undefined;
  const names = safeArray(subcategories).map(({ name }) => name);
  if (!isValidString(categoryName)) return names;
  return names.filter((name) => isValidString(name) && !isSameString(name, String(categoryName)));
}
