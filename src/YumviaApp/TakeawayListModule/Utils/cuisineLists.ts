import { decoded } from '#/K3VBaseModule/Utils/decoded';
import { formatString } from '#/K3VBaseModule/Utils/Formatting';
import type { CuisineRecord, TakeawayListItem } from '../TakeawayListModels';

type Cuisines = readonly CuisineRecord[];

/** The same for a name in any letter case and for its slug, in which "&" has become "and". */
export const cuisineKey = (name: string) => formatString(name)?.replaceAll('&', 'and');

export const isAmong = (names: readonly string[], name: string) =>
  names.some((held) => cuisineKey(held) === cuisineKey(name));

/** Addresses may name a cuisine in percent form. */
export const isSameCuisine = (one: string | null, other: string) =>
  one !== null && isAmong([decoded(one)], decoded(other));

export function countNames(names: readonly string[]): ReadonlyMap<string, number> {
  const counts = new Map<string, number>();
  for (const name of names) counts.set(name, (counts.get(name) ?? 0) + 1);
  return counts;
}

/** The most served first. */
export const sortByCuisineCount = (cuisines: Cuisines | null | undefined): Cuisines =>
  [...(cuisines ?? [])].sort((one, other) => (other.count ?? 0) - (one.count ?? 0));

export const sortBySelectedCuisine = (
  cuisines: Cuisines | null | undefined,
  selected: readonly string[],
): Cuisines => {
  const isSelected = ({ name }: CuisineRecord) => isAmong(selected, name);
  const all = cuisines ?? [];
  return [...all.filter(isSelected), ...all.filter((one) => !isSelected(one))];
};

/** The named cuisines as the catalogue shows them, each with how often it was named. */
export function getRequiredCuisinesData(
  catalogue: Cuisines | null | undefined,
  names: readonly string[],
): Cuisines {
  if (!catalogue) return [];
  const counted = [...countNames(names)].map(([name, count]) => ({
    ...catalogue.find((cuisine) => cuisine.name === name),
    name,
    count,
  }));
  return sortByCuisineCount(counted);
}

export const getCuisinesFromTakeawayList = (
  takeaways: readonly TakeawayListItem[] | null | undefined,
  catalogue: Cuisines | null | undefined,
): Cuisines =>
  getRequiredCuisinesData(
    catalogue,
    (takeaways ?? []).flatMap(({ cuisines }) => cuisines ?? []),
  )
    .filter(({ name }) => catalogue?.some((known) => known.name === name))
    .map(({ name, image_url, count }) => ({ name, image_url, count }));

/** The cuisines that takeaways of the chosen one serve as well. */
export function getFilterCuisinesList(
  takeaways: readonly TakeawayListItem[] | null | undefined,
  chosen: string | null | undefined,
  catalogue?: Cuisines | null,
): Cuisines {
  const wanted = chosen?.toLowerCase();
  const served = (takeaways ?? [])
    .map(({ cuisines }) => cuisines ?? [])
    .filter((cuisines) => cuisines.some((name) => name.toLowerCase() === wanted));
  return getRequiredCuisinesData(
    catalogue,
    served.flat().filter((name) => name !== chosen),
  );
}
