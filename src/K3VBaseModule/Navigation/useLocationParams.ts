import { selectCountry } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { headerLocationParams } from '#/K3VBaseModule/Utils/SearchQuery';

/** What a link to the takeaway list says of the searched place; null without a usable one. */
export function useLocationParams(fallbackPostcode?: string | null) {
  const countryId = useAppSelector(selectCountry);
  const searched = useAppSelector((state) => state.takeawayListReducer.searchedAddressData);
  return headerLocationParams(searched, !isUKApp(countryId), fallbackPostcode, countryId);
}
