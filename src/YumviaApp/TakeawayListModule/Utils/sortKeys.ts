import type { ListDetails } from '../TakeawayListModels';

export const NEARBY = 'Nearby';

/** The order that the service prefers for a place. */
export const updateFilterType = (details: ListDetails | null | undefined): string =>
  details?.filter_by?.filter ?? NEARBY;

/** The sort key that is in use once a list has loaded or the user has chosen one. */
export function setFilterType(
  isHomeScreenFilter: boolean | null | undefined,
  action: { readonly filter?: string | null; readonly filterDataType?: string | null },
  filterType: string | null,
  advancedFilterType: string | null,
): { readonly filterType: string } | { readonly advancedFilterType: string } {
  const chosen = action.filter ?? action.filterDataType;
  return isHomeScreenFilter
    ? { advancedFilterType: chosen ?? advancedFilterType ?? NEARBY }
    : { filterType: chosen ?? filterType ?? NEARBY };
}
