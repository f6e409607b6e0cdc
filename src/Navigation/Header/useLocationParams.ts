import { useSelector } from 'react-redux';
import type { RootState } from '#/App/rootReducer';
import { selectCountry } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { headerLocationParams } from '#/K3VBaseModule/Utils/SearchQuery';

/** What a link to the takeaway list says of the searched place; null without a usable one. */
export function useLocationParams(fallbackPostcode?: string | null) {
  const countryId = useSelector(selectCountry);
  const searched = useSelector((state: RootState) => state.takeawayListReducer.searchedAddressData);
  return headerLocationParams(searched, !isUKApp(countryId), fallbackPostcode, countryId);
}
