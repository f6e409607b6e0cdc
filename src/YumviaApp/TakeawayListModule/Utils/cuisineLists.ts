import type { CuisineRecord, TakeawayListItem } from '../TakeawayListModels';

type Cuisines = readonly CuisineRecord[];

function countNames(names: readonly string[]): ReadonlyMap<string, number> {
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
  const isSelected = ({ name }: CuisineRecord) => selected.includes(name);
  const all = cuisines ?? [];
  return [...all.filter(isSelected), ...all.filter((one) => !isSelected(one))];
};

/** The named cuisines as the catalogue shows them, each with how often it was named. */
export function getRequiredCuisinesData(
  catalogue: Cuisines | null | undefined,
  names: readonly string[],
): Cuisines {
  const counted = [...countNames(names)].flatMap(([name, count]) => {
    const known = catalogue?.find((cuisine) => cuisine.name === name);
    return known ? [{ ...known, count }] : [];
  });
  return sortByCuisineCount(counted);
}

export const getCuisinesFromTakeawayList = (
  takeaways: readonly TakeawayListItem[] | null | undefined,
  catalogue: Cuisines | null | undefined,
): Cuisines =>
  getRequiredCuisinesData(
    catalogue,
    (takeaways ?? []).flatMap(({ cuisines }) => cuisines ?? []),
  ).map(({ name, image_url, count }) => ({ name, image_url, count }));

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
