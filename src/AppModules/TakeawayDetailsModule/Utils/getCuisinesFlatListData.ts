/** The entries from `start` up to, and without, `end`. */
export const getCuisinesFlatListData = <Cuisine>(
  list: readonly Cuisine[] | null | undefined,
  start: number,
  end: number,
): readonly Cuisine[] => (start < end ? (list ?? []).slice(start, end) : []);
