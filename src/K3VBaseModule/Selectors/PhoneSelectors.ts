import type { RootState } from '#/App/rootReducer';
import { getCountryById } from '../Config/CountryData';
import type { LooseNumber, Missing } from '../Network/ServerModels';
import { isSameId } from '../Utils/Guards';
import { getFormattedTAPhoneNumber } from '../Utils/PhoneNumbers';
import { selectCountryId } from './CountrySelectors';
import { selectCountryList } from './UserSelectors';

/** A number of that country as it is dialled from the app's: abroad it needs its calling code. */
export function selectPhoneToDial<Phone extends LooseNumber | Missing>(
  state: RootState,
  phone: Phone,
  countryId: LooseNumber | Missing,
) {
  const country = getCountryById(selectCountryList(state), countryId);
  const isAbroad = !isSameId(country?.id, selectCountryId(state));
  return getFormattedTAPhoneNumber(phone, country?.iso, isAbroad);
}
