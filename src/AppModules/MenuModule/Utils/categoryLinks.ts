import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isSameId, isValidString, safeArray, safeStringValue } from '#/K3VBaseModule/Utils/Guards';
import type { MenuEntry } from '../MenuModels';
import { getName } from './itemNames';
import { formatCategoryName } from './menuLinks';

type Named = Pick<MenuEntry, 'id' | 'name' | 'second_language_name'>;

/** Of a name without Latin letters, as of a Chinese one, at most hyphens are left. */
const leavesNothing = ({ name }: Named) => !/[a-z0-9]/.test(formatCategoryName(name));

/** The entry's piece of an address. A name of which nothing is left gives the id. */
export const categorySlug = (entry: Named): string =>
  leavesNothing(entry) ? safeStringValue(entry.id) : formatCategoryName(entry.name);

const withId = (entry: Named) => `${categorySlug(entry)}-${entry.id}`;

/** The entries' pieces of an address. Of several with one name, only the first goes without its id. */
export function distinctSlugs(entries: readonly Named[]): string[] {
  const taken = new Set<string>();
  return entries.map((entry) => {
    const slug = categorySlug(entry);
    if (taken.has(slug)) return withId(entry);
    taken.add(slug);
    return slug;
  });
}

/** The entry's piece of an address, which tells it from its neighbours. */
export function slugAmong(entries: readonly Named[] | Missing, { id }: Named): string {
  const all = safeArray(entries);
  return distinctSlugs(all)[all.findIndex((entry) => entry.id === id)] ?? '';
}

/** Whether the address means the entry: by its name, with the second language or the id or without. */
export function hasSlug(entry: Named, slug: string): boolean {
  // Offers give the name as it is. Older addresses, and those of search engines, have "null" for one that leaves nothing.
  if (slug === entry.name || (slug === 'null' && leavesNothing(entry))) return true;
  return [categorySlug(entry), withId(entry), getName(entry.name, entry.second_language_name)]
    .map(formatCategoryName)
    .filter(Boolean)
    .includes(formatCategoryName(slug));
}

/** The category or subcategory that a route names: by its id, and by its slug only without one. */
export function findByLink<Entry extends Named>(
  entries: readonly Entry[] | Missing,
  id: LooseNumber | Missing,
  slug: string | Missing,
): Entry | undefined {
  if (isValidString(id)) return safeArray(entries).find((entry) => isSameId(id, entry.id));
  return isValidString(slug) ? safeArray(entries).find((entry) => hasSlug(entry, slug)) : undefined;
}
