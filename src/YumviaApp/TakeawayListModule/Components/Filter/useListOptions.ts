/*
 * Gathers the country and the app's settings from the store and passes them with the texts to the
 * option tables, so that each screen offers the same sort keys and filters.
 */
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { filterBy, sortBy } from '../../Utils/optionTables';

export function useSortOptions() {
  const countryId = useAppSelector(selectCountryId);
  // Boolean makes a setting that isn't there count as off.
  const hasTimes = useAppSelector((state) => state.appConfiguratorState.show_order_waiting_time);
  return sortBy(isUKApp(countryId), Boolean(hasTimes), useTexts());
}

export function useFilterOptions(isFromGroceryList?: boolean) {
  const countryId = useAppSelector(selectCountryId);
  const hasHygiene = useAppSelector(
    (state) => state.appConfiguratorState.show_hygine_rating_in_takeaway_list_filter,
  );
  return filterBy(countryId, isFromGroceryList, Boolean(hasHygiene), useTexts());
}
