import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isValidString, safeArray } from '#/K3VBaseModule/Utils/Guards';
import type { MenuCategory, MenuEntry, MenuSubcategory } from '../MenuModels';

const holds = (text: Text, query: string) =>
  isValidString(text) && text.toLowerCase().includes(query);

const beginsAWord = (text: Text, query: string) =>
  isValidString(text) && holds(` ${text}`, ` ${query}`);

/** Previous orders are copies of what the menu holds further down. */
const fromTheMenu = <Entry extends { readonly isManual?: boolean }>(
  entries: readonly Entry[] | Missing,
) => safeArray(entries).filter(({ isManual }) => !isManual);

/** The subcategories cut down to the items that hold the query in their name or description. */
export function constructSubCat<Item extends MenuEntry>(
  subcategories: readonly MenuSubcategory<Item>[] | Missing,
  query: string,
): MenuSubcategory<Item>[] {
  const wanted = query.toLowerCase();
  const matches = ({ name, description }: Item) =>
    holds(name, wanted) || holds(description, wanted);
  return fromTheMenu(subcategories)
    .map((subcategory) => ({ ...subcategory, item: safeArray(subcategory.item).filter(matches) }))
    .filter(({ item }) => item.length > 0);
}

/** Each category once: first those found by name, then by a subcategory, then by items. */
export function getSearchResult<Item extends MenuEntry>(
  query: string,
  menu: readonly MenuCategory<Item>[] | Missing,
): MenuCategory<Item>[] {
  const wanted = query.toLowerCase();
  const categories = fromTheMenu(menu);
  const narrowed = (narrow: (category: MenuCategory<Item>) => MenuSubcategory<Item>[]) =>
    categories
      .map((category) => ({ ...category, subcat: narrow(category) }))
      .filter(({ subcat }) => subcat.length > 0);

  const found = [
    ...categories.filter(({ name }) => beginsAWord(name, wanted)),
    ...narrowed(({ subcat }) =>
      fromTheMenu(subcat).filter(
        ({ name, description }) => beginsAWord(name, wanted) || holds(description, ` ${wanted}`),
      ),
    ),
    ...narrowed(({ subcat }) => constructSubCat(subcat, wanted)),
  ];
  return found.filter((one) => one === found.find(({ id }) => id === one.id));
}
